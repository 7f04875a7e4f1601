import { PASSWORD } from '@backend/fixtures/members';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { rootNavigation } from '@/core/navigation/rootNavigation';
import { BottomTabsScreens, ProfileScreens, RootStackScreens } from '@/core/navigation/routes';
import { initialize } from '@/member/session/manager/logIn';
import { renderApp } from '@/testing/app';
import { backend } from '@/testing/backend';
import { ANA, LUIS, lapse, logIn } from '@/testing/member';
import { press } from '@/testing/press';

// Loaded ahead: on a busy machine that takes longer than a screen is waited for.
import './memberScreens';
import '@/account/accountFlow';

const NUMBER = 'Passport number';

/** Ana is changing her passport when her login lapses, and does not log in at once. */
async function lapseOverForm(): Promise<void> {
  await renderApp();
  await logIn(ANA);
  act(() =>
    rootNavigation()?.navigate({
      name: RootStackScreens.BOTTOM_TABS,
      params: {
        screen: BottomTabsScreens.PROFILE,
        params: { screen: ProfileScreens.Passport, initial: false, params: { passportId: 'p1' } },
      },
    }),
  );
  fireEvent.changeText(await screen.findByLabelText(NUMBER), 'X1234567');
  await lapse();
  await press('Not now');
}

test('a half-filled form is hidden by a lapsed login, and stands there for the same member', async () => {
  await lapseOverForm();
  await waitFor(() => expect(screen.queryByLabelText(NUMBER)).toBeNull());
  await screen.findByText('You’ve been logged out');
  // Not even a profile that cannot be read again takes it away.
  backend.next('fetchProfile', { status: 500 });
  await logIn(ANA);
  expect((await screen.findByLabelText(NUMBER)).props.value).toBe('X1234567');
  await press('Save');
  await screen.findByText('Saved to your profile');
});

test('another member finds nothing of it', async () => {
  await lapseOverForm();
  const { outcome } = await initialize({ account: LUIS, password: PASSWORD });
  fireEvent.press(await screen.findByText('Keep trips'));
  await act(() => outcome);
  await screen.findByRole('button', { name: 'Settings' });
  expect(screen.queryByLabelText(NUMBER, { includeHiddenElements: true })).toBeNull();
  expect(rootNavigation()?.currentScreen()).toBe(ProfileScreens.ProfileTabs);
});
