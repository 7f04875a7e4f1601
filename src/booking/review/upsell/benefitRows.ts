/*
 * Turns the benefit records of two fares into the rows of a comparison table. Each entry of ROWS
 * reads its cell from both records, groupOf then compares the two cells, and that result both
 * sorts the rows and tells which are alike. getCopyID words a cell that has a number to show.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { FareBenefitsRecord } from '../../fares/useBenefits';

export const Icons = {
  extraCost: 'SystemControlsCostCircle24',
  check: 'SystemControlsCheckSolid24',
  notAvailable: 'SystemControlsNotAvailable24',
} as const;

type FareBenefit = 'CarryOn' | 'CheckedBags' | 'Exchanges' | 'PersonalItem' | 'Refunds' | 'SeatSelection';

/** What one fare gives of a benefit. */
export interface Cell {
  icon: (typeof Icons)[keyof typeof Icons];
  /** How many pieces. */
  title?: number;
  /** Kilograms of each. */
  description?: number;
  /**
   * Set only where no piece is included, so a cell never has both this and a title.
   */
  discount?: number;
}

export interface BenefitRowData {
  name: FareBenefit;
  label: CopyId;
  current: Cell;
  upsell: Cell;
}

/**
 * Any truthy value counts as included; a missing one gets the other icon.
 */
const flag = (isIncluded: unknown, otherwise: Cell['icon'] = Icons.extraCost): Cell => ({
  icon: isIncluded ? Icons.check : otherwise,
});

/**
 * With quantity 0 and a discount of 25 the cell is extraCost with 25. Without a bags record the
 * discount is dropped. A discount of 0 becomes undefined, so that groupOf finds it equal to a
 * missing one.
 */
const pieces = (bags: { quantity: number; weightKg: number } | undefined, discount?: number): Cell =>
  bags?.quantity
    ? { icon: Icons.check, title: bags.quantity, description: bags.weightKg }
    : { icon: Icons.extraCost, discount: (bags && discount) || undefined };

/**
 * This order is what shows when nothing is sorted, and it settles ties when something is. Only
 * Exchanges and Refunds can be notAvailable, so only they can sink to the end.
 */
const ROWS: [FareBenefit, CopyId, (fare: FareBenefitsRecord) => Cell][] = [
  [
    'CheckedBags',
    'BKN_CUSTOMIZE_YOUR_TRIP_BOTTOM_SHEET_TITLE',
    (fare) => pieces(fare.checkedBags, fare.checkedBagsDiscount),
  ],
  ['SeatSelection', 'BKN_UPSELL_BENEFITS_SEAT_CHOICE', (fare) => flag(fare.seatSelection)],
  ['PersonalItem', 'BKN_MANAGE_BAGGAGE_PI_TOOLTIP_TITLE', (fare) => flag(fare.personalItem)],
  ['CarryOn', 'BKN_UPSELL_BENEFITS_CARRY_ON', (fare) => pieces(fare.carryOn)],
  ['Exchanges', 'BKN_UPSELL_BENEFITS_CHANGE_ALLOWED', (fare) => flag(fare.exchanges, Icons.notAvailable)],
  ['Refunds', 'BKN_UPSELL_BENEFITS_REFUNDS', (fare) => flag(fare.refunds, Icons.notAvailable)],
];

export const getBenefitRowData = (
  current: FareBenefitsRecord,
  upsell: FareBenefitsRecord,
): BenefitRowData[] =>
  ROWS.map(([name, label, cellOf]) => ({ name, label, current: cellOf(current), upsell: cellOf(upsell) }));

/** 0 where the fares differ, 1 where they are equal, 2 where neither offers the benefit. */
function groupOf({ current, upsell }: BenefitRowData): number {
  // Has to come first: two unavailable cells are also equal and would otherwise count as 1.
  if (current.icon === Icons.notAvailable && upsell.icon === Icons.notAvailable) return 2;
  const fields = ['icon', 'title', 'description', 'discount'] as const;
  // Weight counts as well, so one bag of 23 kg differs from one of 32 kg.
  return fields.every((field) => current[field] === upsell[field]) ? 1 : 0;
}

/** Whether both fares give the same in this row. */
export const isAlike = (row: BenefitRowData): boolean => groupOf(row) > 0;

const LOWEST = ['BASIC', 'MAIN_LIGHT', 'MAIN_BASIC'];

/** The rows, those that differ first: only four show at the start. Above the lowest fares they stand so already. */
export const getOrderedBenefits = (rows: BenefitRowData[], keepsOrder: boolean, fareFamily: string) =>
  keepsOrder || LOWEST.includes(fareFamily)
    ? rows
    : [...rows].sort((one, other) => groupOf(one) - groupOf(other));

/**
 * Expects a cell with a title or a discount, as the last text is also what remains when neither is
 * set.
 */
export function getCopyID(name: FareBenefit, { discount, title }: Cell): CopyId {
  if (name === 'CarryOn') return 'BKN_UPSELL_BENEFITS_CARRY_ON_PIECE';
  if (name === 'CheckedBags' && title === 1) return 'BKN_UPSELL_BENEFITS_BAGGAGE_BAG';
  return name === 'CheckedBags' && discount
    ? 'BKN_UPSELL_BENEFITS_BAGGAGE_DISCOUNT'
    : 'BKN_UPSELL_BENEFITS_BAGGAGE_BAGS';
}
