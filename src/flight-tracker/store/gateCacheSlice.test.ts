/*
 * Runs short lists of actions through the reducer alone, without a store, and checks the two flags
 * of one segment after the last step: whether its gate is still the first one, and whether its
 * toast is open.
 */
import { closeToast, gateCacheSlice, updateGate } from './gateCacheSlice';

const key = { legCode: 'MEX_CUN', segmentCode: 'MEX_CUN_0047' };
const gate = (name: string) =>
  updateGate({ ...key, gate: name, flight: 'ZQ 47', origin: 'MEX', destination: 'CUN', terminal: '2' });

test.each([
  ['the first gate opens the toast', [gate('12')], { isFirstTime: true, isOpen: true }],
  ['the same gate again changes nothing', [gate('12'), gate('12')], { isFirstTime: true, isOpen: true }],
  ['a changed gate is no first one', [gate('12'), gate('14')], { isFirstTime: false, isOpen: true }],
  [
    'a closed toast stays closed',
    [gate('12'), closeToast(key), gate('12')],
    { isFirstTime: false, isOpen: false },
  ],
  ['until the gate changes', [gate('12'), closeToast(key), gate('14')], { isFirstTime: false, isOpen: true }],
  [
    'the first gate is no change, although a toast was closed before it',
    [updateGate({ ...gate('9').payload, segmentCode: 'other' }), closeToast(key), gate('12')],
    { isFirstTime: true, isOpen: true },
  ],
  ['an unknown gate is nothing to tell', [gate('-')], { isFirstTime: true, isOpen: false }],
])('%s', (_rule, steps, expected) => {
  // Each case starts from an empty cache. Gate 12, closing, then gate 14 gives first and open,
  // then neither, then open but no longer first.
  const state = steps.reduce(gateCacheSlice, {});
  expect(state).toMatchObject({ MEX_CUN: { MEX_CUN_0047: expected } });
});
