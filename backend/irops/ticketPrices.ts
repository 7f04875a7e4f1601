import { addAmounts, sharesOf } from '@/core/money/addAmounts';
import type { ReservationRecord } from '@/reservation/model/record';
import { isInfant, isRefunded } from '../checkin/state';
import type { World } from '../world';

/** What was paid for tickets after their sale, by their numbers. */
const paidLater = (_world: World) => new Map<string, number>();

/** The party has paid for a better fare or cabin: a refund gives it back with the tickets of those who fly. */
export function addToTickets({ passengers }: ReservationRecord, amount: number, world: World): void {
  const prices = world.of(paidLater);
  const flying = passengers.filter((passenger) => !isInfant(passenger) && !isRefunded(passenger));
  const shares = sharesOf(amount, flying.length);
  for (const [index, { ticketInfo }] of flying.entries())
    prices.set(ticketInfo.eticket, addAmounts([prices.get(ticketInfo.eticket), shares[index]]));
}

export const paidLaterFor = (eticket: string, world: World): number => world.of(paidLater).get(eticket) ?? 0;
