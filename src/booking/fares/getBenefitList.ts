/*
 * Turns a fare's benefits record into translated rows, with bags, seat, personal item and carry-on
 * first and changes and refunds last. Bags and carry-on go through `pieces`, which falls back to
 * `extra` at a quantity of zero, so that they read as available for a fee. Changes and refunds are
 * either included or ruled out, never offered for a fee.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { translate } from '@/core/copy/translate';
import type { FareBenefits } from '@/reservation/fares/fareFamilyBenefits';

export interface BenefitRow {
  /** Translated. */
  title: string;
  isIncluded: boolean;
  /** It cannot be bought either. */
  isRuledOut?: boolean;
}

/** What a fare card says that its fare includes; nothing without a record, which would read as "includes nothing". */
export function getBenefitList({ benefit, t }: { benefit: Partial<FareBenefits>; t: typeof translate }) {
  const { carryOn, checkedBags, checkedBagsDiscount: discount, exchanges, refunds } = benefit;
  if (!checkedBags || !carryOn) return [];

  const extra = (label: CopyId, isIncluded = false): BenefitRow => ({
    title: isIncluded ? t(label) : t('BKN_FARE_SELECTION_FOR_A_FEE', { benefit: t(label) }),
    isIncluded,
  });
  // Quantity 2 with weightKg 23 ends the title in "2 × 23 kg"; a weight of 0 leaves just the
  // count. The no-break spaces keep the figures on one line.
  const pieces = (label: CopyId, { quantity, weightKg }: { quantity: number; weightKg: number }) =>
    quantity > 0
      ? {
          title: `${t(label)}: ${quantity}${weightKg ? `\u00a0×\u00a0${weightKg}\u00a0kg` : ''}`,
          isIncluded: true,
        }
      : extra(label);
  const ruledOut = (label: CopyId): BenefitRow => ({ title: t(label), isIncluded: false, isRuledOut: true });

  const bags = 'BKN_CUSTOMIZE_YOUR_TRIP_BOTTOM_SHEET_TITLE';
  const rows: BenefitRow[] = [
    checkedBags.quantity === 0 && discount
      ? { title: t('BKN_FARE_SELECTION_DISCOUNTED', { benefit: t(bags), discount }), isIncluded: false }
      : pieces(bags, checkedBags),
    extra('BKN_UPSELL_BENEFITS_SEAT_CHOICE', benefit.seatSelection),
    extra('BKN_MANAGE_BAGGAGE_PI_TOOLTIP_TITLE', Number(benefit.personalItem) > 0),
    pieces('BKN_UPSELL_BENEFITS_CARRY_ON', carryOn),
  ];
  // One joint row stands in for two separate refusals.
  if (!exchanges && !refunds) return [...rows, ruledOut('BKN_FARE_SELECTION_CHANGES_REFUNDS_NOT_ALLOWED')];
  return [
    ...rows,
    exchanges ? extra('BKN_UPSELL_BENEFITS_CHANGE_ALLOWED', true) : ruledOut('BKN_FARE_SELECTION_NO_CHANGES'),
    refunds ? extra('BKN_UPSELL_BENEFITS_REFUNDS', true) : ruledOut('BKN_FARE_SELECTION_NO_REFUNDS'),
  ];
}
