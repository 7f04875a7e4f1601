import { dateLabel } from '@/core/dates/wallClock';
import type { EligibilityPassenger } from '@/extras/benefits/eligibilityFF';
import { FriendsAndFamilyType } from '@/extras/benefits/eligibilityFF';
import type { FlightDetail } from '@/reservation/model/FlightDetail';

interface RemarkOf {
  passenger: EligibilityPassenger;
  /** The first letters of the sharer's tier, on the companions' remarks too. */
  topTierLevel: string;
  /** 1 for the first companion of the reservation. */
  beneficiaryNumber?: number;
}

/** "FF/TOPTIER/PLA/20270301/01.01" for the sharer, "FF/PLAA1/20270301/02.01" for a companion. */
export function generateRemark(
  now: number,
  { beneficiaryNumber, passenger, topTierLevel }: RemarkOf,
): string {
  const isSharer = passenger.friendsAndFamilyType === FriendsAndFamilyType.TOP_TIER;
  const role = isSharer ? `TOPTIER/${topTierLevel}` : `${topTierLevel}A${beneficiaryNumber}`;
  return ['FF', role, dateLabel(now, 'YYYYMMDD'), passenger.passengerNameNumber].join('/');
}

interface Sharing {
  currentFlight: FlightDetail;
  /** Who is to receive the benefits, in this order. */
  eligiblePaxs: readonly EligibilityPassenger[];
  topTierPax: EligibilityPassenger | undefined;
  /** Companions who receive them already. */
  totalSelectedPaxs: number;
}

export const updatePNRFFTransformer = {
  /** One remark for each companion, and one for the sharer unless the reservation has it. Throws without a sharer. */
  toApiModel(now: number, { currentFlight, eligiblePaxs, topTierPax, totalSelectedPaxs }: Sharing) {
    const topTierLevel = topTierPax?.passengerInfo?.ffTierLevel?.slice(0, 3);
    if (!topTierPax || !topTierLevel) throw new Error('Nobody on the reservation shares benefits');
    const sharer = currentFlight.hasTopTierPassenger() ? [] : [topTierPax];
    const remarks = [
      ...sharer.map((passenger) => generateRemark(now, { passenger, topTierLevel })),
      ...eligiblePaxs.map((passenger, index) =>
        generateRemark(now, { passenger, topTierLevel, beneficiaryNumber: totalSelectedPaxs + index + 1 }),
      ),
    ];
    const { lastName, reservationCode, transactionId } = currentFlight;
    return { bodyRQ: { remarks }, lastName, reservationCode, transactionId };
  },
};

export type UpdatePNRRequest = ReturnType<typeof updatePNRFFTransformer.toApiModel>;
