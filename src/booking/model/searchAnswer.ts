// The answer of a flight search as a sound service sends it. The models read it without counting on any field.

/** Key of a cabin in the fares' configuration, by the class that a fare names. */
export const Cabin = { MAIN: 'MAIN', ECONOMY: 'ECONOMY', ZQ_PLUS: 'ZQ_PLUS', SUMMIT: 'BUSINESS' } as const;

/** Which bound of a round trip a list shows. */
export const FlightType = { INBOUND: 'INBOUND', OUTBOUND: 'OUTBOUND' } as const;

export type FlightType = keyof typeof FlightType;

export const SortBy = {
  recommended: 'recommended',
  duration: 'duration',
  departureEarly: 'departureEarly',
  departureLate: 'departureLate',
  arrivalEarly: 'arrivalEarly',
  arrivalLate: 'arrivalLate',
} as const;

export type SortBy = keyof typeof SortBy;

export const Stops = { any: 'any', nonstop: 'nonstop', upTo1: 'upTo1', upTo2: 'upTo2' } as const;

export type Stops = keyof typeof Stops;

export const DepartureTime = {
  NIGHT: 'NIGHT',
  MORNING: 'MORNING',
  AFTERNOON: 'AFTERNOON',
  EVENING: 'EVENING',
  ALL: 'ALL',
} as const;

export type DepartureTime = keyof typeof DepartureTime;

/** Whether a day of the price strip has a flight. */
export const StatusEnum = { AVAILABLE: 'AVAILABLE', UNAVAILABLE: 'UNAVAILABLE' } as const;

export type StatusEnum = keyof typeof StatusEnum;

/** The reasons of a failed search that only mean: there is no flight. */
export const SEARCH_FLIGHT_ERROR_CODES: readonly string[] = [
  'NO_AVAILABLE_SELECTED_FLIGHT',
  'NO_AVAILABILITY_FOUND',
];

/** Why a promo code gave nothing. */
export const CouponErrorCodes = {
  PROMOTION_CODE_NOT_VALID: 'PROMOTION_CODE_NOT_VALID',
  PROMOTION_CODE_VALID_BUT_NO_DISCOUNTS_APPLIED: 'PROMOTION_CODE_VALID_BUT_NO_DISCOUNTS_APPLIED',
} as const;

/** A stop at which the traveller stays on board. */
export interface StopAirport {
  airport: string;
  arrivalDateTime?: string;
  departureDateTime?: string;
  /** Minutes on the ground. */
  duration?: number;
}

export interface SearchSegment {
  /** "MEX_CUN_ZQ_0047_2027-05-10_1000" */
  segmentCode: string;
  departureAirport: string;
  arrivalAirport: string;
  /** "2027-05-10T10:00:00", on the airport's clock. */
  departureDateTime: string;
  arrivalDateTime: string;
  departureTerminal: string;
  arrivalTerminal: string;
  marketingCarrier: string;
  operatingCarrier: string;
  marketingFlightCode: number;
  operatingFlightCode: number;
  aircraftType: string;
  bookingClass: string;
  /** Minutes. */
  duration: number;
  /** Minutes until the next segment leaves; 0 on the last. */
  layoverDuration: number;
  flightsMiles: number;
  changeOfGauge: boolean;
  subjectToGovernmentApproval: boolean;
  stopAirports: StopAirport[];
}

export interface SearchLeg {
  legCode: string;
  /** NONSTOP, CONNECTING, THRU or TRANSFER. */
  legType: string;
  stops: number;
  /** Minutes. */
  totalDuration: number;
  totalFlightDuration: number;
  connectionInformations: unknown[];
  programIDs: unknown[];
  programCodes: unknown[];
  segments: SearchSegment[];
}

/** For one adult. TUA is the airport tax. */
interface FarePrice {
  total: number;
  /** What a card shows. */
  totalPreview: number;
  /** An outbound fare together with the cheapest return. */
  totalRT: number;
  totalWithoutTUA: number;
  totalRTWithoutTUA: number;
}

export interface SearchFare {
  /** Above 0, and good only in the session that offered it. */
  fareId: number;
  fareFamily: string;
  /** A key of `Cabin`. */
  cabinClass: string;
  bookingClass: string;
  farebasis: string;
  seatsRemaining: number;
  isDiscountActive: boolean;
  isPromoActive: boolean;
  currency: FarePrice;
}

export interface SearchFlight {
  hasFareFamily: boolean;
  /** One leg. */
  legCollection: SearchLeg[];
  fares: SearchFare[];
}

export interface CalendarDay {
  /** "2027-05-10" */
  date: string;
  total: number;
  status: StatusEnum;
}

export interface SevenDayCalendar {
  outbound?: CalendarDay[];
  inbound?: CalendarDay[];
}

/** The answer of a flight search; empty where the service answers 204. */
export interface SearchAnswer {
  currencyCode?: string;
  outbound?: SearchFlight[];
  /** Only of a round trip. */
  inbound?: SearchFlight[];
  sevenDayCalendar?: SevenDayCalendar;
  /** Values of `CouponErrorCodes`. */
  warnings?: string[];
}

/** The answer with the booking session that it opens. `cookies` and `execution` are a credential. */
export interface SearchResult extends SearchAnswer {
  cookies?: string;
  execution?: string;
  isNewBF?: boolean;
}

/** In which part of the network a route lies. */
export interface Region {
  /** DOM, FRO, USA, EUR …; the booking calls send it as "legRegion". */
  subRegionFinal: string;
  subRegionOrigin: string;
  subRegionDestination: string;
  departureAirportCountry: string;
  arrivalAirportCountry: string;
  regionShortDescription: string;
}

interface RouteFare {
  position: number;
  brandId: string;
  fareFamily: string;
  /** LIGHT, BASIC, CLASSIC, FLEX or empty. */
  fareType?: string;
  isRevenueFare: boolean;
  isRewardsFare: boolean;
  isCorporateFare: boolean;
}

export interface RouteCabin {
  position: number;
  /** Key of the cabin: "MAIN", "ECONOMY", "ZQ_PLUS" or "BUSINESS". */
  cabinName: string;
  brandedFares: RouteFare[];
}

/** The fare families that are sold on a route. */
export interface RouteFares {
  /** The route sells the newer generation of fares. */
  isNewBF: boolean;
  cabins: RouteCabin[];
}
