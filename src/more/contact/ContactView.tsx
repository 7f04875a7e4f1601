import styled from 'styled-components/native';
import { handleOpenMessenger, handleOpenWhatsApp, urlMessenger, urlWhatsApp } from '@/core/contact/channels';
import { goBack } from '@/core/navigation/leaveScreen';
import { navigateToHome } from '@/core/navigation/navigateCheckin';
import { useNavigation } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { reportCrashOf } from '@/design-system/components/errors/boundaries';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { TitleHeader } from '@/design-system/components/header/TitleHeader';
import { useBreakpoint, useIsNarrow } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { MessengerIcon, WhatsAppIcon } from '@/icons/standalone/laterIcons';
import { logContactEvent } from '@/telemetry/analytics/loginEvents';
import { Events, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { outboundAnalyticData } from '@/telemetry/trips/outboundClick';
import type { MoreParams } from '../routes';
import { FooterContact } from './FooterContact';

const CHATS = [
  {
    name: 'ZQR_CONTACT_WHATSAPP',
    Icon: WhatsAppIcon,
    event: Events.CONTACT_WTS,
    url: urlWhatsApp,
    open: handleOpenWhatsApp,
  },
  {
    name: 'ZQR_CONTACT_MESSENGER',
    Icon: MessengerIcon,
    event: Events.CONTACT_FBMSG,
    url: urlMessenger,
    open: handleOpenMessenger,
  },
] as const;

/** Where analytics files a chat, by the screen that the traveller came from. */
const SUB_FUNNELS: Record<string, string> = { CONTACT_HOME: SubFunnels.CONTACT_HOME };

/** The airline's chats, and its phone numbers by country. */
export function ContactView({ route: { params } }: { route: { params?: MoreParams['Contact'] } }) {
  const navigation = useNavigation();
  const goHome = (): void => {
    goBack(navigation);
    navigateToHome(navigation);
  };
  return (
    <ErrorBoundary onError={reportCrashOf('ContactApp')}>
      <TitleHeader
        title="ZQR_MENU_MORE_CONTACTZENQORA"
        customGoBack={params?.isHomePreviousScreen ? goHome : undefined}
      />
      <SafeAreaLayout contentContainerStyle={{ gap: 32 }}>
        <TextBase copyID="ZQR_CONTACT_HEADING" textType="largeTitle3" role="heading" />
        <BodyContact screenKey={params?.screen ?? 'CONTACT_MORE_MENU'} />
        <FooterContact isHomePreviousScreen={params?.isHomePreviousScreen} />
      </SafeAreaLayout>
    </ErrorBoundary>
  );
}

function BodyContact({ screenKey }: { screenKey: string }) {
  const isNarrow = useIsNarrow();
  const isStacked = useBreakpoint() !== 'default' || isNarrow;
  const color = useTheme().theme.colors.Text.TextPrimary;
  const chats = CHATS.filter(({ url }) => url !== '');
  if (chats.length === 0) return null;

  const start = ({ event, open, url }: (typeof CHATS)[number]): void => {
    logContactEvent({ event, subFunnel: SUB_FUNNELS[screenKey] ?? SubFunnels.CONTACT_MORE_MENU });
    open();
    outboundAnalyticData('', url, screenKey);
  };

  return (
    <Block>
      <TextBase copyID="ZQR_CONTACT_CHAT" textType="title4" role="heading" />
      <Chats $isStacked={isStacked}>
        {chats.map((chat) => (
          <Half key={chat.name}>
            <AppButton
              appearance="outline"
              copyID={chat.name}
              iconLeft={<chat.Icon color={color} />}
              onPress={() => start(chat)}
            />
          </Half>
        ))}
      </Chats>
    </Block>
  );
}

const Block = styled.View`
  gap: 16px;
`;

const Chats = styled.View<{ $isStacked: boolean }>`
  flex-direction: ${({ $isStacked }) => ($isStacked ? 'column' : 'row')};
  gap: 8px;
`;

const Half = styled.View`
  flex: 1 1 auto;
`;
