/*
 * Leads through a forgotten password in place, switching steps by state instead of by navigation.
 * The code has to be sent successfully before the number is kept in sentFor, and that value alone
 * decides which step is drawn. From then on OTPCodeForm carries the flow; it is not told to ask
 * for a code, as one has just been sent.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { transformAccountNumber, transformAccountNumberQuitZero } from '@/member/session/accountNumber';
import { useSessionToken } from '@/member/session/useSessionToken';
import type { AccountNumberValues } from './AccountNumberStep';
import { AccountNumberStep, RecoverWithAccountNumberValidationSchema } from './AccountNumberStep';
import { OTPCodeForm } from './OTPCodeForm';
import { useAlertWithoutAnswer, useSendOTPViewModel } from './viewModels';

/** A forgotten or weak password, within a modal: the member number, then the code, which opens the password form. */
export function RecoverForm({ origin }: { origin?: string }) {
  const { account } = useSessionToken();
  const { errorSendOTPBody, isLoadingSendOTPBody, sendOTPBody } = useSendOTPViewModel();
  const [sentFor, setSentFor] = useState<string>();
  const form = useForm<AccountNumberValues>({
    defaultValues: { accountNumber: transformAccountNumberQuitZero(account) },
    mode: 'onTouched',
    resolver: RecoverWithAccountNumberValidationSchema,
  });
  useAlertWithoutAnswer(errorSendOTPBody);

  const submit = useSubmit(form, async (values) => {
    // The same transformed number goes to the request and to the next step, so that the code is
    // later used with the number it was sent for.
    const accountNumber = transformAccountNumber(values.accountNumber);
    if (await sendOTPBody({ accountNumber })) setSentFor(accountNumber);
  });

  if (sentFor) return <OTPCodeForm accountNumber={sentFor} origin={origin} />;
  return <AccountNumberStep form={form} isLoading={isLoadingSendOTPBody} onPress={submit} />;
}
