/*
 * Pins down which outcome and which lock a press on Pay ends with, given a failed charge, later
 * looks at whether it was paid, a screening or a note of the attempt. `purchase` supplies a charge
 * that fails as scripted and `looks` scripts what `wasPaid` answers. The lock and the memory of an
 * earlier attempt outlive one call of `pay`, so the order of the calls within a test is part of
 * what it checks.
 */
import { toFailure } from '@/core/requests/failure';
import { withoutPausesBetweenLooks } from '@/testing/payments';
import type { Purchase } from './pay';
import { pay, reopenPayment } from './pay';
import type { Paid } from './paymentState';
import { isPaying, lockOf } from './paymentState';

withoutPausesBetweenLooks();

/**
 * Without a status it stands for a request that got no answer; 200 stands for a good status whose
 * body could not be made sense of, or named a reason against it.
 */
const failure = (status?: number, reason?: string) =>
  toFailure({ url: '', ok: status === 200, status, body: { reason }, isUnreadable: false, elapsed: 0 });

/** A purchase whose charges fail in turn with the given failures, and then succeed. */
function purchase(failures: unknown[], changes: Partial<Purchase<string>> = {}) {
  const keys: string[] = [];
  const fields: Purchase<string> = {
    id: 'ABC123',
    contents: 'a bag',
    check: () => undefined,
    charge: async ({ idempotencyKey }) => {
      // Noted before the charge can fail, so `keys` counts attempts and not successes. Copies made
      // with `{ ...fields }` share this list and the remaining failures, which lets a second press
      // carry on where the first stopped.
      keys.push(idempotencyKey);
      if (failures.length > 0) throw failures.shift();
      return 'paid';
    },
    ...changes,
  };
  return { fields, keys };
}

const looks = (...answers: (Paid | 'fails')[]) => ({
  wasPaid: async () => {
    const answer = answers.shift();
    // Running out of answers counts as a failed look, so a script also limits how many looks can
    // succeed: `looks()` fails from the start.
    if (answer === undefined || answer === 'fails') throw new Error('No answer');
    return answer;
  },
});

// Each row gives the failure, the changes to the purchase, the outcome and the lock. The last look
// decides: after a 504, three times no is a refusal, but no, no and a failed look stay unknown.
// After a 200 even three times no stay unknown, because the charge may have gone through.
test.each([
  ['a refusal', failure(402, 'NO'), {}, 'refused', 'open'],
  ['a failed rollback', failure(500, 'ROLLBACK_FAILED'), {}, 'refused', 'blocked'],
  ['a verdict under any status', failure(500, 'ERR.INSUFFICIENT_FUNDS'), {}, 'refused', 'open'],
  [
    'a refusal after which the purchase stays off',
    failure(402, 'NO'),
    { staysOff: () => true },
    'refused',
    'blocked',
  ],
  ['no answer and nobody to ask', failure(), {}, 'unknown', 'unknown'],
  ['an unreadable answer', failure(200), {}, 'unknown', 'unknown'],
  ['a plain breakdown', failure(500), {}, 'unknown', 'unknown'],
  ['a server error', failure(400, 'ERR.PC.PAYMENT.SERVICE.SERVER_ERROR'), {}, 'unknown', 'unknown'],
  ['what the purchase calls unknown', failure(400), { isUnknown: () => true }, 'unknown', 'unknown'],
  ['a charge that shows late', failure(503), looks(false, 'fails', true), 'done', 'done'],
  ['a charge that shows in part, and then nobody can look', failure(503), looks('partly'), 'done', 'done'],
  ['a no at every look', failure(504), looks(false, false, false), 'refused', 'open'],
  [
    'a yes that made no sense, and a late reservation',
    failure(200),
    looks(false, false, false),
    'unknown',
    'unknown',
  ],
  ['a last look that fails', failure(504), looks(false, false, 'fails'), 'unknown', 'unknown'],
])('%s', async (_name, thrown, changes, kind, state) => {
  const { fields, keys } = purchase([thrown], changes);
  // Both presses start before either is awaited. The second has to come back undefined, with one
  // key in all, or a double tap would charge twice.
  const presses = [pay(fields), pay(fields)];
  expect(isPaying('ABC123')).toBe(true);
  expect((await Promise.all(presses)).map((outcome) => outcome?.kind)).toEqual([kind, undefined]);
  expect([keys.length, lockOf('ABC123').state]).toEqual([1, state]);
});

test.each([
  ['stays after no clear answer', failure(504), 'a bag', true],
  ['is new after a clear refusal', failure(402), 'a bag', false],
  ['is new for other contents', failure(504), 'two bags', false],
])('the key %s', async (_name, thrown, contents, isSame) => {
  // Only the first charge fails, and its three looks say no. The key must survive a 504 for the
  // same contents, so that a repeat can be recognised as the same charge; a 402 or other contents
  // call for a new one.
  const { fields, keys } = purchase([thrown], looks(false, false, false));
  await pay(fields);
  await pay({ ...fields, contents });
  expect([keys.length, keys[0] === keys[1]]).toEqual([2, isSame]);
});

test('a charge that shows only before the second press is told of the card that it was taken from', async () => {
  const card = (lastDigits: string) => ({ cardCode: 'VI', lastDigits });
  const told: unknown[] = [];
  const { fields } = purchase([], {
    ...looks(false, false, false, false, true),
    card: card('1111'),
    charge: async (attempt) => {
      // `push` returns the new length, so the first charge fails and a later one is paid.
      if (told.push(attempt.card) === 1) throw failure(500);
      return 'paid';
    },
  });
  await pay(fields);
  await pay({ ...fields, check: () => 'STOPPED' });
  // This press offers the card ending in 2222 and its looks all fail, yet both charges must have
  // been told of 1111, the card of the first attempt.
  await pay({ ...fields, ...looks(), card: card('2222') });
  expect(told).toEqual([card('1111'), card('1111')]);
});

test('what the first press has bought late is told at the second, which finds nothing left to buy', async () => {
  // The first press uses up the three no's, which leaves the yes for the second. That press is
  // done although its check says NOT_HELD, and `recover` supplies the answer without another
  // charge.
  const { fields, keys } = purchase([failure(504)], {
    ...looks(false, false, false, true),
    recover: async () => 'paid late',
  });
  await pay(fields);
  expect(await pay({ ...fields, check: () => 'NOT_HELD' })).toEqual({ kind: 'done', answer: 'paid late' });
  expect([keys.length, lockOf('ABC123').state]).toEqual([1, 'done']);
});

// A missing decision counts like REJECT, while a screening without an answer stops the press
// instead of refusing it. With `goesOnUnaccepted` both go on to the charge, which is told that it
// was not accepted.
test.each([
  ['REVIEW', false, 'done', [true]],
  ['REJECT', false, 'refused', []],
  [undefined, false, 'refused', []],
  ['REJECT', true, 'done', [false]],
  ['no answer', false, 'stopped', []],
  ['no answer', true, 'done', [false]],
])('screened as %s, going on unaccepted: %s', async (decision, goesOnUnaccepted, kind, sent) => {
  // Filled only by the charge, so an empty list proves that nothing was charged.
  const accepted: boolean[] = [];
  const { fields } = purchase([], {
    goesOnUnaccepted,
    screen: async () => {
      if (decision === 'no answer') throw failure();
      return { decision, requestId: '1' };
    },
    charge: async ({ isAccepted }) => String(accepted.push(isAccepted)),
    remark: () => Promise.reject(new Error('A failed remark changes nothing')),
  });
  expect([(await pay(fields))?.kind, accepted]).toEqual([kind, sent]);
});

// One no is not enough here: `pay` ends as unknown in both rows. When the purchase is reopened, a
// second no settles it only where the first answer had named a reason.
test.each([
  [
    'a no under a good status, and later one of the reservation, are two',
    'PAYMENT_FAILED',
    'refused',
    'open',
  ],
  ['a yes that made no sense is never "not paid"', undefined, 'unknown', 'unknown'],
])('%s', async (_name, reason, kind, state) => {
  const { fields } = purchase([failure(200, reason)], { wasPaid: async () => false });
  expect((await pay(fields))?.kind).toBe('unknown');
  expect((await reopenPayment('ABC123', 'a bag'))?.kind).toBe(kind);
  expect(lockOf('ABC123').state).toBe(state);
});

// The limit lies between the two rows: at 14 minutes the lock holds, at 16 it opens. In both the
// note is sent and not settled, as nobody has learnt how the charge ended.
test.each([
  ['within a quarter of an hour stays closed', 14, 'unknown', 'unknown', 1],
  ['later can be paid again, with a key of its own, and stays noted', 16, undefined, 'open', 2],
])('what may have been paid and does not show %s', async (_name, minutes, kind, state, count) => {
  const noted: string[] = [];
  const { fields, keys } = purchase([failure(200)], {
    note: { send: async () => noted.push('sent') > 0, settle: () => noted.push('settled') },
    wasPaid: async () => false,
  });
  await pay(fields);
  // Moves the clock only after the first press, so that the attempt keeps its real time and seems
  // 14 or 16 minutes old.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
  expect((await reopenPayment('ABC123', 'a bag'))?.kind).toBe(kind);
  expect([lockOf('ABC123').state, noted.length]).toEqual([state, 1]);
  await pay(fields);
  // Counts different keys: 2 means that the later press charged as a payment of its own.
  expect(new Set(keys).size).toBe(count);
});

// The number tells whose note it is, the first press's or the second's. A next charge for the same
// contents settles note 1 as unpaid, even when it fails itself; note 2 stays open if that charge
// ends unclear. Another purchase leaves note 1 alone, since its answer says nothing about the bag.
test.each([
  ['a yes to the next press', [failure(504)], {}, ['sent 1', 'sent 2', 'settled 1', 'paid 2']],
  [
    'a refusal of the next press',
    [failure(504), failure(402, 'INSUFFICIENT_FUNDS')],
    {},
    ['sent 1', 'sent 2', 'settled 1', 'settled 2'],
  ],
  ['no answer again', [failure(504), failure(504)], {}, ['sent 1', 'sent 2', 'settled 1']],
  ['a no that tells nothing of it', [failure(504), failure(409)], {}, ['sent 1', 'sent 2', 'settled 1']],
  ['a next press that finds it bought', [failure(504)], { check: () => 'NOT_HELD' }, ['sent 1', 'paid 1']],
  ['another purchase', [failure(504)], { contents: 'a seat' }, ['sent 1', 'sent 2', 'paid 2']],
])('what does not show yet stays noted, until it ends by %s', async (_name, failures, next, expected) => {
  const noted: string[] = [];
  const note = (index: number) => ({
    send: async () => noted.push(`sent ${index}`) > 0,
    settle: (isPaid: boolean) => void noted.push(`${isPaid ? 'paid' : 'settled'} ${index}`),
  });
  let shows = false;
  const { fields } = purchase(failures, { wasPaid: async () => shows });
  expect(await pay({ ...fields, note: note(1) })).toMatchObject({ kind: 'refused', reason: 'NOT_PAID' });
  expect(noted).toEqual(['sent 1']);
  // Only the row with a `check` lets the first charge show by now, which is why its note ends as
  // paid and no second one is sent.
  shows = 'check' in next;
  await pay({ ...fields, ...next, note: note(2) });
  expect(noted).toEqual(expected);
});

// A part that shows is enough to call the purchase done, but settling the note would drop the part
// still awaited.
test('what shows in part is done, and stays noted for the rest', async () => {
  const settle = jest.fn();
  const { fields } = purchase([failure(504)], { wasPaid: async () => 'partly' });
  expect((await pay({ ...fields, note: { send: async () => true, settle } }))?.kind).toBe('done');
  expect(settle).not.toHaveBeenCalled();
});

test('where another window has charged for the same since the press, nothing is charged', async () => {
  let isAlone = false;
  // `send` resolving to false is what stops the press before the charge; true lets it go on.
  const { fields, keys } = purchase([], { note: { send: async () => isAlone, settle: () => undefined } });
  expect(await pay(fields)).toEqual({ kind: 'stopped', reason: 'EARLIER_CHARGE' });
  isAlone = true;
  // The length is read before the second `pay` runs, so the 0 belongs to the stopped press alone.
  expect([keys.length, (await pay(fields))?.kind]).toEqual([0, 'done']);
});

test('what is paid stays closed until a payment opens again, and what is unknown until it is known', async () => {
  // The failing looks keep the bag unknown, and that closes the whole trip, for a seat too. Only
  // the last answer, yes, clears the way.
  const { fields, keys } = purchase(
    [failure()],
    looks('fails', 'fails', 'fails', 'fails', 'fails', 'fails', true),
  );
  await pay(fields);
  expect((await reopenPayment('ABC123', 'a seat'))?.kind).toBe('unknown');
  expect(await pay({ ...fields, contents: 'a seat' })).toBeUndefined();
  // The bag was paid, which is no news of the seat.
  expect(await reopenPayment('ABC123', 'a seat')).toBeUndefined();
  // The first of these charges for the seat and closes the lock; the second must do nothing, as no
  // payment was reopened between them. That makes two keys, one for the bag and one for the seat.
  await pay({ ...fields, contents: 'a seat' });
  await pay({ ...fields, contents: 'a seat' });
  expect(keys).toHaveLength(2);
});
