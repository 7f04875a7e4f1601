import type { ComponentProps } from 'react';
import { useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { LOGIN_TAB, SIGN_UP_TAB } from '@/account/dashboard/dashboardProps';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { speaksAtStart } from '@/core/copy/speaksAtStart';
import { useNavigation } from '@/core/navigation/navigation';
import type { TabParams } from '@/core/navigation/params';
import { BottomTabsScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card } from '@/design-system/components/flow/cards';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { LazyPart } from '@/design-system/components/screens/LazyScreen';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFrame } from '@/platform/frame';
import { openOnAnswer } from '../page/openOnAnswer';
import { isPersoActive } from '../perso/isPersoActive';
import { alertsOnShow, LARGE_LETTERS, OF_A_VISITOR, OnPicture } from './Background';
import { handleGetTime, useMemberName } from './greeting';
import { TextHeader } from './TextHeader';

const loadLoyaltyHome = speaksAtStart(() => import('./LoyaltyHome'));
const loadHeroCard = speaksAtStart(async () => ({
  default: (await import('../offers/HomeHero')).HeroCard,
}));

/** A guest without trips is asked where to go next, and invited into the loyalty programme. */
export function HeaderLogIn() {
  const [asked, setAsked] = useState<{ tabIndex: number }>();
  const open = (tabIndex: number) => () =>
    void openOnAnswer(
      () => loadLoyaltyHome().then(() => true),
      () => setAsked({ tabIndex }),
    );
  return (
    <>
      <OnPicture>
        <TextHeader subheader={handleGetTime()} header="TH_HOME_WELCOME" />
      </OnPicture>
      <Search />
      <Invitation>
        <TextBase copyID="TH_HOME_LOGIN" textType="headline" />
        <Buttons>
          <Half>
            <AppButton appearance="outline" copyID="ZQR_LOG_IN_LOG_IN" onPress={open(LOGIN_TAB)} />
          </Half>
          <Half>
            <AppButton appearance="outline" copyID="ZQR_HOME_JOIN_REWARDS" onPress={open(SIGN_UP_TAB)} />
          </Half>
        </Buttons>
      </Invitation>
      {asked && <LazyPart name="LoyaltyHome" load={loadLoyaltyHome} props={{ asked }} />}
    </>
  );
}

/** A member without trips is asked where to go next, and shown somewhere. The search keeps its place whatever comes. */
export function HeaderSignIn() {
  const storefront = useStorefront();
  const mayHaveOffer = isPersoActive(storefront);
  const [hasOffer, setHasOffer] = useState(mayHaveOffer);
  const frame = useFrame();
  const hasAlerts = alertsOnShow.useValue();
  const height = Math.max(LEAST, Math.round(frame.height * OF_A_VISITOR) - PICTURE_ABOVE);
  // The room is kept from the start, unless the airline has switched off all that could fill it.
  const isBare = storefront.isSuccess && !mayHaveOffer && !storefront.sliderHome;
  const spare = hasAlerts || frame.fontScale > LARGE_LETTERS ? 0 : SPARE;
  return (
    <>
      <OnPicture>
        <TextHeader subheader={handleGetTime()} name={useMemberName()} header="TH_HOME_WELCOME" />
      </OnPicture>
      {!isBare && (
        <Place
          style={{ marginTop: -spare, minHeight: height + spare }}
          {...replayProps({ fsClass: fsClassValues.fsUnmask, element: 'home_promotion' })}
        >
          <View>
            <LazyPart name="HeroCard" load={loadHeroCard} props={{ onOffer: setHasOffer }} />
          </View>
        </Place>
      )}
      <Search appearance={hasOffer && !isBare ? 'outline' : 'filled'} />
    </>
  );
}

function Search({ appearance }: Pick<ComponentProps<typeof AppButton>, 'appearance'>) {
  const navigation = useNavigation<TabParams>();
  return (
    <AppButton
      appearance={appearance}
      copyID="BKN_SEARCHFLIGHTS_CTA_SEARCH"
      onPress={() => navigation.navigate(BottomTabsScreens.BOOKING)}
    />
  );
}

/** Height of an offer on a small phone; a taller one shows more of its picture. */
const LEAST = 224;
const PICTURE_ABOVE = 108;

/** So much room is free under a greeting in ordinary letters; a long title grows into it. */
const SPARE = 96;

const Place = styled.View`
  justify-content: flex-end;
  padding-bottom: ${2 * GAP_SIZE}px;
  pointer-events: box-none;
`;

const Invitation = styled(Card)`
  gap: ${2 * GAP_SIZE}px;
  margin-top: ${2 * GAP_SIZE}px;
`;

const Buttons = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${GAP_SIZE}px;
`;

/** Without room beside each other, each button has a line of its own. */
const Half = styled.View`
  flex: 1 0 auto;
  max-width: 100%;
  min-width: 128px;
`;
