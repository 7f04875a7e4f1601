/*
 * Wraps the requests for codes, address, password and PIN as mutations for the screens. An action
 * resolves to true or false, while the error stays readable beside it. For codes and the PIN,
 * onError tells of failures that carry a body from the service; the rest are left to
 * useAlertWithoutAnswer, which the screen has to call itself. The password hook passes on both
 * kinds.
 */
import { useMutation } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { Services } from '@/core/config/urls';
import { goBack } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { isRefusal, ServiceFailure } from '@/core/requests/failure';
import { forgetBiometricLogin } from '@/member/session/biometricLogin';
import { retreiveErrorMessage, showMessageErrorAlert } from '@/member/session/useErrorMessageViewModel';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { PasswordReset, PinReset } from './profileOtpCode';
import { recoverPassword, sendOTPBody, validateNIP, validateVerifyEmail } from './profileOtpCode';
import { logJourneySuccess } from './recoveryEvents';

// Each action here resolves to whether the service has done it, and never rejects.

const hasBody = (error: unknown): boolean =>
  error instanceof ServiceFailure && error.kind === 'refused' && Boolean(error.body);

/**
 * Both outcomes become values, so a caller can await without a try. The mutation's own onError
 * still runs.
 */
const isDone = (call: Promise<unknown>): Promise<boolean> =>
  call.then(
    () => true,
    () => false,
  );

const tellOfCode = (error: unknown): void => {
  if (hasBody(error)) retreiveErrorMessage(error, SubFunnels.OTP_CODE, Services.OTP);
};

/** Tells that no answer came: the view models for codes and the PIN tell only of what the service said. */
export function useAlertWithoutAnswer(error: unknown): void {
  // Tied to the error object, so a new failure alerts once and further renders stay silent. A null
  // or false does nothing.
  useEffect(() => {
    if (error && !hasBody(error)) showMessageErrorAlert();
  }, [error]);
}

export function useSendOTPViewModel() {
  const { data, error, isError, isPending, isSuccess, mutateAsync } = useMutation({
    mutationFn: sendOTPBody,
    onError: tellOfCode,
  });
  return {
    // The object is built anew with just the account number. The service tells a request for a
    // code from other requests by its fields, so an extra one must not slip in.
    sendOTPBody: ({ accountNumber }: { accountNumber: string }) => isDone(mutateAsync({ accountNumber })),
    data,
    errorSendOTPBody: error,
    isErrorSendOTPBody: isError,
    isLoadingSendOTPBody: isPending,
    isSuccessSendOTPBody: isSuccess,
  };
}

export function useValidateVerifyEmailViewModel() {
  const { error, isError, isPending, isSuccess, mutateAsync } = useMutation({
    mutationFn: validateVerifyEmail,
    onError: tellOfCode,
  });
  return {
    verifyEmail: ({ accountNumber, otpCode }: { accountNumber: string; otpCode: string }) =>
      isDone(mutateAsync({ accountNumber, otpCode })),
    error,
    isError,
    isLoading: isPending,
    isSuccess,
  };
}

/** Sets a forgotten password. `isUnconfirmed` lasts: a lost answer has used up the code, so the next try is refused. */
export function useRecoverPasswordViewModel(onError?: (error: unknown) => void, request = recoverPassword) {
  const [isUnconfirmed, setIsUnconfirmed] = useState(false);
  // The request can be swapped, for instance for recoverPasswordNew, which sends the same fields
  // but is logged differently.
  const { error, isError, isPending, isSuccess, mutateAsync } = useMutation({
    mutationFn: request,
    onSuccess: forgetBiometricLogin,
    onError: (failure, { accountNumber }) => {
      if (!isRefusal(failure)) setIsUnconfirmed(true);
      // There is no check for a body here, unlike for codes and the PIN, so a screen that added
      // useAlertWithoutAnswer could tell of a lost answer twice.
      retreiveErrorMessage(failure, SubFunnels.RECOVER_PASSWORD, Services.OTP);
      logJourneySuccess({
        accountNumber,
        isJourneySuccess: false,
        subFunnelName: SubFunnels.RECOVER_PASSWORD,
      });
      // Runs last, after the message and the analytics event, so the caller may navigate away.
      onError?.(failure);
    },
  });
  return {
    recoverPass: ({ accountNumber, newPassword, otpCode }: PasswordReset) =>
      isDone(mutateAsync({ accountNumber, newPassword, otpCode })),
    isUnconfirmed,
    error,
    isError,
    isLoading: isPending,
    isSuccess,
  };
}

export function useRecoverNipOTPViewModel(onError?: () => void) {
  const { error, isError, isPending, isSuccess, mutateAsync } = useMutation({
    mutationFn: validateNIP,
    onError: (failure) => {
      // With no body the service has not said no to the code or the PIN. The member is then not
      // led back, and the message is left to useAlertWithoutAnswer.
      if (!hasBody(failure)) return;
      retreiveErrorMessage(failure, SubFunnels.RECOVER_NIP, Services.OTP);
      onError?.();
    },
  });
  return {
    verifyNIP: ({ accountNumber, newNip, otpCode }: PinReset) =>
      isDone(mutateAsync({ accountNumber, newNip, otpCode })),
    error,
    isError,
    isLoading: isPending,
    isSuccess,
  };
}

/** Sets a new PIN; a refused one leads back to its code. */
export function useRecoverNipOTPWithBack() {
  const navigation = useNavigation();
  // The refusal may come after the member has left; going back then would take them off a
  // different screen.
  return useRecoverNipOTPViewModel(() => navigation.isFocused() && goBack(navigation));
}
