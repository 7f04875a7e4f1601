import { DefaultValues } from '../analytics/vocabulary';

/** The role of a fare family, with the labels that reports know it by: a short one and a spelt-out one. */
const LABELS = {
  ZQPLUS: ['ZQ+', 'ZQ Plus'],
  ZQPLUS_BASIC: ['ZQ+', 'ZQ Plus'],
  ZQPLUS_FLEX: ['ZQ+ FLEX', 'ZQ Plus Flex'],
  BASIC: ['BASIC', 'Basic'],
  CLASSIC: ['CLASSIC', 'Classic'],
  CLASSIC_FLEX: ['CLASSIC_FLEX', 'Classic Flex'],
  MAIN_BASIC: ['BASIC', 'Basic'],
  MAIN_CLASSIC: ['CLASSIC', 'Classic'],
  MAIN_FLEX: ['CLASSIC_FLEX', 'Classic Flex'],
  MAIN_LIGHT: ['LIGHT', 'Light'],
  SUMMIT: ['SUMMIT', 'Summit'],
  DEVUZUDOZ: ['SUMMIT_ONE', 'Summit One'],
  DEVUZUDOZ_BASIC: ['SUMMIT_ONE', 'Summit One'],
  VOVEVEDEZ_UZOZ: ['SUMMIT_ONE_FLEX', 'Summit One Flex'],
  SUMMIT_BASIC: ['SUMMIT', 'Summit'],
  SUMMIT_FLEX: ['SUMMIT_FLEX', 'Summit Flex'],
} as const;

type Role = keyof typeof LABELS;

/** The storefront's fare-family code for each role. */
export type FareCodes = Partial<Record<Role, string>>;

/** Labels by fare-family code; of two roles with one code, the later one names it. */
function labelsByCode(fareTable: FareCodes): Map<string, readonly [string, string]> {
  const labels = new Map<string, readonly [string, string]>();
  for (const role of Object.keys(LABELS) as Role[]) {
    const code = fareTable[role];
    if (code) labels.set(code, LABELS[role]);
  }
  return labels;
}

/** The short labels of one or more fare families joined by "-"; an unknown family keeps its code. */
export function getBrandedFare(code: string | undefined, fareTable: FareCodes): string {
  const labels = labelsByCode(fareTable);
  return (code ?? '')
    .split('-')
    .map((part) => labels.get(part)?.[0] ?? part)
    .join('-');
}

/** The spelt-out labels of one or more fare families; an unknown family is not available. */
export function getBrandedFareVerbose(
  fareTable: FareCodes,
  code: string | undefined,
  separator = ',',
): string {
  const labels = labelsByCode(fareTable);
  return (code ?? '')
    .split('-')
    .map((part) => labels.get(part)?.[1] ?? DefaultValues.NA)
    .join(separator);
}
