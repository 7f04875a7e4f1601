/*
 * Tests the selection controls mostly through what a screen reader would find, and the marker
 * colours and pill separators as plain functions with tables of cases. `show` wraps an element in
 * the dark theme, a sheet host and a form. `Form` leaves its methods in the shared `form`, so a
 * test can read values or start validation from outside, but only after it has called `show`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { FormProvider, useForm } from 'react-hook-form';
import { Text } from 'react-native';
import { asIs } from '@/core/copy/translate';
import { checkBoxValidation } from '@/core/validation/accountRules';
import { formResolver } from '@/core/validation/fieldRule';
import { SheetModalHost } from '@/design-system/components/sheets/SheetModalHost';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { DarkTheme } from '@/design-system/theme/themes';
import { AppToggle } from './AppToggle';
import { CheckBoxComponent } from './CheckBoxComponent';
import { Checkbox } from './Checkbox';
import { Dropdown } from './Dropdown';
import { markerColors } from './marker.styles';
import { SegmentPillToggles } from './SegmentPillToggles';
import { shouldShowSeparator } from './useSegmentPillTogglesController';

/**
 * Assigned anew on each render of `Form`; until a test calls `show`, it still holds the form of an
 * earlier one.
 */
let form: UseFormReturn;

/**
 * Only `terms` is given a rule, which is why the tests of errors use that name and the others are
 * free to pick their own.
 */
function Form({ values, children }: { values?: FieldValues; children: ReactElement }) {
  const resolver = formResolver<FieldValues>({ terms: checkBoxValidation });
  form = useForm({ defaultValues: values, resolver });
  return <FormProvider {...form}>{children}</FormProvider>;
}

/**
 * The sheet host is there for the pick list, which opens as a sheet.
 */
const show = (element: ReactElement, values?: FieldValues) =>
  render(
    <ThemeScope name="dark">
      <SheetModalHost>
        <Form values={values}>{element}</Form>
      </SheetModalHost>
    </ThemeScope>,
  );

test('a check box writes the form first and then tells its caller', () => {
  // Reads the field at the very moment of the call, so its result shows whether the form was
  // written before the caller was told.
  const tell = jest.fn(() => form.getValues('save'));
  show(<Checkbox name="save" label="Save" handleOnPress={tell} />);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Save' }));
  // One call with true, and true already in the form: an unset box starts as false, and the press
  // flips it.
  expect([tell.mock.calls, tell.mock.results[0]?.value]).toEqual([[[true]], true]);
});

test('a disabled check box keeps its value, while the bare one leaves that to its holder', () => {
  const tell = jest.fn();
  show(
    <>
      <Checkbox name="save" label="Save" disabled handleOnPress={tell} />
      <CheckBoxComponent isDisabled onPress={tell}>
        <Text>Bare</Text>
      </CheckBoxComponent>
    </>,
    { save: true },
  );
  fireEvent.press(screen.getByRole('checkbox', { name: 'Save' }));
  // The field still holds the true it began with, and nobody was told.
  expect([form.getValues('save'), tell.mock.calls.length]).toEqual([true, 0]);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Bare' }));
  // Both boxes share `tell`, so the single call comes from the bare one, which passes the press on
  // although it is disabled.
  expect(tell).toHaveBeenCalledTimes(1);
});

// The pair says which words appear after validation: first the message of the rule, then those of
// the caller.
test.each([
  ['its rule', {}, [true, false]],
  ['what the caller says instead', { customError: <Text>Please agree</Text> }, [false, true]],
  ['nothing where it is not wanted', { showErrorMessageIfError: false }, [false, false]],
])('a check box in error shows %s', async (_, props, expected) => {
  show(<Checkbox name="terms" label="Terms" {...props} />);
  const isShown = (words: string) => screen.queryByText(words) !== null;
  // Before validation the field isn't invalid, so even the caller's own words have to stay away.
  expect(isShown('Please agree')).toBe(false);
  // Validation is asynchronous; awaiting it within `act` lets the error reach the screen before
  // the check.
  await act(async () => {
    await form.trigger();
  });
  expect([isShown('Check the box to continue'), isShown('Please agree')]).toEqual(expected);
});

/**
 * Renamed because `Text` is already the component from React Native.
 */
const { CTAs, Helpers, Text: TextColors } = DarkTheme.colors;

// Each row gives a state, then the fill, border and opacity expected of it. The fourth has an
// error too, yet keeps the check's colours at 0.3, since being disabled with a variant wins. The
// last is disabled without a variant and so isn't faded.
test.each([
  [{ isChecked: true }, CTAs.CTAFilled, CTAs.CTAFilled, 1],
  [{ isChecked: false }, 'transparent', TextColors.TextSeconday, 1],
  [{ isChecked: true, hasError: true }, 'transparent', Helpers.Alert, 1],
  [
    { isChecked: true, hasError: true, isDisabled: true, variant: 'blue' },
    CTAs.CTAFilled,
    CTAs.CTAFilled,
    0.3,
  ],
  [{ isChecked: false, isDisabled: true, variant: 'blue' }, 'transparent', TextColors.TextSeconday, 0.3],
  [{ isChecked: false, isDisabled: true }, 'transparent', TextColors.TextSeconday, 1],
])('colours the marker of %j', (state, fill, border, opacity) => {
  expect(markerColors(DarkTheme, state)).toEqual({ fill, border, opacity });
});

// Each row gives the number of pills, the active index and the indexes followed by a visible
// separator. Of four pills with the first active, 0 touches the active one and 3 ends the row,
// which leaves 1 and 2. An index of -1 means that none is active, and then no separator shows.
test.each([
  [4, 0, [1, 2]],
  [4, 1, []],
  [4, 3, [0, 1]],
  [3, 0, [1]],
  [3, -1, []],
  [2, 0, []],
])('parts %i pills with number %i active after %j', (count, active, expected) => {
  const indexes = Array.from({ length: count }, (_, index) => index);
  expect(indexes.filter((index) => shouldShowSeparator(count, index, active))).toEqual(expected);
});

test('pills flip one by one until new tabs come', () => {
  const tabs = [
    { pillText: 'Money', isActive: true },
    { pillText: 'Points', isActive: false },
  ];
  const active = () => screen.queryAllByRole('button', { selected: true }).length;
  const pills = (those: typeof tabs) => (
    <ThemeScope name="dark">
      <SegmentPillToggles tabs={those} />
    </ThemeScope>
  );
  const { rerender } = render(pills(tabs));
  fireEvent.press(screen.getByText('Points'));
  // Neither tab brings a `handlePress`, so the press on Points adds it to Money instead of
  // replacing it.
  expect(active()).toBe(2);
  // The copy holds the same pills; being a new array is enough to drop the flips and return to
  // Money alone.
  rerender(pills([...tabs]));
  expect(active()).toBe(1);
});

test('a switch asks for the opposite of its position, and is out of use while disabled', () => {
  const change = jest.fn();
  const toggle = { title: asIs('Same cabin'), value: true, handleChange: change };
  show(<AppToggle {...toggle} />);
  // Sends the event that the platform's switch would send, with the position asked for; `value`
  // stays true, as the caller holds it.
  fireEvent(screen.getByRole('switch', { name: 'Same cabin' }), 'valueChange', false);
  expect(change.mock.calls).toEqual([[false]]);
  screen.unmount();
  show(<AppToggle {...toggle} isDisabled />);
  expect(screen.getByRole('switch').props.disabled).toBe(true);
});

test('a pick list shows the label of its value and writes the value of the chosen item', async () => {
  const items = [
    { label: 'January', value: '01' },
    { label: 'February', value: '02' },
  ];
  // The form begins with `02`, so the field has to look up the item and show February rather than
  // the value.
  show(<Dropdown name="month" copyID={asIs('Month')} items={items} testID="month" />, { month: '02' });
  expect(screen.getByText('February')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('month'));
  // The options come up only once the sheet is open, hence the waiting query. The role is the one
  // that the native `optionAccess` gives.
  const january = await screen.findByRole('radio', { name: 'January' });
  // The choice may be the answer to a security question.
  expect(screen.getByText('January')).toHaveProp('fsClass', 'fs-mask');
  fireEvent.press(january);
  // The form takes the value of the item, not the label that was pressed.
  expect(form.getValues('month')).toBe('01');
});
