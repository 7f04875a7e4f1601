import { BASEURL } from '@/core/config/urls';
import { commonHeaders, createTransactionId } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aList, aRecord, aRecordWithAny, aText, maybe } from '@/core/validation/expected';
import type { ValueOf } from '@/core/validation/recordSchema';
import { GetPNR } from '@/telemetry/requests/tripHub';
import { tripSummary } from '@/telemetry/screens/tripSummary';
import type { ReservationRecord } from '../model/record';

/** Whom a look-up names: a traveller's last name, with the reservation code or a ticket number. */
type ReservationRequest = {
  lastName: string;
  /** The traveller is adding the trip. */
  isAdded?: boolean;
  /** Where the trip is added from. */
  isFrom?: string;
} & ({ pnr: string; ticket?: undefined } | { ticket: string; pnr?: undefined });

const records = aList(maybe(aRecord({})));

/**
 * Only what tells a reservation from anything else; the models read the rest. One of the lists may be missing. An answer
 * without both would empty the trip that is held.
 */
const reservation = aRecordWithAny(
  { bookedLegCollection: records, passengers: records },
  { reservationCode: aText, lastName: maybe(aText) },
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
export const fetchFLightDetail = (request: ReservationRequest): Promise<ReservationRecord> =>
  requestReservation({ ...request, transactionId: createTransactionId() });
