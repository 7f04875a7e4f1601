import { randomUUID } from 'node:crypto';
import { addAmounts } from '@/core/money/addAmounts';
import { bagsCodeOrder, CarryOnCode, codeSpecialBags } from '@/core/reservation/bagCodes';
import type { ExtraRecord, LegRecord, ReservationRecord } from '@/reservation/model/record';
import { benefitsOf } from '../booking/fareTerms';
import { isRefunded } from '../checkin/state';
import { CARRIER } from '../fixtures/parts';
import { changeReservation, reservationOf } from '../reservations/reservations';
import type { World } from '../world';

/** Ten points to the peso. */
export const RATES = { localToUSDcurrencyRate: 0.05, rateUsdMxn: 20, rateUsdPP: 0.005 };
export const POINTS_PER_PESO = 10;
const VAT = 0.16;

export interface Bag {
  name: string;
  kg: number;
  lb: number;
  /** Pesos for one leg, tax included. */
  total: number;
  /** The group in which a reservation holds it, if that is not the baggage. */
  groupCode?: string;
}

const checked = (codes: readonly string[], kg: number, lb: number, step: number) =>
  codes.map((code, index): [string, Bag] => [
    code,
    { name: `BAG ${kg}KG ${lb}LB`, kg, lb, total: (index + 1) * step },
  ]);

/** Every bag that is sold, by its code. */
export const BAGS: ReadonlyMap<string, Bag> = new Map([
  ...checked(bagsCodeOrder.extraBags, 25, 55, 500),
  ...checked(bagsCodeOrder.extraBagsLight, 20, 44, 400),
  [CarryOnCode.ADD_ON_CARRY_ON, { name: 'CARRY ON EXTRA 5KG 11LB', kg: 5, lb: 11, total: 300 }],
  [CarryOnCode.CARRY_ON, { name: 'CARRY ON 10KG 22LB', kg: 10, lb: 22, total: 450 }],
  ...codeSpecialBags.map((code): [string, Bag] => [
    code,
    { name: 'SPECIAL BAGGAGE', kg: 25, lb: 55, total: 900 },
  ]),
]);

/** The group in which a reservation holds what has this code. */
export const groupCodeOf = (code: string): string => BAGS.get(code)?.groupCode ?? 'BG';

const CHECKED: readonly string[] = Object.values(bagsCodeOrder).flat();

/** What a bag costs on a leg of that fare; nothing for a code that is not sold. Every offer and charge reads it. */
export function bagPriceOf(code: string, fareFamily?: string | null) {
  const full = BAGS.get(code)?.total;
  if (full === undefined) return undefined;
  const percentOff = CHECKED.includes(code) ? benefitsOf(fareFamily ?? '', true).checkedBagsDiscount : 0;
  const total = (full * (100 - percentOff)) / 100;
  const base = addAmounts([total / (1 + VAT)]);
  const totalTax = addAmounts([total, -base]);
  return {
    currencyCode: 'MXN',
    base,
    totalTax,
    taxDetails: [{ description: 'IVA', price: totalTax }],
    total,
    totalCPPoints: total * POINTS_PER_PESO,
    totalUSD: addAmounts([total / RATES.rateUsdMxn]),
  };
}

/** Bags are sold for a leg that has not left, and of which the airline flies some part. */
export const isOnSale = ({ segments, windowLegStatus }: LegRecord): boolean =>
  windowLegStatus !== 'CLOSED' && segments.some(({ operatingCarrier }) => operatingCarrier === CARRIER);

interface BagToDeliver {
  passengerNameNumber: string;
  legCode: string;
  code: string;
  /** The document that the charge issued for it. */
  emd?: string;
  /** What it has cost, where points have paid for it. */
  points?: number;
  /** The benefit through which it was free. */
  benefit?: 'isRedemptionCobrand' | 'isRedemptionFF' | 'isRedemptionTier';
}

/** The record with one more paid bag; nothing when it has no such traveller, or the bag is not sold on that leg. */
export function withBag(record: ReservationRecord, bag: BagToDeliver): ReservationRecord | undefined {
  const { benefit, code, emd = '', legCode, passengerNameNumber, points } = bag;
  const owner = record.passengers.find((passenger) => passenger.passengerNameNumber === passengerNameNumber);
  const leg = record.bookedLegCollection.find((each) => each.legCode === legCode);
  const price = bagPriceOf(code, leg?.fareFamily);
  if (!owner || isRefunded(owner) || !leg || !isOnSale(leg) || !price) return undefined;
  const { base, total, totalTax } = benefit ? { base: 0, total: 0, totalTax: 0 } : price;
  const extra: ExtraRecord = {
    id: randomUUID(),
    status: 'PAID',
    code,
    groupCode: groupCodeOf(code),
    nameDescription: BAGS.get(code)?.name ?? '',
    currency: { currencyCode: price.currencyCode, base, points, totalTaxes: totalTax, total },
    emd,
    passengerId: owner.id,
    segmentCode: leg.segments.map(({ segmentCode }) => segmentCode).join('.'),
    ...(benefit && { [benefit]: true }),
  };
  return {
    ...record,
    passengers: record.passengers.map((passenger) =>
      passenger === owner ? { ...owner, ancillaries: [...owner.ancillaries, extra] } : passenger,
    ),
  };
}

/** Puts a paid bag on a reservation; false when it can't be delivered. */
export function deliverBag(reservationCode: string, world: World, bag: BagToDeliver): boolean {
  const record = reservationOf(reservationCode, world);
  if (!record || !withBag(record, bag)) return false;
  return changeReservation(reservationCode, world, (kept) => withBag(kept, bag) ?? kept);
}
