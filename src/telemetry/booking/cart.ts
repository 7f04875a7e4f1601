/** What analytics reads of a booking in progress and of the flights on offer. */

export interface BookedSegment {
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

export interface BookedLeg {
  legCode?: string;
  fare?: { fareFamily?: string };
  segments?: readonly BookedSegment[];
}

export interface BookedExtra {
  ancillaryCode?: string;
  currencyPerLeg?: readonly { legCode?: string; total?: number }[];
}

interface BookedSeat {
  currency?: { total?: number };
  seat?: string;
  segmentCode?: string;
}

export interface CartPassenger {
  ancillaries?: readonly BookedExtra[];
  passengerInfo?: { type?: string; ffNumber?: string | null; ffProgram?: string | null };
  seat?: readonly BookedSeat[];
}

interface FareBreakdown {
  type?: string;
  base?: number;
  totalSurcharges?: number;
  totalTaxes?: number;
}

export interface BookingCart {
  /** Outbound first, return second. */
  legCollection?: readonly BookedLeg[];
  passengers?: readonly CartPassenger[];
  passengerFareBreakdowns?: readonly FareBreakdown[];
  currencyAirFlight?: { taxes?: Record<string, number> };
}

/** The region of the searched route. */
export interface RouteRegion {
  regionShortDescription?: string;
  subRegionFinal?: string;
}

export const isRoundTrip = ({ legCollection }: BookingCart): boolean => legCollection?.length === 2;
