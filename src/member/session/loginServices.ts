import { BASEURL, MiddleURL, Services } from '@/core/config/urls';
import { dayjs } from '@/core/dates/language';
import { getUserAgent } from '@/core/requests/conventions';
import { ServiceFailure, toFailure } from '@/core/requests/failure';
import { service } from '@/core/requests/service';
import { aCode, aGoodStatus, aRecord, aText, maybe } from '@/core/validation/expected';
import { FormsFlow, showFormMedallia } from '@/telemetry/surveys/feedback';
import { getIpAddress, getSensorData, sensorHeader, threatmetrixValidation } from './device';
import { Interaction } from './Interaction';
import { logoutErrorRequest } from './sessionEvents';

export type LoginType = 'Init' | 'Refresh';

/** The body of a login: by member number, or by e-mail address with the answer to a question. */
interface LoginData {
  accountNumber?: string;
  email?: string;
  field_key?: string;
  field_value?: string;
  ipAddress: string;
  password: string;
  session_id: string;
  otpCode?: string;
  request_id?: string;
}

interface LoginRequest {
  data: LoginData;
  /** For monitoring only. */
  type: LoginType;
}

interface LoginAnswer {
  accountNumber: string;
  token: string;
  /** When the token lapses, in ms since the epoch. */
  timetoexpire?: string;
}

export const profileSessionTokenTransformer = {
  toApiModel: (
    session_id: string,
    password: string,
    accountNumber: string,
    type: LoginType,
    request_id?: string,
    otpCode?: string,
  ): LoginRequest => ({
    data: {
      accountNumber,
      ipAddress: '',
      password,
      session_id,
      ...(otpCode && { otpCode }),
      ...(otpCode && request_id && { request_id }),
    },
    type,
  }),

  toApiModelRandomQuestion: (
    session_id: string,
    password: string,
    email: string,
    field_key: string | undefined,
    field_value: string | undefined,
    request_id: string | undefined,
    otpCode: string | undefined,
    type: LoginType,
  ): LoginRequest => ({
    data: {
      email,
      ipAddress: '',
      password,
      session_id,
      field_key,
      field_value,
      ...(otpCode && { otpCode }),
      ...(request_id && { request_id }),
    },
    type,
  }),
};

const path = MiddleURL.UC + Services.LOGIN;

/** How long a login may take, in ms: a member is watching the form meanwhile. */
const PATIENCE = 15_000;

const headers = ({ sensorData }: { sensorData: string }) => ({
  'Content-Type': 'application/json',
  'User-Agent': getUserAgent(),
  'X-acf-sensor-data': sensorHeader(sensorData),
  flow: 'profile',
  pos: 'app',
});

const requestSessionID = service<{ sensorData: string }, { session_id: string }>({
  name: 'SessionId',
  family: BASEURL.PROFILE,
  method: 'GET',
  path,
  headers,
  expects: aRecord({ session_id: aText }),
  event: { recorder: 'profile', bodyRQ: (_input, _body, reply) => reply.body },
  timeout: PATIENCE,
});

/** The id that ties a login to the profiling of its device. */
export const getSessionID = (input: { sensorData: string }): Promise<{ session_id: string }> =>
  requestSessionID(input).catch((err) => {
    // What the service itself fails with is recorded with its request: this one was never sent.
    if (!(err instanceof ServiceFailure)) logoutErrorRequest({ err, eventName: 'getSessionIDCatch' });
    throw err;
  });

const postLogin = service<LoginRequest & { sensorData: string }, LoginAnswer>({
  name: 'Login',
  family: BASEURL.PROFILE,
  method: 'POST',
  path,
  headers,
  body: ({ data }) => ({ data }),
  expects: aRecord({ accountNumber: aCode, token: aText, timetoexpire: maybe(aCode) }),
  failure: (reply, thrown) => {
    if (reply.status !== undefined) showFormMedallia(FormsFlow.CRASH);
    return toFailure(reply, thrown);
  },
  event: {
    recorder: 'profile',
    typeRequest: ({ type }) => type,
    bodyRQ: ({ data }) => ({ accountNumber: data.accountNumber, passwordLength: data.password.length }),
  },
  timeout: PATIENCE,
});

/** Sends a login with all that the fraud screening wants to know of the device. */
export async function fetchLoginProfile({ data, type }: LoginRequest) {
  const { accountNumber } = data;
  const sensorData = await getSensorData(accountNumber).catch((err) => {
    logoutErrorRequest({ accountNumber, err, eventName: 'fetchLoginProfile' });
    throw err;
  });
  const [ipAddress] = await Promise.all([
    getIpAddress(accountNumber),
    threatmetrixValidation(data.session_id),
  ]);
  const answer = await postLogin({ data: { ...data, ipAddress }, type, sensorData });
  return { ...answer, lastUpdated: dayjs().format() };
}

const deleteLogin = service<string, unknown>({
  name: 'SessionRemove',
  family: BASEURL.PROFILE,
  method: 'DELETE',
  path,
  headers: (token) => ({ 'User-Agent': getUserAgent(), token }),
  expects: aGoodStatus,
  event: { recorder: 'profile' },
  timeout: 5000,
});

/** How long a logout took that the server has refused. */
export const LATENCY = 'ProfileLoginLatency';

/** Ends a token's session on the server. */
export async function removeSessionToken(token: string): Promise<unknown> {
  const startAPIInteraction = Date.now();
  try {
    return await deleteLogin(token);
  } catch (error) {
    const interactions = Interaction.getInstance();
    interactions.modifyAPIInteraction(LATENCY, {
      startAPIInteraction,
      endAPIInteraction: Date.now(),
      serviceUrl: path,
    });
    interactions.end(LATENCY, 'Profile');
    throw error;
  }
}
