import type { SearchLeg } from '@/booking/model/searchAnswer';
import { HAVE_BEDS } from '../fixtures/parts';
import { kilometres } from '../flights/timetable';

/** Part of every adult's and child's fare, in each direction. */
export const AIRPORT_TAX = 600;

/** What one adult pays for a flight in one fare family. */
export interface Tariff {
  fareFamily: string;
  cabinClass: string;
  bookingClass: string;
  seatsRemaining: number;
  /** From 0, the light fare's. The two fares of a round trip stand on one level. */
  level: number;
  total: number;
}

const LEVELS = ['light', 'basic', 'classic', 'flex'] as const;

type Level = (typeof LEVELS)[number];
type Families = Partial<Record<Level, string>>;

const NEWER = {
  main: { light: 'MAIN_LIGHT', basic: 'MAIN_BASIC', classic: 'MAIN_CLASSIC', flex: 'MAIN_FLEX' },
  plus: { basic: 'ZQPLUS_BASIC', classic: 'ZQPLUS_CLASSIC', flex: 'ZQPLUS_FLEX' },
  summit: { basic: 'SUMMIT_BASIC', classic: 'SUMMIT_CLASSIC', flex: 'SUMMIT_FLEX' },
  one: { basic: 'DEVUZUDOZ_BASIC', classic: 'DEVUZUDOZ_CLASSIC', flex: 'VOVEVEDEZ_UZOZ' },
};

const OLDER: Record<keyof typeof NEWER, Families> = {
  main: { basic: 'BASIC', classic: 'CLASSIC', flex: 'CLASSIC_FLEX' },
  plus: { classic: 'ZQPLUS', flex: 'ZQPLUS_FLEX' },
  summit: { classic: 'SUMMIT', flex: 'SUMMIT_FLEX' },
  one: { classic: 'DEVUZUDOZ', flex: 'VOVEVEDEZ_UZOZ' },
};

/** The cheapest flight each way between MEX and CUN costs the same on every day, so that sums can be done by hand. */
const FIXED: Record<string, { number: number; basic: number; toClassic: number }> = {
  MEX_CUN: { number: 47, basic: 1500, toClassic: 400 },
  CUN_MEX: { number: 1015, basic: 1200, toClassic: 500 },
};

/** The routes that have a light fare below the basic one, by their far end. */
const WITH_LIGHT = ['MTY', 'TIJ', 'MID'];

/** The same number from 0 to 9 for the same text. */
const digitOf = (text: string): number =>
  [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 9973, 7) % 10;

const inTens = (amount: number): number => Math.round(amount / 10) * 10;

/** What a leg is sold for, cheapest first within each cabin. */
export function tariffsOf({ legCode, segments, stops }: SearchLeg, isNewBF: boolean): Tariff[] {
  const [origin = '', destination = '', , flight, day = ''] = legCode.split('_');
  const number = Number(flight);
  const fixed = FIXED[`${origin}_${destination}`];
  const usual = (400 + kilometres(origin, destination) * 0.9) * (stops > 0 ? 0.9 : 1);
  const demand = 1 + digitOf(legCode) * 0.05 + digitOf(day) * 0.03;
  const basic = fixed
    ? fixed.basic + (number === fixed.number ? 0 : 90 + digitOf(legCode) * 80)
    : AIRPORT_TAX + inTens(usual * demand);
  const step = fixed?.toClassic ?? inTens(250 + usual * 0.15);
  const extra = { light: -inTens(step * 0.6), basic: 0, classic: step, flex: step * 3 };
  const hasLight = [origin, destination].some((airport) => WITH_LIGHT.includes(airport));

  const sell = (families: Families, cabinClass: string, bookingClass: string, above: number): Tariff[] =>
    (Object.entries(families) as [Level, string][])
      .filter(([level]) => level !== 'light' || hasLight)
      .map(([level, fareFamily]) => ({
        fareFamily,
        cabinClass,
        bookingClass,
        level: LEVELS.indexOf(level),
        seatsRemaining: level === 'basic' && number % 4 === 3 && number !== FIXED.CUN_MEX?.number ? 3 : 9,
        total: basic + extra[level] + above,
      }));

  const families = isNewBF ? NEWER : OLDER;
  const main = sell(families.main, isNewBF ? 'MAIN' : 'ECONOMY', 'Q', 0);
  // On some flights, 0511 among them, the front is sold out.
  if (number % 11 === 5) return main;
  const hasBeds = segments.every(({ aircraftType }) => HAVE_BEDS.includes(aircraftType));
  return [
    ...main,
    ...sell(families.plus, 'ZQ_PLUS', 'W', step * 2),
    ...sell(hasBeds ? families.one : families.summit, 'SUMMIT', 'J', step * (hasBeds ? 14 : 7)),
  ];
}
