import { memberOf } from '@backend/members/members';
import { savedProfileOf } from '@backend/members/profile';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { modalContents } from '@/app/modals/contents';
import { provideModalContents } from '@/core/navigation/modalContents';
import { ModalWrapper } from '@/design-system/components/screens/ModalWrapper';
import type { ProfileRecord } from '@/member/profile/model/records';
import { backend } from '@/testing/backend';
import { ANA, logIn } from '@/testing/member';
import { renderScreen } from '@/testing/render';
import { profileFlow } from './profileFlow';
import { TravelInformation } from './TravelInformation';

/** What the back end holds of a member, to be read or changed in place. */
export function saved(account = ANA): ProfileRecord {
  const member = memberOf(account, backend.world);
  if (!member) throw new Error(`There is no member ${account}`);
  return savedProfileOf(member, backend.world);
}

/** Logs in and shows the hub's travel section, with every screen of the profile behind it. */
export async function openProfile(account = ANA) {
  provideModalContents(modalContents);
  await logIn(account);
  const { navigation } = renderScreen(<TravelInformation />, {
    route: 'ProfileTabs',
    screens: { ...profileFlow, Modal: ModalWrapper },
  });
  await screen.findByText('Travel documents');
  return navigation;
}

/** Presses one button after the other, each by how its name begins. */
export async function press(...names: string[]): Promise<void> {
  for (const name of names) {
    const buttons = await screen.findAllByRole('button', { name: new RegExp(`^${name}`) });
    fireEvent.press(buttons[0] as never);
  }
}

export const type = (label: string, text: string): void =>
  fireEvent.changeText(screen.getByLabelText(label), text);

/** Opens a field's list and chooses from it. */
export async function choose(field: string, entry: string): Promise<void> {
  await press(field);
  const search = screen.queryByLabelText('Search by name');
  if (search) fireEvent.changeText(search, entry);
  fireEvent.press(await screen.findByText(entry));
}

/** Presses a button of the alert that is open. */
export async function answer(name: string): Promise<void> {
  fireEvent.press(within(await screen.findByTestId('dialog')).getByRole('button', { name }));
}

export const chooseFromMenu = (event: string): void =>
  fireEvent(screen.getByLabelText('More options'), 'pressAction', { nativeEvent: { event } });

/** Pulls a row so far to the left, and lets go. */
export function pull(position: number, distance: number): void {
  const row = screen.getAllByTestId(/^pro_elm_swipetodelete/)[position];
  const move = (from: number, to: number, time: number) => {
    const touch = {
      touchActive: true,
      currentPageX: to,
      previousPageX: from,
      currentPageY: 0,
      previousPageY: 0,
    };
    return {
      nativeEvent: { touches: [{}] },
      touchHistory: {
        numberActiveTouches: 1,
        indexOfSingleActiveTouch: 0,
        mostRecentTimeStamp: time,
        touchBank: [{ ...touch, currentTimeStamp: time }],
      },
    };
  };
  act(() => {
    row?.props.onResponderGrant?.(move(0, 0, 1));
    row?.props.onResponderMove?.(move(0, -distance, 2));
    row?.props.onResponderRelease?.(move(-distance, -distance, 3));
  });
}

export const writes = (): string[] =>
  backend
    .calls()
    .map(({ service }) => service)
    .filter((service) => /^(post|update|delete)Profile$/.test(service));
