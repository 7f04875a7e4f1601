import type { PropsWithChildren } from 'react';
import { useEffect, useRef, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { codeOTPValidation } from '@/core/validation/accountRules';
import { formResolver } from '@/core/validation/fieldRule';
import { isRecord } from '@/core/validation/recordSchema';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Input } from '@/design-system/components/forms/Input';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { fsClassValues } from '@/design-system/components/testing/sessionReplay';
import { TextBase } from '@/design-system/components/text/TextBase';
import { Reasons } from '@/member/session/reasons';
import { refusalOf } from '@/member/session/refusal';
import { CountDown } from './CountDown';
import { Lines, Step } from './Step';

export interface CodeValues {
  codeOTP: string;
}

export const verificationCodeValidation = { codeOTP: codeOTPValidation };
export const verificationCodeValidationSchema = formResolver<CodeValues>(verificationCodeValidation);

const PROBLEMS: Record<string, CopyId> = {
  [Reasons.WRONG_CODE]: 'ZQR_OTP_CODE_WRONG',
  [Reasons.LATE_CODE]: 'ZQR_OTP_CODE_LATE',
};

/** What a failure finds wrong with the code, if anything. The sign-up's failures hold the answer as `response`. */
export const codeProblemOf = (error: unknown): CopyId | undefined =>
  PROBLEMS[refusalOf(isRecord(error) && error.response ? error.response : error).reason ?? ''];

/** Until another code can be asked for. */
const WAIT_SECONDS = 60;

interface CodeStepProps {
  /** Where the code went, if the traveller has typed that. */
  email?: string;
  button: CopyId;
  onSubmit: (values: CodeValues) => Promise<void>;
  isLoading?: boolean;
  /** The last failure of the request that the typed code went out with. */
  error?: unknown;
  /** Asks for another code, and tells whether it was sent. */
  onResend: () => Promise<boolean>;
  /** No code was sent to the traveller: another can be asked for at once. */
  isUnsent?: boolean;
  testID?: string;
}

/** Takes the one-time code from an e-mail, and offers a new one after a while. */
export function CodeStep({ children, ...props }: PropsWithChildren<CodeStepProps>) {
  const { button, email, isLoading } = props;
  const { canResend, endWait, form, isResending, isUnsent, resend, resent, submit } =
    useCodeStepController(props);
  const translateNow = useTranslate();
  const sent = email ? 'ZQR_OTP_CODE_SENT_TO' : 'ZQR_OTP_CODE_SENT';
  return (
    <Step
      testID={props.testID}
      heading={isUnsent ? 'ZQR_OTP_CODE_UNSENT' : 'ZQR_OTP_CODE_TITLE'}
      intro={isUnsent ? 'ZQR_OTP_CODE_UNSENT_DESC' : sent}
      typed={email ? { email } : undefined}
      action={{ copyID: button, isLoading, onPress: submit }}
    >
      <FormProvider {...form}>
        <Input
          name="codeOTP"
          copyID="ZQR_OTP_CODE_FIELD"
          type="number"
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          fsClass={fsClassValues.fsExclude}
          isRemoveSpaces
          onSubmitEditing={submit}
        />
      </FormProvider>
      {children}
      <Lines>
        <News aria-live="polite">
          {!isUnsent && (
            <TextBase
              copyID={resent > 0 ? 'ZQR_OTP_CODE_RESENT' : 'ZQR_OTP_CODE_NOT_THERE'}
              fontColor="TextSeconday"
            />
          )}
        </News>
        {canResend ? (
          <AppButton
            appearance="outline"
            copyID="ZQR_OTP_CODE_RESEND"
            isLoading={isResending}
            onPress={resend}
          />
        ) : (
          <TextBase fontColor="TextSeconday">
            {translateNow('ZQR_OTP_CODE_RESEND_IN')}
            <CountDown key={resent} seconds={WAIT_SECONDS} onEnd={endWait} />
            {translateNow('ZQR_OTP_CODE_SECONDS')}
          </TextBase>
        )}
      </Lines>
    </Step>
  );
}

function useCodeStepController({ error, isUnsent: hasFailed, onResend, onSubmit }: CodeStepProps) {
  const form = useForm<CodeValues>({
    defaultValues: { codeOTP: '' },
    resolver: verificationCodeValidationSchema,
  });
  const { reset, setError } = form;
  const [resent, setResent] = useState(0);
  const [isWaiting, setIsWaiting] = useState(true);
  const [isResending, setIsResending] = useState(false);
  const isAsking = useRef(false);
  const submit = useSubmit(form, onSubmit);
  // Only after a failure can a code be asked for within the wait; it is not sent before the answer says so.
  const isUnsent = hasFailed === true || (isResending && isWaiting);

  useEffect(() => {
    const message = codeProblemOf(error);
    if (!message) return;
    // Only after the submit that met the failure has ended, because its end clears the form's errors.
    const timer = setTimeout(() => setError('codeOTP', { message }));
    return () => clearTimeout(timer);
  }, [error, setError]);

  const resend = async (): Promise<void> => {
    if (isAsking.current) return;
    isAsking.current = true;
    setIsResending(true);
    const isSent = await onResend();
    isAsking.current = false;
    setIsResending(false);
    if (!isSent) return;
    reset();
    setResent(resent + 1);
    setIsWaiting(true);
  };

  return {
    canResend: !isWaiting || isUnsent,
    endWait: () => setIsWaiting(false),
    form,
    isResending,
    isUnsent,
    resend,
    resent,
    submit,
  };
}
