/*
 * Checks what the summary of a chosen change tells: who flies and with which seats, which way is
 * new, and which flight keeps a better fare. Each test loads a trip, starts an exchange and puts
 * the chosen fare and flights into it directly, without a search. The answer to selectFlight is
 * queued before rendering, because the summary asks for it as soon as it mounts.
 */
import { eachSegment } from '@backend/fixtures/parts';
import { changeReservation } from '@backend/reservations/reservations';
import { act, screen } from '@testing-library/react-native';
import { LegUIModel } from '@/reservation/model/LegUIModel';
import { backend } from '@/testing/backend';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { flightOfLegs } from '../exchange/chosenFlight';
import { startExchange, updateExchange } from '../exchange/session';
import { FlightSummaryVoluntaryChanges } from './FlightSummaryVoluntaryChanges';

test('a change by choice is summed up with those who fly, and with the seats that they want again', async () => {
  const trip = await addTrip('CKIN02');
  openTrip('CKIN02');
  const { legCollection } = trip;
  backend.next('selectFlight', { body: { status: 'success' } });
  // The booked legs themselves serve as the chosen flights here, as this test looks only at
  // passengers and seats.
  act(() => {
    startExchange(trip, 'voluntary');
    updateExchange({
      fareId: 'F1',
      searched: { flightsInfo: [], legCodes: trip.getAllLegCodes() },
      selectedAlternativeFlight: flightOfLegs(legCollection),
    });
  });
  renderScreen(<FlightSummaryVoluntaryChanges />);
  expect(await screen.findByText(trip.passengers2[0]?.getDisplayName() ?? '')).toBeOnTheScreen();
  expect(screen.getAllByText(/^Keeps seat/)).not.toHaveLength(0);
});

test('whoever changes only the return sees the new return', async () => {
  const trip = await addTrip('RTOK01');
  openTrip('RTOK01');
  const [out, back] = trip.legCollection;
  // Keeps the day and replaces the time: the first 11 characters of "2027-05-10T18:30:00" are
  // "2027-05-10T", which gives "2027-05-10T05:05:00".
  const newBack = new LegUIModel({
    ...back,
    segments: (back?.segments ?? []).map((segment) => ({
      ...segment,
      departureDateTime: `${segment.departureDateTime.slice(0, 11)}05:05:00`,
    })),
  });
  backend.next('selectFlight', { body: { status: 'success' } });
  act(() => {
    startExchange(trip, 'voluntary');
    // The way out is the booked leg unchanged, so the first leg with a new departure is at place 1
    // and the Return tab opens.
    updateExchange({
      fareId: 'F1',
      searched: { flightsInfo: [], legCodes: trip.getAllLegCodes() },
      selectedAlternativeFlight: flightOfLegs(out ? [out, newBack] : []),
    });
  });
  renderScreen(<FlightSummaryVoluntaryChanges />);
  expect(await screen.findByRole('tab', { name: 'Return', selected: true })).toBeOnTheScreen();
  expect(screen.getByText(/05:05/)).toBeOnTheScreen();
});

test('an upgrade of one flight is said to come along, beside the fare of the others', async () => {
  // Done before addTrip, so that the loaded trip already has the upgrade. Only segments that leave
  // from MTY get the fare; the empty object leaves the others as they are.
  changeReservation('SEAT24', backend.world, (record) => ({
    ...record,
    bookedLegCollection: eachSegment(record.bookedLegCollection, ({ departureAirport }) =>
      departureAirport === 'MTY' ? { fareFamily: 'SUMMIT' } : {},
    ),
  }));
  const trip = await addTrip('SEAT24');
  openTrip('SEAT24');
  backend.next('selectFlight', { body: { status: 'success' } });
  act(() => {
    startExchange(trip, 'voluntary');
    updateExchange({
      fareFamily: 'CLASSIC',
      fareId: 'F1',
      searched: { flightsInfo: [], legCodes: trip.getAllLegCodes() },
      selectedAlternativeFlight: flightOfLegs(trip.legCollection),
    });
  });
  renderScreen(<FlightSummaryVoluntaryChanges />);
  // The chosen fare is CLASSIC while the flight from MTY is booked in SUMMIT, so the sentence
  // names that flight.
  expect(await screen.findByText(/you keep Summit on MTY – MEX$/)).toBeOnTheScreen();
  // With SUMMIT for the whole trip, that flight no longer differs from the others and the sentence
  // has to go.
  act(() => updateExchange({ fareFamily: 'SUMMIT' }));
  expect(screen.queryByText(/you keep Summit/)).toBeNull();
});
