/*
 * Checks the loyalty status at two depths. The first tests call plain code: the list of tiers
 * built from the fixture content, the timeline made of it, and the geometry of the plane and the
 * label. The later ones log a fixture member in, render a screen and look for its texts. There the
 * login comes before the render, and a failure that the backend is to answer with is queued before
 * both.
 */
import { MEMBERS } from '@backend/fixtures/members';
import { tiersContent } from '@backend/loyalty/tiersContent';
import { fireEvent, screen } from '@testing-library/react-native';
import { backend } from '@/testing/backend';
import { LUIS, logIn } from '@/testing/member';
import { renderScreen } from '@/testing/render';
import { MyStatus } from './MyStatus';
import { pointerOffset } from './RewardsFloat';
import { StatusAndTiers, timelineOf } from './StatusAndTiers';
import { TiersBenefitsList } from './TiersBenefitsList';
import { getPlanePosition } from './TrackerAnimatedPlane';

const tiers = tiersContent('en', (page) => `https://pages.example.com/${page}`);
const list = new TiersBenefitsList(tiers);

test('the levels to compare begin below silver and leave the top one out', () => {
  expect(list.getCarruselBenefits().map(({ points, tier }) => [tier, points])).toEqual([
    ['CLASSIC', 29_000],
    ['SILVER', 30_000],
    ['GOLD', 50_000],
    ['PLATINUM', 80_000],
    ['TITANIUM', 100_000],
  ]);
  // The lowest level stands 1,000 under silver, 29,000 against 30,000. With silver at 500 the same
  // step would end at -500, so the expected 0 shows that it is floored.
  const cheap = new TiersBenefitsList({ ...tiers, silver: tiers.silver && { ...tiers.silver, points: 500 } });
  expect(cheap.getCarruselBenefits()[0]?.points).toBe(0);
});

test('a level shows its own benefits with a way to use them, then what the next one adds', () => {
  const shown = (tier: string) =>
    list.getTierBenefitsForCarousel(tier).map(({ isFromCurrentTier, title }) => [isFromCurrentTier, title]);
  expect(shown('SILVER')).toEqual([
    [true, '5 points per dollar'],
    [true, 'Priority boarding'],
    [true, 'Your bag comes out first'],
    [false, 'Free checked bag'],
    [false, 'Choose your seat for free'],
  ]);
  // These two have no next level to announce, although one stands above TITANIUM, so no row may
  // come from another tier.
  for (const highest of ['TITANIUM', 'PALADIN HALCON'])
    expect(shown(highest).every(([isOwn]) => isOwn)).toBe(true);
  // A tier that the list does not find gives an empty list here, unlike
  // `useTierBenefitsViewModel`, which falls back to the lowest.
  expect(shown('ELITE')).toEqual([]);
});

test('each spelling of the top tier counts in its own place', () => {
  // `getBenefits` looks up the key with an underscore, while `getFullBenefits` marks the active
  // row by the name with a space. The spaced name passed to the first gives an empty list and no
  // error.
  expect(list.getBenefits('PALADIN_HALCON')).not.toEqual([]);
  expect(list.getBenefits('PALADIN HALCON')).toEqual([]);
  expect(list.getFullBenefits('PALADIN HALCON').filter(({ isActive }) => isActive)).toMatchObject([
    { tierSpanish: 'PALADIN HALCON', points: 250_000, flights: 100 },
  ]);
});

// GOLD has reached three: CLASSIC, SILVER and itself. The sixth level appears only for its holder,
// and without a tier nothing is reached.
test.each([
  ['GOLD', 5, 3],
  ['PALADIN HALCON', 6, 6],
  [undefined, 5, 0],
])('the timeline of %s has %i levels, of which %i are reached', (tier, levels, reached) => {
  const timeline = timelineOf(list.getFullBenefits(tier));
  expect([timeline.length, timeline.filter(({ isReached }) => isReached).length]).toEqual([levels, reached]);
});

test('the aeroplane flies from the left end over the top to the right one', () => {
  // The path is symmetrical about -18: if the end is at r, the start is at -r - 36, and halfway
  // between them is -18, where the top is expected.
  const [start, top, end] = [0, 50, 100].map(getPlanePosition);
  expect(start?.right).toBeCloseTo(-(end?.right ?? 0) - 36, 0);
  expect(top?.right).toBeCloseTo(-18, 0);
  expect(start?.bottom).toBe(-18);
});

// At 50 there is no offset at all, hence the separate assertion: `toBeCloseTo` compares numbers
// only.
test.each([
  [0, 4.65],
  [5, 13.25],
  [50, undefined],
  [100, 53.49],
])('at %i %% the pointer of the label stands at %d', (percentage, offset) =>
  offset === undefined
    ? expect(pointerOffset(percentage)).toBeUndefined()
    : expect(pointerOffset(percentage)).toBeCloseTo(offset, 2),
);

// One member on the way up, one who has to keep the level, and one with nothing ahead, whose
// detail is a bare figure and no remainder.
test.each([
  [MEMBERS.G.accountNumber, 'On your way to Platinum', '38,000 points or 32 flights to go'],
  [MEMBERS.T.accountNumber, 'Keep your Titanium level', '36,000 points or 30 flights to go'],
  [MEMBERS.H.accountNumber, 'You’re at our highest level', '250,000'],
])('the status of %s', async (account, title, detail) => {
  await logIn(account);
  renderScreen(<MyStatus />);
  // Only the heading is waited for; the detail is rendered along with it and can be read at once.
  expect(await screen.findByRole('heading', { name: title })).toBeTruthy();
  expect(screen.getByText(detail)).toBeTruthy();
});

test('a second press does not open the benefits twice', async () => {
  await logIn(LUIS);
  const { navigation } = renderScreen(<MyStatus />);
  const benefits = await screen.findByText('My benefits');
  fireEvent.press(benefits);
  fireEvent.press(benefits);
  // The two presses follow each other without a wait, so a handler that simply navigated each time
  // could leave two such routes.
  expect(navigation.getRootState()?.routes.filter(({ name }) => name === 'Modal')).toHaveLength(1);
});

test('levels that did not come can be asked for again', async () => {
  // Queued before the login so that the first request for the levels meets it. The press on the
  // button then sends another, which has to succeed for the text to appear.
  backend.next('fetchTiersCMS', { status: 500 });
  await logIn(LUIS);
  renderScreen(<StatusAndTiers />);
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('50,000 points or 30 flights')).toBeTruthy();
});
