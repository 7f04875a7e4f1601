import { BASEURL } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { aGoodStatus } from '@/core/validation/expected';

interface Account {
  accountNumber: string;
}

export interface PasswordReset extends Account {
  newPassword: string;
  otpCode: string;
}

export interface PinReset extends Account {
  newNip: string;
  otpCode: string;
}

/** One address sends codes and takes them; the fields of the body tell it which. */
const otp = {
  name: 'OTP',
  family: BASEURL.PROFILE,
  method: 'POST',
  path: 'uc/otp',
  headers: () => ({ 'Content-Type': 'application/json', flow: 'profile', pos: 'app' }),
  body: (fields: Account) => ({ ...fields, eventCode: 'OTP_ACCESS_ESP' }),
  expects: aGoodStatus,
} as const;

const event = { recorder: 'profile' } as const;

/** Sends a one-time code to the member's e-mail address. */
export const sendOTPBody = service<Account>({ ...otp, event });

/** Sends the code that proves the member's e-mail address; the service sends it like any other. */
// Kept, though nothing uses it yet.
export const sendOTPEmail = sendOTPBody;

export const validateVerifyEmail = service<Account & { otpCode: string }>({ ...otp, event });

export const validateNIP = service<PinReset>({
  ...otp,
  event: { ...event, bodyRQ: ({ accountNumber, newNip }) => ({ accountNumber, newNip: newNip.length }) },
});

const bodyRQ = ({ accountNumber, newPassword }: PasswordReset) => ({
  accountNumber,
  newPassword: newPassword.length || '*',
});

/** Sets a password that was forgotten. */
export const recoverPassword = service<PasswordReset>({
  ...otp,
  event: { ...event, bodyRQ, eventName: 'RecoverPassword' },
});

/** Sets a password from the settings. */
export const recoverPasswordNew = service<PasswordReset>({ ...otp, event: { ...event, bodyRQ } });
