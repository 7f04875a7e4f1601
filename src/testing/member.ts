import { issueToken } from '@backend/members/sessions';
import { act } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import type { MemberSession } from '@/member/session/memberSession';
import { provideMemberSession } from '@/member/session/memberSession';
import { setSession } from '@/member/store/profileSlice';
import { backend } from './backend';

/** Members of the back end: Ana has trips with her account, Luis has none. */
export const ANA = '00123456782';
export const LUIS = '00100000017';

/** The member is logged in, with a token that the back end accepts. */
export const logIn = async (accountNumber = ANA, changes: Partial<MemberSession> = {}): Promise<void> =>
  act(async () => {
    store.dispatch(setSession(true));
    provideMemberSession({
      accountNumber,
      lastName: 'GARCIA',
      travelers: [],
      getToken: async () => ({ accountNumber, token: issueToken(accountNumber, backend.world).token }),
      ...changes,
    });
  });

export const logOut = async (): Promise<void> =>
  act(async () => {
    provideMemberSession(null);
    store.dispatch(setSession(false));
  });
