/*
 * Cuts airport pairs and regions out of a trip's legs and segments and joins them into report
 * texts. The small functions at the top work on one code by character position, and the class
 * applies them to a segment, a leg or the trip's legs from TripValues. One group of methods first
 * narrows the legs to those on which a passenger can redeem a bag, then names their markets or
 * regions.
 */
import { TextSeparatorType } from '@/core/reservation/textSeparator';
import { distinct, orNA, sortStrings } from '../analytics/values';
import type { AnalysedLeg, PartOfTrip } from './reservation';
import { TripValues } from './TripValues';

/** Leg and segment codes begin with their route: "MEX_CUN…". */
const origin = (code: string): string => code.slice(0, 3);
/**
 * Position 3 holds the separator and is skipped: MEX_CUN gives CUN.
 */
const destination = (code: string): string => code.slice(4, 7);
const market = (code: string): string => origin(code) + destination(code);
/**
 * Sorting makes both directions equal: MEX_CUN and CUN_MEX each give CUNMEX.
 */
const undirected = (code: string): string => sortStrings(origin(code), destination(code));

const legMarkets = (legs: readonly AnalysedLeg[]): string[] => legs.map(({ legCode }) => market(legCode));

const regionOf = ({ legRegion = '' }: AnalysedLeg): string => legRegion.slice(0, 3);

const SEPARATORS: Readonly<Record<string, string>> = {
  [TextSeparatorType.NONE]: '',
  [TextSeparatorType.DASH]: '-',
};

const SWAPPED: Readonly<Record<string, string>> = { '/': '-', '-': '/', ' ': '-' };

/** Markets and regions. A market is a route's two airports run together; without direction, in alphabetical order. */
export class MarketValues extends TripValues {
  getMarketOd({
    legCode,
    textSeparatorType = TextSeparatorType.DASH,
  }: {
    legCode?: string;
    textSeparatorType?: string;
  } = {}): string {
    const leg = this.getLegOf({ legCode });
    // A leg code that matches nothing falls back to all the legs. Outside a multi-city trip only
    // the first market is then returned, so the way back is left out.
    const markets = legMarkets(leg ? [leg] : this.legs);
    return this.isMultiCity ? markets.join(SEPARATORS[textSeparatorType] ?? ',') : (markets[0] ?? '');
  }

  getAllmarketOd(): string {
    const codes = this.legs.map(({ legCode }) => legCode);
    return codes.length > 1
      ? codes.map((code) => this.flight.getMarketOd(code)).join('-')
      : this.flight.getMarketOd(codes[0]);
  }

  getMarketNdod({ segmentCode, legCode }: PartOfTrip = {}): string {
    const code = segmentCode ?? legCode;
    if (code) return undirected(code);
    const markets = this.legs.map((leg) => undirected(leg.legCode));
    return this.isMultiCity ? markets.join('-') : (markets[0] ?? '');
  }

  /** The markets without direction for a list of items, each once: there and back are one. */
  // Kept, though nothing uses it yet.
  getMarketNdodViewItemList(): string {
    return distinct(this.legs.map(({ legCode }) => undirected(legCode)).sort()).join(',');
  }

  getMarketSegment({ segmentCode, legCode }: PartOfTrip = {}): string {
    if (segmentCode) return market(segmentCode);
    if (legCode)
      return this.segmentsOf(legCode)
        .map((segment) => market(segment.segmentCode))
        .join('/');
    // The reservation keeps its own two separators the other way round.
    return this.flight.getMarketSegments().replace(/[/\- ]/g, (separator) => SWAPPED[separator] ?? '');
  }

  /** The legs on which a passenger may still redeem a free bag. */
  private redeemableLegs(nameNumber: string): AnalysedLeg[] {
    const passenger = this.flight.getPaxByNameNumber2(nameNumber);
    // A passenger who is not found has no paid bags to count, so the leg passes the first test.
    // Availability is judged at the moment of the call, so the same trip can give different legs
    // later.
    return this.legs.filter(
      (leg) =>
        !passenger?.getAllPaidBaggageByLegCode(leg.getAllSegmentCodesArray()).length &&
        leg.isFullOperatedByZq() &&
        leg.getStatusSegmentsAvailable(Date.now()).validateLegAvailable === true,
    );
  }

  getMarketOdByRedeemBag(nameNumber: string): string {
    return legMarkets(this.redeemableLegs(nameNumber)).join('-');
  }

  getMarketNdodByRedeemBag(nameNumber: string): string {
    return distinct(this.redeemableLegs(nameNumber).map(({ legCode }) => undirected(legCode))).join('-');
  }

  getRegionsRedeemBag(nameNumber: string): string {
    const regions = this.redeemableLegs(nameNumber).map(regionOf);
    // With the regions NAC and EUR, a multi-city trip gives NAC-EUR and other trips keep only NAC.
    return this.getTripTypeCode() === 'MC' ? regions.join('-') : distinct(regions).join(',').slice(0, 3);
  }

  getTripTypeCode(): string {
    return this.flight.getTripTypeCode();
  }

  getRegion(): string {
    // Without a leg, && passes undefined on to orNA; regionOf would throw when taking it apart.
    return orNA(this.firstLeg && regionOf(this.firstLeg));
  }

  getRegions(): string {
    return orNA(this.legs.map(regionOf).join('-'));
  }

  getZoneLegs(): string {
    return orNA(this.legs.map(({ legCode }) => this.flight.getZone(legCode)).join('-'));
  }
}
