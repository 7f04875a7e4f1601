import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Image, StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import { images } from '@/core/cms/images/images';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useNavigation } from '@/core/navigation/navigation';
import type { AuthenticationParams } from '@/core/navigation/params';
import { AuthenticationNavigatorViews } from '@/core/navigation/routes';
import { ClockOnPicture } from '@/design-system/components/containers/Clock';
import { Screen } from '@/design-system/components/containers/Screen';
import { AvoidKeyboard } from '@/design-system/components/keyboard/AvoidKeyboard';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { Tabs } from '@/design-system/components/tabs/Tabs';
import { Toast } from '@/design-system/components/toasts/Toast';
import { AccountHeader, Heading } from '../AccountPage';
import { LoginForm } from '../login/LoginForm';
import { LoginFormBottomSheet, useLoginFormBottomSheet } from '../login/LoginFormBottomSheet';
import { loginFormOptions } from '../login/useLoginFormController';
import { useRecoveryModals } from '../login/useRecoveryModals';
import { EnrollmentAccountDataForm } from '../sign-up/EnrollmentAccountDataForm';
import { enrollmentFormOptions } from '../sign-up/enrollmentForm';
import type { DashboardProps } from './dashboardProps';
import { useZQRewardsHomeController } from './useZQRewardsHomeController';

/** Long enough to be seen at all: the alert of the refused password lies above the hint until it is closed. */
const HINT_SECONDS = 15;

/** The first screen of the Profile tab while nobody is logged in. */
export const ZQRewardsHomeScreen = ({
  navigation,
  route,
}: ScreenProps<AuthenticationParams, 'ZQRewardsHome'>) => (
  <ZQRewardsHome
    key={route.params?.homeTabIndex}
    navigation={navigation}
    homeTabIndex={route.params?.homeTabIndex}
  />
);

/** The loyalty programme for a guest: log in, or sign up. */
export function ZQRewardsHome(props: DashboardProps) {
  const { avoidCloseModal = false, closeModal, isModal = false, navigation, origin, testID } = props;
  const {
    authTabsItems,
    isEnrollmentActive,
    isLoginActive,
    setAuthTabIndex,
    setShowRecoverPasswordCta,
    top,
    onPressButtonClose,
    toastRefreshRef,
  } = useZQRewardsHomeController(props);
  const { handleClose, sheetRef } = useLoginFormBottomSheet();
  // Both are held outside their tabs, so that a look at the one loses nothing of the other.
  const ownSignUp = useForm(enrollmentFormOptions);
  const login = useForm(loginFormOptions);
  const stack = useNavigation<AuthenticationParams>();
  const { openRecoverForm } = useRecoveryModals();
  const [isScrolled, setIsScrolled] = useState(false);

  const resetPassword = (): void => {
    onPressButtonClose();
    if (isModal) openRecoverForm();
    else stack.navigate(AuthenticationNavigatorViews.RECOVER_WITH_ACCOUNT_NUMBER);
  };

  return (
    <Screen testID={testID}>
      {isModal && (
        <AccountHeader
          isModal
          showCross
          showBackButton={false}
          title="ZQR_LOG_IN_PROGRAM"
          customGoBack={closeModal}
        />
      )}
      <AvoidKeyboard onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}>
        {!isModal && (
          <Hero $top={top}>
            <Image source={images.HEADER_LOGIN_HERO} resizeMode="cover" style={styles.picture} aria-hidden />
          </Hero>
        )}
        <Body>
          <Heading
            title={isLoginActive ? 'ZQR_LOG_IN_HEADING' : 'ZQR_LOG_IN_JOIN_HEADING'}
            text={isLoginActive ? 'ZQR_LOG_IN_TEXT' : 'ZQR_LOG_IN_JOIN_TEXT'}
          />
          <TabsContainer>
            <Tabs
              tabsItems={authTabsItems}
              onPressTab={setAuthTabIndex}
              fontSizeTitle={16}
              testID="pro_elm_tabs"
            />
          </TabsContainer>
          {isLoginActive && (
            <LoginForm
              form={login}
              navigation={navigation}
              isModal={isModal}
              closeModal={avoidCloseModal ? undefined : closeModal}
              origin={origin}
              setShowRecoverPasswordCta={setShowRecoverPasswordCta}
            />
          )}
          {isEnrollmentActive && (
            <EnrollmentAccountDataForm
              form={props.formMethodsEntry ?? ownSignUp}
              isModal={isModal}
              reservation={props.reservation}
            />
          )}
        </Body>
      </AvoidKeyboard>
      {!isModal && <ClockOnPicture isScrolled={isScrolled} />}
      <Toast
        ref={toastRefreshRef}
        copyID="ZQR_LOG_IN_RESET_HINT"
        buttonCopyID="ZQR_LOG_IN_RESET_ACTION"
        visibleSeconds={HINT_SECONDS}
        onPressButton={resetPassword}
      />
      <LoginFormBottomSheet ref={sheetRef} onClose={handleClose} />
    </Screen>
  );
}

const Hero = styled.View<{ $top: number }>`
  height: ${({ $top }) => 184 + $top}px;
  overflow: hidden;
`;

const Body = styled.View`
  padding: ${HORIZONTAL_PADDING}px;
`;

const TabsContainer = styled.View`
  margin: 16px 0 24px;
`;

// The picture is placed so that its sky, with the plane, stays in view.
const styles = StyleSheet.create({ picture: { top: -32, width: '100%', height: 300 } });
