/*
 * Runs the real root stack in a navigation container and checks where the traveler ends up.
 * `start` prepares the store and the cached storefront and then draws the app; `go` navigates by
 * name, and `shown` and `arrivesAt` read the focused route through the shared `ref`. A test that
 * needs a second start has to unmount the first, since both use that one `ref`.
 */
import { CommonActions, createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { queryClient } from '@/core/cache/queryClient';
import { provideModalContents } from '@/core/navigation/modalContents';
import type { ModalContents } from '@/core/navigation/registry';
import { SheetModalHost } from '@/design-system/components/sheets/SheetModalHost';
import { setOnboarding } from '@/member/store/profileSlice';
import { installStoreVersion } from '@/platform/storeVersion';
import { A_BOOKING, A_RECEIPT } from '@/testing/payments';
import { renderScreen } from '@/testing/render';
import UpdateCheck from '../notices/UpdateCheck';
import { store } from '../store/store';
import { RootStackScreen } from './RootStackScreen';

const ref = createNavigationContainerRef<Record<string, object | undefined>>();

const go = (name: string, params?: object) =>
  act(async () => ref.dispatch(CommonActions.navigate(name, params)));
const shown = () => ref.getCurrentRoute()?.name;
const arrivesAt = (name: string) => waitFor(() => expect(shown()).toBe(name));

async function start() {
  // Both values are set before drawing: onboarding counts as done, so it does not stand in front
  // of the tabs, and the storefront allows booking and the update notice.
  store.dispatch(setOnboarding(true));
  queryClient.setQueryData(['storefront', 'en'], { isBookingFlowEnabled: true, modalUpdate: true });
  const view = renderScreen(
    <NavigationContainer ref={ref}>
      <SheetModalHost>
        <RootStackScreen />
      </SheetModalHost>
      <UpdateCheck />
    </NavigationContainer>,
    { hasNavigation: false },
  );
  // Lets pending promises settle, so that a test can look at the first route right away.
  await act(async () => undefined);
  return view;
}

// The installed lookup outlives a test. Without this reset the next start could still be offered
// an update.
afterEach(() => {
  installStoreVersion(async () => undefined);
});

test('no way leads from the confirmation of a payment back to the payment', async () => {
  await start();
  await go('PAYMENT_STACK_APP');
  await arrivesAt('ReviewAndPayView');
  await go('PaymentConfirmationDetails', A_RECEIPT);
  await act(async () => ref.goBack());
  // The whole root stack is compared, so a payment route left anywhere beneath the trip would
  // fail, too.
  await waitFor(() =>
    expect(ref.getRootState()?.routes.map(({ name }) => name)).toEqual([
      'BottomTabNavigationView',
      'TRAVEL_HUB_STACK',
    ]),
  );
});

test('the cross of a booking’s confirmation leads to the search', async () => {
  await start();
  await go('Booking', { screen: 'Confirmation', params: A_BOOKING });
  fireEvent.press(await screen.findByRole('button', { name: 'Close' }));
  await arrivesAt('Booker');
});

const List = (props: { title: string; usePhone?: boolean }) => (
  <Text>{`${props.title} ${props.usePhone ? 'calling codes' : 'countries'}`}</Text>
);

// Both types get the same component, so only the type decides. `AREA_CODE` must arrive with
// `usePhone`, or the text would read "All countries"; `MODAL_SUPPORT` has contents and still must
// not show.
test('the full modal tells a list what it lists, and shows no type that is not made for it', async () => {
  const load = async () => ({ default: List });
  provideModalContents({ AREA_CODE: { load }, MODAL_SUPPORT: { load } } as unknown as ModalContents);
  await start();
  await go('FullModal', { type: 'AREA_CODE', title: 'All' });
  expect(await screen.findByText('All calling codes')).toBeTruthy();
  await go('FullModal', { type: 'MODAL_SUPPORT', title: 'All' });
  expect(screen.queryByText(/^All /)).toBeNull();
});

// Against 0.0.0, version 0.0.1 can be put off, and the second start goes straight to Home. Version
// 1.0.0 is required, so going back leaves `ModalUpdate` in place.
test('an update is offered once, unless it is required: then nothing leads past it', async () => {
  // The installed version is 0.0.0 here.
  installStoreVersion(async () => '0.0.1');
  const first = await start();
  fireEvent.press(await screen.findByRole('button', { name: /later|not now/i }));
  await arrivesAt('Home');
  first.unmount();

  const second = await start();
  expect(shown()).toBe('Home');
  second.unmount();

  installStoreVersion(async () => '1.0.0');
  await start();
  await screen.findByRole('button', { name: /update/i });
  await act(async () => ref.goBack());
  expect(shown()).toBe('ModalUpdate');
});
