import { MEMBERS } from '@backend/fixtures/members';
import { memberOf } from '@backend/members/members';
import { act } from '@testing-library/react-native';
import { getToken } from '@/member/session/manager/getToken';
import { initialize } from '@/member/session/manager/logIn';
import type { MemberSession } from '@/member/session/memberSession';
import { provideMemberSession, readMemberSession } from '@/member/session/memberSession';
import { storedCredentials, storedToken } from '@/member/session/storedLogin';
import { handleLogout } from '@/member/session/useRemoveToken';
import { backend } from './backend';

/** Members of the back end: Ana has trips with her account, Luis has none. The others are in `MEMBERS`. */
export const ANA = MEMBERS.ANA.accountNumber;
export const LUIS = MEMBERS.G.accountNumber;

/** Logs in with the back end, as the form would. The session has the last name at once, not only with the profile. */
export const logIn = async (account = ANA, changes: Partial<MemberSession> = {}): Promise<void> =>
  act(async () => {
    const { lastName = '', password = '' } = memberOf(account, backend.world) ?? {};
    const { outcome } = await initialize({ account, password });
    await outcome;
    const session = readMemberSession();
    if (session?.accountNumber !== account) throw new Error(`The login of ${account} failed`);
    provideMemberSession({ ...session, lastName, ...changes });
  });

/** The login lapses by itself: its token has run out, and the phone no longer has the password to renew it with. */
export const lapse = async (): Promise<void> =>
  act(async () => {
    await storedCredentials.remove();
    const stored = await storedToken.read();
    if (stored) await storedToken.write({ ...stored, timeToExpire: 1 });
    await getToken().catch(() => undefined);
  });

export const logOut = async (): Promise<void> => act(() => handleLogout({ disableRedirect: true }));
