/*
 * Answers requests for a seat map and for the choice of seats. A map needs only a flight, found in
 * the reservation or among exchanged ones. A choice goes seat by seat through `benefitFor`, which
 * settles whether a benefit pays, and then `assignSeat`, which writes to the world at once. A
 * refused seat carries its reason in its own entry and does not stop the others.
 */
import { RedemptionTypes } from '@/core/reservation/redemption';
import type { SeatSelection } from '@/reservation/data/assignedSeats';
import type { ReservationRecord } from '@/reservation/model/record';
import { benefitsSections } from '@/seatmap/select-seat/seatBenefit';
import type { SeatMapRequest } from '@/seatmap/services/seatMap';
import type { SeatSelectionBody } from '@/seatmap/services/seatSelectionRequestModel';
import { benefitsOfPassenger } from '../extras/benefits';
import { exchangedFlight } from '../irops/exchange';
import { reservationOf } from '../reservations/reservations';
import type { Endpoint } from '../service';
import { answer, fieldsOf, refuse } from '../service';
import type { World } from '../world';
import type { SeatWish } from './assignSeat';
import { assignSeat, seatFlightOf } from './assignSeat';
import { seatMapAnswer, seatOf } from './seatMap';

const NOT_FOUND = 'ERR.AC.SEATS.NOT_FOUND';

const seatMap: Endpoint = {
  service: 'tripSeatMap',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/seatmap/get',
  handle: (call) => {
    const { legs, reservationCode = '' } = fieldsOf<SeatMapRequest>(call);
    // Only the first segment of the first leg counts; the answer holds one map.
    const segmentCode = legs?.[0]?.segments[0]?.segmentCode ?? '';
    // The exchange is asked only when the reservation yields no flight, which includes a segment
    // that another carrier operates.
    const flight =
      seatFlightOf(reservationOf(reservationCode, call.world), segmentCode) ??
      exchangedFlight(reservationCode, segmentCode, call.world);
    return flight ? answer(seatMapAnswer([flight], call.world)) : refuse(404, NOT_FOUND);
  },
};

/**
 * The type in the request, the key of the grant among the passenger's benefits, and the flag that
 * `assignSeat` sets on the stored seat.
 */
const BENEFITS = [
  [RedemptionTypes.TIER, 'tierBenefits', 'isRedemptionTier'],
  [RedemptionTypes.COBRAND, 'cobrandBenefits', 'isRedemptionCobrand'],
  [RedemptionTypes.FRIENDS_AND_FAMILY, 'f&fBenefits', 'isRedemptionFF'],
] as const;

/** The benefit that is asked for, where the passenger has it for the section that the seat is really in. */
function benefitFor(
  record: ReservationRecord,
  wish: SeatWish,
  redemptionType: string,
  world: World,
): SeatWish['benefit'] {
  // An unknown type leaves all of these undefined, and the wish goes on without a benefit.
  const [, grant, benefit] = BENEFITS.find(([type]) => type === redemptionType) ?? [];
  const passenger = record.passengers.find(
    ({ passengerNameNumber }) => passengerNameNumber === wish.nameNumber,
  );
  const flight = seatFlightOf(record, wish.segmentCode);
  const section = benefitsSections[(flight && seatOf(flight, wish.seatCode))?.sectionCode ?? ''];
  if (!grant || !passenger || !section) return undefined;
  const benefits = benefitsOfPassenger({ ...passenger.passengerInfo, fareFamily: flight?.fareFamily }, world);
  // Without a benefit `assignSeat` rejects a seat that has a price, since this service passes no
  // payment document; a seat that costs nothing is still given.
  return benefits?.[grant]?.seats?.[section] ? benefit : undefined;
}

const selection = ['v2', 'v3'].map(
  (version): Endpoint => ({
    service: 'seatSelection',
    family: 'ANCILLARIES',
    method: 'POST',
    path: `ac/seat/${version}`,
    handle: (call) => {
      const { passengers = [], reservationCode = '' } = fieldsOf<SeatSelectionBody>(call);
      const record = reservationOf(reservationCode, call.world);
      if (!record) return refuse(404, NOT_FOUND);
      // The order matters, as each assignment sees the ones before it: when two passengers ask for
      // the same free seat, the first gets it and the second is told that it is taken.
      const selections: SeatSelection[] = passengers.map(({ nameNumber, seats }) => ({
        nameNumber,
        seats: seats.map(({ redemptionType, seatCode, segmentCode }) => {
          const wish = { nameNumber, reservationCode, seatCode, segmentCode };
          const benefit = benefitFor(record, wish, redemptionType, call.world);
          // The id of the stored seat is taken off here and does not reach the answer.
          const { id: _ofTheTrip, ...result } = assignSeat({ ...wish, benefit }, call.world);
          return result;
        }),
      }));
      return answer(selections);
    },
  }),
);

export const seatEndpoints = [seatMap, ...selection];
