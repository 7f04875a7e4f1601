/*
 * Tells, leg by leg, whether a member can redeem a free bag or seat on the reservations named in
 * the request. The handler checks the token and the fields, looks up each reservation and asks
 * reasonOf about each of its legs. That function returns the first obstacle it meets, or an empty
 * text, from which eligibility follows. Nothing is changed.
 */
import { TypeReservation } from '@/core/reservation/heldReservation';
import type {
  EligibilityBenefitsAnswer,
  EligibilityBenefitsBody,
} from '@/loyalty/redemption-flow/eligibilityBenefits';
import type { LegRecord, PassengerRecord, ReservationRecord } from '@/reservation/model/record';
import { SALES_END } from '../content/storefront';
import { benefitsOfPassenger } from '../extras/benefits';
import { CARRIER } from '../fixtures/parts';
import { fullNumber } from '../members/members';
import { reservationOf } from '../reservations/reservations';
import type { Endpoint } from '../service';
import { answer, fieldsOf, header, refuse } from '../service';
import { setting } from '../settings';
import type { World } from '../world';

/**
 * A reservation whose type is one of these values counts as not paid.
 */
const UNPAID: readonly string[] = Object.values(TypeReservation);

/**
 * Called without a leg, it leaves the fare family undefined and so asks about the passenger alone;
 * with a leg, the fare counts too. reasonOf uses both forms to tell a tier that gives nothing from
 * a fare that takes the benefit away.
 */
const gives = (passenger: PassengerRecord, isSeat: boolean, world: World, leg?: LegRecord): boolean => {
  const benefits = benefitsOfPassenger(
    { ...passenger.passengerInfo, fareFamily: leg?.fareFamily ?? undefined },
    world,
  );
  // One grant out of the three sources is enough, and a missing source counts as none. For seats,
  // one truthy kind of seat will do.
  return [benefits?.tierBenefits, benefits?.cobrandBenefits, benefits?.['f&fBenefits']].some((grant) =>
    isSeat ? Object.values(grant?.seats ?? {}).some(Boolean) : grant?.baggage,
  );
};

/** A redeemed bag goes for the whole trip, a bought one for its leg. */
const hasBag = ({ ancillaries }: PassengerRecord, { segments }: LegRecord): boolean =>
  ancillaries.some(
    (extra) =>
      extra.groupCode === 'BG' &&
      (extra.isRedemptionCobrand ||
        extra.isRedemptionTier ||
        extra.isRedemptionFF ||
        segments.some(({ segmentCode }) => extra.segmentCode.split('.').includes(segmentCode))),
  );

/**
 * What the request asks for, built once and shared by the legs of its reservations.
 */
interface Wish {
  accountNumber: string;
  isSeat: boolean;
}

/** Why a leg can't take the benefit; the empty text where it can. */
function reasonOf(record: ReservationRecord, leg: LegRecord, { accountNumber, isSeat }: Wish, world: World) {
  // The stored number is brought to its full form before the comparison, while the requested one
  // is compared as it came. Passengers without a number are skipped.
  const passenger = record.passengers.find(
    ({ passengerInfo }) => passengerInfo.ffNumber && fullNumber(passengerInfo.ffNumber) === accountNumber,
  );
  const stranger = leg.segments.find(({ operatingCarrier }) => operatingCarrier !== CARRIER);
  const minutes = isSeat ? SALES_END.remainingTimeToSeats : SALES_END.remainingTimeToBaggage;
  // The order of these checks decides which reason is reported when several apply.
  if (record.isStandBy) return 'STANDBY_RESERVATION';
  if (UNPAID.includes(record.typeReservation)) return 'RESERVATION_NOT_PAID';
  if (!passenger) return 'PASSENGER_NOT_IN_RESERVATION';
  if (!gives(passenger, isSeat, world)) return 'CLASSIC_TIER_LEVEL';
  // A leg is refused only if other carriers operate all its segments; the first of them gives the
  // code. One segment flown by CARRIER keeps the leg in play.
  if (stranger && leg.segments.every(({ operatingCarrier }) => operatingCarrier !== CARRIER))
    return `OPERATING_CARRIER_${stranger.operatingCarrier}`;
  if (leg.windowLegStatus === 'CLOSED') return 'ANCILLARY_WINDOW_CLOSED';
  // An unknown remaining time counts as 0. The limit itself is already too late: with exactly that
  // many minutes left the leg is refused.
  if ((leg.remainingTimeToDeparture ?? 0) <= minutes) return `REMAINING_TIME_${minutes}`;
  if (!gives(passenger, isSeat, world, leg)) return 'BASIC_FARE_FAMILY';
  return !isSeat && hasBag(passenger, leg) ? 'BAG_BENEFIT_REDEEMED' : '';
}

/** On which trips a member can use a free bag or seat: exactly where the bags or the seat map then offer it. */
export const tripBenefits: Endpoint = {
  service: 'benefitEligibility',
  family: 'PROFILE',
  method: 'POST',
  path: 'uc/elegibility/benefits',
  handle: (call) => {
    if (header(call, 'token') !== setting('SHARING_ELIGIBILITY_TOKEN')) return refuse(401, 'INVALID_TOKEN');
    const { accountNumber, redemptionBenefit, reservations } = fieldsOf<EligibilityBenefitsBody>(call);
    if (!accountNumber || !redemptionBenefit || !Array.isArray(reservations))
      return refuse(400, 'ERR.UC.ELEGIBILITY.BAD_REQUEST');
    const wish = { accountNumber, isSeat: redemptionBenefit === 'SEAT' };
    return answer({
      redemptionBenefit,
      redemptionEligibility: reservations.flatMap(({ reservationCode }) => {
        const record = reservationOf(reservationCode, call.world);
        // A reservation that isn't found is left out of the answer, so the others still get
        // theirs.
        if (!record) return [];
        return {
          reservationCode,
          tripType: record.tripType,
          bookedLegCollection: record.bookedLegCollection.map((leg) => {
            const reason = reasonOf(record, leg, wish, call.world);
            return { legCode: leg.legCode, isEligible: reason === '', reason: reason || undefined };
          }),
        };
      }),
    } satisfies EligibilityBenefitsAnswer);
  },
};
