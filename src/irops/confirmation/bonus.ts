import { useQuery } from '@tanstack/react-query';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { getUserAgent } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aRecord, aText } from '@/core/validation/expected';
import { forgetSpentPoints } from '@/member/balance/useBalance';
import type { AsMember } from '@/member/profile/asMember';
import { asMember, useAccountNumber } from '@/member/profile/asMember';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { IropsActionsRemark, writeRemark } from '../rules/remarks';
import { pointsForTier } from './tierRules';

interface BonusRecord extends AsMember {
  lastName: string;
  reservationCode: string;
  tier: string;
  transactionId: string;
}

export interface BonusBody {
  accountNumber: string;
  pnr: string;
  remark: string;
}

/** Has the loyalty programme thank a member for their patience with points. */
export const fetchPostUcIrops = service<BonusRecord, { status: string }>({
  name: 'postUcIrops',
  family: 'PROFILE',
  method: 'POST',
  path: 'uc/irops',
  headers: ({ token, transactionId }) => ({
    'Content-Type': 'application/json',
    'User-Agent': getUserAgent(),
    flow: 'irops',
    pos: 'app',
    token,
    'x-transactionId': transactionId,
  }),
  body: ({ accountNumber, reservationCode }): BonusBody => ({
    accountNumber,
    pnr: reservationCode,
    remark: IropsActionsRemark.BZQRWD,
  }),
  expects: aRecord({ status: aText.oneOf(['success']) }),
  event: {
    recorder: 'general',
    eventType: 'mobileRequestEventsIrops',
    when: ({ status }) => status !== undefined,
    customAttributes: ({ lastName, reservationCode, tier, transactionId }) => ({
      involuntaryExchange: 'true',
      lastName: lastName || '-',
      reservationCode: reservationCode || '-',
      tier,
      transactionId: transactionId || '-',
    }),
  },
});

const ONCE = {
  gcTime: Number.POSITIVE_INFINITY,
  staleTime: Number.POSITIVE_INFINITY,
  retry: false,
  retryOnMount: false,
  refetchOnReconnect: false,
  refetchOnWindowFocus: false,
} as const;

/** The points for a disruption that was settled in the app, as soon as the member has them; asked for once for each new flight. */
export function useBonus(flight: FlightDetail, legCode: string, isElegibleForBonus: boolean) {
  const accountNumber = useAccountNumber();
  const { timeOperatingWindow } = useStorefront();
  const tier = useProfileTrackerViewModel().profileTrackerUiModel?.englishTier ?? '';
  const points = pointsForTier(tier);
  const { lastName, reservationCode, transactionId } = flight;
  const segmentCode = flight.getSegmentsIdSByLegCode(legCode)[0] ?? '';
  const { isSuccess } = useQuery({
    queryKey: ['postUcIrops', reservationCode, legCode],
    queryFn: async () => {
      const record = { lastName, reservationCode, tier, transactionId };
      const answer = await asMember(accountNumber, (member) => fetchPostUcIrops({ ...record, ...member }));
      forgetSpentPoints();
      // Without the note the bonus would be offered again.
      writeRemark({
        action: 'BZQRWD',
        flight,
        involuntaryExchange: true,
        segmentCode,
        timeOperatingWindow,
      }).catch(() => undefined);
      return answer;
    },
    enabled: isElegibleForBonus && accountNumber !== '' && points > 0 && segmentCode !== '',
    ...ONCE,
  });
  return isSuccess ? points : 0;
}
