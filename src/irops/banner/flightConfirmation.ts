/*
 * Sends the traveller's acceptance of a changed flight to the airline, and tells whether a change
 * was accepted already. Sending and asking both name the change through the same function; if the
 * two names differed, the banner would stay after a successful acceptance.
 */
import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { aPlainYes, confirmed, useIsTaken } from '@/reservation/services/reservationUpdate';
import type { Disruption } from '../rules/disruption';
import { remarkOf } from '../rules/remarks';

interface Confirmation {
  fareFamily: string;
  lastName: string;
  remark: string;
  reservationCode: string;
  transactionId: string;
}

const fetchFlightConfirmation = service<Confirmation, object>({
  name: 'flightConfirmationIrops',
  family: 'IROPS',
  method: 'GET',
  path: 'sc/flight/confirmation',
  // The request is a GET with a fixed path, so all that tells one acceptance from another travels
  // in the headers.
  headers: ({ fareFamily, remark, reservationCode, transactionId }) => ({
    ...commonHeaders(),
    fareFamily,
    involuntaryExchange: 'true',
    remark,
    reservationCode,
    store: 'mx',
    'x-transactionId': transactionId,
  }),
  expects: aPlainYes,
  event: {
    recorder: 'general',
    eventType: 'mobileRequestEventsIrops',
    // A request that got no answer has no status and leaves no event.
    when: ({ status }) => status !== undefined,
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
    customAttributes: ({ remark, transactionId }) => ({ involuntaryExchange: 'true', remark, transactionId }),
  },
});

/** A flight that moves once more, or is canceled, is another change than the accepted one. */
function changeOf(trip: FlightDetail, { iropsDisclaimerProps, segmentCode }: Disruption): string {
  // The name ends in "true" for a canceled flight and in the departure time for others. A segment
  // that the trip lacks counts as not canceled.
  const isCancelled = trip.getSegmentBySegmentCode(segmentCode)?.isCancelled() === true;
  return `flight ${segmentCode} ${isCancelled || iropsDisclaimerProps.iropsSegment.departureDateTime}`;
}

/** Whether the new flight was accepted, though the trip may not show it yet. */
export const useIsAccepted = (trip: FlightDetail, disruption: Disruption): boolean =>
  useIsTaken(trip, changeOf(trip, disruption));

/** Accepts the flight that a schedule change has put in the place of the booked one. */
export function confirmFlight(trip: FlightDetail, disruption: Disruption): Promise<void> {
  const { isCommercial, segmentCode } = disruption;
  const { lastName, reservationCode, transactionId } = trip;
  const leg = trip.getLegBySegmentCode(segmentCode);
  // Made once, outside of the sending, so that a repeated request would carry the same remark with
  // the same time.
  const remark = remarkOf(Date.now(), {
    action: 'SCH2HK',
    flight: trip,
    involuntaryExchange: true,
    isCommercial: isCommercial === true,
    segmentCode,
  });
  return confirmed({
    trip,
    changes: changeOf(trip, disruption),
    send: () =>
      fetchFlightConfirmation({
        fareFamily: leg?.fareFamily ?? '',
        lastName,
        remark,
        reservationCode,
        transactionId,
      }),
    shows: (now) => {
      // The leg is looked up by its position in the trip as it was, since the segment codes may
      // differ afterwards. A position without a leg doesn't count as accepted.
      const legNow = now.legCollection[trip.getIndexLegBySegmentCode(segmentCode)];
      return legNow !== undefined && !legNow.isWK();
    },
  });
}
