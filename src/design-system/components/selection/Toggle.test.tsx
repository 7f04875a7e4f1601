/*
 * Checks that a press on a toggle changes its form field, and that a disabled toggle leaves the
 * field alone.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { FormProvider, useForm } from 'react-hook-form';
import { asIs } from '@/core/copy/translate';
import { renderScreen } from '@/testing/render';
import { Toggle } from './Toggle';

/**
 * Both toggles are bound to `news` and so show one value: had the press on Locked got through,
 * neither would still be checked.
 */
function Form() {
  return (
    <FormProvider {...useForm({ defaultValues: { news: true } })}>
      <Toggle name="news" copyID={asIs('Free')} />
      <Toggle name="news" copyID={asIs('Locked')} isDisabled />
    </FormProvider>
  );
}

test('a press flips the field of the form, unless the switch is disabled', () => {
  renderScreen(<Form />);
  fireEvent.press(screen.getByRole('switch', { name: 'Locked' }));
  expect(screen.getAllByRole('switch', { checked: true })).toHaveLength(2);
  fireEvent.press(screen.getByRole('switch', { name: 'Free' }));
  expect(screen.getAllByRole('switch', { checked: false })).toHaveLength(2);
});
