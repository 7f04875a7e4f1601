/*
 * Runs the app against a test backend and checks where links lead: into an app that is already
 * open, through a failed look-up, and at the start of the app. Each step waits for words or an
 * element of the screen it expects before the next one begins.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderApp } from '@/testing/app';
import { backend } from '@/testing/backend';
import { openLink } from '@/testing/device';
import { addTrip } from '@/testing/trips';

/**
 * The usual limit of `findBy` queries is one second, which a start or a look-up may exceed.
 */
const slow = { timeout: 8000 };

test('links that reach the open app show one trip after the other, and back lies the list', async () => {
  await renderApp();
  await screen.findByLabelText('My trips', {}, slow);

  await openLink('zenqoraapp://reravozoz/CKIN02/GARCIA');
  expect(await screen.findByText(/^Mexico City to Cancún/, {}, slow)).toBeTruthy();
  await openLink('zenqoraapp://reravozoz/DELY05/GARCIA');
  expect(await screen.findByText(/^Mexico City to Monterrey/, {}, slow)).toBeTruthy();

  // One press is enough after two links: the first trip must not lie between the second one and
  // the list.
  fireEvent.press(screen.getByLabelText('Back'));
  expect(await screen.findByLabelText('Add a trip')).toBeTruthy();
  expect(screen.queryByText(/^Mexico City to/)).toBeNull();
});

test('a link whose trip could not be looked up is tried again, and a trip that the airline denies is not', async () => {
  await renderApp();
  backend.next('reservation', { status: 500 });
  await openLink('zenqoraapp://reravozoz/CKIN02/GARCIA');
  await screen.findByText('We couldn’t look up your trip', {}, slow);
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText(/^Mexico City to Cancún/, {}, slow)).toBeTruthy();

  // A refusal is an answer, so it brings a dialog and no offer to try again.
  await openLink('zenqoraapp://reravozoz/NOBODY/GARCIA');
  await screen.findByTestId('dialog', {}, slow);
  expect(screen.queryByText('Try again')).toBeNull();
});

test('between two flights a link to the pass still opens it', async () => {
  await addTrip('CONX21');
  // Here the link itself starts the app, and the last name in it is in lower case, unlike in the
  // links above.
  await renderApp({ link: 'zenqoraapp://bp/CONX21/garcia' });
  await screen.findByTestId('boardingPass_qr', {}, slow);
});
