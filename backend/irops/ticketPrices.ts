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

/** What each way of a booking was sold for to an adult, without the airport tax, by reservation code. */
export const fares = (_world: World) => new Map<string, readonly number[]>();

export interface PaidLater extends Paid {
  /** The place of the leg that it was paid for; a change of flights keeps the places. */
  place: number;
}

/** What was paid for tickets after their sale, by their numbers. */
const paidLater = (_world: World) => new Map<string, PaidLater[]>();

/** What a refund of these parts of the legs, by their places, gives back beside the price of the ticket. */
export function paidLaterFor(eticket: string, parts: readonly number[], world: World): Paid {
  const paid = world.of(paidLater).get(eticket) ?? [];
  return {
    money: addAmounts(paid.map(({ money, place }) => money * (parts[place] ?? 0))),
    points: Math.round(addAmounts(paid.map(({ place, points }) => points * (parts[place] ?? 0)))),
  };
}

/** A refund gives this back with the ticket, as long as the leg is not flown. */
export function addToTicket({ ticketInfo }: PassengerRecord, paid: PaidLater, world: World): void {
  const prices = world.of(paidLater);
  prices.set(ticketInfo.eticket, [...(prices.get(ticketInfo.eticket) ?? []), paid]);
}

/** What was paid is for something that a refund gives back by itself. */
export const takeFromTicket = (
  passenger: PassengerRecord,
  { money, place, points }: PaidLater,
  world: World,
): void => addToTicket(passenger, { money: -money, place, points: -points }, world);

/** The party has paid for a better fare or cabin on these legs: those who fly, in equal parts. */
export function addToTickets(
  { passengers }: ReservationRecord,
  amount: number,
  places: readonly number[],
  world: World,
): void {
  const flying = passengers.filter((passenger) => !isInfant(passenger) && !isRefunded(passenger));
  for (const [index, share] of sharesOf(amount, flying.length).entries())
    for (const [leg, money] of sharesOf(share, places.length).entries()) {
      const [passenger, place] = [flying[index], places[leg]];
      if (passenger && place !== undefined) addToTicket(passenger, { money, place, points: 0 }, world);
    }
}
