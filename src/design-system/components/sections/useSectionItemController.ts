import type { ReactNode } from 'react';
import type { FlexStyle } from 'react-native';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { ModalCatalog } from '@/core/navigation/modals';
import type { Place } from '@/core/navigation/navigation';
import { useNavigation } from '@/core/navigation/navigation';
import type { RootParams } from '@/core/navigation/params';
import { RootStackScreens } from '@/core/navigation/routes';
import type { MoreParams } from '@/more/routes';
import { showDialog } from '@/platform/dialog';
import { openAddress } from '@/platform/links';
import { logContactCallEvent } from '@/telemetry/analytics/loginEvents';
import { DefaultValues, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { outboundAnalyticData } from '@/telemetry/trips/outboundClick';

/** A route by its name alone where it needs no parameters, or with them. */
type Page<Params> =
  Place<Params> | { [Name in keyof Params]: undefined extends Params[Name] ? Name : never }[keyof Params];

/** One row of a list: what it shows, and what a press does. Whatever is set of the latter happens. */
export interface SectionItemData {
  title?: Copy;
  titleNumLines?: number;
  description?: Copy;
  /** Stands in the place of the description. */
  descriptionElement?: ReactNode;
  /** 0 is no limit. */
  descriptionNumLines?: number;
  leftIcon?: ReactNode;
  leftIconAlign?: FlexStyle['alignSelf'];
  rightIcon?: ReactNode;
  /** Draws the row as a card of its own. */
  customCard?: boolean;
  borderRadius?: number;
  noWrap?: boolean;
  /** Draws a line below the row. */
  lineBreak?: boolean;
  /** The screen to open: one of the root, or one of the More tab from within that tab. */
  page?: Page<RootParams> | Page<MoreParams>;
  /** A web address or a phone number to open. */
  webViewLink?: string;
  /** The country that a call goes to, for analytics. */
  code?: string;
  /** Opens the support modal with the title and this text. */
  onOpenModal?: boolean;
  information?: string;
  onClick?: () => void;
}

interface PressedItem {
  data?: SectionItemData;
  /** The list was opened from Home, not from the More menu. */
  isHomePreviousScreen?: boolean;
}

/** What a press on a row of a section does. */
export function useSectionItemController({ data, isHomePreviousScreen }: PressedItem = {}) {
  const navigation = useNavigation<RootParams & MoreParams>();
  const translateNow = useTranslate();

  const openLink = async (link: string) => {
    const isOpen = await openAddress(link);
    if (!isOpen) showDialog({ title: translateNow('GENERAL_MORE_MENU_CONTACT_ERROR_LINK') });
  };

  const handlePressWithProps = (pressed: PressedItem) => {
    if (!pressed.data) return;
    const {
      page,
      webViewLink,
      code,
      onOpenModal,
      title = asIs(''),
      information = '',
      onClick,
    } = pressed.data;

    if (typeof page === 'string') navigation.navigate(page);
    else if (page) navigation.navigate(page);

    if (webViewLink) {
      openLink(webViewLink);
      const screenKey = pressed.isHomePreviousScreen ? 'CONTACT_HOME' : 'CONTACT_MORE_MENU';
      logContactCallEvent({ countryCode: code || DefaultValues.NA, subFunnel: SubFunnels[screenKey] });
      outboundAnalyticData('', webViewLink, screenKey);
    }
    if (onOpenModal) {
      navigation.navigate(RootStackScreens.MODAL, {
        type: ModalCatalog.MODAL_SUPPORT,
        title,
        information: asIs(information),
      });
    }
    onClick?.();
  };

  return { handlePress: () => handlePressWithProps({ data, isHomePreviousScreen }), handlePressWithProps };
}
