/*
 * Derives reported texts and numbers from one reservation, such as fares, cabins, carriers, stops,
 * taxes and bag names. Methods about flights pick segments through the lookups inherited from
 * TripValues, take one field of each and join or add up the results. A segment code or a leg code
 * narrows the answer, but the methods differ in which code wins and in what a missing code means.
 * The class adds no state of its own.
 */
import { createUuid } from '@/platform/uuid';
import { ordinalOf } from '../analytics/bags';
import { distinct, orNA } from '../analytics/values';
import { BOOKING_CLASS_J, BOOKING_CLASS_Y, CabinCode, DefaultValues } from '../analytics/vocabulary';
import { PassengerValues } from './PassengerValues';
import type { AnalysedSegment, BrandedFaresCMS, PartOfTrip } from './reservation';

const { NA } = DefaultValues;

const FARE_NAMES = new Map([
  ['BASIC', 'Basic'],
  ['CLASSIC', 'Classic'],
  ['CLASSIC_FLEX', 'Classic flex'],
  ['ZQPLUS', 'ZQ+'],
  ['ZQPLUS_FLEX', 'ZQ+ flex'],
  ['SUMMIT', 'Summit'],
  ['SUMMIT_FLEX', 'Summit flex'],
  ['SUMMITLIGHT', 'Summit Light'],
  ['SUMMITLIGHT_FLEX', 'Summit Light flex'],
  ['DEVUZUDOZ', 'Summit One'],
  ['VOVEVEDEZ_UZOZ', 'Summit One flex'],
]);

/** A bag on offer, as far as its name in reports depends on it. */
export interface AnalysedBag {
  code?: string;
  /** Begins with the bag's position. */
  commercialName?: string;
  weightKg?: number;
}

const cabinsOf = (segments: readonly AnalysedSegment[]): string[] =>
  segments.flatMap(({ bookingClass }) => {
    // A booking class in neither list adds nothing, as flatMap removes the empty array, so the
    // result can be shorter than the list of segments.
    if (BOOKING_CLASS_Y.includes(bookingClass)) return CabinCode.Y;
    return BOOKING_CLASS_J.includes(bookingClass) ? CabinCode.J : [];
  });

const join = (values: readonly string[], isUnique: boolean, separator = '-'): string =>
  (isUnique ? distinct(values) : values).join(separator);

/** The values of a trip's analytics events. Built over a reservation for one event and dropped after it. */
export class FirebaseAnalyticsHelper extends PassengerValues {
  getPNR(): string {
    return this.flight.reservationCode;
  }

  /** Every purchase is a transaction of its own; a reservation can see several. */
  getTransactionId(): string {
    // Two calls give two ids, so a caller that needs the same id in several places has to keep the
    // first result.
    return createUuid();
  }

  getClid(): string {
    return NA;
  }

  getAircraftType({ segmentCode, legCode }: PartOfTrip): string | undefined {
    if (segmentCode) return this.segmentOf(segmentCode)?.aircraftType;
    if (!legCode) return undefined;
    return this.segmentsOf(legCode)
      .map(({ aircraftType }) => aircraftType)
      .join('/');
  }

  getItemName({ segmentCode, legCode }: PartOfTrip): string | undefined {
    // Without this guard, segmentsOf would take a missing leg code as the whole trip and name the
    // item after the trip's first and last airports.
    if (!segmentCode && !legCode) return undefined;
    const segments = segmentCode ? [this.segmentOf(segmentCode)] : this.segmentsOf(legCode);
    return orNA(`${segments[0]?.departureAirport ?? ''}${segments.at(-1)?.arrivalAirport ?? ''}`);
  }

  getCabinName(unique = false): string {
    return join(cabinsOf(this.allSegments()), unique);
  }

  getCabinNameItem({ legCode, uniqueValues = true }: { legCode?: string; uniqueValues?: boolean }): string {
    // The leg is looked up with getLegOf because segmentsOf would answer a missing leg code with
    // the whole trip; here it gives an empty text.
    return join(cabinsOf(this.getLegOf({ legCode })?.segments ?? []), uniqueValues, uniqueValues ? '|' : '-');
  }

  getClassItem(unique = false, { segmentCode, legCode }: PartOfTrip = {}): string {
    if (segmentCode) return this.segmentOf(segmentCode)?.bookingClass ?? '';
    return join(
      this.segmentsOf(legCode).map(({ bookingClass }) => bookingClass),
      unique,
    );
  }

  getClassItemByLegCode({
    legCode,
    uniqueValues = true,
  }: {
    legCode?: string;
    uniqueValues?: boolean;
  }): string {
    const segments = this.getLegOf({ legCode })?.segments ?? [];
    return join(
      segments.map(({ bookingClass }) => bookingClass),
      uniqueValues,
    );
  }

  /** Minutes in the air. */
  getFlightTimeDuration({ segmentCode, legCode }: PartOfTrip = {}): number {
    // The leg wins here when both codes are given, unlike in getAircraftType, where the segment
    // does. An unknown segment counts as 0 minutes.
    const segments = segmentCode && !legCode ? [this.segmentOf(segmentCode)] : this.segmentsOf(legCode);
    return segments.reduce((sum, flown) => sum + (flown?.flightDuration ?? 0), 0);
  }

  getAllOperatingCarrierByCodeConcat({ legCode }: PartOfTrip = {}): string {
    return distinct(this.segmentsOf(legCode).map(({ operatingCarrier }) => operatingCarrier)).join('-');
  }

  getMarketingCarrier({ legCode }: PartOfTrip = {}): string {
    // A leg is reported by the carrier of its last segment, the whole trip by the different
    // carriers of all its segments.
    if (legCode) return this.segmentsOf(legCode).at(-1)?.marketingCarrier ?? '';
    return distinct(this.allSegments().map(({ marketingCarrier }) => marketingCarrier)).join('-');
  }

  getOrigin(): string {
    const origins = this.legs.map(({ segments }) => segments[0]?.departureAirport ?? '');
    return orNA(this.isMultiCity ? origins.join('-') : origins[0]);
  }

  getDestination(): string {
    // A round trip takes only its first leg, so MEX to CUN and back has the destination CUN, not
    // MEX.
    const destinations = this.legs.map(({ segments }) => segments.at(-1)?.arrivalAirport ?? '');
    return orNA(this.isMultiCity ? destinations.join('-') : destinations[0]);
  }

  /** Stops of each leg. */
  getStopsNumber(): string {
    // A leg without segments would come to -1 if there were no floor at 0. Legs of two and one
    // segments give 1-0.
    return this.legs.map(({ segments }) => Math.max(segments.length - 1, 0)).join('-');
  }

  getAirportTax(): number {
    const { XD, XV, S1 } = this.flight.currency?.taxes ?? {};
    return (XD ?? 0) + (XV ?? 0) + (S1 ?? 0);
  }

  /** The trip's fare families by the app's own names; events take `getBrandedFareCMS`. */
  getBrandedFare(): string {
    const names = this.allSegments().map(({ fareFamily }) =>
      fareFamily === 'MAIN_LIGHT' ? 'MAIN LIGHT' : this.conversionFareFamily(fareFamily),
    );
    return distinct(names).join('-');
  }

  getBrandedFareCMS(configuration?: BrandedFaresCMS): string {
    // The empty object keeps conversionFareFamily off the app's own table, so without a
    // configuration there are no titles and orNA decides the text.
    const titles = this.allSegments().map(({ fareFamily }) =>
      this.conversionFareFamily(fareFamily, configuration ?? {}),
    );
    return distinct(titles).join('-');
  }

  /** The name of a fare family: by the CMS where its configuration is given, else by the app's own table. */
  conversionFareFamily(code: string, configuration?: BrandedFaresCMS): string {
    return orNA(configuration ? configuration.brandedFares?.[code]?.title : FARE_NAMES.get(code));
  }

  /** "Second bag 23kg" */
  getBagItemCategory3(bag?: AnalysedBag | null): string {
    if (!bag) return NA;
    // Only the first character of the name is read, so the position is a single digit; a missing
    // name counts as 1. A weight of 0 is left out like a missing one.
    const { commercialName = '1', weightKg } = bag;
    return `${ordinalOf(Number(commercialName.charAt(0)))} bag${weightKg ? ` ${weightKg}kg` : ''}`;
  }
}
