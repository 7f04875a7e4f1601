import type { ReactElement } from 'react';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { ROOT_STACK_ID, RootStackScreens } from '@/core/navigation/routes';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { RecoverAccountForm } from '../recovery/RecoverAccountForm';
import { RecoverForm } from '../recovery/RecoverForm';

/** The ways from a login form to a forgotten password or member number. */
export function useRecoveryModals() {
  const navigation = useNavigation();
  // Pushed, so that closing it returns to the login with what was typed, also where that is a modal itself.
  const open = (children: ReactElement): void => {
    if (!navigation.isFocused()) return;
    navigation.getParent(ROOT_STACK_ID)?.push(RootStackScreens.MODAL, {
      type: ModalCatalog.MODAL_PROFILE,
      title: 'ZQR_LOG_IN_RECOVER_PASSWORD',
      showClose: false,
      children,
    });
  };
  return {
    openRecoverForm: () => open(<RecoverForm origin={SubFunnels.RECOVER_PASSWORD} />),
    handleForgotFFN: () => open(<RecoverAccountForm />),
  };
}
