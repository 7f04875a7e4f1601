import { Services } from '@/core/config/urls';
import { ServiceFailure } from '@/core/requests/failure';
import { getStore, readState } from '@/core/store/access';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { logFullStoryMessage } from '@/telemetry/replay';
import { setIdentifyFullStory } from '@/telemetry/replayIdentity';
import { setSessionError } from '../../store/profileSlice';
import { transformAccountNumber } from '../accountNumber';
import { closeSession, leaveSession } from '../closeSession';
import { readLoginEntry } from '../loginEntry';
import { isCredentialError, Reasons } from '../reasons';
import type { Refusal } from '../refusal';
import { refusalOf } from '../refusal';
import { tokenEvent } from '../sessionEvents';
import type { StoredCredentials, StoredToken } from '../storedLogin';
import { storedCredentials, storedToken } from '../storedLogin';
import { tellLapse, tellLogout } from '../tellLapse';
import { todosMutex } from '../todosMutex';
import { retreiveErrorMessage } from '../useErrorMessageViewModel';
import { retrieveSessionIDPromise } from '../useSessionID';
import { beginLogin, countLogins, discardLogins } from './loginsUnderWay';
import { endPause, holdForPause, mayRenew } from './pause';
import type { Login } from './sendLogin';
import { isEmail, keepLogin, sendLogin, threametrixControl } from './sendLogin';

interface TokenRecord {
  accountNumber: string;
  timeToExpire: number;
  token: string;
}

const NO_TOKEN = 'Refresh token is failed';

/** A token without a time has lapsed too. Monitoring hears of it where that is asked for and the account is known. */
export function hasCurrentTokenExpired(stored?: StoredToken, isLogged = false, accountNumber = ''): boolean {
  const timestamp = Date.now();
  const timeToExpired = stored?.timeToExpire;
  if (typeof timeToExpired === 'number' && timestamp <= timeToExpired) return false;
  if (isLogged && accountNumber)
    tokenEvent({ eventType: 'GetToken', accountNumber, timeToExpired, timestamp });
  return true;
}

/** The login that the store holds in memory, if a renewal can be made of it. */
function fallbackCredentials(): StoredCredentials | undefined {
  const { account, password } = readState().profileSlice.savedLogInData ?? {};
  if (!account || !password || isEmail(account)) return undefined;
  return { account: transformAccountNumber(account), password };
}

/** There is nothing to renew the token with. */
function handleNoCredentials(stored?: StoredToken): never {
  const { isLogeedIn, savedLogInData } = readState().profileSlice;
  const { account = '', password = '' } = savedLogInData ?? {};
  tokenEvent({
    eventType: 'NotCredential',
    accountNumber: [isEmail(account), !account || !password, !isLogeedIn].join(' - '),
    timeToExpired: stored?.timeToExpire,
  });
  logFullStoryMessage(
    `NotCredential ${[isEmail(account), account, password !== '', !isLogeedIn].join(' - ')}`,
  );
  if (isLogeedIn) tellLapse();
  closeSession('lapse');
  getStore().dispatch(setSessionError(true));
  throw new Error(NO_TOKEN);
}

function handleCredentialError(refusal: Refusal): void {
  if (refusal.reason?.includes(Reasons.NOT_ACTIVE))
    retreiveErrorMessage(refusal, SubFunnels.LOGIN, Services.LOGIN);
  else tellLapse();
  // Those who wait would get the token of whoever logs in next.
  todosMutex.cancel();
  storedCredentials.remove();
  closeSession('lapse');
}

/** The session has ended, or has changed hands, elsewhere: nothing of it goes on here, and its password is forgotten. */
export function dropSession(): void {
  discardLogins();
  todosMutex.cancel();
  endPause();
  storedCredentials.remove();
  leaveSession();
}

/** Nobody has logged in since `dropSession`: who was in the middle of something is told, and asked to log in again. */
export const askAfterLogout = (): void => tellLogout();

/** Logs in again. Nothing when a logout or a new login has come in between. */
async function refreshToken(
  credentials: StoredCredentials,
  stored?: StoredToken,
): Promise<TokenRecord | 'failed' | 'unheard' | undefined> {
  const { account } = credentials;
  if (countLogins() > 0)
    tokenEvent({ eventType: 'MutatePost', accountNumber: account, dataLog: String(countLogins()) });
  setIdentifyFullStory(account);
  const underWay = beginLogin();
  const sessionId = stored?.sessionId || (await retrieveSessionIDPromise()).data?.session_id || '';
  const login: Login = { credentials, sessionId, type: 'Refresh' };
  try {
    const answer = await sendLogin(login);
    return underWay.isWanted() ? keepLogin(login, answer) : undefined;
  } catch (error) {
    if (!underWay.isWanted()) return undefined;
    const refusal = refusalOf(error);
    logFullStoryMessage(`GetToken Inner ${refusal.reason ?? ''}`);
    threametrixControl(refusal, login);
    if (isCredentialError(refusal.reason)) handleCredentialError(refusal);
    return error instanceof ServiceFailure && error.kind === 'unreachable' ? 'unheard' : 'failed';
  } finally {
    underWay.end();
  }
}

/** The token that a service has refused before its time, and the one that took its place. */
const early: { refused?: string; replacement?: string } = {};

async function readOrRefresh() {
  // Nothing to renew with is an answer of the store. Without one nothing has lapsed, and the session goes on.
  const saved = await storedCredentials.ask();
  const credentials = saved ?? fallbackCredentials();
  const stored = await (credentials ? storedToken.read() : storedToken.ask());
  const owner = credentials?.accountNumber ?? credentials?.account ?? readLoginEntry()?.accountNumber;
  const own = !owner || owner === stored?.accountNumber ? stored : undefined;
  const hasLapsed =
    (own !== undefined && own.token === early.refused) || hasCurrentTokenExpired(own, true, saved?.account);
  if (!readState().profileSlice.isLogeedIn) return handleNoCredentials(stored);
  if (own && !hasLapsed)
    return { accountNumber: own.accountNumber, timeToExpire: own.timeToExpire, token: own.token };
  if (!credentials) return handleNoCredentials(stored);
  return mayRenew() ? refreshToken(credentials, own) : undefined;
}

/**
 * The member's valid token, renewed first where that is needed. Resolves with nothing when the renewal failed, and
 * rejects when nobody is logged in: both mean "no token". A login under way is discarded, unless it is to be kept.
 */
export async function getToken(keepPendingLogin = false): Promise<TokenRecord | undefined> {
  const release = await todosMutex.acquire();
  try {
    if (!keepPendingLogin) discardLogins();
    const result = await readOrRefresh();
    if (result === 'failed' || result === 'unheard') return void holdForPause(release, result === 'unheard');
    release();
    return result;
  } catch (error) {
    release();
    const failure = error instanceof Error ? error : new Error(refusalOf(error).reason ?? NO_TOKEN);
    logFullStoryMessage(`GetToken Outer ${failure.message}`);
    throw failure;
  }
}

/** `getToken` for the member's session. Who refuses the replacement too does not mean the token, which then stays. */
export async function getMemberToken(refused?: string): Promise<TokenRecord | undefined> {
  if (!refused || refused === early.replacement) return getToken();
  early.refused = refused;
  const renewed = await getToken();
  early.replacement = renewed?.token;
  return renewed;
}
