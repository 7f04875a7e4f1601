import type { SearchLeg, SearchSegment } from './searchAnswer';

// The cart of a booking session as a sound service sends it. `Products` reads it without counting on any field.

export interface CartSegment extends Omit<SearchSegment, 'flightsMiles'> {
  fareBasis: string;
  fareFamily: string;
}

export interface CartLeg extends Omit<SearchLeg, 'segments' | 'totalFlightDuration'> {
  fare: { fareFamily: string; cabinClass: string };
  segments: CartSegment[];
}

export interface CartPrice {
  assignedQuantity: number;
  base: number;
  /** With the taxes, for all of `assignedQuantity`. */
  total: number;
  totalTaxes: number;
  surcharges: number;
  taxes: Record<string, number>;
  currencyCode: string;
  origin: string;
  destination: string;
  departure: string;
}

interface CartLegPrice extends CartPrice {
  legCode: string;
  points?: number;
}

/** A bag, a carry-on or the fee of a plan of installments. */
export interface CartAncillaryRecord {
  ancillaryCode: string;
  type: string;
  quantity: number;
  currencyPerLeg: CartLegPrice[];
  currencyPerItinerary: CartPrice[];
}

export interface CartSeatRecord {
  segmentCode: string;
  /** "12A" */
  seatLabel: string;
  seat: string;
  passengerId?: number | string;
  isPassengerDefault: boolean;
  /** `total` includes the taxes. */
  currency: { total: number; totalTaxes: number };
}

export interface CartPassengerDetails {
  firstName: string;
  lastName: string;
  middleName?: string;
}

export interface CartPhone {
  countryCode: string;
  number: string;
  type: string;
}

export interface CartPassengerInfo {
  /** ADT, CHD or INF. */
  type: string;
  dateOfBirth?: string;
  gender?: string;
  countryResidence?: string;
  emails?: string[];
  phones?: CartPhone[];
  ffNumber?: string;
  ffProgram?: string;
  ffName?: string;
  knownTravelerNumber?: string;
  redressNumber?: string;
  isWheelChair?: boolean;
  mealPreference?: string;
}

/** A passport. */
export interface CartDocument {
  dateOfBirth: string;
  documentNumber: string;
  documentType: string;
  expirationDate: string;
  issueDate: string;
  issuingCountry: string;
  nationality: string;
}

export interface CartPassengerRecord {
  idPassenger: number;
  /** From 1: adults, then children, then infants. */
  passengerIndex: number;
  /** "01.01" */
  passengerNameNumber: string;
  /** Name number of the infant on this adult's lap; empty without one. */
  passengerInfant: string;
  passengerDetails: CartPassengerDetails;
  passengerInfo: CartPassengerInfo;
  documentInfo: Partial<CartDocument>;
  seat: CartSeatRecord[];
  ancillaries: CartAncillaryRecord[];
}

/** What all the flights cost for one passenger of a type. */
export interface PassengerFareBreakdown {
  type: string;
  base: number;
  totalSurcharges: number;
  totalTaxes: number;
  currencyValue: string;
}

export interface CartAnswer {
  /** The flights of the whole party. Of the taxes, X2, XV, XD and X1 are the airport's. */
  currencyAirFlight: { base: number; surcharges: number; taxes: Record<string, number> };
  /** Flights, seats and ancillaries of the whole party. */
  currencyTotal: { total: number; totalTaxes: number; currencyCode: string };
  /** Outbound first, return second; empty until a flight has been selected. */
  legCollection: CartLeg[];
  passengers: CartPassengerRecord[];
  passengerFareBreakdowns: PassengerFareBreakdown[];
}

/** A passenger as the save sends it. */
export interface SavedPassenger {
  passengerIndex: number;
  passengerDetails: CartPassengerDetails;
  passengerInfo: CartPassengerInfo;
  documentInfo?: Partial<CartDocument>;
}

/** A seat as the update sends it; an empty code gives the seat back. */
export interface SeatOperation {
  passengerIndex: number;
  seatCode: string;
}
