import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { getUserAgent } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aSuccess } from '@/core/validation/expected';
import { forgetSpentPoints } from '@/member/balance/useBalance';
import type { AsMember } from '@/member/profile/asMember';
import { asMember, useAccountNumber } from '@/member/profile/asMember';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { readExchange } from '../exchange/session';
import { IropsActionsRemark, writeRemark } from '../rules/remarks';
import { pointsForTier } from './tierRules';

interface BonusRecord extends AsMember {
  isCommercial?: boolean;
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

const headers = ({ token, transactionId }: BonusRecord) => ({
  'Content-Type': 'application/json',
  'User-Agent': getUserAgent(),
  flow: 'irops',
  pos: 'app',
  token,
  'x-transactionId': transactionId,
});

const event = {
  recorder: 'general',
  eventType: 'mobileRequestEventsIrops',
  when: ({ status }: { status?: number }) => status !== undefined,
  isCommercial: ({ isCommercial }: BonusRecord) => isCommercial,
  customAttributes: ({ lastName, reservationCode, tier, transactionId }: BonusRecord) => ({
    involuntaryExchange: 'true',
    lastName: lastName || '-',
    reservationCode: reservationCode || '-',
    tier,
    transactionId: transactionId || '-',
  }),
} as const;

/** The disruptions for which a member was thanked already. */
const fetchGetUcIrops = service<BonusRecord>({
  name: 'getUcIrops',
  family: 'PROFILE',
  method: 'GET',
  path: 'uc/irops',
  headers,
  expects: aSuccess,
  event,
});

/** Has the loyalty programme thank a member for their patience with points. */
const fetchPostUcIrops = service<BonusRecord>({
  name: 'postUcIrops',
  family: 'PROFILE',
  method: 'POST',
  path: 'uc/irops',
  headers,
  body: ({ accountNumber, reservationCode }): BonusBody => ({
    accountNumber,
    pnr: reservationCode,
    remark: IropsActionsRemark.BZQRWD,
  }),
  expects: aSuccess,
  event,
});

/** Gives the points, once for a trip; a lost answer is looked up. False where the member has had them before. */
async function thank(record: BonusRecord): Promise<boolean> {
  // Nobody has said in which field the record of a disruption names its trip.
  const isThanked = async (): Promise<boolean> =>
    JSON.stringify(await fetchGetUcIrops(record)).includes(`"${record.reservationCode}"`);
  if (await isThanked().catch(() => false)) return false;
  await fetchPostUcIrops(record).catch(async (failure: unknown) => {
    if (!(await isThanked())) throw failure;
  });
  return true;
}

const ONCE = {
  gcTime: LIFETIMES.untilTheAppCloses,
  staleTime: LIFETIMES.untilTheAppCloses,
  retry: false,
  retryOnMount: false,
  refetchOnReconnect: false,
  refetchOnWindowFocus: false,
} as const;

/** The points for a disruption that was settled in the app, as soon as the member has them; asked for once for a trip. */
export function useBonus(trip: FlightDetail, legCode: string, isElegibleForBonus: boolean) {
  const accountNumber = useAccountNumber();
  const { timeOperatingWindow } = useStorefront();
  const tier = useProfileTrackerViewModel().profileTrackerUiModel?.englishTier ?? '';
  const points = pointsForTier(tier);
  const { lastName, reservationCode, transactionId } = trip;
  const segmentCode = trip.getSegmentsIdSByLegCode(legCode)[0] ?? '';
  const { data: isThanked } = useQuery({
    queryKey: ['postUcIrops', reservationCode],
    meta: { of: 'flow' },
    queryFn: async () => {
      const { isCommercial } = readExchange();
      const record = { isCommercial, lastName, reservationCode, tier, transactionId };
      const isNew = await asMember(accountNumber, (member) => thank({ ...record, ...member }));
      forgetSpentPoints();
      // Without the note the bonus would be offered again.
      writeRemark({
        action: 'BZQRWD',
        flight: trip,
        involuntaryExchange: true,
        segmentCode,
        timeOperatingWindow,
      }).catch(() => undefined);
      return isNew;
    },
    enabled: isElegibleForBonus && accountNumber !== '' && points > 0 && segmentCode !== '',
    ...ONCE,
  });
  return isThanked ? points : 0;
}
