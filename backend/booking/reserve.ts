/*
 * Turns the cart of a booking session into a reservation record and files it. `reserve` takes the
 * price from `cartOf`, builds passengers and legs from the session's own objects, and then stores
 * the record, the fares sold and the code on the members' lists. Flights get their codes anew
 * here, through one helper shared by segments, coupons, seats and extras, so that these agree
 * within a record. `newReservationCode` stores nothing itself: a code counts as taken once
 * `reserve` has run with it.
 */
import { randomInt, randomUUID } from 'node:crypto';
import type { CartLeg, CartPassengerRecord, CartSegment } from '@/booking/model/cartAnswer';
import { localTimeAt, minutesBetween, momentAt } from '@/core/dates/airportTime';
import { addAmounts } from '@/core/money/addAmounts';
import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { TypeReservation } from '@/core/reservation/heldReservation';
import { PassengerType } from '@/core/reservation/passengerType';
import { TripType } from '@/core/reservation/tripType';
import type {
  ExtraRecord,
  LegRecord,
  PassengerRecord,
  ReservationRecord,
  SegmentRecord,
} from '@/reservation/model/record';
import { completePassenger } from '@/reservation/model/reservationPassenger';
import { zoneOf } from '../airports/airports';
import { BAGS, groupCodeOf } from '../extras/bags';
import type { Member } from '../fixtures/members';
import { CARRIER, CHECK_IN_OPENS, DAY, HAVE_BEDS, MINUTE } from '../fixtures/parts';
import { blankReservation } from '../fixtures/trips';
import { fares } from '../irops/ticketPrices';
import { englishTierOf } from '../members/loyalty';
import { memberOf } from '../members/members';
import { newDocumentNumber } from '../payments/charge';
import { reservations } from '../reservations/records';
import type { World } from '../world';
import { cartOf } from './cart';
import { AIRPORT_TAX } from './prices';
import { regionOf, sellsNewerFares } from './routes';
import type { Session } from './session';

/** A hold lasts a day, and ends two hours before the flight; never sooner than in a quarter of an hour. */
const timeLimit = (now: number, departs: number): number =>
  Math.max(now + 15 * MINUTE, Math.min(now + DAY, departs - 120 * MINUTE));

const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ';

/**
 * Draws six letters and starts over while a record already has that code. There are 24^6, about
 * 191 million, codes, so the recursion stays shallow as long as few of them are used.
 */
export function newReservationCode(world: World): string {
  // `randomInt` leaves out its upper bound, so the index runs from 0 to 23 and never misses the
  // string.
  const code = Array.from({ length: 6 }, () => LETTERS[randomInt(LETTERS.length)]).join('');
  return world.of(reservations).records.has(code) ? newReservationCode(world) : code;
}

/**
 * The cart's times are local to the airport; the zone turns them into moments that can be compared
 * with `world.now()` and with flights from other zones.
 */
const departureOf = ({ departureAirport, departureDateTime }: CartSegment): number =>
  momentAt(departureDateTime, zoneOf(departureAirport));

/**
 * Pads to four digits, so 58 becomes '0058'; a longer number stays as it is.
 */
const flightNumber = (code: number): string => String(code).padStart(4, '0');

/**
 * MEX to CUN as flight 58 gives `MEX_CUN_`, then `CARRIER`, the local departure time and `_0058`.
 * The carrier part is the constant even where another airline operates the flight.
 */
const codeOf = (from: string, to: string, departs: string, number: number): string =>
  `${from}_${to}_${CARRIER}_${departs}_${flightNumber(number)}`;

/**
 * Built from the marketing number. It need not equal the `segmentCode` that the cart itself uses,
 * so compare cart codes with cart codes and record codes with record codes.
 */
const segmentCodeOf = (each: CartSegment): string =>
  codeOf(each.departureAirport, each.arrivalAirport, each.departureDateTime, each.marketingFlightCode);

/** The remaining minutes of all records count from one moment. */
function toSegment(segment: CartSegment, { fare }: CartLeg, sequence: number, since: number): SegmentRecord {
  const { arrivalAirport, arrivalDateTime, departureAirport, departureDateTime, marketingFlightCode } =
    segment;
  const region = regionOf(departureAirport, arrivalAirport);
  // Equal countries make a segment 'DOM' in both region and entity, even where `regionOf` would
  // name the border region 'FRO'.
  const isDomestic = region.departureAirportCountry === region.arrivalAirportCountry;
  // Counted from `since`, not from the time of booking, as the comment above demands; mixing the
  // two would make records disagree about the same flight.
  const toDeparture = minutesBetween(since, departureOf(segment));
  // Never negative. A flight that leaves 100 minutes before check-in would open for it gives 0 and
  // the status 'CKI'; one with 100 minutes still to go until the opening gives 100 and 'MYB'.
  const toCheckIn = Math.max(0, toDeparture - CHECK_IN_OPENS);
  // The first stop alone is recorded. Without one `hiddenStop` is undefined; with one the flight
  // is split into two codes under the same number, the second starting at the stop's own departure
  // time.
  const [stop] = segment.stopAirports;
  return {
    segmentCode: segmentCodeOf(segment),
    sequence,
    departureAirport,
    departureCountry: region.departureAirportCountry,
    departureAirportRegion: region.subRegionOrigin,
    departureAirportTimeZoneId: zoneOf(departureAirport),
    departureDateTime,
    originalDepartureTime: departureDateTime,
    arrivalAirport,
    arrivalCountry: region.arrivalAirportCountry,
    arrivalAirportRegion: region.subRegionDestination,
    arrivalAirportTimeZoneId: zoneOf(arrivalAirport),
    arrivalDateTime,
    originalArrivalTime: arrivalDateTime,
    departureTerminal: segment.departureTerminal,
    arrivalTerminal: segment.arrivalTerminal,
    boardingTerminal: segment.departureTerminal,
    boardingGate: '',
    operatingCarrier: segment.operatingCarrier,
    operatingFlightCode: flightNumber(segment.operatingFlightCode),
    marketingCarrier: segment.marketingCarrier,
    marketingFlightCode: flightNumber(marketingFlightCode),
    bookingClass: segment.bookingClass,
    cabinClass: fareFamilyFacts(fare.fareFamily).isSummit ? 'J' : 'Y',
    farebasis: segment.fareBasis,
    fareFamily: fare.fareFamily,
    aircraftType: segment.aircraftType,
    flightDuration: segment.duration,
    layoverDuration: segment.layoverDuration,
    segmentStatusCode: 'HK',
    status: '',
    segmentRegion: isDomestic ? 'DOM' : region.subRegionFinal,
    segmentEntity: isDomestic ? 'DOM' : 'INT',
    isDevuzuDozAvailable: HAVE_BEDS.includes(segment.aircraftType),
    windowSegmentStatus: toCheckIn > 0 ? 'MYB' : 'CKI',
    remainingSegmentTimeToCheckin: toCheckIn,
    remainingSegmentTimeToDeparture: toDeparture,
    hiddenStop: stop && {
      ...stop,
      arrivalDateTime: stop.arrivalDateTime ?? '',
      departureDateTime: stop.departureDateTime ?? '',
      departureSegment: codeOf(departureAirport, stop.airport, departureDateTime, marketingFlightCode),
      arrivalSegment: codeOf(stop.airport, arrivalAirport, stop.departureDateTime ?? '', marketingFlightCode),
    },
  };
}

/** A leg as it stands in a reservation; `flights` are all of the trip, in travel order. */
export function toLeg(leg: CartLeg, flights: CartSegment[], since: number): LegRecord {
  // `indexOf` compares by identity, so `flights` must hold the very objects of `leg.segments`; a
  // copy would get sequence 0. Numbering runs on across legs: after an outbound leg of two flights
  // the way back starts at 3.
  const segments = leg.segments.map((segment) =>
    toSegment(segment, leg, flights.indexOf(segment) + 1, since),
  );
  // The first flight stands for the whole leg in its fare family, check-in window and remaining
  // times, so a leg without flights cannot be described.
  const [first] = segments;
  if (!first) throw new Error('A leg needs a flight');
  // One flight abroad makes the whole leg 'INT': a domestic hop followed by a flight to Europe
  // takes the region 'EUR' from the second segment.
  const abroad = segments.find(({ segmentEntity }) => segmentEntity !== 'DOM');
  return {
    legCode: `${first.departureAirport}_${segments.at(-1)?.arrivalAirport}_${CARRIER}_${first.departureDateTime}`,
    legRegion: abroad?.segmentRegion ?? 'DOM',
    legEntity: abroad ? 'INT' : 'DOM',
    legType: leg.legType as LegRecord['legType'],
    codeShare: segments.some(({ operatingCarrier }) => operatingCarrier !== CARRIER),
    sdsProvider: '',
    fareFamily: first.fareFamily,
    windowLegStatus: first.windowSegmentStatus,
    scheduledDepartureTime: first.departureDateTime,
    remainingTimeToCheckin: first.remainingSegmentTimeToCheckin,
    remainingTimeToDeparture: first.remainingSegmentTimeToDeparture,
    remainingTimeToDocuments: first.remainingSegmentTimeToCheckin ?? -1,
    totalFlightDuration: leg.totalDuration,
    lastUpdated: new Date(since).toISOString(),
    segments,
  };
}

/**
 * `join` writes an undefined name as nothing and `trim` removes the space left over, so ('Ruiz',
 * undefined) becomes 'RUIZ'.
 */
const onTicket = (...names: (string | undefined)[]): string => names.join(' ').trim().toUpperCase();

/**
 * `isPaid` speaks for the whole booking and `hasTicket` for this passenger. Someone without a
 * ticket in a paid booking therefore has extras marked 'PAID', but an empty ticket number and no
 * coupons.
 */
function toPassenger(
  passenger: CartPassengerRecord,
  legs: CartLeg[],
  isPaid: boolean,
  hasTicket: boolean,
  member?: Member,
): PassengerRecord {
  const { documentInfo, passengerDetails, passengerInfo: info, passengerNameNumber } = passenger;
  const id = String(passenger.passengerIndex);
  const flights = legs.flatMap(({ segments }) => segments);
  // The part that ancillaries and seats have in common. The base is what remains without taxes: a
  // total of 580 with 80 of taxes gives 500. A document number is drawn just for extras that are
  // paid and cost something. An extra that covers several flights joins their codes with dots.
  const extra = ({ total, totalTaxes }: { total: number; totalTaxes: number }, segments: CartSegment[]) =>
    ({
      id: randomUUID(),
      status: isPaid ? 'PAID' : 'ONHOLD',
      currency: { currencyCode: 'MXN', base: addAmounts([total, -totalTaxes]), totalTaxes, total },
      emd: isPaid && total > 0 ? newDocumentNumber() : '',
      passengerId: id,
      segmentCode: segments.map(segmentCodeOf).join('.'),
    }) satisfies Partial<ExtraRecord>;
  // Supplies the fields that a cart doesn't fill. It is spread first so that the values below win,
  // and its `passengerInfo` is spread again because a nested object would otherwise replace the
  // blank one whole.
  const blank = completePassenger(null);
  // Ancillaries find their flights by the cart's leg code and seats by the cart's segment code;
  // both are then written with the record's codes. Coupons are numbered from 1 across the whole
  // trip, and a wheelchair is requested once for each flight. Seat labels are padded to three
  // characters, '4A' to '04A'.
  return {
    ...blank,
    id,
    passengerNameNumber,
    nameNumber: passengerNameNumber,
    passengerInfant: passenger.passengerInfant,
    passengerDetails: {
      firstName: onTicket(passengerDetails.firstName),
      // A booking's middle name is the second surname.
      lastName: onTicket(passengerDetails.lastName, passengerDetails.middleName),
      nationality: documentInfo.nationality ?? '',
    },
    passengerInfo: {
      ...blank.passengerInfo,
      type: info.type,
      originalType: info.type,
      dateOfBirth: info.dateOfBirth ?? '',
      gender: info.gender?.charAt(0) ?? '',
      countryResidence: info.countryResidence ?? '',
      emails: info.emails ?? [],
      phones: info.phones ?? [],
      ffNumber: info.ffNumber ?? '',
      ffProgram: info.ffProgram ?? '',
      ffTierLevel: member ? englishTierOf(member) : '',
      travelerNumber: info.knownTravelerNumber ? { code: 'KTN', number: info.knownTravelerNumber } : null,
      redressNumber: info.redressNumber ? { country: 'US', number: info.redressNumber } : null,
      passport: documentInfo.documentNumber
        ? {
            number: documentInfo.documentNumber,
            expirationDate: documentInfo.expirationDate,
            issueCountry: documentInfo.issuingCountry,
            nationality: documentInfo.nationality,
          }
        : null,
    },
    isWheelChair: info.isWheelChair ?? false,
    ssrs: info.isWheelChair
      ? flights.map((flight) => ({ id: randomUUID(), code: 'WCHR', segmentCode: segmentCodeOf(flight) }))
      : [],
    ticketInfo: {
      eticket: hasTicket ? newDocumentNumber() : '',
      coupons: (hasTicket ? flights : []).map((flight, index) => ({
        couponNumber: index + 1,
        couponStatus: 'OK',
        segmentCode: segmentCodeOf(flight),
      })),
    },
    ancillaries: passenger.ancillaries.flatMap(({ ancillaryCode, currencyPerLeg }) =>
      currencyPerLeg.map((price) => ({
        ...extra(price, legs.find(({ legCode }) => legCode === price.legCode)?.segments ?? []),
        code: ancillaryCode,
        groupCode: groupCodeOf(ancillaryCode),
        nameDescription: BAGS.get(ancillaryCode)?.name ?? '',
      })),
    ),
    seats: passenger.seat.map(({ currency, seatLabel, segmentCode }) => ({
      ...extra(
        currency,
        flights.filter((flight) => flight.segmentCode === segmentCode),
      ),
      code: '0B5',
      groupCode: 'SA',
      nameDescription: 'SEAT ASSIGNMENT',
      seatCode: seatLabel.padStart(3, '0'),
    })),
  };
}

/** Makes a reservation of a session's cart, with tickets for its first so many passengers; without any it is held. */
export function reserve(
  session: Session,
  world: World,
  { reservationCode, tickets }: { reservationCode: string; tickets: number },
): ReservationRecord {
  const { records, since } = world.of(reservations);
  const { legs } = session;
  // Flattened from the same `legs` that `toLeg` receives below, which its search by identity
  // relies on.
  const flights = legs.flatMap(({ segments }) => segments);
  const { base, surcharges, taxes } = cartOf(session).currencyAirFlight;
  const totalTaxes = addAmounts(Object.values(taxes));
  // Keeps one entry for each passenger, undefined where there is no number of the own programme,
  // because the next step pairs members and passengers by index.
  const members = session.passengers.map(({ passengerInfo: { ffNumber, ffProgram } }) =>
    ffNumber && ffProgram === CARRIER ? memberOf(ffNumber, world) : undefined,
  );
  // With `tickets` at 1 and two passengers, both count as paid and the first alone gets a ticket.
  // With 0 nobody does, and the extras are 'ONHOLD'.
  const passengers = session.passengers.map((each, index) =>
    toPassenger(each, legs, tickets > 0, index < tickets, members[index]),
  );
  const created = localTimeAt(world.now());
  // The blank reservation comes first and is overwritten. The hold's fields are added when no
  // ticket is issued, and its limit follows the earliest flight: ten hours ahead it lasts eight
  // hours, one hour ahead fifteen minutes. Infants are left out of `passengerNumbers`, so two
  // adults with an infant give '2'. A base of 1000, surcharges of 200 and taxes of 300 are stored
  // as base 1200 and total 1500; seats and ancillaries keep their own amounts.
  const record: ReservationRecord = {
    ...blankReservation(reservationCode, created),
    lastName: onTicket(session.passengers[0]?.passengerDetails.lastName),
    tripType: legs.length === 1 ? TripType.ONE_WAY : TripType.ROUND_TRIP,
    ...(tickets === 0 && {
      typeReservation: TypeReservation.ONHOLD,
      ticketTimeLimit: timeLimit(world.now(), Math.min(...flights.map(departureOf))),
    }),
    passengerNumbers: String(
      passengers.filter(({ passengerInfo }) => passengerInfo.type !== PassengerType.INFANT).length,
    ),
    isNewBF: sellsNewerFares([
      flights[0]?.departureAirport ?? '',
      legs[0]?.segments.at(-1)?.arrivalAirport ?? '',
    ]),
    currency: {
      currencyCode: 'MXN',
      base: addAmounts([base, surcharges]),
      points: 0,
      taxes,
      totalTaxes,
      total: addAmounts([base, surcharges, totalTaxes]),
    },
    bookedLegCollection: legs.map((leg) => toLeg(leg, flights, since)),
    passengers,
  };
  // Stored after the record is complete, so a leg that throws leaves no entry behind. `set`
  // replaces what is under the same code, hence the caller must pass an unused one.
  records.set(reservationCode, record);
  // One amount for each selected fare, in the order of the legs, with the airport tax taken off.
  const sold = session.fares.map(({ currency }) => currency.total - AIRPORT_TAX);
  world.of(fares).set(reservationCode, sold);
  for (const member of members) member?.reservations.push(reservationCode);
  return record;
}
