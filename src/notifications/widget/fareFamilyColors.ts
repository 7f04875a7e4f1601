import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { NativeGlobalWidgetStyle } from './widgetStyle';

/** Stands in the place of the fare family for an employee's booking. */
export const NON_REVENUE = 'NON_REVENUE';

const style = NativeGlobalWidgetStyle();

const COLORS_BY_STEM = new Map([
  ['BASIC', style.seatBoxBasicBackground],
  ['CLASSIC', style.seatBoxClassicBackground],
  ['MAIN', style.seatBoxClassicBackground],
  ['ECONOMY', style.seatBoxClassicBackground],
  ['ZQPLUS', style.seatBoxZqPlusBackground],
  ['SUMMIT', style.seatBoxSummitBackground],
  ['REVENUE', style.seatBoxNoRevenueBackground],
  ['DEVUZUDOZ', style.seatBoxDevuzuDozBackground],
  ['SUMMITLIGHT', style.seatBoxSummitLiteBackground],
]);

/** The colour of a fare family for which the CMS has none. */
export const fareFamilyBackgroundColors = (fareFamily?: string | null): { backgroundColor: string } => ({
  backgroundColor: (COLORS_BY_STEM.get(fareFamilyFacts(fareFamily).stem) ?? style.seatBoxUnassignedBackground)
    .dark,
});
