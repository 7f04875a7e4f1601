/*
 * Helpers that take a test through an exchange with the app's own session and hooks, up to a
 * chosen flight. The trip must be in the cache first, because `heldTrip` reads it from there.
 */
import type { FixtureCode } from '@backend/fixtures/trips';
import { act } from '@testing-library/react-native';
import { readReservation } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { renderAppHook } from '@/testing/render';
import { addTrip } from '@/testing/trips';
import { SearchFlightTransform } from './exchange/searchFlightTransform';
import { startExchange } from './exchange/session';
import { useSearchFlightIrops } from './exchange/useSearchFlightIrops';
import { useSelectFlightViewModel } from './exchange/useSelectFlightViewModel';

/** A trip as the app holds it now. */
export const heldTrip = (pnr: string): FlightDetail =>
  new FlightDetail(readReservation({ lastName: 'GARCIA', pnr }));

/** Brings a test to the summary of the flight that the airline proposes in place of a disrupted one, or of one with a stop. */
export async function selectProposal(code: FixtureCode, hasStop = false): Promise<FlightDetail> {
  await addTrip(code);
  const trip = heldTrip(code);
  const segments = trip.getFirstLeg()?.segments ?? [];
  // Looks for the cancelled flight of the first leg and falls back on the leg's first flight.
  const segment = segments.find((each) => each.isCancelled()) ?? segments[0];
  act(() => startExchange(trip, 'involuntary', true));
  const { result } = renderAppHook(() => ({
    search: useSearchFlightIrops(),
    select: useSelectFlightViewModel(),
  }));
  // The first ten characters of the departure time are its day.
  await act(() =>
    result.current.search.refetchWithUpdatedBody({
      segmentCode: segment?.segmentCode ?? '',
      departureDate: segment?.departureDateTime.slice(0, 10) ?? '',
    }),
  );
  // Read only after the search has settled, since `result.current` changes with each render.
  const { bestMatchItinerary, itineraryOptions } = result.current.search.searchFlight;
  // Two flights in one itinerary make one stop.
  const proposed = hasStop
    ? itineraryOptions.find(({ segments }) => segments?.segment?.length === 2)
    : bestMatchItinerary;
  const [proposal] = SearchFlightTransform.getAllFlight(Date.now(), proposed && [proposed]);
  await act(() => result.current.select.selectFlight(proposal?.leg ?? {}));
  return trip;
}
