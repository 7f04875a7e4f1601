import { TripType } from '@/core/reservation/tripType';
import { splitAtHiddenStop } from './hiddenStops';
import type { LegUIModel } from './LegUIModel';
import { flightNumberOf } from './LegUIModel';
import { ReservationModel } from './ReservationModel';
import type { HiddenStopRecord } from './record';
import type { SegmentFields, SegmentUIModel } from './SegmentUIModel';

/** The three letters of origin and destination at the start of a code, however they are kept apart. */
const ROUTE = /^([a-z]{3})[_-]?([a-z]{3})/i;

const TRIP_TYPE_CODES: Record<string, string> = {
  [TripType.ONE_WAY]: 'OW',
  [TripType.ROUND_TRIP]: 'RT',
  [TripType.MULTI_CITY]: 'MC',
};

/** Front-cabin families first, in this order; all others after them. */
const FARE_FAMILY_PRECEDENCE: readonly string[] = [
  'DEVUZUDOZ',
  'VOVEVEDEZ_UZOZ',
  'SUMMIT',
  'SUMMIT_FLEX',
  'SUMMITLIGHT',
  'SUMMITLIGHT_FLEX',
];

const precedenceOf = (fareFamily: string): number => {
  const index = FARE_FAMILY_PRECEDENCE.indexOf(fareFamily);
  return index < 0 ? FARE_FAMILY_PRECEDENCE.length : index;
};

const flightLabel = (carrier?: string, flightCode?: string): string =>
  carrier && flightCode ? `${carrier} ${flightNumberOf(flightCode)}` : '--';

const infoOf = (segment: SegmentUIModel) => ({
  arrivalAirport: segment.arrivalAirport,
  arrivalDateTime: segment.arrivalDateTime,
  arrivalTerminal: segment.arrivalTerminal,
  departureAirport: segment.departureAirport,
  departureDateTime: segment.departureDateTime,
  departureTerminal: segment.departureTerminal,
  flightDuration: segment.flightDuration,
  operatingCarrier: segment.operatingCarrier,
  operatingFlightCode: segment.operatingFlightCode,
});

type SegmentInfo = Partial<ReturnType<typeof infoOf>>;

/** Finding legs and segments, and what they are: route, carrier, fare, hidden stops, markets. */
export class LegQueries extends ReservationModel {
  getTripTypeCode(): string {
    return TRIP_TYPE_CODES[this.tripType] ?? '';
  }

  // Legs

  getSizeLegCollection(): number {
    return this.legCollection.length;
  }

  getFirstLeg(): LegUIModel | undefined {
    return this.legCollection[0];
  }

  getLastLeg(): LegUIModel | undefined {
    return this.legCollection.at(-1);
  }

  getAllLegCodes(): string[] {
    return this.legCollection.map(({ legCode }) => legCode);
  }

  getFirstLegCode(): string {
    return this.getFirstLeg()?.legCode ?? '';
  }

  getLegByCode(legCode?: string | null): LegUIModel | undefined {
    return legCode ? this.legCollection.find((leg) => leg.legCode === legCode) : undefined;
  }

  getLegBySegmentCode(segmentCode?: string | null): LegUIModel | undefined {
    return this.legCollection.find((leg) => leg.getSegmentByCode(segmentCode));
  }

  getLegCodeBySegment(segmentCode?: string | null): string {
    return this.getLegBySegmentCode(segmentCode)?.legCode ?? '';
  }

  getIndexLegBySegmentCode(segmentCode?: string | null): number {
    return this.legCollection.findIndex((leg) => leg.getSegmentByCode(segmentCode));
  }

  getLegByAirports(departureAirport: string, arrivalAirport: string): LegUIModel | undefined {
    return this.legCollection.find((leg) => fliesRoute(leg, departureAirport, arrivalAirport));
  }

  // Segments

  /** Every segment of the trip in travel order. */
  protected allSegments(): SegmentUIModel[] {
    return this.legCollection.flatMap(({ segments }) => segments);
  }

  /** Every flight that the traveller takes or has taken, in travel order. */
  protected allFlights(): SegmentUIModel[] {
    return this.legCollection.flatMap((leg) => leg.getFlights());
  }

  getSegmentByCode(legCode?: string | null, segmentCode?: string | null): SegmentUIModel | undefined {
    return this.getLegByCode(legCode)?.getSegmentByCode(segmentCode);
  }

  getSegmentBySegmentCode(segmentCode?: string | null): SegmentUIModel | undefined {
    return this.getLegBySegmentCode(segmentCode)?.getSegmentByCode(segmentCode);
  }

  /** The flight that is flown for a booked code: another one, where a schedule change has set it on the same route. */
  getFlightInPlaceOf(segmentCode?: string | null): SegmentUIModel | undefined {
    const segment = this.getSegmentBySegmentCode(segmentCode);
    return (
      segment?.replacedBy?.find((flight) => segment.isReplaced() && flight.hasRouteOf(segment)) ?? segment
    );
  }

  getSegmentByAirports(departureAirport: string, arrivalAirport: string): SegmentUIModel | undefined {
    return findOnRoute(this.allSegments(), { arrivalAirport, departureAirport });
  }

  /** The segment on the route of a code that is no longer booked itself. */
  getSegmentByOriginDestination(segmentCode?: string | null): SegmentUIModel | undefined {
    const [, origin, destination] = ROUTE.exec(segmentCode ?? '') ?? [];
    return origin && destination
      ? this.getSegmentByAirports(origin.toUpperCase(), destination.toUpperCase())
      : undefined;
  }

  getSegmentsByLegCode(legCode?: string | null): SegmentUIModel[] {
    return this.getLegByCode(legCode)?.segments ?? [];
  }

  getSegmentsIdSByLegCode(legCode?: string | null): string[] {
    return this.getSegmentsByLegCode(legCode).map(({ segmentCode }) => segmentCode);
  }

  /** The segment's number in the reservation; nothing for a segment that is not in it. */
  getSegmentNumberByCode(segmentCode?: string | null): number | string | undefined {
    const segments = this.allSegments();
    const index = segments.findIndex((segment) => segment.segmentCode === segmentCode);
    return segments[index]?.sequence || (index < 0 ? undefined : index + 1);
  }

  getFirstSegmentDataByLegCode(legCode?: string | null): SegmentUIModel | undefined {
    return this.getLegByCode(legCode)?.getFirstSegment();
  }

  /**
   * The code of the first segment, not the segment itself.
   *
   * @deprecated `getFirstSegmentDataByLegCode` gives the segment.
   */
  // Kept, though nothing uses it yet.
  getFirstSegmentByLeg(legCode?: string | null): string {
    return this.getFirstSegmentDataByLegCode(legCode)?.segmentCode ?? '';
  }

  /** Which of the leg's segments it is, for a screen that draws the first, the last and a lone one in other ways. */
  // Kept, though nothing uses it yet.
  getSegmentPosition(legCode?: string | null, segmentCode?: string | null) {
    const codes = this.getSegmentsIdSByLegCode(legCode);
    if (codes.length === 1) return 'unique';
    if (codes.length > 1 && codes[0] === segmentCode) return 'first';
    if (codes.length > 1 && codes.at(-1) === segmentCode) return 'last';
    return 'intermediate';
  }

  isJustAsegmentInLeg(legCode?: string | null): boolean {
    return this.getSegmentsByLegCode(legCode).length === 1;
  }

  // Flight data

  /**
   * When the trip was booked to start, in local time.
   *
   * @deprecated `tripStateOf` knows what has become of the flights since.
   */
  // Kept, though nothing uses it yet.
  getInitialDepartureDate(): string {
    return this.getFirstLeg()?.getFirstSegment()?.departureDateTime ?? '';
  }

  getInfoDeparture() {
    const segment = this.getFirstLeg()?.getFirstSegment();
    return {
      departureAirportPreview: segment?.departureAirport ?? '',
      departureDateTimePreview: segment?.departureDateTime ?? '',
      operatingCarrierDeparture: segment?.operatingCarrier ?? '',
      operatingFlightCodeDeparture: segment?.operatingFlightCode ?? '',
      originalDepartureTime: segment?.originalDepartureTime ?? '',
    };
  }

  getInfoArrival() {
    const segment = this.getLastLeg()?.getLastSegment();
    return {
      arrivalAirportPreview: segment?.arrivalAirport ?? '',
      arrivalDateTimePreview: segment?.arrivalDateTime ?? '',
      departureDateTimePreview: segment?.departureDateTime ?? '',
      operatingCarrierArrival: segment?.operatingCarrier ?? '',
      operatingFlightCodeArrival: segment?.operatingFlightCode ?? '',
    };
  }

  /** Airports, times, terminals and carrier of a segment; every field is missing when there is no such segment. */
  // Kept, though nothing uses it yet.
  getInfoByCode(legCode?: string | null, segmentCode?: string | null): SegmentInfo {
    const segment = this.getSegmentByCode(legCode, segmentCode);
    return segment ? infoOf(segment) : {};
  }

  /** Airports, times, terminals and carrier of the leg's last segment; every field is missing without one. */
  getInfoByCodeLastSegment(legCode?: string | null): SegmentInfo {
    const segment = this.getLegByCode(legCode)?.getLastSegment();
    return segment ? infoOf(segment) : {};
  }

  getInfoDepartureByCode(legCode?: string | null, segmentCode?: string | null) {
    const segment = this.getSegmentByCode(legCode, segmentCode)?.getFlightToday();
    return {
      departureAirport: segment?.departureAirport ?? '',
      departureDateTime: segment?.departureDateTime ?? '',
      flight: flightLabel(segment?.operatingCarrier, segment?.operatingFlightCode),
    };
  }

  /** "ZQ 47", the first flight of the trip. */
  getFlightNumber(): string {
    const segment = this.getFirstLeg()?.getFirstSegment();
    return flightLabel(segment?.operatingCarrier, segment?.operatingFlightCode);
  }

  /** The airport that the segment leaves from; empty when it is not in the leg. */
  // Kept, though nothing uses it yet.
  getOriginBySegment(legCode?: string | null, segmentCode?: string | null): string {
    return this.getSegmentByCode(legCode, segmentCode)?.departureAirport ?? '';
  }

  /** The airport that the segment flies to; empty when it is not in the leg. */
  // Kept, though nothing uses it yet.
  getDestinationBySegment(legCode?: string | null, segmentCode?: string | null): string {
    return this.getSegmentByCode(legCode, segmentCode)?.arrivalAirport ?? '';
  }

  getDepartureInfoByLegCode(legCode?: string | null): { departureAirport: string } | undefined {
    const segment = this.getFirstSegmentDataByLegCode(legCode);
    return segment && { departureAirport: segment.departureAirport };
  }

  getArrivalInfoByLegCode(legCode?: string | null): { arrivalAirport: string } | undefined {
    const segment = this.getLegByCode(legCode)?.getLastSegment();
    return segment && { arrivalAirport: segment.arrivalAirport };
  }

  getFareFamilyByCode(legCode?: string | null, segmentCode?: string | null): string {
    return this.getSegmentByCode(legCode, segmentCode)?.getFareFamily() ?? '';
  }

  /** The different fare families of the leg in segment order; with SUMMIT among them, by their precedence. */
  getAllFareFamilyOfLeg(legCode?: string | null): string[] {
    const families = this.getSegmentsByLegCode(legCode).map((segment) => segment.getFareFamily());
    if (families.includes('SUMMIT')) families.sort((one, other) => precedenceOf(one) - precedenceOf(other));
    return [...new Set(families)];
  }

  /** Changes whenever the flights of the leg do; answers that depend on them are cached under it. */
  getCacheKeyByLegCode(legCode?: string | null): string {
    return this.getSegmentsByLegCode(legCode)
      .map(({ arrivalDateTime, bookingClass, segmentCode, segmentStatusCode }) =>
        [segmentCode, arrivalDateTime, bookingClass, segmentStatusCode].join('/'),
      )
      .join('|');
  }

  /** The other model has another itinerary (other legs, or other flights in them), as after a change of the trip. */
  // Kept, though nothing uses it yet.
  isDifferent(other: LegQueries): boolean {
    return (
      this.legCollection.length !== other.legCollection.length ||
      this.legCollection.some(({ legCode, segments }) => {
        const otherLeg = other.legCollection.find((leg) => leg.legCode === legCode);
        const otherCodes = otherLeg?.getAllSegmentCodesArray() ?? [];
        return !otherLeg || segments.some(({ segmentCode }) => !otherCodes.includes(segmentCode));
      })
    );
  }

  // Where and with whom

  isAdomesticReserveByLeg(legCode?: string | null): boolean {
    return this.getLegByCode(legCode)?.legEntity === 'DOM';
  }

  hasDomesticLeg(): boolean {
    return this.legCollection.some(({ legEntity }) => legEntity === 'DOM');
  }

  isLegRegionUSAByLegCode(legCode?: string | null): boolean {
    return this.getRegion(legCode) === 'USA';
  }

  /** The flight to Havana, for which travellers declare their stay. */
  getSegmentCodeToHavana(legCode?: string | null): string | undefined {
    return this.getSegmentsByLegCode(legCode).find(({ arrivalAirport }) => arrivalAirport === 'HAV')
      ?.segmentCode;
  }

  /** The airline flies some segment of the leg, or of the trip when no leg is given. */
  isSomeOperatedByZq(legCode?: string): boolean {
    const segments = legCode === undefined ? this.allSegments() : this.getSegmentsByLegCode(legCode);
    return segments.some((segment) => segment.isOperatedByZq());
  }

  isFullOperatedByZq(): boolean {
    return this.legCollection.length > 0 && this.legCollection.every((leg) => leg.isFullOperatedByZq());
  }

  // Hidden stops

  /** The leg's segments, each one with a hidden stop replaced by its two parts as plain records. */
  getHiddenStopSegmentsByLegCode(legCode?: string | null): (SegmentUIModel | SegmentFields)[] {
    return this.getSegmentsByLegCode(legCode).flatMap((segment) => splitAtHiddenStop(segment) ?? [segment]);
  }

  getHiddenStopSegmentCodesByLegCode(legCode?: string | null): string[] {
    return this.getHiddenStopSegmentsByLegCode(legCode).map(({ segmentCode }) => segmentCode);
  }

  /** A part of a segment with a hidden stop, or a whole segment, by its code. */
  getHiddenSegmentInfoBySegmentCode(segmentCode?: string | null): SegmentUIModel | SegmentFields | undefined {
    return this.getAllLegCodes()
      .flatMap((legCode) => this.getHiddenStopSegmentsByLegCode(legCode))
      .find((segment) => segment.segmentCode === segmentCode);
  }

  getHiddenStopInfoByLeg(legCode?: string | null): HiddenStopRecord | undefined {
    return this.getSegmentsByLegCode(legCode).find(({ hiddenStop }) => hiddenStop)?.hiddenStop ?? undefined;
  }

  hasHiddenStopByLegCode(legCode?: string | null): boolean {
    return this.getHiddenStopInfoByLeg(legCode) !== undefined;
  }

  /** The code of the part before the first hidden stop of the trip. */
  // Kept, though nothing uses it yet.
  getFirstHiddenSegmentCode(): string {
    return this.allSegments().find(({ hiddenStop }) => hiddenStop)?.hiddenStop?.departureSegment ?? '';
  }

  // Texts of analytics events and wallet passes

  /** "MEXCUN": the route of the leg, of the first one when no leg is given. */
  getMarketOd(legCode?: string): string {
    return marketOf(legCode === undefined ? this.getFirstLegCode() : legCode);
  }

  /** "CUNMEX": the market whichever way it is flown; a multi-city trip has one for each leg. */
  getMarketNod(): string {
    const markets = this.getAllLegCodes().map((code) => {
      const [, origin = '', destination = ''] = ROUTE.exec(code) ?? [];
      return [origin, destination].sort().join('');
    });
    return this.tripType === TripType.MULTI_CITY ? markets.join('-') : (markets[0] ?? '');
  }

  /** "MEXLAX/LAXGDL-GDLMEX": the markets of all segments, leg by leg. */
  getMarketSegments(): string {
    return this.legCollection
      .map(({ segments }) => segments.map(({ segmentCode }) => marketOf(segmentCode)).join('-'))
      .join('/');
  }

  getRegion(legCode?: string | null): string {
    return this.getLegByCode(legCode)?.legRegion.slice(0, 3) ?? '';
  }

  getZone(legCode?: string | null): string {
    return this.getLegByCode(legCode)?.legEntity ?? '';
  }
}

const marketOf = (code: string): string => ROUTE.exec(code)?.slice(1).join('') ?? '';

export const findOnRoute = (
  segments: readonly SegmentUIModel[],
  { arrivalAirport, departureAirport }: Pick<SegmentUIModel, 'arrivalAirport' | 'departureAirport'>,
): SegmentUIModel | undefined =>
  segments.find(
    (segment) => segment.departureAirport === departureAirport && segment.arrivalAirport === arrivalAirport,
  );

/** The leg starts at the one airport and ends at the other. */
export const fliesRoute = (leg: LegUIModel, departureAirport: string, arrivalAirport: string): boolean =>
  leg.getFirstSegment()?.departureAirport === departureAirport &&
  leg.getLastSegment()?.arrivalAirport === arrivalAirport;
