/*
 * Runs the whole app to check what becomes of a half-filled form when something leads away from
 * it: back, a link, a tab, a forced logout or a request for a verification code. The forms are
 * reached through the root navigation and judged by their labelled fields. An untouched form
 * closes at once, a changed one asks first, and the two forced cases go ahead without asking.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { rootNavigation } from '@/core/navigation/rootNavigation';
import {
  AuthenticationNavigatorViews,
  BottomTabsScreens,
  ProfileScreens,
  RootStackScreens,
} from '@/core/navigation/routes';
import { getToken } from '@/member/session/manager/getToken';
import { Reasons } from '@/member/session/reasons';
import { redirects } from '@/member/session/redirects';
import { storedToken } from '@/member/session/storedLogin';
import { renderApp } from '@/testing/app';
import { backend } from '@/testing/backend';
import { openLink, pressBack } from '@/testing/device';
import { settle } from '@/testing/lifecycle';
import { logIn } from '@/testing/member';

// Loaded ahead: on a busy machine that takes longer than a screen is waited for.
import '../tabs/profile/memberScreens';

const { BOTTOM_TABS, MODAL } = RootStackScreens;
/**
 * `initial: false` keeps the profile's first screen underneath the one asked for, so there is
 * somewhere to go back to.
 */
const inProfile = (place: object) => ({
  name: BOTTOM_TABS,
  params: { screen: BottomTabsScreens.PROFILE, params: { initial: false, ...place } },
});
/**
 * The search is confined to the dialog, so a button of the same text on the form below is not
 * pressed by mistake.
 */
const answer = async (text: string) =>
  fireEvent.press(within(await screen.findByTestId('dialog')).getByText(text));
const pressTab = () => fireEvent.press(screen.getByRole('button', { name: 'Profile' }));

test.each([
  ['a trip', { name: MODAL, params: { type: 'ADD_TRIP_MODAL' } }, 'Last name', pressBack],
  ['an address', { name: MODAL, params: { type: 'EDIT_EMAIL_NOTIFICATION' } }, 'New email', pressBack],
  [
    'an address, at a link,',
    { name: MODAL, params: { type: 'EDIT_EMAIL_NOTIFICATION' } },
    'New email',
    () => openLink('zenqoraapp://trips'),
  ],
  ['a card', { name: MODAL, params: { type: 'ADD_PAYMENT_METHOD' } }, 'Name on the card', pressBack],
  [
    'a document',
    inProfile({ screen: ProfileScreens.Passport, params: { passportId: 'p1' } }),
    'Passport number',
    pressTab,
  ],
])('%s that is half typed is left behind only by who says so', async (_what, place, label, leave) => {
  await renderApp();
  await logIn();
  const open = async () => {
    // The navigation goes to no place twice by the same object.
    act(() => rootNavigation()?.navigate(structuredClone(place) as never));
    return screen.findByLabelText(label);
  };
  const isGone = () => waitFor(() => expect(screen.queryByLabelText(label)).toBeNull());
  // The first round types nothing, so leaving must close the form with no dialog to answer.
  await open();
  leave();
  await isGone();
  fireEvent.changeText(await open(), 'ABC');
  leave();
  await answer('Cancel');
  // A form that closes late would otherwise go unnoticed: the app comes to rest before the typed
  // text is looked for.
  await settle();
  expect(screen.getByLabelText(label).props.value).toBe('ABC');
  leave();
  await answer('Leave without saving');
  await isGone();
});

test('who is shut out gets from there to the login, whatever is half typed below', async () => {
  await renderApp();
  act(() =>
    rootNavigation()?.navigate(inProfile({ screen: AuthenticationNavigatorViews.QUICK_SIGN_UP }) as never),
  );
  fireEvent.changeText(await screen.findByLabelText('First name'), 'ABC');
  // No dialog is answered between here and the login, so one that held the form back would fail
  // the test.
  act(() => redirects.redirectLimitsEx());
  fireEvent.press(await screen.findByRole('button', { name: 'Back to login' }));
  await screen.findByLabelText('Password');
});

test('the code that a renewal asks for comes above a half-typed card', async () => {
  await renderApp();
  await logIn();
  act(() => rootNavigation()?.navigate({ name: MODAL, params: { type: 'ADD_PAYMENT_METHOD' } } as never));
  fireEvent.changeText(await screen.findByLabelText('Name on the card'), 'ABC');
  const stored = await storedToken.read();
  // The stored token is made nearly expired, so `getToken` has to renew it and meets the queued
  // refusal, which asks for a code.
  if (stored) await storedToken.write({ ...stored, timeToExpire: 1 });
  backend.next('login', { status: 401, body: { reason: Reasons.STEP_UP, request_id: 'risk' } });
  await act(() => getToken());
  await screen.findByLabelText('Verification code');
  // Back closes the code alone. The card beneath neither asks nor loses its text.
  pressBack();
  await waitFor(() => expect(screen.queryByLabelText('Verification code')).toBeNull());
  expect(screen.getByLabelText('Name on the card').props.value).toBe('ABC');
});
