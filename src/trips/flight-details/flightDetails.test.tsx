/*
 * Tests the details of flights against a simulated backend: booked legs, alternatives in an
 * exchange, amenities, flights on offer, fare rules and seat maps. A test usually prepares the
 * backend or the store first, then renders, then waits for texts, because the answers arrive
 * later. Faults are set with backend.next for coming answers, or with strike and mend from
 * underEachFault. Where something must be absent, the test first waits for a sign that the screen
 * or the request has got far enough, as an absence checked too early would prove nothing.
 */
import { changeTrip } from '@backend/control';
import { buildReservation } from '@backend/fixtures/trips';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import FareRules from '@/booking/fare-rules/FareRules';
import { CustomMdodalFlightDetails } from '@/booking/flight-details/CustomMdodalFlightDetails';
import { useBrandedFareModalController } from '@/booking/flight-details/useBrandedFareModalController';
import { useModalFlightDetailsController } from '@/booking/flight-details/useModalFlightDetailsController';
import { selectBooking } from '@/booking/testing';
import { queryClient } from '@/core/cache/queryClient';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { translate } from '@/core/copy/translate';
import { getStore } from '@/core/store/access';
import { SearchFlightTransform } from '@/irops/exchange/searchFlightTransform';
import { startExchange } from '@/irops/exchange/session';
import { useSearchFlightIrops } from '@/irops/exchange/useSearchFlightIrops';
import { getAircraftType } from '@/reservation/flight-details/aircraft';
import { Amenities } from '@/reservation/flight-details/amenities/Amenities';
import type { FlightDetailModalParams } from '@/reservation/flight-details/flightDetailModal';
import SeatMapInfoModalWithErrorBoundary from '@/reservation/flight-details/seat-map-info/SeatMapInfoModalWithErrorBoundary';
import { useImageCached } from '@/reservation/flight-details/seat-map-info/useImageCached';
import type { LegInput } from '@/reservation/model/LegUIModel';
import type { SegmentInput } from '@/reservation/model/SegmentUIModel';
import { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import { setSelectedIropsPnr } from '@/reservation/store/reserveFlowSlice';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { renderAppHook, renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import FlightDetailModal from './trip/FlightDetailModal';

/**
 * Stands in for a screen that is navigated to and prints its route parameters as JSON, so that a
 * test can find them as text.
 */
const Params = ({ route }: { route: { params: object } }) => <Text>{JSON.stringify(route.params)}</Text>;

/**
 * The code of a leg as the fixture has it, counted from 0; a leg that does not exist gives an
 * empty string.
 */
const legCodeOf = (code: Parameters<typeof buildReservation>[0], leg = 0): string =>
  buildReservation(code).bookedLegCollection[leg]?.legCode ?? '';

// The delay moves the departure from 10:00 to 10:45, and both times must be on the screen.
// 'Departure' is the title that the header gives to leg number 1.
test('the details of a leg show where to be, and what has become of the flight', async () => {
  changeTrip({ code: 'CKIN02', delay: 45, gate: '52' }, backend.world);
  openTrip('CKIN02');
  renderScreen(<FlightDetailModal legCode={legCodeOf('CKIN02')} legNumber={1} />);
  for (const text of ['Departure', 'Delayed 45 min', '10:45', '10:00', 'Gate 52', 'Terminal 2', 'Classic']) {
    // The first screen of a run also waits for its code to be compiled.
    await screen.findByText(text, {}, { timeout: 5000 });
  }
});

test('an alternative is read from the exchange, also where the trip has the same leg', async () => {
  changeTrip({ code: 'CKIN02', delay: 45 }, backend.world);
  openTrip('CKIN02');
  const { currentIropsPnr } = getStore().getState().reserveFlow;
  const selectedAlternativeLeg = buildReservation('CKIN02');
  // The chosen leg is a fresh build of the fixture without the delay, while the open trip has the
  // same leg 45 minutes late. Only the source that is read decides which of the two is shown.
  getStore().dispatch(setSelectedIropsPnr({ ...currentIropsPnr, selectedAlternativeLeg }));
  renderScreen(<FlightDetailModal legCode="" disableIropsCurrenFlight />);
  await screen.findByText('10:00');
  // Lets pending updates finish, so that a delay which arrives late would be on the screen before
  // its absence is checked.
  await act(async () => undefined);
  expect(screen.queryByText('Delayed 45 min')).toBeNull();
});

// Taking an alternative

/** One of the flights that are found in place of the cancelled one of CANC04. */
async function showAlternative(params: Partial<FlightDetailModalParams>): Promise<LegInput> {
  await addTrip('CANC04');
  const trip = buildReservation('CANC04');
  const [segment] = trip.bookedLegCollection[0]?.segments ?? [];
  act(() => startExchange(trip, 'involuntary', true));
  const { result } = renderAppHook(useSearchFlightIrops);
  // The search has to be awaited here, because the next lines read the flights it found from the
  // hook's result.
  await act(() =>
    result.current.refetchWithUpdatedBody({
      segmentCode: segment?.segmentCode ?? '',
      departureDate: segment?.departureDateTime ?? '',
    }),
  );
  const { itineraryOptions } = result.current.searchFlight;
  // Takes the first flight found. If there is none, an empty leg is rendered, and the tests that
  // look for its details or its button fail there.
  const leg = SearchFlightTransform.getAllFlight(Date.now(), itineraryOptions)[0]?.leg ?? {};
  // IropsView is replaced by Params, so a text with 'FlightSummary' in it tells that the selection
  // has led on to the next screen. The given params come last and can override the leg.
  renderScreen(<FlightDetailModal legCode="" leg={leg} {...params} />, { screens: { IropsView: Params } });
  return leg;
}

/**
 * The modal shows its footer with the button only if both flags are set; either one alone leaves
 * it out.
 */
const onOffer = { disableIropsCurrenFlight: true, isAlternativeFlightView: true };

// The service can fail with an error status or with an answer whose body reports the error. Both
// must lead to the same message and the same way to try again.
test.each([
  ['fails', { status: 500 }],
  ['refuses in an ordinary answer', { body: { status: 'error' } }],
])('an alternative is selected at the second try when the service first %s', async (_, fault) => {
  await showAlternative(onOffer);
  // The fault is set once, so the second press gets the ordinary answer.
  backend.next('selectFlight', fault);
  fireEvent.press(screen.getByText('Choose this flight'));
  await screen.findByText(/^We couldn’t confirm the flight you chose/);
  fireEvent.press(screen.getByText('Try again'));
  // Checked without waiting: the message has to go as soon as the new try starts, not when its
  // answer comes.
  expect(screen.queryByText(/^We couldn’t confirm the flight you chose/)).toBeNull();
  await screen.findByText(/FlightSummary/);
});

test('a flight is selected once, for the travellers of the trip', async () => {
  const { segments } = await showAlternative(onOffer);
  const select = screen.getByText('Choose this flight');
  // Both presses fall into one act, so nothing is rendered between them. A button that is only
  // disabled by the next render would let the second one through.
  act(() => {
    fireEvent.press(select);
    fireEvent.press(select);
  });
  await screen.findByText(/FlightSummary/);
  expect(backend.calls('selectFlight')).toHaveLength(1);
  // toMatchObject ignores extra fields but compares the length of arrays, so this asks for exactly
  // one leg with one segment, and below for exactly one passenger.
  const chosen = { bookedLegCollection: [{ segments: [{ segmentCode: segments?.[0]?.segmentCode }] }] };
  expect(getStore().getState().reserveFlow.currentIropsPnr).toMatchObject({
    selectedAlternativeLeg: chosen,
    selectedAlternativeFlight: { ...chosen, passengers: [{ passengerDetails: { firstName: 'DIEGO' } }] },
  });
});

// Each case sets just one of the two flags that the button needs together.
test.each<[string, Partial<FlightDetailModalParams>]>([
  ['the disrupted flight itself', { isAlternativeFlightView: true }],
  ['a flight whose fare is chosen elsewhere', { disableIropsCurrenFlight: true }],
])('%s cannot be selected', async (_, params) => {
  await showAlternative(params);
  // Without a legNumber the header falls back to this title. Finding it proves that the modal is
  // drawn, so the missing button is not merely late.
  await screen.findByText('Flight details');
  expect(screen.queryByText('Choose this flight')).toBeNull();
});

underEachFault('selecting a flight', { service: 'selectFlight', writes: true }, async ({ strike, mend }) => {
  await showAlternative(onOffer);
  // A function, since the cookie has to be read from the store anew after the failure.
  const session = () => getStore().getState().reserveFlow.currentIropsPnr.cookie;
  const before = session();
  strike();
  fireEvent.press(screen.getByText('Choose this flight'));
  await screen.findByText('We couldn’t confirm the flight you chose. Try again.');
  // A failed selection must leave the session as it was, and the second try below goes on from
  // there.
  expect(session()).toBe(before);
  mend();
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText(/FlightSummary/);
});

// Amenities

const flight = (fields: SegmentInput = {}) =>
  new SegmentUIModel({ ...buildReservation('CKIN02').bookedLegCollection[0]?.segments[0], ...fields });

/**
 * Renders the amenities of the first flight of CKIN02, with the given fields laid over those of
 * the fixture.
 */
const showAmenities = (fields?: SegmentInput) => renderScreen(<Amenities segment={flight(fields)} />);

/**
 * Four codes for the tourist cabin, of which three have a text: 'XX' is not in the table and must
 * be dropped, and 'AD' is shown with the text filed under BD.
 */
const both = { amenitiesSummitCabin: ['FB'], amenitiesTouristCabin: ['WF', 'XX', 'USB', 'AD'] };

// Class J reads the Summit list, while Y and also A, which belongs to no cabin, read the tourist
// list. A missing list and an empty answer both end in no amenities, not in an error.
test.each<[string, SegmentInput, unknown, string[]]>([
  ['the cabin behind', { bookingClass: 'Y' }, [both], ['Wi-Fi', 'USB port', 'Beer and wine']],
  ['a class of no cabin', { bookingClass: 'A' }, [both], ['Wi-Fi', 'USB port', 'Beer and wine']],
  ['the Summit cabin', { bookingClass: 'J' }, [both], ['Lie-flat seat']],
  ['an answer without the list of the cabin', { bookingClass: 'J' }, [{ amenitiesTouristCabin: [] }], []],
  ['an empty list', {}, [], []],
])('amenities of %s', async (_, fields, body, texts) => {
  backend.next('amenities', { body });
  showAmenities(fields);
  // The cases without amenities have no text to wait for, so the request itself is the sign that
  // the component has started.
  await waitFor(() => expect(backend.calls('amenities')).toHaveLength(1));
  for (const text of texts) await screen.findByText(text);
  // Counts every text on the screen: one besides the amenities. For the tourist cabin that makes 1
  // + 3 = 4, and an unknown code that was drawn would make it 5.
  await waitFor(() => expect(screen.getAllByText(/./)).toHaveLength(1 + texts.length));
});

test('another airline is named and not asked about', async () => {
  showAmenities({ operatingCarrier: 'DL' });
  await screen.findByText(/^DL operates this flight/);
  // The transformer gives no request for a carrier other than the own one, so the query is skipped
  // altogether.
  expect(backend.calls('amenities')).toEqual([]);
});

// The same flight is shown three times: a failure with nothing stored, a success that fills the
// store, and a failure that must fall back on what was stored.
test('a failure says so, unless there is an older answer', async () => {
  // No other test here uses this code. It is part of the request, so an answer stored by another
  // test cannot be taken for an older one of this flight.
  const segmentCode = 'asked before';
  backend.next('amenities', { status: 500 });
  showAmenities({ segmentCode });
  await screen.findByText(/^We can’t show this flight’s/);
  screen.unmount();

  // Empties the query client but not the store slice in which older answers are kept.
  queryClient.clear();
  showAmenities({ segmentCode });
  await screen.findByText('Wi-Fi');
  screen.unmount();

  queryClient.clear();
  backend.next('amenities', { status: 500 });
  showAmenities({ segmentCode });
  // Index 2 is the third request, after the failed one and the successful one.
  await waitFor(() => expect(backend.calls('amenities')[2]?.status).toBe(500));
  // Gives the failure time to reach the component; only then does the text below show that the
  // older answer has outlasted it.
  await act(async () => undefined);
  screen.getByText('Wi-Fi');
});

// A commercial name in the catalogue wins, an empty one is passed over for the built-in name, and
// a code without either, such as 321, is shown as it is.
test.each([
  ['7M7', [], 'Boeing 737 MAX 8'],
  ['321', [], '321'],
  ['788', [{ aircraftType: '788', commercialName: '' }], 'Dreamliner 787-8'],
  ['788', [{ aircraftType: '788', commercialName: 'The big one' }], 'The big one'],
])('the aircraft %s with the catalogue %j is called %s', (code, catalogue, name) =>
  expect(getAircraftType(code, catalogue)).toBe(name),
);

// Flights on offer

const offer = (...legs: object[][]) =>
  JSON.stringify({ legCollection: legs.map((segments) => ({ segments })) });

/**
 * The cabin and fare that go with an offer; they are handed over beside the flight and are not
 * part of its JSON.
 */
const offered = { cabinType: 'BUSINESS', fareFamily: 'SUMMIT_CLASSIC' };

// The same flight is drawn twice, as a leg of the open trip and as an offer. Its number must
// appear twice, but gate and delay once, as they belong to the trip alone.
test('the open trip tells nothing about a flight that is only on offer', async () => {
  changeTrip({ code: 'CKIN02', delay: 45, gate: '52' }, backend.world);
  openTrip('CKIN02');
  const segments = buildReservation('CKIN02').bookedLegCollection[0]?.segments ?? [];
  renderScreen(
    <>
      <FlightDetailModal legCode={legCodeOf('CKIN02')} />
      <CustomMdodalFlightDetails flight={offer(segments)} {...offered} />
    </>,
  );
  // This time exists only once the delay is known, so the counts below are not taken too early.
  await screen.findByText('10:45');
  expect(screen.getAllByText('ZQ 47')).toHaveLength(2);
  expect(screen.getAllByText('Gate 52')).toHaveLength(1);
  expect(screen.getAllByText(/^Delayed/)).toHaveLength(1);
});

test('the picture is that of the best aircraft, and any leg may be flown by the airline', async () => {
  // The airline's code stands only on the second leg and in lower case, yet hasOperatingCarrier
  // has to be true.
  const legs = [
    [{ aircraftType: '738', operatingCarrier: 'DL' }],
    [{ aircraftType: '7m9', operatingCarrier: 'zq' }, { aircraftType: 'A380' }],
  ];
  const { result } = renderAppHook(() =>
    useModalFlightDetailsController({
      ...offered,
      flight: offer(...legs),
      stopsData: { stopsTimeLabel: '1 stop • 10 h 5 min' },
    }),
  );
  await waitFor(() => expect(result.current.imgUrl).toMatch(/^http.*\.svg$/));
  // The duration is the part of '1 stop • 10 h 5 min' after the dot. The leg is the first of the
  // two, with the fare family written onto its segment.
  expect(result.current).toMatchObject({
    hasOperatingCarrier: true,
    totalFlightDuration: '10 h 5 min',
    leg: { segments: [{ aircraftType: '738', fareFamily: 'SUMMIT_CLASSIC' }] },
  });
});

test('a fare that is explained stays what it is while its modal slides away', () => {
  const { result } = renderAppHook(useBrandedFareModalController);
  act(() => result.current.openModalbrandedFare('SUMMIT'));
  expect(result.current).toMatchObject({ brandedFare: 'SUMMIT', isOpen: true });
  // Closing changes isOpen alone. If the fare were cleared too, the modal would lose its content
  // while still in sight.
  act(() => result.current.closeModal());
  expect(result.current).toMatchObject({ brandedFare: 'SUMMIT', isOpen: false });
});

test('a flight that makes no sense is shown without its details', async () => {
  // This is not JSON, so it cannot be parsed, and the screen has to say so instead of breaking.
  renderScreen(<CustomMdodalFlightDetails flight="<html>" {...offered} />);
  await screen.findByText('Details for this flight aren’t available.');
});

underEachFault('amenities say that they are missing', { service: 'amenities' }, async ({ strike }) => {
  strike();
  showAmenities();
  await screen.findByText(translate('TH_FLIGHTDETAILS_AMENITIES_ERROR'));
  // Only a fulfilled query is copied into the slice. A stored failure would later pass for an
  // older answer and hide the error.
  expect(getStore().getState().amenitiesCacheSlice).toEqual({});
});

// Fare rules

underEachFault('fare rules say that they are missing', { service: 'fareRules' }, async ({ strike }) => {
  // The query is enabled only with a cookie and an execution, so without a chosen booking nothing
  // would be requested and no fault could show.
  await selectBooking();
  strike();
  renderScreen(<FareRules />);
  // The error appears only after the second try and the pause before it, so more time is allowed
  // than usual.
  await screen.findByText('We couldn’t load your fare rules', {}, { timeout: 3000 });
});

test('fare rules can be asked for again after both tries have failed', async () => {
  const session = await selectBooking();
  // Two failures use up the first try and its single retry, so the press on 'Try again' is the
  // first request to succeed.
  backend.next('fareRules', { status: 500, times: 2 });
  renderScreen(<FareRules />);
  await screen.findByText('We couldn’t load your fare rules', {}, { timeout: 3000 });
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('What your fare allows');
  screen.getByTestId('bknFareRules_lbl_titleItem4');
  const calls = backend.calls('fareRules');
  // Two failed tries and the one asked for by hand: 2 + 1 = 3.
  expect(calls).toHaveLength(3);
  // The names are in lower case here, though the request is built with trackCookie and trackId;
  // header names do not depend on case.
  expect(calls[2]?.headers).toMatchObject({
    store: 'MX',
    trackcookie: session.cookies,
    trackid: session.execution,
  });
});

// Seat maps

test('the legend of a seat map has the sections of the aircraft, and marks the own cabin', async () => {
  openTrip('CKIN02');
  const seats = { aircraftType: '789', bookingClass: 'J', fareFamily: 'SUMMIT', operatingCarrier: 'ZQ' };
  renderScreen(<SeatMapInfoModalWithErrorBoundary {...seats} />);
  await screen.findByText('Summit One');
  // The texts in the order of the screen, with the pieces of each joined, as one text may have
  // several children.
  const texts = screen.getAllByText(/./).map(({ children }) => children.join(''));
  // The mark must directly follow the name of the cabin that class J belongs to. If it is missing,
  // indexOf gives -1, the lookup at -2 gives undefined, and the test fails.
  expect(texts[texts.indexOf('Your cabin') - 1]).toBe('Summit One');
});

test('a picture is fetched once, and a page that says it is missing is none', async () => {
  const address = getLinkToCMSImage('/cms/files/seats/standard.svg');
  // Four uses at once: the same address twice, one that is missing, and an empty one.
  const { result } = renderAppHook(() =>
    [address, address, `${address}.missing`, ''].map((uri) => useImageCached(uri).dataImg),
  );
  await waitFor(() => expect(result.current[0]).not.toBeNull());
  // The repeated address counts once and the missing one once, which makes two; the empty one is
  // not requested.
  await waitFor(() => expect(backend.calls()).toHaveLength(2));
  const [first, second, ...others] = result.current;
  // The picture is held as base64, so it is decoded before its beginning is compared.
  expect(atob(first ?? '')).toMatch(/^<svg/);
  expect([second, ...others]).toEqual([first, null, null]);
});
