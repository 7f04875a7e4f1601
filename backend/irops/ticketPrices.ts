import { addAmounts, sharesOf } from '@/core/money/addAmounts';
import type { PassengerRecord, ReservationRecord } from '@/reservation/model/record';
import { isInfant, isRefunded } from '../checkin/state';
import type { World } from '../world';

/** What was paid for tickets after their sale, by their numbers. */
const paidLater = (_world: World) => new Map<string, number>();

/** A refund gives this back with the ticket. */
export function addToTicket({ ticketInfo }: PassengerRecord, amount: number, world: World): void {
  const prices = world.of(paidLater);
  prices.set(ticketInfo.eticket, addAmounts([prices.get(ticketInfo.eticket), amount]));
}

/** The party has paid for a better fare or cabin: those who fly, in equal parts. */
export function addToTickets({ passengers }: ReservationRecord, amount: number, world: World): void {
  const flying = passengers.filter((passenger) => !isInfant(passenger) && !isRefunded(passenger));
  const shares = sharesOf(amount, flying.length);
  for (const [index, passenger] of flying.entries()) addToTicket(passenger, shares[index] ?? 0, world);
}

export const paidLaterFor = (eticket: string, world: World): number => world.of(paidLater).get(eticket) ?? 0;
