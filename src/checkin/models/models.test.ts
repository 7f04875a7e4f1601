/*
 * Checks the check-in models and the transformers around them with tables of rows: a label, a
 * function that yields a value, and the value expected. Small builders at the top of each block
 * make the smallest answer or trip that shows one rule, so a row names just what differs. Trips
 * come from `aTrip` by reservation code, altered by `withSegments` or `withPassengers`, and times
 * are counted from the fixed `NOW`. The later blocks set a trip's coupons against the answer of a
 * check-in, as the coupons decide who is checked in.
 */
import {
  aTrip,
  check,
  HOUR,
  NOW,
  withCoupons,
  withPassengers,
  withSegments,
} from '@/reservation/model/testing';
import { missingDocumentsTransform, missingFormsTransform } from '../services/documents';
import { elegibilityTransformer } from '../services/eligibility';
import { flightDetailsTransformer } from '../services/flightDetails';
import { flightListInput } from '../store/useStandbyList';
import { CheckinStep } from './CheckinStep';
import { boardingPassRoute, checkinHeaderRoute, pendingPassengers, readySegments } from './checkinProgress';
import type { CheckinPassengerRecord } from './checkinRecord';
import { Elegibility, Segment } from './Elegibility';
import { FlightDetails } from './FlightDetails';
import { genderLetter } from './genderLetter';
import { MissingFormsDocuments } from './MissingFormsDocuments';
import type { DocumentsPassengerRecord } from './PassengerDocuments';
import { PassengerDocuments } from './PassengerDocuments';
import { StandbyList } from './StandbyList';
import { undoneFlights } from './undoneFlights';

/**
 * These two messages outrank other reasons. Within one flight the missing seats win over the
 * overbooking, wherever they stand in the list.
 */
const SEATS = 'error_seats_exceed';
const OVERBOOKED = 'error_overbooking_exceed';

describe('flight details', () => {
  // Ten seats are authorized and three are said to be free; the rows vary the booked ones. With 7
  // booked the sum is 10 and the three stay. With 8 it comes to 11, more than the cabin has, and
  // the expected free seats drop to 0.
  const seats = (booked: number) =>
    new FlightDetails({
      bookedLegCollection: [
        { segmentCode: 'S', cabinInfoList: [{ classOfService: 'Y', authorized: 10, booked, available: 3 }] },
      ],
    }).getDataBySegmentStandBy('S');
  // Gives one line for each flight asked about: where it leaves, its number, and the first seven
  // characters of its code, which are the two airports, as in "MEX_HMO". The last argument says
  // whether a flight with a hidden stop is split there.
  const asked = (operatingFlightCode: string, withHiddenStops: boolean) => {
    const trip = aTrip('HIDD08', withSegments({ operatingFlightCode }));
    return flightDetailsTransformer(trip, trip.getFirstLegCode(), withHiddenStops).bookedLegCollection.map(
      (each) => `${each.departureAirport} ${each.operatingFlightCode} ${each.segmentCode.slice(0, 7)}`,
    );
  };
  // Flight numbers are expected with four digits, so "123" becomes "0123". Number 58 unsplit
  // leaves from HMO although its code still reads MEX_TIJ: airport and code must not be derived
  // from each other. The clock row turns 9:05 PM into 21:05 joined to its date, and a missing time
  // gives an empty string instead of an invalid one.
  check([
    ['a cabin with room', () => seats(7), { assignedSeats: 7, availableSeats: 3 }],
    ['a cabin that counts too many', () => seats(8), { assignedSeats: 8, availableSeats: 0 }],
    ['an unknown flight is open', () => new FlightDetails().getFlightStatusBySegment('S'), 'OPENCI'],
    [
      'times of a 12-hour clock, and none',
      () =>
        new FlightDetails({
          bookedLegCollection: [{ estimatedDepartureDate: '2027-03-04', estimatedDepartureTime: '9:05 PM' }],
        }).bookedLegCollection.map((each) => [each.estimatedDepartureTime, each.scheduledDepartureTime]),
      [['2027-03-04T21:05', '']],
    ],
    ['a stop gives two flights', () => asked('123', true), ['MEX 0123 MEX_HMO', 'HMO 0123 HMO_TIJ']],
    ['or one', () => asked('123', false), ['MEX 0123 MEX_TIJ']],
    ['which for some numbers starts at the stop', () => asked('58', false), ['HMO 0058 MEX_TIJ']],
  ]);
});

describe('eligibility', () => {
  // All messages go to a single flight, so this shows which one `Segment` picks, not how
  // passengers are weighed against each other.
  const reasonOf = (...messages: string[]) =>
    new Segment({ reason: messages.map((message) => ({ message })) }).reason;
  // Makes one passenger for each message, numbered 01.01, 02.01 and so on, all on flight S of leg
  // L. The message stands both as the reason against check-in and as the one against the boarding
  // pass, so the same builder serves the getters for either. An empty message stands for a
  // passenger without a reason.
  const refused = (...reasons: string[]) =>
    new Elegibility({
      passengers: reasons.map((message, index) => ({
        passengerNameNumber: `0${index + 1}.01`,
        eligibilities: [
          {
            legCode: 'L',
            segments: [{ segmentCode: 'S', reason: [{ message }], reasonBoardingPass: [{ message }] }],
          },
        ],
      })),
    });
  // Across passengers the order differs from that within a flight: of SEATS, OVERBOOKED and "a",
  // the later OVERBOOKED wins, and the plain "a" does not displace it. A passenger with an empty
  // reason does not spoil "the same reason for all". An unknown leg or an empty answer must give
  // false, or nobody would count as everybody. In the last row the status is OPENCI because the
  // empty `FlightDetails` knows no flight.
  check([
    ['no seats goes before all', () => reasonOf('a', OVERBOOKED, SEATS), SEATS],
    ['overbooking before the rest', () => reasonOf('a', OVERBOOKED), OVERBOOKED],
    ['else the first', () => [reasonOf('a', 'b'), reasonOf()], ['a', '']],
    [
      'the last passenger decides',
      () => refused(SEATS, OVERBOOKED, 'a').getParticularReasonByLeg('L'),
      OVERBOOKED,
    ],
    [
      'one reason for all',
      () => refused('', 'a', 'a').areAllPassengersIneligibleBPForSameReasonByLeg('L'),
      true,
    ],
    ['two reasons', () => refused('a', 'b').areAllPassengersIneligibleBPForSameReasonByLeg('L'), false],
    ['another leg', () => refused('a').areAllPassengersIneligibleForBoardingPassByLeg('M'), false],
    [
      'no answer refuses nobody',
      () => new Elegibility().areAllPassengersIneligibleForBoardingPassByLeg('L'),
      false,
    ],
    [
      'the instructions find a reason first',
      () => refused('', 'a').getAllIneligibleBoardingPassesByLeg('L')[0]?.passengers[0]?.reasonInelegible,
      'a',
    ],
    [
      'only legs that are close are asked about',
      (now) =>
        elegibilityTransformer
          .toApiModel(now, {
            currentFlight: aTrip('RTOK01'),
            flightDetailsModel: new FlightDetails(),
            timeOperatingWindow: 12 * 24 * 60,
          })
          .bookedLegCollection.map(({ segments }) => segments.map(({ segmentStatus }) => segmentStatus)),
      [['OPENCI']],
    ],
  ]);
});

describe('the answer of a check-in', () => {
  // The statuses are taken in order: the first belongs to flight S0, the second to S1. No boarding
  // pass is given, which is why the QR code comes out empty further down.
  const passenger = (passengerNameNumber: string, ...statuses: boolean[]): CheckinPassengerRecord => ({
    passengerNameNumber,
    checkinStatusBySegment: statuses.map((checkinStatus, index) => ({
      checkinStatus,
      segmentCode: `S${index}`,
    })),
  });
  // Asks about both A and B. A passenger who is in on one of two flights does not count as a
  // success, so two such passengers give plain "Unsuccess", not the mixed result.
  const success = (...passengers: CheckinPassengerRecord[]) =>
    new CheckinStep({ passengers }).getSuccessTypeStatus(['A', 'B']);
  // The free text names the warning that matters by its message. If it matches none, the first
  // warning is used, and without warnings the result is empty. The message becomes a key in
  // capitals: spaces turn into underscores, while hyphen and full stop vanish, so "OK-to board."
  // ends as "OKTO_BOARD".
  const warning = (editsFreeText: string, ...messages: string[]) =>
    new CheckinStep({
      editsFreeText,
      warnings: messages.map((errorMessage) => ({ errorMessage })),
    }).getFirstWarningMessage();
  // Just the first passenger of the trip, the adult, carries the mark "N"; the infant has an empty
  // one. The name numbers set the order of the answer, which matters: the infant counts as
  // declared only when the adult has come before.
  const declared = (...nameNumbers: string[]) =>
    new CheckinStep({ passengers: nameNumbers.map((each) => passenger(each, true)) })
      .getBoardingPassBySegment(
        aTrip(
          'INFT31',
          withPassengers(({ passengerInfo }, index) => ({
            passengerInfo: { ...passengerInfo, taok: index ? '' : 'N' },
          })),
        ),
        '',
        'S0',
      )
      .map(({ fullName, isDeclared, qrCodeImage }) => [fullName, isDeclared, qrCodeImage]);
  // The times name no zone, so the zone beside them has to be applied. `NOW` is 10:00 in Tijuana.
  // An hour earlier it is 9:00 there and S0, at 09:30, is still to leave; read by Mexico City's
  // clock, then 11:00, S0 would already be gone and the first value would be S1.
  const twoFlights = new CheckinStep({
    passengers: [passenger('A', true, true)],
    bookedLegCollection: [
      {
        selectedLeg: true,
        // Noon in Mexico City is ten in Tijuana.
        segments: ['09:30', '11:00'].map((time, index) => ({
          segmentCode: `S${index}`,
          departureDateTime: `2027-03-01T${time}:00`,
          departureAirportTimeZoneId: 'America/Tijuana',
        })),
      },
    ],
  });
  // In the carry-on row the only entry speaks of S1 while S0 is asked about, so the copy falls
  // back to its "N/A" key. The passenger has no entries at all, and the wallet gets "N". Five
  // hours after `NOW` both flights have left, and the last one is kept rather than none.
  check([
    ['a key from a message', () => warning('', 'Passenger not OK-to board.'), 'PASSENGER_NOT_OKTO_BOARD'],
    ['the warning that is named', () => warning('No seat', 'Other', 'No seat'), 'NO_SEAT'],
    ['or else the first', () => [warning('No seat', 'Other'), warning('')], ['OTHER', '']],
    ['one in and one not', () => success(passenger('A', true), passenger('B', false)), 'Success|Unsuccess'],
    ['both in part', () => success(passenger('A', true, false), passenger('B', true, false)), 'Unsuccess'],
    [
      'a declaration covers the infant after the adult',
      () => declared('01.01', '02.01'),
      [
        ['Ana Sofia Garcia', true, ''],
        ['Emilia Garcia', true, ''],
      ],
    ],
    ['but not before', () => declared('02.01', '01.01').map(([, isDeclared]) => isDeclared), [false, true]],
    [
      'the current flight goes by its airport’s clock, and is the last when all have left',
      () => [-HOUR, 0, 5 * HOUR].map((later) => twoFlights.getCurrentSegment(NOW + later)?.segmentCode),
      ['S0', 'S1', 'S1'],
    ],
    [
      'a carry-on of which nothing is said',
      () => [
        twoFlights.getPaidCarryOnVStatusCopy([{ segmentCode: 'S1', apply: 'YES' }], 'S0'),
        twoFlights.passengers[0]?.getUnPaidCarryOnWalletStatusBySegmentCode('S0'),
      ],
      ['CKI_BANDERA_UNPAIDCARRYONV_CARRY_ON_N/A', 'N'],
    ],
  ]);
});

describe('documents', () => {
  // The selected leg has two flights, empty but counted: that number decides how many ids a
  // passenger needs. Fields passed in are laid over passenger A.
  const of = (passenger: Partial<DocumentsPassengerRecord>, codeShare = false) =>
    new PassengerDocuments({
      bookedLegCollection: [{ selectedLeg: true, codeShare, segments: [{}, {}] }],
      passengers: [{ passengerNameNumber: 'A', ...passenger }],
    });
  const owing = (...codes: string[]) => of({ missingCheckinRequiredFields: codes });
  // "NOT OK TO BOARD" contains the words of the good answer, so finding them somewhere in the
  // status is not enough. A missing status counts as no.
  const isOk = (timaticStatus?: string) =>
    of({ timaticInfoList: [{ timaticStatus }] }).isPassengerOkToBoard('A');
  // One flight of leg L for each link, each asking for the "e-Ticket" that
  // `MISSING_DOCS.IMMIGRATION` stands for.
  const forms = (reservationCode: string, ...links: string[]) => ({
    reservationCode,
    passengers: [
      {
        passengerNameNumber: 'A',
        documents: [
          {
            legCode: 'L',
            segments: links.map((bookingLink) => ({
              smartvel: { documentsRequired: [{ name: 'e-Ticket', bookingLink }] },
            })),
          },
        ],
      },
    ],
  });
  // The model starts with two links for reservation ONE and is then given "new" for the same
  // passenger. Under the same reservation the held passenger stays, so the link is still "last";
  // under another the new forms replace the old.
  const linkAfter = (reservationCode: string) => {
    const model = new MissingFormsDocuments(forms('ONE', 'first', 'last'));
    model.updateFormDocuments(forms(reservationCode, 'new'));
    return model.getImmigrationFormByPax('A', 'L')?.bookingLink;
  };
  // The codes expected are those of `recognisedCodes`: "VISA_US" starts with "VISA", the second
  // "EMAIL" is dropped and "X" matches nothing. At home "VISA" is not among the known starts, so
  // only the nationality is left. Countries come from the ending, US to USA and CA to CAN, and an
  // exception names none. For the passport, June 2037 lies more than ten years after `NOW` and
  // warns, June 2036 does not. One id for two flights is an error unless a partner's id covers the
  // shared leg.
  check([
    [
      'codes lose their ending and come once',
      () => owing('VISA_US', 'EMAIL', 'EMAIL', 'X').getMissingDocumentsByPax('A'),
      ['VISA', 'EMAIL'],
    ],
    [
      'an exception stays whole',
      () => owing('VISA_EXCEPTION').getMissingDocumentsByPax('A'),
      ['VISA_EXCEPTION'],
    ],
    [
      'at home no visa counts',
      () => owing('VISA_US', 'NATIONALITY_DOM').getMissingDocumentsByPax('A', false),
      ['NATIONALITY_DOM'],
    ],
    [
      'the country that asks',
      () => [
        owing('VISA_US').getCountryDestinationBypax('A'),
        owing('VISA_EXCEPTION').getCountryDestinationBypax('A'),
        owing('PERMANENT_RESIDENT_CARD_CA').getCountryDestinationBypax('A', false),
      ],
      ['USA', 'EMPTY_COUNTRY', 'CAN'],
    ],
    [
      'who may board',
      () => [isOk('OK TO BOARD, SEE NOTE'), isOk('NOT OK TO BOARD'), isOk()],
      [true, false, false],
    ],
    [
      'an id for each flight, or the partner’s',
      () =>
        [
          of({ passengerIds: ['1'] }),
          of({ passengerIds: ['1', '2'] }),
          of({ passengerIdSkyteam: 'P' }, true),
        ].map((each) => each.isIdsErrorByPax('A')),
      [true, false, false],
    ],
    [
      'a passport of ten years',
      (now) =>
        ['2037-06-01', '2036-06-01', ''].map((date) =>
          of({ passportValidations: ['PASSPORT_NOT_ACCEPTED_ISSUED_MORE_THAN_10'] }).showWarningPassport(
            now,
            'A',
            date,
          ),
        ),
      [true, false, false],
    ],
    [
      'gender as a letter',
      () => ['female', 'UNSPECIFIED', 'UNKNOWN', ''].map(genderLetter),
      ['F', 'X', 'U', ''],
    ],
    [
      'the last flight’s form, and a held passenger stays',
      () => [linkAfter('ONE'), linkAfter('TWO')],
      ['last', 'new'],
    ],
    [
      'forms are asked for who has a passport, documents for all',
      () => [
        missingFormsTransform({ currentFlight: aTrip('INTL25') }).passengers.length,
        missingFormsTransform({ currentFlight: aTrip('HAVA27') }).passengers[0]?.nationality,
        missingDocumentsTransform({ currentFlight: aTrip('INTL25'), currentLegCode: '' }).passengers.length,
      ],
      [0, 'MX', 2],
    ],
  ]);
});

describe('the standby list', () => {
  // The rows stand out of order on purpose, position 2 first. Diego differs from the reservation
  // by case and a trailing space and must still be known as its own passenger, while Juan is a
  // stranger. The authorized seats come as text: "10" less 4 gives 6 assigned.
  const list = new StandbyList({
    cabinInfoList: [{ cabin: 'Y', authorized: '10', available: 4 }],
    passengers: [
      { firstName: 'DIEGO ', lastName: 'garcia', newPosition: 2 },
      { firstName: 'Juan', lastName: 'Lopez', newPosition: 1, seat: '12A' },
    ],
    passengersReservation: [{ firstName: 'Diego', lastName: 'GARCIA' }],
  });
  check([
    [
      'in order, with strangers cut short',
      () => list.getPassengers().map((row) => [row.firstName, row.lastName, row.seatNumber]),
      [
        ['J', 'LOP', '12A'],
        ['DIEGO ', 'garcia', 'NA'],
      ],
    ],
    ['seats', () => [list.getSeatsAssigned(), new StandbyList().getSeatsAssigned()], [6, 0]],
    [
      'beside a flight with a stop, an ordinary one is found too',
      () => {
        // The first flight keeps its hidden stop and the second has none, so the leg mixes both
        // kinds.
        const trip = aTrip(
          'HIDD08',
          withSegments({}, { segmentCode: 'NEXT', departureAirport: 'TIJ', hiddenStop: null }),
        );
        const legCode = trip.getFirstLegCode();
        // Two flights give three codes, since the one with a stop counts for both its halves. Each
        // code must lead back to a flight; one that did not would leave undefined in the list and
        // fail the row.
        return trip
          .getHiddenStopSegmentCodesByLegCode(legCode)
          .map((code) => flightListInput(trip, legCode, code, true)?.departureAirport);
      },
      ['MEX', 'HMO', 'TIJ'],
    ],
  ]);
});

describe('on standby, flight by flight', () => {
  // Every passenger's first coupon is checked in and the others are open, which is a leg half
  // done.
  const firstDone = withPassengers(({ ticketInfo }) => ({
    ticketInfo: {
      ...ticketInfo,
      coupons: ticketInfo.coupons.map((coupon, index) => ({
        ...coupon,
        couponStatus: index ? 'OK' : 'CKIN',
      })),
    },
  }));
  // Collects what the screens would show at one moment: whether the whole leg is ready, the names
  // of the ready flights, how many passengers are pending, the header's route and that of the
  // passes. Joining the values relies on `routeOf` writing the departure before the arrival.
  // Without any pass both are empty and a bare "-" remains.
  const stateAt = (now: number, trip: ReturnType<typeof aTrip>) => {
    const legCode = trip.getFirstLegCode();
    const { isCKINByLeg, segmentsNameReadyForCKIN } = readySegments(now, trip, legCode);
    return [
      isCKINByLeg,
      segmentsNameReadyForCKIN,
      pendingPassengers(now, trip, legCode).length,
      Object.values(checkinHeaderRoute(now, trip, legCode)).join('-'),
      Object.values(boardingPassRoute(now, trip, legCode)).join('-'),
    ];
  };
  // Two flights, the second opening an hour after `NOW`. At first one of two is ready, so it is
  // not the whole leg and the header shows GDL-MEX. Once that flight is done nobody lacks an open
  // one: no names, 0 pending, and the header returns to the whole leg, as one open is not more
  // than one done. When the second opens, two are open against one done, and the header moves on
  // to MEX-ORD.
  check([
    ['the first is open', () => stateAt(NOW, aTrip('STBY11')), [false, 'GDL – MEX', 1, 'GDL-MEX', '-']],
    ['both are', () => stateAt(NOW + HOUR, aTrip('STBY11')), [true, 'GDL – ORD', 1, 'GDL-ORD', '-']],
    [
      'the first is done',
      () => stateAt(NOW, aTrip('STBY11', firstDone)),
      [false, '', 0, 'GDL-ORD', 'GDL-MEX'],
    ],
    [
      'and the second opens',
      () => stateAt(NOW + HOUR, aTrip('STBY11', firstDone)),
      [false, 'MEX – ORD', 1, 'MEX-ORD', 'GDL-MEX'],
    ],
    [
      'all is done',
      () => stateAt(NOW + HOUR, aTrip('STBY11', withPassengers(withCoupons('CKIN')))),
      [false, '', 0, 'GDL-ORD', 'GDL-ORD'],
    ],
  ]);
});

describe('a check-in that was undone elsewhere', () => {
  // An hour before `NOW`, despite the name. It is the default time of the check-in, because one of
  // this very minute is not called undone, whatever the coupons say.
  const LATER = new Date(NOW - HOUR).toISOString();
  // Gives the statuses of a passenger's coupons for one flight. An empty list means no coupon, two
  // entries mean two coupons for the same flight.
  type Coupons = (own: string, nameNumber: string) => string[];
  /** On which flights the holders of passes are no longer checked in, by what their coupons say. */
  const undone = (
    code: Parameters<typeof aTrip>[0],
    coupons: Coupons,
    {
      now = NOW,
      lastUpdated = LATER,
      onStandByList = false,
      ...change
    }: { now?: number; lastUpdated?: string; onStandByList?: boolean; passengerInfant?: string } = {},
  ) => {
    // `flatMap` lets the list of statuses decide how many coupons remain. `change` is laid over
    // every passenger, which is how one row cuts the tie between infant and adult.
    const marked = withPassengers(({ passengerNameNumber, ticketInfo }) => ({
      ...change,
      ticketInfo: {
        ...ticketInfo,
        coupons: ticketInfo.coupons.flatMap((coupon) =>
          coupons(coupon.segmentCode, passengerNameNumber).map((couponStatus) => ({
            ...coupon,
            couponStatus,
          })),
        ),
      },
    }));
    const trip = aTrip(code, marked);
    const [leg] = trip.legCollection;
    const codes = leg?.segments.map(({ segmentCode }) => segmentCode) ?? [];
    // The answer claims that everybody is in on each flight of the first leg, using the trip's own
    // codes so that coupons and answer meet. Any difference then comes from the coupons, the time
    // or the standby mark.
    const result = new CheckinStep({
      lastUpdated,
      bookedLegCollection: [
        {
          legCode: leg?.legCode,
          selectedLeg: true,
          segments: codes.map((segmentCode) => ({ segmentCode })),
        },
      ],
      passengers: trip.passengers.map(({ passengerNameNumber }) => ({
        passengerNameNumber,
        checkinStatusBySegment: codes.map((segmentCode) => ({
          segmentCode,
          checkinStatus: true,
          onStandByList,
        })),
      })),
    });
    // One count for each passenger, in the order of the trip, so in the rows with an infant the
    // adult's comes first.
    return trip.passengers.map(
      ({ passengerNameNumber }) => undoneFlights(now, trip, result, passengerNameNumber).length,
    );
  };
  const open: Coupons = () => ['OK'];
  // A check-in counts as undone only on clear evidence: an unknown mark, no coupon, or one
  // checked-in coupon beside an open one gives 0. An infant follows the adult, so [0, 0] holds
  // although its own coupon is open, and without a named adult it is left alone, hence [1, 0]. No
  // known time of check-in, the wait for a seat, a standby trip and the last hours before the
  // flight also keep the count at 0 despite open coupons.
  check([
    ['open coupons', () => undone('CKIN02', open), [1]],
    ['an infant goes with its adult', () => undone('INFT31', open), [1, 1]],
    [
      'and stays with them, whatever its own coupon says',
      () => undone('INFT31', (_, name) => [name === '01.01' ? 'CKIN' : 'OK']),
      [0, 0],
    ],
    ['an unknown mark', () => undone('CKIN02', () => ['BRDD']), [0]],
    ['no coupons', () => undone('CKIN02', () => []), [0]],
    ['an old coupon beside the one that is checked in', () => undone('CKIN02', () => ['OK', 'CKIN']), [0]],
    ['an infant whose adult nobody names', () => undone('INFT31', open, { passengerInfant: '' }), [1, 0]],
    [
      'a check-in of this minute',
      () => undone('CKIN02', open, { lastUpdated: new Date(NOW).toISOString() }),
      [0],
    ],
    ['one that nobody knows the time of', () => undone('CKIN02', open, { lastUpdated: '' }), [0]],
    ['who waits for a seat', () => undone('CKIN02', open, { onStandByList: true }), [0]],
    ['a trip on standby', () => undone('STBY11', open), [0]],
    ['shortly before the flight', () => undone('CKIN02', open, { now: NOW + 25 * HOUR }), [0]],
  ]);
});
