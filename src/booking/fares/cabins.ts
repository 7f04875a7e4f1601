import type { BrandedFare, FareCabin } from '@/core/cms/fares/fareConfiguration';
import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { getColorBFCMS } from '../flight-details/brandedFareLooks';
import type { FareGroups } from './Flight';

/** The three cabin keys, each under its own name. The main cabin is ECONOMY under the older fares. */
export interface CabinListRecord {
  BUSINESS: string;
  ZQ_PLUS: string;
  MAIN?: string;
  ECONOMY?: string;
}

/** Each family of the groups under its own name. */
export type FareListRecord = Partial<Record<string, string>>;

/** The families that a route sells, by cabin key. */
export type FareTable = Partial<Record<string, string[]>>;

/** Summit, ZQ Plus and the main cabin, in this order whatever the CMS's is. */
export const getCabinListFromCMS = (cabinPriority: readonly string[] = []): CabinListRecord => ({
  BUSINESS: 'BUSINESS',
  ZQ_PLUS: 'ZQ_PLUS',
  ...(cabinPriority.includes('ECONOMY') ? { ECONOMY: 'ECONOMY' } : { MAIN: 'MAIN' }),
});

export const mainCabinOf = (cabins: CabinListRecord): string => cabins.ECONOMY ?? cabins.MAIN ?? 'MAIN';

/** The cabins in the order in which they are offered. */
export const allCabins = (cabins: CabinListRecord) => [
  { name: 'BrandedEconomyCabin', testID: 'bknFlightOptions_btn_economy', value: mainCabinOf(cabins) },
  { name: 'BrandedZqPlusCabin', testID: 'bknFlightOptions_btn_zqPlus', value: cabins.ZQ_PLUS },
  { name: 'BrandedSummitCabin', testID: 'bknFlightOptions_btn_summit', value: cabins.BUSINESS },
];

export const getFareListFromCMS = (groups: FareGroups = []): FareListRecord =>
  Object.fromEntries(groups.flat().map((family) => [family, family]));

export const getFlexFares = (brandedFares: Record<string, BrandedFare> = {}): string[] =>
  Object.keys(brandedFares).filter((family) => fareFamilyFacts(family).isFlex);

interface RouteCabin {
  cabinName: string;
  brandedFares: readonly { fareFamily: string; isRevenueFare: boolean }[];
}

/** What a route sells for money. */
export const filterBrandedFaresFromOD = (cabins: readonly RouteCabin[] = []): FareTable =>
  Object.fromEntries(
    cabins.map(({ brandedFares, cabinName }) => [
      cabinName,
      brandedFares.filter(({ isRevenueFare }) => isRevenueFare).map(({ fareFamily }) => fareFamily),
    ]),
  );

export const getCabinByFare = (fareFamily: string, table: FareTable): string | undefined =>
  Object.keys(table).find((cabin) => table[cabin]?.includes(fareFamily));

export const getFaresByCabinList = (table: FareTable, cabins: CabinListRecord) => ({
  faresEconomy: table[mainCabinOf(cabins)] ?? [],
  faresZQPlus: table[cabins.ZQ_PLUS] ?? [],
  faresSummit: table[cabins.BUSINESS] ?? [],
});

/** How a cabin reads and looks; empty texts for what the CMS does not say. */
export function getCabinConfig(
  cabin: string | Partial<FareCabin>,
  isDarkTheme: boolean,
  cabins: readonly FareCabin[] = [],
) {
  const record: Partial<FareCabin> =
    typeof cabin === 'string' ? (cabins.find(({ cabinKey }) => cabinKey === cabin) ?? {}) : cabin;
  return {
    cabinText: record.cabinName ?? '',
    color: getColorBFCMS(record.color, isDarkTheme ? 'dark' : 'light') ?? '',
    description: record.description ?? '',
    icon: record.cabinIcon ?? '',
    noFlightsText: '',
    title: record.title ?? '',
    value: record.cabinKey ?? '',
  };
}
