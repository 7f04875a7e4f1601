import type { CopyId } from '@/core/copy/dictionary';
import { getUserAgent } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aFlag, anAnswer, aRecord, aText, maybe, someOf } from '@/core/validation/expected';
import { recordModel } from '@/core/validation/recordModel';
import { eligibilityFFTransformer } from '@/extras/benefits/eligibilityFF';
import { hasAnswered } from '@/extras/services/hasAnswered';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { RedemptionBenefit } from '../common/redemptionBenefit';

export interface TripEligibility {
  reservationCode: string;
  tripType?: string;
  bookedLegCollection: {
    legCode?: string;
    isEligible?: boolean;
    /** Why the leg is not eligible, as a code. */
    reason?: string;
  }[];
}

export interface EligibilityBenefitsAnswer {
  redemptionBenefit?: string;
  redemptionEligibility: TripEligibility[];
}

/** Whether a benefit can be used on a trip. */
export class ReservationsEligibility extends recordModel<TripEligibility>({
  reservationCode: '',
  tripType: '',
  bookedLegCollection: [],
}) {
  /** Whether the benefit can be used on any leg: one is enough. */
  isEligible(): boolean {
    return this.bookedLegCollection.some((leg) => leg.isEligible);
  }

  getReason(): string {
    return this.bookedLegCollection.find((leg) => leg.isEligible === false)?.reason ?? '';
  }
}

interface Question {
  /** With its leading zeros. */
  accountNumber: string;
  redemptionBenefit: RedemptionBenefit;
  reservations: readonly FlightDetail[];
}

export const eligibilityBenefitsTransformer = {
  /** The request; null where there is no member or no trip to ask about. */
  toApiModel: ({ accountNumber, redemptionBenefit, reservations }: Question) =>
    accountNumber === '' || reservations.length === 0
      ? null
      : {
          accountNumber,
          redemptionBenefit,
          reservations: reservations.map((trip) => ({
            ...eligibilityFFTransformer.toApiModel(trip),
            lastName: trip.lastName,
            tripType: trip.tripType,
          })),
        },
};

export type EligibilityBenefitsBody = NonNullable<
  ReturnType<typeof eligibilityBenefitsTransformer.toApiModel>
>;

const aTripEligibility = aRecord({
  reservationCode: aText,
  tripType: maybe(aText),
  bookedLegCollection: someOf(aRecord({ isEligible: aFlag, reason: maybe(aText) })),
});

/** On which trips a member can use a free bag or seat. The token is the app's own, not the member's. */
export const fetchEligibilityBenefits = service<
  { bodyRQ: EligibilityBenefitsBody },
  EligibilityBenefitsAnswer
>({
  name: 'getEligibilityBenefits',
  family: 'PROFILE',
  method: 'POST',
  // The service spells "elegibility" so.
  path: 'uc/elegibility/benefits',
  headers: () => ({
    'Content-Type': 'application/json',
    'User-Agent': getUserAgent(),
    flow: 'profile',
    pos: 'app',
    token: process.env.EXPO_PUBLIC_SHARING_ELIGIBILITY_TOKEN,
  }),
  body: ({ bodyRQ }) => bodyRQ,
  expects: anAnswer({ redemptionEligibility: someOf(aTripEligibility) }, [
    'redemptionBenefit',
    'redemptionType',
    'seatType',
  ]),
  event: { recorder: 'tripHub', recordedAs: 'GET', when: hasAnswered },
});

const SEATS = 'TH_TRIPS_FOUND_SEATS_NOT_ELIGIBLE_REASON_';

const BAG_REASONS = new Map<string, CopyId>([
  ['CLASSIC_TIER_LEVEL', 'TH_TRIPS_FOUND_BAGS_NOT_ELIGIBLE_REASON_CLASSIC_TIER'],
  ['BAG_BENEFIT_REDEEMED', 'TH_TRIPS_FOUND_BAGS_NOT_ELIGIBLE_REASON_TIER_COBRAND_RED'],
  ['STANDBY_RESERVATION', 'TH_TRIPS_FOUND_BAGS_NOT_ELIGIBLE_REASON_STANDBY_RESERVATION'],
  ['RESERVATION_NOT_PAID', 'TH_TRIPS_FOUND_BAGS_NOT_ELIGIBLE_REASON_RESERVATION_NOT_PAID'],
]);

/** Why a seat can't be free; the same holds for a bag where it has no words of its own. */
const REASONS = new Map<string, CopyId>([
  ['CLASSIC_TIER_LEVEL', `${SEATS}CLASSIC_TIER`],
  ['BASIC_FARE_FAMILY', `${SEATS}BASIC_FARE`],
  ['BAG_BENEFIT_REDEEMED', `${SEATS}TIER_COBRAND_RED`],
  ['ANCILLARY_WINDOW_CLOSED', `${SEATS}ANCILLARY_WINDOW_CLOSED`],
  ['PASSENGER_NOT_IN_RESERVATION', `${SEATS}PASSENGER_NOT_IN_RESERVATION`],
  ['STANDBY_RESERVATION', `${SEATS}STANDBY_RESERVATION`],
  ['RESERVATION_NOT_PAID', `${SEATS}RESERVATION_NOT_PAID`],
]);

/** Why a trip can't take the benefit, in words; nothing for a code that the app doesn't know. */
export function getCommentReason(code: string, benefit?: RedemptionBenefit): CopyId | undefined {
  const isSeat = benefit === RedemptionBenefit.SEAT;
  const exact = (!isSeat && BAG_REASONS.get(code)) || REASONS.get(code);
  if (exact) return exact;
  if (code.includes('REMAINING_TIME_')) return `${SEATS}SEG_TIME_TO_DEPARTURE`;
  if (!code.includes('OPERATING_CARRIER_')) return undefined;
  return isSeat ? `${SEATS}OTHER_AIRLINE` : 'TH_TRIPS_FOUND_BAGS_NOT_ELIGIBLE_REASON_OTHER_AIRLINE';
}
