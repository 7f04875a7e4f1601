/*
 * Checks what a reservation answers about its people, extras, seats and fares, mostly through
 * small changes to a few sample trips. The helpers at the top make functions that alter a record,
 * and `aTrip` takes one of them along with the code of a sample trip. One table then pairs each
 * question with the answer expected. Several rows ask about two or more trips or inputs at once,
 * so that the case that counts stands next to one that doesn't.
 */
import { FareFamily } from '@/core/reservation/fareFamilies';
import { seatData, standarizePassengerData } from './normalisers';
import { PassengerSummary } from './passengerSummary';
import type { ExtraRecord, PassengerRecord } from './record';
import { aTrip, check, withPassengers, withSegments } from './testing';

/**
 * Both leg codes have to match legs of the RTOK01 trip, because the rows that ask by leg look them
 * up there. The first two parts are the airports, which `getEnds` reads by splitting at the
 * underscore.
 */
const outbound = 'MEX_LAX_ZQ_2027-03-11T08:35:00';
const inbound = 'LAX_MEX_ZQ_2027-03-19T13:10:00';
/**
 * A flight's code is its leg's code with the flight number behind it. The row on two flights puts
 * this one after "other." to show that an extra naming several flights in one string still counts
 * for the leg.
 */
const flightOut = `${outbound}_0646`;

/**
 * The spread keeps what a row doesn't name. A list such as `phones` is replaced whole, not merged.
 */
const info = (passengerInfo: Partial<PassengerRecord['passengerInfo']>) =>
  withPassengers((passenger) => ({ passengerInfo: { ...passenger.passengerInfo, ...passengerInfo } }));

/**
 * Only the first passenger keeps extras, so counts come from one person. Each change yields its
 * own copy of all that passenger's extras: two changes double them, `{}` leaves them as they are,
 * and no change at all empties the list.
 */
const extras = (...changes: Partial<ExtraRecord>[]) =>
  withPassengers(({ ancillaries }, index) => ({
    ancillaries:
      index > 0 ? [] : changes.flatMap((change) => ancillaries.map((extra) => ({ ...extra, ...change }))),
  }));

/**
 * Every coupon's status is overwritten. The second passenger stays at OK, so the way out counts
 * one traveller checked in without infants and two with them, and the question whether all have
 * checked in gets false.
 */
const checkedIn = withPassengers(({ ticketInfo }, index) => ({
  ticketInfo: {
    ...ticketInfo,
    // Ana and the infant on her lap have checked in for the way out.
    coupons: ticketInfo.coupons.map((coupon, flight) => ({
      ...coupon,
      couponStatus: index !== 1 && flight === 0 ? 'CKIN' : 'OK',
    })),
  },
}));

/**
 * Answers as a pair, ancillaries first and extras second: a paid bag gives true and false, a
 * carry-on outside the baggage group gives true twice.
 */
const paidOn = (legCode: string, change: Partial<ExtraRecord>) => {
  const trip = aTrip('RTOK01', extras(change));
  // Both questions below take the segment codes of the leg, not its code, despite their names.
  const segmentCodes = trip.getSegmentsIdSByLegCode(legCode);
  return [trip.hasAncillariesPaidByLegCode(segmentCodes), trip.hasExtrasPaidByLegCode(segmentCodes)];
};

/**
 * The trip asked holds the old fare and the argument the new one. The order matters: Classic to a
 * Summit fare is true, Summit to Classic is false.
 */
const upgraded = (from: string, to: string) =>
  aTrip('CKIN02', withSegments({ fareFamily: from })).hasUpgrade(
    aTrip('CKIN02', withSegments({ fareFamily: to })),
  );

// A row is a name, a function and its expected result. Only the row on the next bag uses the time
// passed in.
check([
  [
    'the last phone and the first e-mail',
    () => {
      // The entries differ in number and country code, so a pick of the first would show in both.
      // Only digits are kept: "(81) 22-22" becomes "812222".
      const phones = [
        { number: '55 1111', countryCode: '52' },
        { number: '(81) 22-22', countryCode: '1' },
      ];
      // The e-mail is taken from the front of its list, unlike the phone, and put in lower case.
      const { email, fullName, phone, phoneCode } = aTrip(
        'CKIN02',
        info({ phones, emails: ['Ana@Example.com', 'b@example.com'] }),
      ).getPassengerBasicInfoByNameNumber('01.01');
      return { email, fullName, phone, phoneCode };
    },
    { email: 'ana@example.com', fullName: 'Ana Sofia Garcia', phone: '812222', phoneCode: '1' },
  ],
  [
    'traveller numbers by their kind',
    () => {
      // A number of kind CTN fills `ctn` and leaves `travelerNumber` empty, since that one takes
      // only KTN. The redress number is dropped because its country isn't USA.
      const { ctn, redressNumber, travelerNumber } = aTrip(
        'CKIN02',
        info({
          travelerNumber: { code: 'CTN', number: '123' },
          redressNumber: { country: 'CAN', number: '9' },
        }),
      ).getPassengerBasicInfoByNameNumber('01.01');
      return { ctn, redressNumber, travelerNumber };
    },
    { ctn: '123', redressNumber: '', travelerNumber: '' },
  ],
  [
    'a seat code without its zeros',
    () => ['007C', '07A', undefined].map((seatCode) => seatData({ seatCode }).seatCode),
    ['7C', '7A', ''],
  ],
  [
    'a reason of stay without its first Y',
    () =>
      aTrip('CKIN02', info({ taok: 'Y12Y' })).passengers.map(
        (passenger) => standarizePassengerData(passenger).passengerInfo.taok,
      ),
    ['12Y'],
  ],
  ['initials with those of the infant', () => aTrip('RTOK01').getNameWithInfantSeatMap('01.01'), 'AG\nEG'],
  [
    'first names with the infant',
    () => aTrip('RTOK01').getPaxByNameNumber2('01.01')?.getDisplayFirstNameWithInfant(),
    'Ana Sofia + Emilia',
  ],
  [
    'who carries the infant, by the name number that everybody uses',
    () =>
      aTrip(
        'RTOK01',
        withPassengers(() => ({ nameNumber: '1.1' })),
      ).getPaxByInf('03.01')?.nameNumber,
    '01.01',
  ],
  [
    'infants count among the checked in only when asked for',
    () =>
      [false, true].map(
        (withInfants) => aTrip('RTOK01', checkedIn).getPaxesWithCheckinByLeg(outbound, withInfants).length,
      ),
    [1, 2],
  ],
  [
    'a coupon is used once it is flown, not at check-in',
    () =>
      [aTrip('PAST06'), aTrip('RTOK01', checkedIn)].map((trip) =>
        trip.hasUsedCouponForSegment(trip, trip.getFirstLeg()?.getFirstSegment()),
      ),
    [true, false],
  ],
  [
    'who is on no standby list has no code for it',
    () => [aTrip('CKIN02'), aTrip('STBY11')].map((trip) => trip.getAllPassengers()[0]?.priorityCode),
    [null, 'E3'],
  ],
  [
    'not everybody has checked in',
    () => aTrip('RTOK01', checkedIn).allPaxesAlreadyCheckinByLeg(outbound),
    false,
  ],
  [
    'special requests of a passenger',
    () =>
      aTrip('CKIN02', (record) =>
        withPassengers(() => ({ isWheelChair: true, ssrs: [{ code: 'SVAN' }, { code: 'TKNE' }] }))({
          ...record,
          ...extras({ code: '0B4' }, { code: '0B4' })(record),
        }),
      ).getSSRCounterByPassenger('01.01'),
    { WCH: 1, OXGN: 2, SVAN: 1 },
  ],
  ['no special requests at all', () => aTrip('CKIN02').getSSRCounterByPassenger('01.01'), undefined],
  [
    'oxygen counts on its own leg',
    () =>
      [outbound, inbound].map((legCode) =>
        aTrip('RTOK01', extras({ code: '0B4' })).getSSRCounterByLegCode(legCode),
      ),
    [{ OXGN: 1 }, undefined],
  ],
  ['a paid bag', () => paidOn(outbound, {}), [true, false]],
  ['a held bag', () => paidOn(outbound, { status: 'ONHOLD' }), [false, false]],
  [
    'a carry-on outside the baggage group is both',
    () => paidOn(outbound, { code: '0CZ', groupCode: 'XX' }),
    [true, true],
  ],
  [
    'an extra of the whole reservation',
    () => paidOn(inbound, { code: 'ZQS', groupCode: '99', segmentCode: '' }),
    [false, true],
  ],
  [
    'an extra on two flights',
    () => paidOn(outbound, { code: 'ZQK', groupCode: 'XX', segmentCode: `other.${flightOut}` }),
    [false, true],
  ],
  [
    'held extras with their leg',
    () =>
      aTrip('HOLD03')
        .getAncillariesONHOLD()
        .ancillariesOnhold.map(({ legCode }) => legCode),
    ['MTY_MEX_ZQ_2027-03-22T07:15:00'],
  ],
  [
    'the next bag to offer',
    (now) =>
      [{}, { code: 'XB5' }, { code: 'EB7' }, { code: 'ZQS', groupCode: 'XX' }].map((bag) =>
        aTrip('RTOK01', extras(bag)).getNextCodeBag(now),
      ),
    ['0G8', 'XB6', undefined, undefined],
  ],
  [
    'a missing seat',
    () => [aTrip('CKIN02'), aTrip('RTOK01')].map((trip) => trip.hasAllPassengersSeatsAssigned()),
    [false, true],
  ],
  [
    'seats on a leg',
    () => aTrip('RTOK01').getSeatsPaidByLegCode(outbound),
    [{ seatCode: '24A' }, { seatCode: '24B' }],
  ],
  [
    'moving up to a Summit fare is an upgrade',
    () => [
      upgraded(FareFamily.CLASSIC, 'SUMMITLIGHT'),
      upgraded(FareFamily.CLASSIC, 'SUMMIT_OF_TOMORROW'),
      upgraded(FareFamily.SUMMIT, FareFamily.DEVUZUDOZ),
      upgraded(FareFamily.SUMMIT, FareFamily.CLASSIC),
      upgraded(FareFamily.SUMMIT, FareFamily.SUMMIT),
    ],
    [true, true, true, false, false],
  ],
  [
    'company trips',
    () => [aTrip('STBY11'), aTrip('CORP12'), aTrip('CKIN02')].map((trip) => trip.getCorporateType()),
    ['EMPLOYEE', 'CORPORATE', undefined],
  ],
  ['the company account', () => aTrip('CORP12').getCorporateNumber(), '40718'],
  [
    'a shared benefit on record',
    () =>
      aTrip('CKIN02', () => ({ remarks: [{ text: 'FF/TOPTIER/PLA/20270301/01.01' }] })).hasTopTierPassenger(),
    true,
  ],
  [
    "a summary prefers the record's own name",
    () => {
      // Names are chosen field by field: "Ana" wins over "Maria", while the last name, absent from
      // the record itself, comes from the details.
      const summary = new PassengerSummary({
        firstName: 'Ana',
        passengerDetails: { firstName: 'Maria', lastName: 'Ruiz' },
        passengerInfo: { emails: [] },
      });
      // Without e-mails the first is undefined but the last is null, so a caller has to allow for
      // both.
      return [summary.name, summary.firstEmail(), summary.lastEmail()];
    },
    ['Ana Ruiz', undefined, null],
  ],
]);
