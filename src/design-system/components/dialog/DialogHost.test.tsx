/*
 * Shows two dialogs in a row, the first with a message that cannot be rendered, and follows the
 * host from the crash to the second.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { showDialog } from '@/platform/dialog';
import { renderScreen } from '@/testing/render';
import { DialogHost } from './DialogHost';

// Only a browser's dialogs are drawn by the app.
jest.mock('@/platform/dialog', () => jest.requireActual('@/platform/dialog.web'));
jest.mock('@/platform/holdFocus', () => ({ holdFocus: () => undefined }));

test('a dialog that cannot be drawn is told in plain words, answers nothing, and makes way for the next', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const remove = jest.fn();
  renderScreen(<DialogHost />);
  act(() => {
    showDialog({
      title: 'Trip',
      message: { text: 'Remove it?' } as never,
      buttons: [{ text: 'Remove', onPress: remove }],
    });
    // The same title gives the error boundary the same key, so it is not mounted anew:
    // `resetError` has to clear the crash before this one can be drawn.
    showDialog({ title: 'Trip', message: 'Your gate has changed' });
  });
  expect(screen.getByText('Something went wrong on our side')).toBeTruthy();
  // `getByRole` throws on more than one match, so this also shows that Remove is gone.
  fireEvent.press(screen.getByRole('button'));
  expect(screen.getByText('Your gate has changed')).toBeTruthy();
  expect(remove).not.toHaveBeenCalled();
});
