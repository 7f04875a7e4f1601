import { showGenericAlert } from '@/core/alerts/alerts';
import { translate } from '@/core/copy/translate';
import { ModalCatalog } from '@/core/navigation/modals';
import { rootNavigation } from '@/core/navigation/rootNavigation';
import { RootStackScreens } from '@/core/navigation/routes';

/** Says that the login has lapsed, and asks for the password over whatever the member was doing. */
export const tellLapse = (): void =>
  showGenericAlert({
    title: 'ZQR_LOG_IN_LAPSED_TITLE',
    description: 'ZQR_LOG_IN_LAPSED_TEXT',
    cancelText: translate('GENERAL_PROMPT_LATER'),
    cancelStyle: 'cancel',
    confirmText: translate('ZQR_LOG_IN_LOG_IN'),
    confirmAction: () =>
      rootNavigation()?.navigate({
        name: RootStackScreens.MODAL,
        params: { type: ModalCatalog.MODAL_PROFILE },
      }),
    hasSessionId: false,
  });
