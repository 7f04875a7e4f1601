/*
 * Checks what the app tells and shows while the airline's reservation lags behind what was written
 * to it. The test back end's `lateness` sets the delay in `seconds` and keeps the states still to
 * be shown in `before`; taking entries out of it lets the trip catch up. Most tests run a `Write`
 * hook, press what it returns, reload the trip and compare. `visit` does so in a screen that opens
 * and closes, while `openLate` keeps one reader mounted, so a test can follow the same traveller
 * through several writes.
 */
import { changeReservation, lateness, reservationOf } from '@backend/reservations/reservations';
import { assignSeat } from '@backend/seats/assignSeat';
import { act, cleanupAsync, screen } from '@testing-library/react-native';
import { useFetchAddFFNumber } from '@/account/sign-up/useAddFFNumberViewModel';
import { updatePassenger } from '@/checkin/documents/logic/updatePassenger';
import { queryClient } from '@/core/cache/queryClient';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useRedeemBaggageController } from '@/extras/baggage/redeem/useRedeemBaggageController';
import { useTripBaggage } from '@/extras/baggage/useTripBaggage';
import { useEligibilityFF } from '@/extras/benefits/useEligibilityFF';
import { useUpdateWheelchair } from '@/extras/special-requests/useUpdateWheelchair';
import { useFlightConfirmation } from '@/irops/banner/useFlightConfirmation';
import { NO_DISRUPTION } from '@/irops/rules/disruption';
import { updateFFN } from '@/loyalty/benefit-sharing/data/addFFN';
import { useUpdatePNR } from '@/loyalty/benefit-sharing/data/useUpdatePNR';
import { updateMyTripAssignedSeats } from '@/reservation/data/assignedSeats';
import { FLIGHT_DETAIL } from '@/reservation/data/reservationCache';
import { updateMyTripsQueryData } from '@/reservation/data/updateMyTripsQueryData';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { PassengerRecord } from '@/reservation/model/record';
import { written } from '@/reservation/services/written';
import { plainSeatCode } from '@/seatmap/model/seatMapResponse';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { withoutPausesBetweenLooks } from '@/testing/payments';
import { renderAppHook } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { useUpdateContactInfo } from '@/trips/passenger-detail/contact/useUpdateContactInfo';

withoutPausesBetweenLooks();

/** What a press does for the trip that is open; nothing while it can't be pressed. */
type Write = () => (() => Promise<unknown>) | undefined;

const [ANA, LUIS] = ['01.01', '02.01'];

/**
 * The outer call fixes the value, and the inner function is the hook, so it must run inside a
 * render. The same holds for `address`.
 */
const wheelchairs =
  (isOn: boolean): Write =>
  () => {
    const { updateWheelchair } = useUpdateWheelchair();
    return () => updateWheelchair({ 1: isOn, 2: isOn });
  };

/**
 * Tied to `RTOK01`, so a test that uses it has to open that trip. The phone number stays the same,
 * which leaves the address as the one difference between two writes.
 */
const address =
  (email: string): Write =>
  () => {
    const { updateContactInfo, updateContactInfoTrigger } = useUpdateContactInfo('RTOK01');
    return () =>
      updateContactInfoTrigger(updateContactInfo({ email, countryCode: '52', phoneNumber: '5587654321' }));
  };

/**
 * Each row holds a label, the trip, the service whose calls are counted, and the write. A later
 * test finds rows by their label, so a label has to be changed in both places.
 */
const ROWS: [string, string, string, Write][] = [
  ['a wheelchair', 'WCHR17', 'updateReservation', wheelchairs(true)],
  ['a wheelchair that is taken back', 'WCHR17', 'updateReservation', wheelchairs(false)],
  ['an address', 'RTOK01', 'updateReservation', address('new@example.com')],
  [
    'a member number',
    'RTOK01',
    'ffnassociation',
    () => {
      const { fetchAddFFNumber } = useFetchAddFFNumber();
      const number = { accountNumber: '00100000099', loyaltyProgram: 'ZQ', pnr: 'RTOK01' };
      return () => fetchAddFFNumber({ ...number, passengerNameNumber: ANA });
    },
  ],
  [
    'a companion’s number',
    'SHAR21',
    'ffnassociation',
    () => {
      // Called for its effect: the result isn't used here.
      useEligibilityFF();
      const { currentFlight } = useFlightDetail();
      return () => updateFFN({ accountNumber: '500654322', currentFlight });
    },
  ],
  [
    'shared benefits',
    'SHAR20',
    'updateRemarks',
    () => {
      useEligibilityFF();
      const { addSelectedPassengers } = useUpdatePNR();
      return () => addSelectedPassengers([{ friendsAndFamilyType: 'ELIGIBLE', passengerNameNumber: LUIS }]);
    },
  ],
  [
    'a free bag',
    'TIER16',
    'redeemBag',
    () => {
      useStorefront(true);
      const { chosen, onAncillariesUpdate } = useRedeemBaggageController(useTripBaggage().baggage, ANA);
      // Undefined while no bag is chosen, which `visit` takes as nothing to press.
      return chosen && onAncillariesUpdate;
    },
  ],
  [
    'a new time',
    'MINO16',
    'flightConfirmationIrops',
    () => {
      const { currentFlight } = useFlightDetail();
      const { confirm } = useFlightConfirmation('');
      const segmentCode = currentFlight.getFirstLeg()?.segments[0]?.segmentCode ?? '';
      // `confirm` reports a refusal through its result. It becomes an error here because `visit`
      // learns of a failure from a rejection.
      return async () => {
        if (!(await confirm(currentFlight, { ...NO_DISRUPTION, segmentCode, isCommercial: true })))
          throw new Error('It was not confirmed');
      };
    },
  ],
];

/**
 * Matches every query whose key starts with `FLIGHT_DETAIL`. `act` lets React take in the new data
 * before the test goes on.
 */
const reload = () => act(() => queryClient.refetchQueries({ queryKey: [FLIGHT_DETAIL] }));

/** Opens the screen, presses, and leaves. Whether that was told as done. */
async function visit(useWrite: Write): Promise<boolean> {
  // The tested screen lies on top of another, so a write that goes back has somewhere to land.
  const { result } = renderAppHook(useWrite, {
    initialState: { index: 1, routes: [{ name: 'TRAVEL_HUB_STACK' }, { name: 'Tested' }] },
  });
  // Reloading before the press means that a second visit starts from what the airline shows by
  // then, which may still be the old trip.
  await reload();
  await settle();
  let isDone = true;
  await act(async () => {
    // With nothing to press, the whole chain is skipped and `isDone` stays true. The tests
    // therefore count the calls as well.
    await result.current?.().catch(() => {
      isDone = false;
    });
  });
  await settle();
  // Some failures may show as a message instead of a rejection, so both are looked for. This has
  // to come before the cleanup, which takes the message off the screen.
  isDone &&= screen.queryByText(/couldn’t/) === null;
  await cleanupAsync();
  return isDone;
}

test.each(ROWS)('%s that the trip shows late is told as done at once, and written once', async (...row) => {
  const [, code, service, useWrite] = row;
  await addTrip(code);
  openTrip(code);
  // Ten minutes, far longer than the test runs, so the trip doesn't catch up by itself between the
  // two visits.
  backend.world.of(lateness).seconds = 600;

  // The elements are evaluated in order, so the second visit starts after the first has closed. It
  // must be told as done too, yet the service is called once in total.
  expect([await visit(useWrite), await visit(useWrite)]).toEqual([true, true]);
  expect(backend.calls(service)).toHaveLength(1);

  // With no older states left, the airline shows the write. After a reload the app must have
  // dropped its own note of it, so `written` is empty.
  backend.world.of(lateness).before = [];
  renderAppHook(useFlightDetail);
  await reload();
  expect(written.read().size).toBe(0);
});

/** Opens a trip whose airline shows late what is written from now on, and follows its first traveller. */
async function openLate(code: string) {
  await addTrip(code);
  openTrip(code);
  backend.world.of(lateness).seconds = 600;
  const { result } = renderAppHook(() => useFlightDetail().currentFlight);
  // Reads `result.current` at each call. A traveller kept in a variable would stay as it was
  // before the next reload.
  const ana = () => result.current.passengers2[0];
  /** Whether that was told as done. */
  const write = async (useWrite: Write): Promise<boolean> => {
    const press = renderAppHook(useWrite).result.current;
    // The press is the one from the first render. If there is none, `isDone` is undefined, and the
    // comparison below turns that into false.
    const isDone = await act(async () =>
      press?.().then(
        () => true,
        () => false,
      ),
    );
    await reload();
    return isDone === true;
  };
  const coupons = () => ana()?.ticketInfo.coupons.map(({ couponStatus }) => couponStatus);
  /** As check-in does once the airline has said yes. */
  const checkIn = async (): Promise<void> => {
    const turn = (passengers: PassengerRecord[]): void => {
      for (const coupon of passengers[0]?.ticketInfo.coupons ?? []) coupon.couponStatus = 'CKIN';
    };
    changeReservation(code, backend.world, (record) => {
      // `turn` changes coupons in place, so it works on a copy and the record from before the
      // check-in stays as it was.
      const changed = structuredClone(record);
      turn(changed.passengers);
      return changed;
    });
    // `updateMyTripsQueryData` returns the function that does the update, and `act` is what runs
    // it.
    act(updateMyTripsQueryData('getFlightDetail', null, (trips) => turn(trips[code]?.passengers ?? [])));
    await reload();
  };
  return { ana, checkIn, coupons, write };
}

test.each([
  ['an address', true],
  ['a member number', true],
  ['a companion’s number', true],
  ['a wheelchair', false],
  ['shared benefits', false],
  ['a new time', false],
])('while the trip can’t be read, %s is sent again after a failed try: %s', async (name, isHarmless) => {
  const [, code, service, useWrite] = ROWS.find(([each]) => each === name) as (typeof ROWS)[number];
  await addTrip(code);
  openTrip(code);
  // The first call fails, and the trip then answers 500 for up to 99 requests, so the app can't
  // look up whether the write arrived.
  backend.next(service, { dropAfter: true });
  backend.next('reservation', { status: 500, times: 99 });
  // The first visit is told as failed in every case. The second succeeds only for the harmless
  // writes, which are sent more than once; the others reach the service at most once.
  expect([await visit(useWrite), await visit(useWrite)]).toEqual([false, isHarmless]);
  expect(backend.calls(service).length > 1).toBe(isHarmless);
});

test.each(['first', 'last'])(
  'who checks in %s, beside a wheelchair that shows at another time, stays so',
  async (when) => {
    const { ana, checkIn, coupons, write } = await openLate('RTOK01');
    if (when === 'first') await checkIn();
    await write(wheelchairs(true));
    if (when === 'last') await checkIn();
    // The set folds the coupons into their distinct states, so a single coupon that isn't `CKIN`
    // would add an element and fail the comparison.
    const hasBoth = () => [ana()?.hasWheelChair(), new Set(coupons())];
    expect(hasBoth()).toEqual([true, new Set(['CKIN'])]);
    // What was done first shows first.
    backend.world.of(lateness).before.shift();
    // The airline now shows one of the two changes and still lacks the other, which has to come
    // from the app. Running both orders makes each change the late one once.
    await reload();
    expect(hasBoth()).toEqual([true, new Set(['CKIN'])]);
  },
);

test('a wheelchair shows at once, also where the airline leaves out who has no requests yet', async () => {
  // Takes `ssrs` out of each passenger altogether, which isn't the same as an empty list. The cast
  // is needed because the type expects the field.
  changeReservation('RTOK01', backend.world, (record) => ({
    ...record,
    passengers: record.passengers.map(({ ssrs: _none, ...passenger }) => passenger as PassengerRecord),
  }));
  const { ana, write } = await openLate('RTOK01');
  // The answer carries no reservation, so the wheelchair can't be read from it.
  backend.next('updateReservation', { body: {} });
  expect(await write(wheelchairs(true))).toBe(true);
  expect(ana()?.hasWheelChair()).toBe(true);
});

test('an address that the trip still shows is not taken for one that was brought back', async () => {
  const { ana, write } = await openLate('RTOK01');
  // Read before the write, as the trip shows the new address afterwards.
  const old = ana()?.passengerInfo.emails?.[0] ?? '';
  expect(await write(address('new@example.com'))).toBe(true);
  backend.next('updateReservation', { status: 500 });
  // The airline's trip still has the old address, so a mere look at it would suggest that this
  // write worked. It failed with 500, so it must be told as failed, and the new address stays.
  expect(await write(address(old))).toBe(false);
  expect(ana()?.passengerInfo.emails).toEqual(['new@example.com']);
});

test('a check-in that was undone elsewhere before the trip showed it is believed for a quarter of an hour', async () => {
  const { checkIn, coupons } = await openLate('RTOK01');
  const before = coupons();
  // Kept from before the check-in, so that putting it back undoes the check-in at the airline
  // while the app still believes in it.
  const booked = reservationOf('RTOK01', backend.world);
  await checkIn();
  changeReservation('RTOK01', backend.world, (record) => booked ?? record);
  const now = Date.now();
  // Sixteen minutes is just past the quarter of an hour. The clock is moved for this one reload,
  // after which the coupons must be as they were before.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now + 16 * 60_000);
  await reload();
  clock.mockRestore();
  expect(coupons()).toEqual(before);
});

/** Has the airline take a value for the first traveller, and the app put it down where that was done there. */
type Change = (value: string, isInApp: boolean) => void;

const changeSeat: Change = (seatCode, isInApp) => {
  const segmentCode =
    reservationOf('SEAT24', backend.world)?.bookedLegCollection[0]?.segments[0]?.segmentCode ?? '';
  const wish = { reservationCode: 'SEAT24', nameNumber: ANA, segmentCode, seatCode, isWaived: true };
  // The app is given the very seat that the airline returned, so the two can't differ in form.
  const seats = [assignSeat(wish, backend.world)];
  if (isInApp) updateMyTripAssignedSeats('SEAT24', [{ nameNumber: ANA, seats }]);
};

/** The form sends a letter for the gender and puts down a word, where the airline keeps the letter. */
const changeDetails: Change = (address, isInApp) => {
  const email = [address];
  changeReservation('SEAT24', backend.world, (record) => updatePassenger(record, { [ANA]: { email } }));
  if (!isInApp) return;
  // This call returns a function, and the `()` at the end runs it.
  updateMyTripsQueryData('getFlightDetail', null, (trips) => {
    if (trips.SEAT24) trips.SEAT24 = updatePassenger(trips.SEAT24, { [ANA]: { email, gender: 'F' } });
  })();
};

/**
 * Each tuple holds a label, the change, the new value and the old one, and is spread behind the
 * `when` of a row.
 */
const SEAT = ['a seat', changeSeat, '9A', '24A'] as const;
const ADDRESS = ['an address', changeDetails, 'new@example.com', 'old@example.com'] as const;
/**
 * The two addresses differ by the leading zero alone. A comparison that ignored such zeros would
 * take them for the same value.
 */
const ZERO = ['a zero in front', changeDetails, '0old@example.com', 'old@example.com'] as const;

test.each([
  ['at once', ...SEAT],
  ['in the app', ...SEAT],
  ['at the counter', ...SEAT],
  ['at once', ...ADDRESS],
  ['in the app', ...ADDRESS],
  ['at the counter', ...ADDRESS],
  ['in the app', ...ZERO],
])('what is changed back %s is as it was: %s', async (when, _name, change, next, old) => {
  // Done before `openLate` sets the delay, so the old address belongs to the state the trip starts
  // from.
  changeReservation('SEAT24', backend.world, (record) => ({
    ...record,
    passengers: record.passengers.map((passenger) => ({
      ...passenger,
      passengerInfo: { ...passenger.passengerInfo, emails: ['old@example.com'], gender: 'F' },
    })),
  }));
  const { ana } = await openLate('SEAT24');
  /** Until the airline shows all that was done, and from then on. */
  const staysAs = async (value: string) => {
    // Checks first and then lets the airline show one more change, until `shift` finds nothing.
    // Two states in `before` thus give three checks, the last with everything shown. The value is
    // looked for in a pair of seat and address, so one helper serves both.
    do {
      await reload();
      expect([plainSeatCode(ana()?.seats[0]?.seatCode), ana()?.passengerInfo.emails?.[0]]).toContain(value);
    } while (backend.world.of(lateness).before.shift());
  };
  await act(() => change(next, true));
  // For `at once` this is skipped, so the change back follows with no reload in between. Otherwise
  // the airline has caught up with the first change before the second is made.
  if (when !== 'at once') await staysAs(next);
  // Without a delay, the counter's change shows at the next reload. The app isn't told of it, so
  // it must give up its own newer value for the airline's.
  if (when === 'at the counter') backend.world.of(lateness).seconds = 0;
  await act(() => change(old, when !== 'at the counter'));
  await staysAs(old);
});
