import { bagsCodeOrder } from '@/core/reservation/bagCodes';
import { DefaultValues, ItemCategory2, ItemCategory3 } from './vocabulary';

const ADD_ON = '07X';
const CARRY_ON = '0CZ';

const ORDINALS = [
  ItemCategory3.FIRST,
  ItemCategory3.SECOND,
  ItemCategory3.THIRD,
  ItemCategory3.FOURTH,
  ItemCategory3.FIFTH,
  ItemCategory3.SIXTH,
  ItemCategory3.SEVENTH,
] as const;

/** The name of a bag's position, counted from 1; the empty text beyond the seventh. */
export const ordinalOf = (position: number): string => ORDINALS[position - 1] ?? '';

/** Bags are what the cart holds in the baggage group or under the code of a bag; a lounge pass is none. */
export const isBag = ({ code, groupCode }: { code: string; groupCode?: string }): boolean =>
  groupCode === 'BG' || [ADD_ON, CARRY_ON, ...Object.values(bagsCodeOrder).flat()].includes(code);

/** The kind of luggage that a code stands for. */
export function getLuggageType(code: string | undefined): string {
  if (code === ADD_ON) return ItemCategory2.HAND_LUGGAGE;
  return code === CARRY_ON ? ItemCategory2.CARRY_ON : ItemCategory2.LUGGAGE;
}

/** What a carry-on code is called among the bags; nothing for a checked bag. */
export function carryOnCategory(code: string | undefined): string | undefined {
  if (code === ADD_ON) return ItemCategory3.ADD_ON;
  return code === CARRY_ON ? ItemCategory3.CARRY_ON : undefined;
}

/** What the code of any bag is called: a checked one goes by the position that its code stands for. */
export function getLuggageValuefromCode(code = ''): string {
  const position =
    Math.max(...Object.values<readonly string[]>(bagsCodeOrder).map((codes) => codes.indexOf(code))) + 1;
  return carryOnCategory(code) ?? (ordinalOf(position) || DefaultValues.NA);
}
