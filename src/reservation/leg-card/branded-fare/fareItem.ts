import type { Copy } from '@/core/copy/translate';

/** A fare family that the sheet explains, with the part of the trip that it covers. */
export interface FareItem {
  /** Code of the fare family. */
  brandedFare: string;
  departureCity?: string;
  arrivalCity?: string;
}

/** What the sheet is presented with. */
export interface BrandedFareData {
  fareFamilies: FareItem[] | string;
  /** The trip was sold under the newer fares. */
  isNewBF: boolean;
}

/** How a fare family looks and reads. */
export interface FareEntry {
  backgroundColor: string;
  /** A picture of the CMS, or the name of an icon. */
  icon: string;
  isCMSIcon: boolean;
  title: Copy;
  message: Copy;
}
