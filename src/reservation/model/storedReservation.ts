/*
 * Builds the copy of a reservation that goes to the device by allowing fields one by one; what has
 * no rule is dropped. Each rule is a Keep: yes and no decide on single values, while fields and
 * listOf make rules for records and lists out of other rules. They are put together from the
 * inside out, from currency and segment up to reservation, which toStoredReservation applies in
 * one pass. The rules use each other while the module loads, so a rule has to stand above those
 * that contain it.
 */
import { isRecord } from '@/core/validation/recordSchema';
import { isOnFile } from './isOnFile';
import type {
  CouponRecord,
  DocumentRecord,
  ExtraRecord,
  HiddenStopRecord,
  LegRecord,
  PassengerDetailsRecord,
  PassengerInfoRecord,
  PassengerRecord,
  PhoneRecord,
  RemarkRecord,
  ReservationRecord,
  SeatRecord,
  SegmentRecord,
  SpecialRequestRecord,
  TicketInfoRecord,
} from './record';

/** Gives what the device may keep of a value; undefined for nothing. */
type Keep = (value: unknown) => unknown;

/** Every field of the record has to be decided on, so that a new one is neither stored nor lost unnoticed. */
type Decisions<Fields> = Record<keyof Fields, Keep>;

/** A text, a number, a flag or null; never a record, in which anything might stand. */
const yes: Keep = (value) => (typeof value === 'object' && value !== null ? undefined : value);
/**
 * The field is then missing from the result, not null. It spells out a decision where the record
 * type demands one.
 */
const no: Keep = () => undefined;

/**
 * Entries whose rule gives undefined are taken out, but null stays: under listOf(yes) the list
 * ['a', {}, null] becomes ['a', null].
 */
const listOf =
  (keep: Keep): Keep =>
  (list) =>
    Array.isArray(list) ? list.map(keep).filter((entry) => entry !== undefined) : undefined;

/**
 * With a record type given, the compiler asks for a rule for each of its fields, optional ones
 * too. Where the type is left out, as for meals, a forgotten field is dropped without a warning.
 */
const fields =
  <Fields = Record<string, unknown>>(decisions: Decisions<Fields>): Keep =>
  (record) => {
    // Null is passed on, so that an empty field can still be told from one that was not there.
    if (!isRecord(record)) return record === null ? null : undefined;
    const kept: Record<string, unknown> = {};
    // The loop goes through the rules and not through the record; that is what keeps unknown
    // fields out.
    for (const name in decisions) {
      const value = decisions[name](record[name]);
      // Without this check a dropped field would remain as a key with the value undefined.
      if (value !== undefined) kept[name] = value;
    }
    return kept;
  };

/**
 * The keys of this table are not fixed, so the values decide: { XX: 120, note: 'a' } becomes { XX:
 * 120 }.
 */
const amounts: Keep = (table) =>
  isRecord(table)
    ? Object.fromEntries(Object.entries(table).filter(([, amount]) => typeof amount === 'number'))
    : undefined;

const currency = fields<ReservationRecord['currency']>({
  currencyCode: yes,
  base: yes,
  points: yes,
  total: yes,
  totalTaxes: yes,
  taxes: amounts,
});

/**
 * A field that holds a record needs a rule made with fields, as hiddenStop has; under yes it would
 * vanish.
 */
const segment = fields<SegmentRecord>({
  segmentCode: yes,
  sequence: yes,
  departureAirport: yes,
  departureCountry: yes,
  departureAirportRegion: yes,
  departureAirportTimeZoneId: yes,
  departureDateTime: yes,
  originalDepartureTime: yes,
  arrivalAirport: yes,
  arrivalCountry: yes,
  arrivalAirportRegion: yes,
  arrivalAirportTimeZoneId: yes,
  arrivalDateTime: yes,
  originalArrivalTime: yes,
  departureTerminal: yes,
  arrivalTerminal: yes,
  boardingTerminal: yes,
  boardingGate: yes,
  operatingCarrier: yes,
  operatingFlightCode: yes,
  marketingCarrier: yes,
  marketingFlightCode: yes,
  bookingClass: yes,
  cabinClass: yes,
  farebasis: yes,
  fareFamily: yes,
  aircraftType: yes,
  flightDuration: yes,
  layoverDuration: yes,
  segmentStatusCode: yes,
  status: yes,
  segmentRegion: yes,
  segmentEntity: yes,
  isDevuzuDozAvailable: yes,
  windowSegmentStatus: yes,
  remainingSegmentTimeToCheckin: yes,
  remainingSegmentTimeToDeparture: yes,
  hiddenStop: fields<HiddenStopRecord>({
    airport: yes,
    arrivalDateTime: yes,
    departureDateTime: yes,
    duration: yes,
    departureSegment: yes,
    arrivalSegment: yes,
  }),
  amenities: no,
  segmentFlightStatus: fields({ delayInMinutes: yes, lastUpdatedDateTime: yes, status: yes }),
});

/**
 * Serves the booked legs and the old ones alike, so both lists keep the same fields.
 */
const leg = fields<LegRecord>({
  legCode: yes,
  legRegion: yes,
  legEntity: yes,
  codeShare: yes,
  sdsProvider: yes,
  legType: yes,
  fareFamily: yes,
  windowLegStatus: yes,
  scheduledDepartureTime: yes,
  remainingTimeToCheckin: yes,
  remainingTimeToDeparture: yes,
  remainingTimeToDocuments: yes,
  totalFlightDuration: yes,
  lastUpdated: yes,
  segments: listOf(segment),
});

/**
 * Works by omission: number, documentNumber and mrz have no rule here. A visa with nothing but a
 * documentNumber comes out as an empty record, to which travelDocument adds isOnFile, asked of the
 * full document.
 */
const documentFacts = fields({
  applicableCountryCode: yes,
  expirationDate: yes,
  issueCountry: yes,
  nationality: yes,
  passportScanned: yes,
  visaScanned: yes,
  residentScanned: yes,
});

/** Of a travel document never the number, only that the airline has one. */
const travelDocument: Keep = (document) =>
  isRecord(document)
    ? { ...(documentFacts(document) as DocumentRecord), isOnFile: isOnFile(document) }
    : documentFacts(document);

/**
 * A document that is null stays null and a missing one stays missing, since travelDocument adds
 * isOnFile to records only.
 */
const passengerInfo = fields<PassengerInfoRecord>({
  type: yes,
  originalType: yes,
  dateOfBirth: yes,
  gender: yes,
  emails: listOf(yes),
  phones: listOf(fields<PhoneRecord>({ type: yes, number: yes, countryCode: yes })),
  ffNumber: yes,
  ffProgram: yes,
  ffTierLevel: yes,
  ffName: yes,
  beneficiaryTier: yes,
  countryResidence: yes,
  taok: yes,
  passport: travelDocument,
  visa: travelDocument,
  permanentResidentCard: travelDocument,
  emergencyContact: fields({
    fullName: yes,
    phoneNumber: fields({ countryCode: yes, number: yes, type: yes }),
  }),
  destinationAddress: fields({ city: yes, country: yes, state: yes, street: yes, zipCode: yes }),
  travelerNumber: no,
  redressNumber: no,
  timaticRQ: no,
});

/**
 * Kept as a table and not yet as a rule, so that the seats below can spread it and add their own
 * three fields.
 */
const ofExtra: Decisions<ExtraRecord> = {
  id: yes,
  status: yes,
  code: yes,
  groupCode: yes,
  nameDescription: yes,
  currency,
  emd: yes,
  passengerId: yes,
  segmentCode: yes,
  isRedemptionCobrand: yes,
  isRedemptionTier: yes,
  isRedemptionFF: yes,
};

const extras = listOf(fields(ofExtra));
const seats = listOf(fields<SeatRecord>({ ...ofExtra, seatCode: yes, isChangeSeat: yes, seatCodeOld: yes }));

/**
 * Also applied to the passengers inside told, so a document number cannot get to the device by
 * that way.
 */
const passenger = fields<PassengerRecord>({
  id: yes,
  passengerNameNumber: yes,
  nameNumber: yes,
  passengerInfant: yes,
  priorityCode: yes,
  upgradeCode: yes,
  firstName: yes,
  lastName: yes,
  passengerDetails: fields<PassengerDetailsRecord>({ firstName: yes, lastName: yes, nationality: yes }),
  passengerInfo,
  ticketInfo: fields<TicketInfoRecord>({
    eticket: yes,
    coupons: listOf(fields<CouponRecord>({ couponNumber: yes, couponStatus: yes, segmentCode: yes })),
  }),
  ancillaries: extras,
  seats,
  allAncillaries: extras,
  allSeats: seats,
  ssrs: listOf(fields<SpecialRequestRecord>({ code: yes, id: yes, segmentCode: yes })),
  isWheelChair: yes,
  meals: listOf(fields({ code: yes, segmentCode: yes })),
});

/**
 * The fields under no are missing from the result in spite of its type, so whoever reads a stored
 * reservation has to do without them.
 */
const reservation = fields<ReservationRecord>({
  reservationCode: yes,
  lastName: yes,
  tripType: yes,
  typeReservation: yes,
  ticketTimeLimit: yes,
  otherAirlineReservationCode: yes,
  creationDate: yes,
  pnrCreateDate: yes,
  salesChannel: yes,
  passengerNumbers: yes,
  mcStayType: yes,
  isAgencyReservation: yes,
  isEmployee: yes,
  isStandBy: yes,
  isDirectSale: yes,
  isNewBF: yes,
  isMultipleTickets: yes,
  isRefunded: yes,
  clid: yes,
  currency,
  paymentsMethods: no,
  transactionId: yes,
  lastUpdated: yes,
  bookedLegCollection: listOf(leg),
  oldBookedLegCollection: listOf(leg),
  passengers: listOf(passenger),
  genericSpecialRequests: listOf(fields({ freeText: yes })),
  remarks: listOf(fields<RemarkRecord>({ id: yes, text: yes, type: yes })),
  agencyReservationCode: yes,
  totalRefunded: yes,
  chargeSentAt: no,
  isChargeTaken: no,
  told: fields({ passengers: listOf(passenger), until: yes }),
  hasErrorItinerary: yes,
  errorItineraryDetectedAt: yes,
});

/**
 * What the device keeps of a reservation: the fields named here, which are all that the screens need without a
 * connection. How it was paid and the numbers of travel documents are not among them; the next fetch brings them back.
 */
export const toStoredReservation = (record: ReservationRecord): ReservationRecord =>
  reservation(record) as ReservationRecord;
