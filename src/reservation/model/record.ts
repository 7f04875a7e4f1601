/**
 * One booked trip as the reservation service answers it, and as the caches keep it.
 *
 * Every field the service documents is written as present here, so whoever makes a record makes a whole one.
 * What really arrives may lack any of them: read records through the models, which give the defaults.
 */

/** A text with a local date and time of an airport, "YYYY-MM-DDTHH:mm:ss", without an offset. */
type LocalDateTime = string;

/** Minutes as the service computed them when the record was received; null when it gave none. */
type StoredMinutes = number | null;

export interface ReservationRecord {
  reservationCode: string;
  /** With the reservation code, the key of the record in the cache. */
  lastName: string;
  /** A `TripType` value. */
  tripType: string;
  /** "PAID", or a `TypeReservation` value while the booking waits for its payment. */
  typeReservation: string;
  /** Deadline of a held booking in epoch milliseconds; 0 for any other. */
  ticketTimeLimit: number;
  otherAirlineReservationCode: string;
  creationDate: string;
  /** The day on which the booking was made, as the consent records want it. */
  pnrCreateDate: string;
  salesChannel: string;
  /** Number of passengers as a decimal text. */
  passengerNumbers: string;
  mcStayType: boolean;
  isAgencyReservation: boolean;
  isEmployee: boolean;
  isStandBy: boolean;
  isDirectSale: boolean;
  isNewBF: boolean;
  isMultipleTickets: boolean;
  isRefunded: boolean;
  /** Corporate agreement; empty for a private booking. */
  clid: string;
  currency: ReservationCurrencyRecord;
  paymentsMethods: PaymentMethodRecord[];
  transactionId: string;
  /** Stamped by the app on receipt; every remaining time counts from it. */
  lastUpdated?: string;
  bookedLegCollection: LegRecord[];
  /** The legs as a schedule change set them; empty when there was none. */
  oldBookedLegCollection: LegRecord[];
  passengers: PassengerRecord[];
  genericSpecialRequests: { freeText: string }[];
  remarks: RemarkRecord[];

  /** The code the traveller typed, when the service answered with another one. Written by the app. */
  agencyReservationCode?: string;
  /** Refunded total as text. Written by the app. */
  totalRefunded?: string;
  /** When a charge for this trip was sent that it doesn't show yet, in epoch milliseconds. Laid over it by the app. */
  chargeSentAt?: number;
  /** The airline has said yes to that charge, and only doesn't show it yet. Laid over it by the app. */
  isChargeTaken?: boolean;
  /**
   * The travellers as the airline last told of them, where it has taken more than that, and until when this may be so.
   * Written by the app.
   */
  told?: { passengers: PassengerRecord[]; until: number };
  /** The itinerary could not be shown. Written by the app. */
  hasErrorItinerary?: boolean;
  errorItineraryDetectedAt?: string;
}

interface ReservationCurrencyRecord {
  currencyCode?: string;
  base?: number;
  points?: number;
  total?: number;
  totalTaxes?: number;
  taxes?: Record<string, number>;
}

/** Never holds a full card number: the record is stored on the device. */
interface PaymentMethodRecord {
  type?: string;
  [field: string]: unknown;
}

export interface RemarkRecord {
  id?: number;
  text: string;
  type?: string;
}

/** How a leg gets there: with a change of planes, without a stop, with stops on one plane, or from another airport. */
export type LegType = 'CONNECTING' | 'NONSTOP' | 'THRU' | 'TRANSFER';

/** One journey from an origin to a destination. */
export interface LegRecord {
  /** "MEX_CUN_ZQ_2027-03-04T10:00:00" */
  legCode: string;
  legRegion: string;
  /** "DOM" for a domestic leg. */
  legEntity: string;
  codeShare?: unknown;
  /** Partner whose check-in serves the leg; empty for the airline's own. */
  sdsProvider: string;
  /** Missing where the service does not tell. */
  legType?: LegType;
  fareFamily: string | null;
  /** "CKI", "MYB" or "CLOSED". */
  windowLegStatus: string;
  scheduledDepartureTime: LocalDateTime;
  /** 0 once check-in is open. */
  remainingTimeToCheckin: StoredMinutes;
  remainingTimeToDeparture: StoredMinutes;
  /** -1 when unknown. */
  remainingTimeToDocuments: number;
  totalFlightDuration: number;
  lastUpdated: string;
  segments: SegmentRecord[];
}

/** One flight of a leg. */
export interface SegmentRecord {
  /** "MEX_CUN_ZQ_2027-03-04T10:00:00_0047" */
  segmentCode: string;
  /** Number of the segment in the reservation. */
  sequence: number | string;
  departureAirport: string;
  departureCountry: string;
  departureAirportRegion: string;
  departureAirportTimeZoneId: string;
  departureDateTime: LocalDateTime;
  originalDepartureTime: LocalDateTime;
  arrivalAirport: string;
  arrivalCountry: string;
  arrivalAirportRegion: string;
  arrivalAirportTimeZoneId: string;
  arrivalDateTime: LocalDateTime;
  originalArrivalTime: LocalDateTime;
  departureTerminal: string;
  arrivalTerminal: string;
  boardingTerminal: string;
  boardingGate: string;
  operatingCarrier: string;
  /** May carry leading zeros. */
  operatingFlightCode: string;
  marketingCarrier: string;
  marketingFlightCode: string;
  bookingClass: string;
  cabinClass: string;
  farebasis: string;
  /** Empty when the service gave none; then the booking class decides. */
  fareFamily: string;
  aircraftType: string;
  flightDuration: number;
  layoverDuration: number;
  /** "HK" confirmed; "WK" and "SC" after a schedule change. */
  segmentStatusCode: string;
  /** Disruption status, a `FLIGHT_STATUS` value; empty without a disruption. */
  status: string;
  segmentRegion: string;
  segmentEntity: string;
  /** The segment can be upgraded to Summit One. */
  isDevuzuDozAvailable: boolean;
  /** "CKI" or "MYB". */
  windowSegmentStatus: string;
  remainingSegmentTimeToCheckin: StoredMinutes;
  remainingSegmentTimeToDeparture: StoredMinutes;
  hiddenStop?: HiddenStopRecord | null;
  /** Written by the app. */
  amenities?: unknown;
  /** Written by the app. */
  segmentFlightStatus?: SegmentFlightStatusRecord | null;
}

/** A stop at which the traveller stays on board. */
export interface HiddenStopRecord {
  airport: string;
  arrivalDateTime: LocalDateTime;
  departureDateTime: LocalDateTime;
  /** Minutes at the stop; where it is missing, the two times tell. */
  duration?: number;
  /** Code of the half before the stop. */
  departureSegment: string;
  /** Code of the half after the stop. */
  arrivalSegment: string;
}

interface SegmentFlightStatusRecord {
  delayInMinutes: number;
  lastUpdatedDateTime: string;
  status: string;
}

export interface PassengerRecord {
  id: string;
  /** "01.01"; the key by which every feature names a passenger. */
  passengerNameNumber: string;
  nameNumber: string;
  /** Name number of the infant on this passenger's lap. */
  passengerInfant: string;
  /** Place on the standby list; empty when on none. */
  priorityCode: string;
  /** Place on the upgrade list; empty when on none. */
  upgradeCode: string;
  /** Where present, these win over `passengerDetails`. */
  firstName?: string;
  lastName?: string;
  passengerDetails: PassengerDetailsRecord;
  passengerInfo: PassengerInfoRecord;
  ticketInfo: TicketInfoRecord;
  ancillaries: ExtraRecord[];
  seats: SeatRecord[];
  /** Where present, these win over `ancillaries` and `seats` in the flat passenger view. */
  allAncillaries?: ExtraRecord[];
  allSeats?: SeatRecord[];
  ssrs: SpecialRequestRecord[];
  isWheelChair: boolean;
  meals: unknown[];
}

export interface SpecialRequestRecord {
  code: string;
  /** Names the request when it is to be taken back. */
  id?: string;
  segmentCode?: string;
}

export interface PassengerDetailsRecord {
  firstName: string;
  lastName: string;
  nationality: string;
}

export interface PassengerInfoRecord {
  /** "ADT", "CHD", "INF" or "MIN". */
  type: string;
  originalType: string;
  /** "YYYY-MM-DD" */
  dateOfBirth: string;
  gender: string;
  emails: string[];
  phones: PhoneRecord[];
  ffNumber: string;
  ffProgram: string;
  ffTierLevel: string;
  ffName: string;
  beneficiaryTier: string;
  countryResidence: string;
  taok: string;
  passport: PassportRecord | null;
  visa: DocumentRecord | null;
  permanentResidentCard: DocumentRecord | null;
  emergencyContact: DocumentRecord | null;
  destinationAddress: DocumentRecord | null;
  /** Code "KTN" (known traveller) or "CTN". */
  travelerNumber?: { code: string; number: string } | null;
  redressNumber?: { country: string; number: string } | null;
  timaticRQ?: unknown;
}

export interface PhoneRecord {
  type?: string;
  number: string;
  countryCode: string;
}

/** A travel document or address, its fields as the document service names them. */
export type DocumentRecord = Record<string, unknown>;

interface PassportRecord extends DocumentRecord {
  number?: string;
  expirationDate?: string;
  issueCountry?: string;
  nationality?: string;
  passportScanned?: boolean;
}

export interface TicketInfoRecord {
  eticket: string;
  /** One per segment. */
  coupons: CouponRecord[];
}

export interface CouponRecord {
  couponNumber: number;
  couponStatus: string;
  segmentCode: string;
}

/** A paid or held extra of one passenger. */
export interface ExtraRecord {
  id: string;
  /** "PAID", "ONHOLD", … */
  status: string;
  code: string;
  /** "BG" baggage, "99" for the whole reservation. */
  groupCode: string;
  nameDescription: string;
  currency: ReservationCurrencyRecord;
  emd: string;
  passengerId: string;
  /** Several codes are joined with "."; empty for an extra of the whole reservation. */
  segmentCode: string;
  /** The extra was obtained with a co-brand card, a loyalty tier or a companion's benefit instead of money. */
  isRedemptionCobrand?: boolean;
  isRedemptionTier?: boolean;
  isRedemptionFF?: boolean;
}

export interface SeatRecord extends ExtraRecord {
  /** May carry leading zeros, "07A". */
  seatCode: string;
  /** Written by the seat flows. */
  isChangeSeat?: boolean;
  seatCodeOld?: string;
}

/** What the flight-status service says about one flight. Every time carries the offset of its airport. */
export interface FlightStatusEntry {
  segmentCode?: string;
  /** A `FLIGHT_STATUS` value. */
  status?: string;
  /** Positive is late; some answers send it as text. */
  departureDifferenceInMinutes?: number | string | null;
  estimatedDepartureTime?: string;
  estimatedArrivalTime?: string;
  originalDepartureTime?: string;
  originalArrivalTime?: string;
  boardingGate?: string;
  boardingTerminal?: string;
  boardingTime?: string;
  departureAirport?: string;
  arrivalAirport?: string;
  operatingCarrier?: string;
  operatingFlightCode?: string;
  /** When the app was told, in milliseconds and to the half hour: the same answer is then the same record. */
  toldAt?: number;
}

/** The live statuses of a reservation by segment code; an empty record means that none is known. */
export type FlightStatusBySegment = Record<string, FlightStatusEntry>;
