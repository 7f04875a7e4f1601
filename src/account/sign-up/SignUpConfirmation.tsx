import type { ScreenProps } from '@/core/navigation/navigation';
import type { AuthenticationParams } from '@/core/navigation/params';
import { rootNavigation } from '@/core/navigation/rootNavigation';
import { AuthenticationNavigatorViews, BottomTabsScreens, RootStackScreens } from '@/core/navigation/routes';
import { AccountScreen } from '../steps/AccountScreen';
import { SignUpConfirmationCompt } from './SignUpConfirmationCompt';

/** The account exists. The screen stays until the new member is logged in, or for good when that fails. */
export function SignUpConfirmation({ route }: ScreenProps<AuthenticationParams, 'SignUpConfirmation'>) {
  const { handleCustomGoBack } = useSignUpConfirmationController();
  return (
    <AccountScreen
      title="ZQR_ENROLLMENT_2_STEPS_ACCOUNT_CREATED"
      screen={AuthenticationNavigatorViews.SIGN_UP_CONFIRMATION}
      view="signupconfirmationview"
      showBackButton={false}
      showCross
      customGoBack={handleCustomGoBack}
    >
      <SignUpConfirmationCompt {...route.params} />
    </AccountScreen>
  );
}

/** The way out of the screen. It logs nobody in: the login under way does, and runs on without the screen. */
export const useSignUpConfirmationController = () => ({
  handleCustomGoBack: (): void =>
    rootNavigation()?.reset({
      name: RootStackScreens.BOTTOM_TABS,
      params: { screen: BottomTabsScreens.MY_TRIPS },
    }),
});
