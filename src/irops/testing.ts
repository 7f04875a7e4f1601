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

/** Brings a test to the summary of the flight that the airline proposes in place of a disrupted one. */
export async function selectProposal(code: FixtureCode): Promise<FlightDetail> {
  await addTrip(code);
  const flight = heldTrip(code);
  const [segment] = flight.getFirstLeg()?.segments ?? [];
  act(() => startExchange(flight, 'involuntary', true));
  const { result } = renderAppHook(() => ({
    search: useSearchFlightIrops(),
    select: useSelectFlightViewModel(),
  }));
  await act(() =>
    result.current.search.refetchWithUpdatedBody({
      segmentCode: segment?.segmentCode ?? '',
      departureDate: segment?.departureDateTime.slice(0, 10) ?? '',
    }),
  );
  const { bestMatchItinerary } = result.current.search.searchFlight;
  const [proposal] = SearchFlightTransform.getAllFlight(
    Date.now(),
    bestMatchItinerary && [bestMatchItinerary],
  );
  await act(() => result.current.select.selectFlight(proposal?.leg ?? {}));
  return flight;
}
