import { BASEURL } from '@/core/config/urls';
import { countryTransformIsoCode2, getCountryCodeByIsoCode } from '@/core/places/countries';
import { toFailure } from '@/core/requests/failure';
import type { Reply } from '@/core/requests/http';
import { service } from '@/core/requests/service';
import { castRecord } from '@/core/validation/castRecord';
import { aCode, aFlag, aRecord, aSuccess, maybe } from '@/core/validation/expected';
import type { ValueOf } from '@/core/validation/recordSchema';
import type { EnrollmentValues } from './enrollmentForm';
import type { QuickValues } from './quickForm';

const PATH = 'uc/enrollment/enroll';
const HEADERS = { flow: 'profile', pos: 'app' };

/** When the service has answered no, these calls reject with its status and answer; else with a `ServiceFailure`. */
const failure = (reply: Reply, thrown: unknown) =>
  reply.status === undefined || reply.ok || reply.isUnreadable
    ? toFailure(reply, thrown)
    : { httpCode: reply.status, response: reply.body };

const TIMED_OUT: readonly unknown[] = [408, 504];

const signUpFailure = (reply: Reply, thrown: unknown) =>
  TIMED_OUT.includes(reply.status) && !reply.isUnreadable
    ? { httpCode: reply.status, response: { reason: 'TIMEOUT' } }
    : failure(reply, thrown);

const event = {
  recorder: 'profile',
  eventName: 'EnrollmentFlow',
  when: ({ isUnreadable }: { isUnreadable: boolean }) => !isUnreadable,
} as const;

/** The service wants its query as a web form writes it. */
function asking<Asked extends Record<string, string | boolean>>(defaults: Asked) {
  const cast = (given: Partial<Asked>): Asked => castRecord(defaults, given);
  const queryOf = (asked: Asked) =>
    new URLSearchParams(Object.keys(defaults).map((name) => [name, String(asked[name])]));
  return service<Partial<Asked>>({
    name: 'OTP',
    family: BASEURL.PROFILE,
    method: 'GET',
    path: (given) => `${PATH}?${queryOf(cast(given))}`,
    headers: () => HEADERS,
    expects: aSuccess,
    failure,
    event: { ...event, bodyRQ: (given) => ({ data: cast(given) }) },
  });
}

/** Sends a one-time code to the address of somebody who wants to join. */
export const sendOtp = asking({ email: '', memberName: '', sendOtp: true as boolean });

/** Succeeds when the address can join. */
export const validateEmail = asking({ email: '' });

export const useOtpValidationService = () => ({ sendOtp, validateEmail });

/** What a sign-up may tell besides its success. */
const aNewAccount = aRecord({
  /** Without it the member has to log in with the e-mail address. */
  accountNumber: maybe(aCode, ''),
  /** The reservation system knows the account already. */
  isSabre: maybe(aFlag, true),
});

export type NewAccount = ValueOf<typeof aNewAccount>;

const signingUp = {
  name: 'Enrollment',
  family: BASEURL.PROFILE,
  method: 'POST',
  path: PATH,
  expects: aSuccess,
  answer: (body: object) => aNewAccount.validateSync(body),
  failure: signUpFailure,
} as const;

/** The one-step form's values in the service's words: its `middleName` is the second surname. */
export function toApiModelUserSignUp(values: EnrollmentValues & { codeOTP: string }, languageCode: string) {
  const { dateOfBirth, email, gender, lastName, nip, password, privacyPolicy, termsAndConditions } = values;
  return {
    data: {
      dateOfBirth,
      email,
      firstName: fullFirstName(values),
      gender,
      lastName,
      ...(!values.hasSurname && { middleName: values.surName ?? '' }),
      nationality: countryTransformIsoCode2(values.nationality, languageCode) ?? '',
      nip,
      otpCode: values.codeOTP,
      password,
      phone: { countryCode: getCountryCodeByIsoCode(values.phoneCode), number: values.phone },
      privacyPolicy,
      privacyPolicyEuropean: values.privacyEuropeanNotice,
      termsAndConditions,
    },
  };
}

export const fullFirstName = ({ firstName, middleName }: EnrollmentValues): string =>
  [firstName, middleName].filter(Boolean).join(' ');

type SignUpRecord = Omit<ReturnType<typeof toApiModelUserSignUp>['data'], 'phone'> &
  Partial<
    Record<
      'guardianAccount' | 'phoneCountryCode' | 'phoneNumber' | 'referredAdn' | 'referredCampaign',
      string
    >
  >;

const signUpBody = ({ phoneCountryCode, phoneNumber, ...fields }: SignUpRecord) => ({
  data: { ...fields, phone: { countryCode: phoneCountryCode, number: phoneNumber } },
});

/** Makes a member of the one-step form. */
export const signUp = service<SignUpRecord, object, NewAccount>({
  ...signingUp,
  headers: () => ({ 'Content-Type': 'application/json', ...HEADERS }),
  body: signUpBody,
  event: { ...event, bodyRQ: (record) => signUpBody({ ...record, nip: '', otpCode: '', password: '' }) },
});

export const useEnrollmentService = () => ({ signUp });

export type QuickSignUp = QuickValues & { otpCode: string };

/** The quick form asks for a phone number, but the service takes none from it. */
function quickSignUpBody(values: QuickSignUp, languageCode: string) {
  const { dateOfBirth, email, firstName, gender, lastName, nationality, otpCode, password } = values;
  return {
    data: {
      dateOfBirth,
      email,
      firstName,
      gender,
      lastName,
      middleName: '',
      nationality: nationality ? countryTransformIsoCode2(nationality, languageCode) : 'MX',
      otpCode,
      password,
      privacyPolicy: values.privacyPolicy,
      privacyPolicyEuropean: values.privacyPolicyEuropean,
      referredAdn: 'APP2E',
      termsAndConditions: values.termsAndConditions,
    },
  };
}

const quickSignUp = service<ReturnType<typeof quickSignUpBody>, object, NewAccount>({
  ...signingUp,
  headers: () => ({ 'Content-Type': 'application/json', exportdc: 'userid', ...HEADERS }),
  body: (body) => body,
  event: {
    ...event,
    bodyRQ: ({ data }, _body, { body: answer }) => ({
      data: { ...data, otpCode: '', password: '' },
      ...(answer as object),
      Enrollment2Steps: true,
    }),
  },
});

/** Makes a member of the quick form. */
export const fetchEnrollment = (values: QuickSignUp, languageCode: string): Promise<NewAccount> =>
  quickSignUp(quickSignUpBody(values, languageCode));

export const useFetchEnrollment = () => ({ fetchEnrollment });
