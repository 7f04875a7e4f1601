/*
 * Checks the older buttons in two ways: the colour rules directly through `TextColor`, and a
 * rendered `Button` for its presses and its default look. Chosen cases pin exact label colours,
 * and a sweep over the tables then guards what they leave out.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { Button } from './Button';
import { ButtonColor, ButtonType } from './buttonTypes';
import { Colors, PrimaryBackgroundColors, SecondaryBackgroundColors } from './colors';
import { TextColor } from './labelColor';

const { blue, darkBlue, pink, turquoise, white } = Colors;

// Each state lists disabled, dark theme, pressed, colour and type, in that order. Secondary blue
// in the light theme reaches the fallback: label and background are both 'white' in the tables, so
// the label takes blue itself. Primary dark blue meets its own fill too, and turns white.
test.each<[string, Parameters<typeof TextColor>, string]>([
  ['disabled', [true, true, false, 'blue', 'primary'], white],
  ['primary pink', [false, true, false, 'pink', 'primary'], white],
  ['primary blurred, pressed', [false, true, true, 'blurred', 'primary'], darkBlue],
  ['secondary turquoise, dark theme', [false, true, false, 'turquoise', 'secondary'], turquoise],
  ['secondary white, light theme', [false, false, false, 'white', 'secondary'], darkBlue],
  ['secondary blue, light theme', [false, false, false, 'blue', 'secondary'], blue],
  ['secondary pink, light theme', [false, false, false, 'pink', 'secondary'], pink],
  ['primary dark blue', [false, false, false, 'darkBlue', 'primary'], white],
  ['secondary blurred, dark theme', [false, true, false, 'blurred', 'secondary'], white],
])('the label of a button that is %s', (_, state, color) => {
  expect(TextColor(...state)).toBe(color);
});

// Covers 6 colours, 2 types, 2 themes and 2 pressed states, 48 combinations in all, so a new
// colour is checked without a new case.
test('no label has the colour of its background', () => {
  for (const color of Object.values(ButtonColor)) {
    for (const type of Object.values(ButtonType)) {
      const fill = (type === 'primary' ? PrimaryBackgroundColors : SecondaryBackgroundColors)[color];
      for (const isDark of [true, false]) {
        for (const isPressed of [true, false]) {
          expect(TextColor(false, isDark, isPressed, color, type)).not.toBe(Colors[fill]);
        }
      }
    }
  }
});

// Both buttons share one mock, so a single call shows that the disabled one added none.
test('a button reports its press, and none while it is disabled', () => {
  const onPress = jest.fn();
  render(
    <ThemeScope name="dark">
      <Button copyID="GENERAL_CLOSE" onPress={onPress} />
      <Button copyID="GENERAL_CANCEL" onPress={onPress} disabled />
    </ThemeScope>,
  );
  fireEvent.press(screen.getByText('Close'));
  fireEvent.press(screen.getByText('Cancel'));
  expect(onPress).toHaveBeenCalledTimes(1);
  // No look is passed, so these values follow from `DefaultProps`: pink, primary, bordered and of
  // normal size.
  expect(screen.getByRole('button', { name: 'Close' })).toHaveStyle({
    backgroundColor: pink,
    borderColor: pink,
    minHeight: 56,
  });
});
