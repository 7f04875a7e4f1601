/*
 * Pins the defaults that complete an error body and the waits between retries.
 */
import { retryDelay, toApiErrorPayload } from './conventions';

// Zero is falsy and becomes 500, while an empty reason is still a string and stays.
test.each([
  ['an absent body', undefined, { channel: 'app', httpCode: 500, reason: 'UNKNOWN REASON' }],
  ['a code as text', { httpCode: '404' }, { channel: 'app', httpCode: 404, reason: 'UNKNOWN REASON' }],
  ['a code of zero', { httpCode: 0, reason: '' }, { channel: 'app', httpCode: 500, reason: '' }],
])('the error value of %s is complete', (_case, body, expected) => {
  expect(toApiErrorPayload(body)).toEqual(expected);
});

test('waits longer from the second retry on', () => {
  expect([0, 1, 7].map(retryDelay)).toEqual([1000, 2000, 2000]);
});
