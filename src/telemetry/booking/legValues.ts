import { dayjs } from '@/core/dates/language';
import { DAY } from '../analytics/dates';
import { advancePurchase, distinct, roundHalfAway, sortStrings } from '../analytics/values';
import { BOOKING_CLASS_J, BOOKING_CLASS_Y, CabinCode } from '../analytics/vocabulary';
import type { ReportedLeg, ReportedSegment } from './cart';

/** Texts about the legs of a booking or of a flight on offer. Legs are joined by "-", the flights of one by "/". */

type Legs = readonly ReportedLeg[];

export const firstDeparture = (leg: ReportedLeg | undefined): string | undefined =>
  leg?.segments?.[0]?.departureDateTime;

const segmentsOf = (legs: Legs): ReportedSegment[] => legs.flatMap(({ segments }) => segments ?? []);

const marketOf = (from?: ReportedSegment, to?: ReportedSegment): [string, string] => [
  from?.departureAirport ?? '',
  to?.arrivalAirport ?? '',
];

const legMarket = ({ segments = [] }: ReportedLeg): [string, string] =>
  marketOf(segments[0], segments.at(-1));

export const getMarketOdItinerary = (legs: Legs): string =>
  legs.map((leg) => legMarket(leg).join('')).join('-');

export const getFirstLegMarketOdItinerary = (legs: Legs): string => getMarketOdItinerary(legs.slice(0, 1));

export const getMarketNdodItinerary = (legs: Legs): string =>
  distinct(legs.map((leg) => sortStrings(...legMarket(leg)))).join('-');

export const getMarketSegmentItinerary = (legs: Legs): string =>
  legs
    .map(({ segments = [] }) => segments.map((segment) => marketOf(segment, segment).join('')).join('/'))
    .join('-');

export const getClassItinerary = (legs: Legs): string =>
  segmentsOf(legs)
    .map(({ bookingClass = '' }) => bookingClass)
    .join('-');

const carriers = (legs: Legs, field: 'marketingCarrier' | 'operatingCarrier'): string =>
  distinct(segmentsOf(legs).flatMap((segment) => segment[field] || [])).join('-');

export const getMktCarrierItinerary = (legs: Legs): string => carriers(legs, 'marketingCarrier');
export const getOpCarrierItinerary = (legs: Legs): string => carriers(legs, 'operatingCarrier');

export const getStopsNumberItinerary = (legs: Legs): string =>
  legs.map(({ segments = [] }) => Math.max(segments.length - 1, 0)).join('-');

export const getAirCraftItinerary = (legs: Legs): string =>
  legs.map(({ segments = [] }) => segments.map(({ aircraftType = '' }) => aircraftType).join('/')).join('-');

/** Minutes in the air. */
export const getFlightTimeItinerary = (legs: Legs): number =>
  segmentsOf(legs).reduce((sum, { duration = 0 }) => sum + duration, 0);

const daysUntil = (date?: string): number => roundHalfAway(dayjs(date || null).diff() / DAY);

/** How long before departure the flight is bought; nothing without a departure still ahead. */
export const getAPItemItinerary = (legs: Legs): number | string | undefined =>
  advancePurchase(daysUntil(firstDeparture(legs[0])));

/** Days between the way out and the way back; 0 for a one-way trip. */
export function getMSItemItinerary(legs: Legs): number | string {
  const stay = dayjs(firstDeparture(legs[1]) || null).diff(firstDeparture(legs[0]) || null) / DAY;
  return legs.length === 2 && Number.isFinite(stay) ? String(roundHalfAway(stay)) : 0;
}

/** The cabin in which a booking class is sold, by the class lists that apply to the route. */
export function cabinOfClass(
  leg: ReportedLeg,
  economy: readonly string[] = BOOKING_CLASS_Y,
  business: readonly string[] = BOOKING_CLASS_J,
): string {
  const bookingClass = leg.segments?.[0]?.bookingClass ?? '';
  if (economy.includes(bookingClass)) return CabinCode.Y;
  return business.includes(bookingClass) ? CabinCode.J : '';
}

export function getCabinNameItinerary(legs: Legs, isDistinct = false): string {
  const cabins = legs.map((leg) => cabinOfClass(leg));
  return (isDistinct ? distinct(cabins) : cabins).join('-');
}
