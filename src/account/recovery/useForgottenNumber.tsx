import type { ReactElement } from 'react';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { ROOT_STACK_ID, RootStackScreens } from '@/core/navigation/routes';
import { RecoverAccountForm } from './RecoverAccountForm';

/** Opens a recovery. It is pushed, so that closing it returns to what was typed, also where that is a modal itself. */
export function useRecoveryModal(): (recovery: ReactElement) => void {
  const navigation = useNavigation();
  return (children) => {
    if (!navigation.isFocused()) return;
    navigation.getParent(ROOT_STACK_ID)?.push(RootStackScreens.MODAL, {
      type: ModalCatalog.MODAL_PROFILE,
      title: 'ZQR_LOG_IN_RECOVER_PASSWORD',
      showClose: false,
      children,
    });
  };
}

/** The way to a forgotten member number. */
export function useForgottenNumber(): () => void {
  const open = useRecoveryModal();
  return () => open(<RecoverAccountForm />);
}
