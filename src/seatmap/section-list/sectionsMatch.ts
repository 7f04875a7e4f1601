import { SeatSectionCode } from '@/core/reservation/seatSections';
import type { SeatmapSection } from '../model/seatMapResponse';

const { COACH, EXIT_ROW, FIRST_CLASS, PREFERRED, ZQ_PLUS } = SeatSectionCode;

const FareFamilySummit = [
  'SUMMIT_FLEX',
  'SUMMIT_REWARDS',
  'SUMMIT',
  'SUMMITLIGHT_FLEX',
  'SUMMITLIGHT',
  'VOVEVEDEZ_UZOZ',
  'DEVUZUDOZ',
];
const FareFamilyTourist = [
  'BASIC',
  'CLASSIC',
  'CLASSIC_FLEX',
  'CLASSIC_REWARDS',
  'ZQPLUS',
  'ZQPLUS_FLEX',
  'NON_REVENUE',
  'NON REVENUE',
];

const ECONOMY = [ZQ_PLUS, PREFERRED, EXIT_ROW, COACH];

function requiredBy(fareFamily: string): string[] {
  if (FareFamilySummit.includes(fareFamily)) return [FIRST_CLASS, ...ECONOMY];
  return FareFamilyTourist.includes(fareFamily) ? ECONOMY : [];
}

/** Whether a map has every section that the fare expects of a cabin. */
// Kept, though nothing uses it yet.
export const validateSectionsMatch = (
  fareFamily: string,
  sections?: readonly { code?: string }[] | null,
): boolean =>
  Boolean(sections && fareFamily) &&
  requiredBy(fareFamily).every((wanted) => sections?.some(({ code }) => code === wanted));

/** Fields of a price record that only a flight's fare fills, never a seat. */
const OF_A_FARE = [
  'baseFlightPlusFees',
  'baseOnlyFlight',
  'bookingFee',
  'equivalent',
  'equivalentBase',
  'equivalentCurrencyCode',
  'Fees',
  'pointsToDiscount',
  'promoCode',
  'taxDetailsRefundable',
  'totalFlightAndFees',
  'totalTaxRefundable',
];

/** The sections of a map, reduced to what tells one seat from another; an empty record without sections. */
// Kept, though nothing uses it yet.
export const transformSectionsSeatmap = (sections?: readonly SeatmapSection[] | null) =>
  sections?.map(({ code: sectionCode, rows }) => ({
    code: sectionCode,
    rows: rows.rows.map((row) => ({
      seats: row.seats.seats.map(({ choice, code, noInfant, status }) => ({
        code,
        currency: Object.fromEntries(
          Object.entries(choice?.currency ?? {}).filter(([field]) => !OF_A_FARE.includes(field)),
        ),
        noInfant,
        status,
      })),
    })),
  })) ?? {};
