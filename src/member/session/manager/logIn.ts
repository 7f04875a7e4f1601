import { queryClient } from '@/core/cache/queryClient';
import { Services } from '@/core/config/urls';
import { rootNavigation } from '@/core/navigation/rootNavigation';
import {
  AuthenticationNavigatorViews,
  BottomTabsScreens,
  ProfileScreens,
  RootStackScreens,
} from '@/core/navigation/routes';
import { logUserProperties } from '@/telemetry/analytics/userProperties';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { setIdentifyFullStory } from '@/telemetry/replayIdentity';
import { transformAccountNumber } from '../accountNumber';
import { leaveSession } from '../closeSession';
import { readLoginEntry, writeLoginEntry } from '../loginEntry';
import { provideMemberSession, readMemberSession } from '../memberSession';
import { makeWayFor } from '../nextMember';
import { refusalOf } from '../refusal';
import { beginSession } from '../restoreSession';
import type { Credentials, StoredCredentials } from '../storedLogin';
import { storedBiometricUser, storedCredentials } from '../storedLogin';
import { freeTodosMutex } from '../todosMutex';
import { retreiveErrorMessage } from '../useErrorMessageViewModel';
import { cachedSessionID, retrieveSessionIDPromise } from '../useSessionID';
import { getMemberToken } from './getToken';
import type { LoginUnderWay } from './loginsUnderWay';
import { beginLogin, discardLogins } from './loginsUnderWay';
import { endPause } from './pause';
import type { Login } from './sendLogin';
import { isEmail, keepLogin, sendLogin, threametrixControl } from './sendLogin';

/** How a login ended. A failure has been told to the member by then; `reason` is the service's, where it gave one. */
type LoginOutcome = { isSuccess: true; accountNumber: string } | { isSuccess: false; reason?: string };

function openSession(accountNumber: string): void {
  const root = rootNavigation();
  const isSignUp = root?.currentScreen() === AuthenticationNavigatorViews.SIGN_UP_CONFIRMATION;
  // Another window may have renewed the login of the one before meanwhile.
  if ((readMemberSession()?.accountNumber ?? accountNumber) !== accountNumber) leaveSession();
  // The flag comes first: the member's stack exists only once it is set.
  beginSession(accountNumber);
  if (readMemberSession()?.accountNumber !== accountNumber)
    provideMemberSession({ accountNumber, lastName: '', travelers: [], getToken: getMemberToken });
  logUserProperties('login');
  if (isSignUp)
    root?.reset({
      name: RootStackScreens.BOTTOM_TABS,
      params: { screen: BottomTabsScreens.PROFILE, params: { screen: ProfileScreens.ProfileTabs } },
    });
}

/** A stored login that the service never accepted does not count: it may hold a mistyped password. */
async function storedLogin(): Promise<StoredCredentials | undefined> {
  const [credentials, user] = await Promise.all([storedCredentials.read(), storedBiometricUser.read()]);
  return credentials?.accountNumber ? credentials : user;
}

const normalised = (credentials: Credentials): Credentials => {
  const account = credentials.account.trim();
  return { ...credentials, account: isEmail(account) ? account : transformAccountNumber(account) };
};

async function outcomeOf(login: Login, underWay: LoginUnderWay): Promise<LoginOutcome> {
  try {
    const answer = await sendLogin(login);
    await makeWayFor(transformAccountNumber(answer.accountNumber));
    if (!underWay.isWanted()) return { isSuccess: false };
    underWay.end();
    const { accountNumber } = keepLogin(login, answer);
    openSession(accountNumber);
    endPause();
    return { isSuccess: true, accountNumber };
  } catch (error) {
    if (!underWay.isWanted()) return { isSuccess: false };
    underWay.end();
    const refusal = refusalOf(error);
    if (refusal.request_id) writeLoginEntry({ data: refusal });
    // Without a session id the member has been told already, and a failure without a reason adds nothing.
    if (!threametrixControl(refusal, login) && (login.sessionId || refusal.reason))
      await retreiveErrorMessage(refusal, SubFunnels.LOGIN, Services.LOGIN);
    return { isSuccess: false, reason: refusal.reason };
  }
}

/**
 * Starts a login, and resolves once it is on its way. Its success logs the member in, whether or not the screen that
 * started it is still there. The stored login is replayed unchecked: ask for it only after a fingerprint or a face.
 */
export async function initialize(
  given: Credentials,
  biometricType?: string,
  origin?: string,
  usesStoredLogin = false,
): Promise<{ outcome: Promise<LoginOutcome> }> {
  discardLogins();
  const underWay = beginLogin();
  const sessionId = (await retrieveSessionIDPromise()).data?.session_id ?? '';
  const stored = usesStoredLogin ? await storedLogin() : undefined;
  if (!underWay.isWanted()) return { outcome: Promise.resolve({ isSuccess: false }) };
  const credentials = stored ? { ...stored, accountNumber: undefined } : normalised(given);
  setIdentifyFullStory(credentials.account);
  storedCredentials.write(credentials);
  return { outcome: outcomeOf({ credentials, biometricType, origin, sessionId, type: 'Init' }, underWay) };
}

/** Completes the login that asked for a one-time code; rejects with the service's refusal. */
export async function reviewTMX(otp: string): Promise<true> {
  const underWay = beginLogin();
  const credentials = (await storedCredentials.read()) ?? { account: '', password: '' };
  const sessionId = cachedSessionID() ?? (await retrieveSessionIDPromise()).data?.session_id ?? '';
  // During a renewal the entry is still that of the running session.
  const login: Login = { credentials, otp, sessionId, type: readLoginEntry()?.data ? 'Init' : 'Refresh' };
  const answer = await sendLogin(login).catch((error) => {
    underWay.end();
    throw refusalOf(error);
  });
  if (login.type === 'Init') await makeWayFor(transformAccountNumber(answer.accountNumber));
  if (!underWay.isWanted()) throw null;
  underWay.end();
  const { accountNumber } = keepLogin(login, answer);
  freeTodosMutex();
  endPause();
  openSession(accountNumber);
  // The queries that were sent away just now have failed by the next turn.
  await new Promise((resolve) => setTimeout(resolve));
  await queryClient
    .resetQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' })
    .catch(() => undefined);
  return true;
}
