/*
 * Checks that both buttons can be found by role and spoken name, and that a press reaches the
 * caller only when they may act. The cases render real components inside the dark theme and query
 * them as a screen reader would.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { AppButton } from './AppButton';
import ButtonInitial from './ButtonInitial';

const show = (element: ReactElement) => render(<ThemeScope name="dark">{element}</ThemeScope>);

const icon = <View testID="icon" />;

// Each row holds the words for the test title, a builder that takes the press handler, and the
// number of calls one press must cause.
test.each<[string, (onPress: () => void) => ReactElement, number]>([
  ['at rest', (onPress) => <AppButton copyID="TH_ERROR_REFRESH" onPress={onPress} />, 1],
  ['disabled', (onPress) => <AppButton copyID="TH_ERROR_REFRESH" onPress={onPress} isDisabled />, 0],
  ['loading', (onPress) => <AppButton copyID="TH_ERROR_REFRESH" onPress={onPress} isLoading />, 0],
  [
    'with an icon only',
    (onPress) => <AppButton copyID="TH_ERROR_REFRESH" onPress={onPress} onlyIcon={icon} />,
    1,
  ],
  [
    'with an icon only, loading',
    (onPress) => <AppButton copyID="TH_ERROR_REFRESH" onPress={onPress} onlyIcon={icon} isLoading />,
    0,
  ],
  ['plain', (onPress) => <ButtonInitial copyID="TH_ERROR_REFRESH" onPress={onPress} />, 1],
  [
    'plain, with its loader',
    (onPress) => <ButtonInitial copyID="TH_ERROR_REFRESH" onPress={onPress} loader />,
    0,
  ],
])('a button %s has a name and reports its presses', (_, button, presses) => {
  const onPress = jest.fn();
  show(button(onPress));
  // The lookup throws when the name is absent, so it also proves that a button whose label has
  // given way to an icon or loader is still read out.
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

test('an icon-only button draws neither label nor bar', () => {
  show(<AppButton copyID="TH_ERROR_REFRESH" onlyIcon={icon} isLoading />);
  expect(screen.queryByText('Try again')).toBeNull();
  expect(screen.getByTestId('icon')).toBeTruthy();
});

// The two rows take the two render branches, which order their test ids differently but both end
// with `idTest`.
test.each([[undefined], [icon]])('a button is found by its `idTest`', (onlyIcon) => {
  show(<AppButton copyID="TH_ERROR_REFRESH" idTest="retry" onlyIcon={onlyIcon} />);
  expect(screen.getByTestId('retry')).toBe(screen.getByRole('button'));
});
