/*
 * Wraps the sign-up requests in mutations that tell their own failures, so that callers mostly
 * deal with outcomes. Asking for a code chains two of them: the address is checked, and only if
 * that succeeds is the code sent. Failures may carry the server's answer under `response`, and
 * that decides who tells them. The functions handed out from `mutateAsync` still reject after a
 * failure has been told, so their callers have to handle the rejection.
 */
import { useMutation } from '@tanstack/react-query';
import { Services } from '@/core/config/urls';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { isRecord } from '@/core/validation/recordSchema';
import { retreiveErrorMessage, showMessageErrorAlert } from '@/member/session/useErrorMessageViewModel';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { codeProblemOf } from '../steps/CodeStep';
import type { EnrollmentValues } from './enrollmentForm';
import type { QuickSignUp } from './services';
import {
  toApiModelUserSignUp,
  useEnrollmentService,
  useFetchEnrollment,
  useOtpValidationService,
} from './services';

/**
 * Gives undefined unless both the error and its `response` are records, which is how a refusal is
 * told apart from other failures.
 */
const responseOf = (error: unknown) =>
  isRecord(error) && isRecord(error.response) ? error.response : undefined;

/** A wrong or late code is told under its field. */
function tellOfSignUp(error: unknown): void {
  // Skips the alert when the code is at fault, because the code step puts that message on its
  // field from the same error.
  if (!codeProblemOf(error)) retreiveErrorMessage(error, SubFunnels.ENROLLMENT, Services.ENROLLMENT);
}

export function useValidationOTPViewModel() {
  const { sendOtp } = useOtpValidationService();
  const { data, isError, isPending, isSuccess, mutateAsync, reset } = useMutation({
    mutationFn: sendOtp,
    onError: (error) => void retreiveErrorMessage(error, SubFunnels.OTP_CODE, Services.ENROLLMENT),
  });
  return {
    sendOTP: mutateAsync,
    data,
    isError,
    isFetching: isPending,
    sendOtpIsSuccess: isSuccess,
    resetState: reset,
  };
}

/** The check of an address; a refusal is told in the editors' words. */
export function useHandleOTPCode() {
  const { validateEmail } = useOtpValidationService();
  const { data, isError, isPending, isSuccess, mutateAsync } = useMutation({
    mutationFn: validateEmail,
    // Only a refusal with an answer is told here; askForCode alerts for the rest. The bare answer
    // is passed on, which codeProblemOf accepts as well as an error that holds one.
    onError: (error) => {
      if (responseOf(error)) tellOfSignUp(responseOf(error));
    },
  });
  return {
    gotEmailValidation: mutateAsync,
    emailValidationData: data,
    emailValidationIsError: isError,
    emailValidationIsFetching: isPending,
    emailValidationIsSuccess: isSuccess,
  };
}

/** Has the code of a sign-up sent, and resolves to whether it was. A failure has been told by then. */
export function useSignUpCode() {
  const { emailValidationIsFetching, gotEmailValidation } = useHandleOTPCode();
  const { isFetching, sendOTP } = useValidationOTPViewModel();

  // The check comes first: only its refusal is told with its reason, such as an address that has an account.
  const askForCode = async (email: string, memberName: string): Promise<boolean> => {
    // Turns a rejection into a value. The error is wrapped in an object, so even a rejection with
    // undefined counts as a failure below.
    const failure = await gotEmailValidation({ email }).then(
      () => undefined,
      (error: unknown) => ({ error }),
    );
    // The sending mutation's own onError tells its failure, so here it only becomes false.
    if (!failure)
      return sendOTP({ email, memberName, sendOtp: true }).then(
        () => true,
        () => false,
      );
    // The check has already told a refusal that came with an answer; alerting without this
    // condition would show two messages.
    if (!responseOf(failure.error)) showMessageErrorAlert();
    return false;
  };

  return { askForCode, isAsking: emailValidationIsFetching || isFetching };
}

export function useEnrollmentViewModel() {
  const { signUp } = useEnrollmentService();
  const languageCode = useLanguageCode();
  const { data, error, isPending, isSuccess, mutateAsync } = useMutation({
    mutationFn: signUp,
    onError: tellOfSignUp,
  });
  return {
    // Callers transform the form's values, code included, before they pass the result to
    // sendSignUpData.
    enrollmentTransform: (values: EnrollmentValues & { codeOTP: string }) =>
      toApiModelUserSignUp(values, languageCode),
    sendSignUpData: mutateAsync,
    data,
    error,
    isLoadingSignUp: isPending,
    signUpIsSuccess: isSuccess,
  };
}

export function useEnrollmentNewViewModel() {
  const { fetchEnrollment } = useFetchEnrollment();
  const languageCode = useLanguageCode();
  const { data, error, isError, isPending, isSuccess, mutateAsync } = useMutation({
    // Unlike the long form, the quick one takes its values untransformed, and the language is
    // added here.
    mutationFn: (values: QuickSignUp) => fetchEnrollment(values, languageCode),
    onError: tellOfSignUp,
  });
  return {
    sendEnrollmentData: mutateAsync,
    enrollmentResponseData: data,
    enrollmentError: error,
    isEnrollmentError: isError,
    isEnrollmentSuccess: isSuccess,
    isLoadingEnrollment: isPending,
  };
}
