import { useTranslate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { BottomTabsScreens, ProfileScreens, RootStackScreens } from '@/core/navigation/routes';
import { showDialog } from '@/platform/dialog';
import { getActionByType, getNavigateTo, openNavigator } from './callToAction';
import { useWebViewNavigation } from './useWebViewNavigation';

const PAGE_TITLE = 'ZQR_WRAPPER_TITLE_ZENQORA_GRAL';

/** Carries out the calls to action that the loyalty content names by a type and a value. */
export function useCallToAction() {
  const navigation = useNavigation();
  const translateNow = useTranslate();
  const { navigateToWebView } = useWebViewNavigation();

  /** Through the root, so that it works from a modal and from any tab. */
  const openDestination = (code: string): boolean => {
    const route = getNavigateTo(code);
    if (!route) return false;
    const tab =
      route === ProfileScreens.RewardsActivity
        ? ({ screen: BottomTabsScreens.PROFILE, params: { screen: route, initial: false } } as const)
        : { screen: route };
    navigation.navigate(RootStackScreens.BOTTOM_TABS, tab, { pop: true });
    return true;
  };

  const leaveFor = (url: string): void =>
    showDialog({
      title: translateNow('BKG_ALPHA_MSG_TITLE'),
      message: translateNow('GENERAL_LINK_OUT'),
      buttons: [
        { text: translateNow('GENERAL_CANCEL_BUTTON_CANCEL'), style: 'cancel' },
        { text: translateNow('GENERAL_ALERTS_ACCEPT'), onPress: () => openNavigator(url) },
      ],
    });

  /** False when the pair leads nowhere; a number or a link that is none is passed over in silence. */
  const carryOut = (type: string | null, value: string): boolean => {
    const action = getActionByType(type, value);
    if (!action) return false;
    if (action === getNavigateTo) return openDestination(value);
    if (typeof action === 'string')
      navigateToWebView({ url: action, title: PAGE_TITLE, headerTitle: PAGE_TITLE });
    else if (action === openNavigator) leaveFor(value);
    else action(value);
    return true;
  };

  const execute = (type?: string | null, value?: string | null, onFail?: () => void): void => {
    if (type === undefined || value === undefined || !carryOut(type, value ?? '')) onFail?.();
  };
  return { execute };
}
