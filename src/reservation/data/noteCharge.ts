import { storage } from '@/platform/storage';
import { createUuid } from '@/platform/uuid';
import type { OpenCharge } from './openCharges';
import { CHARGE, markOf, openCharges, readCharges, setCharge, writeCharge } from './openCharges';
import { readReservations } from './reservationCache';

/**
 * What is paid for: a trip, or a booking from "MEX – CUN", which has no trip yet. Signs are what a booked trip shows once
 * it was paid for (`paidTrips.ts`).
 */
type Bought = { reservationCode: string; isHeld?: boolean; signs?: string[] } | { route: string };

/** How a purchase has the device remember its charge for as long as nobody knows what became of it. */
export interface ChargeNote {
  /**
   * Right before the charge. False where another window has sent one for the same since the press, or where the very same
   * was paid and doesn't show yet: the traveller has not heard of it, and nothing may be charged.
   */
  send: () => Promise<boolean>;
  /** It was answered, which settles nothing of an earlier one. The signs tell what was paid, where that is not all. */
  settle: (isPaid: boolean, signs?: readonly string[]) => void;
}

const newKey = (): string => CHARGE + createUuid();

function dropCharge(key: string): void {
  setCharge(key);
  storage.removeItem(key).catch(() => undefined);
}

/** It went through; with signs, for these alone. */
export function endCharge(key: string, signs?: readonly string[]): void {
  const charge = openCharges.read().get(key);
  const awaited = signs?.map((sign) => markOf(key, sign)) ?? charge?.awaited;
  if (charge) writeCharge(key, { ...charge, kind: 'paid', sentAt: Date.now(), awaited });
}

/** Whether it has paid for some of what is bought here, and no answer of the airline has shown that yet. */
function isRepeated(key: string, bought: Bought): boolean {
  const { awaited, kind } = openCharges.read().get(key) ?? {};
  const { signs = [] } = 'route' in bought ? {} : bought;
  return kind === 'paid' && signs.some((sign) => awaited?.includes(markOf(key, sign)));
}

/** The traveller has heard of it, and is asked before the next press pays. */
function bringUp(key: string): void {
  const charge = openCharges.read().get(key);
  if (charge?.kind === 'paid' && charge.awaited?.length) setCharge(key, { ...charge, kind: 'trip' });
}

/** Earlier releases kept the bookings under this key, all together. */
const OLD_BOOKINGS = 'store/unansweredPayment';

/** Takes them over, once. */
export async function takeOverOldBookings(): Promise<void> {
  const old = await storage.getItem(OLD_BOOKINGS);
  if (!old) return;
  await storage.removeItem(OLD_BOOKINGS);
  for (const { route, sentAt } of JSON.parse(old).data.payments)
    await writeCharge(newKey(), { kind: 'booking', sentAt, route, trips: [] });
}

/** Remembers of a trip that it may be paid for though it is on hold, or that its own booking was answered. */
export function noteTrip(
  kind: 'held' | 'answered',
  reservationCode: string,
  more: Partial<OpenCharge> = {},
): Promise<void> {
  const key = newKey();
  return writeCharge(key, { kind, sentAt: Date.now(), trips: [markOf(key, reservationCode)], ...more });
}

/** The charges for the same, by their keys. */
const alike = (bought: Bought): string[] =>
  [...openCharges.read()].flatMap(([key, { kind, route, trips }]) => {
    const isAlike =
      'route' in bought
        ? route === bought.route
        : !route && kind !== 'answered' && trips.includes(markOf(key, bought.reservationCode));
    return isAlike ? key : [];
  });

function toCharge(key: string, bought: Bought): OpenCharge {
  const sentAt = Date.now();
  if ('reservationCode' in bought) {
    const { isHeld, reservationCode, signs } = bought;
    const awaited = signs?.map((sign) => markOf(key, sign));
    return { kind: isHeld ? 'held' : 'trip', sentAt, trips: [markOf(key, reservationCode)], awaited };
  }
  const trips = readReservations().map(({ reservationCode }) => markOf(key, reservationCode));
  return { kind: 'booking', sentAt, route: bought.route, trips };
}

/** The note of one charge. Make it at the press: the traveller has heard of all that is open by then. */
export function noteCharge(bought: Bought): ChargeNote {
  const key = newKey();
  const known = alike(bought).filter((other) => !isRepeated(other, bought));
  return {
    send: async () => {
      // First written, then read: of two windows that do so at once, one finds the other's at least.
      await writeCharge(key, toCharge(key, bought));
      await readCharges().catch(() => undefined);
      const news = alike(bought).filter((other) => other !== key && !known.includes(other));
      for (const other of news) bringUp(other);
      if (news.length > 0) dropCharge(key);
      return news.length === 0;
    },
    settle: (isPaid, signs) => (isPaid ? endCharge(key, signs) : dropCharge(key)),
  };
}
