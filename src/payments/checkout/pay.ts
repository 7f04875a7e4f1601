import { onlineManager } from '@tanstack/react-query';
import { isRefusal, ServiceFailure } from '@/core/requests/failure';
import { getStore } from '@/core/store/access';
import { saysNo } from '@/core/validation/expected';
import { createUuid } from '@/platform/uuid';
import type { ChargeNote } from '@/reservation/data/noteCharge';
import { mayBePaid } from '@/reservation/model/nextStep';
import { typedCardForgotten } from '../store/typedCardsSlice';
import type { Lock, Paid, ShownCard } from './paymentState';
import { lockOf, setLock } from './paymentState';

interface Screening {
  decision?: string;
  requestId?: string;
}

/** A gate gives the reason why the payment must stop, or nothing. */
type Gate = string | undefined | Promise<string | undefined>;

/** What the driver needs to know of a purchase. It is made at the press, of what the screen shows then. */
export interface Purchase<Answer> {
  /** Names the lock: the reservation code; in a booking, its session. */
  id: string;
  /** Changes with the items and amounts. No card data. */
  contents: string;
  /** Before the screening. It also notes what `wasPaid` will compare with. */
  check: () => Gate;
  screen?: () => Promise<Screening>;
  /** A screening that refuses or fails does not stop the purchase: it goes on with `isAccepted` false. */
  goesOnUnaccepted?: boolean;
  beforeCharge?: (screening: { isAccepted: boolean }) => Gate;
  /** What the confirmation tells of the card that pays. */
  card?: ShownCard;
  /**
   * Sends the one request, with the key as its header "idempotency-key". The confirmation tells of the card in here.
   * Gives nothing for a bare yes, which names no ticket, document or result: what it is worth, `wasPaid` tells.
   */
  charge: (attempt: {
    card?: ShownCard;
    idempotencyKey: string;
    isAccepted: boolean;
  }) => Promise<Answer | undefined>;
  /** Fetches the reservation and compares; rejects when it cannot look. "partly" while some of it does not show. */
  wasPaid?: () => Promise<Paid>;
  /** After a yes of `wasPaid`: does what the answer would have led to, and makes one up of the reservation. */
  recover?: () => Promise<Answer | undefined>;
  /** Has the device remember a card's charge until it is answered, whatever becomes of the app and the trip. */
  note?: ChargeNote;
  /** Fetches the prices anew and shows them; whether the total is another one now. */
  hasNewTotal?: () => Promise<boolean>;
  /** Further failures after which nobody knows whether the card was charged. */
  isUnknown?: (failure: unknown) => boolean;
  /** Further refusals after which Pay stays off. */
  staysOff?: (failure: unknown) => boolean;
  /** Ties the screening to the reservation once it is paid; nobody waits for it. */
  remark?: (requestId: string) => Promise<unknown>;
  /** Hears of every outcome, also when its screen has gone. */
  onOutcome?: (outcome: CheckoutOutcome<Answer>) => void;
  /**
   * Empties the place of a typed card, which the screen fills again without the security code. Called at every outcome
   * but a stop, when no bank has seen the code.
   */
  wipe?: () => void;
}

export type CheckoutOutcome<Answer> =
  /** When the reservation told that it was paid, the answer is that of `recover`, if any. `isPartly`: of some of it. */
  | { kind: 'done'; answer?: Answer; isPartly?: boolean }
  /** No charge was sent. */
  | { kind: 'stopped'; reason: string; failure?: unknown }
  | { kind: 'refused'; reason: string; failure?: unknown }
  | { kind: 'unknown'; failure?: unknown };

/** The reasons that the driver gives itself; all others are a gate's or the service's. */
export const PayReasons = {
  OFFLINE: 'OFFLINE',
  /** A gate or the screening failed. */
  CHECK_FAILED: 'CHECK_FAILED',
  SCREENING: 'SCREENING',
  /** The purchase costs something else than the screen showed. It shows the new total by now. */
  TOTAL_CHANGED: 'TOTAL_CHANGED',
  /** There was no answer, and the reservation shows no payment yet. */
  NOT_PAID: 'NOT_PAID',
  /** Another window has sent a charge for the same since the press. */
  EARLIER_CHARGE: 'EARLIER_CHARGE',
  /** The service's: the card may be charged although nothing was delivered. */
  ROLLBACK_FAILED: 'ROLLBACK_FAILED',
} as const;

const LOOKS = 3;
const BETWEEN_LOOKS_MS = 2000;

const isAcceptedDecision = (decision?: string): boolean => decision === 'ACCEPT' || decision === 'REVIEW';

/** What the payment services say once they have decided. They do so under any status, also that of a breakdown. */
const VERDICTS = [
  PayReasons.ROLLBACK_FAILED,
  'PAYMENT_FAILED',
  'NO_PRODUCTS_ASSOCIATED',
  'INSUFFICIENT_FUNDS',
  'MAXIMUM_AMOUNT_EXCEEDED',
  'PAYMENT_AUTHORIZATION_FAILURE',
];

const isVerdict = (failure: unknown): boolean =>
  failure instanceof ServiceFailure &&
  failure.kind === 'refused' &&
  VERDICTS.some((verdict) => failure.reason.includes(verdict));

/** Nobody knows whether the card was charged. What is no service's failure is the purchase's own no. */
const leavesItOpen = (failure: unknown): boolean =>
  failure instanceof ServiceFailure &&
  !isVerdict(failure) &&
  (!isRefusal(failure) || failure.reason.endsWith('SERVER_ERROR'));

/** Why the service has refused. One that can't take the request as it is may want another price. */
async function refusalOf<Answer>(failure: unknown, { hasNewTotal }: Purchase<Answer>): Promise<string> {
  if (!(failure instanceof ServiceFailure)) return '';
  const { reason } = failure;
  const isNewTotal = reason.endsWith('BAD_REQUEST') && hasNewTotal && (await attempt(hasNewTotal));
  return isNewTotal ? PayReasons.TOTAL_CHANGED : reason;
}

/**
 * An answer with a good status that made no sense, or said yes and no more: what was bought may show on the reservation
 * a good while later.
 */
const isAnswered = (failure: unknown): failure is ServiceFailure | undefined =>
  failure === undefined || (failure instanceof ServiceFailure && failure.kind === 'unreadable');

/** The reservation tells that it was paid. */
const doneBy = async <Answer>(
  isPaid: Paid,
  recover?: () => Promise<Answer | undefined>,
): Promise<CheckoutOutcome<Answer>> => ({
  kind: 'done',
  answer: recover && (await attempt(recover)),
  ...(isPaid === 'partly' && { isPartly: true }),
});

/**
 * "Not paid" takes a no at every look: a charge may still be on its way, and a look that fails says nothing. It lets the
 * traveller try again and settles nothing, and is never said of what may follow.
 */
async function lookUp<Answer>(
  { recover, wasPaid }: Pick<Purchase<Answer>, 'recover' | 'wasPaid'>,
  mayFollow = false,
  failure?: unknown,
): Promise<CheckoutOutcome<Answer>> {
  let noes = 0;
  let isPaid: Paid = false;
  for (let look = 0; wasPaid && isPaid !== true && look < LOOKS; look += 1) {
    if (look > 0) await new Promise((resolve) => setTimeout(resolve, BETWEEN_LOOKS_MS));
    const found = await attempt(wasPaid);
    // What shows in part may be on its way, and is told as missing only when it still is at the last look.
    isPaid = found || isPaid;
    if (found === false) noes += 1;
  }
  if (isPaid) return doneBy(isPaid, recover);
  return noes === LOOKS && !mayFollow
    ? { kind: 'refused', reason: PayReasons.NOT_PAID, failure }
    : { kind: 'unknown', failure };
}

/** Nothing where the step fails. */
async function attempt<Result>(step: () => Result | Promise<Result>): Promise<Result | undefined> {
  try {
    return await step();
  } catch {
    return undefined;
  }
}

/** The charge of the press before, where the reservation shows it after all. */
async function boughtBefore<Answer>(earlier?: Lock): Promise<CheckoutOutcome<Answer> | undefined> {
  const isPaid = earlier?.wasPaid && (await attempt(earlier.wasPaid));
  // The same contents are the same kind of purchase.
  return isPaid ? doneBy(isPaid, earlier?.recover as Purchase<Answer>['recover']) : undefined;
}

async function run<Answer>(
  purchase: Purchase<Answer>,
  idempotencyKey: string,
  earlier?: Lock,
): Promise<CheckoutOutcome<Answer>> {
  let screening: Screening | undefined;
  let isAccepted = true;
  let asked: Pick<Purchase<Answer>, 'card' | 'recover' | 'wasPaid'> = purchase;
  try {
    if (!onlineManager.isOnline()) return { kind: 'stopped', reason: PayReasons.OFFLINE };
    const reason = await purchase.check();
    // What can't be bought any more may be what the press before has bought.
    if (reason) return (await boughtBefore<Answer>(earlier)) ?? { kind: 'stopped', reason };
    if (purchase.screen) {
      // Where nobody could ask, no card is to blame.
      screening = purchase.goesOnUnaccepted ? await attempt(purchase.screen) : await purchase.screen();
      isAccepted = isAcceptedDecision(screening?.decision);
      if (!isAccepted && !purchase.goesOnUnaccepted) return { kind: 'refused', reason: PayReasons.SCREENING };
    }
    const lastReason = await purchase.beforeCharge?.({ isAccepted });
    if (lastReason) return { kind: 'stopped', reason: lastReason };
    // The press before has charged after all, and under the same key the service gives the answer of that charge.
    if (earlier?.wasPaid && (await attempt(earlier.wasPaid))) asked = earlier as typeof asked;
    const note = isAccepted ? purchase.note : undefined;
    if (note && !(await note.send())) return { kind: 'stopped', reason: PayReasons.EARLIER_CHARGE };
    // Under one key there is one charge, and one note of it.
    if (note) earlier?.note?.settle(false);
    setLock(purchase.id, { ...lockOf(purchase.id), chargeSentAt: Date.now(), ...(note && { note }) });
  } catch (failure) {
    return { kind: 'stopped', reason: PayReasons.CHECK_FAILED, failure };
  }

  let outcome: CheckoutOutcome<Answer>;
  try {
    const answer = await purchase.charge({ card: asked.card, idempotencyKey, isAccepted });
    outcome = answer === undefined ? await lookUp(asked, true) : { kind: 'done', answer };
  } catch (failure) {
    outcome =
      leavesItOpen(failure) || purchase.isUnknown?.(failure)
        ? await lookUp(asked, isAnswered(failure), failure)
        : { kind: 'refused', reason: await refusalOf(failure, purchase), failure };
  }
  const requestId = screening?.requestId;
  if (outcome.kind === 'done' && requestId) void attempt(() => purchase.remark?.(requestId));
  return outcome;
}

/**
 * Whether nobody has to wonder any more. What doesn't show yet may still be charged, and of a charge that had no answer
 * before, not each refusal of another try tells.
 */
function isSettled(outcome: CheckoutOutcome<unknown>, isAnotherTry = false): boolean {
  if (outcome.kind === 'done') return !outcome.isPartly;
  if (outcome.kind !== 'refused' || !outcome.failure || outcome.reason === PayReasons.NOT_PAID) return false;
  return !isAnotherTry || isVerdict(outcome.failure);
}

function lockAfter(
  outcome: CheckoutOutcome<unknown>,
  lock: Lock,
  isOver = isSettled(outcome),
  staysOff = false,
): Lock {
  const { contents } = lock;
  if (outcome.kind === 'done') return { state: 'done', contents };
  if (outcome.kind === 'unknown') return { ...lock, state: 'unknown' };
  if (staysOff || outcome.reason === PayReasons.ROLLBACK_FAILED) return { state: 'blocked', contents };
  // Only the service's own no frees the key: an earlier attempt under it may yet arrive.
  return isOver ? { state: 'open', contents } : { ...lock, state: 'open' };
}

/** A typed card stays only with a purchase that can still be paid. */
function forgetCardUnlessOpen(id: string, { state }: Lock): void {
  if (state !== 'open') getStore().dispatch(typedCardForgotten(id));
}

/** A blocked purchase keeps a lock of its own, while others of its trip come and go. */
const blockOf = (id: string, contents: string): string => `${id} ${contents}`;

/**
 * The one way to pay: one press, at most one charge. It never rejects, and gives nothing for a press at a closed lock.
 * A screen calls it through `useCheckout`.
 */
export async function pay<Answer>(purchase: Purchase<Answer>): Promise<CheckoutOutcome<Answer> | undefined> {
  const { card, contents, id, recover, wasPaid } = purchase;
  const before = lockOf(id);
  if (before.state !== 'open') return undefined;
  const earlier = before.contents === contents && before.idempotencyKey ? before : undefined;
  const idempotencyKey = earlier?.idempotencyKey ?? createUuid();
  setLock(id, { ...earlier, state: 'paying', contents, idempotencyKey });

  const outcome = await run(purchase, idempotencyKey, earlier);
  const isSent = outcome.kind !== 'stopped' && (outcome.kind !== 'refused' || outcome.failure !== undefined);
  // Only of a charge that was sent can the reservation tell anything.
  // By the next look, a no in the answer and one of the reservation are two.
  const wasAnswered = outcome.kind === 'unknown' && isAnswered(outcome.failure);
  const mayFollow = wasAnswered && !saysNo((outcome.failure as ServiceFailure | undefined)?.body);
  const sent = { card, recover, wasPaid, mayFollow };
  const lock: Lock = { ...lockOf(id), ...(isSent && sent) };
  // Under the same key the service could only repeat itself, and nobody could ever pay.
  if (wasAnswered) delete lock.idempotencyKey;
  const staysOff = outcome.kind === 'refused' && purchase.staysOff?.(outcome.failure);
  const isOver = isSettled(outcome, earlier?.note !== undefined);
  const after = lockAfter(outcome, lock, isOver, staysOff);
  // What stays off may have been charged, and must not be asked for after a restart either.
  if (after.state !== 'blocked' && isOver) lock.note?.settle(outcome.kind === 'done');
  void attempt(() => purchase.onOutcome?.(outcome));
  forgetCardUnlessOpen(id, after);
  if (outcome.kind !== 'stopped') void attempt(() => purchase.wipe?.());
  if (after.state === 'blocked') setLock(blockOf(id, contents), after);
  setLock(id, after);
  return outcome;
}

/**
 * A payment screen has opened. What was paid makes room for the next purchase, and of one whose outcome is unknown the
 * reservation is asked again. That gives an outcome only where it is about the same contents.
 */
export async function reopenPayment(
  id: string,
  contents: string,
): Promise<CheckoutOutcome<unknown> | undefined> {
  const lock = lockOf(id);
  const isSame = lock.contents === contents;
  const fresh = lockOf(blockOf(id, contents));
  const isOver = lock.state === 'done' || lock.state === 'blocked';
  if (isOver || (lock.state === 'open' && fresh.state === 'blocked')) setLock(id, fresh);
  if (lock.state !== 'unknown' || !lock.wasPaid) return undefined;

  setLock(id, { ...lock, state: 'checking' });
  const outcome = await lookUp(lock, lock.mayFollow && mayBePaid(Date.now(), lock));
  if (lock.mayFollow && lock.note && outcome.kind === 'refused') {
    // Nobody knows, and nobody is kept from paying for ever: what the device remembers has them asked first.
    setLock(id, fresh);
    return undefined;
  }
  // Without a key it was answered with a no, and the reservation says so too.
  if (isSettled(outcome) || (outcome.kind === 'refused' && !lock.idempotencyKey))
    lock.note?.settle(outcome.kind === 'done');
  const isTold = isSame || outcome.kind === 'unknown';
  setLock(id, isTold ? lockAfter(outcome, lock) : fresh);
  return isTold ? outcome : undefined;
}
