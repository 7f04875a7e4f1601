/*
 * Checks how the box's own shown state and the parent's value take turns.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/render';
import { AppCheckBox } from './AppCheckBox';

test('a press shows the opposite of what the parent holds, and the parent has the last word', () => {
  const onCheckedChange = jest.fn();
  const box = (isChecked: boolean) => (
    <AppCheckBox label="Nonstop" initialChecked={isChecked} onCheckedChange={onCheckedChange} />
  );
  const { rerender } = renderScreen(box(false));
  // The parent keeps passing false, so both presses show true: each negates the given value, not
  // the shown one.
  fireEvent.press(screen.getByText('Nonstop'));
  fireEvent.press(screen.getByText('Nonstop'));
  screen.getByRole('checkbox', { checked: true });
  expect(onCheckedChange).toHaveBeenCalledTimes(2);

  rerender(box(true));
  rerender(box(false));
  screen.getByRole('checkbox', { checked: false });
});
