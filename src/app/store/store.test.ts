/*
 * Checks two promises of the store. The first test writes to the app's one store and reads back
 * through the request helpers, so it covers the link that the store module makes when it is
 * imported. The second leaves the store aside: it feeds each reducer in `slices` a marked state,
 * then a logout and a login, and compares what survives with the table of exceptions.
 */
import type { Reducer } from '@reduxjs/toolkit';
import { setTransactionId } from '@/booking/store/bookingFormSlice';
import { getXTransactionId, getXTransactionIdPreview } from '@/core/requests/conventions';
import { setSession } from '@/member/store/profileSlice';
import { slices } from './slices';
import { store } from './store';

// The id is dispatched after the store has started, so a helper that had kept an earlier value
// would fail here.
test('requests carry the transaction id of the booking form as it is now', () => {
  store.dispatch(setTransactionId('3f2a9c1e-0000-4000-8000-000000000000'));
  expect(getXTransactionId()).toBe('3f2a9c1e-0000-4000-8000-000000000000');
  // The preview is the part before the first hyphen in capitals: 3f2a9c1e becomes 3F2A9C1E.
  expect(getXTransactionIdPreview()).toBe('3F2A9C1E');
});

/** What is the device's or a saved trip's, not the member's. A new slice resets itself, or is named here. */
const OUTLASTS_A_LOGOUT: Partial<Record<keyof typeof slices, 'all' | string[]>> = {
  aircraftTypesCacheSlice: 'all',
  amenitiesCacheSlice: 'all',
  appSettingsSlice: 'all',
  brandedFareModalSlice: 'all',
  deletePNRCacheSlice: 'all',
  deleteReservationsSlice: 'all',
  directSaleList: 'all',
  flightStatusArrived: 'all',
  flightStatusSlice: 'all',
  gateCacheSlice: 'all',
  languageBundles: 'all',
  mealPreselectModalSlice: 'all',
  modalUpdateSlice: 'all',
  myTripsSlice: 'all',
  notificationsSlice: 'all',
  removedTrips: 'all',
  scheduleNotificationSlice: 'all',
  storefrontSlice: 'all',
  themeSchemaSlice: 'all',
  wheelchairAddSlice: 'all',
  // Offers are what the member has agreed to, and nobody else.
  appFunctionsSlice: ['friendsAndFamily', 'notificationRewardsPush', 'notificationTripUpdatePush'],
  bookingForm: ['transactionId'],
  profileSlice: [
    'biometricsRequestAttemptsMade',
    'displaySettingsIndex',
    'firstTimeOnApp',
    'hasSessionError',
    'isBiometricsEnabled',
    'onboarding',
    'reason',
    'tabIndex',
  ],
  reserveFlow: [
    'currentLastName',
    'currentLegCode',
    'currentPassengers',
    'currentPnrCode',
    'reservationCacheKey',
  ],
};

test('a logout leaves nothing of the member or of a flow in progress, and a login drops nothing', () => {
  const left: Record<string, 'all' | string[]> = {};
  for (const [name, reducer] of Object.entries(slices) as [string, Reducer][]) {
    // With no state to start from, a reducer answers with its initial state, whose keys are the
    // fields to mark.
    const fields = Object.keys(reducer(undefined, { type: 'start' }));
    // A slice that starts empty holds its entries by reservation code.
    const used = Object.fromEntries(
      (fields.length > 0 ? fields : ['CKIN02']).map((field) => [field, 'used']),
    );
    // Every field now holds the word 'used', whatever its real type, so a field that was reset
    // shows by no longer holding it.
    const after = reducer(used, setSession(false));
    // A field that the logout removed altogether reads as undefined here and counts as reset, too.
    const kept = Object.keys(used).filter((field) => after[field] === 'used');
    // 'all' demands the very same object back. A reducer that copies its state without changing it
    // is listed field by field instead, in sorted order, so the lists in the table must be
    // alphabetical.
    if (kept.length > 0) left[name] = after === used ? 'all' : kept.sort();
    // Compared by identity, so even an equal copy made at login fails. `profileSlice` is exempt
    // because `setSession` is its own action.
    if (name !== 'profileSlice') expect(reducer(used, setSession(true))).toBe(used);
  }
  // Works both ways: a slice that keeps something unlisted fails, and so does a listed one that
  // now resets itself.
  expect(left).toEqual(OUTLASTS_A_LOGOUT);
});
