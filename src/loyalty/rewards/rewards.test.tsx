/*
 * Checks the ink of the member's card in both themes, then walks through the programme from the
 * level to a reward whose action has no destination.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { DarkTheme, LightTheme } from '@/design-system/theme/themes';
import { backend } from '@/testing/backend';
import { LUIS, logIn } from '@/testing/member';
import { renderScreen } from '@/testing/render';
import { memberCardColors } from './MemberCard';
import { RewardsProgram } from './RewardsProgram';

test.each([
  ['GOLD', 'TextInverse', 'TextReversed'],
  ['CLASSIC', 'TextPrimary', 'TextReversed'],
  ['PALADIN HALCON', 'TextPrimary', 'TextReversed'],
] as const)('the card of %s has an ink that can be read on it', (englishTier, light, dark) => {
  // The fill is arbitrary: the ink depends on the level and the theme, not on the background
  // colour itself.
  const source = { colorBackgroundTier: '#123456', englishTier };
  expect(memberCardColors(LightTheme, false, source).color).toBe(LightTheme.colors.Text[light]);
  expect(memberCardColors(DarkTheme, true, source).color).toBe(DarkTheme.colors.Text[dark]);
});

test('the programme begins with the level; a reward that leads nowhere says so', async () => {
  const cards = [
    { title: 'A secret', points: 100, textButton: 'Open it', actionType: 'inapp', actionable: 'NOWHERE' },
  ];
  // Prepared before the login and the render, so that the first request for rewards already gets
  // this card.
  backend.next('fetchRedemptions', { body: [{ redemptions: {}, goals: [], cards }], times: 9 });
  await logIn(LUIS);
  renderScreen(<RewardsProgram />);
  expect(await screen.findByText('On your way to Platinum')).toBeTruthy();
  // The programme opens on the level, and rewards are mounted only after this switch.
  fireEvent.press(screen.getByText('Your rewards'));
  fireEvent.press(await screen.findByText('Open it'));
  expect(await screen.findByText(/couldn’t/)).toBeTruthy();
});
