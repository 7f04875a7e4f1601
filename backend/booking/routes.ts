/*
 * Sorts airports into regions and tells which routes sell the newer fares. `regionOf` places both
 * ends of a route and picks the one that names it; `sellsNewerFares` looks for a single airport
 * code. Other booking code calls both directly, and the two endpoints answer the app from the same
 * functions, so the two sides agree.
 */
import type { Region } from '@/booking/model/searchAnswer';
import { builtInRouteFares } from '@/booking/search/builtInRouteFares';
import type { RouteFaresBody } from '@/booking/search/routeFares';
import { AIRPORTS } from '../airports/airports';
import type { Endpoint } from '../service';
import { answer, fieldsOf, header, refuse } from '../service';

/** Each region with its name and its countries. */
const ABROAD: [code: string, name: string, countries: string][] = [
  ['USA', 'United States', 'US'],
  ['CAN', 'Canada', 'CA'],
  ['CAM', 'Central America', 'CR GT HN NI PA SV'],
  ['CAR', 'Caribbean', 'CU DO PR'],
  ['SUDSH', 'South America', 'CO EC PE'],
  ['SUDLH', 'South America', 'AR BR CL'],
  ['EUR', 'Europe', 'ES FR GB IT NL'],
  ['ASI', 'Asia', 'JP KR'],
];

/**
 * Consulted for airports whose country is not in `ABROAD`; these get 'FRO' instead of 'DOM'.
 */
const BORDER = ['CJS', 'MXL', 'NLD', 'REX', 'TIJ'];

/**
 * An unknown airport has the country '' and ends up as 'DOM' too, so callers that must tell it
 * apart have to check `AIRPORTS` first.
 */
function placeOf(airport: string) {
  const country = AIRPORTS.get(airport)?.country ?? '';
  const [code, name] = ABROAD.find(([, , countries]) => countries.split(' ').includes(country)) ?? [];
  return { country, code: code ?? (BORDER.includes(airport) ? 'FRO' : 'DOM'), name: name ?? 'Domestic' };
}

/** A route belongs to the region of its far end. */
export function regionOf(departure: string, arrival: string): Region {
  const from = placeOf(departure);
  const to = placeOf(arrival);
  // The arrival is tried first, then the departure, so Mexico to Spain is 'EUR' in both
  // directions. Within Mexico a border airport wins over a 'DOM' one, whichever end it is.
  const far = [to, from].find(({ country }) => country !== 'MX') ?? (to.code === 'DOM' ? from : to);
  return {
    subRegionFinal: far.code,
    subRegionOrigin: from.code,
    subRegionDestination: to.code,
    departureAirportCountry: from.country,
    arrivalAirportCountry: to.country,
    regionShortDescription: far.name,
  };
}

/** Guadalajara's routes have not been moved to the newer fares yet. */
export const sellsNewerFares = (airports: string[]): boolean => !airports.includes('GDL');

const region: Endpoint = {
  service: 'region',
  family: 'MYTRIPS',
  method: 'GET',
  path: 'tc/region/regionByRoute',
  handle: (call) => {
    const departure = header(call, 'departure');
    const arrival = header(call, 'arrival');
    return AIRPORTS.has(departure) && AIRPORTS.has(arrival)
      ? answer(regionOf(departure, arrival))
      : refuse(404, 'ERR.TC.REGION.NOT_FOUND');
  },
};

const routeFares: Endpoint = {
  service: 'routeFares',
  family: 'MYTRIPS',
  method: 'POST',
  path: 'tc/cabin/names/byRouteRegion',
  handle: (call) => {
    // A leg such as 'GDL_MEX' is split at the underscores, and GDL among the parts selects the
    // older fares.
    const leg = fieldsOf<RouteFaresBody>(call).legCollection?.[0]?.leg;
    if (typeof leg !== 'string') return refuse(400, 'ERR.TC.CABIN.BAD_REQUEST');
    return answer(builtInRouteFares(sellsNewerFares(leg.split('_'))));
  },
};

export const routeEndpoints = [region, routeFares];
