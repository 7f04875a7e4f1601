import type { DefaultTheme } from 'styled-components/native';
import { aircraftsData } from '@/core/reservation/aircraftsData';
import { FareFamily } from '@/core/reservation/fareFamilies';
import { SeatSectionCode } from '@/core/reservation/seatSections';

const { COACH, FIRST_CLASS, SUMMIT_LIGHT, ZQ_PLUS } = SeatSectionCode;

/** The section as it is drawn and named on this aircraft; requests and taps keep the answer's code. */
export const drawnSectionCode = (aircraftType: string, sectionCode: string): string =>
  sectionCode === FIRST_CLASS && aircraftsData[aircraftType]?.hasSummitLight ? SUMMIT_LIGHT : sectionCode;

const CATALOGUE_KEYS: Partial<Record<string, string>> = {
  ZQ_PLUS: 'zqPlus',
  PREFERRED: 'preferred',
  FIRST_CLASS: 'summit',
  SUMMIT_LIGHT: 'summit',
  EXIT_ROW: 'exitRow',
};

/** The name under which the aircraft catalogue describes a section. */
export const catalogueKeyOf = (sectionCode: string): string => CATALOGUE_KEYS[sectionCode] ?? 'standard';

const SEAT_COLOURS: Partial<Record<string, keyof DefaultTheme['colors']['Seats']>> = {
  FIRST_CLASS: 'Summit',
  ZQ_PLUS: 'ZqPlus',
  COACH: 'Basic',
  PREFERRED: 'Classic',
  EXIT_ROW: 'ZqPlus',
  SUMMIT_LIGHT: 'SummitLight',
};

/** The theme's colour for the seats of a section; nothing for a section that it does not know. */
export function sectionColorSeat(
  { colors: { Seats } }: DefaultTheme,
  sectionCode?: string,
): string | undefined {
  const token = SEAT_COLOURS[sectionCode ?? ''];
  return token && Seats[token];
}

/** The keys of a booking's cabins, by the role that each has. */
type CabinList = Partial<Record<'ZQ_PLUS' | 'BUSINESS' | 'ECONOMY' | 'MAIN', string>>;

/** The section of the seat map that a booking's cabin sells. */
export function cabinToSectionMap(cabins: CabinList, cabin: string): SeatSectionCode | undefined {
  if (cabin === cabins.ZQ_PLUS) return ZQ_PLUS;
  if (cabin === cabins.BUSINESS) return FIRST_CLASS;
  return cabin === (cabins.ECONOMY ?? cabins.MAIN) ? COACH : undefined;
}

/** The theme's colour for the seats of a booking's cabin. */
// Kept, though nothing uses it yet.
export const cabinColorSeat = (theme: DefaultTheme, cabin: string, cabins: CabinList): string | undefined =>
  sectionColorSeat(theme, cabinToSectionMap(cabins, cabin));

/** The fare family itself, but for the flex fares of the front cabin: they count as the family that they belong to. */
export function normalizeFareFamily(fareFamily: string): string {
  if (fareFamily === FareFamily.SUMMIT_FLEX) return FareFamily.SUMMIT;
  return fareFamily === FareFamily.VOVEVEDEZ_UZOZ ? FareFamily.DEVUZUDOZ : fareFamily;
}
