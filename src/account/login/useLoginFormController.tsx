import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { useForm, useWatch } from 'react-hook-form';
import type { Navigation } from '@/core/navigation/navigation';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { forgetBiometricLogin } from '@/member/session/biometricLogin';
import { useSessionTokenManager } from '@/member/session/manager/useSessionTokenManager';
import { useMemberSession } from '@/member/session/memberSession';
import { Reasons } from '@/member/session/reasons';
import type { Credentials } from '@/member/session/storedLogin';
import { logLoginSuccess } from '@/telemetry/analytics/loginEvents';
import { BiometricType, Methods, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { readBiometricAccount } from '../biometrics/preference';
import { handleBiometrics, offerBiometrics } from '../biometrics/prompts';
import { useBiometrics } from '../biometrics/useBiometrics';
import { useRandomQuestion } from '../recovery/useRandomQuestion';
import type { LoginValues } from './loginValidationSchema';
import { loginValidationSchema } from './loginValidationSchema';

export interface LoginFormProps {
  navigation?: Navigation;
  isModal?: boolean;
  /** Inside a modal, called once the member is logged in. */
  closeModal?: () => void;
  /** The sub-funnel of analytics that the login began in. */
  origin?: string;
  /** Tells whether the last login was refused for its password. */
  setShowRecoverPasswordCta?: (isShown: boolean) => void;
  testID?: string;
  /** Held by whoever shows the form only at times, so that nothing typed is lost meanwhile. */
  form?: UseFormReturn<LoginValues>;
}

const resolver = loginValidationSchema(true);
const defaultValues: LoginValues = { account: '', password: '', keepMeLogged: true, randomQuestion: '' };

export const loginFormOptions = { defaultValues, resolver, mode: 'onTouched' } as const;

export function useLoginFormController({
  closeModal,
  form,
  isModal,
  origin,
  setShowRecoverPasswordCta,
}: LoginFormProps) {
  const own = useForm(loginFormOptions);
  const formMethods = form ?? own;
  const question = useRandomQuestion(useWatch({ control: formMethods.control, name: 'account' }));
  const { biometricAccount, biometricType, isUsable, label } = useBiometrics();
  const { initialize, isLoadingToken } = useSessionTokenManager();
  const isPrompting = useRef(false);

  // However the member came to be logged in: a second login must not be laid over the first one's data.
  const isLoggedIn = useMemberSession() !== null;
  const isFocused = useIsFocused();
  const close = useEffectEvent(() => closeModal?.());
  useEffect(() => {
    if (isModal && isLoggedIn && isFocused) close();
  }, [isFocused, isLoggedIn, isModal]);

  /** Without credentials the stored login is replayed. */
  const logIn = async (credentials?: Credentials): Promise<void> => {
    const place = origin ?? SubFunnels.PROFILE;
    const kind = credentials ? BiometricType.NO_COINCIDENCE : biometricType;
    setShowRecoverPasswordCta?.(false);
    const started = await initialize(credentials ?? defaultValues, kind, place, !credentials);
    const outcome = await started.outcome;
    if (!outcome.isSuccess) {
      if (outcome.reason !== Reasons.WRONG_LOGIN) return;
      // The password was changed elsewhere: each further fingerprint would count as a wrong try.
      if (!credentials) forgetBiometricLogin();
      formMethods.resetField('password');
      return setShowRecoverPasswordCta?.(true);
    }
    const method = credentials ? Methods.ZQR : Methods.BIOMETRICS;
    logLoginSuccess({ biometricType: kind, method, subFunnel: place });
    if (credentials) offerBiometrics(outcome.accountNumber);
  };

  const onSubmit = useSubmit(formMethods, ({ randomQuestion, ...values }) =>
    logIn(
      question.sendRandomQuestionForRequest
        ? { ...values, randomQuestion, randomQuestionType: question.randomQuestionType }
        : values,
    ),
  );

  const onPressBiometrics = async (): Promise<void> => {
    if (isPrompting.current) return;
    isPrompting.current = true;
    const account = await readBiometricAccount();
    const result = account !== '' && (await handleBiometrics({ account }));
    if (result !== false && result.success) await logIn();
    isPrompting.current = false;
  };

  return {
    formMethods,
    onSubmit,
    isLoading: isLoadingToken,
    question: question.shouldRenderRandomQuestion && question.inputRandomQuestion,
    biometricLabel: isUsable && biometricAccount ? label : undefined,
    onPressBiometrics,
  };
}
