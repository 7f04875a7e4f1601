/*
 * Sends the flight search, one way or round trip, and turns the reply into a result that carries
 * its booking session. Both services come from `searchService` and differ in name, path and the
 * bounds that monitoring looks at. A body first passes `expects`, which rejects one whose flights
 * can't be shown, and then `answer`, which adds what stands in the reply's headers. Monitoring
 * gets its attributes from the reply by a separate way.
 */
import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { commonHeaders, getXTransactionId } from '@/core/requests/conventions';
import type { Reply } from '@/core/requests/http';
import { service } from '@/core/requests/service';
import { aList, aNumber, anAnswer, aRecord, aText, aTime, maybe, someOf } from '@/core/validation/expected';
import { recordsOf } from '@/core/validation/recordModel';
import { isRecord } from '@/core/validation/recordSchema';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { SearchAnswer, SearchFare, SearchFlight, SearchResult } from '../model/searchAnswer';

export interface SearchRequest {
  currency: string;
  isNewBF: boolean;
  /** "MEX_CUN_2027-05-10", and for a round trip ".CUN_MEX_2027-05-17" after it. */
  itinerary: string;
  jipcc?: string;
  language: string;
  legRegion: string;
  mappedTo?: string;
  promoCode?: string;
  store: string;
  /** "A2_C1_I0_PH0_PC0" */
  travelers: string;
}

const RAW_FAMILIES: readonly string[] = ['SUMMIT', 'SUMMIT_FLEX', 'DEVUZUDOZ', 'VOVEVEDEZ_UZOZ'];

/** Whether some flight offers its first fare of the front cabin twice, which monitoring wants to know. */
export const hasConsistentBusinessFareFamily = (flights?: unknown): boolean =>
  recordsOf<SearchFlight>(flights).some(({ fares }) => {
    // Only the first family is compared with the later ones. SUMMIT, SUMMIT_FLEX, SUMMIT gives
    // true; SUMMIT, SUMMIT_FLEX, SUMMIT_FLEX gives false, and so does a family outside the list.
    const [first, ...later] = recordsOf<SearchFare>(fares)
      .filter(({ cabinClass }) => cabinClass === 'SUMMIT')
      .map(({ fareFamily }) => fareFamily);
    return later.some((family) => family === first && RAW_FAMILIES.includes(family));
  });

const BOUNDS = { outbound: 'Outbound', inbound: 'Inbound' } as const;

type Bound = keyof typeof BOUNDS;

function attributesOf(bounds: Bound[], { body, ok }: Pick<Reply, 'body' | 'ok'>) {
  // The body can be of any shape here, so whatever is not a record counts as one without flights.
  const answer: SearchAnswer = isRecord(body) ? body : {};
  const doubles = bounds.map((bound) => [
    `hasSomeDoubleSummit${BOUNDS[bound]}`,
    hasConsistentBusinessFareFamily(answer[bound]),
  ]);
  // A list that is missing has no length and doesn't count as empty. A round trip with three
  // flights out and none back is not `noFlights` either.
  return {
    ...Object.fromEntries(doubles),
    noFlights: ok && bounds.every((bound) => answer[bound]?.length === 0),
  };
}

const leg = aRecord({
  segments: aList(
    aRecord({
      departureAirport: aText,
      arrivalAirport: aText,
      departureDateTime: aTime,
      arrivalDateTime: aTime,
    }),
  ).min(1),
});
const fare = aRecord({ fareId: aNumber, fareFamily: aText, currency: aRecord({ total: aNumber }) });

/** Without its way a flight can't be shown, and without a price a fare can't be sold. */
const flight = aRecord({ legCollection: aList(leg).min(1), fares: someOf(fare) });

// The results leave out a flight that they can't show, and say so. Where there is no other, there was no answer.
const flights = someOf(aRecord({}));
/**
 * An empty list is a proper answer: nothing was found. One good flight among bad ones is enough,
 * but a list of bad ones only fails.
 */
const isAnswered = (found: readonly unknown[]): boolean =>
  found.length === 0 || found.some((each) => flight.isValidSync(each));
const offer = anAnswer(
  { currencyCode: maybe(aText), outbound: flights, inbound: flights, warnings: someOf(aText) },
  ['sevenDayCalendar'],
);

const NO_CONTENT = 204;

const searchService = (name: string, path: string, bounds: Bound[]) =>
  service<SearchRequest, SearchAnswer | undefined, SearchResult>({
    name,
    family: 'BOOKING',
    method: 'GET',
    path,
    // A promo code of nothing but spaces is left out; any other goes as it was given.
    headers: (search) => ({
      ...commonHeaders(),
      cityCode: search.jipcc,
      currency: search.currency,
      isNewBF: String(search.isNewBF),
      itinerary: search.itinerary,
      language: search.language,
      legRegion: search.legRegion,
      locale: search.mappedTo,
      promoCodes: search.promoCode?.trim() ? search.promoCode : undefined,
      store: search.store,
      travelers: search.travelers,
      'x-transactionId': getXTransactionId(),
    }),
    expects: {
      // The status isn't known here, so a missing body passes, and `answer` below decides whether
      // it was allowed.
      validateSync: (body) => {
        if (body === undefined) return undefined;
        const answer = offer.validateSync(body);
        if (![answer.outbound, answer.inbound].every(isAnswered)) throw new Error('No flight can be shown');
        return answer as unknown as SearchAnswer;
      },
    },
    // Only a 204 may come without a body. `cookies` and `execution` identify the session for later
    // calls, and `isNewBF` records what the search was asked with.
    answer: (body, { headers, status }, { currency, isNewBF }) => {
      if (!body && status !== NO_CONTENT) throw new Error('The answer is empty');
      const cookies = headers?.get('trackcookie') ?? undefined;
      // An answer that names no currency is in the one that was asked for.
      return {
        ...(body && { currencyCode: currency, ...body }),
        cookies,
        execution: headers?.get('trackid') ?? undefined,
        isNewBF,
      };
    },
    failure: (reply, thrown) => toFailureOfStep(SubFunnels.FLIGHT_OPTIONS, reply, thrown),
    event: {
      recorder: 'booking',
      eventType: 'mobileRequestEventsBKN',
      customAttributes: (_search, reply) => attributesOf(bounds, reply),
    },
  });

/** Each search opens a booking session of its own. */
export const searchFlightOW = searchService('searchFlightOW', 'bc/ow/search/flight', ['outbound']);

export const searchFlightRT = searchService('searchFlightRT', 'bc/rt/search/flight', ['outbound', 'inbound']);
