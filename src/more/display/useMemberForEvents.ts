import { useAccountNumber } from '@/member/profile/asMember';
import { transformAccountNumberQuitZero } from '@/member/session/accountNumber';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';

/** The member as preference events name them: the account number as shown, without its leading zeros, and the tier. */
export function useMemberForEvents() {
  const { spanishTier } = useProfileTrackerViewModel();
  return { accountNumberPretty: transformAccountNumberQuitZero(useAccountNumber()), spanishTier };
}
