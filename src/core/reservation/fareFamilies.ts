const FARE_FAMILY_CODES = [
  'MAIN_LIGHT',
  'MAIN_BASIC',
  'MAIN_CLASSIC',
  'MAIN_FLEX',
  'ZQPLUS_BASIC',
  'ZQPLUS_CLASSIC',
  'ZQPLUS_FLEX',
  'SUMMIT_BASIC',
  'SUMMIT_CLASSIC',
  'SUMMIT_FLEX',
  'SUMMITLIGHT_BASIC',
  'SUMMITLIGHT_CLASSIC',
  'SUMMITLIGHT_FLEX',
  'DEVUZUDOZ_BASIC',
  'DEVUZUDOZ',
  'DEVUZUDOZ_CLASSIC',
  'SUMMIT',
  'VOVEVEDEZ_UZOZ',
  'SUMMIT_LIGHT_FLEX',
  'SUMMIT_LIGHT',
  'REVENUE',
  'ZQPLUS',
  'BASIC',
  'CLASSIC',
  'CLASSIC_FLEX',
] as const;

/** Fare-family codes of reservations and bookings; features that walk them rely on this order. */
export type FareFamily = (typeof FARE_FAMILY_CODES)[number];

export const FareFamily = Object.fromEntries(FARE_FAMILY_CODES.map((code) => [code, code])) as {
  [Code in FareFamily]: Code;
};

/** What there is to know about a fare family; its name must not be taken apart to find out. */
interface FareFamilyFacts {
  /** The brand, without the level: CLASSIC of CLASSIC_FLEX. */
  stem: string;
  isFlex: boolean;
  /** The family that a flex fare adds its flexibility to; any other family is its own base. */
  base: string;
  /** Sold in the front cabin under one of the Summit brands. */
  isSummit: boolean;
}

/** Codes that the back end and the CMS use beside the ones of `FareFamily`. */
type OtherFamily =
  | 'SUMMITLIGHT'
  | 'SUMMIT_REWARDS'
  | 'SUMMIT_PROFLEX'
  | 'ZQPLUS_LIGHT'
  | 'ZQPLUS_PROFLEX'
  | `ECONOMY_${'BASICLIGHT' | 'LIGHT' | 'CLASSIC' | 'PROFLEX'}`
  | 'CLASSIC_REWARDS'
  | 'CLASSIC_CORPORATE'
  | 'CLASSIC_CORPORATE_FLEX'
  | 'NON_REVENUE'
  | 'NON REVENUE';

const family = (stem: string, flexOf?: FareFamily | OtherFamily) => ({ stem, flexOf, isSummit: false });
const summit = (stem: string, flexOf?: FareFamily | OtherFamily) => ({ stem, flexOf, isSummit: true });

const TABLE: Record<FareFamily | OtherFamily, ReturnType<typeof family>> = {
  MAIN_LIGHT: family('MAIN'),
  MAIN_BASIC: family('MAIN'),
  MAIN_CLASSIC: family('MAIN'),
  MAIN_FLEX: family('MAIN', 'MAIN_BASIC'),
  ECONOMY_BASICLIGHT: family('ECONOMY'),
  ECONOMY_LIGHT: family('ECONOMY'),
  ECONOMY_CLASSIC: family('ECONOMY'),
  ECONOMY_PROFLEX: family('ECONOMY', 'ECONOMY_CLASSIC'),
  ZQPLUS: family('ZQPLUS'),
  ZQPLUS_LIGHT: family('ZQPLUS'),
  ZQPLUS_BASIC: family('ZQPLUS'),
  ZQPLUS_CLASSIC: family('ZQPLUS'),
  ZQPLUS_FLEX: family('ZQPLUS', 'ZQPLUS'),
  ZQPLUS_PROFLEX: family('ZQPLUS', 'ZQPLUS_CLASSIC'),
  SUMMIT: summit('SUMMIT'),
  SUMMIT_BASIC: summit('SUMMIT'),
  SUMMIT_CLASSIC: summit('SUMMIT'),
  SUMMIT_FLEX: summit('SUMMIT', 'SUMMIT'),
  SUMMIT_PROFLEX: summit('SUMMIT', 'SUMMIT_CLASSIC'),
  SUMMIT_REWARDS: summit('SUMMIT'),
  // The light Summit brand comes in two spellings.
  SUMMITLIGHT: summit('SUMMITLIGHT'),
  SUMMITLIGHT_BASIC: summit('SUMMITLIGHT'),
  SUMMITLIGHT_CLASSIC: summit('SUMMITLIGHT'),
  SUMMITLIGHT_FLEX: summit('SUMMITLIGHT', 'SUMMITLIGHT'),
  SUMMIT_LIGHT: summit('SUMMITLIGHT'),
  SUMMIT_LIGHT_FLEX: summit('SUMMITLIGHT', 'SUMMIT_LIGHT'),
  // Summit One; its flex fare has a name of its own.
  DEVUZUDOZ: summit('DEVUZUDOZ'),
  DEVUZUDOZ_BASIC: summit('DEVUZUDOZ'),
  DEVUZUDOZ_CLASSIC: summit('DEVUZUDOZ'),
  VOVEVEDEZ_UZOZ: summit('DEVUZUDOZ', 'DEVUZUDOZ'),
  BASIC: family('BASIC'),
  CLASSIC: family('CLASSIC'),
  CLASSIC_FLEX: family('CLASSIC', 'CLASSIC'),
  CLASSIC_REWARDS: family('CLASSIC'),
  CLASSIC_CORPORATE: family('CLASSIC'),
  CLASSIC_CORPORATE_FLEX: family('CLASSIC', 'CLASSIC_CORPORATE'),
  REVENUE: family('REVENUE'),
  NON_REVENUE: family('REVENUE'),
  'NON REVENUE': family('REVENUE'),
};

const FACTS = new Map<string, FareFamilyFacts>(
  Object.entries(TABLE).map(([code, { flexOf, isSummit, stem }]) => [
    code,
    { stem, isFlex: flexOf !== undefined, base: flexOf ?? code, isSummit },
  ]),
);

/** A family that the app does not know yet stands for itself alone; the Summit brands all carry that name. */
const factsOfUnknown = (code: string): FareFamilyFacts => ({
  stem: code,
  isFlex: false,
  base: code,
  isSummit: code.includes('SUMMIT'),
});

/** The facts of a fare family. */
export const fareFamilyFacts = (code?: string | null): FareFamilyFacts =>
  FACTS.get(code ?? '') ?? factsOfUnknown(code ?? '');
