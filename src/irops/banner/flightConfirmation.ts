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
    when: ({ status }) => status !== undefined,
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
    customAttributes: ({ remark, transactionId }) => ({ involuntaryExchange: 'true', remark, transactionId }),
  },
});

const changeOf = (segmentCode: string): string => `flight ${segmentCode}`;

/** Whether the new flight was accepted, though the trip may not show it yet. */
export const useIsAccepted = (trip: FlightDetail, segmentCode: string): boolean =>
  useIsTaken(trip, changeOf(segmentCode));

/** Accepts the flight that a schedule change has put in the place of the booked one. */
export function confirmFlight(trip: FlightDetail, { isCommercial, segmentCode }: Disruption): Promise<void> {
  const { lastName, reservationCode, transactionId } = trip;
  const leg = trip.getLegBySegmentCode(segmentCode);
  const remark = remarkOf(Date.now(), {
    action: 'SCH2HK',
    flight: trip,
    involuntaryExchange: true,
    isCommercial: isCommercial === true,
    segmentCode,
  });
  return confirmed({
    trip,
    changes: changeOf(segmentCode),
    send: () =>
      fetchFlightConfirmation({
        fareFamily: leg?.fareFamily ?? '',
        lastName,
        remark,
        reservationCode,
        transactionId,
      }),
    shows: (now) => {
      const legNow = now.legCollection[trip.getIndexLegBySegmentCode(segmentCode)];
      return legNow !== undefined && !legNow.isWK();
    },
  });
}
