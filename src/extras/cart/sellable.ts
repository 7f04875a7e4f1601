import { translate } from '@/core/copy/translate';
import { CLOSED_WORDS } from '@/reservation/cards/closedWords';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { Errand, SalesRules } from '@/reservation/model/offers';
import { isLost, whyClosed } from '@/reservation/model/offers';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';

interface Chosen {
  legCode?: string;
  segmentCode?: string;
}

/** Tells what has become of the flight that something in a cart was for, where nobody will board that any more. */
export function lostFlightText(
  now: number,
  trip: FlightDetail,
  chosen: readonly Chosen[],
  rules: SalesRules,
): string | undefined {
  const reasons = chosen.map(({ legCode, segmentCode }) => {
    const flight = trip.getSegmentBySegmentCode(segmentCode) ?? trip.getLegByCode(legCode)?.segments[0];
    return flight && whyClosed(now, trip, segmentCode ? 'seat' : 'bag', flight, rules);
  });
  const lost = reasons.find(isLost);
  return (
    lost && [CLOSED_WORDS[lost], 'TH_CART_TOAST_FLIGHT_LOST' as const].map((id) => translate(id)).join(' ')
  );
}

/**
 * The legs whose bags, and the flights whose seats, a cart can still hold: it follows the trip by them, and the payment
 * asks once more. An extra that is put aside, maybe by this very payment, closes its leg only to further ones.
 */
export function sellableIn(now: number, trip: FlightDetail, rules: SalesRules) {
  const isOpen = (errand: Errand, flight: SegmentUIModel): boolean =>
    ['', 'onHold'].includes(whyClosed(now, trip, errand, flight, rules) ?? '');
  return {
    legCodes: trip.legCollection.flatMap(({ legCode, segments: [first] }) =>
      first && isOpen('bag', first) ? legCode : [],
    ),
    segmentCodes: trip.legCollection
      .flatMap(({ segments }) => segments.filter((flight) => isOpen('seat', flight)))
      .flatMap(({ hiddenStop, segmentCode }) =>
        // A flight with a stop on board has a code for each half too.
        hiddenStop ? [segmentCode, hiddenStop.departureSegment, hiddenStop.arrivalSegment] : segmentCode,
      ),
  };
}
