import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { Closed, Errand, SalesRules } from '@/reservation/model/offers';
import { isLost, whyClosed } from '@/reservation/model/offers';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';

/** What has become of the flight that something in a cart was for, where nobody will board that any more. */
export function whyFlightLost(
  now: number,
  trip: FlightDetail,
  item: { legCode?: string; segmentCode?: string },
  rules: SalesRules,
): Closed | undefined {
  const flight =
    trip.getSegmentBySegmentCode(item.segmentCode) ?? trip.getLegByCode(item.legCode)?.segments[0];
  const reason = flight && whyClosed(now, trip, item.segmentCode ? 'seat' : 'bag', flight, rules);
  return isLost(reason) ? reason : undefined;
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
