/*
 * Runs stores over a map of texts that plays the device, then looks either at the texts or at the
 * state of a second store over the same map. The map outlives the store, so starting twice with
 * one device is a restart. `start` gives the store back once the kept slices are in, and what is
 * dispatched after that is what gets written. The later tests also hand the kept texts to the
 * script of the web page and let the day and the login decide which booking comes back.
 */
import { readFileSync } from 'node:fs';
import { setItineraryList, setPassengersWithProfile } from '@/booking/store/bookingFormSlice';
import { setKnownPassengers } from '@/booking/store/knownPassengersSlice';
import { setDocumentEntries, setScannedPassportNR } from '@/checkin/store/storageReservationDocsSlice';
import { setLanguageCode } from '@/core/copy/languageSlice';
import { addPaymentDetail, createCart } from '@/extras/store/cartSlice';
import { addPaymentDetailUpgrade } from '@/extras/store/cartUpgradesSlice';
import { addFlightToWatchList } from '@/flight-tracker/store/flightStatusSlice';
import {
  setBiometricsReason,
  setDisplaySettingsIndex,
  setOnboarding,
  setOTPCode,
  setProfileData,
  setSavedLogInData,
  setSession,
} from '@/member/store/profileSlice';
import { changeNotificationTripUpdatePush } from '@/notifications/store/appFunctionsSlice';
import { setPaymentMethods } from '@/payments/store/paymentMethodsSlice';
import { addToCache } from '@/reservation/store/deletePNRCacheSlice';
import { setSelectedIropsPnr } from '@/reservation/store/reserveFlowSlice';
import { markOf } from '@/reservation/store/tripMark';
import { addReservation } from '@/reservation/store/wheelchairAddSlice';
import type { StateDriver } from './deviceEntries';
import type { AppStore } from './store';
import { createStore } from './store';

/** A device whose storage a test can read. */
function createDevice(kept: Record<string, string> = {}) {
  const texts = new Map(Object.entries(kept));
  return {
    texts,
    getItem: async (key: string) => texts.get(key) ?? null,
    // The map is filled during the call itself, before the promise settles. The tests rely on it:
    // they read the texts or start a second store right after a dispatch, without waiting for a
    // write.
    setItem: async (key: string, text: string) => void texts.set(key, text),
  };
}

/** Waits until the store has read its device. */
const restored = (store: AppStore): Promise<void> =>
  new Promise((resolve) => {
    // It looks at the state when an action arrives and not before, so it has to be called while
    // the device is still being read. On a store that is already restored it would wait for the
    // next action.
    const stop = store.subscribe(() => {
      if (!store.getState().isRestored) return;
      stop();
      resolve();
    });
  });

async function start(device: StateDriver) {
  const store = createStore(device);
  await restored(store);
  return store;
}

/**
 * What must not be kept is marked SECRET, so that one search finds it wherever it turns up. The
 * card number can't carry the mark and is searched for by its first digits, 4111.
 */
const card = {
  cardCode: 'VI',
  cardHolderName: 'SECRET-HOLDER',
  cardNumber: '4111111111111111',
  cardSecurityCode: 'SECRET-CVV',
  email: 'ana@mail.example',
  expireDate: '12-2030',
  maskedCreditCard: 'SECRET-MASKED',
  phone: { number: '5512345678' },
};

test('nothing secret that is typed into the app reaches the device', async () => {
  const device = createDevice();
  const { dispatch } = await start(device);

  dispatch(setSession(true));
  dispatch(setSavedLogInData({ account: 'SECRET-ACCOUNT', password: 'SECRET-PASSWORD' }));
  dispatch(setOTPCode('SECRET-OTP'));
  dispatch(setProfileData({ passport: [{ number: 'SECRET-PROFILE-PASSPORT' }] }));
  dispatch(createCart({ reservationCode: 'CKIN02', passengers: [] }));
  dispatch(addPaymentDetail({ reservationCode: 'CKIN02', paymentDetails: card }));
  dispatch(addPaymentDetailUpgrade(card));
  // The first name has no mark because a party may be kept by name, as the last test shows; the
  // e-mail address beside it may not.
  const traveler = { firstName: 'EVA', email: 'SECRET-EMAIL', id: '0' };
  dispatch(setPassengersWithProfile({ info: [traveler], type: 'adults' }));
  const passengerInfo = { dateOfBirth: 'SECRET-BIRTH', type: 'ADT' };
  const known = { isTold: true, passengerDetails: { firstName: 'EVA', lastName: '' }, passengerIndex: 1 };
  dispatch(setKnownPassengers([{ ...known, passengerInfo }]));
  dispatch(setPaymentMethods({ accountNumber: '', creditCard: [{ token: 'SECRET-TOKEN' }], giftCard: [] }));
  dispatch(
    setDocumentEntries({
      currentPnrCode: 'CKIN02',
      data: { '01.01': { passportNumber: 'SECRET-PASSPORT' } },
    }),
  );
  dispatch(
    setScannedPassportNR({
      currentPnrCode: 'CKIN02',
      scannedPassportNR: [
        {
          data: { passportNumber: 'SECRET-SCAN' },
          isEditManual: false,
          isScan: true,
          passengerID: '01.01',
        },
      ],
    }),
  );
  dispatch(
    setSelectedIropsPnr({
      reservationCode: 'CKIN02',
      lastName: 'PEREZ',
      transactionId: '',
      cookie: 'SECRET-COOKIE',
      execution: 'SECRET-EXECUTION',
      iropAffected: true,
    }),
  );

  // Keys and texts are searched together, so a secret that became part of a key would be found as
  // well.
  const written = [...device.texts].flat().join('\n');
  // Proves that something was written at all. On an empty device the search for secrets would pass
  // without saying anything.
  expect(written).toContain('"isLogeedIn":true');
  expect(written).not.toMatch(/SECRET|4111/);
});

test('a restart gives back the settings, the login flag and what still has to be done', async () => {
  const device = createDevice();
  const before = await start(device);
  for (const action of [
    setSession(true),
    setOnboarding(true),
    setDisplaySettingsIndex(3),
    setBiometricsReason('USER_DENIED'),
    setOTPCode('123456'),
    setLanguageCode('es'),
    changeNotificationTripUpdatePush(),
    addReservation({ reservationCode: 'CKIN02' }),
    addToCache({ params: 'PAST01', data: 'deleted', accountNumber: '00012345678' }),
    addFlightToWatchList({ flight: { segmentCode: 'MEX_CUN_0047' }, added: true }),
  ]) {
    before.dispatch(action);
  }

  const after = (await start(device)).getState();
  // The first store still holds 123456, the second has the empty code of a fresh start. Every
  // other field of the slice has to come back as it was.
  expect(after.profileSlice).toEqual({ ...before.getState().profileSlice, otpCode: '' });
  expect(after.profileSlice).toMatchObject({ isLogeedIn: true, onboarding: true, displaySettingsIndex: 3 });
  expect(after.languageBundles.languageCode).toBe('es');
  expect(after.appFunctionsSlice.notificationTripUpdatePush.value).toBe(true);
  expect(after.wheelchairAddSlice).toEqual({ CKIN02: true });
  // The quotes belong to the key. The account number comes back only in the mark that is made from
  // it and the reservation code.
  expect(after.deletePNRCacheSlice).toEqual({
    '"PAST01"': {
      data: 'deleted',
      mark: markOf({ accountNumber: '00012345678', reservationCode: 'PAST01' }),
    },
  });
  expect(after.flightStatusSlice.watchList).toEqual({
    MEX_CUN_0047: { segmentCode: 'MEX_CUN_0047', added: true },
  });
});

// The first text breaks off, so nothing is read from it and the language stays at its initial
// `en`. The second has no version and is taken as a bare record: its index 3 is laid over the
// defaults, and `firstTimeOnApp`, which it lacks, keeps its default.
test('an unreadable slice starts anew, the others are kept, and what happened meanwhile stands', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const device = createDevice({
    'store/languageBundles': '{"languageCode":',
    'store/profileSlice': '{"displaySettingsIndex":3}',
  });
  const store = createStore(device);
  // Dispatched in the same tick as the start, before any answer of the device can be in. Restoring
  // must lay the kept slices over the state of that later moment, or this cart would be lost.
  store.dispatch(createCart({ reservationCode: 'CKIN02', passengers: [] }));
  await restored(store);

  const { cartSlice, languageBundles, profileSlice } = store.getState();
  expect(languageBundles.languageCode).toBe('en');
  expect(profileSlice).toMatchObject({ displaySettingsIndex: 3, firstTimeOnApp: true });
  expect(Object.keys(cartSlice)).toEqual(['CKIN02']);
  warn.mockRestore();
});

test.each([
  [1, 'light'],
  [2, undefined],
  [3, 'light'],
] as const)('the page itself starts in the theme that was chosen: %i', async (choice, theme) => {
  const device = createDevice();
  const store = await start(device);
  store.dispatch(setDisplaySettingsIndex(choice));
  store.dispatch(setOnboarding(true));
  // The path counts from the directory in which the tests run. Should the page lose its plain
  // script tag, an empty script runs, no theme is set, and the rows that expect `light` fail.
  const [, script = ''] = /<script>(.*?)<\/script>/s.exec(readFileSync('public/index.html', 'utf8')) ?? [];
  const page = { documentElement: { dataset: {} as { theme?: string } } };
  // The script gets the very texts that the store wrote, so a change to their keys or form that
  // the page doesn't follow shows up here.
  const localStorage = { getItem: (key: string) => device.texts.get(key) ?? null };
  const run = new Function('localStorage', 'document', 'matchMedia', 'addEventListener', script);
  run(
    localStorage,
    page,
    () => ({ matches: true }),
    () => undefined,
  );
  expect(page.documentElement.dataset.theme).toBe(theme);
});

// The first and third rows differ in the id alone: without a login, a passenger with an id is
// dropped and one without is kept. The second row shows that the login brings her back.
test.each<[string, { days: number; id?: string; isLoggedIn?: boolean }, string[]]>([
  ['a guest’s party', { days: 5 }, ['EVA']],
  ['a member’s', { days: 5, id: '0', isLoggedIn: true }, ['EVA']],
  ['a member’s whose login has gone since', { days: 5, id: '0' }, []],
  ['one whose day has passed', { days: -3 }, []],
])('a restart and %s', async (_what, { days, id, isLoggedIn = false }, names) => {
  const device = createDevice();
  const { dispatch } = await start(device);
  // The date is cut from UTC time. Three days back is over in every time zone, where one day might
  // not be.
  const departureDate = new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);
  const route = { departure: 'MEX', arrival: 'CUN', departureDate, returnDate: '' };
  dispatch(setSession(isLoggedIn));
  dispatch(setItineraryList([route]));
  dispatch(setPassengersWithProfile({ info: [{ firstName: 'EVA', id }], type: 'adults' }));
  const { bookingForm } = (await start(device)).getState();
  // The route depends on the day alone: in the third row it still leads to CUN although the party
  // is gone, while for a past day it is empty again.
  expect(bookingForm.itineraryList[0]?.arrival).toBe(days < 0 ? '' : 'CUN');
  const lists = [bookingForm.passengersWithProfile, bookingForm.passengersWithoutProfile];
  // Both lists must hold the same names, and an empty party must be an empty list: a missing
  // `adults` would fail here.
  for (const { adults } of lists) expect(adults?.map(({ firstName }) => firstName)).toEqual(names);
});
