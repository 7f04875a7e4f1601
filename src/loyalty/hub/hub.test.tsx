/*
 * Renders the whole hub against a test backend and checks what the member reads when services
 * answer, fail or answer by halves. open() logs in before it renders. backend.next sets the coming
 * answer of a service, so it has to run before the request it is meant for. The query client is
 * the app's own, which lets a test reset, refetch or seed queries directly.
 */
import { MEMBERS } from '@backend/fixtures/members';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { queryClient } from '@/core/cache/queryClient';
import { screenCapture } from '@/platform/screenCapture';
import { DigitalCard } from '@/profile/wallet/DigitalCard';
import { backend } from '@/testing/backend';
import { LUIS, logIn } from '@/testing/member';
import { press } from '@/testing/press';
import { renderScreen } from '@/testing/render';
import { ProfileHub } from './ProfileHub';

const NO_NAME = 'This information isn’t available right now';

async function open(): Promise<void> {
  await logIn(LUIS);
  renderScreen(<ProfileHub />, { theme: 'light', screens: { DigitalCard } });
}

/**
 * A function rather than a value, so that each use looks the header up in the current tree; the
 * screen must be rendered first. The within keeps the same figure or name elsewhere on the page
 * from matching.
 */
const header = () => within(screen.getByTestId('hubHeader'));

test('the points section leads to the activity once', async () => {
  await open();
  await screen.findByText('Points missing?');
  expect(await screen.findAllByRole('button', { name: /activity/i })).toHaveLength(1);
});

test('without its services the hub knows who is there, says one thing, and tries all of it again', async () => {
  await open();
  await header().findByText('12,345');
  // A start later, only the store still knows of the member.
  for (const service of ['fetchTracker', 'fetchProfile', 'fetchDigitalCard'])
    backend.next(service, { status: 500 });
  // resetQueries drops the cached answers and fetches again for mounted queries, so the three
  // failures set above are met with no earlier data to cover them.
  await act(() => queryClient.resetQueries());
  // The pattern is sought on the whole screen, so three failed services have to share a single
  // message.
  expect(await screen.findAllByText(/couldn’t|isn’t/)).toHaveLength(1);
  header().getByText('Gold');
  screen.getByRole('heading', { name: /Luis$/ });
  // No new failure is set before this press, so the points are expected back in the header.
  await press('Try again');
  expect(await header().findByText('12,345')).toBeTruthy();
});

test('several sections that did not come are told in one sentence, whose button asks for all of them', async () => {
  for (const service of ['fetchTiersCMS', 'fetchOtherWaysRedeem']) backend.next(service, { status: 500 });
  await open();
  await screen.findByText('We couldn’t load everything on this page.');
  expect(screen.getAllByRole('button', { name: 'Try again' })).toHaveLength(1);
  await press('Try again');
  await screen.findByRole('heading', { name: 'More ways to earn' });
  await waitFor(() => expect(screen.queryByText(/couldn’t/)).toBeNull());
  // Two calls are the failed one and the one made by the button. The other failed service is
  // covered by the heading awaited above.
  expect(backend.calls('fetchTiersCMS')).toHaveLength(2);
});

test('the header has the tier’s colour, the name and the points', async () => {
  await open();
  expect(await header().findByText('12,345')).toBeTruthy();
  expect(await screen.findByRole('heading', { name: /Luis$/ })).toBeTruthy();
  expect(screen.getByTestId('hubHeader')).toHaveStyle({ backgroundColor: '#E6DACC' });
});

test('a member without a level has a balance, a number and a code, and nothing that failed', async () => {
  // The stub gives back an object with remove, so the card screen can subscribe to screenshots and
  // unsubscribe without the device.
  jest.spyOn(screenCapture, 'onScreenshot').mockReturnValue({ remove: jest.fn() });
  await logIn(MEMBERS.INES.accountNumber);
  renderScreen(<ProfileHub />, { theme: 'light', screens: { DigitalCard } });
  expect(await header().findByText('750')).toBeTruthy();
  expect(await screen.findByRole('heading', { name: /Ines$/ })).toBeTruthy();
  expect(screen.queryByText(/couldn’t|isn’t/)).toBeNull();
  await press('Digital card');
  expect(await screen.findByLabelText(/^Code/)).toBeTruthy();
  screen.getByText('800 000 010');
});

test.each([
  ['fetchTracker', /couldn’t load your points/, /Luis$/],
  ['fetchProfile', NO_NAME, '12,345'],
])('when %s fails the hub says so, and shows the rest', async (service, said, rest) => {
  // Nine failures rather than one, so that the service still fails if it is asked again while the
  // test looks for the message.
  backend.next(service, { status: 500, times: 9 });
  await open();
  expect(await screen.findByText(said)).toBeTruthy();
  expect(await header().findByText(rest)).toBeTruthy();
});

test('the points section holds what it has when a refresh fails, and offers another try without', async () => {
  backend.next('fetchTracker', { status: 500 });
  await open();
  // More than one section may offer the button, and the first is taken. findAllByRole rejects when
  // there is none, so the check below is there for the type only.
  const [retry] = await screen.findAllByRole('button', { name: 'Try again' });
  if (retry) fireEvent.press(retry);
  expect(await screen.findByText('of 80k')).toBeTruthy();
  // This failure meets a tracker that is already cached. React Query keeps the last data when a
  // refetch fails, so the figure has to stay.
  backend.next('fetchTracker', { status: 500 });
  await act(() => queryClient.refetchQueries({ queryKey: ['tracker'] }));
  expect(screen.getByText('of 80k')).toBeTruthy();

  fireEvent.press(screen.getByText('Points to redeem'));
  await screen.findByText('Choose which ones to see');
  // The label can be on the screen more than once, and the last match in the tree is the one
  // pressed.
  const choice = screen.getAllByText('Qualifying points').at(-1);
  if (choice) fireEvent.press(choice);
  expect(await screen.findByText('42,000')).toBeTruthy();
});

test('half a tracker tells of no points and no progress that nobody knows, and takes none that are held', async () => {
  // The status is good but the body has a tier and no points: the tier must still show, while the
  // missing points are told as not loaded.
  backend.next('fetchTracker', { status: 200, body: { tier: 'ORO' } });
  await open();
  await screen.findByText(/couldn’t load your points/);
  header().getByText('Gold');
  expect(screen.queryByText(/highest level|reached/)).toBeNull();
  await act(() => queryClient.refetchQueries({ queryKey: ['tracker'] }));
  // The same half answer comes again, now after a whole one. The held 12,345 and the progress must
  // survive the gaps in it.
  backend.next('fetchTracker', { status: 200, body: { tier: 'ORO' } });
  await act(() => queryClient.refetchQueries({ queryKey: ['tracker'] }));
  expect(header().getByText('12,345')).toBeTruthy();
  expect(screen.getByText('of 80k')).toBeTruthy();
});

test('a card that did not come can be asked for at once, and is kept out of screenshots while it shows', async () => {
  const setBlocked = jest.spyOn(screenCapture, 'setBlocked');
  jest.spyOn(screenCapture, 'onScreenshot').mockReturnValue({ remove: jest.fn() });
  // Seeded before the screen is rendered, so that the wallet button the test presses later is
  // offered.
  queryClient.setQueryData(['storefront', 'en'], { iosWallet: true });
  backend.next('fetchDigitalCard', { status: 500 });
  await open();
  await press('Digital card');
  await press('Try again');
  backend.next('appleWalletPass', { status: 500 });
  await press('Add to Apple Wallet');
  expect(await screen.findByText(/couldn’t add the card/)).toBeTruthy();
  expect(setBlocked).toHaveBeenLastCalledWith(true);
  await press('Back');
  // Only the last call counts in this check, so earlier ones do not matter. The waitFor gives the
  // card screen time to leave and lift the block.
  await waitFor(() => expect(setBlocked).toHaveBeenLastCalledWith(false));
});
