/*
 * Checks that the people named for a booking stay the ones ticketed, whatever happens between
 * naming them and going on. A test first opens a back-end session with chosen flights, mostly with
 * passengers already saved in it, then draws the booking steps, disturbs them with a login, a
 * lapse or a new search, and continues. The outcome is read from the back end's own session and
 * from the tickets it would issue, or from the store where the form itself matters. The `session`
 * variable is shared and is replaced with each new selection, so expectations have to read it
 * after the event.
 */
import { reserve } from '@backend/booking/reserve';
import type { Session } from '@backend/booking/session';
import { MEMBERS } from '@backend/fixtures/members';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BookingFlowStack } from '@/app/navigation/BookingFlowStack';
import { getStore, readState } from '@/core/store/access';
import { sendLogin } from '@/member/session/manager/sendLogin';
import { followOtherWindows } from '@/member/session/restoreSession';
import { storedToken } from '@/member/session/storedLogin';
import { retrieveSessionIDPromise } from '@/member/session/useSessionID';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { lapse, logIn } from '@/testing/member';
import { renderAppHook, renderScreen } from '@/testing/render';
import type { SavedPassenger } from './model/cartAnswer';
import { PassengerGender } from './passengers/defaultPassenger';
import { ageOf } from './passengers/passengerDraft';
import { peopleOf } from './passengers/passengerPicks';
import { usePassenger } from './passengers/usePassenger';
import { removeSearchFlight } from './search/searchSession';
import { setParty } from './store/bookingFormSlice';
import type { Wish } from './testing';
import { dayIn, refreshCart, selectBooking } from './testing';

/**
 * Holds the callback last handed to `subscribeSecureStorage`; calling it plays a storage change
 * made by another window. The mock's unsubscriber does nothing, so the callback stays here after a
 * test has stopped following.
 */
let onOtherWindow = (): void => undefined;
jest.mock('@/platform/secureStorage', () => ({
  ...jest.requireActual('@/platform/secureStorage'),
  subscribeSecureStorage: (onChange: () => void) => {
    onOtherWindow = onChange;
    return () => undefined;
  },
}));

/**
 * The outbound day is left at the default of 30, so the stay is a week. `searchAnew` spreads its
 * wish over this, which lets `{ day: 33 }` keep both adults and the return on day 37.
 */
const TRIP: Wish = { adults: 2, returnDay: 37 };

const phone = { countryCode: '52', number: '5587654321', type: 'MOBILE' };
const info = { countryResidence: 'PE', isWheelChair: false, type: 'ADT' };

/** As the picker saves them. */
const PARTY: SavedPassenger[] = [
  {
    passengerIndex: 1,
    passengerDetails: { firstName: 'EVA', lastName: 'RIOS', middleName: '' },
    passengerInfo: {
      ...info,
      dateOfBirth: '1988-04-02',
      gender: PassengerGender.FEMALE,
      emails: ['eva@example.com'],
      phones: [phone],
    },
    documentInfo: {
      dateOfBirth: '1988-04-02',
      documentNumber: 'P1234567',
      documentType: 'P',
      expirationDate: '2039-01-01',
      issueDate: '1988-04-02',
      issuingCountry: 'PER',
      nationality: 'PER',
    },
  },
  {
    passengerIndex: 2,
    passengerDetails: { firstName: 'IVAN', lastName: 'PAZ', middleName: '' },
    passengerInfo: {
      ...info,
      dateOfBirth: '1990-09-09',
      gender: PassengerGender.MALE,
      emails: [],
      knownTravelerNumber: '123',
      phones: [],
    },
  },
];

let session: Session;

/** The steps up to this one, each over the one before. */
async function open(step: Step) {
  // Opening 'ReviewAndPayView' builds a stack of three routes with index 2, so going back really
  // leads through the earlier steps. `STEPS` is declared further down, which works because it is
  // read only when a test calls this.
  const routes = STEPS.slice(0, STEPS.indexOf(step) + 1).map((name) => ({ name }));
  const { navigation } = renderScreen(<BookingFlowStack />, {
    route: 'BOOKING_STACK',
    initialState: { routes: [{ name: 'BOOKING_STACK', state: { index: routes.length - 1, routes } }] },
  });
  await settle();
  return navigation;
}

/** Chooses flights of another search. */
async function searchAnew(wish: Wish): Promise<void> {
  // The old screens go first, as the booking helpers have to fill the cache before anything is
  // drawn. The kept search is dropped too, so that the flights come from a new one.
  screen.unmount();
  removeSearchFlight();
  ({ session } = await selectBooking({ ...TRIP, ...wish }));
  await open('ReviewItinerary');
}

const STEPS = ['ReviewItinerary', 'CustomizeTrip', 'ReviewAndPayView'] as const;
type Step = (typeof STEPS)[number];

function type(label: string, texts: string[]): void {
  // Texts go to the fields of that label in the order they stand on the screen: the first text to
  // the first passenger's open form, the second to the next.
  for (const [at, text] of texts.entries())
    fireEvent.changeText(screen.getAllByLabelText(label)[at] ?? screen.root, text);
}

/**
 * Logs in straight at the back end and writes the token to storage, passing by the login of the
 * app under test. The app can learn of it only from the storage callback, which therefore runs
 * after the write.
 */
async function logInElsewhere({ accountNumber, password } = MEMBERS.ANA): Promise<void> {
  const stop = followOtherWindows();
  const sessionId = (await retrieveSessionIDPromise()).data?.session_id ?? '';
  const credentials = { account: accountNumber, password };
  const { token } = await sendLogin({ credentials, sessionId, type: 'Init' });
  const stored = { accountNumber, passwordPolicyMet: true, sessionId, token };
  await storedToken.write({ ...stored, timeToExpire: Date.now() + 600_000 });
  await act(async () => onOtherWindow());
  // The callback returns nothing to wait for, so the store tells when the app has taken the login
  // over.
  await waitFor(() => expect(readState().profileSlice.isLogeedIn).toBe(true));
  stop();
}

/**
 * Turns down the offer to log in again, so the booking goes on without the member.
 */
async function lapseForGood(): Promise<void> {
  await lapse();
  fireEvent.press(await screen.findByText('Not now'));
}

/**
 * Each runs with the step already open. 'a step back' is empty because the test itself goes back
 * to the review afterwards.
 */
const EVENTS: Record<string, () => unknown> = {
  'a step back': () => undefined,
  'a login': () => logIn(),
  'a login in another window': () => logInElsewhere(),
  'a login that lapses': () => logIn().then(lapseForGood),
  'an edited search': () => searchAnew({ day: 33 }),
  'another return day': () => searchAnew({ returnDay: 38 }),
  'an ended session': () => {
    // Dates the last use to 1970, so the session counts as long idle; the same trip is then
    // searched again and gets another session.
    session.lastUsed = 0;
    return searchAnew({});
  },
};

/**
 * Waiting for the next step's heading shows that the review let the passengers through, and keeps
 * the expectations from running before they were sent.
 */
async function goOn(): Promise<void> {
  fireEvent.press(await screen.findByText('Continue'));
  await screen.findByText('Anything to add?');
}

/** The names on the tickets of whatever the cart holds. */
const ticketed = () =>
  reserve(session, backend.world, { reservationCode: 'WHOFLY', tickets: 2 }).passengers.map(
    ({ passengerDetails: { firstName, lastName } }) => `${firstName} ${lastName}`,
  );

/** Both have been named and saved. */
async function tellAirline(wish: Wish = {}, party = PARTY): Promise<void> {
  // The order matters: flights open the session, the hook saves the people into it, and the form's
  // party comes last. The party is what can outlive this session when a new search replaces it.
  ({ session } = await selectBooking({ ...TRIP, ...wish }));
  const { result, unmount } = renderAppHook(() => usePassenger({ subFunnel: '' }));
  await act(() => result.current.onSavePassengers({ passengers: party }));
  unmount();
  // Only the first passenger gets the contact; for the others `at === 0 && contact` is false, and
  // spreading false adds nothing.
  const contact = { email: 'eva@example.com', phone: { phoneCode: '52', phoneNumber: phone.number } };
  const people = party.map(({ passengerDetails, passengerInfo }, at) => ({
    pick: { ...passengerDetails, ...(at === 0 && contact) },
    type: ageOf(passengerInfo.type),
  }));
  getStore().dispatch(setParty(peopleOf(people)));
}

/**
 * Seven events on three steps make 21 rows; an event added to `EVENTS` is tried on each step by
 * itself.
 */
const rows = STEPS.flatMap((step) => Object.keys(EVENTS).map((event) => [event, step] as const));

test.each(rows)('after %s on %s the same people fly', async (event, step) => {
  await tellAirline();
  const navigation = await open(step);
  await EVENTS[event]?.();
  // From the payment step this goes back twice, from the extras once. After a new search the
  // review is already on show, so there is nothing to leave.
  while (navigation.isReady() && navigation.getCurrentRoute()?.name !== 'ReviewItinerary')
    await act(async () => navigation.goBack());
  await goOn();
  // `toMatchObject` tolerates further fields on a passenger but not a further passenger or another
  // order, so this also proves that nobody was doubled or swapped.
  expect(session.passengers).toMatchObject(PARTY);
  expect(ticketed()).toEqual(['EVA RIOS', 'IVAN PAZ']);
});

test.each([
  ['take their details along', false, ['IVAN PAZ', 'EVA RIOS']],
  ['leave a bag with its owner', true, ['EVA RIOS', 'IVAN PAZ']],
])('two names in the other order %s', async (_what, hasBag, order) => {
  await tellAirline();
  const [eva, ivan] = session.passengers;
  const bag = { ancillaryCode: '08K', currencyPerItinerary: [], currencyPerLeg: [], quantity: 1, type: '' };
  if (hasBag) eva?.ancillaries.push(bag);
  // The bag was put into the back end's session directly, so the cached cart does not know of it
  // until it is fetched again.
  await refreshCart(session);
  await open('ReviewItinerary');
  for (const name of [/^Eva/, /^Ivan/]) fireEvent.press(await screen.findByText(name));
  // The names are typed crosswise: Ivan into the place that was Eva's, and Eva into his.
  type('First name', ['IVAN', 'EVA']);
  type('Last name', ['PAZ', 'RIOS']);
  await goOn();
  expect(ticketed()).toEqual(order);
  const born = session.passengers.map(({ passengerInfo }) => passengerInfo.dateOfBirth);
  // Without a bag the places swap and the birth dates move along with the names. With one, Eva
  // keeps the first place, and both dates stay where they were.
  expect(born).toEqual(hasBag ? ['1988-04-02', '1990-09-09'] : ['1990-09-09', '1988-04-02']);
  // The contact belongs to the first place and not to a person: Ivan had no e-mail of his own, yet
  // carries Eva's when he moves there.
  expect(session.passengers[0]?.passengerInfo.emails).toEqual(['eva@example.com']);
  // `Number(hasBag)` is 1 or 0, so the bag has to remain on the passenger who had it at the start
  // and must not turn up on the other.
  expect([eva, ivan].map((passenger) => passenger?.ancillaries.length)).toEqual([Number(hasBag), 0]);
});

test('a son who has his father’s name keeps his own birth date when somebody else flies for the father', async () => {
  const [eva, ivan] = PARTY;
  if (!eva || !ivan) throw new Error('The party is too small');
  // For a flight in 2027 this gives 2019-01-15: seven or eight years old on the day, a child
  // either way.
  const born = `${Number(dayIn(30).slice(0, 4)) - 8}-01-15`;
  const son = {
    ...ivan,
    passengerDetails: eva.passengerDetails,
    passengerInfo: { ...ivan.passengerInfo, dateOfBirth: born, type: 'CHD' },
  };
  await tellAirline({ adults: 1, childs: 1 }, [eva, son]);
  await open('ReviewItinerary');
  // Both rows begin with Eva, as the son bears the same name; the first is the adult's.
  fireEvent.press((await screen.findAllByText(/^Eva/))[0] ?? screen.root);
  type('First name', ['LUZ']);
  await goOn();
  // Luz is new, so Eva's 1988-04-02 must not stay with the first place, nor may the son's date
  // slip into it through the shared name.
  expect(session.passengers.map(({ passengerInfo }) => passengerInfo.dateOfBirth)).toEqual([
    '1900-01-01',
    born,
  ]);
});

test('whoever is typed over a passenger with a bag is told to have it', async () => {
  await tellAirline();
  const bag = { ancillaryCode: '08K', currencyPerItinerary: [], currencyPerLeg: [], quantity: 1, type: '' };
  session.passengers[0]?.ancillaries.push(bag);
  await refreshCart(session);
  await open('ReviewItinerary');
  fireEvent.press(await screen.findByText(/^Eva/));
  type('First name', ['LUZ']);
  await goOn();
  // Only the first name was typed, so the surname stays. The bag keeps its place and passes to
  // Luz, which is why the traveller has to be told.
  expect(ticketed()).toEqual(['LUZ RIOS', 'IVAN PAZ']);
  expect(screen.getByText('Luz Rios now has the seats and extras that were for Eva Rios.')).toBeTruthy();
});

test.each([
  ['over it', () => fireEvent.press(screen.getByText(/^Log in/)), () => logIn()],
  ['in another window', () => undefined, () => logInElsewhere()],
])('a login %s while a name is being typed takes nobody’s place', async (_where, cover, log) => {
  // No party is saved beforehand: the cart's one adult is nameless, just the place a member's
  // profile could fill at login.
  ({ session } = await selectBooking());
  const navigation = await open('ReviewItinerary');
  type('First name', ['José']);
  type('Last name', ['Peña']);
  type('Email', ['jose@example.com']);
  type('Phone number', ['5512345678']);
  cover();
  await log();
  // The login may have left another screen on top; the half-filled review has to be underneath
  // with its texts intact.
  if (navigation.getCurrentRoute()?.name !== 'ReviewItinerary') await act(async () => navigation.goBack());
  await goOn();
  // Ana is the one who logged in, but the typed name wins; the ticket carries it in capitals and
  // without accents.
  expect(ticketed()).toEqual(['JOSE PENA']);
});

test('a child who is an adult on the new day is asked about, and nobody is lost', async () => {
  const [eva, mia] = PARTY;
  if (!eva || !mia) throw new Error('The party is too small');
  // Twelve years to the day before day 30: still eleven on a flight on day 29, already twelve on
  // day 31. `mia` is the second of `PARTY`, so the child appears as Ivan below.
  const born = `${Number(dayIn(30).slice(0, 4)) - 12}${dayIn(30).slice(4)}`;
  const child = { ...mia, passengerInfo: { ...mia.passengerInfo, dateOfBirth: born, type: 'CHD' } };
  await tellAirline({ adults: 1, childs: 1, day: 29 }, [eva, child]);
  await searchAnew({ adults: 1, childs: 1, day: 31 });
  // `goOn` would fail here, since Continue brings up a question instead of the next step.
  fireEvent.press(await screen.findByText('Continue'));
  fireEvent.press(await screen.findByText('Search again'));
  // The form now counts two adults, and the former child has moved to the adults' names rather
  // than being dropped.
  expect(readState().bookingForm).toMatchObject({
    passengers: { adults: 2, childs: 0, infants: 0 },
    passengersWithProfile: { adults: [{ firstName: 'EVA' }, { firstName: 'IVAN' }], childs: [] },
  });
});

test('a member whose login lapses still flies, with all of the profile, and is found there again', async () => {
  await logIn();
  ({ session } = await selectBooking());
  const navigation = await open('ReviewItinerary');
  // The profile has to be filled in before the login lapses, or there would be nothing to keep.
  await screen.findByText(/^Ana/);
  await lapseForGood();
  await goOn();
  const ana = { dateOfBirth: '1990-05-14', ffNumber: '00123456782', gender: 'FEMALE' };
  expect(session.passengers[0]?.passengerInfo).toMatchObject(ana);
  await logIn();
  await act(async () => navigation.goBack());
  fireEvent.press(await screen.findByText(/^Ana/));
  // After the second login she is recognised as the member's own entry, not listed as a stranger
  // with the same name.
  expect(screen.getByRole('radio', { name: /^Ana/ })).toBeChecked();
});

test('whoever logs in elsewhere after another member’s login has lapsed gets nothing of that booking', async () => {
  await tellAirline();
  await logIn();
  await lapse();
  // G is a different member from Ana, who logged in before, so neither the form's names nor the
  // known passengers may pass over.
  await logInElsewhere(MEMBERS.G);
  expect(readState().bookingForm.passengersWithProfile).toEqual({ adults: [], childs: [], infants: [] });
  expect(readState().knownPassengers.passengers).toEqual([]);
});
