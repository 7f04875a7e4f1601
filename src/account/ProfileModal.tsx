import { closeScreen } from '@/core/navigation/leaveScreen';
import type { Navigation } from '@/core/navigation/navigation';
import type { ModalProps } from '@/core/navigation/registry';
import { Screen } from '@/design-system/components/containers/Screen';
import { ProfileErrorBoundary } from '@/member/ProfileErrorBoundary';
import { AccountHeader } from './AccountPage';
import { ProfileDashboard } from './dashboard/ProfileDashboard';

/** The login itself, where nobody has handed in anything else. */
function OwnLogin({ navigation }: { navigation: Navigation }) {
  return <ProfileDashboard isModal navigation={navigation} closeModal={() => closeScreen(navigation)} />;
}

/** The frame around a login, a sign-up or a recovery that opens above another screen. */
export default function ProfileModal({
  children,
  closeModal,
  navigation,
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
        <Screen>{children ?? <OwnLogin navigation={navigation} />}</Screen>
      </ProfileErrorBoundary>
    </Screen>
  );
}
