import { BASEURL } from '@/core/config/urls';
import { commonHeaders, createTransactionId } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aList, aRecord, aRecordWhere, aText, isGarbled, maybe } from '@/core/validation/expected';
import { recordsOf } from '@/core/validation/recordModel';
import type { ValueOf } from '@/core/validation/recordSchema';
import { GetPNR } from '@/telemetry/requests/tripHub';
import { tripSummary } from '@/telemetry/screens/tripSummary';
import type { LegRecord, PassengerRecord, ReservationRecord } from '../model/record';
import { withWritten } from './written';

/** Whom a look-up names: a traveller's last name, with the reservation code or a ticket number. */
type ReservationRequest = {
  lastName: string;
  /** The traveller is adding the trip. */
  isAdded?: boolean;
  /** Where the trip is added from. */
  isFrom?: string;
} & ({ pnr: string; ticket?: undefined } | { ticket: string; pnr?: undefined });

const records = aList(maybe(aRecord({})));

/** Without these texts nobody knows which flight it is, nor when. */
const FLIGHT = [
  ...['segmentCode', 'departureAirport', 'arrivalAirport', 'operatingCarrier', 'operatingFlightCode'],
  ...['departureDateTime', 'arrivalDateTime', 'originalDepartureTime', 'originalArrivalTime'],
];

const isLeg = (leg: Partial<LegRecord>): boolean =>
  !isGarbled(leg, ['legCode']) && !recordsOf(leg.segments).some((segment) => isGarbled(segment, FLIGHT));

const isPassenger = (passenger: Partial<PassengerRecord>): boolean =>
  !isGarbled(passenger, ['passengerNameNumber']) &&
  !isGarbled(passenger.passengerDetails, ['firstName', 'lastName']);

/**
 * Only what tells a reservation from anything else; the models read the rest. One of the lists may be missing. An answer
 * without both would empty the trip that is held, and so would one that makes no sense.
 */
const reservation = aRecordWhere(
  ({ bookedLegCollection, passengers }) =>
    (records.isValidSync(bookedLegCollection) || records.isValidSync(passengers)) &&
    recordsOf<LegRecord>(bookedLegCollection).every(isLeg) &&
    recordsOf<PassengerRecord>(passengers).every(isPassenger),
  {
    bookedLegCollection: maybe(records),
    passengers: maybe(records),
    reservationCode: aText,
    lastName: maybe(aText),
  },
);

const requestReservation = service<
  ReservationRequest & { transactionId: string },
  ValueOf<typeof reservation>,
  ReservationRecord
>({
  name: GetPNR,
  family: BASEURL.MYTRIPS,
  method: 'GET',
  path: 'tc/reservation/getReservation',
  headers: ({ lastName, pnr, ticket, transactionId }) => ({
    ...commonHeaders(),
    programId: 'ZQ',
    searchCriteria: ticket === undefined ? 'PNR' : 'TICKET',
    searchData: ticket ?? pnr,
    // A header holds no letters beyond the Latin ones.
    lastName: encodeURIComponent(lastName.trim()),
    'x-transactionId': transactionId,
  }),
  expects: reservation,
  answer: (body, _reply, { lastName }) => ({
    ...{ bookedLegCollection: [], passengers: [] },
    ...(body as ReservationRecord),
    lastName: body.lastName ?? lastName.trim().toUpperCase(),
    lastUpdated: new Date().toISOString(),
  }),
  event: {
    recorder: 'tripHub',
    names: ({ lastName, pnr }) => ({ lastName, reservationCode: pnr }),
    transactionId: ({ transactionId }) => transactionId,
    customAttributes: ({ isAdded = false, isFrom }) => ({ isAdded: String(isAdded), isFrom }),
    // A reservation is full of documents and contact data.
    response: (body) =>
      (body as Partial<ReservationRecord> | undefined)?.reservationCode
        ? tripSummary(body as ReservationRecord)
        : body,
  },
});

/**
 * The reservation as the airline has it now. Its code and last name are the airline's own: a ticket number or the
 * code of an agency leads to another code than the one asked for.
 */
export async function fetchFLightDetail(request: ReservationRequest): Promise<ReservationRecord> {
  return withWritten(await requestReservation({ ...request, transactionId: createTransactionId() }));
}
