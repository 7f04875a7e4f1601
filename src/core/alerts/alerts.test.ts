/*
 * Checks both kinds of alert at the point where they reach React Native's Alert, which is replaced
 * by a spy. Expected texts are the translated English ones, so a change of copy can break these
 * tests too.
 */
import { Alert } from 'react-native';
import { asIs } from '../copy/translate';
import { provideTransactionId } from '../requests/conventions';
import { showErrorAlertWithSessionId, showGenericAlert } from './alerts';

const alert = jest.spyOn(Alert, 'alert').mockImplementation();

// The calls are cleared and the id is set anew for each test, since one of them replaces the
// provider halfway.
beforeEach(() => {
  alert.mockClear();
  provideTransactionId(() => 'ab12cd34-0000-4000-8000-000000000000');
});

it('offers to try again, with the id that support asks for', () => {
  const retryFunction = jest.fn();
  showErrorAlertWithSessionId({
    title: 'GENERAL_ALERT_ERROROCCURRED',
    message: asIs('No fares.'),
    retryFunction,
  });
  // The message ends in the first eight characters of the id, in capitals.
  const [title, message, buttons] = alert.mock.calls[0] ?? [];
  expect([title, message]).toEqual(['Something went wrong', 'No fares. \n\n ID: AB12CD34']);
  expect(buttons?.map(({ text, style }) => [text, style])).toEqual([
    ['Cancel', 'destructive'],
    ['Try again', undefined],
  ]);
  // The second button is the one that retries; the first cancels.
  buttons?.[1]?.onPress?.();
  expect(retryFunction).toHaveBeenCalledTimes(1);
});

it('shows the buttons and the id that it is asked for', () => {
  const shared = { title: asIs('Infant'), description: asIs('Check the date.'), confirmText: 'OK' };
  showGenericAlert({ ...shared, hasSessionId: false });
  showGenericAlert({ ...shared, cancelText: 'Back' });
  provideTransactionId(() => '');
  showGenericAlert(shared);
  expect(alert.mock.calls.map(([, message, buttons]) => [message, buttons?.map(({ text }) => text)])).toEqual(
    [
      ['Check the date.', ['OK']],
      ['Check the date. \n\n ID: AB12CD34', ['Back', 'OK']],
      ['Check the date.', ['OK']],
    ],
  );
});
