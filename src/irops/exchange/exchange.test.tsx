import type { FixtureCode } from '@backend/fixtures/trips';
import { exchangeRules } from '@backend/irops/exchange';
import { charges } from '@backend/payments/charge';
import { act, waitFor } from '@testing-library/react-native';
import { readReservation } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { backend } from '@/testing/backend';
import { renderAppHook } from '@/testing/render';
import { addTrip } from '@/testing/trips';
import { useExchangeOutcome } from './exchangeOutcome';
import { SearchFlightTransform } from './searchFlightTransform';
import { readExchange, startExchange } from './session';
import { useCompleteExchange } from './useCompleteExchange';
import { useSearchFlightIrops } from './useSearchFlightIrops';
import { useSelectFlightViewModel } from './useSelectFlightViewModel';

const held = (pnr: string) => new FlightDetail(readReservation({ lastName: 'GARCIA', pnr }));

/** The whole of an exchange, as the screens drive it. */
async function rebook(code: FixtureCode) {
  await addTrip(code);
  const onOutcome = jest.fn();
  const { result } = renderAppHook(
    () => ({
      search: useSearchFlightIrops(),
      select: useSelectFlightViewModel(),
      complete: useCompleteExchange(onOutcome),
      outcome: useExchangeOutcome(),
    }),
    {},
  );
  const flight = held(code);
  act(() => startExchange(flight, 'involuntary', true));
  const segment = flight.getFirstLeg()?.segments[0];
  await act(async () => {
    await result.current.search.refetchWithUpdatedBody({
      segmentCode: segment?.segmentCode ?? '',
      departureDate: segment?.departureDateTime.slice(0, 10) ?? '',
    });
  });
  return { flight, onOutcome, result };
}

test('a', async () => {
  const { flight, onOutcome, result } = await rebook('CANC29');
  backend.world.of(exchangeRules).strictPair = true;
  const { searchFlight } = result.current.search;
  console.log(searchFlight.itineraryOptions.length, searchFlight.bestMatchItinerary?.fares);
  const [entry] = SearchFlightTransform.getAllFlight(
    Date.now(),
    searchFlight.bestMatchItinerary && [searchFlight.bestMatchItinerary],
  );
  await act(async () => {
    expect(await result.current.select.selectFlight(entry?.leg ?? {})).toBe(true);
  });
  await act(async () => {
    await result.current.complete.completeExchange();
  });
  await waitFor(() => expect(onOutcome).toHaveBeenCalled());
  console.log(JSON.stringify(onOutcome.mock.calls, null, 1));
  const after = held('CANC29');
  console.log(
    after.getAllLegCodes(),
    flight.getAllLegCodes(),
    JSON.stringify(after.passengers2.map((p) => [p.seats, p.ancillaries])),
    after.remarks,
  );
  console.log(backend.world.of(charges), readExchange().id);
});
