import type { ReactNode } from 'react';
import { ModalCatalog } from '@/core/navigation/modals';
import type { NavigationIn } from '@/core/navigation/navigation';
import type { ModalRequest } from '@/core/navigation/params';
import { BookingFlowScreens } from '@/core/navigation/routes';

/** Opens the login within the booking's own stack, so that the booking is still there afterwards. */
export const navigateToLoginModal = (
  children: ReactNode,
  closeModal: () => void,
  navigation: NavigationIn<{ [BookingFlowScreens.MODAL_LOGIN]: ModalRequest }>,
): void =>
  navigation.navigate(BookingFlowScreens.MODAL_LOGIN, {
    children,
    closeModal,
    type: ModalCatalog.MODAL_PROFILE,
  });
