/*
 * Builds the leg and passenger records of the fixed trips, relative to a `now` that the caller
 * passes in. `buildLeg` turns flights into segments, adds the layovers and sums up the leg from
 * its first and last segment. `buildPassenger` then needs those finished legs, because tickets,
 * seats and bags refer to flights by segment code. Times are stored as local strings beside their
 * zone and turned back into moments before they are compared.
 */
import { FareFamily } from '@/core/reservation/fareFamilies';
import { PassengerType } from '@/core/reservation/passengerType';
import { localTimeAt, minutesBetween, momentAt } from './airportTime';
import type { ExtraRecord, LegRecord, PassengerRecord, SeatRecord, SegmentRecord } from './record';
import { completePassenger } from './reservationPassenger';

/**
 * In milliseconds, whereas durations and remaining times in the records are in minutes.
 */
export const MINUTE = 60_000;
export const DAY = 24 * 60 * MINUTE;

/** Check-in opens this long before a leg departs. */
const CHECK_IN_OPENS = 48 * 60;

/**
 * The keys become the `Airport` type, so a flight can only use an airport listed here. The country
 * decides between domestic and international.
 */
export const AIRPORTS = {
  CUN: { zone: 'America/Cancun', country: 'MX', terminal: '4' },
  GDL: { zone: 'America/Mexico_City', country: 'MX', terminal: '1' },
  HMO: { zone: 'America/Hermosillo', country: 'MX', terminal: '1' },
  JFK: { zone: 'America/New_York', country: 'US', terminal: '8' },
  LAX: { zone: 'America/Los_Angeles', country: 'US', terminal: 'B' },
  MEX: { zone: 'America/Mexico_City', country: 'MX', terminal: '2' },
  MID: { zone: 'America/Merida', country: 'MX', terminal: '1' },
  MTY: { zone: 'America/Monterrey', country: 'MX', terminal: 'B' },
  ORD: { zone: 'America/Chicago', country: 'US', terminal: '5' },
  SFO: { zone: 'America/Los_Angeles', country: 'US', terminal: 'A' },
  TIJ: { zone: 'America/Tijuana', country: 'MX', terminal: '1' },
} as const;

type Airport = keyof typeof AIRPORTS;

/** A flight of the timetable that the fixed trips are made of. */
export interface Flight {
  from: Airport;
  to: Airport;
  number: string;
  /** Days after today, by the calendar of Mexico City. */
  day: number;
  /** Local departure, "HH:mm". */
  time: string;
  /**
   * Length of the flight, from which the local arrival is derived.
   */
  minutes: number;
  /**
   * Left out, these three become the classic fare, class Y and aircraft 738.
   */
  fareFamily?: string;
  bookingClass?: string;
  aircraft?: string;
}

export interface Traveller {
  firstName: string;
  lastName: string;
  /** A birth date, or an age in days for those whose age has to stay the same. */
  born: string | number;
  gender: 'F' | 'M';
  type?: PassengerType;
}

/** The flights as one leg of a reservation, as the service describes it at the given moment. */
export function buildLeg(flights: Flight[], firstSequence: number, now: number): LegRecord {
  // Numbers run on from `firstSequence`: two flights starting at 3 become 3 and 4.
  const segments = flights.map((flight, index) => buildSegment(flight, firstSequence + index, now));
  // The layover belongs to the segment before it; the last one keeps the 0 from `buildSegment`.
  for (const [index, segment] of segments.entries()) {
    const next = segments[index + 1];
    if (next) segment.layoverDuration = minutesBetween(arrivalOf(segment), departureOf(next));
  }
  const [first] = segments;
  const last = segments.at(-1);
  if (!first || !last) throw new Error('A leg needs a flight');
  // One international segment makes the whole leg INT.
  const isDomestic = segments.every(({ segmentEntity }) => segmentEntity === 'DOM');
  // The window follows the first segment, which is CLOSED from its departure on. The total
  // duration includes layovers: flights of 60 and 90 minutes with 45 between them make 195.
  return {
    legCode: `${first.departureAirport}_${last.arrivalAirport}_ZQ_${first.departureDateTime}`,
    legRegion: isDomestic ? 'DOM' : 'USA',
    legEntity: isDomestic ? 'DOM' : 'INT',
    codeShare: false,
    sdsProvider: '',
    fareFamily: first.fareFamily,
    windowLegStatus: arrivalOf(last) < now ? 'CLOSED' : first.windowSegmentStatus,
    scheduledDepartureTime: first.departureDateTime,
    remainingTimeToCheckin: first.remainingSegmentTimeToCheckin,
    remainingTimeToDeparture: first.remainingSegmentTimeToDeparture,
    remainingTimeToDocuments: first.remainingSegmentTimeToCheckin ?? -1,
    totalFlightDuration: minutesBetween(departureOf(first), arrivalOf(last)),
    lastUpdated: new Date(now).toISOString(),
    segments,
  };
}

/**
 * The string carries no offset, so 08:00 in Cancun and 08:00 in Tijuana become different moments
 * only through the zone.
 */
const departureOf = (segment: SegmentRecord): number =>
  momentAt(segment.departureDateTime, segment.departureAirportTimeZoneId);
const arrivalOf = (segment: SegmentRecord): number =>
  momentAt(segment.arrivalDateTime, segment.arrivalAirportTimeZoneId);

function buildSegment(flight: Flight, sequence: number, now: number): SegmentRecord {
  const { aircraft = '738', bookingClass = 'Y', fareFamily = FareFamily.CLASSIC, from, number, to } = flight;
  const [origin, destination] = [AIRPORTS[from], AIRPORTS[to]];
  // The first ten characters are the date. Day 1 with time 07:30 gives tomorrow's date followed by
  // T07:30:00, which the next line reads in the zone of the origin.
  const departureDateTime = `${localTimeAt(now + flight.day * DAY).slice(0, 10)}T${flight.time}:00`;
  const departs = momentAt(departureDateTime, origin.zone);
  // The minutes are added to the moment, not to the local time: 150 minutes from Cancun at 08:00
  // end at 09:30 in Mexico City.
  const arrivalDateTime = localTimeAt(departs + flight.minutes * MINUTE, destination.zone);
  // Negative once the flight has left, which the window status relies on.
  const toDeparture = minutesBetween(now, departs);
  // With 3000 minutes to go, 3000 - 2880 = 120 remain and the status is MYB; with 1000 it is 0 and
  // CKI. A departed flight also gets 0 here, so the status has to test `toDeparture` first.
  const toCheckIn = Math.max(0, toDeparture - CHECK_IN_OPENS);
  const isDomestic = origin.country === destination.country;
  // The segment code holds route, local departure and flight number. Coupons, seats and bags
  // repeat it, so it has to stay the same string throughout.
  return {
    segmentCode: `${from}_${to}_ZQ_${departureDateTime}_${number}`,
    sequence,
    departureAirport: from,
    departureCountry: origin.country,
    departureAirportRegion: origin.country === 'MX' ? 'DOM' : 'USA',
    departureAirportTimeZoneId: origin.zone,
    departureDateTime,
    originalDepartureTime: departureDateTime,
    arrivalAirport: to,
    arrivalCountry: destination.country,
    arrivalAirportRegion: destination.country === 'MX' ? 'DOM' : 'USA',
    arrivalAirportTimeZoneId: destination.zone,
    arrivalDateTime,
    originalArrivalTime: arrivalDateTime,
    departureTerminal: origin.terminal,
    arrivalTerminal: destination.terminal,
    boardingTerminal: origin.terminal,
    boardingGate: '',
    operatingCarrier: 'ZQ',
    operatingFlightCode: number,
    marketingCarrier: 'ZQ',
    marketingFlightCode: number,
    bookingClass,
    cabinClass: bookingClass === 'J' ? 'J' : 'Y',
    farebasis: `${bookingClass}0`,
    fareFamily,
    aircraftType: aircraft,
    flightDuration: flight.minutes,
    layoverDuration: 0,
    segmentStatusCode: 'HK',
    status: '',
    segmentRegion: isDomestic ? 'DOM' : 'USA',
    segmentEntity: isDomestic ? 'DOM' : 'INT',
    isDevuzuDozAvailable: false,
    windowSegmentStatus: toDeparture < 0 ? 'CLOSED' : toCheckIn > 0 ? 'MYB' : 'CKI',
    remainingSegmentTimeToCheckin: toCheckIn,
    remainingSegmentTimeToDeparture: toDeparture,
  };
}

/** One of the travellers, with a ticket for every flight and a seat on the way out. */
export function buildPassenger(
  travellers: Traveller[],
  index: number,
  legs: LegRecord[],
  trip: number,
  now: number,
): PassengerRecord {
  const traveller = travellers[index];
  if (!traveller) throw new Error('No such traveller');
  const { born, firstName, gender, lastName, type = PassengerType.ADULT } = traveller;
  const nameNumber = nameNumberOf(index);
  const isInfant = type === PassengerType.INFANT;
  // The first infant, or -1 without one. Only the first traveller refers to it, and the test for
  // `lap > 0` leaves out -1.
  const lap = travellers.findIndex((other) => other.type === PassengerType.INFANT);
  // For trip 7 and the second traveller, 7 * 100 + 2 = 702, so `document(1)` is 0002100000702.
  // Numbers stay apart for up to 99 travellers a trip.
  const document = (kind: number): string => `0002${kind}${String(trip * 100 + index + 1).padStart(8, '0')}`;
  const outbound = legs[0]?.segments ?? [];
  // Covers the whole way out, its segment codes joined by dots. It is built for each traveller
  // because the seats below copy its status and passenger, though only the first keeps it as a
  // bag.
  const extra: ExtraRecord = {
    id: `${trip}${index + 1}0`,
    status: 'PAID',
    code: '08K',
    groupCode: 'BG',
    nameDescription: 'BAG 25KG 55LB',
    currency: { currencyCode: 'MXN', base: 690, totalTaxes: 110, total: 800 },
    emd: document(8),
    passengerId: String(index + 1),
    segmentCode: outbound.map(({ segmentCode }) => segmentCode).join('.'),
  };
  // Ids end in the flight's number, while the bag ends in 0: the second traveller of trip 7 has
  // bag 720 and seats 721 and 722. The row letters last for six travellers.
  const seats = outbound.map(
    ({ segmentCode }, flight): SeatRecord => ({
      ...extra,
      id: `${trip}${index + 1}${flight + 1}`,
      code: '0B5',
      groupCode: 'SA',
      nameDescription: 'SEAT ASSIGNMENT',
      currency: { currencyCode: 'MXN', base: 0, totalTaxes: 0, total: 0 },
      emd: '',
      segmentCode,
      seatCode: `07${'ABCDEF'.charAt(index)}`,
    }),
  );
  const blank = completePassenger(null);
  // The defaults come first, so the fields below replace them. A `born` given as a number is
  // counted back from `now`, so 400 means 400 days old whenever the trip is built. Coupons are
  // numbered across the legs: two flights out and one back give 1, 2 and 3. An infant has a ticket
  // but no seat, email or phone.
  return {
    ...blank,
    id: String(index + 1),
    passengerNameNumber: nameNumber,
    nameNumber,
    passengerInfant: index === 0 && lap > 0 ? nameNumberOf(lap) : '',
    passengerDetails: { firstName, lastName, nationality: 'MX' },
    passengerInfo: {
      ...blank.passengerInfo,
      type,
      originalType: type,
      dateOfBirth: typeof born === 'string' ? born : localTimeAt(now - born * DAY).slice(0, 10),
      gender,
      emails: isInfant ? [] : [`${firstName.split(' ')[0]?.toLowerCase()}@example.com`],
      phones: isInfant ? [] : [{ number: `55 5501 02${String(10 + index)}`, countryCode: '52' }],
    },
    ticketInfo: {
      eticket: document(1),
      coupons: legs
        .flatMap(({ segments }) => segments)
        .map(({ segmentCode }, coupon) => ({ couponNumber: coupon + 1, couponStatus: 'OK', segmentCode })),
    },
    // One bag for the whole party: the first traveller's.
    ancillaries: index === 0 ? [extra] : [],
    seats: isInfant ? [] : seats,
  };
}

/**
 * Index 0 becomes 01.01 and index 9 becomes 10.01.
 */
const nameNumberOf = (index: number): string => `${String(index + 1).padStart(2, '0')}.01`;
