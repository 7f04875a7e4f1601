import { useAppSelector } from '@/core/store/hooks';

/** The member as preference events name them: the account number as shown, without its leading zeros. */
export function useMemberForEvents() {
  const account = useAppSelector((state) => state.profileSlice.profileData?.accountNumber);
  return { accountNumberPretty: typeof account === 'string' ? account.replace(/^0+/, '') : '' };
}
