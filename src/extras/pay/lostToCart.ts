/*
 * Finds what a traveller loses through the cart, in two separate comparisons: extras that were in
 * an earlier cart but not in the present one, as readable labels, and benefit seats on the trip
 * that a different chosen seat would replace. Both only read their input.
 */
import { translate } from '@/core/copy/translate';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { nameOfExtra, routeLabelOf } from '../cart/cartLabels';
import type { CartPassenger } from '../model/tripCart';

type Passengers = readonly CartPassenger[];

const extrasOf = (passengers: Passengers) =>
  passengers.flatMap(({ ancillaries, passengerNameNumber }) =>
    ancillaries.map((extra) => ({ extra, passengerNameNumber })),
  );

/** The extras that are in the cart no more, each with whose it was and on which way. */
export function droppedExtras(trip: FlightDetail, before: Passengers, now: Passengers): string[] {
  // Passenger, leg and code make an extra the same one, so a changed price or weight does not
  // count as dropped.
  const keyOf = ({ extra, passengerNameNumber }: ReturnType<typeof extrasOf>[number]): string =>
    [passengerNameNumber, extra.legCode, extra.code].join();
  const left = extrasOf(now).map(keyOf);
  return extrasOf(before)
    .filter((each) => !left.includes(keyOf(each)))
    .map(({ extra, passengerNameNumber }) => {
      const leg = trip.getLegByCode(extra.legCode);
      // A name or route that cannot be found is left out of the brackets, without a stray comma.
      const owner = [
        trip.getPaxByNameNumber2(passengerNameNumber)?.getDisplayName(),
        leg && routeLabelOf(leg),
      ];
      return `${translate(nameOfExtra(extra))} (${owner.filter(Boolean).join(', ')})`;
    });
}

/**
 * Makes 012A and 12A equal, so choosing the seat already held gives nothing up.
 */
const plain = (seatCode: string): string => seatCode.replace(/^0+/, '');

/** The seats that a benefit has given, and that one of the cart takes the place of. */
export const benefitSeatsGivenUp = (trip: FlightDetail, passengers: Passengers) =>
  passengers.flatMap(({ passengerNameNumber, seats }) =>
    seats.flatMap(({ seatCode, segmentCode }) =>
      (trip.getPaxByNameNumber2(passengerNameNumber)?.getSeatsBySegmentCode(segmentCode) ?? [])
        .filter((held) => held.isRedemptionCobrand || held.isRedemptionTier || held.isRedemptionFF)
        .filter((held) => plain(held.seatCode) !== plain(seatCode))
        .map((held) => ({ segmentCode, old: plain(held.seatCode), seat: plain(seatCode) })),
    ),
  );
