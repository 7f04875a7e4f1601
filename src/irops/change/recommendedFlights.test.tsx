/*
 * Checks that going back to the flights of an exchange tells the traveller when the reservation
 * has been changed elsewhere, rather than showing an empty list or offering another try. The trip
 * is loaded and searched first, then changed on the backend only, so the app still holds the old
 * leg codes when it returns.
 */
import { changeReservation } from '@backend/reservations/reservations';
import { act, screen } from '@testing-library/react-native';
import { backend } from '@/testing/backend';
import { WithStorefront } from '@/testing/payments';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { startExchange, updateExchange } from '../exchange/session';
import { RecommendedFlights } from './RecommendedFlights';
import { useReturnToFlights } from './useReturnToFlights';

/**
 * Filled by Flights on each render, because a hook can run only inside a component while the test
 * has to call its result from outside.
 */
let returnToFlights = (): void => undefined;

function Flights() {
  returnToFlights = useReturnToFlights();
  return (
    <WithStorefront>
      <RecommendedFlights />
    </WithStorefront>
  );
}

// The first case renames the leg at place 0 alone, the second each leg.
test.each([
  ['one way', (place: number) => place === 0],
  ['both ways', () => true],
])('whose exchange has ended, as another phone has changed %s, hears of that', async (_what, isChanged) => {
  const trip = await addTrip('VOLU17');
  openTrip('VOLU17');
  const flightsInfo = trip.legCollection.map((leg) => ({
    departure: leg.getFirstSegment()?.departureAirport ?? '',
    arrival: leg.getLastSegment()?.arrivalAirport ?? '',
    departureDate: leg.getFirstSegment()?.departureDateTime ?? '',
  }));
  act(() => {
    startExchange(trip, 'voluntary');
    updateExchange({ searched: { flightsInfo, legCodes: trip.getAllLegCodes() } });
  });
  renderScreen(<Flights />, { route: 'ANCILLARIES_STACK' });
  await screen.findByText('Choose your new flight');
  // Has to come after the list is on screen: the search was made with the old codes, and the
  // backend now answers for codes that end in _NEW.
  changeReservation('VOLU17', backend.world, (record) => ({
    ...record,
    bookedLegCollection: record.bookedLegCollection.map((leg, place) =>
      isChanged(place) ? { ...leg, legCode: `${leg.legCode}_NEW` } : leg,
    ),
  }));
  act(() => returnToFlights());
  await screen.findByText(/^Your trip has changed in the meantime/);
  expect(screen.queryByText(/No flights match|Try again/)).toBeNull();
});
