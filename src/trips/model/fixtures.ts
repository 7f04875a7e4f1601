/*
 * Builds reservation records for sixteen fixed trips, dated relative to a given moment. TRIPS
 * holds what differs between them: flights, travellers and, where a trip departs from the ordinary
 * paid state, a change. buildReservation first turns flights into legs, then builds passengers
 * from those legs, then fills a paid record, and lays the change over it last. A change therefore
 * sees the finished record and returns just the top-level fields it replaces.
 */
import { FareFamily } from '@/core/reservation/fareFamilies';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { TypeReservation } from '@/core/reservation/heldReservation';
import { PassengerType } from '@/core/reservation/passengerType';
import { TripType } from '@/core/reservation/tripType';
import { localTimeAt, momentAt } from './airportTime';
import type { Flight, Traveller } from './fixtureParts';
import { AIRPORTS, buildLeg, buildPassenger, DAY, MINUTE } from './fixtureParts';
import type { LegRecord, ReservationRecord, SegmentRecord } from './record';

/**
 * The outer list of legs holds one entry per direction or stage, the inner one the connecting
 * flights within it in flying order.
 */
interface Trip {
  legs: Flight[][];
  /**
   * The position in this list is passed to buildPassenger together with the whole list, so the
   * order is part of the data.
   */
  travellers: Traveller[];
  /** What sets this state apart from an ordinary paid trip. */
  change?: (record: ReservationRecord, now: number) => Partial<ReservationRecord>;
}

const ana: Traveller = { firstName: 'ANA SOFIA', lastName: 'GARCIA', born: '1990-05-14', gender: 'F' };
const luis: Traveller = { firstName: 'LUIS', lastName: 'GARCIA', born: '1987-11-02', gender: 'M' };
/**
 * Her type keeps her out of passengerNumbers: RTOK01 has three travellers and yields '2'.
 */
const emilia: Traveller = {
  firstName: 'EMILIA',
  lastName: 'GARCIA',
  born: 300,
  gender: 'F',
  type: PassengerType.INFANT,
};
const lucia: Traveller = { firstName: 'LUCIA', lastName: 'GARCIA', born: '1958-08-30', gender: 'F' };
const jorge: Traveller = { firstName: 'JORGE', lastName: 'MENDOZA', born: '1955-02-17', gender: 'M' };
const diego: Traveller = { firstName: 'DIEGO', lastName: 'GARCIA', born: '1994-09-09', gender: 'M' };

/**
 * Shared by CKIN02 and DELX13; the latter spreads it and overrides number and time, so a change
 * here moves both trips.
 */
const mexicoToCancun: Flight = {
  from: 'MEX',
  to: 'CUN',
  number: '0047',
  day: 1,
  time: '10:00',
  minutes: 150,
};

/**
 * Lays the returned fields over a copy of each segment and keeps the legs' other fields, order and
 * length. The legs passed in stay as they were.
 */
const eachSegment = (legs: LegRecord[], change: (segment: SegmentRecord) => Partial<SegmentRecord>) =>
  legs.map((leg) => ({
    ...leg,
    segments: leg.segments.map((segment) => ({ ...segment, ...change(segment) })),
  }));

/**
 * Writes a moment as day, month, year and then the time without a colon: a local time of
 * 2027-03-01T09:05 becomes "01032027 0905".
 */
const stamp = (moment: number): string => {
  // The pattern has no end anchor, so seconds or anything else after the minutes is ignored. The
  // skipped first element is the whole match.
  const [, year, month, day, hour, minute] = /(\d+)-(\d+)-(\d+)T(\d+):(\d+)/.exec(localTimeAt(moment)) ?? [];
  return `${day}${month}${year} ${hour}${minute}`;
};

/**
 * The satisfies clause checks the entries against Trip but keeps their literal keys, from which
 * FixtureCode is made. The order counts too: buildReservation passes a trip's position on to
 * buildPassenger, so an entry put in the middle shifts the number of those after it.
 */
const TRIPS = {
  /** Ordinary: paid, an infant on a lap, a connection on the way back. */
  RTOK01: {
    legs: [
      [{ from: 'MEX', to: 'LAX', number: '0646', day: 10, time: '08:35', minutes: 245, aircraft: '789' }],
      [
        { from: 'LAX', to: 'GDL', number: '0679', day: 18, time: '13:10', minutes: 190 },
        {
          from: 'GDL',
          to: 'MEX',
          number: '0229',
          day: 18,
          time: '20:05',
          minutes: 85,
          fareFamily: FareFamily.SUMMIT,
          bookingClass: 'J',
          aircraft: '7M9',
        },
      ],
    ],
    travellers: [ana, luis, emilia],
  },
  /** Check-in is open. */
  CKIN02: { legs: [[mexicoToCancun]], travellers: [ana] },
  /** Held, to be paid within 20 hours. */
  HOLD03: {
    legs: [
      [{ from: 'MTY', to: 'MEX', number: '0921', day: 21, time: '07:15', minutes: 95 }],
      [{ from: 'MEX', to: 'MTY', number: '0936', day: 25, time: '18:40', minutes: 100 }],
    ],
    travellers: [lucia, jorge],
    // The limit counts from the moment of building, 20 * 60 = 1200 minutes ahead. Ticket and EMD
    // numbers are emptied along with the status, because the ordinary record is built as paid and
    // would otherwise show both states at once.
    change: ({ passengers }, now) => ({
      typeReservation: TypeReservation.ONHOLD,
      ticketTimeLimit: now + 20 * 60 * MINUTE,
      passengers: passengers.map((passenger) => ({
        ...passenger,
        ticketInfo: { eticket: '', coupons: [] },
        ancillaries: passenger.ancillaries.map((extra) => ({ ...extra, status: 'ONHOLD', emd: '' })),
        seats: passenger.seats.map((seat) => ({ ...seat, status: 'ONHOLD', emd: '' })),
      })),
    }),
  },
  /** Cancelled by a schedule change that leaves nothing on the route. */
  CANC04: {
    legs: [[{ from: 'GDL', to: 'TIJ', number: '0175', day: 30, time: '11:20', minutes: 185 }]],
    travellers: [diego],
    // Marks the booked segments alone; oldBookedLegCollection keeps its empty default, and that is
    // what separates this trip from the moved one in DELY05.
    change: ({ bookedLegCollection }) => ({
      bookedLegCollection: eachSegment(bookedLegCollection, () => ({ segmentStatusCode: 'WK' })),
    }),
  },
  /** Moved 45 minutes later by a schedule change. */
  DELY05: {
    legs: [[{ from: 'MEX', to: 'MTY', number: '0918', day: 5, time: '10:00', minutes: 100 }]],
    travellers: [luis],
    // The booked leg keeps 10:00 under 'WK', while the collection called old carries the new time,
    // 10:45, under 'SC'. The second leg is built with the same first number and moment, so the two
    // differ in time and status but not in day or flight.
    change: ({ bookedLegCollection }, now) => ({
      bookedLegCollection: eachSegment(bookedLegCollection, () => ({ segmentStatusCode: 'WK' })),
      oldBookedLegCollection: eachSegment(
        [buildLeg([{ from: 'MEX', to: 'MTY', number: '0918', day: 5, time: '10:45', minutes: 100 }], 1, now)],
        () => ({ segmentStatusCode: 'SC' }),
      ),
    }),
  },
  /** Flown last month. */
  PAST06: {
    legs: [
      [{ from: 'MEX', to: 'GDL', number: '0220', day: -33, time: '09:00', minutes: 80 }],
      [{ from: 'GDL', to: 'MEX', number: '0241', day: -30, time: '19:30', minutes: 85 }],
    ],
    travellers: [ana],
    // The negative days already put the flights in the past; this marks the coupons as used to
    // agree with them, keeping the rest of each ticket.
    change: ({ passengers }) => ({
      passengers: passengers.map((passenger) => ({
        ...passenger,
        ticketInfo: {
          ...passenger.ticketInfo,
          coupons: passenger.ticketInfo.coupons.map((coupon) => ({ ...coupon, couponStatus: 'USED' })),
        },
      })),
    }),
  },
  /** Booked at an agency under a code of its own; the answer carries the airline's. */
  AGEN07: {
    legs: [[{ from: 'MEX', to: 'MID', number: '0823', day: 15, time: '12:45', minutes: 115 }]],
    travellers: [lucia],
    // The returned record bears XYZ789 instead of the code it was asked for, while transactionId
    // still derives from AGEN07, as it is made before the change is applied.
    change: () => ({ reservationCode: 'XYZ789', isAgencyReservation: true, isDirectSale: false }),
  },
  /** One flight number with a stop at which the travellers stay on board. */
  HIDD08: {
    legs: [[{ from: 'MEX', to: 'TIJ', number: '0170', day: 12, time: '09:30', minutes: 280 }]],
    travellers: [diego],
    // The stop splits the 280 minutes into 155 in the air, 45 on the ground and 80 in the air, all
    // within a single segment.
    change: ({ bookedLegCollection }) => ({
      bookedLegCollection: eachSegment(bookedLegCollection, (segment) => {
        // The departure is a local time, so it is turned into a moment before minutes are added;
        // the results are then written in the stop's own zone. On the clock of MEX, 09:30 leads to
        // 12:05 for the arrival and 12:50 for the departure.
        const departs = momentAt(segment.departureDateTime, segment.departureAirportTimeZoneId);
        const arrivalDateTime = localTimeAt(departs + 155 * MINUTE, AIRPORTS.HMO.zone);
        const departureDateTime = localTimeAt(departs + 200 * MINUTE, AIRPORTS.HMO.zone);
        // Both segment keys carry the local departure time of the airport they start from, hence
        // the stop's departure in the second one.
        return {
          hiddenStop: {
            airport: 'HMO',
            arrivalDateTime,
            departureDateTime,
            departureSegment: `MEX_HMO_ZQ_${segment.departureDateTime}_0170`,
            arrivalSegment: `HMO_TIJ_ZQ_${departureDateTime}_0170`,
          },
        };
      }),
    }),
  },
  /** Each traveller holds a ticket of their own. */
  MULT09: {
    legs: [
      [{ from: 'MEX', to: 'SFO', number: '0668', day: 20, time: '16:25', minutes: 275 }],
      [{ from: 'SFO', to: 'MEX', number: '0665', day: 27, time: '23:50', minutes: 255 }],
    ],
    travellers: [luis, diego],
    // The flag alone makes the difference: with showMultiplesTickets on in the storefront,
    // useAffectedLegs then reports every leg as affected.
    change: () => ({ isMultipleTickets: true }),
  },
  /** Refused at the gate today and not yet helped. */
  DENY10: {
    legs: [[{ from: 'MEX', to: 'CUN', number: '0511', day: 1, time: '07:40', minutes: 150 }]],
    travellers: [diego],
    // The stamp comes from the moment of building, so the refusal falls on the current day
    // whenever the record is made.
    change: (_, now) => ({ genericSpecialRequests: [{ freeText: `DENIEDBOARDING ${stamp(now)}` }] }),
  },
  /** An employee on standby; check-in opens flight by flight. */
  STBY11: {
    legs: [
      [
        { from: 'GDL', to: 'MEX', number: '0235', day: 2, time: '10:30', minutes: 85, bookingClass: 'S' },
        { from: 'MEX', to: 'ORD', number: '0686', day: 2, time: '14:20', minutes: 245, bookingClass: 'S' },
      ],
    ],
    travellers: [diego],
    // The first flight has no minutes left to wait and the second has 35. The leg's own fields are
    // added after its segments and repeat the values of the first flight, so the leg reads as open
    // while its second flight does not. The seats are emptied for every passenger.
    change: ({ bookedLegCollection, passengers }) => ({
      isEmployee: true,
      isStandBy: true,
      bookedLegCollection: eachSegment(bookedLegCollection, ({ sequence }) => ({
        remainingSegmentTimeToCheckin: sequence === 1 ? 0 : 35,
        windowSegmentStatus: sequence === 1 ? 'CKI' : 'MYB',
      })).map((leg) => ({ ...leg, remainingTimeToCheckin: 0, windowLegStatus: 'CKI' })),
      passengers: passengers.map((passenger) => ({ ...passenger, priorityCode: 'E3', seats: [] })),
    }),
  },
  /** Booked under a company's agreement. */
  CORP12: {
    legs: [
      [{ from: 'MEX', to: 'JFK', number: '0404', day: 8, time: '07:05', minutes: 290, aircraft: '788' }],
      [{ from: 'JFK', to: 'MEX', number: '0409', day: 11, time: '17:55', minutes: 330, aircraft: '788' }],
    ],
    travellers: [ana],
    change: () => ({ clid: 'ZQ40718' }),
  },
  /** Check-in is open and the flight runs late: not the one of CKIN02, which is on time. */
  DELX13: {
    legs: [[{ ...mexicoToCancun, number: '0053', time: '12:40' }]],
    travellers: [ana],
    // Only the status changes; the departure and arrival times stay as buildLeg made them.
    change: ({ bookedLegCollection }) => ({
      bookedLegCollection: eachSegment(bookedLegCollection, () => ({ status: FLIGHT_STATUS.DELAYED })),
    }),
  },
  /** Broken: the leg has lost its flights. */
  BROK14: {
    legs: [[{ from: 'MEX', to: 'GDL', number: '0224', day: 9, time: '13:00', minutes: 80 }]],
    travellers: [luis],
    // The leg itself remains, with an empty list of segments. Passengers were built from the
    // complete legs beforehand, so they are not touched by this.
    change: ({ bookedLegCollection }) => ({
      bookedLegCollection: bookedLegCollection.map((leg) => ({ ...leg, segments: [] })),
    }),
  },
  /** Three legs through three cities. */
  CITY15: {
    legs: [
      [{ from: 'MEX', to: 'GDL', number: '0224', day: 6, time: '13:00', minutes: 80 }],
      [{ from: 'GDL', to: 'TIJ', number: '0173', day: 9, time: '07:50', minutes: 185 }],
      [{ from: 'TIJ', to: 'MEX', number: '0171', day: 13, time: '14:15', minutes: 200 }],
    ],
    travellers: [luis, lucia],
    // Needed because buildReservation calls any trip without exactly one leg a round trip.
    change: () => ({ tripType: TripType.MULTI_CITY }),
  },
  /** Extras, a wheelchair and a scanned passport; a second bag was put aside and never paid. */
  XTRA16: {
    legs: [
      [{ from: 'MEX', to: 'JFK', number: '0404', day: 16, time: '07:05', minutes: 290, aircraft: '788' }],
    ],
    travellers: [lucia],
    // Each bag becomes four entries: itself, a second bag on hold without an EMD, an insurance
    // tied to no segment, and a green flight that keeps the bag's segment. The suffixes 1 to 3
    // keep the ids apart, so a bag with id 7 is followed by 71, 72 and 73.
    change: ({ passengers }) => ({
      passengers: passengers.map((passenger) => ({
        ...passenger,
        isWheelChair: true,
        passengerInfo: {
          ...passenger.passengerInfo,
          passport: { number: 'G12345678', passportScanned: true },
        },
        ancillaries: passenger.ancillaries.flatMap((bag) => [
          bag,
          { ...bag, id: `${bag.id}1`, code: '0G8', status: 'ONHOLD', emd: '' },
          {
            ...bag,
            id: `${bag.id}2`,
            code: 'ZQS',
            groupCode: '99',
            nameDescription: 'TRAVEL INSURANCE',
            segmentCode: '',
          },
          { ...bag, id: `${bag.id}3`, code: '09T', groupCode: '99', nameDescription: 'GREEN FLIGHT' },
        ]),
      })),
    }),
  },
} satisfies Record<string, Trip>;

export type FixtureCode = keyof typeof TRIPS;

/** Codes under which the fixed trips are found; the last name is GARCIA for all of them. */
export const fixtureCodes = Object.keys(TRIPS) as FixtureCode[];

/** One of the fixed trips as the reservation service answers it at the given moment. */
export function buildReservation(code: FixtureCode, now: number | Date = Date.now()): ReservationRecord {
  // A Date becomes its milliseconds here, so everything below works with a plain number.
  const moment = Number(now);
  // Widened to Trip so that change can be read on entries that do not declare one.
  const trip: Trip = TRIPS[code];
  // Counted from one: RTOK01 gets 1, HOLD03 gets 3.
  const index = fixtureCodes.indexOf(code) + 1;
  // Flights of the legs built so far. It lets numbering run on across legs: in RTOK01 the way out
  // starts at 1 and the way back at 2, its connection being 3.
  let flown = 0;
  const legs = trip.legs.map((flights) => {
    const leg = buildLeg(flights, flown + 1, moment);
    flown += flights.length;
    return leg;
  });
  // Forty days back also precedes the flights of PAST06, the earliest of which lies 33 days back.
  const created = localTimeAt(moment - 40 * DAY);
  const record: ReservationRecord = {
    reservationCode: code,
    lastName: 'GARCIA',
    tripType: legs.length === 1 ? TripType.ONE_WAY : TripType.ROUND_TRIP,
    typeReservation: 'PAID',
    ticketTimeLimit: 0,
    otherAirlineReservationCode: '',
    creationDate: created,
    pnrCreateDate: created.slice(0, 10),
    salesChannel: 'APP',
    passengerNumbers: String(trip.travellers.filter(({ type }) => type !== PassengerType.INFANT).length),
    mcStayType: false,
    isAgencyReservation: false,
    isEmployee: false,
    isStandBy: false,
    isDirectSale: true,
    isNewBF: true,
    isMultipleTickets: false,
    isRefunded: false,
    clid: '',
    currency: { currencyCode: 'MXN' },
    paymentsMethods: [],
    transactionId: `5b0c7a1e-3f42-4d86-9a17-${hexOf(code)}`,
    bookedLegCollection: legs,
    oldBookedLegCollection: [],
    passengers: trip.travellers.map((_, seat) => buildPassenger(trip.travellers, seat, legs, index, moment)),
    genericSpecialRequests: [],
    remarks: [],
  };
  // The merge is shallow: a list returned by a change replaces the whole list, which is why the
  // changes above copy the entries they keep. Without a change, spreading undefined adds nothing.
  return { ...record, ...trip.change?.(record, moment) };
}

/**
 * Two hex digits per character, so a six-letter code fills the twelve digits that end
 * transactionId: RTOK01 gives 52544f4b3031.
 */
const hexOf = (text: string): string =>
  [...text].map((letter) => letter.charCodeAt(0).toString(16).padStart(2, '0')).join('');
