/*
 * Adds up what a held trip still owes in money, points and taxes. The reservation's own price
 * counts as the flight, unpaid seats and ancillaries are grouped beside it, and the four sums are
 * added once more for the whole.
 */
import { addAmounts } from '@/core/money/addAmounts';
import type { ExtraRecord, PassengerRecord, ReservationRecord } from '@/reservation/model/record';

type Currency = ReservationRecord['currency'];

/**
 * Asks for no more than the sums read, so a caller can pass a single passenger with a share of the
 * fare.
 */
type Held = Pick<ReservationRecord, 'currency'> & {
  passengers: readonly Pick<PassengerRecord, 'ancillaries' | 'seats'>[];
};

/**
 * Codes not listed here fall under extras, so no ancillary is dropped or counted twice.
 */
const BAG_GROUPS = ['BG', 'TS'];

function sumOf(prices: readonly Currency[]) {
  const sum = (field: 'points' | 'total' | 'totalTaxes') => addAmounts(prices.map((price) => price[field]));
  return { points: sum('points'), total: sum('total'), totalTaxes: sum('totalTaxes') };
}

const groupOf = <Item extends ExtraRecord>(records: readonly Item[]) => {
  // Items already paid are left out of the list and the sums. One without a price stays in the
  // list and adds no amount.
  const items = records.filter(({ status }) => status !== 'PAID');
  return { ...sumOf(items.map(({ currency }) => currency ?? {})), items };
};

/** What is still to be paid of a held trip, by group and in all. */
export function currencyProductsOf({ currency, passengers }: Held) {
  const ancillaries = passengers.flatMap((passenger) => passenger.ancillaries);
  const flight = sumOf([currency]);
  const seats = groupOf(passengers.flatMap((passenger) => passenger.seats));
  const bags = groupOf(ancillaries.filter(({ groupCode }) => BAG_GROUPS.includes(groupCode)));
  const extras = groupOf(ancillaries.filter(({ groupCode }) => !BAG_GROUPS.includes(groupCode)));
  // A flight of 5,000 and a bag of 800 give 0 for seats and extras and 5,800 in all.
  const { points: totalPoints, total, totalTaxes } = sumOf([flight, seats, bags, extras]);
  return {
    bags,
    currencyCode: currency.currencyCode ?? 'MXN',
    extras,
    flight,
    seats,
    total,
    totalPoints,
    totalTaxes,
  };
}

export type CurrencyProducts = ReturnType<typeof currencyProductsOf>;
