import { CabinCode, FareFamily } from './vocabulary';

const CABIN_OF = new Map<string, string>([
  [FareFamily.ZQ_PLUS, CabinCode.W],
  [FareFamily.ECONOMY, CabinCode.Y],
  // The same cabin under the newer fares.
  ['MAIN', CabinCode.Y],
  [FareFamily.BUSINESS, CabinCode.J],
]);

/** The code of a cabin of the branded fares; the empty text for anything else. */
export const mapFareFamilyToCabin = (family: string | null | undefined): string =>
  CABIN_OF.get(family ?? '') ?? '';

export const getCabinCodeFromFareFamily = (outbound?: string | null, inbound?: string | null): string =>
  inbound
    ? `${mapFareFamilyToCabin(outbound)}-${mapFareFamilyToCabin(inbound)}`
    : mapFareFamilyToCabin(outbound);
