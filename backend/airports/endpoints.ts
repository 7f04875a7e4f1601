/*
 * Answers the calls about airports: the full table in the caller's language, the codes near a
 * position, the origins, and the destinations of one origin. Each endpoint names its address and a
 * handler that returns an answer or a refusal, built from the airport table and the timetable. The
 * destinations are given only to a call that carries the token of `accessToken`, so a client has
 * to ask for that first.
 */
import type { AirportTable } from '@/core/cms/airports/record';
import { destinationsOf, ORIGINS } from '../flights/timetable';
import type { Endpoint, Language } from '../service';
import { answer, header, languageOf, refuse } from '../service';
import { setting } from '../settings';
import { AIRPORTS, COUNTRIES, distance } from './airports';

/** "Cancún International" is "Internacional de Cancún" to a Spanish reader; names of people stay as they are. */
const INTERNATIONAL: Record<Language, string> = { en: '$1 International', es: 'Internacional de $1' };

const airports: Endpoint = {
  service: 'airports',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/airportsapp',
  handle: (call) => {
    const language = languageOf(call);
    const table: AirportTable = {};
    for (const { city, code, country, latitude, longitude, name, timeZoneId } of AIRPORTS.values()) {
      table[code] = {
        code,
        city: city[language],
        country: COUNTRIES[country]?.[language] ?? country,
        airportName: name.replace(/^(.+) International$/, INTERNATIONAL[language]),
        isOperatingByZq: String(ORIGINS.includes(code)),
        location: { latitude, longitude, timeZoneId },
      };
    }
    return answer(table);
  },
};

const nearAirports: Endpoint = {
  service: 'nearAirports',
  family: 'MYTRIPS',
  method: 'GET',
  path: 'tb/airportsinfo/nearAirports',
  handle: ({ query }) => {
    const position = { latitude: Number(query.get('latitude')), longitude: Number(query.get('longitude')) };
    // A missing radius counts as 0, and one that is no number fails every comparison below, which
    // leaves an empty list.
    const radius = Number(query.get('radius'));
    // The raw texts are tested because `Number(null)` is 0 and a missing coordinate would pass for
    // the equator or Greenwich; the text "0" still passes. The distance from the position to
    // itself is `NaN` when either number is `NaN` or infinite, so one test covers both.
    if (!query.get('latitude') || !query.get('longitude') || Number.isNaN(distance(position, position)))
      return refuse(400, 'ERR.TB.AIRPORTS.BAD_POSITION');
    const near = [...AIRPORTS.values()]
      .map((airport) => ({ code: airport.code, away: distance(position, airport) }))
      .filter(({ away }) => away <= radius)
      .sort((one, other) => one.away - other.away);
    return answer(near.map(({ code }) => code));
  },
};

const originAirports: Endpoint = {
  service: 'originAirports',
  family: 'MYTRIPS',
  method: 'GET',
  path: 'tc/od/origin',
  handle: () => answer(ORIGINS),
};

/** The access tokens of this run are all the same; it names the back end that gave it. */
const ACCESS_TOKEN = 'local-back-end';

const accessToken: Endpoint = {
  service: 'accessToken',
  family: 'IDENTITY',
  method: 'POST',
  path: 'as/token',
  handle: (call) => {
    const client = `${setting('IDENTITY_CLIENT_ID')}:${setting('IDENTITY_CLIENT_SECRET')}`;
    if (header(call, 'Authorization') !== `Basic ${btoa(client)}`) return refuse(401, 'invalid_client');
    // A form is not JSON, so the back end hands it over as text. Any other body becomes an empty
    // form and is refused for its grant type.
    const form = new URLSearchParams(typeof call.body === 'string' ? call.body : '');
    if (form.get('grant_type') !== 'client_credentials') return refuse(400, 'unsupported_grant_type');
    return answer({ access_token: ACCESS_TOKEN, token_type: 'Bearer', expires_in: 3600 });
  },
};

const arrivalAirports: Endpoint = {
  service: 'arrivalAirports',
  family: 'MYTRIPS',
  method: 'GET',
  path: 'tc/od/arrival',
  handle: (call) => {
    if (header(call, 'Authorization') !== `Bearer ${ACCESS_TOKEN}`)
      return refuse(401, 'ERR.TC.OD.UNAUTHORIZED');
    const iata = header(call, 'iata');
    const fliesToAirportCode = destinationsOf(iata);
    return fliesToAirportCode.length > 0
      ? answer({ airportCode: iata, fliesToAirportCode })
      : refuse(404, 'ERR.TC.OD.ORIGIN_NOT_FOUND');
  },
};

export const airportEndpoints = [airports, nearAirports, originAirports, accessToken, arrivalAirports];
