import { addAmounts, sharesOf } from '@/core/money/addAmounts';
import type { ExtraRecord, PassengerRecord, ReservationRecord } from '@/reservation/model/record';
import { isInfant, isRefunded } from '../checkin/state';
import type { World } from '../world';

interface Paid {
  money: number;
  points: number;
}

/** What has been paid for seats and bags, for each in money or in points. */
export function paidFor(extras: readonly ExtraRecord[]): Paid {
  const prices = extras.filter(({ status }) => status === 'PAID').map(({ currency }) => currency);
  return {
    money: addAmounts(prices.map(({ points, total }) => (points ? 0 : total))),
    points: addAmounts(prices.map(({ points }) => points)),
  };
}

/** What was paid for tickets after their sale, by their numbers. */
const paidLater = (_world: World) => new Map<string, Paid>();

export const paidLaterFor = (eticket: string, world: World): Paid =>
  world.of(paidLater).get(eticket) ?? { money: 0, points: 0 };

/** A refund gives this back with the ticket. */
export function addToTicket({ ticketInfo }: PassengerRecord, paid: Paid, world: World): void {
  const before = paidLaterFor(ticketInfo.eticket, world);
  world.of(paidLater).set(ticketInfo.eticket, {
    money: addAmounts([before.money, paid.money]),
    points: addAmounts([before.points, paid.points]),
  });
}

/** The party has paid for a better fare or cabin: those who fly, in equal parts. */
export function addToTickets({ passengers }: ReservationRecord, amount: number, world: World): void {
  const flying = passengers.filter((passenger) => !isInfant(passenger) && !isRefunded(passenger));
  const shares = sharesOf(amount, flying.length);
  for (const [index, passenger] of flying.entries())
    addToTicket(passenger, { money: shares[index] ?? 0, points: 0 }, world);
}
