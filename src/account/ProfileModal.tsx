import type { ModalProps } from '@/core/navigation/registry';
import { Screen } from '@/design-system/components/containers/Screen';
import { ProfileErrorBoundary } from '@/member/ProfileErrorBoundary';
import { AccountHeader } from './AccountPage';

/** The frame around a login, a sign-up or a recovery that opens above another screen. */
export default function ProfileModal({
  children,
  closeModal,
  showClose = true,
  title,
}: ModalProps<'MODAL_PROFILE'>) {
  return (
    <Screen>
      {title && (
        <AccountHeader
          isModal
          title={title}
          showBackButton={!showClose}
          showCross={showClose}
          customGoBack={closeModal}
        />
      )}
      <ProfileErrorBoundary>
        <Screen>{children}</Screen>
      </ProfileErrorBoundary>
    </Screen>
  );
}
