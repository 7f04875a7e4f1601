/*
 * Describes the GET request that looks flights up: how its path, query and headers are made, what
 * the reply must look like, and how it becomes flight records. `service` turns this description
 * into the function that `findFlights` calls.
 */
import { commonHeaders, FIXED_TRANSACTION_ID } from '@/core/requests/conventions';
import { toFailure } from '@/core/requests/failure';
import type { QueryValues } from '@/core/requests/http';
import { service } from '@/core/requests/service';
import { aRecordWhere, aRecordWithAny, aText, someOf } from '@/core/validation/expected';
import { flightStatusFields, tellsOfFlights } from '@/reservation/services/flightStats';
import type { FlightStatusRecord } from '../model/flightRecords';
import { flightStatsTransform } from '../model/flightRecords';

interface TrackerRequest {
  /** The path below the flight-status service's own. */
  endPoint: string;
  params?: QueryValues;
}

/** A flight without a code could be neither opened nor watched. */
const aFlight = aRecordWithAny(flightStatusFields, { segmentCode: aText });

/** Asks for the flights that fit a query. */
export const fetchFlightTracker = service<
  TrackerRequest,
  { flightStatusCollection: { segmentCode: string }[] },
  FlightStatusRecord[]
>({
  name: 'flightTracker',
  family: 'CHECKIN',
  method: 'GET',
  // An `endPoint` of "flightstats" gives "rc/flightstatus/v1/flightstats", so it must not begin
  // with a slash.
  path: ({ endPoint }) => `rc/flightstatus/v1/${endPoint}`,
  query: ({ params }) => params ?? {},
  headers: () => ({
    ...commonHeaders(),
    Accept: 'application/json',
    flow: 'CHECKIN',
    'x-transaction-id': FIXED_TRANSACTION_ID,
  }),
  expects: aRecordWhere(tellsOfFlights, {
    flightStatusCollection: someOf(aFlight),
  }),
  answer: ({ flightStatusCollection }) => flightStatsTransform(flightStatusCollection),
  // A reply that is not ok passes on its own body as the failure. Without a body, or when the
  // reply was ok but something else failed, `toFailure` makes one.
  failure: (reply, thrown) => (!reply.ok && reply.body) || toFailure(reply, thrown),
  event: {
    recorder: 'general',
    eventType: 'mobileRequestEventsCKI',
    // A call that ended without a status is not recorded.
    when: ({ status }) => status !== undefined,
  },
});
