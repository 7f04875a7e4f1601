/*
 * Covers the redemption code at two levels: the icon lookup, number format, goal arithmetic,
 * sorting and recolouring as plain functions, and the screen's recovery from a failed load. The
 * arithmetic and the sorting share one record, so changing its goals or cards shifts the expected
 * values of both.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { underEachFault } from '@/testing/faults';
import { LUIS, logIn } from '@/testing/member';
import { renderScreen } from '@/testing/render';
import type { RedemptionsRecord, RewardCard } from './fetchRedemptions';
import { Redemption } from './Redemption';
import { Redemptions } from './Redemptions';
import { inColors } from './TierIcon';
import { formatNumber, getIcon } from './vocabulary';

// The number in an icon's name is not the size asked for. "constructor" is a name that plain
// objects inherit, and it must still end in an ordinary icon name.
test.each([
  ['LOYALTY_BAG', 32, 'LineArtLoyaltyTitaniumcheckedbags32'],
  ['LOYALTY_BAG', 24, 'LineArtLoyaltyPallycheckedbags60'],
  ['COBRAND_STARS', 24, 'LoyaltyCobrandStar24'],
  ['COBRAND_STARS', 32, 'LoyaltyCobrandStar60'],
  ['constructor', 32, 'LineArtLoyaltyPallycheckedbags60'],
])('the icon of %s in size %i is %s', (key, size, name) => expect(getIcon(key, size)).toBe(name));

test('numbers are grouped in the English way, and nothing is no text', () =>
  expect([1_234_567, 1234.5, undefined].map(formatNumber)).toEqual(['1,234,567', '1,234.5', '']));

const card = (title: string, points: number, actionType = 'link'): RewardCard => ({
  title,
  points,
  actionType,
  actionable: '',
  description: '',
  icon: '',
  textButton: '',
});

/**
 * The goals are out of order, so the cases below hold only if the model sorts them.
 */
const content: RedemptionsRecord = {
  redemptions: { zenqora: [], partners: [], zqr_shop: [] },
  goals: [8000, 2000, 4000],
  cards: [card('Flight', 9000), card('Hotel', 6000), card('Bag', 3000, 'Bag'), card('Film', 1000)],
};

// At 6000 the sorted goals 2000 and 4000 are passed and half the way to 8000 is done: (2 + 0.5) /
// 3 is 250 / 3 percent, with 2000 missing. Exactly 8000 fills the bar but is not beyond it.
test.each([
  [0, 0, 2000, false],
  [1000, 100 / 6, 1000, false],
  [2000, 100 / 3, 2000, false],
  [6000, 250 / 3, 2000, false],
  [8000, 100, 0, false],
  [9000, 100, 0, true],
])(
  'a balance of %i fills %d %% of the goals and lacks %i points',
  (balance, percentage, missing, isBeyond) => {
    const model = new Redemptions(content, balance);
    expect(model.calculatePercentage(model.getGoalBenefits(), balance)).toBeCloseTo(percentage);
    expect([model.getNextRedemptionDifference(), model.hasMoreThanMaxPoints()]).toEqual([missing, isBeyond]);
  },
);

test('what the balance reaches comes first, and extras for a trip only where they can be redeemed', () => {
  const titles = (withTripRewards: boolean) =>
    new Redemptions(content, 6000).getRedemptionsSorted(withTripRewards).map(({ title }) => title);
  // Hotel costs exactly the balance of 6000 and counts as within reach.
  expect([titles(true), titles(false)]).toEqual([
    ['Film', 'Bag', 'Hotel', 'Flight'],
    ['Film', 'Hotel', 'Flight'],
  ]);
  // Without goals the bar stays empty instead of counting as finished.
  expect(new Redemptions({ ...content, goals: [] }, 10).calculatePercentage([], 10)).toBe(0);
});

test('an icon takes a colour for its lines and one for each of its first paths', () => {
  // The root's fill, stroke-width and the third path must stay as they are; single quotes become
  // double where a colour is set.
  const drawing = `<svg fill="none"><path fill="#1" stroke='#2' stroke-width="2"/><path fill="#3"/><path fill="#4"/></svg>`;
  expect(inColors(drawing, ['red', 'grey'])).toBe(
    `<svg fill="none"><path fill="red" stroke="red" stroke-width="2"/><path fill="grey"/><path fill="#4"/></svg>`,
  );
});

underEachFault(
  'ways to redeem that did not come can be asked for again',
  { service: 'fetchRedemptions' },
  async ({ mend, strike }) => {
    // The fault has to be in place before the screen sends its first request.
    strike();
    await logIn(LUIS);
    renderScreen(<Redemption />);
    expect(await screen.findByText('We couldn’t load the ways to redeem')).toBeTruthy();
    mend();
    // The press cancels the waiting query and asks at once; its own next try would be 30 seconds
    // away.
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    await waitFor(() => expect(screen.getByText('Car rental')).toBeTruthy());
  },
);
