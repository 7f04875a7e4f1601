import { FareFamily } from '@/core/reservation/fareFamilies';
import { recordsOf } from '@/core/validation/recordModel';
import { isRecord } from '@/core/validation/recordSchema';
import type { SegmentInput } from '@/reservation/model/SegmentUIModel';
import type { FareOffer } from '../voluntary-changes/fareOffers';

/** A fare at which an option can be taken. */
export interface ExchangeFare extends Partial<FareOffer> {
  /** Its keys are the codes of the flights that the fare is for. */
  segmentCodes?: Record<string, unknown>;
}

interface ItineraryLeg {
  legCode?: string;
  totalFlightTimeInMinutes?: number;
  segments?: SegmentInput[];
}

/** One way to fly instead, as the search answers it: a leg in place of one of the trip, or a whole new trip. */
export interface ItineraryOption {
  segments?: { segment?: SegmentInput[]; totalFlightTimeInMinutes?: number; fareFamily?: string };
  itinerary?: { legs?: ItineraryLeg[] };
  fares?: { family?: ExchangeFare[] };
}

const FAMILIES: Readonly<Record<string, FareFamily | undefined>> = {
  AF: FareFamily.ZQPLUS_FLEX,
  AP: FareFamily.ZQPLUS,
  BG: FareFamily.BASIC,
  BL: FareFamily.MAIN_LIGHT,
  CF: FareFamily.CLASSIC_FLEX,
  PF: FareFamily.VOVEVEDEZ_UZOZ,
  PN: FareFamily.SUMMIT,
  PO: FareFamily.DEVUZUDOZ_CLASSIC,
  PP: FareFamily.SUMMIT,
  SL: FareFamily.CLASSIC,
};

export const getFareFamilyByBrandId = (brandId = ''): string => FAMILIES[brandId] ?? '';

const familiesOf = (fares?: ItineraryOption['fares']): ExchangeFare[] =>
  recordsOf<ExchangeFare>(fares?.family).map((family) => ({
    ...family,
    fareFamily: family.fareFamily || getFareFamilyByBrandId(family.brandId),
    segmentCodes: isRecord(family.segmentCodes) ? family.segmentCodes : {},
  }));

/** An option with the names of its fares filled in. */
export class ItineraryOptionClass {
  readonly segments: ItineraryOption['segments'];
  readonly itinerary: ItineraryOption['itinerary'];
  readonly fares: { family: ExchangeFare[] };

  constructor({ fares, itinerary, segments }: ItineraryOption) {
    const family = familiesOf(fares);
    const fareFamily = getFareFamilyByBrandId(family[0]?.brandId);
    this.fares = { family };
    this.segments = Array.isArray(segments?.segment)
      ? { ...segments, fareFamily, segment: segments.segment.map((segment) => ({ ...segment, fareFamily })) }
      : segments;
    this.itinerary = Array.isArray(itinerary?.legs)
      ? {
          ...itinerary,
          legs: itinerary.legs.map((leg) => ({
            ...leg,
            segments: recordsOf<SegmentInput>(leg.segments).map((segment) => ({
              ...segment,
              fareFamily: '',
            })),
          })),
        }
      : itinerary;
  }
}
