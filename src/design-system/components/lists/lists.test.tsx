/*
 * Tests the list rows and the seat item under the dark theme. The seat's colours are read from its
 * controller hook without drawing anything, while the missing seat and the row's controls are
 * checked on rendered components, found by the text or role a user would meet.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { asIs } from '@/core/copy/translate';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { DarkTheme } from '@/design-system/theme/themes';
import { GeneralListItem } from './GeneralListItem';
import { SeatNumberItem } from './SeatNumberItem';
import { useSeatNumberItemController } from './useSeatNumberItemController';

const wrapper = ({ children }: PropsWithChildren) => <ThemeScope name="dark">{children}</ThemeScope>;

/**
 * Taken from the same theme that `wrapper` provides, so the expected colours follow a change of
 * the theme.
 */
const { CTAs, Elements, Seats } = DarkTheme.colors;

// `toString` is a name that plain objects inherit, so a bare lookup could find a function where no
// section exists. The last case shows that being disabled outweighs a given background.
test.each([
  ['its section', { sectionCode: 'PREFERRED' }, Seats.Classic, Seats.Classic, 'TextInverse'],
  ['the orange section', { sectionCode: 'SUMMIT_LIGHT' }, '#E05F0A', '#E05F0A', 'TextReversed'],
  ['a colour of its own', { sectionCode: 'COACH', background: 'red' }, 'red', 'red', 'TextInverse'],
  ['no fill', { sectionCode: 'COACH', background: '' }, '', Elements.BoarderForm, 'TextPrimary'],
  ['an unknown section', { sectionCode: 'toString' }, 'transparent', Elements.BoarderForm, 'TextPrimary'],
  ['nothing, disabled', { background: 'red', isDisabled: true }, '', CTAs.CTADisable, 'CTADisable'],
])('colours a seat by %s', (_, look, backgroundColor, borderColor, textColor) => {
  const { result } = renderHook(() => useSeatNumberItemController(look), { wrapper });
  expect(result.current).toMatchObject({ backgroundColor, borderColor, textColor });
});

test('shows a missing seat as whatever is not known', () => {
  render(<SeatNumberItem seatNumber="NA" />, { wrapper });
  expect(screen.getByText('–')).toBeOnTheScreen();
});

// One mock serves all three renders, so its calls add up from step to step.
test('a row reports the new state of its check box, or the own value of its radio', () => {
  const change = jest.fn();
  const row = { title: asIs('Duration'), onChangeActionLeft: change };
  const { rerender } = render(<GeneralListItem typeLeftComponent="Checkbox" value {...row} />, { wrapper });
  fireEvent.press(screen.getByRole('checkbox', { name: 'Duration', checked: true }));
  expect(change).toHaveBeenLastCalledWith(false);

  // The group's value "price" differs from the row's own "time", so the radio is unchecked, and a
  // press sends "time" rather than a boolean.
  rerender(<GeneralListItem typeLeftComponent="Radio" value="price" staticValue="time" {...row} />);
  fireEvent.press(screen.getByRole('radio', { name: 'Duration', checked: false }));
  expect(change).toHaveBeenLastCalledWith('time');

  rerender(<GeneralListItem typeLeftComponent="Radio" value="time" staticValue="time" {...row} disabled />);
  fireEvent.press(screen.getByRole('radio', { checked: true, disabled: true }));
  // Still the two calls from before: the disabled row stays checked but reports nothing.
  expect(change).toHaveBeenCalledTimes(2);
});
