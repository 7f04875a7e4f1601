/*
 * Drives the whole baggage stack as a traveller would, against a simulated backend, and checks the
 * screen, the cart in the store and the calls that the backend received. A test first shapes the
 * reservation with small change functions, then opens the stack, presses visible texts and lets
 * pending work settle. The first group buys, edits and loses cart bags; the second redeems free
 * ones, including answers that get lost on the way. The backend's world and the app's cache are
 * separate, so a change made after opening reaches the app only once the reservation is stored or
 * loaded again.
 */
import { changeTrip } from '@backend/control';
import { withBag } from '@backend/extras/bags';
import { FAULTS } from '@backend/faults';
import { MEMBERS } from '@backend/fixtures/members';
import { eachSegment } from '@backend/fixtures/parts';
import { memberOf } from '@backend/members/members';
import { changeReservation, reservationOf } from '@backend/reservations/reservations';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { bagsCodeOrder } from '@/core/reservation/bagCodes';
import { vendorLog } from '@/platform/vendorLog';
import { storeReservation } from '@/reservation/data/reservationCache';
import type { PassengerInfoRecord, ReservationRecord } from '@/reservation/model/record';
import { backend } from '@/testing/backend';
import { underEachFault, underFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { logIn } from '@/testing/member';
import { WithStorefront, withoutPausesBetweenLooks } from '@/testing/payments';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { recordedAs } from '@/testing/vendors';
import ManageBaggageStack from './ManageBaggageStack';

withoutPausesBetweenLooks();

/**
 * Name numbers of the first two passengers. The helpers that take an index instead count from 0,
 * so Ana is 01.01 here and 0 there.
 */
const [ANA, LUIS] = ['01.01', '02.01'];
/**
 * Both the notice and what is pressed to load again.
 */
const RETRY = 'We couldn’t load some information.';

/**
 * Takes a record and returns the changed one, so that several can be applied in turn, each to the
 * result of the one before.
 */
type Change = (record: ReservationRecord) => ReservationRecord;

/**
 * Order matters: the changes go into the backend before the trip is added, so the app's first load
 * already has them. Faults and prepared answers meant for that first load must also be set before
 * this is called.
 */
async function open(code: string, ...changes: Change[]): Promise<void> {
  for (const change of changes) changeReservation(code, backend.world, change);
  await addTrip(code);
  openTrip(code);
  renderScreen(
    <WithStorefront>
      <ManageBaggageStack />
    </WithStorefront>,
  );
  await screen.findByText('What are you taking?');
  // The heading can show before the offer and the benefits have arrived, so pending work is
  // awaited too.
  await settle();
}

/**
 * The fare family stands on the segments as well as on the leg, and both are set so that they
 * cannot disagree.
 */
const onFare =
  (fareFamily: string): Change =>
  (record) => ({
    ...record,
    bookedLegCollection: eachSegment(record.bookedLegCollection, () => ({ fareFamily })).map((leg) => ({
      ...leg,
      fareFamily,
    })),
  });

/**
 * The leg is given by its place in the trip: in BAGS15, 0 is the flight from MEX and 1 the one
 * from CUN.
 */
const withBags =
  (passengerNameNumber: string, leg: number, codes: readonly string[]): Change =>
  (record) => {
    const legCode = record.bookedLegCollection[leg]?.legCode ?? '';
    // Bags are added one at a time, each to the record that already has the earlier ones. Where
    // withBag returns nothing, the record so far is kept and the next code is tried, so a bag that
    // was not added raises no error here.
    return codes.reduce(
      (kept, code) => withBag(kept, { code, legCode, passengerNameNumber }) ?? kept,
      record,
    );
  };

/**
 * Merges into the info of one passenger, picked by array index, and leaves the other fields and
 * passengers as they were.
 */
const withInfo =
  (index: number, info: Partial<PassengerInfoRecord>): Change =>
  (record) => ({
    ...record,
    passengers: record.passengers.map((each, place) =>
      place === index ? { ...each, passengerInfo: { ...each.passengerInfo, ...info } } : each,
    ),
  });

const blockOf = (nameNumber: string) => within(screen.getByTestId(`baggage-${nameNumber}`));
/**
 * The index picks among equal texts in screen order, such as the second "In cart" row. A text that
 * is nowhere fails in getAllByText; the cast is there because at() may return undefined.
 */
const press = (text: string | RegExp, index = 0) =>
  fireEvent.press(screen.getAllByText(text).at(index) as never);
const button = (name: string) => screen.getByRole('button', { name });
const total = (text: string) => within(screen.getByTestId('bag-total')).getByText(text);

/**
 * Where this leads depends on the trip: to the purchase form, to a free bag, or to a dialog that
 * says why not.
 */
async function addFor(nameNumber: string): Promise<void> {
  fireEvent.press(blockOf(nameNumber).getByText('Add a bag'));
  await settle();
}

/**
 * The picker is labelled "All flights" only while every flight is chosen, so this works from the
 * full choice. The checkbox is a toggle: pressing it takes the flight out.
 */
async function leaveOut(route: string): Promise<void> {
  press('All flights');
  fireEvent.press(await screen.findByRole('checkbox', { name: new RegExp(route) }));
  press('Done');
  await settle();
}

async function pressTwice(text: string): Promise<void> {
  const target = screen.getByText(text);
  // Both presses sit in one act, so nothing is rendered again between them and the second meets
  // the same handler as the first. Whatever is pressed must therefore guard itself against adding,
  // saving or redeeming twice.
  await act(async () => {
    fireEvent.press(target);
    fireEvent.press(target);
  });
  await settle();
}

/** Each item as "passenger origin code", and "pts" where points pay for it. */
const inCart = (code = 'BAGS15') =>
  store
    .getState()
    .cartSlice[code]?.passengers.flatMap(({ ancillaries, firstName }) =>
      ancillaries.map(
        (bag) => `${firstName?.[0]} ${bag.legCode.slice(0, 3)} ${bag.code}${bag.isCashPayment ? '' : ' pts'}`,
      ),
    );

/**
 * Reads the backend's own record, which shows what was really booked and not merely what the
 * screen says. Index 0 is Ana.
 */
const recordedBags = (code: string, index = 0) =>
  reservationOf(code, backend.world)?.passengers[index]?.ancillaries;

describe('buying', () => {
  // The bag codes follow the position on the leg: 08K is the first 25 kg bag, 0G8 the second. Two
  // first bags at $400 and one second bag at $800 make $1,600. The first bag cannot be removed
  // while the second is there, but its weight can change: it becomes 0LX at $320. Once 0G8 is
  // gone, $320 and $400 leave $720. The number of backend calls taken before the first press must
  // be the same at the end.
  test('bags go into the cart by their position, change their weight and leave last first; no server hears of it', async () => {
    await open('BAGS15');
    screen.getByText(/Your fare doesn’t include a checked bag/);
    const services = ['ancillariesOffer', 'fareBenefits', 'benefitsCore', 'sharingEligibility'];
    expect(services.map((name) => backend.calls(name).length)).toEqual([1, 2, 0, 1]);
    const asked = backend.calls().length;

    await addFor(ANA);
    total('$800 MXN');
    expect(screen.queryByText('Points')).toBeNull();
    await pressTwice('Add to cart');
    await addFor(ANA);
    await leaveOut('CUN – MEX');
    await pressTwice('Add to cart');
    expect(inCart()).toEqual(['A MEX 08K', 'A CUN 08K', 'A MEX 0G8']);
    screen.getByText('Cart · 3 items');
    screen.getByText('$1,600 MXN');

    press('In cart');
    expect(screen.queryByText('Remove')).toBeNull();
    press('20 kg bag');
    total('$320 MXN');
    await pressTwice('Save');
    press('In cart', 1);
    press('Remove');
    press('Yes, remove');
    expect(inCart()).toEqual(['A MEX 0LX', 'A CUN 08K']);
    screen.getByText('$720 MXN');
    expect(backend.calls()).toHaveLength(asked);
  });

  // Positions are counted per passenger and leg. Ana already has one more bag from MEX than Luis,
  // so the same press gives her 0MB there and him 0G8. The cart's total has to equal the $4,500
  // shown before the press.
  test('one press buys everybody their own next bag, at the total that was shown', async () => {
    await open('RTOK01');
    blockOf(ANA).getByText('Paid');
    expect(blockOf(ANA).getAllByText('Infant’s bag')).toHaveLength(2);
    expect(blockOf(LUIS).queryByText('Infant’s bag')).toBeNull();
    await addFor(LUIS);
    press('The same for every passenger');
    total('$4,500 MXN');
    press('Add to cart');
    expect(inCart('RTOK01')).toEqual(['A MEX 0MB', 'A LAX 0G8', 'L MEX 0G8', 'L LAX 0G8']);
    expect(store.getState().cartSlice.RTOK01?.total).toBe(4500);
  });

  // The 3,500 points fall short of the 25 kg bag but cover the 20 kg one. Falling short, the press
  // adds nothing and offers the card instead. The same happens in the edit form: the move to 25 kg
  // is not saved, and after the switch to the card the bag keeps its code 0LX and only loses its
  // "pts".
  test('too few points add nothing; enough of them pay, and the way to pay changes without the bag', async () => {
    const { accountNumber } = MEMBERS.ORO;
    Object.assign(memberOf(accountNumber, backend.world) ?? {}, { points: 3500 });
    await logIn(accountNumber);
    await open('BAGS15');
    await addFor(ANA);
    await leaveOut('CUN – MEX');
    screen.getByText(/^Not enough points/);
    press('Points');
    press('Add to cart');
    press('Pay by card');
    total('$400 MXN');
    expect(inCart()).toEqual([]);

    press('20 kg bag');
    expect(screen.queryByText(/^Not enough points/)).toBeNull();
    press('Points');
    press('Add to cart');
    expect(inCart()).toEqual(['A MEX 0LX pts']);
    press('In cart');
    press('25 kg bag');
    press('Save');
    press('Pay by card');
    press('20 kg bag');
    press('Save');
    expect(inCart()).toEqual(['A MEX 0LX']);
  });

  // Each flight costs $500 or 5,000 points, but only the second takes points. Choosing points
  // therefore narrows the total to 5,000 for CUN – MEX, and going back to the card restores both
  // flights, $1,000.
  test('points that a flight does not take narrow the choice, until money is chosen again', async () => {
    await logIn();
    const legs = reservationOf('BAGS15', backend.world)?.bookedLegCollection ?? [];
    const currencyPerLeg = legs.map(({ legCode }, index) => ({
      legCode,
      pointsAvailable: index === 1,
      currency: { total: 500, totalCPPoints: 5000 },
    }));
    // Prepared before opening, because the offer is fetched then. It prices 08K alone, which is
    // why the 20 kg bag has no price further down.
    backend.next('ancillariesOffer', {
      status: 200,
      body: { extraBags: [{ rficSubcode: '08K', currencyPerLeg }] },
    });
    await open('BAGS15');
    await addFor(ANA);
    press('Points');
    screen.getByText('CUN – MEX');
    total('5,000 pts');
    press('Card');
    total('$1,000 MXN');

    press('20 kg bag');
    screen.getByText(/We don’t have a price/);
    expect(button('Add to cart')).toBeDisabled();
  });

  test.each([
    ['MAIN_LIGHT', 'Not in your fare', '0CZ', '$1,800 MXN'],
    ['BASIC', '5 kg more carry-on', '07X', '$1,200 MXN'],
  ])('on %s the cabin offer is priced for each passenger and flight', async (fare, row, code, amount) => {
    // Two passengers on two flights make four items, so $1,800 is $450 each and $1,200 is $300
    // each. After that no row may still offer "Add", and the four items count as one AddCarryOn
    // event.
    await open('BAGS15', onFare(fare));
    press(row);
    await settle();
    press('The same for every passenger');
    total(amount);
    press('Add to cart');
    expect(inCart()).toEqual(['A MEX', 'A CUN', 'L MEX', 'L CUN'].map((place) => `${place} ${code}`));
    expect(screen.queryByText('Add')).toBeNull();
    await waitFor(() => expect(recordedAs('AddCarryOn')).toHaveLength(1));
  });

  // Ana is full on the first flight and holds six bags on the second, so only EB7, the seventh
  // code, is left to sell. As that covers fewer flights than were asked for, nothing enters the
  // cart until the dialog is confirmed. After it both flights are full and the limit is named.
  test('the eighth bag is not sold, and the other flights get theirs only after a word', async () => {
    const { extraBags } = bagsCodeOrder;
    await open('BAGS15', withBags(ANA, 0, extraBags), withBags(ANA, 1, extraBags.slice(0, 6)));
    await addFor(ANA);
    total('$2,800 MXN');
    press('Add to cart');
    expect(inCart()).toEqual([]);
    fireEvent.press(within(screen.getByTestId('dialog')).getByText('Add'));
    expect(inCart()).toEqual(['A CUN EB7']);
    await addFor(ANA);
    screen.getByText('Each passenger can check up to 7 bags per flight.');
  });

  // Sets the operating carrier on every segment, so that no leg of the trip is left with the usual
  // one.
  const byPartner: Change = (record) => ({
    ...record,
    bookedLegCollection: eachSegment(record.bookedLegCollection, () => ({ operatingCarrier: 'XX' })),
  });
  // The last column is what pressing "Add a bag" brings up. When it is blank, the row must offer
  // no enabled button at all.
  test.each<[string, Change[], RegExp, answer: string]>([
    ['STBY11', [], /on standby/, 'You’re on standby'],
    ['BAGS15', [byPartner], /A partner operates/, ''],
    ['XTRA16', [], /unpaid extra on hold/, ''],
    ['SOON18', [], /too late to arrange this/, 'CUN – MEX'],
  ])('%s says what stands in the way', async (code, changes, notice, answer) => {
    await open(code, ...changes);
    screen.getAllByText(notice);
    const isOffered = screen.queryAllByRole('button', { name: 'Add a bag', disabled: false }).length > 0;
    expect(isOffered).toBe(answer !== '');
    if (!answer) return;
    await addFor(ANA);
    screen.getByText(answer);
  });

  // Storing the same record again must not ask for a new offer; a different window status on the
  // legs must.
  test('an offer is dropped when the trip has other windows', async () => {
    await open('BAGS15');
    const record = reservationOf('BAGS15', backend.world) as ReservationRecord;
    await act(() => storeReservation(record));
    await settle();
    expect(backend.calls('ancillariesOffer')).toHaveLength(1);
    const bookedLegCollection = record.bookedLegCollection.map((leg) => ({ ...leg, windowLegStatus: 'CKI' }));
    await act(() => storeReservation({ ...record, bookedLegCollection }));
    await waitFor(() => expect(backend.calls('ancillariesOffer')).toHaveLength(2));
  });

  // Cancels in the backend and returns the record as it reads afterwards, so it has to be the
  // backend's version that gets stored in the app.
  const cancelled: Change = (record) => {
    changeTrip({ code: record.reservationCode, isCancelled: true }, backend.world);
    return reservationOf(record.reservationCode, backend.world) ?? record;
  };
  test.each<[string, Change, RegExp]>([
    ['its flight is cancelled', cancelled, /canceled. We removed what you chose for it from your cart/],
    ['one was bought elsewhere', withBags(ANA, 0, ['0LX']), /already on your trip/],
  ])('a bag leaves the cart when %s, and the traveller hears of it', async (_case, change, notice) => {
    // The cart holds 08K on both flights, and only the one from MEX may go. In the second case the
    // trip gains 0LX, a different code from the cart's 08K but the same first position, so the
    // match cannot rest on equal codes. The notice must appear exactly once.
    await open('BAGS15');
    await addFor(ANA);
    await pressTwice('Add to cart');
    await act(() => storeReservation(change(reservationOf('BAGS15', backend.world) as ReservationRecord)));
    await settle();
    expect(inCart()).toEqual(['A CUN 08K']);
    expect(screen.getAllByText(notice)).toHaveLength(1);
  });

  // From MEX Ana holds only 0G8, so 08K is free; from CUN she holds 08K and 0JZ, so 0G8 is. The
  // next round gives 0MB on both. Storing the trip again must not push these bags out of the cart
  // as if they were already held.
  test('where the codes of the bags have gaps, the next bag takes the first free one and stays', async () => {
    await open('BAGS15', withBags(ANA, 0, ['0G8']), withBags(ANA, 1, ['08K', '0JZ']));
    await addFor(ANA);
    total('$1,200 MXN');
    await pressTwice('Add to cart');
    await addFor(ANA);
    await pressTwice('Add to cart');
    expect(inCart()).toEqual(['A MEX 08K', 'A CUN 0G8', 'A MEX 0MB', 'A CUN 0MB']);
    await act(() => storeReservation({ ...(reservationOf('BAGS15', backend.world) as ReservationRecord) }));
    await settle();
    expect(inCart()).toHaveLength(4);
  });

  test('a company is asked once, and named', async () => {
    await open('CORP12');
    await screen.findByText('Your Grupo Altavela baggage benefits apply to this trip.');
    expect(backend.calls('benefitsCoreCorporate')).toHaveLength(1);
  });

  underEachFault(
    'without an offer what is held still shows',
    { service: 'ancillariesOffer' },
    async ({ mend, strike }) => {
      // Struck before opening, so the very first request for the offer fails.
      strike();
      await open('WCHR17');
      await screen.findByText(RETRY);
      screen.getByText('Paid');
      mend();
      press(RETRY);
      await screen.findAllByText('$300 MXN');
    },
  );

  // Shared by the benefit and the fare tests, since either one unknown leaves the price of the
  // next bag open. The press must then lead to a dialog and not to a sale. After the service is
  // mended, the same press finds the free bag.
  const sellsNothing = async ({ mend, strike }: { mend: () => void; strike: () => void }): Promise<void> => {
    strike();
    await open('TIER16');
    await screen.findByText(RETRY);
    await addFor(ANA);
    await screen.findByText('We couldn’t check your bags');
    press('Close');
    mend();
    await addFor(ANA);
    await screen.findByText('You have a free bag');
  };
  underEachFault('no bag is sold while a benefit is unknown', { service: 'benefitsCore' }, sellsNothing);
  test('no bag is sold while the fare is unknown', () => underFault(FAULTS[0], 'fareBenefits', sellsNothing));
});

describe('redeeming', () => {
  // Presses twice on purpose: tests that count the redeemBag calls expect a single one from it.
  const redeem = async (): Promise<void> => {
    await addFor(ANA);
    await pressTwice('Redeem free bag');
  };

  // Ana is left out by name when Luis buys for everybody, because a bought bag on a leg would cost
  // her the free one there.
  test('nobody else buys a bag for a passenger who has a free one', async () => {
    await open('TIER16');
    await addFor(LUIS);
    press('Except Ana Sofia, who may have a free bag');
    press('Add to cart');
    expect(inCart('TIER16')).toEqual(['L MEX 08K', 'L CUN 08K']);
  });

  // Ana bought 0LX from MEX, so only the flight from CUN still has a free bag, with code 08K. Each
  // flight then holds one bag, and the next is a second one on both: $800 twice, $1,600.
  test('a free bag is asked for once, on the flights without a bought one; the next is for sale', async () => {
    await open('TIER16', withBags(ANA, 0, ['0LX']));
    await redeem();
    expect(backend.calls('redeemBag')).toHaveLength(1);
    expect(recordedBags('TIER16')).toMatchObject([{ code: '0LX' }, { code: '08K', isRedemptionTier: true }]);
    await screen.findByText('Free bag');
    screen.getByText('Level benefit');
    expect(JSON.stringify(vendorLog.all())).toMatch(/reedem_bag.*"redeem_type":"ZQR".*"market_od":"CUNMEX"/);
    await addFor(ANA);
    total('$1,600 MXN');
  });

  // Ana becomes a member only after her bags are in the cart. "Review and pay" has to lead to
  // redeeming first, and the bags in the cart must leave it once they are free.
  test('a benefit that comes after the cart was filled pays for its bags', async () => {
    await open('BAGS15');
    await addFor(ANA);
    await pressTwice('Add to cart');
    changeReservation('BAGS15', backend.world, withInfo(0, { ffNumber: MEMBERS.ANA.accountNumber }));
    await act(() => storeReservation(reservationOf('BAGS15', backend.world) as ReservationRecord));
    await screen.findAllByText('Get it free');
    press('Review and pay');
    await settle();
    await pressTwice('Redeem free bag');
    await waitFor(() => expect(screen.getAllByText('Free bag')).toHaveLength(2));
    expect(inCart()).toEqual([]);
  });

  // Nothing is preselected where two benefits could pay, so the button stays disabled until one is
  // picked. The record must then show that one on both flights.
  test('of two benefits with one code, the chosen one is used', async () => {
    await open('TIER16', withInfo(0, { ffNumber: MEMBERS.H.accountNumber, beneficiaryTier: 'PH' }));
    await addFor(ANA);
    expect(button('Redeem free bag')).toBeDisabled();
    press('Zenqora Rewards');
    await pressTwice('Redeem free bag');
    expect(recordedBags('TIER16')).toMatchObject([{ isRedemptionTier: true }, { isRedemptionTier: true }]);
  });

  test('a yes stays a yes when the trip cannot be reloaded', async () => {
    await open('TIER16');
    // Queued after opening, so it hits the reload that follows the redemption and not the first
    // load.
    backend.next('reservation', { status: 500 });
    await redeem();
    await waitFor(() => expect(screen.getAllByText('Free bag')).toHaveLength(2));
    expect(screen.queryByText('Get it free')).toBeNull();
  });

  // The backend books the bags but its answer is lost, and both looks at the trip fail as well.
  // "Try again" must then look at the trip before sending anything: the bags are there, and the
  // count of redeemBag calls stays at 1.
  test('a free bag that nobody could confirm is looked for before it is asked for again', async () => {
    await open('TIER16');
    backend.next('redeemBag', { dropAfter: true });
    backend.next('reservation', { drop: true, times: 2 });
    await redeem();
    await screen.findByText(/We couldn’t confirm your free bag/);
    press('Try again');
    await waitFor(() => expect(screen.getAllByText('Free bag')).toHaveLength(2));
    expect(backend.calls('redeemBag')).toHaveLength(1);
  });

  // The answer is the same in both cases and names no bag, so it proves nothing by itself. Only
  // the trip tells whether the backend did the work.
  test.each([
    ['is no yes', false],
    ['leaves it to the trip', true],
  ])('an answer that names the traveller and no bag %s', async (_name, isHandled) => {
    await open('TIER16');
    backend.next('redeemBag', { body: [{ nameNumber: '01.01', ancillaries: [] }], isHandled });
    await redeem();
    if (!isHandled) await screen.findByText(/We couldn’t confirm your free bag/);
    else await waitFor(() => expect(screen.getAllByText('Free bag')).toHaveLength(2));
  });

  // The missing ticket number is noticed before any request: the traveller gets a message, the
  // error is recorded, and redeemBag is not called.
  test('without a ticket nothing is sent', async () => {
    await open('TIER16', (record) => ({
      ...record,
      passengers: record.passengers.map((each) => ({
        ...each,
        ticketInfo: { ...each.ticketInfo, eticket: '' },
      })),
    }));
    await addFor(ANA);
    press('Redeem free bag');
    screen.getByText(/couldn’t find this passenger’s ticket/);
    await waitFor(() => expect(recordedAs('ticketInfoError')).toMatchObject([{ flow: 'reedemBaggage' }]));
    expect(backend.calls('redeemBag')).toEqual([]);
  });

  underEachFault(
    'it is redeemed if the trip has it',
    { service: 'redeemBag', takesSilence: true, writes: true },
    async ({ isHandled, mend, strike }) => {
      // Opened before the fault strikes, so that only the redemption meets it. If the backend
      // handled the request in spite of the fault, the bags show without a second try. Either way
      // the record ends with two bags, one for each flight, and never a doubled one.
      await open('TIER16');
      strike();
      await redeem();
      if (!isHandled) {
        await screen.findByText(/We couldn’t confirm your free bag/);
        mend();
        press('Try again');
      }
      await waitFor(() => expect(screen.getAllByText('Free bag')).toHaveLength(2));
      expect(recordedBags('TIER16')).toHaveLength(2);
    },
  );
});
