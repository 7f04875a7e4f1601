/*
 * Checks the helpers that classify fares, read a trip or a booking, and translate leg codes,
 * without drawing a seat map. Small builders make the trips and the booking, and one table at the
 * end pairs a title with a function and the value it must return. Functions that depend on the
 * clock take `now` as their argument, so a row can shift the time without waiting.
 */
import { getBlockedByGroundhandled } from '@/reservation/model/groundhandled';
import { aTrip, check, MINUTE, withSegments } from '@/reservation/model/testing';
import {
  formatLegCodeToProducts,
  getFareFamilyBySegmentCode,
  getInboundAndOutboundBySegmentCode,
  getSeatsBySegmentCode,
  getSeatsPassenger,
  hasPassengerWithoutSeatByFareFamily,
  isSameLegCode,
  partyOfBooking,
} from './bookingSeats';
import { fareClassOf, getFareFamilyClass } from './fareRules';
import { partyOfTrip } from './party';
import { SeatMapDetail } from './SeatMapDetail';
import { mapOf } from './testing';

/**
 * `seats` maps a segment code to a seat label. An empty object yields an empty list, which
 * `getSeat` reads as no seat, and the default infant '' makes `hasInfant` false.
 */
const traveller = (
  passengerNameNumber: string,
  type: string,
  seats: Record<string, string>,
  passengerInfant = '',
) => ({
  passengerNameNumber,
  passengerInfant,
  passengerInfo: { type },
  seat: Object.entries(seats).map(([segmentCode, seatLabel]) => ({ segmentCode, seatLabel })),
});

/**
 * The first passenger has a seat both ways, the second only on OUT, and the third is the infant of
 * the first. On BACK `getSeatsBySegmentCode` therefore gives two values, while `getSeatsPassenger`
 * still gives three entries.
 */
const booking = {
  passengers: [
    traveller('1', 'ADT', { OUT: '9A', BACK: '12C' }, '3'),
    traveller('2', 'CHD', { OUT: '9B' }),
    traveller('3', 'INF', {}),
  ],
  // `partyOfBooking` calls this for the initials, which no row below compares.
  getNameWithInfantSeatMap: () => '',
};

/**
 * Order matters: the leg at index 0 is outbound and whatever else is asked, even an unknown
 * segment, reads as inbound.
 */
const legs = [
  { fare: { fareFamily: 'BASIC' }, segments: [{ segmentCode: 'OUT' }] },
  { fare: { fareFamily: 'CLASSIC' }, segments: [{ segmentCode: 'BACK' }] },
];

function classOfSecondSegment(legCode?: string) {
  // The two segments differ in class, so a lookup that stopped at the first would give 'Basic'
  // instead of 'SummitClass'.
  const trip = aTrip(
    'CKIN02',
    withSegments({ bookingClass: 'V' }, { bookingClass: 'J', segmentCode: 'SECOND' }),
  );
  return getFareFamilyClass(trip, 'SECOND', legCode ?? trip.legCollection[0]?.legCode);
}

/** Asked so many minutes after the reservation said that check-in opens in thirty. */
const isBlocked =
  (departureAirport: string, minutes: number, segmentCode = 'ONE') =>
  (now: number) => {
    // The trip's segment stays 'ONE' whatever is asked, so asking for 'OTHER' finds no airport and
    // the flight does not count as handled by others.
    const trip = aTrip('CKIN02', (record) => ({
      bookedLegCollection: withSegments({ departureAirport, segmentCode: 'ONE' })(
        record,
      ).bookedLegCollection?.map((leg) => ({
        ...leg,
        remainingTimeToCheckin: 30,
      })),
    }));
    // The clock moves and the record stays: after 45 minutes the thirty are used up, after 10
    // there are 20 left.
    return getBlockedByGroundhandled(now + minutes * MINUTE, trip, segmentCode);
  };

check([
  [
    'booking classes',
    () => ['V', 'W', 'J', 'Y', 'A', ''].map(fareClassOf),
    ['Basic', 'ZqPlus_ZqPlusFlex', 'SummitClass', 'Classic_ClassicFlex', 'WithOutFare', 'WithOutFare'],
  ],
  ['each segment has its own class', () => classOfSecondSegment(), 'SummitClass'],
  ['none in a leg that the trip lacks', () => classOfSecondSegment('OTHER'), 'WithOutFare'],
  [
    'the section of a seat',
    () => ['07A', '17F', '99Z'].map((code) => new SeatMapDetail(mapOf('738')).getSectionCode(code)),
    ['PREFERRED', 'PREFERRED', ''],
  ],

  ['handled by others, check-in open', isBlocked('JFK', 45), true],
  ['handled by others, before check-in', isBlocked('JFK', 10), false],
  ['handled by the airline', isBlocked('MEX', 45), false],
  ['a segment that the trip lacks', isBlocked('JFK', 45, 'OTHER'), false],

  [
    'the party of a trip',
    () =>
      partyOfTrip(aTrip('SEAT24')).map(({ hasInfant, initials, seats }) => [
        initials,
        hasInfant,
        seats[0]?.seatCode,
      ]),
    [
      ['AG\nEG', true, '24A'],
      ['LG', false, '24B'],
    ],
  ],
  [
    'the party of a booking',
    () => partyOfBooking(booking).map(({ hasInfant, isChild }) => [hasInfant, isChild]),
    [
      [true, false],
      [false, true],
    ],
  ],
  [
    'its seats as cart entries',
    () =>
      getSeatsPassenger(booking, { segmentCode: 'BACK' }).map(({ row, sectionCode }) => [row, sectionCode]),
    [
      ['12', '12C'],
      ['', ''],
      ['', ''],
    ],
  ],
  ['its seats on a flight', () => getSeatsBySegmentCode(booking, 'BACK'), ['12C', 'NA']],
  [
    'the fares on which somebody has none',
    () => Object.entries(hasPassengerWithoutSeatByFareFamily(booking, legs)).filter(([, lacks]) => lacks),
    [['CLASSIC', true]],
  ],
  [
    'the fare of a segment',
    () => ['BACK', 'OTHER'].map((code) => getFareFamilyBySegmentCode(legs, code)),
    ['CLASSIC', undefined],
  ],
  [
    'its direction',
    () => ['OUT', 'BACK', 'OTHER'].map((code) => getInboundAndOutboundBySegmentCode(legs, code)),
    ['outbound', 'inbound', 'inbound'],
  ],
  [
    'a code as the cart writes it',
    () =>
      ['MEX_CUN_ZQ_2027-03-04T07:05:00_0123', 'MEX_CUN'].map((code) => formatLegCodeToProducts(code, 123)),
    ['MEX_CUN_ZQ_0123_2027-03-04_0705', ''],
  ],
  [
    'the same leg in both spellings',
    () =>
      ['1000', '1005'].map((time) =>
        isSameLegCode('MEX_CUN_ZQ_2027-03-04T10:00:00', `MEX_CUN_ZQ_0047_2027-03-04_${time}`),
      ),
    [true, false],
  ],
]);
