/** The answer of a check-in and of a reprint, as the device keeps it. Any field may be missing: read it through `CheckinStep`. */
export interface CheckinRecord {
  reservationCode?: string;
  lastName?: string;
  tripType?: string;
  /** The message of the warning that matters. */
  editsFreeText?: string;
  isStandBy?: boolean;
  lastCKIPassengers?: unknown[];
  warnings?: Partial<WarningRecord>[];
  bookedLegCollection?: CheckinLegRecord[];
  passengers?: CheckinPassengerRecord[];
  /** Written by the app. */
  lastUpdated?: string;
}

export interface WarningRecord {
  code: string;
  errorMessage: string;
  service: string;
  status: string;
}

export interface CheckinLegRecord {
  legCode?: string;
  selectedLeg?: boolean;
  codeShare?: boolean;
  segments?: Partial<CheckinSegmentRecord>[];
}

export interface CheckinSegmentRecord {
  segmentCode: string;
  segmentRegion: string;
  bookingClass: string;
  departureAirport: string;
  departureDateTime: string;
  /** Written by the app: the answer's times are the airport's own and name no zone. */
  departureAirportTimeZoneId: string;
  arrivalAirport: string;
  arrivalDateTime: string;
  operatingCarrier: string;
  operatingFlightCode: string;
}

export interface UnPaidCarryOnV {
  segmentCode: string;
  /** An `UnPaidCarryOnVStatus`. */
  apply?: string;
}

export interface CheckinPassengerRecord {
  passengerNameNumber?: string;
  type?: string;
  gender?: string;
  selectedForCheckin?: boolean;
  passengerIds?: string[];
  unPaidCarryOnV?: UnPaidCarryOnV[];
  /** One for each flight of the leg, in order. */
  checkinStatusBySegment?: CheckinStatusRecord[];
}

export interface CheckinStatusRecord {
  segmentCode?: string;
  checkinStatus?: boolean;
  onStandByList?: boolean;
  editsFreeText?: unknown[];
  segmentStatus?: Partial<SegmentStatus>[];
  boardingPass?: Partial<BoardingPassFields> | null;
}

export interface SegmentStatus {
  status: string;
  boardingGate: string;
  boardingTerminal: string;
  boardingTime: string;
  arrivalGate: string;
  arrivalTerminal: string;
  outGate: string;
  estimatedDepartureTime: string;
  estimatedArrivalTime: string;
  delayInMinutes: number;
}

export interface Seat {
  cabin: string;
  seatCode: string;
}

export interface FrequentFlyer {
  number: string;
  airline: string;
  tierLevel: string;
}

export interface BoardingPassFields {
  /** A PNG in Base64, without "data:". Only who has it holds a boarding pass. */
  qrCodeImage: string;
  barcodeImage: string;
  /** A link whose query holds the fields of the pass. */
  appleWalletPass: string;
  googleWalletPass: string;
  seat: Seat;
  frequentFlyer: FrequentFlyer;
  isTSAPre: boolean;
  isZevOroruvoz: boolean;
  isSkycleared: boolean;
  isDeclarado: boolean;
  selectee: boolean;
  departureAirport: string;
  arrivalAirport: string;
  estimatedDepartureTime: string;
  departureGate: string;
  arrivalGate: string;
  group: string;
}
