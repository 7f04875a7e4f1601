/*
 * Renders the card of a leg, and parts of it, and checks what the traveller can read there. The
 * first tests open a trip by its code and wait for its texts; their data comes from the testing
 * backend, changed beforehand where a case needs it, or from a record written straight into the
 * query cache. The last ones render a single component inside ThemeScope with props of their own,
 * so they need neither a trip nor waiting.
 */
import { changeTrip } from '@backend/control';
import { buildReservation } from '@backend/fixtures/trips';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { queryClient } from '@/core/cache/queryClient';
import { provideModalContents } from '@/core/navigation/modalContents';
import { getStore } from '@/core/store/access';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { backend } from '@/testing/backend';
import { renderScreen } from '@/testing/render';
import { openTrip } from '@/testing/trips';
import { reservationKey } from '../data/reservationCache';
import { useFlightDetail } from '../data/useFlightDetail';
import { FlightDetail } from '../model/FlightDetail';
import type { ReservationRecord } from '../model/record';
import { FareFamilyIconText } from './fare-family/FareFamilyIconText';
import { SegmentLayover } from './flight/SegmentLayover';
import { LegNotes } from './LegNotes';
import { ReravoZozComponent } from './ReravoZozComponent';
import { AnimatedProvider } from './round-trip/AnimatedProvider';
import { RoundTrip } from './round-trip/RoundTrip';
import { Tabs } from './round-trip/Tabs';

/**
 * The clock is read at each render, so statuses and boarding places are judged by the moment of
 * that render.
 */
function Legs() {
  const { flightDetailLegs } = useFlightDetail();
  return flightDetailLegs(Date.now()).legCollectionInfo.map((entry, index) => (
    <ReravoZozComponent key={entry.legCode} legInfo={entry} indexOfLeg={index}>
      <FareFamilyIconText fareFamily={entry.leg.fareFamily} segments={entry.leg.segments} />
    </ReravoZozComponent>
  ));
}

// A string must equal the whole text of an element, while a pattern may match a part of it. A text
// found twice fails as well, so each one stands on the card exactly once. In DELX13 the booked
// 12:40 and 45 minutes make 13:25, and both times have to be there.
test.each<[string, (string | RegExp)[]]>([
  ['CKIN02', [/Scheduled|On time/, '10:00', /Nonstop/, 'ZQ 47 · Terminal 2']],
  ['DELX13', ['Delayed 45 min', '13:25', '12:40']],
  ['DELY05', ['Delayed 45 min', '10:45', '10:00', 'This flight has a new schedule']],
  ['CANC04', ['Canceled', 'ZQ 175']],
  ['STBY11', ['Standby: you’ll fly if a seat is available', 'Change planes', '2 h 25 min in MEX']],
  ['HIDD08', [/1 stop/, 'Stay on board', '45 min in HMO']],
  ['BROK14', ['We couldn’t load this information']],
])('the card of %s says what there is to know', async (code, texts) => {
  openTrip(code);
  renderScreen(<Legs />);
  for (const text of texts) await screen.findByText(text);
});

test('a leg without its second flight is canceled, but the way to the first one stays', async () => {
  // Flights count from 1 here, so this is segments[1] below. The change comes before the render,
  // so the card is built from the cancelled flight.
  changeTrip({ code: 'STBY11', flight: 2, isCancelled: true }, backend.world);
  openTrip('STBY11');
  renderScreen(<Legs />);
  await screen.findByText('Canceled');
  screen.getByText('ZQ 235, ZQ 686 · Terminal 1');
  // A style may be a nested list, so it is flattened before the decoration is read.
  const isStruck = (time: string) =>
    StyleSheet.flatten(screen.getByText(time).props.style).textDecorationLine === 'line-through';
  // An hour later in summer, when only the clocks of the USA change.
  const arrival = buildReservation('STBY11').bookedLegCollection[0]?.segments[1]?.arrivalDateTime ?? '';
  // Characters 11 to 15 are the clock: "2030-01-02T14:05:00" gives "14:05". Only the arrival is
  // struck, since the first flight still leaves at 10:30.
  expect(['10:30', arrival.slice(11, 16)].map(isStruck)).toEqual([false, true]);
});

test('a connecting flight that leaves earlier is told, and not taken for the first one', async () => {
  // A negative delay means 25 minutes earlier. The first flight keeps its time, so the status
  // stays "Scheduled" and a notice alone tells of the connection.
  changeTrip({ code: 'STBY11', flight: 2, delay: -25 }, backend.world);
  openTrip('STBY11');
  renderScreen(<Legs />);
  await screen.findByText('Your connecting flight has a new time');
  screen.getByText('Scheduled');
});

/**
 * Writes a copy with a new time stamp under the key of the record's code and last name. The record
 * itself stays as it was, so a test can build a variant from it and store that over the first.
 */
const store = (record: ReservationRecord) =>
  queryClient.setQueryData(reservationKey({ pnr: record.reservationCode, lastName: record.lastName }), {
    ...record,
    lastUpdated: new Date().toISOString(),
  });

function BothLegs() {
  const { flightDetailLegs } = useFlightDetail();
  const { legCollectionInfo } = flightDetailLegs(Date.now());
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
  renderScreen(<BothLegs />);
  await screen.findByText('08:35');
  fireEvent.press(screen.getByRole('tab', { name: 'Return' }));
  screen.getByText('13:10');

  // The check narrows the types and names the cause if the fixture ever loses a leg.
  const [out, back] = record.bookedLegCollection;
  if (!out || !back) throw new Error('RTOK01 has two legs');
  // Only the first flight of the way back moves. If it no longer left at 13:10, the replacement
  // would change nothing and the wait for 09:55 would fail.
  const segments = back.segments.map((segment, index) =>
    index === 0
      ? { ...segment, departureDateTime: segment.departureDateTime.replace('13:10', '09:55') }
      : segment,
  );
  // Writing to the cache renders the mounted screen again, and act waits for that. No tab is
  // pressed anew, so the return leg has to stay chosen while its times change.
  await act(async () => store({ ...record, bookedLegCollection: [out, { ...back, segments }] }));
  await screen.findByText('09:55');
});

test('the fares of a leg are explained one after the other', async () => {
  store(buildReservation('RTOK01'));
  openTrip('RTOK01');
  renderScreen(<Legs />);
  fireEvent.press(await screen.findByText('Several fares'));
  await screen.findByRole('heading', { name: 'Classic' });
  // Pressed while the first fare is open, to cover that edge: two steps forward must still end at
  // "Summit".
  fireEvent.press(screen.getByLabelText('Previous fare'));
  fireEvent.press(screen.getByLabelText('Next fare'));
  fireEvent.press(screen.getByLabelText('Next fare'));
  await screen.findByRole('heading', { name: 'Summit' });
  fireEvent.press(screen.getByText('Close'));
  // queryByRole gives null where getByRole would throw, which a check for absence needs.
  expect(screen.queryByRole('heading', { name: 'Summit' })).toBeNull();
});

test('the details of a flight that is only offered are read from the exchange in progress', async () => {
  provideModalContents({
    FLIGHT_DETAIL_MODAL: {
      title: 'TH_RERAVOZOZ_FLIGHT_DETAILS',
      // The content of the modal is not wanted here, as the test looks only at the route and its
      // params.
      load: () => Promise.reject(new Error('Not here')),
    },
  });
  openTrip('CKIN02');
  // The offered leg comes from another trip than the open one, so its code can't be found among
  // the legs of CKIN02.
  const [leg] = new FlightDetail(buildReservation('DELX13')).legCollection;
  if (!leg) throw new Error('DELX13 has a leg');
  const { navigation } = renderScreen(
    <ReravoZozComponent legInfo={{ leg }} disableIropsCurrenFlight isBestMatch />,
  );
  fireEvent.press(await screen.findByText('Details'));
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    type: 'FLIGHT_DETAIL_MODAL',
    legCode: leg.legCode,
    legNumber: undefined,
    disableIropsCurrenFlight: true,
    leg: { legCode: leg.legCode },
  });
  // The leg travels in the params of the route. Looking at its details must not choose it as the
  // alternative in the store.
  const { selectedAlternativeLeg } = getStore().getState().reserveFlow.currentIropsPnr;
  expect(selectedAlternativeLeg).toBeFalsy();
});

// The first row shows that a change of airport hides the change of planes. The second is affected
// but not in the details view, so nothing says so. In the last, the warning takes the place of the
// usual text.
test.each([
  [{ isTransferLeg: true, isSwitchPlane: true }, ['Change airport: GDL to NLU', '2 h layover']],
  [{ isSwitchPlane: true, hasAffectation: true }, ['Change planes', '2 h in GDL']],
  [{ hasAffectation: true, isFromDetailsView: true }, ['Stay on board', 'Connection affected', '2 h in GDL']],
  [
    { hasAffectation: true, warning: 'TH_LEG_CONNECTION_AT_RISK' as const, isFromDetailsView: true },
    ['Stay on board', 'Connection at risk', '2 h in GDL'],
  ],
])('between two flights with %p it says %p', (situation, texts) => {
  render(
    <ThemeScope name="light">
      <SegmentLayover arrivalAirport="GDL" departureAirport="NLU" layoverDuration="2 h" {...situation} />
    </ThemeScope>,
  );
  for (const text of texts) screen.getByText(text);
  // The pattern finds each text that isn't empty, so the count proves that nothing else is said,
  // such as "Connection affected" in the second row.
  expect(screen.getAllByText(/./)).toHaveLength(texts.length);
});

test('who stays on board hears that the plane goes on at another time', () => {
  // The same airport twice and no change of planes make this a stop on board. With isAffected
  // false, isRetimed alone has to bring the notice.
  const stop = { arrivalAirport: 'HMO', departureAirport: 'HMO', minutes: 45, isSwitchPlane: false };
  render(
    <ThemeScope name="light">
      <LegNotes stops={[{ ...stop, isRetimed: true, isAffected: false }]} notices={[]} />
    </ThemeScope>,
  );
  for (const text of ['Your flight continues at a new time', 'Stay on board', '45 min in HMO'])
    screen.getByText(text);
});

test('tabs share the width of the screen only where they are told to', () => {
  // The widths below follow from this window, so it is set before the tabs are rendered.
  Dimensions.set({ window: { width: 400, height: 800, scale: 2, fontScale: 1 } });
  const items = (['TH_TRAVEL_HUB_DEPARTURE', 'TH_TRAVEL_HUB_RETURN', 'TH_TRAVEL_HUB_DETAILS'] as const).map(
    (tabName, index) => ({ tabName, isActive: index === 0 }),
  );
  const tabs = { tabsItems: items, isExpandTabsToFullWidth: true, onPressTab: () => undefined };
  render(
    <ThemeScope name="dark">
      <Tabs {...tabs} />
      <Tabs {...tabs} tabType="sticky" />
      <Tabs {...tabs} tabsItems={[]} testID="none" />
    </ThemeScope>,
  );
  const widths = screen.getAllByRole('tab').map(({ props }) => StyleSheet.flatten(props.style).minWidth);
  // The plain tabs come first and share the 400: three of 118 take 354. The sticky ones stay at
  // 100, although they too are told to expand.
  expect(widths).toEqual([118, 118, 118, 100, 100, 100]);
  // Without items not even the element with the testID is left.
  expect(screen.queryByTestId('none')).toBeNull();
});
