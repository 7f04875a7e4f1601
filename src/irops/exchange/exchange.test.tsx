/*
 * Drives whole exchanges through the app's own hooks and payment code against a simulated backend,
 * then compares what the app reports with the trip and the charges that result. Most tests change
 * the backend's world first, select a new flight into the shared exchange session, queue faults or
 * odd answers, and only then confirm. Free exchanges are confirmed through the completion hook,
 * paid ones through the checkout with the exchange as its purchase. The session, the store and the
 * backend's world are shared state, so the order of these steps decides what each test proves.
 */
import { changePassengers } from '@backend/checkin/state';
import { changeStorefront, changeTrip } from '@backend/control';
import type { FixtureCode } from '@backend/fixtures/trips';
import { exchangeRules } from '@backend/irops/exchange';
import { paidLaterFor } from '@backend/irops/ticketPrices';
import { changeReservation, reservationOf } from '@backend/reservations/reservations';
import { takenSeats } from '@backend/seats/seatMap';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/cache/queryClient';
import { errorsDisclaimerConfirmation } from '@/core/reservation/disruption';
import type { CheckoutOutcome } from '@/payments/checkout/pay';
import { pay } from '@/payments/checkout/pay';
import { vendorLog } from '@/platform/vendorLog';
import { flightStatusQuery } from '@/reservation/data/status/flightStatusQuery';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { ReservationRecord, SegmentRecord } from '@/reservation/model/record';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { chargedAmounts, typedCard, WithStorefront, withoutPausesBetweenLooks } from '@/testing/payments';
import { renderAppHook, renderScreen } from '@/testing/render';
import { addTrip } from '@/testing/trips';
import { recordedAs } from '@/testing/vendors';
import { heldTrip, selectProposal } from '../testing';
import { flightOfLegs } from './chosenFlight';
import type { ExchangeOutcome } from './exchangeOutcome';
import { useExchangeOutcome } from './exchangeOutcome';
import { exchangeContents, exchangePurchase } from './exchangePurchase';
import { readExchange, resetExchange, startExchange, updateExchange } from './session';
import { TimerProvider } from './TimerProvider';
import { useCompleteExchange } from './useCompleteExchange';
import { useSearchFlightIrops } from './useSearchFlightIrops';
import { useSelectFlightViewModel } from './useSelectFlightViewModel';

withoutPausesBetweenLooks();

/** Confirms the selected flight; gives how that ended. */
async function complete(): Promise<CheckoutOutcome<ExchangeOutcome>> {
  // The outcome comes through the callback and not from completeExchange, so it is awaited
  // separately. Each call renders a new hook on the same session, which lets a test call this
  // twice to stand for a second attempt.
  const onOutcome = jest.fn();
  const { result } = renderAppHook(() => useCompleteExchange(onOutcome));
  await act(() => result.current.completeExchange());
  await waitFor(() => expect(onOutcome).toHaveBeenCalledTimes(1));
  return onOutcome.mock.calls[0][0];
}

/**
 * One list for each traveller, holding pairs of seat and flight. A traveller without a seat gives
 * an empty list, so the place in the result still tells whose seats they are.
 */
const seatsOf = (trip: FlightDetail) =>
  trip.passengers2.map(({ seats }) => seats.map(({ seatCode, segmentCode }) => [seatCode, segmentCode]));

/** What a refund gives back to the first traveller beside the price of the ticket. */
const paidLater = (trip: FlightDetail) =>
  paidLaterFor(trip.passengers2[0]?.ticketInfo.eticket ?? '', [1], backend.world);

test('a cancelled flight is replaced, and the paid seat, the bag and a wheelchair come along', async () => {
  backend.world.of(exchangeRules).strictPair = true;
  // The wheelchair is tied to the old flight's segment code, and is added before the selection so
  // that the exchange starts from a trip that has it. The check further down can then tell a
  // request that moved from one that was merely kept.
  changeReservation('CANC29', backend.world, (record) => {
    const [flight] = record.bookedLegCollection.flatMap(({ segments }) => segments);
    const ssrs = [{ id: '1', code: 'WCHR', segmentCode: flight?.segmentCode }];
    return { ...record, passengers: record.passengers.map((passenger) => ({ ...passenger, ssrs })) };
  });
  const before = await selectProposal('CANC29');
  const outcome = await complete();
  const after = heldTrip('CANC29');
  const [segment] = after.getFirstLeg()?.segments ?? [];

  // The outcome lists only legs that the old trip did not have. That it equals all legs of the
  // trip now means that none of the old ones is left.
  expect(outcome).toMatchObject({ kind: 'done', answer: { legCodes: after.getAllLegCodes() } });
  expect(after.getAllLegCodes()).not.toEqual(before.getAllLegCodes());
  // The seat code is the old one but the segment code is the new one. The second traveller had no
  // seat and must not gain one.
  expect(seatsOf(after)).toEqual([[[before.passengers2[0]?.seats[0]?.seatCode, segment?.segmentCode]], []]);
  // A refund gives back what was paid for it, whatever it costs on the new flight, and only once.
  expect(after.passengers2[0]?.seats[0]?.currency).toMatchObject({ total: 350 });
  expect(paidLater(after)).toEqual({ money: 0, points: 0 });
  expect(after.hasAncillariesPaidByLegCode([segment?.segmentCode ?? ''])).toBe(true);
  expect(after.passengers2[0]?.ssrs).toMatchObject([{ code: 'WCHR', segmentCode: segment?.segmentCode }]);
  expect(after.remarks[0]?.text).toMatch(/^EXCHNG INV APP \d{6} \d{4} CO CAN MEXMID$/);
  expect(chargedAmounts()).toEqual([]);
});

test('monitoring can follow the steps of an exchange, and can’t take one over', async () => {
  await selectProposal('CANC29');
  // Read before the confirmation, because the answers to later steps may renew the cookie in the
  // session.
  const { cookie } = readExchange();
  await complete();
  const [seats] = recordedAs('reassignSeatsIrops') as { executionResponse: string }[];
  // At least nine characters rule out the single dash that is recorded when an answer brings no
  // execution key.
  expect(seats?.executionResponse).toMatch(/.{9}/);
  // The key that the seats' answer brought must be the one the next step sends. This holds only
  // because the session is renewed between the two steps, which therefore can't run side by side.
  expect(recordedAs('reassignAncillariesIrops')).toMatchObject([
    { executionHeaders: seats?.executionResponse },
  ]);
  // Without a real value here, the next check would say nothing about whether the cookie is kept
  // out of the log.
  expect(cookie).toBeTruthy();
  expect(JSON.stringify(vendorLog.all())).not.toContain(cookie);
});

test('whoever finds the paid seat taken on the new flight gets its price back with the ticket', async () => {
  const { world } = backend;
  await selectProposal('CANC29');
  // The session may hold one record, a list of them or nothing; wrapping and flattening turns all
  // three into a list.
  const [chosen] = [readExchange().selectedAlternativeLeg ?? []].flat();
  const [next] = chosen?.bookedLegCollection?.[0]?.segments ?? [];
  const [seatCode = ''] = takenSeats(next as SegmentRecord, world);
  // This has to follow the selection, since the taken seats can be asked for only once the new
  // flight is known. The booked seat then gets the code of a seat that somebody else has there.
  changeReservation('CANC29', world, (record) => ({
    ...record,
    passengers: record.passengers.map((passenger) => ({
      ...passenger,
      seats: passenger.seats.map((seat) => ({ ...seat, seatCode })),
    })),
  }));
  await complete();
  const after = heldTrip('CANC29');
  expect(after.passengers2[0]?.seats).toEqual([]);
  expect(paidLater(after).money).toBe(350);
});

test('who has the paid seat on both flights of another way is not told that it is lost', async () => {
  await selectProposal('CANC04', true);
  const outcome = await complete();
  const seats = seatsOf(heldTrip('CANC04'));
  // One seat on each of the two new flights. Everybody counts as seated then, and that alone keeps
  // the differing number of flights from being told as a problem.
  expect(seats[0]).toHaveLength(2);
  // Fails the test with a clear message, and narrows the type so that the answer can be read
  // below.
  if (outcome.kind !== 'done' || !outcome.answer) throw new Error('It is not booked');
  expect(
    errorsDisclaimerConfirmation(outcome.answer.reattachment).filter(({ hasError }) => hasError),
  ).toEqual([]);
});

test('what does not come along is told, also when the exchange is over, and until the next one', async () => {
  const trip = await selectProposal('CANC29');
  // The two services fail in different ways on purpose: the seats get an answer that says no, the
  // bags get no usable answer at all. The first shows up as unavailable seats, the second as an
  // error.
  backend.next('reassignSeats', { body: { status: 'unsuccess', reason: 'no seats available' } });
  backend.next('reassociation', { status: 500 });
  expect(await complete()).toMatchObject({ kind: 'done' });
  // A refund gives back the seat's 350 pesos and the bag's 800.
  expect(paidLater(trip)).toEqual({ money: 1150, points: 0 });
  // Ending the exchange clears its session but not its outcome, which the confirmation still
  // needs. Only the start of the next exchange removes it, as the last lines check.
  act(resetExchange);
  const { result } = renderAppHook(useExchangeOutcome);
  expect(result.current?.reattachment).toMatchObject({
    hasSeatsUnavailable: true,
    isAncillariesError: true,
    hasPaidBaggage: true,
    hasPaidExtras: false,
  });
  act(() => startExchange(trip, 'involuntary'));
  expect(result.current).toBeUndefined();
});

// Each fault is tried on both services. Where the service did the work and only its answer was
// lost, the reloaded trip shows the seat or bag on the new flight, and that outweighs the failed
// call.
for (const [service, problem, onlyStatusCounts] of [
  ['reassignSeats', 'isSeatsError', false],
  ['reassociation', 'isAncillariesError', true],
] as const)
  underEachFault(
    `what ${service} has moved is not told as lost`,
    { service, writes: true, onlyStatusCounts },
    async ({ isHandled, strike }) => {
      // The fault starts only after the selection, so that it hits the confirmation and not the
      // steps that lead to it.
      await selectProposal('CANC29');
      strike();
      expect(await complete()).toMatchObject({ answer: { reattachment: { [problem]: !isHandled } } });
    },
  );

underEachFault(
  'an exchange is booked once, whatever its answer',
  { service: 'purchaseIrops', writes: true },
  async ({ isAnswered, isHandled, mend, strike }) => {
    const before = await selectProposal('CANC29');
    strike();
    const outcome = await complete();
    const isBooked = heldTrip('CANC29').getAllLegCodes().join() !== before.getAllLegCodes().join();
    // Work that was done counts as done even if its answer is lost, because the trip shows the new
    // flights. A yes without new flights stays unknown, and only a call that was neither handled
    // nor answered is a plain refusal.
    const kind = isHandled ? 'done' : isAnswered ? 'unknown' : 'refused';
    expect([outcome.kind, isBooked]).toEqual([kind, isHandled]);
    // Only after a refusal is it right to try again; the other two cases may be booked already.
    if (isHandled || isAnswered) return;
    mend();
    expect(await complete()).toMatchObject({ kind: 'done' });
    const notes = heldTrip('CANC29').remarks.filter(({ text }) => text.startsWith('EXCH APP'));
    // Two attempts were made, but a single note shows that only one of them booked.
    expect(notes).toHaveLength(1);
  },
);

test('what was paid follows to flights that are booked only a while after the yes', async () => {
  await selectProposal('CANC29');
  // Queued answers are used up in order. The first read gets the usual answer, the second the trip
  // as it is now, with its old flights, although the purchase has been granted by then.
  backend.next('reservation', { delay: 0 });
  backend.next('reservation', { body: reservationOf('CANC29', backend.world) });
  // Each service refuses once. As neither was heard, the sending is forgotten while the trip still
  // shows the old flights, and is repeated once the new ones appear. The second round succeeds, so
  // no error is told.
  for (const service of ['reassignSeats', 'reassociation']) backend.next(service, { status: 409 });
  expect(await complete()).toMatchObject({
    kind: 'done',
    answer: { reattachment: { isAncillariesError: false, isSeatsError: false } },
  });
});

test('while the trip can’t be read, nobody is told that a change is booked', async () => {
  await selectProposal('CANC29');
  // It can be before the payment.
  backend.next('reservation', { delay: 0 });
  backend.next('reservation', { drop: true, times: 9 });
  expect(await complete()).toMatchObject({ kind: 'unknown' });
  // Exactly one call, and it was answered with a yes: not being able to read the trip must not
  // lead to a second purchase.
  expect(backend.calls('purchaseIrops')).toMatchObject([{ status: 200 }]);
  // It has cost nothing, so no later payment asks about a charge.
  expect(heldTrip('CANC29').chargeSentAt).toBeUndefined();
});

test('an exchange that was left alone is opened anew, with fares that can be taken', async () => {
  await selectProposal('CANC29');
  // The chosen leg is kept aside before the clock moves, so that the same flight can be selected
  // again after the session has run out.
  const leg = readExchange().selectedAlternativeLeg;
  const [chosen] = [leg ?? []].flat()[0]?.bookedLegCollection ?? [];
  backend.world.setClock(21);
  expect(await complete()).toMatchObject({ kind: 'stopped', failure: { status: 410 } });

  const { result } = renderAppHook(useSelectFlightViewModel);
  const select = () => act(() => result.current.selectFlight(chosen ?? {}));
  // The first selection finds the old session gone and takes nothing; the second one, in the
  // exchange opened anew, goes through.
  expect(await select()).toBe(false);
  expect(await select()).toBe(true);
  expect(await complete()).toMatchObject({ kind: 'done' });
});

test('a flight that is late can still be exchanged once it should have left', async () => {
  const { world } = backend;
  changePassengers('FLYN22', world, ({ ticketInfo }) => ({
    ticketInfo: {
      ...ticketInfo,
      coupons: ticketInfo.coupons.map((coupon) => ({ ...coupon, couponStatus: 'OK' })),
    },
  }));
  changeTrip({ code: 'FLYN22', flight: 1, delay: 300 }, world);
  await addTrip('FLYN22');
  // The status query is built from the held trip, so the trip has to be added first. Loading it
  // here lets the app know of the delay before the exchange starts.
  await act(() => queryClient.prefetchQuery(flightStatusQuery(heldTrip('FLYN22'))));
  renderAppHook(() => useFlightDetail({ lastName: 'GARCIA', pnr: 'FLYN22' }));
  await selectProposal('FLYN22');
  expect(await complete()).toMatchObject({ kind: 'done' });
});

/** Selects the cheapest other flight for one way of a trip. */
async function changeWay(code: FixtureCode, place: number) {
  await addTrip(code);
  const trip = heldTrip(code);
  const way = trip.legCollection[place];
  // From the first flight's departure to the last one's arrival, so that a way with a stop is
  // searched as a whole.
  const { departureAirport = '', departureDateTime: departureDate = '' } = way?.getFirstSegment() ?? {};
  const arrival = way?.getLastSegment()?.arrivalAirport ?? '';
  const flightsInfo = [{ departure: departureAirport, arrival, departureDate }];
  act(() => startExchange(trip, 'voluntary'));
  const { result } = renderAppHook(() => ({
    search: useSearchFlightIrops(),
    select: useSelectFlightViewModel(),
  }));
  // The search has to be finished before its options are read. The result is read anew from the
  // hook afterwards, as the earlier render does not hold them.
  await act(() =>
    result.current.search.refetchWithUpdatedBody({ flightsInfo, legCodes: [way?.legCode ?? ''] }),
  );
  const [option] = result.current.search.searchFlight.itineraryOptions;
  const [fare] = option?.fares.family ?? [];
  await act(() => result.current.select.refetchWithUpdatedBody(fare?.fareId));
  act(() => updateExchange({ selectedAlternativeLeg: flightOfLegs(option?.itinerary?.legs ?? []) }));
  // The total is the fee and the new flight together: 500 + 0 = 500. It is what the screen would
  // show, and the payment compares it with the price that holds by then.
  return {
    trip,
    costs: { currencyCode: 'MXN', changeFee: 500, newFlightTotal: 0, flightChangesTotal: 500 },
  };
}

/** The way there of RETN18 is flown. */
const changeWayBack = () => changeWay('RETN18', 1);

const press = { card: typedCard('123'), timeOperatingWindow: 4320 };

test('only the way back is changed and paid for, and its bag stays with it', async () => {
  const { costs, trip } = await changeWayBack();
  const contents = exchangeContents(readExchange());
  const outcome = await pay({ id: 'RETN18', contents, ...exchangePurchase({ ...press, costs, trip }) });
  expect(outcome).toMatchObject({ kind: 'done', answer: { reattachment: { hasPaidBaggage: true } } });
  const after = heldTrip('RETN18');
  // The flown way there keeps its leg code while the way back gets a new one, so the exchange
  // replaced just the leg it was started for.
  expect(after.getFirstLegCode()).toBe(trip.getFirstLegCode());
  const wayBack = after.getLastLeg();
  expect(wayBack?.legCode).not.toBe(trip.getLastLeg()?.legCode);
  expect(after.hasAncillariesPaidByLegCode(wayBack?.getAllSegmentCodesArray())).toBe(true);
  expect(chargedAmounts()).toEqual([500]);
});

test('who was put on another flight at nearly the same time can still change it', async () => {
  // Done before the trip is added, so the exchange starts from the replacement. The last check
  // therefore compares with that flight and not with the one first booked.
  changeTrip({ code: 'VOLU17', flight: 1, isReplaced: true }, backend.world);
  const { costs, trip } = await changeWay('VOLU17', 0);
  const outcome = await pay({ id: 'VOLU17', contents: '', ...exchangePurchase({ ...press, costs, trip }) });
  expect(outcome).toMatchObject({ kind: 'done' });
  expect(heldTrip('VOLU17').legCollection[0]?.legCode).not.toBe(trip.legCollection[0]?.legCode);
});

test('nothing is charged where the price is no longer the one on the screen', async () => {
  const { costs, trip } = await changeWayBack();
  // The screen says 400 where the exchange costs 500. The payment must stop before the card is
  // used, even though only the total differs.
  const shown = { ...costs, flightChangesTotal: 400 };
  const outcome = await pay({
    id: 'RETN18',
    contents: '',
    ...exchangePurchase({ ...press, costs: shown, trip }),
  });
  expect(outcome).toEqual({ kind: 'stopped', reason: 'TOTAL_CHANGED' });
  expect(chargedAmounts()).toEqual([]);
});

// Each row has the words for the title and a function that gives the fields to overwrite. A row
// may also change the backend's world itself and return nothing to overwrite, as the last one
// does.
test.each<[string, (record: ReservationRecord) => Partial<ReservationRecord>]>([
  [
    'checked in for',
    ({ passengers }) => ({
      passengers: passengers.map((passenger) => ({
        ...passenger,
        ticketInfo: {
          ...passenger.ticketInfo,
          coupons: passenger.ticketInfo.coupons.map((coupon, flight) =>
            flight === 0 ? coupon : { ...coupon, couponStatus: 'CKIN' },
          ),
        },
      })),
    }),
  ],
  ['refunded', () => ({ isRefunded: true })],
  [
    'moved to other flights',
    ({ bookedLegCollection }) => ({
      bookedLegCollection: bookedLegCollection.map((leg) => ({ ...leg, legCode: `${leg.legCode}_NEW` })),
    }),
  ],
  [
    'canceled',
    ({ reservationCode }) => {
      changeTrip({ code: reservationCode, flight: 2, isCancelled: true }, backend.world);
      return {};
    },
  ],
])('nothing is charged for a trip that was %s meanwhile', async (_how, change) => {
  const { costs, trip } = await changeWayBack();
  // Changed only after the flight was chosen, and only at the backend: the trip handed to the
  // payment is still the earlier one, so the change has to be noticed during the payment.
  changeReservation('RETN18', backend.world, (record) => ({ ...record, ...change(record) }));
  const legCodes = () =>
    reservationOf('RETN18', backend.world)?.bookedLegCollection.map(({ legCode }) => legCode);
  // Read after the change, because one of the rows renames the legs itself. What is checked is
  // that the payment alters nothing further.
  const before = legCodes();
  await pay({ id: 'RETN18', contents: '', ...exchangePurchase({ ...press, costs, trip }) });
  expect(legCodes()).toEqual(before);
  expect(chargedAmounts()).toEqual([]);
});

test('a change that takes too long ends, and leaves the trip as it is', async () => {
  changeStorefront({ alertAfterSeconds: 1 }, backend.world);
  await addTrip('VOLU17');
  renderScreen(
    <WithStorefront>
      <TimerProvider />
    </WithStorefront>,
  );
  // The provider is on the screen already, but its clock runs only from here, when a change by
  // choice begins. With a limit of one second, the first tick that finds 1000 ms gone opens the
  // dialog.
  act(() => startExchange(heldTrip('VOLU17'), 'voluntary'));
  await screen.findByText('These prices have expired');
  // The dialog alone ends nothing; the session is reset by the press on its button.
  fireEvent.press(screen.getByText('OK'));
  expect(readExchange().reservationCode).toBe('');
});

test('a change that is given up ends with its screens', async () => {
  await addTrip('VOLU17');
  const { unmount } = renderScreen(<TimerProvider />);
  act(() => startExchange(heldTrip('VOLU17'), 'voluntary'));
  // The cleanup reads the session when it runs, not when the provider was mounted, so it also ends
  // an exchange that began afterwards. No time has to run out for this.
  unmount();
  expect(readExchange().reservationCode).toBe('');
});
