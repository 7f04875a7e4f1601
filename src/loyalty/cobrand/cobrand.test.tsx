/*
 * Tests the co-brand benefits from the pure helpers up to the whole screen. The first cases pass
 * literal values to the voucher, graph and state functions, and hand-built cards and trackers to
 * the code that joins them. The later ones log a member in, render the screen against the test
 * backend and read what it shows. Special answers are queued before the screen opens, because
 * rendering it sends the requests.
 */
import { MEMBERS } from '@backend/fixtures/members';
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Linking, ScrollView } from 'react-native';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { ANA, logIn } from '@/testing/member';
import { renderScreen } from '@/testing/render';
import { recordedAs } from '@/testing/vendors';
import { stateOfBenefit } from './benefits/benefitState';
import { CobrandLifetimeBenefits } from './benefits/CobrandLifetimeBenefits';
import { getPercentageGraphZq } from './benefits/spending';
import { voucherCounterOf } from './benefits/vouchers';
import { CobrandBenefits } from './CobrandBenefits';
import { CobrandCards } from './data/CobrandCards';
import type { CobrandBenefit } from './data/CobrandCardsExpense';
import { CobrandCardsExpense } from './data/CobrandCardsExpense';
import { cardWithBenefits } from './data/cardsWithBenefits';
import type { CobrandCard, TrackedBenefit } from './data/fetchCobrandCards';
import { NOTHING_SPENT } from './data/fetchCobrandCards';
import type { DescribedBenefit } from './data/fetchCobrandCardsBenefits';

const LUCIA = MEMBERS.ORO.accountNumber;

// Each row holds the vouchers left, the editors' text and the expected granted, left and used.
// With 2 left of "5", 3 are used; with 3 left of "1", granted is raised to 3. "Unlimited" parses
// to NaN, which fails the comparison, so granted falls back to what is left. "2.5" is cut to 2.
test.each([
  [2, '5', [5, 2, 3]],
  [3, '1', [3, 3, 0]],
  [2, 'Unlimited', [2, 2, 0]],
  [1, '2.5', [2, 1, 1]],
  [0, '4', [4, 0, 4]],
  [null, '4', []],
  [undefined, '4', []],
])('of %s vouchers left, where the editors say %s', (left, profitCounter, counted) => {
  // The values come in the order in which the counter's object literal lists them: granted, left,
  // used. Reordering those fields breaks every counted row.
  expect(Object.values(voucherCounterOf(left, profitCounter) ?? {})).toEqual(counted);
});

// A given percentage wins over the goal: 40 with a goal of 10 is 0.4. Otherwise spend is divided
// by the goal in its own currency, so 5000 / 20,000 USD is 0.25, and 90,000 / 20,000 MXN is 4.5,
// capped at 1. A goal of 0 gives 0.
test.each([
  [{ percentageGraphZq: 150 }, 1],
  [{ percentageGraphZq: -5 }, 0],
  [{ percentageGraphZq: 40, goal: 10 }, 0.4],
  [{ goal: 20_000, currencyGoal: 'USD' }, 0.25],
  [{ goal: 20_000, currencyGoal: 'MXN' }, 1],
  [{ goal: 0, currencyGoal: 'MXN' }, 0],
])('the second graph of %j', (benefit, filled) => {
  expect(getPercentageGraphZq(benefit, 90_000, 5000)).toBe(filled);
});

const card = (cardId: CobrandCard['cardId'], contractNumber: string): CobrandCard => ({
  cardId,
  contractNumber,
  cardName: cardId,
  anniversaryDate: '2027-02-11',
});

/**
 * The cast allows a partial benefit. Nine days left keep a BLOCKED one from counting as over,
 * which takes exactly 0.
 */
const tracked = (benefitCode: string, changes: Partial<TrackedBenefit> = {}) =>
  ({ benefitCode, status: 'BLOCKED', type: 'BASE', daysLeft: 9, ...changes }) as TrackedBenefit;

test('each contract has the spend of its own tracker, and what is over does not come back from the editors', () => {
  const cards = new CobrandCards({
    amex: { title: '', elements: [card('ZQXGLD', '1'), card('ZQXGLD', '2')] },
    santander: { title: '', elements: [card('SEIFNT', '3')] },
  });
  // SEIFNT ranks first although its issuer is merged last; the two ZQXGLD cards tie and keep the
  // order of the answer.
  expect(cards.cards.map(({ contractNumber }) => contractNumber)).toEqual(['3', '1', '2']);

  const texts = ['Acceso al salón', 'Cupón', ''].map(
    (cobrandBenefit) => ({ cobrandBenefit, title: cobrandBenefit, isBasicBenefit: true }) as DescribedBenefit,
  );
  const tracker = (contractNumber: string, spent: number, benefitsList: TrackedBenefit[]) => ({
    ...NOTHING_SPENT,
    accumulatedExpenseMXN: spent,
    acquisitionDate: '',
    benefitsList,
    cardCode: 'ZQXGLD' as const,
    contractNumber,
    statementDate: '',
  });
  // The trackers come in the opposite order to the cards and share one card code, so only a match
  // by contract number gives each card its own spend.
  const expense = new CobrandCardsExpense(
    cards,
    [
      tracker('2', 200, [
        tracked('CUPON', { daysLeft: 0 }),
        tracked('LATER'),
        tracked('ACCESO  AL SALON', { status: 'COMPLETED' }),
        tracked('GONE', { status: 'CANCELLED' }),
      ]),
      tracker('1', 100, []),
    ],
    (_card, code) => (code.startsWith('ACCESO') ? texts[0] : undefined),
  );
  // Contract 3 has no tracker and is dropped, which makes contract 1 the first.
  const [first, second] = expense.cobrandCardsUpdated;
  expect([first?.accumulatedExpenseMXN, second?.accumulatedExpenseMXN]).toEqual([100, 200]);

  // This stub holds back the "Cupón" text only if CUPON is among the codes it gets. It thus proves
  // that an expired benefit is still passed on as named, though it is not shown itself.
  const described = cardWithBenefits(card('ZQXGLD', '2'), second, {
    getBenefitsByCobrandCardId: () => texts,
    getCobrandCardBenefitsWithExclusion: (_card, codes) => (codes.includes('CUPON') ? texts.slice(2) : texts),
  });
  // CUPON is BLOCKED with 0 days left and falls out. The rest are sorted by status, and the
  // editors' own text, which has no benefitCode, follows them.
  expect(described.benefits.map(({ benefitCode }) => benefitCode)).toEqual([
    'GONE',
    'ACCESO  AL SALON',
    'LATER',
    undefined,
  ]);
  // One is the ACCESO benefit, which took isBasicBenefit from its matched text; the other is the
  // text that no tracker named.
  expect(described.benefitsLifetime).toHaveLength(2);
});

// Cancellation outweighs both the basic flag and vouchers that are left, while a count of 0 makes
// even a FREE benefit used.
test.each<[string, CobrandBenefit, string]>([
  ['a goal that no tracker knows of', { isSpendBenefit: true }, 'blocked'],
  ['what comes with the card', { isBasicBenefit: true }, 'usable'],
  [
    'a canceled one with vouchers',
    { isBasicBenefit: true, status: 'CANCELLED', voucherCount: 2 },
    'cancelled',
  ],
  ['one without vouchers left', { status: 'FREE', voucherCount: 0 }, 'used'],
])('whether a benefit can be used: %s', (_case, item, state) => {
  expect(stateOfBenefit(item)).toBe(state);
});

test('a canceled benefit of the card says so', () => {
  const data: CobrandBenefit[] = [
    { title: 'Lounge', status: 'CANCELLED', voucherCount: 2 },
    { title: 'Upgrades' },
  ];
  renderScreen(<CobrandLifetimeBenefits data={data} openBenefit={jest.fn()} />);
  expect(screen.getByRole('button', { name: /Lounge/ })).toHaveTextContent(/Canceled/);
  expect(screen.getByRole('button', { name: /Upgrades/ })).toHaveTextContent('Upgrades');
});

/**
 * The login has to finish before rendering, as spend is only asked for once there is an account
 * number.
 */
const open = async (account = LUCIA): Promise<void> => {
  await logIn(account);
  renderScreen(<CobrandBenefits />);
};

/**
 * Without a horizontal list nothing scrolls and nothing fails, so a test that swipes must check
 * for something of the next card.
 */
const swipeTo = (index: number): void => {
  const [list] = screen.UNSAFE_getAllByType(ScrollView).filter(({ props }) => props.horizontal);
  if (list) fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: index * 5000, y: 0 } } });
};

/**
 * Waits for the button, and rejects if several match, so each pattern has to fit just one.
 */
const benefit = (name: RegExp) => screen.findByRole('button', { name });

test('the benefits, the spend and the phone number are those of the card on show', async () => {
  const call = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await open();
  expect(await benefit(/Companion ticket/)).toHaveTextContent(/\$148,300 MXN.*\$250,000 MXN/);
  fireEvent.press(await benefit(/Santander helps/));
  expect(call).toHaveBeenLastCalledWith('tel:+525555550172');

  swipeTo(1);
  expect(await benefit(/Gold level/)).toHaveTextContent(/\$55,440 MXN.*\$150,000 MXN/);
  expect(screen.queryByText('Companion ticket')).toBeNull();
  expect(await benefit(/American Express helps/)).toBeTruthy();

  fireEvent.press(await benefit(/15% off a flight/));
  expect(await screen.findByText('It renews on', { exact: false })).toBeTruthy();
  expect(screen.getAllByRole('button', { name: /^Already used$/ }).at(-1)).toBeDisabled();
});

test('monitoring learns of the trackers, and of no contract', async () => {
  await open();
  await benefit(/Companion ticket/);
  const contracts = backend.calls('fetchCobrandCardsExpense').map(({ query }) => query.contractNumber);
  // Without this wait the check for contract numbers could run before anything was recorded, and
  // pass on an empty record.
  await waitFor(() => expect(recordedAs('CobrandCardsExpense')).toHaveLength(2));
  const recorded = JSON.stringify([recordedAs('CobrandCards'), recordedAs('CobrandCardsExpense')]);
  // Guards the loop below, which would pass without checking anything if no contract had been
  // asked about.
  expect(contracts).toHaveLength(2);
  for (const contract of contracts) expect(recorded).not.toContain(contract);
});

test('a benefit in a state that the app does not know is not told as unused', async () => {
  const named = { benefitCode: 'ACCESO AL SALON', status: 'PAUSED' };
  // PAUSED is no known status, so the field is left out and the benefit is not shown. Its code
  // still counts as named, which keeps the editors' lounge text from taking its place.
  const body = { cardCode: 'SEIFNT', benefitsList: [named] };
  backend.next('fetchCobrandCardsExpense', { status: 200, body, times: 2 });
  await open();
  // Something must be on show first, or the absence checked next would also hold for a screen that
  // is still loading.
  await benefit(/Companion ticket/);
  expect(screen.queryByText(/Lounge visits/)).toBeNull();
});

test('a voucher that is left leads to a booking', async () => {
  await open();
  fireEvent.press(await benefit(/25% off a flight/));
  fireEvent.press(await benefit(/^Book a flight$/));
  expect(screen.queryByText('Taxes are not discounted')).toBeNull();
});

test('who has no card reads so', async () => {
  await open(ANA);
  expect(await screen.findByText(/don’t have a Zenqora credit card/)).toBeTruthy();
});

test('one tracker that fails is told with its card, and can be asked again', async () => {
  backend.next('fetchCobrandCardsExpense', { status: 500, times: 2 });
  await open();
  expect(await screen.findByText(/couldn’t load everything/)).toBeTruthy();
  // A card without a tracker's answer is filled with zero amounts; these must not be shown as if
  // they were its real spend.
  expect(screen.queryByText(/\$0/)).toBeNull();
  expect(within(await benefit(/Lounge visits/)).queryByText(/left/)).toBeNull();
  fireEvent.press(await benefit(/^Try again$/));
  expect(await benefit(/Companion ticket/)).toBeTruthy();
});

underEachFault(
  'cards that could not be read are not told as none',
  { service: 'fetchCobrandCards' },
  async (trial) => {
    trial.strike();
    await open();
    expect(await screen.findByText(/isn’t available right now/)).toBeTruthy();
    expect(screen.queryByText(/don’t have a Zenqora credit card/)).toBeNull();
    // The fault must be lifted before the press, or the new attempt would meet it again.
    trial.mend();
    fireEvent.press(await benefit(/^Try again$/));
    expect(await screen.findByText('Santander Infinite')).toBeTruthy();
  },
);
