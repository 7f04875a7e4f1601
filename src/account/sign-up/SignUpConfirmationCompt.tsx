/*
 * Shows the end of a sign-up and runs the new member's first login from it. On mount the
 * controller takes the password out of the route parameters, starts putting the number on the trip
 * through the callback it was given, and then awaits the login. The token manager's loading flag
 * drives the button, while the number comes from the route parameters, so it stays on show when
 * the login fails.
 */
import { useEffect, useEffectEvent } from 'react';
import styled from 'styled-components/native';
import type { NavigationIn } from '@/core/navigation/navigation';
import { useNavigation } from '@/core/navigation/navigation';
import type { AuthenticationParams } from '@/core/navigation/params';
import { useAppDispatch } from '@/core/store/hooks';
import { capitalizeFirstLetters } from '@/core/text/text';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { RowCard } from '@/design-system/components/sections/RowCard';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useToast } from '@/design-system/components/toasts/useToast';
import CustomIcon from '@/icons/CustomIcon';
import { useSessionTokenManager } from '@/member/session/manager/useSessionTokenManager';
import { cachedSessionID } from '@/member/session/useSessionID';
import { setActiveProfileTab } from '@/member/store/profileSlice';
import { copyText } from '@/platform/clipboard';
import { logSignUp } from '@/telemetry/analytics/loginEvents';
import { BiometricType, DefaultValues, Methods, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { Ending } from '../steps/Step';
import type { SignUpConfirmationParams } from './routes';
import { useAddFFNumberViewModel } from './useAddFFNumberViewModel';

/** The service's numbers begin with two zeros that a member never types. */
const shown = (accountNumber: string): string => accountNumber.slice(2);

/**
 * Welcomes a new member with the number, logs the member in, and puts the number on the trip, if there is one. Where the
 * service has told no number, the way on is the login.
 */
export function SignUpConfirmationCompt({
  accountNumber,
  accountPassword,
  isSabre,
  name,
  reservation,
}: SignUpConfirmationParams) {
  const { sendFFNData } = useAddFFNumberViewModel();
  // Does nothing without a place on a trip. The request carries the number as the service told it,
  // zeros included, while `userAccountNumber` is the form a member reads: "00100000099" is passed
  // as "100000099".
  const associate = (): void => {
    if (!reservation) return;
    const RQBody = { ...reservation, accountNumber, loyaltyProgram: DefaultValues.ZQ };
    sendFFNData({ RQBody, accountSabre: isSabre, userAccountNumber: shown(accountNumber) });
  };
  const { closeModal, copyCode, getFormatAccountNumber, isLoggingIn } = useSignUpConfirmationController(
    useNavigation<AuthenticationParams, 'SignUpConfirmation'>(),
    accountNumber,
    accountPassword,
    associate,
  );

  return (
    <Ending
      heading="ZQR_ENROLLMENT_WELCOME"
      intro={accountNumber ? 'ZQR_ENROLLMENT_WELCOME_DESC' : 'ZQR_ENROLLMENT_WELCOME_LOG_IN'}
      typed={{ name: capitalizeFirstLetters(name.toLowerCase()) }}
      action={{
        copyID: isLoggingIn ? 'ZQR_ENROLLMENT_LOGGING_IN' : 'ZQR_RECOVER_GO_TO_LOGIN',
        isLoading: isLoggingIn,
        onPress: closeModal,
      }}
    >
      {accountNumber !== '' && (
        <RowCard>
          <Words>
            <TextBase copyID="ZQR_RECOVER_MEMBER_NUMBER" fontColor="TextSeconday" />
            <TextBase textType="largeTitle4" hasEqualFigures isMasked selectable>
              {getFormatAccountNumber()}
            </TextBase>
          </Words>
          <AppButton
            copyID="ZQR_ENROLLMENT_COPY"
            onlyIcon={<CustomIcon name="SystemControlsCopy24" />}
            onPress={copyCode}
          />
        </RowCard>
      )}
    </Ending>
  );
}

export function useSignUpConfirmationController(
  navigation: NavigationIn<AuthenticationParams, 'SignUpConfirmation'>,
  accountNumber: string,
  password: string,
  onStart: () => void,
) {
  const dispatch = useAppDispatch();
  const { addToast } = useToast();
  const { initialize, isLoadingToken } = useSessionTokenManager();

  const start = useEffectEvent(async () => {
    // After the first run the parameter is empty, so mounting again from the same route state does
    // not log in a second time. The `password` captured by the running call stays usable after the
    // parameter is cleared.
    if (!password) return;
    // The browser's history remembers the parameters: with the password, its Back would log the next person in.
    navigation.setParams({ accountPassword: '' });
    // The password has been cleared by now even if no number was told. Without a number neither
    // the trip nor the login is tried, and the button offers the login instead.
    if (!accountNumber) return;
    onStart();
    const login = {
      account: accountNumber,
      password,
      keepMeLogged: true,
      remember: true,
      randomQuestion: '',
      randomQuestionType: '',
      sessionId: '',
    };
    await initialize(login, BiometricType.NO_COINCIDENCE, SubFunnels.ENROLLMENT);
    // The return of `initialize` is not taken as a success by itself: the sign-up is logged only
    // if a session ID is cached afterwards.
    if (cachedSessionID()) logSignUp({ method: Methods.ZQR, subFunnel: SubFunnels.EXPLORE_APP });
  });
  useEffect(() => {
    start();
  }, []);

  return {
    // The code screen's reset has put the loyalty home under this screen, so going to the top
    // lands there, with the active tab already set.
    closeModal: (): void => {
      dispatch(setActiveProfileTab(true));
      navigation.popToTop();
    },
    copyCode: async (): Promise<void> => {
      // The toast waits for the copy to succeed, and what is copied is the number without its two
      // zeros, as on the screen.
      if (accountNumber && (await copyText(shown(accountNumber))))
        addToast({ iconType: 'success', text2: 'ZQR_ENROLLMENT_COPIED' });
    },
    getFormatAccountNumber: (): string => shown(accountNumber),
    isLoggingIn: isLoadingToken,
  };
}

const Words = styled.View`
  flex: 1;
`;
