import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aFlag, aRecord, aText, maybe } from '@/core/validation/expected';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegRecord, PassengerRecord } from '@/reservation/model/record';
import { getIropsType } from '@/telemetry/requests/attributes';
import type { Disruption } from './disruption';

/** The flight as it stands now, which the reservation may not know yet. */
type Affected = Partial<
  Pick<Disruption, 'estimatedArrivalTime' | 'estimatedDepartureTime' | 'segmentCode'>
> & { flightWasCancelled?: boolean };

/** The whole reservation, with the affected flight as it stands now. */
export function toApiModel(flight: FlightDetail, affected: Affected) {
  const legs: LegRecord[] = JSON.parse(JSON.stringify(flight.bookedLegCollection));
  const segment = legs
    .flatMap(({ segments }) => segments)
    .find(({ segmentCode }) => affected.segmentCode && segmentCode === affected.segmentCode);
  if (segment) {
    Object.assign(segment, {
      isCancelled: affected.flightWasCancelled ?? false,
      departureDateTime: affected.estimatedDepartureTime || segment.departureDateTime,
      arrivalDateTime: affected.estimatedArrivalTime || segment.arrivalDateTime,
    });
  }
  const { isEmployee } = flight;
  return {
    bookedLegCollection: legs,
    clid: flight.clid,
    currency: flight.currency,
    isDirectSale: flight.isDirectSale,
    isEmployee,
    isNewBF: flight.isNewBF,
    isStandBy: flight.isStandBy,
    lastName: flight.lastName,
    oldBookedLegCollection: flight.oldBookedLegCollection,
    otherAirlineReservationCode: flight.otherAirlineReservationCode,
    passengerNumbers: flight.passengerNumbers,
    passengers: flight.passengers.map((passenger: PassengerRecord) => ({ ...passenger, isEmployee })),
    reservationCode: flight.reservationCode,
    salesChannel: flight.salesChannel,
    ticketTimeLimit: flight.ticketTimeLimit,
    transactionId: flight.transactionId,
    tripType: flight.tripType,
    typeReservation: flight.typeReservation,
  };
}

interface ElegibilityRequest {
  body: ReturnType<typeof toApiModel>;
  involuntaryExchange: boolean;
  isCommercial?: boolean;
  typeDisclaimerEffect: string;
}

export interface Elegibility {
  exchangesAllowed: boolean;
  /** Why not; a code of the service. */
  reason?: string;
}

/** Asks whether the trip may be changed in the app. A refusal is an answer like any other. */
export const fetchIropsElegibility = service<ElegibilityRequest, Elegibility>({
  name: 'eligibilityIrops',
  family: 'IROPS',
  method: 'POST',
  path: 'sc/exchanges/eligibility',
  headers: ({ body, involuntaryExchange, isCommercial }) => ({
    ...commonHeaders(),
    involuntaryExchange: String(involuntaryExchange),
    iropsType: getIropsType(isCommercial),
    'x-transactionId': body.transactionId,
  }),
  body: ({ body }) => body,
  expects: aRecord({ exchangesAllowed: aFlag, reason: maybe(aText) }),
  event: {
    recorder: 'general',
    eventType: 'mobileRequestEventsIrops',
    when: ({ status }) => status !== undefined,
    isCommercial: ({ isCommercial }) => isCommercial,
    names: ({ body: { lastName, reservationCode } }) => ({ lastName, reservationCode }),
    reason: ({ body }) => {
      const { exchangesAllowed, reason } = (body ?? {}) as Partial<Elegibility>;
      return exchangesAllowed ? '-' : reason;
    },
    customAttributes: ({ body, involuntaryExchange, typeDisclaimerEffect }) => ({
      involuntaryExchange: String(involuntaryExchange),
      lastName: body.lastName || '-',
      reservationCode: body.reservationCode || '-',
      transactionId: body.transactionId || '-',
      tripType: body.tripType || '-',
      typeDisclaimer: typeDisclaimerEffect || '-',
    }),
  },
});
