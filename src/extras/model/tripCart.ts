import { addAmounts } from '@/core/money/addAmounts';
import { codeExtraBag } from '@/core/reservation/bagCodes';
import type { CardRecord } from '@/payments/model/cardRecord';
import type { PassengerRecord } from '@/reservation/model/record';

/** How an item is paid: with loyalty points or with money. */
export const PurchaseType = { REWARDS: 'REWARDS', REVENUE: 'REVENUE' } as const;

export type PurchaseType = (typeof PurchaseType)[keyof typeof PurchaseType];

/** A seat chosen for one passenger on one segment. */
export interface CartSeat {
  seatCode: string;
  segmentCode: string;
  sectionCode?: string;
  purchaseType: PurchaseType;
  isCashPayment: boolean;
  /** Price before tax. */
  subTotal: number;
  tax: number;
  total: number;
  totalCPPoints: number;
  totalUSD?: number;
  currencyCode?: string;
  /** What the two inventory systems need to sell the seat at this price. */
  sabrePrice?: unknown;
  farelogixPrice?: unknown;
  farelogixDesignator?: unknown;
  isChangeSeat?: boolean;
  /** The seat that this one replaces; empty when there is none. */
  seatCodeOld: string;
  seatIdOld: string;
  isRedemptionCobrand?: boolean;
  isRedemptionTier?: boolean;
  emd?: unknown;
  status?: unknown;
  subcodeProductZqr?: string;
}

/** A bag or another extra chosen for one passenger on one leg. */
export interface CartAncillary {
  code: string;
  legCode: string;
  groupCode: string;
  purchaseType: PurchaseType;
  isCashPayment: boolean;
  quantity?: number;
  owningCarrierCode?: string;
  currency: {
    base?: number;
    currencyCode?: string;
    tax: number;
    taxDetails?: { description: string; price: number }[];
    total: number;
    totalCPPoints: number;
    totalUSD?: number;
  };
  status?: string;
  commercialName?: string;
  ssrCode?: string;
  weightKg?: number;
}

export interface CartPassenger {
  /** The passenger's name number: every action finds the passenger by it. */
  passengerNameNumber: string;
  /** The passenger's id in the reservation. */
  nameNumber?: string;
  firstName?: string;
  lastName?: string;
  eticket?: string;
  type?: string;
  passengerData?: PassengerRecord;
  seats: CartSeat[];
  ancillaries: CartAncillary[];
}

/** What a cart is created from. */
export interface CartBase {
  reservationCode: string;
  passengers: CartPassenger[];
}

interface CartTotals {
  /** Money to pay, and the tax in it. */
  total: number;
  totalTax: number;
  subTotalSeats: number;
  subTotalBaggage: number;
  /** Points to pay, and what the items paid with them would cost in money. */
  totalPoints: number;
  totalCashPoints: number;
  subTotalSeatsPoints: number;
  subTotalBaggagePoints: number;
}

/** Conversion rates of the loyalty programme. */
export interface LoyaltyRates {
  localToUSDcurrencyRate: number;
  rateUsdMxn: number;
  rateUsdPP: number;
}

/** What a traveller is about to buy for one booked trip. */
export interface TripCart extends CartBase, CartTotals {
  currencyCode: string;
  /** The member's balance, and what the items paid in points leave of it. */
  userPoints: number;
  remainingUserPoints: number;
  /** At most one card. */
  paymentDetails?: CardRecord[];
  loyalty?: LoyaltyRates;
}

/** Whether an extra is baggage. What goes into the cabin is, also where the service puts it into another group. */
export const isBagInCart = ({ code, groupCode }: CartAncillary): boolean =>
  groupCode === 'BG' || codeExtraBag.includes(code);

interface Price {
  total: number;
  tax: number;
  totalCPPoints: number;
}

const sumOf = (prices: Price[], field: keyof Price): number =>
  addAmounts(prices.map((price) => price[field]));

const inMoney = ({ isCashPayment }: { isCashPayment: boolean }): boolean => isCashPayment;
const inPoints = ({ isCashPayment }: { isCashPayment: boolean }): boolean => !isCashPayment;
const priceOf = ({ currency }: CartAncillary): Price => currency;

/** The sums over everything that the passengers have chosen. */
export function totalsOf(passengers: CartPassenger[]): CartTotals {
  const seats = passengers.flatMap((passenger) => passenger.seats);
  const extras = passengers.flatMap((passenger) => passenger.ancillaries);
  const bags = extras.filter(isBagInCart);

  const moneySeats = seats.filter(inMoney);
  const pointsSeats = seats.filter(inPoints);
  const money = [...moneySeats, ...extras.filter(inMoney).map(priceOf)];
  const points = [...pointsSeats, ...extras.filter(inPoints).map(priceOf)];
  return {
    total: sumOf(money, 'total'),
    totalTax: sumOf(money, 'tax'),
    subTotalSeats: addAmounts(moneySeats.flatMap(({ subTotal, tax }) => [subTotal, tax])),
    subTotalBaggage: sumOf(bags.filter(inMoney).map(priceOf), 'total'),
    totalPoints: sumOf(points, 'totalCPPoints'),
    totalCashPoints: sumOf(points, 'total'),
    subTotalSeatsPoints: sumOf(pointsSeats, 'totalCPPoints'),
    subTotalBaggagePoints: sumOf(bags.filter(inPoints).map(priceOf), 'totalCPPoints'),
  };
}
