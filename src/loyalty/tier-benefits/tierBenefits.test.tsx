/*
 * Checks the benefits screen and its hub sections, from pure functions up to navigation. The
 * tables at the top call `tierRows` and `toThousandsIfNecessary` directly; the other tests log a
 * member in, render against the test backend and read the screen, the current route or the
 * recorded events. Logging in comes before rendering, and a prepared failure before both.
 */
import { MEMBERS } from '@backend/fixtures/members';
import { tiersContent } from '@backend/loyalty/tiersContent';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { vendorLog } from '@/platform/vendorLog';
import { backend } from '@/testing/backend';
import { LUIS, logIn } from '@/testing/member';
import { renderScreen } from '@/testing/render';
import { recordedAs } from '@/testing/vendors';
import { TiersBenefitsList } from '../status/TiersBenefitsList';
import { CompareLevelsContainer } from './CompareLevelsContainer';
import { tierRows } from './ListBenefits';
import { TierBenefits } from './TierBenefits';
import { TierBenefitsContainer, toThousandsIfNecessary } from './TierBenefitsContainer';

// The last column is each level's threshold less 42,000 points, and never below 0: 38,000 for
// Platinum means a threshold of 80,000. Rows start at the member's own level. The names looked up
// are English, so the Spanish "ORO" finds no rows, just as a missing tier does.
test.each([
  ['CLASSIC', 'CLASSIC SILVER GOLD PLATINUM TITANIUM', [0, 0, 8000, 38_000, 58_000]],
  ['TITANIUM', 'TITANIUM', [58_000]],
  ['PALADIN HALCON', 'PALADIN HALCON', [208_000]],
  ['ORO', '', []],
  [undefined, '', []],
])('a member of level %s sees %s', (tier, shown, remaining) => {
  const rows = tierRows(new TiersBenefitsList(tiersContent('en', String)), tier, 42_000);
  expect(rows.map((row) => row.tier).join(' ')).toBe(shown);
  expect(rows.map(({ remainingPoints }) => remainingPoints)).toEqual(remaining);
});

// The cases lie around the switch at 1000, where the suffix begins and rounding gives way to
// cutting.
test.each([
  [-5, '0'],
  [999.94, '999.9'],
  [999.96, '1000'],
  [1000, '1K'],
  [1099, '1K'],
  [1550, '1.5K'],
  [25_000, '25K'],
])('%d points in short are %s', (points, text) => {
  expect(toThousandsIfNecessary(points, 'K')).toBe(text);
});

const press = async (name: string | RegExp) => {
  // Rejects when no button appears, so a missing button fails the test; of several matches the
  // first is pressed.
  const [first] = await screen.findAllByRole('button', { name });
  if (first) fireEvent.press(first);
};

test('the own level and the next are open, and opening another is counted', async () => {
  await logIn(LUIS);
  renderScreen(<TierBenefits />);
  expect(await screen.findByText('On your way to Platinum')).toBeTruthy();
  const rows = await screen.findAllByRole('button', { name: / benefits/ });
  // The open state may arrive under either of two props, depending on how the button passes it on.
  expect(rows.map(({ props }) => props['aria-expanded'] ?? props.accessibilityState?.expanded)).toEqual([
    true,
    true,
    false,
  ]);
  expect(screen.getByText('38,000 qualifying points to go')).toBeTruthy();

  await press(/Titanium benefits/);
  // Only the last two events are compared, since the view may have been counted earlier with
  // another tier. Events carry the Spanish tier, unlike the names on screen.
  expect(recordedAs('countEvent').slice(-2)).toMatchObject([
    { eventName: 'ViewListBenefits', tier: 'ORO' },
    { eventName: 'ListBenefits', tier: 'TITANIO' },
  ]);
});

test('a free bag leads to the choice of a trip, and a page is reported once', async () => {
  await logIn(LUIS);
  const { navigation } = renderScreen(<TierBenefits />, { screens: { WebView: () => null } });
  await press('How it works');
  expect(navigation.getCurrentRoute()?.name).toBe('WebView');
  await waitFor(() => expect(vendorLog.of('analytics', 'logEvent')).toHaveLength(1));
  expect(vendorLog.of('analytics', 'logEvent')[0]?.args).toMatchObject([
    'outbound_click',
    { sub_funnel_name: 'Benefits Tiers', zqr_tier: 'Gold', market_od: 'NA', outbound: 'true' },
  ]);

  // The second button is on the benefits screen, so the web page has to be left first.
  navigation.goBack();
  await press('Use it on a trip');
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    screen: 'REDEMPTIONS_STACK',
    params: { screen: 'TRIPS_FOUND', params: { redemptionBenefit: 'BAG' } },
  });
});

test('benefits that did not come can be asked for again', async () => {
  // Must be set before the screen asks for its content. It fails one request, so the retry below
  // succeeds.
  backend.next('fetchTiersCMS', { status: 500 });
  await logIn(LUIS);
  renderScreen(<TierBenefits />);
  expect(await screen.findByText('We couldn’t load the benefits')).toBeTruthy();
  await press('Try again');
  expect(await screen.findByText('Gold benefits')).toBeTruthy();
});

test('the hub shows what the level gives and opens the comparison on it', async () => {
  await logIn(LUIS);
  const { navigation } = renderScreen(
    <>
      <TierBenefitsContainer />
      <CompareLevelsContainer />
    </>,
    { screens: { TierBenefits: () => null } },
  );
  // The suffix comes from the translated copy, hence a small k here and a capital one in the table
  // above.
  await waitFor(() => expect(screen.getAllByText('With Platinum · 42k of 80k points')).toHaveLength(2));
  expect(screen.getByLabelText('Free upgrades: included')).toBeTruthy();
  expect(screen.getByText('Your level')).toBeTruthy();
  await press('See all');
  expect(navigation.getCurrentRoute()?.name).toBe('TierBenefits');
});

test('whoever holds the top level has nothing to compare', async () => {
  await logIn(MEMBERS.H.accountNumber);
  renderScreen(
    <>
      <TierBenefitsContainer />
      <CompareLevelsContainer />
    </>,
  );
  expect(await screen.findByText('Paladín Halcón benefits')).toBeTruthy();
  // Checked only after the benefits have appeared; earlier, the text could be missing merely
  // because nothing had loaded.
  expect(screen.queryByText('Compare the levels')).toBeNull();
});
