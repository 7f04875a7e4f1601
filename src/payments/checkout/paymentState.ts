import { useSyncExternalStore } from 'react';
import { notePayment } from '@/core/navigation/paymentFlow';
import { shared } from '@/core/store/shared';
import type { ChargeNote } from '@/reservation/data/noteCharge';

/**
 * Only an "open" purchase can be paid. "unknown": the card may have been charged. "blocked": it was refused in a way
 * that a second try cannot mend. "checking": the reservation is asked about a payment that was unknown.
 */
export type PaymentState = 'open' | 'paying' | 'checking' | 'done' | 'unknown' | 'blocked';

/** An outcome is on its way, and the screen waits for it. */
export const isBusy = (state: PaymentState): boolean => state === 'paying' || state === 'checking';

/** What is shown of a card that has paid. */
export interface ShownCard {
  cardCode: string;
  lastDigits: string;
}

/** What a reservation shows of a purchase. */
export type Paid = boolean | 'partly';

/** What the driver remembers of a purchase between two presses. */
export interface Lock {
  state: PaymentState;
  contents?: string;
  /** Kept after an attempt that got no clear answer, so that the next one cannot charge again. */
  idempotencyKey?: string;
  /** Of the last charge that was sent, for as long as it may have succeeded. */
  card?: ShownCard;
  /** Right before that. */
  chargeSentAt?: number;
  /** Only where a card was sent to be charged. */
  note?: ChargeNote;
  wasPaid?: () => Promise<Paid>;
  recover?: () => Promise<unknown>;
  /** It was answered as a success, if not clearly: the reservation may be late, and never proves that it failed. */
  mayFollow?: boolean;
}

// Outside the store, and outside the driver's own file: it outlives screens and a logout, and anybody may read it.
const locks = shared<ReadonlyMap<string, Lock>>(new Map());

export const lockOf = (id: string): Lock => locks.read().get(id) ?? { state: 'open' };

export function setLock(id: string, lock: Lock): void {
  locks.replace(new Map(locks.read()).set(id, lock));
  notePayment(id, lock.state !== 'open' || isPaying());
}

/** Whether this purchase is being paid right now; without an id, whether any is. */
export const isPaying = (id?: string): boolean =>
  id === undefined ? [...locks.read().values()].some(({ state }) => isBusy(state)) : isBusy(lockOf(id).state);

/** Whether a purchase is being paid, or may have been: nobody may change or release what it holds then. */
export const isLocked = (id: string): boolean => isPaying(id) || lockOf(id).state === 'unknown';

export const usePaymentState = (id: string): PaymentState =>
  useSyncExternalStore(locks.subscribe, () => lockOf(id).state);

/** When the very same was sent to be charged without a clear answer: under its key it can be paid once only. */
export const useSentAt = (id: string, contents: string): number =>
  useSyncExternalStore(locks.subscribe, () => {
    const { chargeSentAt = 0, contents: sent, idempotencyKey, note } = lockOf(id);
    return note && idempotencyKey && sent === contents ? chargeSentAt : 0;
  });

/** Whether a card was sent for this purchase and may have been charged. */
export const useMayBeCharged = (id: string): boolean =>
  useSyncExternalStore(locks.subscribe, () => lockOf(id).note !== undefined);

export const useIsPaying = (id?: string): boolean =>
  useSyncExternalStore(locks.subscribe, () => isPaying(id));

/** Forgets every purchase, as at the start of the app. */
export const forgetPayments = (): void => locks.replace(new Map());
