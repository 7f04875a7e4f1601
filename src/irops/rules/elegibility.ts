/*
 * Asks a service whether a trip may be exchanged, sending the reservation with one flight brought
 * up to date. The caller builds the body with `toApiModel` and hands it over with the facts about
 * the disruption, which go into headers and telemetry instead of the body. The answer is filled in
 * so that `exchangesAllowed` is always a boolean.
 */
import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aFlag, aRecordWithAny, aText } from '@/core/validation/expected';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { PassengerRecord } from '@/reservation/model/record';
import { toLegRecord } from '@/reservation/model/sentLegs';
import { getIropsType } from '@/telemetry/requests/attributes';
import type { Disruption } from './disruption';

/** The flight as it stands now, which the reservation may not know yet. */
type Affected = Partial<
  Pick<Disruption, 'estimatedArrivalTime' | 'estimatedDepartureTime' | 'segmentCode'>
> & { flightWasCancelled?: boolean };

/** The whole reservation, with the affected flight as it stands now. */
export function toApiModel(trip: FlightDetail, affected: Affected) {
  const legs = trip.bookedLegCollection.map(toLegRecord);
  // The check for a code comes first, so that a missing or empty one selects no flight and the
  // legs go out as booked.
  const segment = legs
    .flatMap(({ segments }) => segments)
    .find(({ segmentCode }) => affected.segmentCode && segmentCode === affected.segmentCode);
  if (segment) {
    // An empty or missing estimate keeps the booked time: with only a new departure known, the
    // arrival stays as it was. The cancelled flag has no such fallback: unless the caller passes
    // `flightWasCancelled`, it becomes false even if the record said true.
    Object.assign(segment, {
      isCancelled: affected.flightWasCancelled ?? false,
      departureDateTime: affected.estimatedDepartureTime || segment.departureDateTime,
      arrivalDateTime: affected.estimatedArrivalTime || segment.arrivalDateTime,
    });
  }
  // Also written onto each passenger below, after the spread, so the trip's value wins over one
  // that the passenger record carries.
  const { isEmployee } = trip;
  return {
    bookedLegCollection: legs,
    clid: trip.clid,
    currency: trip.currency,
    isDirectSale: trip.isDirectSale,
    isEmployee,
    isNewBF: trip.isNewBF,
    isStandBy: trip.isStandBy,
    lastName: trip.lastName,
    oldBookedLegCollection: trip.oldBookedLegCollection.map(toLegRecord),
    otherAirlineReservationCode: trip.otherAirlineReservationCode,
    passengerNumbers: trip.passengerNumbers,
    passengers: trip.passengers.map((passenger: PassengerRecord) => ({ ...passenger, isEmployee })),
    reservationCode: trip.reservationCode,
    salesChannel: trip.salesChannel,
    ticketTimeLimit: trip.ticketTimeLimit,
    transactionId: trip.transactionId,
    tripType: trip.tripType,
    typeReservation: trip.typeReservation,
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
export const fetchIropsElegibility = service<ElegibilityRequest, Partial<Elegibility>, Elegibility>({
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
  // A refusal may name its reason alone.
  expects: aRecordWithAny({ exchangesAllowed: aFlag, reason: aText }),
  // A missing flag counts as a refusal: an answer with only a `reason` keeps it and gets
  // `exchangesAllowed: false`.
  answer: (answer) => ({ ...answer, exchangesAllowed: answer.exchangesAllowed ?? false }),
  event: {
    recorder: 'general',
    eventType: 'mobileRequestEventsIrops',
    when: ({ status }) => status !== undefined,
    isCommercial: ({ isCommercial }) => isCommercial,
    names: ({ body: { lastName, reservationCode } }) => ({ lastName, reservationCode }),
    // Here `body` is the answer, unlike in `names`, where it is the reservation that was sent. It
    // may be absent, hence the empty object.
    reason: ({ body }) => {
      const { exchangesAllowed, reason } = (body ?? {}) as Partial<Elegibility>;
      return exchangesAllowed ? '-' : reason;
    },
    // `||` rather than `??`, so that empty strings are also recorded as '-'.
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
