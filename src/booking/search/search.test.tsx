/*
 * Runs the booking tab with its modals and results against a fake backend, and checks what the
 * traveller sees and which searches go out. `open` draws the tab, and the small helpers then find
 * things by text, label or test id as they appear. `form` looks into the store and `searches` at
 * the recorded calls, so a test can tell a draft on the screen from what was saved or sent. The
 * query cache is the app's own, which lets a test plant a seat in the cart directly.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import * as Location from 'expo-location';
import { Linking } from 'react-native';
import { BookingFlowStack } from '@/app/navigation/BookingFlowStack';
import { Booker } from '@/app/tabs/booking/Booker';
import { queryClient } from '@/core/cache/queryClient';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { dateLabel } from '@/core/dates/wallClock';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { readState } from '@/core/store/access';
import { ModalWrapper } from '@/design-system/components/screens/ModalWrapper';
import { backend } from '@/testing/backend';
import { setConnected } from '@/testing/device';
import { settle } from '@/testing/lifecycle';
import { renderScreen } from '@/testing/render';
import { addTrip } from '@/testing/trips';
import { productsKey } from '../cart/useProducts';
import type { SearchResult } from '../model/searchAnswer';
import { routeOf } from '../model/searchForm';
import type { BookingTabParams } from '../routes';
import BookingStartUp from '../start-up/BookingStartUp';
import type { Wish } from '../testing';
import { dayIn, fillInSearch } from '../testing';

/**
 * `Booker` takes its navigation and route as props, so they are read here, inside the screen that
 * the test navigator draws.
 */
function Tab() {
  useStorefront(true);
  const navigation = useNavigation<BookingTabParams, 'Booker'>();
  return (
    <>
      <BookingStartUp />
      <Booker navigation={navigation} route={useRoute<BookingTabParams, 'Booker'>()} />
    </>
  );
}

/**
 * The wish goes into the store before the first render, so the form starts out filled in. Without
 * one, the form is left as it is. The wait for "Points" holds the test back until the form is
 * drawn.
 */
async function open(wish?: Wish, params?: object) {
  if (wish) fillInSearch(wish);
  const screens = { Modal: ModalWrapper, BOOKING_STACK: BookingFlowStack };
  const { navigation } = renderScreen(<Tab />, { route: 'Booker', params, screens });
  await screen.findByText('Points');
  // `place` looks the route up at each call, so it can be polled with `waitFor`.
  return { place: () => navigation.getCurrentRoute()?.name, navigation };
}

const press = async (text: string | RegExp) => void fireEvent.press(await screen.findByText(text));
const pressId = async (id: string) => fireEvent.press(await screen.findByTestId(id));
/**
 * Counts in days from today, and finds the day by the full date in its label, since a bare day
 * number would occur in several months.
 */
async function tapDay(days: number) {
  // A list draws what follows its first month once it knows how much room it has.
  const list = await screen.findByTestId('bknHome_pnl_calendarWrapper');
  fireEvent(list, 'layout', { nativeEvent: { layout: { width: 390, height: 300 } } });
  fireEvent(list, 'contentSizeChange', 390, 3600);
  fireEvent.press(await screen.findByLabelText(dateLabel(dayIn(days), 'MMMM D, YYYY')));
}
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
/**
 * Looks inside the dialog only, because the screen behind it may show the same words.
 */
const answer = async (text: string) =>
  fireEvent.press(within(await screen.findByTestId('dialog')).getByText(text));
const results = () => screen.findAllByText('Flight details');
/**
 * One-way searches come first and round trips after them, whatever the order in which they were
 * sent.
 */
const searches = () =>
  [...backend.calls('searchFlightOW'), ...backend.calls('searchFlightRT')].map(({ headers }) => headers);
/**
 * Reads the store anew at each call; a kept result would not show later changes.
 */
const form = () => readState().bookingForm;

async function applyCode(code: string) {
  await pressId('BknHome_Btn_PreviewCoupon');
  await type('Promo code', code);
  await press('Apply');
}

async function edit() {
  fireEvent.press(await screen.findByLabelText('Edit search'));
  await screen.findByText('Edit your search');
}

/**
 * Takes the session of the first cached search under that name and stores a product list with one
 * seat under the session's key. The search must have been answered before, or the seat lands under
 * a key of empty texts. `act` and `settle` let the mounted screens notice it.
 */
async function putSeatIntoCart(search: string) {
  const [[, found] = []] = queryClient.getQueriesData<SearchResult>({ queryKey: [search] });
  const key = productsKey({ trackCookie: found?.cookies ?? '', trackId: found?.execution ?? '' });
  act(() => void queryClient.setQueryData(key, { passengers: [{ seat: [{}] }] }));
  await settle();
}

test('a round trip is filled in and searched once', async () => {
  const { place } = await open();
  expect(screen.getByTestId('bknHome_btn_searchflight')).toBeDisabled();

  // The picker says when nothing matches. It finds "León" without its accent, takes "são" with
  // one, and accepts a hyphen in place of the space in "Mexico City".
  await pressId('bknHome_btn_origin');
  await type('City, airport or code', 'zzzz');
  await screen.findByText('No airports found');
  await type('City, airport or code', 'leon');
  await screen.findByText('León-Bajío');
  await type('City, airport or code', 'são');
  await screen.findByText('Guarulhos');
  expect(screen.queryByText(/Leave out accents/)).toBeNull();
  await type('City, airport or code', 'mexico-city');
  await press('Mexico City');
  await pressId('bknHome_btn_destination');
  await type('City, airport or code', 'cancun');
  await press('Cancún');

  await pressId('bknHome_btn_Dates');
  // Day 3 is chosen and cleared again. Day 10 alone is not enough for a round trip, so saving
  // stays off. Day 5, tapped second but earlier, becomes the departure and day 10 the return, as
  // the itinerary below shows.
  await tapDay(3);
  await press('Clear');
  await tapDay(10);
  expect(screen.getByRole('button', { name: 'Save dates' })).toBeDisabled();
  await tapDay(5);
  await press('Save dates');

  // With one adult in the party, one infant is the limit, so the button goes off after the first.
  await pressId('bknHome_btn_editPassengers');
  await pressId('bknPassengers_infants_add');
  expect(screen.getByTestId('bknPassengers_infants_add')).toBeDisabled();
  await press('Save passengers');

  // Four characters are refused. "abc de" is taken and goes out as "ABCDE", without the space and
  // in capitals.
  await applyCode('abcd');
  expect(screen.getByRole('button', { name: 'Apply' })).toBeDisabled();
  await type('Promo code', 'abc de');
  await press('Apply');
  await screen.findByText('Added');

  // Both presses come before anything is awaited, so the second meets a search that is still on
  // its way. Only one call may result.
  const button = screen.getByTestId('bknHome_btn_searchflight');
  fireEvent.press(button);
  fireEvent.press(button);
  await results();
  expect(place()).toBe('FlightOptions');
  // The recorded header names are in lower case, though `searchFlight.ts` writes them as
  // `legRegion` or `isNewBF`.
  expect(searches()).toMatchObject([
    {
      isnewbf: 'true',
      itinerary: `MEX_CUN_${dayIn(5)}.CUN_MEX_${dayIn(10)}`,
      legregion: 'DOM',
      promocodes: 'ABCDE',
      travelers: 'A1_C0_I1_PH0_PC0',
    },
  ]);
});

// The offer's destination comes in as a route parameter, while the departure follows from the
// position.
test('the nearest airport is offered, and a destination that it does not serve is taken out with a word', async () => {
  jest
    .mocked(Location.requestForegroundPermissionsAsync)
    .mockResolvedValueOnce({ status: 'granted' } as never);
  // Each permission function grants only one call here; the position and the country stay mocked
  // for as long as the mocks last.
  jest.mocked(Location.getForegroundPermissionsAsync).mockResolvedValueOnce({ status: 'granted' } as never);
  const coords = { latitude: 20.62, longitude: -100.19 };
  jest.mocked(Location.getCurrentPositionAsync).mockResolvedValue({ coords } as never);
  jest.mocked(Location.reverseGeocodeAsync).mockResolvedValue([{ isoCountryCode: 'MX' }] as never);
  await open(undefined, { iata: 'MAD' });
  await screen.findByText('We don’t fly from Querétaro to Madrid: choose another destination');
  // The departure stays and only the destination is emptied.
  expect(routeOf(form())).toMatchObject({ departure: 'QRO', arrival: '' });
});

test.each([
  ['from where the last trip did', 'XTRA19', 'TIJ'],
  ['from the airline’s home for whoever has none', undefined, 'MEX'],
])('without a position, a flight on offer leaves %s', async (_where, trip, departure) => {
  // The trip has to be stored before the tab opens, because the form picks its departure from it
  // on the way in.
  if (trip) await addTrip(trip);
  await open(undefined, { iata: 'CUN' });
  await waitFor(() => expect(routeOf(form())).toMatchObject({ departure, arrival: 'CUN' }));
  expect(form().isPersoSearch).toBe(true);
});

// Taking away the only adult leaves one child. The message replaces the saving, so the store still
// counts one adult.
test('children alone are sent to the call centre, and nothing is saved', async () => {
  await open({ childs: 1 });
  await pressId('bknHome_btn_editPassengers');
  await pressId('bknPassengers_adults_remove');
  await press('Save passengers');
  await screen.findByText(/Call us at \+1 800 555 0147/);
  expect(form().passengers.adults).toBe(1);
});

test.each([
  [{ day: -2 }, 'That day has passed: choose another date'],
  [{ day: 9, returnDay: 4 }, 'The return can’t be before the departure'],
])('%j cannot be searched, and the form says why', async (wish, problem) => {
  // The wish is put straight into the store, past the calendar, so the form itself has to notice
  // the bad dates.
  await open(wish);
  screen.getByText(problem);
  expect(screen.getByTestId('bknHome_btn_searchflight')).toBeDisabled();
});

test('an edit changes nothing until it is sent, and then opens a new session', async () => {
  const { navigation } = await open({ day: 5, returnDay: 8 });
  await press('Search flights');
  await results();
  await edit();
  // Sent without a change, the edit just closes: the count further down is still one search.
  await press('Search flights');
  await waitFor(() => expect(screen.queryByText('Edit your search')).toBeNull());

  await edit();
  await press('One way');
  await pressId('bknHome_btn_Dates');
  await tapDay(12);
  await press('Save date');
  await screen.findByText('Edit your search');
  // The modal works on a draft. Day 12 is saved in the draft, while the store keeps day 5 and no
  // second search has gone out.
  expect(routeOf(form()).departureDate).toBe(dayIn(5));
  expect(searches()).toHaveLength(1);

  // The old return now lies before the departure.
  await press('Round trip');
  // The return was day 8 and the departure is now day 12, so the return has to be chosen again.
  screen.getByText('Choose your return date');
  expect(screen.getByTestId('bknHome_btn_searchflight')).toBeDisabled();
  await press('One way');
  // The seat in the cart would go with its session.
  await putSeatIntoCart('searchFlightRT');
  await press('Search flights');
  // Declining leaves the edit open, so the same button can be pressed again for the other answer.
  await answer('Keep what I had');
  expect(searches()).toHaveLength(1);
  await press('Search flights');
  await answer('Change');
  await waitFor(() => expect(searches()).toHaveLength(2));
  await results();
  // The one-way search went out second but stands first, because `searches` lists that kind before
  // round trips.
  expect(searches()[0]?.itinerary).toBe(`MEX_CUN_${dayIn(12)}`);
  const routes = navigation.getRootState()?.routes ?? [];
  // The new results took the place of the old ones: one results screen lies above the form, not
  // two.
  expect(routes.map(({ name, state }) => state?.routes.map((route) => route.name) ?? name)).toEqual([
    'Booker',
    ['FlightOptions'],
  ]);
});

test('the same search from the form asks about the seat that an earlier booking has, and can go back to it', async () => {
  const { navigation, place } = await open({});
  await press('Search flights');
  await results();
  await putSeatIntoCart('searchFlightOW');
  // Going back from the results is held up while the cart has a seat. "Stay" keeps the screen and
  // "Leave" lets it go.
  act(() => navigation.goBack());
  await answer('Stay');
  expect(place()).toBe('FlightOptions');
  act(() => navigation.goBack());
  await answer('Leave');
  await waitFor(() => expect(place()).toBe('Booker'));

  await press('Search flights');
  await answer('Keep what I had');
  await waitFor(() => expect(place()).toBe('FlightOptions'));
  // The way back leads to the cached answer; a second call would have opened another session with
  // an empty cart.
  expect(searches()).toHaveLength(1);
});

test('a search that found nothing is left unasked, and can be sent again as it is', async () => {
  // The first two searches find nothing and the third gets the usual answer, which makes three
  // calls in all.
  backend.next('searchFlightOW', { status: 404, body: { reason: 'NO_AVAILABILITY_FOUND' }, times: 2 });
  const { place } = await open({});
  await press('Search flights');
  await screen.findByText('We found no flights');
  fireEvent.press(screen.getByLabelText('Close'));
  await waitFor(() => expect(place()).toBe('Booker'));
  // No dialog is answered here: there are no flights to lose, so the same search goes straight
  // out.
  await press('Search flights');
  await screen.findByText('We found no flights');
  await press('Edit search');
  await screen.findByText('Edit your search');
  await press('Search flights');
  await results();
  expect(searches()).toHaveLength(3);
});

test('Havana is searched only after its notice, and again when only the promo code was edited', async () => {
  await open({ to: 'HAV' });
  await press('Search flights');
  await press('Yes');
  await press('Continue');
  const notice = within(await screen.findByTestId('bknNoticeCuba_pnl_noticeCubaContainer'));
  fireEvent.press(notice.getByText('Search flights'));
  // The first press comes before the box is ticked, and must send nothing even after everything
  // has settled.
  await settle();
  expect(searches()).toEqual([]);
  fireEvent.press(notice.getByRole('checkbox'));
  fireEvent.press(notice.getByText('Search flights'));
  await results();

  await edit();
  await applyCode('ABCDE');
  await press('Search flights');
  await press('Continue');
  // The search without a code carries no `promocodes` header at all, hence `undefined` and not an
  // empty text.
  await waitFor(() => expect(searches().map(({ promocodes }) => promocodes)).toEqual([undefined, 'ABCDE']));
});

describe('points', () => {
  async function searchWithPoints(wish: Wish) {
    const opened = await open(wish);
    await press('Points');
    await press('Search flights');
    return opened;
  }

  test('lead to the website with the search', async () => {
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    const { place } = await searchWithPoints({});
    await answer('Continue');
    await settle();
    // A wish that names no day departs in 30 days, one way and with one adult.
    expect(openURL).toHaveBeenLastCalledWith(
      expect.stringContaining(`=MEX_CUN_${dayIn(30)}&leg=1&travelers=A1_C0_I0_PH0_PC0&zqrpoints=true`),
    );
    expect(place()).toBe('Booker');
  });

  test('are not for a party with an infant', async () => {
    const { place } = await searchWithPoints({ infants: 1 });
    await answer('OK');
    await settle();
    // The refusal also sets the payment back to money, and the traveller stays on the form.
    expect([form().paymentType, place()]).toEqual(['money', 'Booker']);
  });

  test('become money when the traveller stays, in an edit too', async () => {
    await searchWithPoints({});
    // Declining the website doesn't stop the search: it goes on, with money.
    await answer('Cancel');
    await results();
    await edit();
    await press('Points');
    // The code makes the edit differ from the search already made; with money restored, nothing
    // else would.
    await applyCode('ABCDE');
    await press('Search flights');
    await answer('Cancel');
    await waitFor(() => expect(searches()).toHaveLength(2));
    expect(form().paymentType).toBe('money');
  });
});

test('without a connection a press says so, and can be tried again', async () => {
  // The connection drops after the form is up, so only the press on the search meets it.
  await open({});
  await setConnected(false);
  await press('Search flights');
  await screen.findByText('You’re offline');
  await setConnected(true);
  await answer('Try again');
  await results();
});

test('the search goes out without the region and the sales point', async () => {
  // Nine failures are more than the two tries that the region query makes, so no retry gets
  // through.
  backend.next('region', { status: 500, times: 9 });
  backend.next('salesPoint', { status: 500, times: 9 });
  await open({ returnDay: 37 });
  await press('Search flights');
  // The region is tried again after a pause before the search may go, which can take longer than
  // the usual one-second wait.
  await screen.findAllByText('Flight details', {}, { timeout: 5000 });
  expect(searches()).toMatchObject([{ citycode: process.env.EXPO_PUBLIC_PCC_JIPCC, legregion: '' }]);
});
