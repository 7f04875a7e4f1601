import { closeScreen } from '@/core/navigation/leaveScreen';
import { ModalCatalog } from '@/core/navigation/modals';
import type { Navigation } from '@/core/navigation/navigation';
import { ROOT_STACK_ID, RootStackScreens } from '@/core/navigation/routes';
import type { DashboardProps } from '../dashboard/dashboardProps';
import { ProfileDashboard } from '../dashboard/ProfileDashboard';

interface Opening
  extends Pick<DashboardProps, 'avoidCloseModal' | 'formMethodsEntry' | 'origin' | 'reservation'> {
  navigation: Navigation;
  tabIndex: number;
  /** Takes the place of closing the modal. */
  onClose?: () => void;
}

/** Opens the loyalty home as a modal, on its login or its sign-up. */
export function navigateToProfileDashboard({ onClose, tabIndex, ...opening }: Opening): void {
  const { navigation } = opening;
  // The caller's own stack may have a screen to lose, as a booking has.
  const closeModal = (): void =>
    onClose ? onClose() : closeScreen(navigation.getParent(ROOT_STACK_ID) ?? navigation);
  navigation.navigate(RootStackScreens.MODAL, {
    children: <ProfileDashboard {...opening} isModal homeTabIndex={tabIndex} closeModal={closeModal} />,
    closeModal,
    type: ModalCatalog.MODAL_PROFILE,
  });
}
