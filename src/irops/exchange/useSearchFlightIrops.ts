import { CancelledError, useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { useAppSelector } from '@/core/store/hooks';
import { readReservation } from '@/reservation/data/reservationCache';
import { lastTripFrom } from '@/reservation/data/tripFrom';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { LegUIModel } from '@/reservation/model/LegUIModel';
import { fitIn } from '../rules/room';
import { affectedLegsOf } from './affectedLegs';
import type { AlternativeFlights, FlightSearch } from './fetchSearchFlight';
import { fetchSearchFlight } from './fetchSearchFlight';
import { getFreshCabins } from './freshCabins';
import type { ExchangeFare, ItineraryOption } from './itineraryOption';
import { ItineraryOptionClass } from './itineraryOption';
import { openExchange } from './openExchange';
import { readExchange, searchFlightIropsKey, takeUp, updateExchange } from './session';

/** Whether the fare is for just these flights: with one that holds a further flight, that would be booked as well. */
function isMadeOf({ segmentCodes = {} }: ExchangeFare, codes: readonly string[]): boolean {
  const own = Object.keys(segmentCodes);
  return own.length > 0 && own.length === codes.length && own.every((code) => codes.includes(code));
}

/** What a search has found, with the names of its fares. */
export function searchFlightOf({
  bestMatchItinerary,
  itineraryOptions = [],
}: Partial<AlternativeFlights> = {}) {
  const options = itineraryOptions.map((option) => new ItineraryOptionClass(option));
  const proposed = bestMatchItinerary && new ItineraryOptionClass(bestMatchItinerary);
  return {
    itineraryOptions: options,
    /** The flight that the airline proposes. */
    bestMatchItinerary: proposed,
    /** The id by which the alternative with just these flights is taken; undefined when none was found. */
    getFareIdBySegmentsCode: (codes: readonly string[]): string | undefined =>
      [...options, proposed]
        .flatMap((option) => option?.fares.family ?? [])
        .find((fare) => isMadeOf(fare, codes))?.fareId,
  };
}

const newLegsOf = ({ itinerary, segments }: ItineraryOption): LegUIModel[] =>
  (itinerary?.legs ?? [{ segments: segments?.segment }]).map((leg) => new LegUIModel(leg));

async function find(searched: FlightSearch): Promise<AlternativeFlights> {
  await openExchange();
  const exchange = readExchange();
  const { lastName, reservationCode: pnr } = exchange;
  const trip = lastTripFrom(readReservation({ lastName, pnr }));
  const answer = await fetchSearchFlight({ exchange, search: await completed(searched, trip) });
  takeUp(exchange, answer);

  const now = Date.now();
  const changed = affectedLegsOf(now, trip, { searched });
  const isOffered = (option: ItineraryOption): boolean => fitIn(now, trip, changed, newLegsOf(option));
  const { bestMatchItinerary: best, itineraryOptions } = answer;
  return {
    ...answer,
    itineraryOptions: itineraryOptions.filter(isOffered),
    bestMatchItinerary: best && isOffered(best) ? best : undefined,
  };
}

/** The service also wants to know under which names the cabins of the changed legs are sold. */
async function completed(searched: FlightSearch, currentFlight: FlightDetail) {
  if ('segmentCode' in searched) return searched;
  // Flights are found without the cabins' names, too.
  const cabins = getFreshCabins({ currentFlight, flightsInfo: searched.flightsInfo }).catch(() => undefined);
  return { ...searched, cabins: await cabins };
}

const searchQuery = (reservationCode: string) => ({
  queryKey: searchFlightIropsKey(reservationCode),
  queryFn: () => {
    const { searched } = readExchange();
    if (!searched) throw new Error('Nothing was searched for');
    return find(searched);
  },
});

/** Searches for what the exchange names now, in place of a search that is under way. */
export async function searchExchangeAgain(): Promise<AlternativeFlights> {
  const query = searchQuery(readExchange().reservationCode);
  await queryClient.cancelQueries({ queryKey: query.queryKey });
  return queryClient.fetchQuery(query);
}

/** Other flights for the exchange in progress. There is one search at a time, which all screens read. */
export function useSearchFlightIrops() {
  const { reservationCode, searched } = useAppSelector((state) => state.reserveFlow.currentIropsPnr);
  const { data, isError, isFetching, isSuccess } = useQuery({
    ...searchQuery(reservationCode),
    enabled: searched !== undefined,
    staleTime: LIFETIMES.untilTheAppCloses,
  });

  const settle = (search: Promise<AlternativeFlights>) =>
    search.then(
      (found) => ({ isError: false, data: found }),
      // A search that was given up for another has not failed: the other one tells how it ended.
      (failure) => ({ isError: !(failure instanceof CancelledError), data: undefined }),
    );
  return {
    searchFlight: searchFlightOf(data),
    isError,
    isFetching,
    isSuccess,
    /** Searches again for the same. */
    refetch: () => settle(searchExchangeAgain()),
    /** Searches for something else; a flight that was selected before is given up. Opens the exchange where need be. */
    refetchWithUpdatedBody: (search: FlightSearch) => {
      updateExchange({
        searched: search,
        fareId: undefined,
        selectedAlternativeFlight: undefined,
        selectedAlternativeLeg: undefined,
        selectedSeats: [],
      });
      return settle(searchExchangeAgain());
    },
  };
}
