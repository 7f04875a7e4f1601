/*
 * Holds the dark and the light theme against each other and against fixed colours, then renders
 * the provider to see one theme arrive by context, by styled parts and in the store. The rendering
 * cases share the app's one store and nothing resets it, so a display choice lasts into the cases
 * after it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useContext } from 'react';
import { useColorScheme } from 'react-native';
import { Provider } from 'react-redux';
import styled from 'styled-components/native';
import { store } from '@/app/store/store';
import type { DisplaySettingsIndex } from '@/member/store/profileSlice';
import { setDisplaySettingsIndex } from '@/member/store/profileSlice';
import { GlobalThemeContext } from './GlobalThemeContext';
import { ThemeContextProvider } from './ThemeContextProvider';
import type { ColorGroup } from './themes';
import { DarkTheme, LightTheme } from './themes';

test('both themes answer to the same names, and texts take the colours of buttons, lines and tiers', () => {
  const names = ({ colors }: typeof DarkTheme) =>
    Object.entries(colors).flatMap(([group, tokens]) =>
      Object.keys(tokens).map((token) => `${group}.${token}`),
    );
  const missing = names(DarkTheme).filter((name) => !names(LightTheme).includes(name));
  expect(missing).toEqual(['HELPER_COLORS.GRAY_REWARDS', 'HELPER_COLORS.WHITE']);
  // 27 groups picked by mode and the 8 of `SharedColorGroups`; a new group changes the number.
  expect(Object.keys(DarkTheme.colors)).toHaveLength(35);

  for (const { colors } of [DarkTheme, LightTheme]) {
    // A name that two of the merged groups had in common would count once here. The comparison
    // below would not notice, as it merges them in the same order.
    expect(Object.keys(colors.Text)).toHaveLength(75);
    expect(colors.Text).toMatchObject({ ...colors.CTAs, ...colors.Lines, ...colors.Loyalty });
  }
});

/** As WCAG measures it: 4.5 is the least for a text. */
function contrast(...colours: [string, string]): number {
  const [high = 0, low = 0] = colours
    .map((colour) => {
      // Starts behind the `#` and takes two digits for each of red, green and blue: `#F2F2F0`
      // gives 242, 242 and 240, each then divided by 255.
      const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((start) => {
        const share = Number.parseInt(colour.slice(start, start + 2), 16) / 255;
        return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
      });
      return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
    })
    .sort((a, b) => b - a);
  // The lighter colour was sorted to the front, so the order of the arguments does not matter.
  // White on black gives 1.05 / 0.05 = 21, equal colours give 1.
  return (high + 0.05) / (low + 0.05);
}

test('a warning can be read on the screen and on its cards', () => {
  for (const { colors } of [DarkTheme, LightTheme])
    for (const ground of [colors.Background.Background0, colors.Background.Background1])
      expect(contrast(colors.TEXT_COLORS.URGENT, ground)).toBeGreaterThanOrEqual(4.5);
});

test.each<[ColorGroup, string, string, string]>([
  ['Background', 'Background0', '#020C41', '#f2f2f0'],
  ['Text', 'TextSeconday', '#81859e', '#676d8d'],
  ['TEXT_COLORS', 'PALADIN HALCON', '#AFACA5', '#282828'],
  ['OVERLAY', 'MAIN', '#000000BF', '#020C41E5'],
  ['REWARDS', 'GOLD', '#C9A377', '#C9A377'],
])('%s %s is %s in the dark and %s in the light', (group, token, dark, light) => {
  // Colours are compared as plain text, so capital and small letters count as different. An
  // unknown token reads as undefined and fails.
  const read = ({ colors }: typeof DarkTheme) => (colors[group] as Record<string, string>)[token];
  expect([read(DarkTheme), read(LightTheme)]).toEqual([dark, light]);
});

const Styled = styled.View`
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

/**
 * Shows the context's colour as the label and the styled theme's as the background, so that one
 * view tells whether both agree.
 */
function Reader() {
  const { currentTheme, currentThemeString } = useContext(GlobalThemeContext);
  return <Styled testID={currentThemeString} aria-label={currentTheme.colors.Background.Background0} />;
}

// The case without a choice has to stay first, while the store is untouched. Choices 2 and 3 are
// tried on a device of the opposite scheme, so following the device would fail them.
test.each<[DisplaySettingsIndex | undefined, 'dark' | 'light', 'dark' | 'light']>([
  [undefined, 'light', 'dark'],
  [1, 'light', 'light'],
  [1, 'dark', 'dark'],
  [2, 'light', 'dark'],
  [3, 'dark', 'light'],
])('the display choice %p on a %s device gives the %s theme everywhere', async (choice, scheme, name) => {
  // React Native's own test setup stands in for the device here.
  jest.mocked(useColorScheme).mockReturnValue(scheme);
  render(
    <Provider store={store}>
      <ThemeContextProvider>
        <Reader />
      </ThemeContextProvider>
    </Provider>,
  );
  await act(async () => {
    if (choice) store.dispatch(setDisplaySettingsIndex(choice));
  });

  const tree = name === 'dark' ? DarkTheme : LightTheme;
  const view = screen.getByTestId(name);
  expect(view.props['aria-label']).toBe(tree.colors.Background.Background0);
  expect(view.props.style.backgroundColor).toBe(tree.colors.Background.Background0);
  // The slice starts with `currentTheme` null, so even the first case, dark like the initial
  // state, passes only once the theme was written to the store.
  expect(store.getState().themeSchemaSlice).toEqual({
    currentTheme: tree,
    currentThemeString: name,
    isDarkTheme: name === 'dark',
    isSystemMode: choice === 1,
  });
});
