/*
 * Checks who is invited to join after check-in and what the invitation says, then the labelled
 * switch. `show` adds a trip to the test backend, opens it and renders `AfterCheckin` for its
 * first leg. The cases vary the trip, the login and the calculator's answer.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { setLoginUnread } from '@/member/store/profileSlice';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { lapse, logIn } from '@/testing/member';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { AfterCheckin } from './AfterCheckin';
import { SwitchInitial } from './SwitchInitial';

async function show(code = 'CKIN02') {
  const trip = await addTrip(code);
  openTrip(code);
  return renderScreen(<AfterCheckin legCode={trip.legCollection[0]?.legCode ?? ''} />);
}

test('a guest learns what the trip would earn, from amounts written with their decimal', async () => {
  const bodies: string[] = [];
  // Taken before the spy is set, because the mock passes requests on through it and would
  // otherwise call itself.
  const reach = backend.fetch;
  jest.spyOn(backend, 'fetch').mockImplementation(async (request) => {
    // A body can be read only once, so a clone is read and the request itself goes on intact.
    if (request.url.endsWith('/uc/calculator')) bodies.push(await request.clone().text());
    return reach(request);
  });
  const { navigation } = await show();
  expect(await screen.findByText('250')).toBeTruthy();
  // Compared as raw text, since parsing would make 1000.0 and 1000 the same number and hide a lost
  // decimal.
  expect(bodies).toEqual([
    '{"accountNumber":"","cardCode":null,"costList":[{"baseCost":1000.0,"elementId":"element-1","totalCost":1500.0}],"currencyCode":"MXN","tierCode":null}',
  ]);
  fireEvent.press(screen.getByRole('button', { name: /Join/ }));
  expect(navigation.getCurrentRoute()?.name).toBe('BottomTabNavigationView');
});

test('without an estimate the guest is still invited, and whoever earns points never', async () => {
  backend.next('calculatorPoints', { status: 500 });
  const { unmount } = await show();
  expect(await screen.findByText('Don’t let this trip’s points slip away')).toBeTruthy();
  // The first screen has to go before the next trip is shown, or its button would still be found.
  unmount();
  const { unmount: close } = await show('SHAR20');
  // Waits for the requests to end: a button that is absent before anything has loaded would prove
  // nothing.
  await settle();
  expect(screen.queryByRole('button', { name: /Join/ })).toBeNull();
  close();
  await logIn();
  await show();
  await waitFor(() => expect(screen.queryByRole('button', { name: /Join/ })).toBeNull());
});

test.each([
  ['whose login the device has not read yet', () => act(() => store.dispatch(setLoginUnread()))],
  ['whose login has lapsed', () => logIn().then(lapse)],
])('a member %s is not invited to become one', async (_who, lose) => {
  // The login is lost before rendering, so the card meets that state from its first render.
  await lose();
  await show();
  await settle();
  expect(screen.queryByRole('button', { name: /Join/ })).toBeNull();
});

test('a switch under its label reports its new value, and its caller may set the rest', () => {
  const setValue = jest.fn();
  renderScreen(
    <SwitchInitial label="Tell me" isEnabled={false} setValue={setValue} disabled={false} testID="tell" />,
  );
  expect(screen.getByText('Tell me')).toBeTruthy();
  // The switch is found by a `testID` that reaches it only through the spread of remaining props,
  // so this covers that path as well.
  fireEvent(screen.getByTestId('tell'), 'valueChange', true);
  expect(setValue).toHaveBeenCalledWith(true);
});
