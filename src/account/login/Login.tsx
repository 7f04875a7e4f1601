import type { Navigation } from '@/core/navigation/navigation';
import { AccountPage } from '../AccountPage';
import { LoginForm } from './LoginForm';
import { LoginFormBottomSheet, useLoginFormBottomSheet } from './LoginFormBottomSheet';

/** The login form as a screen of its own, without the sign-up beside it. */
export function Login({ navigation }: { navigation: Navigation }) {
  const { handleClose, sheetRef } = useLoginFormBottomSheet();
  return (
    <AccountPage isHeading title="ZQR_LOG_IN_LOGIN_IN" testID="pro_elm_safearealayout_login_testid">
      <LoginForm navigation={navigation} testID="pro_elm_loginform_login_testid" />
      <LoginFormBottomSheet ref={sheetRef} onClose={handleClose} />
    </AccountPage>
  );
}
