/*
 * Turns the allowances of a fare into bag entries that have the benefit status and no currency.
 * `included` fills in what all kinds share, and checked bags add a name, a quantity and their leg.
 * Where there is no answer or no such bag, checked bags give an empty list, the other kinds
 * undefined.
 */
import { CodeBags, Status } from '@/core/reservation/bagCodes';
import type { FareBenefits } from '../fares/fareFamilyBenefits';

/** A bag that the fare includes. */
interface IncludedBag {
  code: keyof typeof CodeBags;
  status: typeof Status.BENEFIT;
  currency: null;
  nameDescription?: string;
  quantity?: number;
  /** Holds the code of the leg. */
  segmentCode: string;
  weightKg: number;
  weightLb: number;
}

/**
 * The last digit is the index. Digits from 4 to 9 lie past the end and get `TH` from the fallback.
 */
const SUFFIXES = ['TH', 'ST', 'ND', 'RD'];

function ordinal(position: number): string {
  // 11, 12 and 13 take `TH` in spite of their last digit, in every hundred: 21 gives `21ST`, but
  // 111 gives `111TH`.
  const isTeen = position % 100 > 10 && position % 100 < 14;
  return `${position}${(!isTeen && SUFFIXES[position % 10]) || 'TH'}`;
}

const included = (
  code: IncludedBag['code'],
  { weightKg, weightLb }: { weightKg: number; weightLb: number },
) =>
  ({
    code,
    status: Status.BENEFIT,
    currency: null,
    segmentCode: '',
    weightKg,
    weightLb,
  }) satisfies IncludedBag;

/** One entry for each checked bag of an adult. */
export function formatBenefitBaggage(answer: FareBenefits | undefined, legCode: string): IncludedBag[] {
  if (!answer) return [];
  const { quantities, quantity, weightKg, weightLb } = answer.checkedBags;
  // Two bags of 50 lb and 23 kg are named `1ST BAG UP TO 50LB 23KG` and `2ND BAG UP TO 50LB 23KG`.
  // Each entry repeats the same `quantity`.
  return Array.from({ length: quantities.ADT }, (_, index) => ({
    ...included(CodeBags.BIB, answer.checkedBags),
    nameDescription: `${ordinal(index + 1)} BAG UP TO ${weightLb}LB ${weightKg}KG`,
    quantity,
    segmentCode: legCode,
  }));
}

export const formatBenefitInfantBaggage = (answer?: FareBenefits): IncludedBag | undefined =>
  answer?.checkedBags.quantities.INF ? included(CodeBags.INF, answer.checkedBags) : undefined;

/** The carry-on of a fare, with the usual weight where the fare names none. */
export const carryOnOf = ({ carryOn }: FareBenefits): FareBenefits['carryOn'] => ({
  ...carryOn,
  weightKg: carryOn.weightKg || 10,
  weightLb: carryOn.weightLb || 22,
});

/**
 * The weights go through `carryOnOf`, so a weight of 0 becomes 10 kg or 22 lb.
 */
export const formatBenefitCarryOn = (answer?: FareBenefits): IncludedBag | undefined =>
  answer?.carryOn.quantity ? included(CodeBags.CIB, carryOnOf(answer)) : undefined;
