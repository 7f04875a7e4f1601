import { momentAt } from '@/core/dates/airportTime';
import { wallClock } from '@/core/dates/wallClock';
import { TripType } from '@/core/reservation/tripType';
import { DAY, formatDateMetrics, MINUTE, pad } from '../analytics/dates';
import { advancePurchase, roundHalfAway } from '../analytics/values';
import { DefaultValues } from '../analytics/vocabulary';
import { MarketValues } from './MarketValues';
import type { AnalysedLeg, AnalysedSegment, PartOfTrip } from './reservation';

const { NA } = DefaultValues;

const departureDate = (leg: AnalysedLeg | undefined): string =>
  formatDateMetrics(leg?.segments[0]?.departureDateTime);

const arrivalDate = (leg: AnalysedLeg | undefined): string =>
  formatDateMetrics(leg?.segments.at(-1)?.arrivalDateTime);

const departureOf = (segment: AnalysedSegment): number =>
  momentAt(segment.departureDateTime, segment.departureAirportTimeZoneId);

/** Dates of the trip and of the products bought for it, and the time left to its departure. */
export class DateValues extends MarketValues {
  private get hasNoWayBack(): boolean {
    return this.flight.tripType === TripType.ONE_WAY || this.isMultiCity;
  }

  getFlightOutboundDepartureDate(): string {
    return this.isMultiCity ? this.legs.map(departureDate).join('-') : departureDate(this.firstLeg);
  }

  getFlightOutboundArrivalDate(): string {
    return this.isMultiCity ? this.legs.map(arrivalDate).join('-') : arrivalDate(this.firstLeg);
  }

  getOutboundDepartureDate(): string {
    return this.getFlightOutboundDepartureDate();
  }

  getOutboundArrivalDate(): string {
    return this.getFlightOutboundArrivalDate();
  }

  getFlightInboundDepartureDate(): string | undefined {
    if (this.hasNoWayBack) return NA;
    return this.isRoundTrip ? departureDate(this.lastLeg) : undefined;
  }

  getFlightInboundArrivalDate(): string | undefined {
    if (this.hasNoWayBack) return NA;
    return this.isRoundTrip ? arrivalDate(this.lastLeg) : undefined;
  }

  /** A leg on which nothing inbound can be bought: it is flown, or it is the way out. */
  private isNotInbound(legCode: string): boolean {
    return this.flight.isPastLeg(Date.now(), legCode) || legCode === this.firstLeg?.legCode;
  }

  getInboundDepartureDateItem({ legCode }: PartOfTrip = {}): string {
    if (this.hasNoWayBack) return NA;
    // The next leg's date: while the way out is still ahead, the date of that, whatever the method's name says.
    if (!this.isRoundTrip || !legCode)
      return departureDate(this.flight.getFirstLegAvailable(Date.now()) ?? undefined);
    return this.isNotInbound(legCode) ? NA : departureDate(this.getLegOf({ legCode }));
  }

  /**
   * The day on which the way back's first flight arrives, not the one on which it leaves.
   *
   * @deprecated `getInboundDepartureDateItem` gives its departure.
   */
  // Kept, though nothing uses it yet.
  getInboundDepartureDateViewItem({ legCode }: PartOfTrip = {}): string {
    if (this.hasNoWayBack) return NA;
    if (this.isRoundTrip && legCode && this.isNotInbound(legCode)) return NA;
    const leg = this.isRoundTrip ? this.lastLeg : this.flight.getFirstLegAvailable(Date.now());
    return formatDateMetrics(leg?.segments[0]?.arrivalDateTime);
  }

  getInboundArrivalDate(): string {
    return this.flight.tripType === TripType.ONE_WAY ? NA : arrivalDate(this.lastLeg);
  }

  private isWayBack(legCode: string): boolean {
    return this.isRoundTrip && legCode === this.lastLeg?.legCode;
  }

  getOutboundDepartureDataItem({ segmentCode, legCode }: PartOfTrip = {}): string | undefined {
    if (segmentCode) return formatDateMetrics(this.segmentOf(segmentCode)?.departureDateTime);
    if (!legCode) return undefined;
    return this.isWayBack(legCode) ? NA : departureDate(this.getLegOf({ legCode }));
  }

  /** The way out's date for an item that is only looked at; none for a leg that has been flown. */
  // Kept, though nothing uses it yet.
  getOutboundDepartureDataItemViewItem(part: PartOfTrip = {}): string | undefined {
    const { segmentCode, legCode } = part;
    const isFlown = !segmentCode && legCode && this.flight.isPastLeg(Date.now(), legCode);
    return isFlown ? NA : this.getOutboundDepartureDataItem(part);
  }

  getFlightTimeDeparture(): string {
    const thisSecond = Math.floor(Date.now() / 1000) * 1000;
    const next = this.allSegments().find((segment) => departureOf(segment) >= thisSecond);
    return next ? wallClock(next.departureDateTime).format('YYYYMMDD HH:mm:ss') : '';
  }

  /** Time to the next departure as "002/03:05", zeros once it is past. */
  getDtd(): string {
    const segment = this.flight.getFirstLegAvailable(Date.now())?.getAvailableSegment(Date.now());
    const left = segment ? Math.floor((departureOf(segment) - Date.now()) / MINUTE) : Number.NaN;
    if (Number.isNaN(left)) return NA;
    const minutes = Math.max(left, 0);
    return `${pad(Math.floor(minutes / 1440), 3)}/${pad(Math.floor((minutes % 1440) / 60))}:${pad(minutes % 60)}`;
  }

  /** How long before departure something is bought for a part of the trip. */
  getApItem(part: PartOfTrip = {}): number | string | undefined {
    const leg = this.getLegOf(part) ?? this.flight.getFirstLegAvailable(Date.now());
    const segment = part.segmentCode
      ? this.segmentOf(part.segmentCode)
      : leg?.getAvailableSegment(Date.now());
    return segment ? advancePurchase(roundHalfAway((departureOf(segment) - Date.now()) / DAY)) : 0;
  }

  /** Days between the first and the last departure of a round trip. */
  getMsItem(): number | string {
    if (!this.isRoundTrip) return 0;
    const first = wallClock(this.firstLeg?.segments[0]?.departureDateTime);
    const stay = wallClock(this.lastLeg?.segments.at(-1)?.departureDateTime).diff(first) / DAY;
    return Number.isNaN(stay) ? NA : String(roundHalfAway(stay));
  }
}
