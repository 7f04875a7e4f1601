/** What analytics reads of a reservation model. */

export interface AnalysedSegment {
  segmentCode: string;
  departureAirport: string;
  arrivalAirport: string;
  /** Local times of the airports. */
  departureDateTime: string;
  arrivalDateTime: string;
  departureAirportTimeZoneId?: string;
  bookingClass: string;
  fareFamily: string;
  aircraftType: string;
  flightDuration: number;
  operatingCarrier: string;
  marketingCarrier: string;
}

export interface AnalysedLeg {
  legCode: string;
  legRegion?: string;
  segments: readonly AnalysedSegment[];
  getAvailableSegment(now: number): AnalysedSegment | null | undefined;
  getAllSegmentCodesArray(): string[];
  getStatusSegmentsAvailable(now: number): { validateLegAvailable?: boolean };
  isFullOperatedByZq(): boolean;
}

export interface AnalysedPassenger {
  nameNumber?: string;
  passengerNameNumber?: string;
  passengerInfo?: { type?: string; dateOfBirth?: string; ffNumber?: string; ffProgram?: string };
  ticketInfo?: { eticket?: string | null } | null;
}

export interface AnalysedTrip {
  reservationCode: string;
  /** A `TripType` value of reservations. */
  tripType: string;
  bookedLegCollection: readonly AnalysedLeg[];
  passengers2: readonly AnalysedPassenger[];
  currency?: { taxes?: Record<string, number> };
  /** "OW", "RT" or "MC". */
  getTripTypeCode(): string;
  getAllConcatEtickets(): string;
  /** The first leg whose travel is not over. */
  getFirstLegAvailable(now: number): AnalysedLeg | null | undefined;
  isPastLeg(now: number, legCode: string): boolean;
  getMarketOd(legCode?: string): string;
  getMarketSegments(): string;
  getZone(legCode: string): string;
  getPaxByNameNumber2(
    nameNumber: string,
  ): { getAllPaidBaggageByLegCode(segmentCodes: string[]): readonly unknown[] } | null | undefined;
}

/** Which part of a trip a value is about; the whole trip without either. */
export interface PartOfTrip {
  segmentCode?: string;
  legCode?: string;
}

/** The titles of the fare families, as the CMS configures them. */
export interface BrandedFaresCMS {
  brandedFares?: Record<string, { title?: string }>;
}
