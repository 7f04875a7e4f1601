/*
 * Checks the tier spellings, tracker figures, themes and card details against fixed examples. Most
 * cases build a `ProfileTracker` or `DigitalCard` from a partial answer and compare what it
 * derives, so a changed spelling or token fails here before a screen shows it.
 */
import { DarkTheme, LightTheme } from '@/design-system/theme/themes';
import { DigitalCard } from '../card/DigitalCard';
import { addToHeld, ProfileTracker, profileTrackerTransform } from './ProfileTracker';
import { getThemeByCard, getThemeByTier } from './tierThemes';

// After the tier, the columns follow the order of the calls in the test body. BRONCE is a tier
// that the app does not know: it keeps its own name, but gets no English one, falls back on the
// programme's icon and has no background.
test.each([
  ['CLASICO', 'Clasico', 'Classic', 'classic', 'LoyaltyClassicTier', 'BackgroundClassic'],
  ['PLATA', 'Plata', 'Silver', 'silver', 'LoyaltySilverTier', 'BackgroundSilver'],
  ['ORO', 'Oro', 'Gold', 'gold', 'LoyaltyGoldTier', 'BackgroundGold'],
  ['PLATINO', 'Platino', 'Platinum', 'platinum', 'LoyaltyPlatinumTier', 'BackgroundPlatinum'],
  ['TITANIO', 'Titanio', 'Titanium', 'titanium', 'LoyaltyTitaniumTier', 'BackgroundTitaniumC2'],
  [
    'PALADIN HALCON',
    'Paladin halcon',
    'Paladin halcon',
    'paladinhalcon',
    'LoyaltyPaladinHalconIcon',
    'BackgroundPaladinC2',
  ],
  ['BRONCE', 'Bronce', '', '', 'LoyaltyZQRewardsIcon', undefined],
])('the tier %s in each of its spellings', (tier, ...spellings) => {
  const [card, tracker] = [new DigitalCard({ tier }), new ProfileTracker({ tier })];
  expect([
    card.getTier(),
    card.getTier('en'),
    tracker.getTierTypeCMS(),
    tracker.getIconTier('en'),
    card.getBackgroundColorTier(),
  ]).toEqual(spellings);
});

// The first row measures keeping GOLD and shows the 12,000 points to keep; the two highest tiers
// have no next tier and show the 250,000 earned.
test.each([
  [{ type_graph_points: 'KEEP', tier: 'ORO' }, 'ZQR_TRACKERS_KEEP_LEVEL', 'ZQR_TIER_GOLD', '12,000'],
  [{ tier: 'TITANIO' }, 'ZQR_TRACKER_TITANIO_MAINTAIN', null, '250,000'],
  [{ tier: 'PALADIN HALCON' }, 'ZQR_TRACKER_PAL_MAINTAIN', null, '250,000'],
])('the progress of %j', (answer, copy, nextTierCopy, points) => {
  // One set of figures serves all rows, so the tier and the graph type alone decide which number
  // is shown. The balance of -120 must come out as 0.
  const figures = { account_balance: -120, keep_qualifying_points: 12_000, qualifying_tier_points: 250_000 };
  const tracker = new ProfileTracker(profileTrackerTransform({ ...answer, ...figures }));
  expect([tracker.accountBalance, tracker.dataToGraph]).toMatchObject([0, { copy, nextTierCopy, points }]);
});

// Merging goes field by field while the tier is the same: only the balance moves, from 12,345 to
// 500. With a new tier the balance stays, but `missPointsGoUp` goes, since those 38,000 points
// were counted for ORO.
test('figures that an answer leaves out stay as they were, and those of another tier go', () => {
  const held = { tier: 'ORO', accountBalance: 12_345, qualifyingTierPoints: 42_000, missPointsGoUp: 38_000 };
  expect(addToHeld(held, { tier: 'ORO', accountBalance: 500 })).toEqual({ ...held, accountBalance: 500 });
  const risen = addToHeld(held, { tier: 'PLATINO' });
  expect(new ProfileTracker(risen)).toMatchObject({ accountBalance: 12_345, englishTier: 'PLATINUM' });
  expect(risen).not.toHaveProperty('missPointsGoUp');
  // A balance that was never told stays undefined instead of turning into 0; `hasBalance` in the
  // view model relies on that difference.
  expect(new ProfileTracker({ tier: 'ORO' }).accountBalance).toBeUndefined();
});

// `ownColors` compares with the spelling of `getTier()`, so 'Titanio' darkens the page while
// 'TITANIO', as the service writes it, leaves the theme as it is.
test('only the two highest tiers darken the dark theme, and only under their own spelling', () => {
  const page = (isDark: boolean, tier: string) =>
    getThemeByTier(isDark ? DarkTheme : LightTheme, isDark, tier).colors.MAIN_BACKGROUNDS;
  expect(page(true, 'Titanio')).toMatchObject({ PRIMARY: '#2d3246', CARD: '#393d52' });
  expect(page(true, 'Paladin halcon')).toMatchObject({ PRIMARY: '#282828', CARD: '#363535' });
  expect(page(true, 'TITANIO')).toEqual(DarkTheme.colors.MAIN_BACKGROUNDS);
  expect(page(false, 'Titanio')).toEqual(LightTheme.colors.MAIN_BACKGROUNDS);
  // Each key falls back by itself, so keys that name no colour give a theme equal to the one
  // passed in.
  expect(getThemeByCard(DarkTheme, 'Nothing', '', undefined)).toEqual(DarkTheme);
});

test('a card names its co-brands by issuer, and its last day whatever the zone', () => {
  const card = new DigitalCard({
    cobrands: 'ZQXPLT,OTHER,SEIFNT,ZQXGRN',
    validThrough: 'Thu Dec 31 00:00:00 JST 2026',
  });
  // Numbers run per issuer, so the last code becomes the second of the first issuer. OTHER is
  // skipped and uses up no number.
  expect(card.processCobrands()).toEqual({ Amex1: 'PLATINO', Santander1: 'INFINITE', Amex2: 'GREEN' });
  // Months count from 0, so 11 is December. The day is expected at local midnight, with the JST of
  // the text ignored.
  expect([card.getTypeToCobrand(), card.validThrough]).toEqual(['Amex', new Date(2026, 11, 31)]);
  // `Date` would roll February 31 over to March 3; such a day must give undefined, like text that
  // is no date.
  for (const validThrough of ['', 'soon', 'Tue Feb 31 00:00:00 CST 2026'])
    expect(new DigitalCard({ validThrough }).validThrough).toBeUndefined();
});
