/*
 * Turns the search result of the exchange in progress into lists of alternatives and runs the
 * stored filter over them. The type of the exchange decides which list is filled: trips for a
 * change by choice, single flights for anything else, with the other one empty. It is all worked
 * out anew in each render, from the store, the current flight and the present minute.
 */
import { useMinute } from '@/core/dates/useMinute';
import { useAppSelector } from '@/core/store/hooks';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { affectedLegsOf } from '../exchange/affectedLegs';
import type { TripOption } from '../exchange/searchFlightTransform';
import { SearchFlightTransform } from '../exchange/searchFlightTransform';
import { useSearchFlightIrops } from '../exchange/useSearchFlightIrops';
import { getFilteredFlights, getFilteredFlightsVoluntary } from './alternativeFlights';

/** What the search of the exchange in progress has found, and what the applied filter leaves of it. */
export function useAlternatives() {
  const now = useMinute();
  // Taken from `filter` and not from `temporalFilter`, which holds the choice that the sections
  // are still editing.
  const { filter } = useAppSelector((state) => state.filterIropsSlice);
  const { currentIropsPnr, currentVoluntaryChangeReservation } = useAppSelector((state) => state.reserveFlow);
  const isVoluntaryFlow = currentIropsPnr.exchangeType === 'voluntary';
  const { currentFlight } = useFlightDetail();
  const search = useSearchFlightIrops();
  const { itineraryOptions } = search.searchFlight;

  const trips = isVoluntaryFlow ? SearchFlightTransform.getAllFlightV2(now, itineraryOptions) : [];
  // The second affected leg serves as the way back, and its first departure is the booked time
  // that recommended returns are measured against. Without one, returns with equally few stops go
  // by the shortest time on the way.
  const [, back] = affectedLegsOf(now, currentFlight, currentIropsPnr);
  const flights = isVoluntaryFlow ? [] : SearchFlightTransform.getAllFlight(now, itineraryOptions);
  return {
    search,
    isVoluntaryFlow,
    isRoundTrip: isVoluntaryFlow && currentVoluntaryChangeReservation.typeOfTrip === 'RT',
    /** For a change by choice. */
    trips,
    filteredTrips: getFilteredFlightsVoluntary<TripOption>(
      filter,
      trips,
      back?.segments[0]?.departureDateTime,
    ),
    /** In place of a disrupted flight. */
    flights,
    filteredFlights: getFilteredFlights(filter, flights),
  };
}
