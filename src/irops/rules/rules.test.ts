/*
 * Runs the rules for disrupted trips against fixture reservations built around the current moment:
 * which disruption a trip has, which policy covers a leg, what a remark says, where the storefront
 * allows an offer and what the eligibility request carries. tripFrom turns a fixture into a
 * FlightDetail, which the rules get together with a time. A later moment is reached by passing a
 * later time to the rule, not by faking the clock.
 */
import { eachSegment } from '@backend/fixtures/parts';
import type { FixtureCode } from '@backend/fixtures/trips';
import { buildReservation } from '@backend/fixtures/trips';
import { toStorefront } from '@/core/cms/storefront/record';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegRecord, ReservationRecord } from '@/reservation/model/record';
import type { Circumstances } from './disruption';
import { disruptionOf } from './disruption';
import { toApiModel } from './elegibility';
import type { FlexibilityPolicy } from './flexibilityPolicy';
import { policyOf } from './flexibilityPolicy';
import { isIropsEnabled } from './isIropsEnabled';
import { isSmallChange } from './isSmallChange';
import { getRemarks, remarkOf } from './remarks';

const DAY = 24 * 60 * 60_000;
const now = Date.now();

/**
 * change is spread last, so it replaces whole fields of the fixture, such as a leg collection, and
 * could also turn the two flags off.
 */
const tripFrom = (code: FixtureCode, change: Partial<ReservationRecord> = {}): FlightDetail =>
  new FlightDetail({
    ...buildReservation(code, now),
    showMiddleDisruptions: true,
    showMinorDisruptions: true,
    ...change,
  });

const ORDINARY: Circumstances = { timeOperatingWindow: 4320, hasPolicy: () => false, affectedSegments: [] };

const firstSegment = (trip: FlightDetail): string => trip.getFirstLeg()?.getFirstSegment()?.segmentCode ?? '';

describe('how a trip is disrupted', () => {
  // The number is how many days after now the rule is asked: CANC04 is commercial at 0, operative
  // at 29 and gone at 31. Where a row leaves out movedBy, the found value has to be undefined,
  // since toEqual treats a missing key and an undefined one alike.
  test.each<[string, FixtureCode, number, object | null]>([
    ['as booked', 'CKIN02', 0, null],
    ['cancelled by the schedule', 'CANC04', 0, { kind: 'Cancelled', isCommercial: true }],
    ['the same, close to departure', 'CANC04', 29, { kind: 'Cancelled', isCommercial: false, movedBy: 0 }],
    ['the same, once it should have left', 'CANC04', 31, null],
    ['moved later', 'DELY05', 0, { kind: 'Delayed', isCommercial: true, movedBy: 45 }],
    ['moved a little earlier', 'MINO16', 0, { kind: 'Early', isCommercial: true, movedBy: -20 }],
    ['late on the day', 'DELX13', 0, { kind: 'Delayed', isCommercial: false, movedBy: 0 }],
    ['refused at the gate', 'DENY10', 0, { kind: 'Cancelled', isCommercial: false }],
  ])('%s', (_, code, daysLater, expected) => {
    const trip = tripFrom(code);
    const found = disruptionOf(now + daysLater * DAY, trip, ORDINARY);
    expect(
      found && {
        kind: found.typeDisclaimerEffect,
        isCommercial: found.isCommercial,
        movedBy: found.departureDifferenceInMinutes,
      },
    ).toEqual(expected);
    if (found) expect(found.segmentCode).toBe(firstSegment(trip));
  });

  test('a refunded trip has none left', () => {
    // CANC04 gives a cancellation at this same moment in the table above, so the refund alone
    // accounts for the null.
    expect(disruptionOf(now, tripFrom('CANC04', { isRefunded: true }), ORDINARY)).toBeNull();
  });

  test('a policy and an affected flight speak of the leg that they are for, and of no flown one', () => {
    const trip = tripFrom('RETN18');
    const [out, back] = trip.legCollection.map((leg) => leg.getFirstSegment()?.segmentCode ?? '');
    // The policy is said to hold for whichever leg is asked about, yet the answer must name back,
    // because the outward leg of RETN18 is already flown.
    const policy = disruptionOf(now, trip, { ...ORDINARY, hasPolicy: () => true });
    expect(policy).toMatchObject({ segmentCode: back, iropAffected: false, isOnlyPolicy: true });
    expect(policy?.iropsDisclaimerProps.description).toBe('IROPS_IROPS_POLICY');
    const affected = (code = '') => disruptionOf(now, trip, { ...ORDINARY, affectedSegments: [code] });
    expect(affected(back)).toMatchObject({ segmentCode: back, iropAffected: true });
    expect(affected(out)).toBeNull();
  });
});

test('a small change of one flight makes nothing smaller of what happens to another', () => {
  const record = buildReservation('VOLU17', now);
  // Shifts the wall-clock times of a leg. The first 19 characters leave out any offset, and the
  // added Z keeps the sum independent of the machine's time zone. With -20, 10:00:00 becomes
  // 09:40:00.
  const movedBy = (minutes: number, leg: LegRecord): LegRecord => {
    const moved = (time: string): string =>
      new Date(Date.parse(`${time.slice(0, 19)}Z`) + minutes * 60_000).toISOString().slice(0, 19);
    return {
      ...leg,
      segments: leg.segments.map((segment) => ({
        ...segment,
        departureDateTime: moved(segment.departureDateTime),
        arrivalDateTime: moved(segment.arrivalDateTime),
        segmentStatusCode: 'SC',
      })),
    };
  };
  // Each leg is WK as booked and has an SC counterpart at other times: 180 minutes later for the
  // outward leg, where index is 0, and 20 minutes earlier for the return.
  const trip = tripFrom('VOLU17', {
    bookedLegCollection: eachSegment(record.bookedLegCollection, () => ({ segmentStatusCode: 'WK' })),
    oldBookedLegCollection: record.bookedLegCollection.map((leg, index) => movedBy(index ? -20 : 180, leg)),
  });
  const found = disruptionOf(now, trip, ORDINARY);
  expect(found).toMatchObject({ typeDisclaimerEffect: 'Delayed', segmentCode: firstSegment(trip) });
  expect(found?.iropsDisclaimerProps.cta).toBe('IROPS_REVIEW_OPTIONS');
  const [out, back] = trip.legCollection.map((leg) => leg.getFirstSegment()?.segmentCode);
  // Asked leg by leg, the 20 minutes count as small and the 180 do not, so the answer for one leg
  // cannot stand for the trip.
  expect([isSmallChange(now, trip, out), isSmallChange(now, trip, back)]).toEqual([false, true]);
});

test('who loses a connection is offered other flights, though each flight has hardly moved', () => {
  // Gives the first flight a live landing the given minutes after its booked arrival, while the
  // second stays on time. FlightDetail is built directly because tripFrom has no way to pass live
  // statuses.
  const lostBy = (minutes: number, arrivalAirport = 'MEX'): FlightDetail => {
    const { bookedLegCollection, ...record } = buildReservation('CKDL19', now);
    const [first, second] = bookedLegCollection[0]?.segments ?? [];
    const landing = Date.parse(`${first?.arrivalDateTime.slice(0, 19)}Z`) + minutes * 60_000;
    const estimatedArrivalTime = new Date(landing).toISOString().slice(0, 19);
    const status = { arrivalAirport, estimatedArrivalTime, status: 'On time' };
    return new FlightDetail(
      { ...record, bookedLegCollection: eachSegment(bookedLegCollection, () => ({ status: '' })) },
      false,
      { [first?.segmentCode ?? '']: status, [second?.segmentCode ?? '']: { status: 'On time' } },
    );
  };
  expect(disruptionOf(now, lostBy(10), ORDINARY)).toBeNull();
  expect(disruptionOf(now, lostBy(300), ORDINARY)?.iropsDisclaimerProps).toMatchObject({
    cta: 'IROPS_REVIEW_OPTIONS',
    description: 'IROPS_CANCELLATION_DISCLAIMER_BODY',
  });

  // In the air to another airport, nobody can take a flight from the one of the connection.
  const later = Number(lostBy(150).getFirstLeg()?.getFirstSegment()?.departsAt()) + 60_000;
  // One minute after take-off the first flight is in the air in both trips. They differ only in
  // the landing airport, and that alone takes the disruption away.
  expect(disruptionOf(later, lostBy(150), ORDINARY)).not.toBeNull();
  expect(disruptionOf(later, lostBy(150, 'TIJ'), ORDINARY)).toBeNull();
});

test('the policy of a leg is the first that names its airports and one of its days', () => {
  const leg = tripFrom('VOLU17').getFirstLeg();
  const day = leg?.getFirstSegment()?.departureDateTime.slice(0, 10) ?? '';
  // Start and end are the same date, so a match needs both ends of the range to count as inside
  // it.
  const policy = (change: Partial<FlexibilityPolicy>): FlexibilityPolicy => ({
    priority: 1,
    applyAllAirports: false,
    departureAirports: [],
    arrivalAirports: [],
    notificationsdDate: { start: day, end: day },
    impactedTravelDateStart: undefined,
    impactedTravelDateEnd: undefined,
    policyValidDate: undefined,
    reBookedTravel: undefined,
    reIssueAllowed: undefined,
    specificDate: undefined,
    alertTitle: undefined,
    alertDescription: undefined,
    alertLink: undefined,
    isImportant: false,
    ...change,
  });
  const byRoute = policy({ departureAirports: ['mex'], priority: 2 });
  const everywhere = policy({ applyAllAirports: true, priority: 2 });
  const wanted = policy({ arrivalAirports: ['MID'] });
  const useless = [
    policy({ arrivalAirports: ['', 'MEX'], departureAirports: ['MID'] }),
    policy({ applyAllAirports: true, notificationsdDate: undefined }),
    policy({ applyAllAirports: true, notificationsdDate: { start: '2020-01-01', end: '2020-02-01' } }),
  ];
  // byRoute and everywhere share priority 2, and the earlier one in the list wins; its lower-case
  // mex has to match MEX. In the next check wanted stands second but has priority 1, and goes
  // first.
  expect(policyOf([...useless, byRoute, everywhere], leg)).toBe(byRoute);
  expect(policyOf([byRoute, wanted], leg)).toBe(wanted);
  expect(policyOf(useless, leg)).toBeUndefined();
});

describe('remarks', () => {
  const remark = (code: FixtureCode, isCommercial: boolean, itCode?: string): string => {
    const trip = tripFrom(code);
    const segmentCode = firstSegment(trip);
    return remarkOf(now, {
      action: 'SCH2HK',
      flight: trip,
      involuntaryExchange: true,
      isCommercial,
      itCode,
      segmentCode,
    });
  };

  // MINO16 moves by -20 minutes and reads MIN, DELY05 by 45 and reads MAJ. The denied boarding is
  // MAJ and not CAN because severityOf goes by the status of the leg, not by the Cancelled that
  // disruptionOf reports for the same trip.
  test.each([
    ['a cancelled flight', () => remark('CANC04', true), 'CO CAN GDLTIJ'],
    ['a small change', () => remark('MINO16', true), 'CO MIN HMOMEX'],
    ['a large one, with a code', () => remark('DELY05', false, 'X1'), 'OP MAJ MEXMTY X1'],
    ['a denied boarding', () => remark('DENY10', false), 'OP MAJ MEXCUN'],
    ['none', () => remark('CKIN02', false), 'OP NIL MEXCUN'],
  ])('of %s', (_, write, end) => {
    // formatDateRemark is given no time, so only the shape of its date is checked. The closing
    // anchor also proves that a missing itCode leaves no trailing space.
    expect(write()).toMatch(new RegExp(`^SCH2HK INV APP \\d{6} \\d{4} ${end}$`));
  });

  // The segmentCode and isCommercial passed here have no effect: getRemarks walks the available
  // legs and works out the window for each, which is why CO comes out although false goes in.
  // RETN18 has one leg left, hence one remark.
  test('a change by choice has one for each leg that is still to fly', () => {
    const write = (code: FixtureCode): string[] =>
      getRemarks(now, {
        action: 'EXCHNG',
        flight: tripFrom(code),
        involuntaryExchange: false,
        isCommercial: false,
        segmentCode: '',
        timeOperatingWindow: 4320,
      }).map((text) => text.replace(/ \d{6} \d{4}/, ''));
    expect(write('VOLU17')).toEqual(['EXCHNG VOL APP CO NIL MEXMID', 'EXCHNG VOL APP CO NIL MIDMEX']);
    expect(write('RETN18')).toEqual(['EXCHNG VOL APP CO NIL GDLMTY']);
  });
});

test('the storefront decides where the app may offer other flights', () => {
  const storefront = {
    ...toStorefront(undefined),
    enableCancels: true,
    enableCommercial: true,
    arrivalAirportsDisable: ['CUN', 'mid'],
  };
  const segment = { departureAirport: 'MEX', arrivalAirport: 'MID' };
  const cancelled = { kind: 'Cancelled', isCommercial: true, hasCheckin: false, segment };
  // Airports are compared letter for letter, so the listed mid does not shut out MID, while CUN
  // does block in the loop below.
  expect(isIropsEnabled(storefront, cancelled)).toBe(true);
  expect(isIropsEnabled({ ...storefront, enableCheckin: true }, { ...cancelled, hasCheckin: true })).toBe(
    true,
  );
  // Each change spoils one condition of a case that is otherwise allowed, so a condition dropped
  // from the rule shows up here.
  for (const change of [
    { kind: 'Delayed' },
    { isCommercial: false },
    { isCommercial: undefined },
    { hasCheckin: true },
    { segment: undefined },
    { segment: { ...segment, arrivalAirport: 'CUN' } },
  ])
    expect(isIropsEnabled(storefront, { ...cancelled, ...change })).toBe(false);
});

test('eligibility is asked with the affected flight as it stands now, and the trip itself stays as it was', () => {
  const trip = tripFrom('CKDL19');
  const [first, second] = trip.getFirstLeg()?.segments ?? [];
  const { bookedLegCollection } = toApiModel(trip, {
    segmentCode: second?.segmentCode,
    estimatedDepartureTime: '2030-01-01T10:00:00',
  });
  expect(bookedLegCollection[0]?.segments).toMatchObject([
    { departureDateTime: first?.departureDateTime },
    {
      departureDateTime: '2030-01-01T10:00:00',
      arrivalDateTime: second?.arrivalDateTime,
      isCancelled: false,
    },
  ]);
  // toApiModel has to put the estimate into a copy; written into the segment itself, it would
  // replace the booked time in the trip.
  expect(second?.departureDateTime).not.toBe('2030-01-01T10:00:00');
});
