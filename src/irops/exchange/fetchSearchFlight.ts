import { service } from '@/core/requests/service';
import {
  aList,
  aRecord,
  aRecordWhere,
  aRecordWithAny,
  aText,
  aTime,
  maybe,
  someOf,
} from '@/core/validation/expected';
import { recordsOf } from '@/core/validation/recordModel';
import type { VoluntaryChange } from '@/reservation/store/reserveFlowSlice';
import type { ExchangeStep } from './exchangeCall';
import { exchangeEvent, exchangeHeaders, withSession } from './exchangeCall';
import type { ItineraryOption } from './itineraryOption';
import type { RenewedSession } from './session';

/** A disruption asks for other flights in place of one; a wish to change names the new routes and days. */
export type FlightSearch =
  | {
      segmentCode: string;
      /** The day, "YYYY-MM-DD". */
      departureDate: string;
    }
  | (Pick<VoluntaryChange, 'flightsInfo'> & {
      /** The booked legs for which these are wished, in the same order. */
      legCodes: string[];
    });

/** The search as it is sent. */
export type SearchBody = FlightSearch & {
  /** The names under which the cabins are sold. */
  cabins?: unknown;
};

export interface AlternativeFlights extends RenewedSession {
  itineraryOptions: ItineraryOption[];
  /** The flight that the airline proposes; it is among the options too. */
  bestMatchItinerary?: ItineraryOption;
}

const flights = aList(
  aRecord({
    segmentCode: aText,
    departureAirport: aText,
    departureDateTime: aTime,
    arrivalAirport: aText,
    arrivalDateTime: aTime,
  }),
);

/** One leg in place of a disrupted one, or a whole new trip; nobody can take either without its fare. */
const anOption = aRecordWithAny(
  {
    segments: aRecord({ segment: flights }),
    itinerary: aRecord({ legs: aList(aRecord({ segments: flights })) }),
  },
  { fares: aRecord({ family: aList(aRecord({ fareId: aText })).min(1) }) },
);

export const fetchSearchFlight = service<ExchangeStep & { search: SearchBody }, AlternativeFlights>({
  name: 'searchFlightIrops',
  family: 'IROPS',
  method: 'POST',
  path: 'rest/sc/search/flight',
  headers: (step) => exchangeHeaders(step),
  body: ({ search }) => search,
  // A best one that can't be shown is no "no flights".
  expects: aRecordWhere(
    ({ bestMatchItinerary: best, itineraryOptions: others }) =>
      anOption.isValidSync(best) ||
      recordsOf(others).length > 0 ||
      (Object.keys(best ?? {}).length === 0 && others !== undefined),
    { itineraryOptions: someOf(anOption), bestMatchItinerary: maybe(anOption) },
  ),
  answer: withSession,
  event: { ...exchangeEvent, response: (answer) => optionCount(answer) },
});

/** Monitoring learns how many options were found: the flights themselves would fill the event. */
const optionCount = (answer: unknown) => {
  const options = (answer as Partial<AlternativeFlights> | undefined)?.itineraryOptions;
  return Array.isArray(options) ? { itineraryOptions: options.length } : answer;
};
