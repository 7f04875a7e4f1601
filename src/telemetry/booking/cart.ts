/** What analytics reads of a booking in progress and of the flights on offer. */

export interface ReportedSegment {
  /**
   * Nothing here is required, so readers of a segment must supply their own fallback, usually an
   * empty text or 0.
   */
  aircraftType?: string;
  arrivalAirport?: string;
  arrivalDateTime?: string;
  bookingClass?: string;
  departureAirport?: string;
  departureDateTime?: string;
  duration?: number;
  marketingCarrier?: string;
  operatingCarrier?: string;
  segmentCode?: string;
}

export interface ReportedLeg {
  legCode?: string;
  fare?: { fareFamily?: string };
  segments?: readonly ReportedSegment[];
}

export interface ReportedExtra {
  ancillaryCode?: string;
  /**
   * Each total is tied to its leg by legCode alone; an entry whose code matches no leg of the cart
   * ends up on neither side of the trip.
   */
  currencyPerLeg?: readonly { legCode?: string; total?: number }[];
}

interface ReportedSeat {
  currency?: { total?: number };
  seat?: string;
  /**
   * The link from a seat to its leg: the seat items search the segments of the legs for this code.
   */
  segmentCode?: string;
}

export interface ReportedPassenger {
  ancillaries?: readonly ReportedExtra[];
  passengerInfo?: { type?: string; ffNumber?: string | null; ffProgram?: string | null };
  seat?: readonly ReportedSeat[];
}

interface FareBreakdown {
  type?: string;
  base?: number;
  totalSurcharges?: number;
  totalTaxes?: number;
}

export interface ReportedCart {
  /** Outbound first, return second. */
  legCollection?: readonly ReportedLeg[];
  passengers?: readonly ReportedPassenger[];
  passengerFareBreakdowns?: readonly FareBreakdown[];
  /**
   * Amounts by tax code; the item builder reads an absent code as 0.
   */
  currencyAirFlight?: { taxes?: Record<string, number> };
}

/** The region of the searched route. */
export interface RouteRegion {
  regionShortDescription?: string;
  subRegionFinal?: string;
}

/**
 * Exactly two legs make a round trip. A missing collection, a single leg and three legs all give
 * false.
 */
export const isRoundTrip = ({ legCollection }: ReportedCart): boolean => legCollection?.length === 2;
