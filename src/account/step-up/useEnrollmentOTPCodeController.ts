/*
 * Carries a paused login through its one-time code. Opening the form reads the stored login and
 * requests a code for its account; a successful request starts the countdown that holds back the
 * next one. Submitting passes the code to `reviewTMX`, then either celebrates and closes or tells
 * the failure. Leaving the form runs `abandonStepUp`, whatever the outcome was.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { Services } from '@/core/config/urls';
import type { CopyId } from '@/core/copy/dictionary';
import { closeScreen } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { codeOTPValidation } from '@/core/validation/accountRules';
import { formResolver } from '@/core/validation/fieldRule';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import type { ToastProps } from '@/design-system/components/toasts/useHandleToast';
import { useToast } from '@/design-system/components/toasts/useToast';
import { reviewTMX } from '@/member/session/manager/logIn';
import { abandonStepUp } from '@/member/session/manager/pause';
import { showBlock } from '@/member/session/manager/sendLogin';
import { readMemberSession } from '@/member/session/memberSession';
import { Reasons } from '@/member/session/reasons';
import type { StepUpUserData } from '@/member/session/redirects';
import { refusalOf } from '@/member/session/refusal';
import { storedCredentials } from '@/member/session/storedLogin';
import { retreiveErrorMessage } from '@/member/session/useErrorMessageViewModel';
import { logLoginSuccess } from '@/telemetry/analytics/loginEvents';
import { BiometricType, Methods, Risk, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { offerBiometrics } from '../biometrics/prompts';
import { useOtpViewModel } from './useOtpViewModel';

export interface StepUpProps {
  userData: StepUpUserData;
  /** Shows a toast on the screen below, where it outlasts this modal. */
  parentAddToast: ToastProps['addToast'];
}

/** Until another code may be asked for, in seconds. */
const WAIT = 30;
/**
 * Also the delay between the two toasts after a login.
 */
const TOAST_MS = 5000;

/**
 * Refusals that belong under the code field; any other reason finds undefined and is told
 * elsewhere.
 */
const CODE_PROBLEMS: Record<string, CopyId | undefined> = {
  [Reasons.WRONG_CODE]: 'ZQR_THREATMETRIX_CODE_WRONG',
  [Reasons.LATE_CODE]: 'ZQR_THREATMETRIX_CODE_LATE',
};

const resolver = formResolver<{ codeOTP: string }>({ codeOTP: codeOTPValidation });

function celebrate({ parentAddToast, userData }: StepUpProps): void {
  const { biometric = BiometricType.NO_COINCIDENCE, origin } = userData;
  // Without a biometric type in the user data the default applies, and the login counts as one by
  // ZQR.
  const method = biometric === BiometricType.NO_COINCIDENCE ? Methods.ZQR : Methods.BIOMETRICS;
  if (origin) logLoginSuccess({ biometricType: biometric, method, risk: Risk.MEDIUM, subFunnel: origin });
  const toast = (text2: CopyId) => parentAddToast({ text2, iconType: 'success', isLeftIconCentered: true });
  toast('ZQR_THREATMETRIX_CODE_AUTHENTICATED_NAV');
  // The timer is left running when the modal closes, which works because the toast belongs to the
  // screen below.
  setTimeout(() => toast('ZQR_THREATMETRIX_FLOW_INTERRUPTED'), TOAST_MS);
  // A renewal of the session has no origin, and nobody expects to be asked anything after it.
  const account = readMemberSession()?.accountNumber;
  if (origin && account && method === Methods.ZQR) offerBiometrics(account);
}

/** Has a code sent as soon as the form opens, and completes the login with it. */
export function useEnrollmentOTPCodeController(props: StepUpProps) {
  const navigation = useNavigation();
  const { addToast } = useToast();
  const { isError, isSuccess, mutateAsync } = useOtpViewModel();
  const formMethods = useForm({ defaultValues: { codeOTP: '' }, resolver });
  const [remaining, setRemaining] = useState<number | null>(null);
  // A ref, since it changes at once: a second press before the next render already sees it.
  const isAsking = useRef(false);

  // An answer may arrive after the member has left, and must not close another screen then.
  const close = (): void => {
    if (navigation.isFocused()) closeScreen(navigation);
  };

  // Resolves to true only if a code was sent, and does not start a second request while one is
  // open.
  const requestCode = async (): Promise<boolean> => {
    if (isAsking.current) return false;
    isAsking.current = true;
    const pending = await storedCredentials.read();
    if (!pending?.requestId) {
      // The browser's Forward has brought the form back after its login was over.
      close();
      return false;
    }
    // A rejection becomes false here; the form learns of it through the mutation's `isError`.
    const isSent = await mutateAsync({ accountNumber: pending.account }).then(Boolean, () => false);
    isAsking.current = false;
    if (isSent) setRemaining(WAIT);
    return isSent;
  };

  // Lets the effect below run once per mount without listing the function, which is new at each
  // render.
  const requestFirstCode = useEffectEvent(requestCode);
  useEffect(() => {
    requestFirstCode();
    return abandonStepUp;
  }, []);

  // Each value sets one timer for the next: 30, 29, down to 1, then null, which ends the wait
  // after 30 seconds.
  useEffect(() => {
    if (remaining === null) return;
    const timer = setTimeout(() => setRemaining(remaining > 1 ? remaining - 1 : null), 1000);
    return () => clearTimeout(timer);
  }, [remaining]);

  // Tries the code field first, then `showBlock`, and falls back to the general message only if
  // that reports nothing shown.
  const tellFailure = (error: unknown): void => {
    const refusal = refusalOf(error);
    const message = CODE_PROBLEMS[refusal.reason ?? ''];
    if (message) formMethods.setError('codeOTP', { message }, { shouldFocus: true });
    else if (!showBlock(refusal)) retreiveErrorMessage(refusal, SubFunnels.LOGIN, Services.LOGIN);
  };

  // `tellFailure` is the second argument of `then`, so an error thrown while celebrating is not
  // told as a failed login.
  const onSubmit = useSubmit(formMethods, ({ codeOTP }) =>
    reviewTMX(codeOTP).then(() => {
      celebrate(props);
      close();
    }, tellFailure),
  );

  const resend = async (): Promise<void> => {
    if (await requestCode()) addToast({ text2: 'ZQR_THREATMETRIX_CODE_RESENT', iconType: 'success' });
  };

  // `isSending` is also true before the first request starts. After a failure no wait is set, so
  // another code can be asked for at once.
  return { formMethods, hasNoCode: isError, isSending: !isError && !isSuccess, onSubmit, remaining, resend };
}
