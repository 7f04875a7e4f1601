/*
 * Runs the app through a member's session, logs out, and checks what is left in storage, the key
 * store, notifications, the Redux store, the query cache and the calls that vendors received. The
 * helpers work through links, screens and the store in the order a session needs. The first test
 * answers the log-out question with 'Remove trips' and searches what is kept for the member's
 * details, name and trips; the second answers 'Keep trips' and looks at the inbox alone. Store and
 * query client are shared with the running app, so the tests wait for open requests to end before
 * they read them.
 */
import { MEMBERS } from '@backend/fixtures/members';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, waitFor } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { rootNavigation } from '@/core/navigation/rootNavigation';
import { AncillariesScreens, RootStackScreens } from '@/core/navigation/routes';
import { cartPassengersOf } from '@/extras/cart/useCart';
import { addAncillaryToCart, createCart } from '@/extras/store/cartSlice';
import { vendorLog } from '@/platform/vendorLog';
import { readReservation } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { addReservation } from '@/reservation/store/wheelchairAddSlice';
import { renderApp } from '@/testing/app';
import { keyStore, openLink, setAppState } from '@/testing/device';
import { settle } from '@/testing/lifecycle';
import { logIn } from '@/testing/member';
import { deliver, phone } from '@/testing/notifications';
import { chargedAmounts, pressTwice, typeCard } from '@/testing/payments';
import { press } from '@/testing/press';
import { addTrip, openTrip } from '@/testing/trips';
import { markModalAsSeen } from '@/trips/travel-hub/offers/ride/rideOffer';

// Loaded ahead: on a busy machine that takes longer than a screen is waited for.
import '@/app/tabs/profile/memberScreens';

/** Until the app waits for no answer any more. */
async function untilQuiet(): Promise<void> {
  // Settling comes before the count because a request that has not started yet is not counted, and
  // again after it because an answer can set off further work.
  await settle();
  // Neither count can be negative, so the sum is zero only when no query and no mutation is under
  // way.
  await waitFor(() => expect(queryClient.isFetching() + queryClient.isMutating()).toBe(0));
  await settle();
}

async function checkIn(): Promise<void> {
  await openLink('zenqoraapp://ckn/CKIN02/GARCIA');
  await press(/^Continue with/);
  await press('Accept and check in');
  await screen.findByText('You’re checked in');
}

async function payForBag(reservationCode: string): Promise<void> {
  await addTrip(reservationCode);
  openTrip(reservationCode);
  // The reservation comes from the cache, so the trip is added and opened before it is read here.
  const trip = new FlightDetail(readReservation({ pnr: reservationCode, lastName: 'GARCIA' }));
  const ancillary = {
    code: '08K',
    legCode: trip.getAllLegCodes()[0] ?? '',
    groupCode: 'BG',
    purchaseType: 'REVENUE' as const,
    isCashPayment: true,
    currency: { base: 400, tax: 0, total: 400, totalCPPoints: 0 },
  };
  // The cart is created before the bag is put into it, and both come before the payment screen
  // opens, so that the screen finds 400 to charge. Inside `act`, React applies these updates
  // before the pay button is looked for.
  act(() => {
    store.dispatch(createCart({ reservationCode, passengers: cartPassengersOf(trip) }));
    store.dispatch(addAncillaryToCart({ reservationCode, passengerNameNumber: '01.01', ancillary }));
    rootNavigation()?.navigate({
      name: RootStackScreens.ANCILLARIES_STACK,
      params: { screen: AncillariesScreens.PAYMENT_STACK },
    });
  });
  await screen.findByTestId('payButton');
  typeCard('123');
  // Two presses must lead to one charge: a second one would make the list below [400, 400] and
  // fail the test.
  await pressTwice('payButton');
  await screen.findByText('Added to your trip');
  expect(chargedAmounts()).toEqual([400]);
  await press('Back to my trip');
  await untilQuiet();
}

const LINK = { id: 'link', title: 'New gate', body: 'B 12', _od: 'zenqoraapp://reravozoz/CKIN02/GARCIA' };
const OFFER = { id: 'offer', title: 'Ana, 20% off', body: 'Only for you', typeNotification: 'offers' };
/**
 * When this one arrives decides what becomes of it: in the first test it is delivered before
 * log-in and stays, in the second after log-in and goes.
 */
const NEWS = { id: 'news', title: 'A new lounge', body: 'In Cancún', typeNotification: 'news' };

/**
 * The ids keep the order of the store, so comparing them with a list checks order and duplicates
 * as well.
 */
const inbox = () => store.getState().notificationsSlice.notifications.map(({ id }) => id);

/**
 * `answer` is the label of the button that settles what happens to the trips. The password field
 * shows that the log-in form is back; requests may still be running then, hence the wait at the
 * end.
 */
async function logOutWith(answer: string): Promise<void> {
  await openLink('zenqoraapp://profile');
  await press('Settings');
  await press('Log out');
  await press(answer);
  await screen.findByLabelText('Password');
  await untilQuiet();
}

/** What a vendor that remembers was told last under each name. */
const remembered = (): unknown => {
  // A later call under the same key replaces the earlier value. Member data therefore counts as
  // remembered only if no later call has overwritten it, which is how a log-out can clear it.
  const told = new Map<string, unknown>();
  for (const { args, call, vendor } of vendorLog.all()) {
    const [first, second] = args;
    // This call takes many names at once, so each gets a key of its own, with the second argument
    // in front to keep equal names apart.
    if (call === 'setCustomParameters')
      for (const [name, value] of Object.entries(first as object)) told.set(`${second} ${name}`, value);
    // With two arguments the first is a name and the second its value; with one, the argument is
    // itself the value and the name in the key stays empty. So a `setUserId` call with one
    // argument replaces the one before it from the same vendor.
    if (/^(setString|setAttribute|setUserId|setUserProperties|updateWidget\w+)$/.test(call))
      told.set(`${vendor} ${call} ${args.length > 1 ? first : ''}`, args.length > 1 ? second : first);
    // The space at the end belongs to the key: it is what a call with a single argument leaves
    // there. Without it nothing would be deleted.
    if (call === 'eraseWidgetData') told.delete('ZqWidgets updateWidgetData ');
  }
  return [...told];
};

/**
 * `Number` drops leading zeros, so the pattern below finds the account number whether or not it is
 * padded with them.
 */
const { accountNumber, born, email } = MEMBERS.ANA;
/** Number, birthday, e-mail, phone and street of the profile; what was typed into the card's form. */
const DETAILS = new RegExp(
  [Number(accountNumber), born, email, '5555550100', 'Roble 12', 'Reforma 1', 'a@b.mx'].join('|'),
);
const NAME = /Ana Sof|Garcia/i;
const TRIPS = /CKIN02|BAGS15|RTOK01/;

/** Where a pattern stands in a text. */
const around = (text: string, pattern: RegExp): string[] =>
  [...text.matchAll(new RegExp(pattern, 'gi'))].map(({ index }) => text.slice(index - 80, index + 40));

test('a member who has paid, checked in and read pushes leaves nothing behind', async () => {
  await renderApp();
  await deliver(NEWS);
  await logIn();
  await untilQuiet();
  await checkIn();
  await payForBag('BAGS15');
  for (const push of [LINK, OFFER]) await deliver(push);
  // What the screens of a trip note by themselves.
  store.dispatch(addReservation({ reservationCode: 'CKIN02' }));
  // This key contains CKIN02, so `TRIPS` finds it wherever log-out leaves it behind.
  await markModalAsSeen('CKIN02_2days');
  await logOutWith('Remove trips');
  // The phone's tray is read again whenever the app wakes.
  await setAppState('background');
  await act(async () => setAppState('active'));
  await untilQuiet();

  expect(inbox()).toEqual(['news']);
  // Everything becomes one text, so one search covers it all. Collections are spread into arrays
  // first, because `JSON.stringify` writes a Map or a Set as {} and its content would escape the
  // search.
  const kept = JSON.stringify([
    await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()),
    [...keyStore],
    phone.onShow,
    [...phone.scheduled],
    store.getState(),
    remembered(),
  ]);
  // Each match adds an entry, so the list is empty only when none of the three patterns occurs.
  expect([DETAILS, NAME, TRIPS].flatMap((pattern) => around(kept, pattern))).toEqual([]);

  // A query that is found here does not say in its `meta` whose data it holds.
  const queries = queryClient.getQueryCache().getAll();
  // Keys are searched together with the data, since a query's key can carry a member's value too.
  // `TRIPS` is not looked for here.
  const cached = JSON.stringify(queries.map(({ queryKey, state }) => [queryKey, state.data]));
  expect([DETAILS, NAME].flatMap((pattern) => around(cached, pattern))).toEqual([]);

  // An attribute that asks for the member's number may have it, a body or an answer may not.
  const learned = vendorLog.of('monitoring', 'recordCustomEvent').map(({ args }) => {
    // Only these two attributes at the top level are taken out. The same number nested in another
    // attribute stays in `others` and fails the check.
    const { accountNumber: _asked, ffNumber: _askedToo, ...others } = args[2] as Record<string, unknown>;
    return others;
  });
  expect(JSON.stringify(learned)).not.toMatch(DETAILS);
});

test('trips that stay keep their notifications, and offers go', async () => {
  await renderApp();
  await logIn();
  await untilQuiet();
  for (const push of [LINK, OFFER, NEWS]) await deliver(push);
  await logOutWith('Keep trips');
  expect(inbox()).toEqual(['link']);
});
