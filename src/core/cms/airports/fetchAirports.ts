import { service } from '@/core/requests/service';
import { isRecord } from '@/core/validation/recordSchema';
import { hasFailed } from '@/telemetry/requests/recordRequest';
import { globalEvent } from '../globalEvent';
import type { AirportTable } from './record';

/** Entries that an editor left empty, each as a table of its own. */
const emptyEntries = (answer: unknown): Record<string, unknown>[] =>
  Object.entries(answer ?? {})
    .filter(([, value]) => !value)
    .map(([key, value]) => ({ [key]: value }));

/** All airports, described in one language. */
export const fetchAirports = service<string, AirportTable>({
  name: 'airportsCMS',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/airportsapp',
  query: (language) => ({ language }),
  answer: (body) => {
    // The table that the device has kept is better than none.
    if (!isRecord(body)) throw new Error('No table of airports');
    return body;
  },
  event: globalEvent(
    (reply, thrown) => hasFailed(reply, thrown) || emptyEntries(reply.body).length > 0,
    (answer) => {
      const empty = emptyEntries(answer);
      return empty.length > 0 ? empty : answer;
    },
  ),
});
