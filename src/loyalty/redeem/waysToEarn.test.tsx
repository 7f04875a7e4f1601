/*
 * Checks the sizing and wording rules for ways to earn points as plain functions, then the
 * carousel as a whole against a simulated backend. The tables aim at the limits where a rule
 * changes its result, and the last test goes from a failed request through a retry to another
 * screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { translate } from '@/core/copy/translate';
import { backend } from '@/testing/backend';
import { LUIS, logIn } from '@/testing/member';
import { renderScreen } from '@/testing/render';
import { WaysEarnCarousel } from './WaysEarnCarousel';
import { getActionableTextLlink, numberOfCards, scaleCarouselHeight, scaleEarnsHeight } from './waysToEarn';

// The pairs 750 and 751, and 1289 and 1290, stand on either side of the two limits.
test.each([
  [750, 1],
  [751, 2],
  [1200, 2],
  [1289, 2],
  [1290, 3],
])('in a window of %i pixels %i cards stand side by side', (pixels, count) =>
  expect(numberOfCards(pixels)).toBe(count),
);

// Two rows reach a cap: 700 at twice the size would be 1400 and stops at 750, and 280 at three
// times the size would be 840 and stops at 720.
test.each([
  ['three cards with links in large text', scaleCarouselHeight(390, 1, 3, true, 'high'), 700],
  ['the same on a narrow screen', scaleCarouselHeight(320, 1, 3, true, 'high'), 390],
  ['the same on a wide one', scaleCarouselHeight(700, 1, 3, true, 'high'), 200],
  ['the same at twice the size', scaleCarouselHeight(390, 2, 3, true, 'high'), 750],
  ['a card', scaleCarouselHeight(390, 1, 1), 180],
  ['a way to earn', scaleEarnsHeight(390), 280],
  ['one without a link', scaleEarnsHeight(390, true), 260],
  ['one at three times the size', scaleEarnsHeight(390, false, 3), 720],
])('%s: %i high', (_what, height, expected) => expect(height).toBe(expected));

test('each code has its words, and an unknown one promises nothing in particular', () => {
  // Every plain object inherits "constructor", so a lookup without an own-property test would find
  // a function there instead of the fallback.
  const codes = ['PURCHASE_POINTS', 'PURCHASE_POINTS_UP', '', 'constructor'];
  expect(codes.map((code) => translate(getActionableTextLlink(code)))).toEqual([
    'Buy points',
    'Buy points',
    'See more',
    'See more',
  ]);
});

test('ways to earn that did not come can be asked for again, and lead on', async () => {
  backend.next('fetchTiersCMS', { status: 500 });
  await logIn(LUIS);
  const { navigation } = renderScreen(<WaysEarnCarousel />, { screens: { PaymentMethod: () => null } });
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Add a card' }));
  expect(navigation.getCurrentRoute()?.name).toBe('PaymentMethod');
});
