/*
 * Checks the date pickers from the stored text to the reported value. The first table calls the
 * formatter alone; the other tests render the field or the month picker and press through them as
 * a user would.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FormProvider, useForm } from 'react-hook-form';
import { pickDate } from '@/testing/dates';
import { renderScreen } from '@/testing/render';
import type { DateInputProps } from './DateInput';
import { DateInput } from './DateInput';
import { dateText } from './dateText';
import { MonthYearPicker } from './MonthYearPicker';

// An empty value comes back as it is. The 23:30 UTC rows must keep the 4th whatever the device's
// time zone, and 04/03/2027 is read day first, as 4 March, even in English.
test.each([
  ['', 'en', {}, ''],
  ['2027-03-04T23:30:00.000Z', 'es', {}, '04-03-2027'],
  ['2027-03-04T23:30:00.000Z', 'en', {}, '2027-03-04'],
  ['2027/03/04', 'es', {}, '04-03-2027'],
  ['04/03/2027', 'en', {}, '2027-03-04'],
  ['04/03/2027', 'en', { typeFormat: 'slash' }, '03/04/2027'],
  ['2027-03-04', 'es', { typeFormat: 'slash' }, '04/03/2027'],
  ['2027-03-04', 'es', { formatValue: 'D MMMM' }, '4 marzo'],
  ['03-2027', 'es', { monthYear: true }, '03-2027'],
  ['03-2027', 'en', { monthYear: true }, '2027-03'],
])('%s shows in %s with %j as "%s"', (value, language, look, shown) => {
  expect(dateText(value, language, look)).toBe(shown);
});

/**
 * The field finds its form through context, so it needs a provider around it.
 */
function Form({ value = '', ...props }: Partial<DateInputProps> & { value?: string }) {
  const form = useForm({ defaultValues: { day: value } });
  return (
    <FormProvider {...form}>
      <DateInput name="day" label="Day" {...props} />
    </FormProvider>
  );
}

// The pattern and the ISO switch change only what is reported; the field shows 1958-03-14 in each
// case.
test.each([
  [{}, '14/03/1958'],
  [{ format: 'YYYY-MM-DD', value: '1990-01-31' }, '1958-03-14'],
  [{ returnISO: true }, '1958-03-14T12:00:00.000Z'],
])('a day long ago is picked by year, month and day, with %j', async (props, reported) => {
  // The handler replaces the field's own write, so the mock must pass the value on or the field
  // would keep its old text.
  const handleOnChange = jest.fn((_name, onChange, value) => onChange(value));
  await renderScreen(<Form subtractYears={18} handleOnChange={handleOnChange} {...props} />);
  await pickDate('Day', '1958-03-14');
  expect(handleOnChange.mock.calls).toEqual([['day', expect.any(Function), reported]]);
  expect(screen.getByDisplayValue('1958-03-14')).toBeTruthy();
});

test('only days within the limits are offered, and cancelling keeps the value', async () => {
  await renderScreen(<Form value="04/03/2027" minimumDate="2027-03-03" maximumDate="2027-03-07" />);
  fireEvent.press(screen.getByRole('button', { name: 'Day' }));
  // Both limits count: 3 to 7 March makes five days. The rest of the month is drawn but disabled.
  await waitFor(() => expect(screen.getAllByRole('radio', { disabled: false })).toHaveLength(5));
  // No day of April lies in the range, so there is no month to step to.
  expect(screen.getByRole('button', { name: 'Next month' })).toBeDisabled();
  fireEvent.press(screen.getByText('Cancel'));
  expect(screen.getByDisplayValue('2027-03-04')).toBeTruthy();
});

test('the month picker answers with a month only when one is accepted', async () => {
  const [onValueChange, onClose] = [jest.fn(), jest.fn()];
  // No locale is given, so the buttons are in Spanish, and the months show as two digits.
  await renderScreen(<MonthYearPicker show date="2027-03-31" {...{ onValueChange, onClose }} />);
  fireEvent.press(await screen.findByText('Cancelar'));
  // Cancelling closes without a value. The mock leaves `show` set, so the same sheet serves the
  // next presses.
  expect([onValueChange.mock.calls.length, onClose.mock.calls.length]).toEqual([0, 1]);

  fireEvent.press(screen.getByText('02'));
  fireEvent.press(screen.getByText('Aceptar'));
  // February has no 31st, so the day falls back to the 28th; month 1 is February.
  expect(onValueChange).toHaveBeenCalledWith(new Date(2027, 1, 28, 12));
  // One close for the cancel, one for the accepted month.
  expect(onClose).toHaveBeenCalledTimes(2);
});
