import { useAppSelector } from '@/core/store/hooks';
import { formatAccountNumber } from './accountNumber';
import { useLoginEntry } from './loginEntry';

/** Who is logged in. Logins and tokens are the business of `useSessionTokenManager`. */
export function useSessionToken() {
  const entry = useLoginEntry();
  const isLoggedIn = useAppSelector((state) => state.profileSlice.isLogeedIn);
  const account = entry?.accountNumber ?? '';
  const passwordPolicyMet = entry?.passwordPolicyMet ?? false;
  return {
    account,
    accountFormated: formatAccountNumber(account),
    dataSessionToken: { accountNumber: account },
    isLoggedIn,
    isValidPass: (): boolean => passwordPolicyMet,
  };
}
