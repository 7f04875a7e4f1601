import { buildReservation } from '@backend/fixtures/trips';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getStore } from '@/core/store/access';
import { vendorLog } from '@/platform/vendorLog';
import { getTickets } from '@/reservation/fares/fareFamilyBenefits';
import { useFareFamilyBenefits } from '@/reservation/fares/useFareFamilyBenefits';
import type { PassengerRecord } from '@/reservation/model/record';
import { aTrip, withPassengers } from '@/reservation/model/testing';
import { setSelectedIropsPnr } from '@/reservation/store/reserveFlowSlice';
import { backend } from '@/testing/backend';
import { renderAppHook, renderScreen } from '@/testing/render';
import { openTrip } from '@/testing/trips';
import type { FareOffer } from './fareOffers';
import SelectFareVoluntaryModal from './SelectFareVoluntaryModal';

/**
 * Gives the first passenger the first ticket, the second the second, and so on; passengers beyond
 * the list get an empty ticket.
 */
const withTickets =
  (...tickets: string[]) =>
  ({ ticketInfo }: PassengerRecord, index: number) => ({
    ticketInfo: { ...ticketInfo, eticket: tickets[index] ?? '' },
  });

// The party of the trip: two adults and an infant.
test.each<[string[], string]>([
  [['A', 'C', 'B'], 'A,B'],
  [['A'], 'A,'],
  [[], ','],
])('the tickets %p stand for the party as %p', (tickets, expected) => {
  // The ticket in the middle place, 'C', is left out of the result. The two others keep their
  // places even when empty, so one ticket gives 'A,' and none gives ','.
  expect(getTickets(aTrip('RTOK01', withPassengers(withTickets(...tickets))))).toBe(expected);
});

test('a traveller without a ticket has "No tickets"', () => {
  // Unlike the party above, whose missing tickets leave a bare comma, this trip gets words in
  // place of an empty string.
  expect(getTickets(aTrip('CKIN02', withPassengers(withTickets())))).toBe('No tickets');
});

test('another fare’s benefits never take the place of the leg’s own', async () => {
  openTrip('CKIN02');
  const initialProps = {
    automaticFetch: true,
    legCode: buildReservation('CKIN02').bookedLegCollection[0]?.legCode,
  };
  const { result } = renderAppHook(useFareFamilyBenefits, { initialProps });
  await waitFor(() => expect(result.current.data?.checkedBags.quantity).toBe(1));
  await act(async () => {
    await result.current.refetchWithUpdatedBody('SUMMIT');
  });
  // The hook that asked for SUMMIT shows its 2 bags, while a hook rendered afresh below is back at
  // the leg's own 1.
  expect(result.current.data?.checkedBags.quantity).toBe(2);

  const other = renderAppHook(useFareFamilyBenefits, { initialProps });
  await waitFor(() => expect(other.result.current.data?.checkedBags.quantity).toBe(1));
  // Three reads but two requests: the second hook gets the CLASSIC answer without asking the
  // backend again.
  const asked = backend.calls('fareBenefits').map(({ headers }) => [headers.farefamily, headers.isstandby]);
  expect(asked).toEqual([
    ['CLASSIC', 'false'],
    ['SUMMIT', 'false'],
  ]);
  // Only the first two arguments of the event are compared, and the test waits for them because
  // the event need not be there yet.
  await waitFor(() =>
    expect(
      vendorLog.of('monitoring', 'recordCustomEvent').map(({ args }) => args.slice(0, 2)),
    ).toContainEqual(['mobileRequestEvents{flow}', 'fareFamilyBenefits{flow}App']),
  );
});

/**
 * The fee is fixed at 500 and the difference follows from the total: 8900.5 gives a newFlightTotal
 * of 8400.5.
 */
const offer = (brandId: string, fareFamily: string, total: number): FareOffer => ({
  brandId,
  fareFamily,
  fareId: `${brandId}-1`,
  currencyCode: 'MXN',
  charges: { changeFee: 500, newFlightTotal: total - 500, flightChangesTotal: total },
});

test('a traveller who changes a trip sees what each fare includes and costs, and takes one', async () => {
  const { currentIropsPnr } = getStore().getState().reserveFlow;
  openTrip('CKIN02');
  getStore().dispatch(
    setSelectedIropsPnr({
      ...currentIropsPnr,
      selectedAlternativeFlightDeparture: buildReservation('DELX13'),
      // The app has no words for the first of these fares.
      fareOptions: {
        family: [offer('BG', 'BASIC', 500), offer('SL', 'CLASSIC', 950), offer('PN', 'SUMMIT', 8900.5)],
      },
    }),
  );
  const { navigation } = renderScreen(<SelectFareVoluntaryModal />, { params: { typeOfTrip: 'OW' } });
  screen.getByText('ZQ 53');
  await screen.findByText('Your current fare');
  // Three offers but two prices: BASIC has no title and so no card, and a closed card shows its
  // total alone.
  expect(screen.getAllByText(/MXN/)).toHaveLength(2);

  // Must come before the press, since opening the card sends the request that is to fail.
  backend.next('fareBenefits', { status: 500 });
  fireEvent.press(screen.getByText('Summit Classic'));
  await screen.findByText('We couldn’t load this information.');
  // A card that is closed and opened again asks again.
  fireEvent.press(screen.getByText('Summit Classic'));
  // A card reports the press that closes it as well, so the new request began with the press
  // before; this one opens the card to show the answer.
  fireEvent.press(screen.getByText('Summit Classic'));
  await screen.findByText('2 checked bags, up to 32 kg each');
  // The difference between the fares, 8900.50 less the fee of 500, on its own line in the open
  // card.
  screen.getByText('$8,400.50 MXN');

  fireEvent.press(screen.getByText('Choose Summit Classic'));
  expect(getStore().getState().reserveFlow.currentIropsPnr).toMatchObject({
    fareFamily: 'SUMMIT',
    fareId: 'PN-1',
  });
  // The summary is named deep inside nested params, so the whole navigation state is searched as
  // text.
  await waitFor(() =>
    expect(JSON.stringify(navigation.getRootState())).toMatch(/FLIGHT_SUMMARY_VOLUNTARY_CHANGES/),
  );
});
