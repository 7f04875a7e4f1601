/*
 * Takes the code from the member's e-mail and has the address marked as verified. Unless a code is
 * out already, one is requested on opening. A typed code goes to the service, the profile is
 * refreshed, and the screen closes if either the answer or the profile says that the address is
 * verified.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { closeScreen } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { Screen } from '@/design-system/components/containers/Screen';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import { readProfile, refreshProfile } from '@/member/profile/heldProfile';
import { useSessionToken } from '@/member/session/useSessionToken';
import { AccountHeader } from '../AccountPage';
import type { CodeValues } from '../steps/CodeStep';
import { CodeStep } from '../steps/CodeStep';
import { useAlertWithoutAnswer, useSendOTPViewModel, useValidateVerifyEmailViewModel } from './viewModels';

interface VerifyEmailProps {
  /** The code has been sent already; otherwise it is asked for as this opens. */
  hasCode?: boolean;
}

/** Proves that the address on the account is the member's. */
export function VerifyEmail({ hasCode = false }: VerifyEmailProps) {
  const step = useVerifyEmailController(hasCode);
  return (
    <Screen>
      <AccountHeader isModal title="ZQR_VERIFY_EMAIL" showBackButton={false} showCross />
      <CodeStep {...step} button="ZQR_VERIFY_EMAIL" />
    </Screen>
  );
}

function useVerifyEmailController(hasCode: boolean) {
  const navigation = useNavigation();
  const { account: accountNumber } = useSessionToken();
  const { showToastSuccess } = useToastNotification();
  const { errorSendOTPBody, isErrorSendOTPBody, sendOTPBody } = useSendOTPViewModel();
  const { error, verifyEmail } = useValidateVerifyEmailViewModel();
  const [isLoading, setIsLoading] = useState(false);
  // Kept apart from the mutation's own error, because a failed request may still turn out to be a
  // success once the profile has been read. The error is shown when both say no.
  const [hasFailed, setHasFailed] = useState(false);
  useAlertWithoutAnswer(errorSendOTPBody);
  useAlertWithoutAnswer(hasFailed && error);

  const askForCode = () => sendOTPBody({ accountNumber });
  // With hasCode true the right side is not evaluated, so no second code is sent.
  const askAtFirst = useEffectEvent(() => hasCode || askForCode());
  useEffect(() => {
    askAtFirst();
  }, []);

  const onSubmit = async ({ codeOTP }: CodeValues): Promise<void> => {
    setHasFailed(false);
    setIsLoading(true);
    const isAccepted = await verifyEmail({ accountNumber, otpCode: codeOTP });
    const held = readProfile(accountNumber)?.data;
    // A copy of the held profile with just emailVerify changed. It is undefined when no profile is
    // held, and is handed over only for an accepted code.
    const verified = held && { data: { ...held, member: { ...held.member, emailVerify: true } } };
    // Where the answer is lost, the profile tells: the code cannot be used twice.
    const now = await refreshProfile(accountNumber, () => (isAccepted ? verified : undefined));
    setIsLoading(false);
    // If the answer was lost but the profile now says true, this counts as success. If the refresh
    // brings no profile either, it counts as failure.
    if (!isAccepted && now?.data.member?.emailVerify !== true) {
      setHasFailed(true);
      return;
    }
    showToastSuccess('ZQR_VERIFY_EMAIL_DONE');
    // The requests take time, and the member may have left; closing then could act on a different
    // screen.
    if (navigation.isFocused()) closeScreen(navigation);
  };

  return {
    error: hasFailed && error,
    isLoading,
    isUnsent: isErrorSendOTPBody,
    onResend: askForCode,
    onSubmit,
  };
}
