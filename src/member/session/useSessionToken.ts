import { useAppSelector } from '@/core/store/hooks';
import { formatAccountNumber } from './accountNumber';
import { useLoginEntry } from './loginEntry';

/** Who is logged in. Logins and tokens are the business of `useSessionTokenManager`. */
export function useSessionToken() {
  const entry = useLoginEntry();
  const isLoggedIn = useAppSelector((state) => state.profileSlice.isLogeedIn);
  const isGuest = useAppSelector(
    ({ profileSlice: { isLogeedIn, isLoginUnread, lapsedMember } }) =>
      !isLogeedIn && !isLoginUnread && !lapsedMember,
  );
  const account = entry?.accountNumber ?? '';
  const passwordPolicyMet = entry?.passwordPolicyMet ?? false;
  return {
    account,
    accountFormated: formatAccountNumber(account),
    dataSessionToken: { accountNumber: account },
    /** Nothing says that the phone is a member's: only then is anybody invited to become one. */
    isGuest,
    isLoggedIn,
    isValidPass: (): boolean => passwordPolicyMet,
  };
}
