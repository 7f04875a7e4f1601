import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { getSeatsPassenger, partyOfBooking } from '@/seatmap/model/bookingSeats';
import { fareClassOf } from '@/seatmap/model/fareRules';
import type { SeatMap } from '@/seatmap/model/seatMapResponse';
import { isLeftWithoutSeat, seatMapStates } from '@/seatmap/model/seatStates';
import type { Products } from '../../cart/Products';

/**
 * The flights of ZQ Plus fares on which somebody has no seat. With `mapped`, the codes of the flights whose seat maps
 * are there, only those of them that the airline flies itself.
 */
export function hasZqplusFareAndPassengerWithoutSeat(cart: Products, mapped: readonly string[] = []) {
  const passengers = cart.getPaxWithoutInfants();
  return cart.legCollection
    .filter(({ fare }) => fareFamilyFacts(fare.fareFamily).stem === 'ZQPLUS')
    .flatMap(({ legCode, segments }) => segments.map((segment) => ({ legCode, segment })))
    .filter(
      ({ segment }) =>
        mapped.length === 0 || (mapped.includes(segment.segmentCode) && segment.getIsOperatedByZQ()),
    )
    .filter(({ segment }) =>
      passengers.some(({ seat }) =>
        segment.getIsOperatedByZQ()
          ? !seat.some(({ segmentCode }) => segmentCode === segment.segmentCode)
          : seat.length === 0,
      ),
    )
    .map(({ legCode, segment: { segmentCode } }) => ({ legCode, segmentCode }));
}

/** Whether the rules leave somebody of the party no seat on that flight, however many are free. */
export function leavesSomebodyOut(cart: Products, segmentCode: string, map?: SeatMap): boolean {
  const segment = cart.getAllSegments().find((each) => each.segmentCode === segmentCode);
  const party = partyOfBooking(cart);
  const question = {
    answer: map && { seatMap: [map] },
    segmentCode,
    fareClass: fareClassOf(segment?.bookingClass),
    party,
    allSeatsInCart: getSeatsPassenger(cart, { segmentCode }),
  };
  return party.some(({ passengerNameNumber }) =>
    isLeftWithoutSeat(seatMapStates({ ...question, passengerNameNumber })),
  );
}

export const checkIfFlightIsZQPlusBasic = (...families: (string | undefined)[]): boolean =>
  families.includes('ZQPLUS_BASIC');
