/*
 * Sends a login and settles what follows from the answer. The same `Login` goes first to
 * `sendLogin`, then to `keepLogin` if the service accepts it, or to `threametrixControl` if it
 * refuses. The stored credentials link the attempts: a refusal with a request id leaves that id
 * there, the login that brings the one-time code sends it along, and an accepted login drops it.
 */
import { Services } from '@/core/config/urls';
import { getStore } from '@/core/store/access';
import { matches, regExps } from '@/core/validation/regExps';
import { passwordCriteria } from '@/core/validation/secrets';
import { handleLogErrorEvent } from '@/telemetry/analytics/serverErrorEvent';
import { Risk, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { clearSavedLogInData } from '../../store/profileSlice';
import { transformAccountNumber } from '../accountNumber';
import { writeLoginEntry } from '../loginEntry';
import type { LoginType } from '../loginServices';
import { fetchLoginProfile, profileSessionTokenTransformer } from '../loginServices';
import { Reasons, riskOf, TypeOfRisk } from '../reasons';
import { redirects } from '../redirects';
import type { Refusal } from '../refusal';
import { tokenEvent } from '../sessionEvents';
import type { StoredCredentials } from '../storedLogin';
import { storedCredentials, storedToken } from '../storedLogin';

export interface Login {
  credentials: StoredCredentials;
  type: LoginType;
  /**
   * Stored with the token, so that a renewal can reuse it instead of asking for a new one.
   */
  sessionId: string;
  biometricType?: string;
  origin?: string;
  otp?: string;
}

/** A token counts as lapsed this long before the server thinks so, in ms. */
const MARGIN = 180_000;

export const isEmail = (account = ''): boolean => matches(regExps.EMAIL, account);

export const passwordPolicyMet = (password: string): boolean =>
  passwordCriteria.every((criterion) => criterion.test(password));

export function sendLogin({ credentials, otp, sessionId, type }: Login) {
  const { account, password, randomQuestion, randomQuestionType, requestId } = credentials;
  const { toApiModel, toApiModelRandomQuestion: byEmail } = profileSessionTokenTransformer;
  // By account number the request id goes out only together with a code; by e-mail it goes
  // whenever there is one.
  return fetchLoginProfile(
    isEmail(account)
      ? byEmail(sessionId, password, account, randomQuestionType, randomQuestion, requestId, otp, type)
      : toApiModel(sessionId, password, account, type, requestId, otp),
  );
}

/** Keeps what an accepted login has brought, all in one go: no logout can come in between. */
export function keepLogin(
  { credentials: { requestId: _, ...credentials }, sessionId }: Login,
  { token, ...answer }: Awaited<ReturnType<typeof sendLogin>>,
) {
  const accountNumber = transformAccountNumber(answer.accountNumber);
  const serverExpiry = Number(answer.timetoexpire);
  // With a server time of 1,000,000 the token lapses here after 820,000. Without a time this is
  // NaN, and the comparison in `hasCurrentTokenExpired` then counts the token as lapsed at once.
  const timeToExpire = serverExpiry - MARGIN;
  const facts = { accountNumber, passwordPolicyMet: passwordPolicyMet(credentials.password) };
  getStore().dispatch(clearSavedLogInData());
  tokenEvent({
    eventType: 'Initialize',
    accountNumber: credentials.account,
    timeToExpired: timeToExpire,
    timeToExpiredComplete: serverExpiry,
    timestamp: Date.now(),
  });
  storedToken.write({ ...facts, sessionId, timeToExpire, token });
  // The account number marks these credentials as accepted: `storedLogin` passes over any without
  // it.
  storedCredentials.write({ ...credentials, accountNumber });
  // Replaces the whole entry, so a refusal that a step-up left in `data` goes too.
  writeLoginEntry({ ...answer, ...facts });
  return { accountNumber, timeToExpire: serverExpiry, token };
}

const logError = (refusal: Refusal): void => handleLogErrorEvent(refusal, SubFunnels.LOGIN, Services.LOGIN);

/** Opens the block screen that a refusal calls for; false when it calls for none. */
export function showBlock(refusal: Refusal): boolean {
  const risk = riskOf(refusal.reason);
  if (risk !== TypeOfRisk.REJECT && risk !== TypeOfRisk.BLOCKED) return false;
  logError(refusal);
  if (risk === TypeOfRisk.REJECT) redirects.redirectAccountBlocked();
  else redirects.redirectLimitsEx();
  return true;
}

/** Opens the screen that the fraud screening calls for; false when the refusal is an ordinary failure. */
export function threametrixControl(refusal: Refusal, { biometricType, credentials, origin }: Login): boolean {
  // Comes first, so that a blocked login never reaches the code screen, even with a request id.
  if (showBlock(refusal)) return true;
  if (!refusal.request_id) return false;
  // `reviewTMX` reads this back to send the code. An account number in the refusal takes the place
  // of an e-mail address, and the next attempt then needs no question.
  storedCredentials.write({
    account: transformAccountNumber(refusal.accountNumber ?? credentials.account),
    password: credentials.password,
    requestId: refusal.request_id,
  });
  logError({ channel: 'app', httpCode: '401', reason: Reasons.STEP_UP });
  redirects.redirectHightRisk({
    biometric: biometricType,
    email: refusal.email ?? '',
    origin,
    risk: Risk.MEDIUM,
  });
  return true;
}
