import type { ModalProps } from '@/core/navigation/registry';
import { ProfileErrorBoundary } from '@/member/ProfileErrorBoundary';
import { AccountHeader, Ground } from './AccountPage';

/** The frame around a login, a sign-up or a recovery that opens above another screen. */
export default function ProfileModal({
  children,
  closeModal,
  showClose = true,
  title,
}: ModalProps<'MODAL_PROFILE'>) {
  return (
    <Ground>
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
        <Ground>{children}</Ground>
      </ProfileErrorBoundary>
    </Ground>
  );
}
