/*
 * Pins the exact text of the test ids, calling the builders directly and the hook inside a
 * rendered app whose session is set first.
 */
import { store } from '@/app/store/store';
import { setSession } from '@/member/store/profileSlice';
import { renderAppHook } from '@/testing/render';
import { buildDynamicID, generateAutomatedID, generateUniqueID } from './generateAutomatedID';
import { useCreateTestIds } from './useCreateTestIds';

test.each<[() => string, string]>([
  [() => generateAutomatedID('home', 'BUTTON', 'close'), 'home_btn_close_TestID'],
  [() => generateAutomatedID('home', 'ICON', 'close'), 'home_ccn_close_TestID'],
  [() => generateAutomatedID('home', 'SLIDER', 'fares'), 'home_scrl_fares_TestID'],
  [() => generateUniqueID('SLIDER', 'element-2'), 'zqr_sldr_element-2'],
  [() => generateUniqueID('LINK', 'more', 'home'), 'home_lnkr_more'],
  [() => buildDynamicID('ABC', 'Info', 'acquiHome'), 'acquiHomeabcInfo'],
  [() => buildDynamicID('', 'Acq', 'acquiHome'), 'acquiHomeAcq'],
])('%p gives %s', (build, id) => expect(build()).toBe(id));

test('a kind without a short form has no id', () => {
  // TEXT is a listed kind, but its unique form is undefined, so it fails like an unknown one.
  expect(() => generateUniqueID('TEXT' as never, 'title')).toThrow('Invalid component type');
  // Every object inherits `toString`, but it is no key of the table's own, so the lookup gives
  // undefined and the builder throws.
  expect(() => generateAutomatedID('home', 'toString' as never, 'x')).toThrow(
    'Invalid component type for generateAutomatedID: toString',
  );
});

// Logged out, the session part drops the tier, so GOLD leaves no trace in the second row. In the
// third, an undefined tier becomes the empty default and lands in PlatTitPh, after the flight
// part.
test.each([
  [true, 'GOLD', { withSessionId: true }, 'home_btn_LoggedInClasGoldSilvaddTrip_TestID'],
  [false, 'GOLD', { withSessionId: true }, 'home_btn_NotloggedinaddTrip_TestID'],
  [false, undefined, { withFligthId: true, withTierId: true }, 'home_btn_WithoutPlatTitPhaddTrip_TestID'],
])('logged in %p with tier %p', (isLoggedIn, tier, parts, id) => {
  store.dispatch(setSession(isLoggedIn));
  const { result } = renderAppHook(() => useCreateTestIds(tier));
  expect(
    result.current.createTestID({ screen: 'home', component: 'BUTTON', text: 'addTrip', ...parts }),
  ).toBe(id);
});
