/*
 * Renders leg cards inside `TripScreen` and checks the texts a traveller reads, from the
 * reservation data through `useFlightDetail` to the screen. The table of cases opens trips without
 * storing them first, while the later tests put a built record into the query cache before
 * `openTrip`. That cache is shared by the tests, so each starts by clearing it and starting the
 * backend.
 */
import '@/app/store/store';
import { startBackend } from '@backend/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { queryClient } from '@/core/cache/queryClient';
import { reservationKey } from '../data/reservationCache';
import { useFlightDetail } from '../data/useFlightDetail';
import { buildReservation } from '../model/fixtures';
import type { ReservationRecord } from '../model/record';
import { FareFamilyIconText } from './fare-family/FareFamilyIconText';
import { ReravoZozComponent } from './ReravoZozComponent';
import { AnimatedProvider } from './round-trip/AnimatedProvider';
import { RoundTrip } from './round-trip/RoundTrip';
import { openTrip, TripScreen } from './testing';

beforeEach(() => {
  // Two tests store RTOK01, and what one leaves behind would otherwise be on show in the next.
  queryClient.clear();
  startBackend();
});

function Legs() {
  const { flightDetailLegs } = useFlightDetail();
  return flightDetailLegs().legCollectionInfo.map((entry, index) => (
    <ReravoZozComponent key={entry.legCode} legInfo={entry} indexOfLeg={index}>
      <FareFamilyIconText fareFamily={entry.leg.fareFamily} segments={entry.leg.segments} />
    </ReravoZozComponent>
  ));
}

// A plain string has to match a whole text, a pattern only part of it. The delayed rows list both
// times: 12:40 plus 45 minutes gives 13:25, and 10:00 gives 10:45.
test.each<[string, (string | RegExp)[]]>([
  ['CKIN02', ['Scheduled', '10:00', /Nonstop/, 'ZQ 47 · Terminal 2']],
  ['DELX13', ['Delayed 45 min', '13:25', '12:40']],
  ['DELY05', ['Delayed 45 min', '10:45', '10:00', 'This flight has a new schedule']],
  ['CANC04', ['Canceled', 'ZQ 175']],
  ['STBY11', ['Standby: you fly if there is a free seat', 'Change planes', '2 h 25 min in MEX']],
  ['HIDD08', [/1 stop/, 'Stay on board', '45 min in HMO']],
  ['BROK14', ['We couldn’t load this information']],
])('the card of %s says what there is to know', async (code, texts) => {
  openTrip(code);
  render(<Legs />, { wrapper: TripScreen });
  for (const text of texts) await screen.findByText(text);
});

/**
 * The key comes from the record's own code and last name, so storing a changed copy replaces the
 * earlier one and reaches components already on screen.
 */
const store = (record: ReservationRecord) =>
  queryClient.setQueryData(reservationKey({ pnr: record.reservationCode, lastName: record.lastName }), {
    ...record,
    lastUpdated: new Date().toISOString(),
  });

function Tabs() {
  const { flightDetailLegs } = useFlightDetail();
  const { legCollectionInfo } = flightDetailLegs();
  return (
    <AnimatedProvider>
      <RoundTrip legInfo={legCollectionInfo} />
    </AnimatedProvider>
  );
}

test('a round trip shows the chosen leg, and the new flight after a rebooking', async () => {
  const record = buildReservation('RTOK01');
  store(record);
  openTrip('RTOK01');
  render(<Tabs />, { wrapper: TripScreen });
  await screen.findByText('08:35');
  fireEvent.press(screen.getByRole('tab', { name: 'Return' }));
  screen.getByText('13:10');

  // The check also narrows both legs for the compiler, since a destructured element may be
  // undefined.
  const [out, back] = record.bookedLegCollection;
  if (!out || !back) throw new Error('RTOK01 has two legs');
  // Only the first flight back moves, from 13:10 to 09:55. If the fixture's time were another,
  // `replace` would change nothing and the last search would fail.
  const segments = back.segments.map((segment, index) =>
    index === 0
      ? { ...segment, departureDateTime: segment.departureDateTime.replace('13:10', '09:55') }
      : segment,
  );
  // Nothing is pressed after this, so finding 09:55 also shows that the return tab stays chosen
  // when the trip is replaced.
  await act(async () => store({ ...record, bookedLegCollection: [out, { ...back, segments }] }));
  await screen.findByText('09:55');
});

test('the fares of a leg are explained one after the other', async () => {
  store(buildReservation('RTOK01'));
  openTrip('RTOK01');
  render(<Legs />, { wrapper: TripScreen });
  fireEvent.press(await screen.findByText('Several fares'));
  await screen.findByRole('heading', { name: 'Classic' });
  fireEvent.press(screen.getByLabelText('Previous fare'));
  fireEvent.press(screen.getByLabelText('Next fare'));
  fireEvent.press(screen.getByLabelText('Next fare'));
  await screen.findByRole('heading', { name: 'Summit' });
  fireEvent.press(screen.getByText('Close'));
  // `queryByRole` gives null for a missing heading, where `getByRole` would throw before the
  // expectation.
  expect(screen.queryByRole('heading', { name: 'Summit' })).toBeNull();
});
