/*
 * Fetches the table of all airports in one language and refuses an empty one. An entry without a
 * value does not fail the request, but has it recorded like a failure, with just those entries as
 * the response.
 */
import { service } from '@/core/requests/service';
import { aNumber, aRecord, aTable, aText, maybe } from '@/core/validation/expected';
import { schema } from '@/core/validation/recordSchema';
import { hasFailed } from '@/telemetry/requests/recordRequest';
import { globalEvent } from '../globalEvent';
import type { AirportTable } from './record';

/** Entries that an editor left empty, each as a table of its own. */
const emptyEntries = (answer: unknown): Record<string, unknown>[] =>
  Object.entries(answer ?? {})
    .filter(([, value]) => !value)
    .map(([key, value]) => ({ [key]: value }));

/**
 * Three texts fall back to an empty one because `AirportRecord` declares them as present; `image`
 * and `location` may stay absent.
 */
const airport = aRecord({
  code: aText,
  city: aText,
  country: maybe(aText, ''),
  airportName: maybe(aText, ''),
  isOperatingByZq: maybe(schema.string().required(), ''),
  image: maybe(aText),
  location: maybe(aRecord({ latitude: aNumber, longitude: aNumber, timeZoneId: aText })),
});

/** All airports, described in one language. */
export const fetchAirports = service<string, AirportTable>({
  name: 'airportsCMS',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/airportsapp',
  query: (language) => ({ language }),
  expects: aTable(maybe(airport)).min(1),
  event: globalEvent(
    (reply, thrown) => hasFailed(reply, thrown) || emptyEntries(reply.body).length > 0,
    (answer) => {
      // For a table with MEX filled and GHOST null this is [{ GHOST: null }]; with no empty
      // entries the answer is recorded as it came.
      const empty = emptyEntries(answer);
      return empty.length > 0 ? empty : answer;
    },
  ),
});
