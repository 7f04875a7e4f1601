/*
 * Checks how a type and a value from the content become an action, first through the plain
 * functions and then through the hook, with a test navigator and a spied Linking. The cases keep
 * apart an action that is carried out, a pair that leads nowhere and calls the failure callback,
 * and a bad number or link that is dropped without that call.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { RootStackScreens } from '@/core/navigation/routes';
import { renderAppHook } from '@/testing/render';
import { recordedAs } from '@/testing/vendors';
import { getActionByType, getNavigateTo } from './callToAction';
import { useCallToAction } from './useCallToAction';

const PAGE = 'https://www.zenqora.com/rewards?from=app';

test('a type that is not in the list has no action, and a page needs an address', () => {
  expect([undefined, '', 'LINK'].map((type) => getActionByType(type, PAGE))).toEqual(
    Array(3).fill(undefined),
  );
  expect([PAGE, 'MY_ACTIVITY', undefined].map((value) => getActionByType('wrapper', value))).toEqual([
    PAGE,
    '',
    '',
  ]);
  // The hook compares the result by identity to tell a destination from the other actions, so this
  // very function must come back.
  expect(getActionByType('inapp')).toBe(getNavigateTo);
  // Codes are matched exactly. 'toString' guards the own-property check: a plain lookup would find
  // the method that objects inherit.
  expect(['OPEN_BKN', 'open_bkn', 'toString'].map(getNavigateTo)).toEqual(['Booking', '', '']);
});

function setUp() {
  // Spying again on a spied method gives the same mock, so the calls of earlier cases are cleared
  // first.
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  const onFail = jest.fn();
  const { navigation, result } = renderAppHook(useCallToAction, { screens: { WebView: () => null } });
  const execute = (type?: string, value?: string) => act(() => result.current.execute(type, value, onFail));
  return { execute, navigation, onFail, open };
}

const tab = (screenName: string, params?: object) => ({
  name: RootStackScreens.BOTTOM_TABS,
  params: { screen: screenName, ...(params && { params }) },
});

test.each([
  ['inapp', 'OPEN_MY_TRIPS', tab('MyTrips')],
  ['inapp', 'MY_ACTIVITY', tab('Profile', { screen: 'RewardsActivity', initial: false })],
  ['wrapper', PAGE, { name: 'WebView', params: expect.objectContaining({ url: PAGE }) }],
])('%s %s opens its screen', (type, value, place) => {
  const { execute, navigation, onFail } = setUp();
  execute(type, value);
  expect(navigation.getCurrentRoute()).toMatchObject(place);
  expect(onFail).not.toHaveBeenCalled();
});

// 'MY_ACTIVITY' is a destination only for 'inapp'. As a wrapper's value it looks like no address,
// so getPage gives the empty text, which counts as no action.
test.each([
  ['INAPP', 'OPEN_BKN'],
  ['inapp', 'SOMEWHERE'],
  ['wrapper', ''],
  ['wrapper', 'MY_ACTIVITY'],
  [undefined, PAGE],
  ['link', undefined],
])('%s %s leads nowhere', (type, value) => {
  const { execute, navigation, onFail } = setUp();
  execute(type, value);
  expect(onFail).toHaveBeenCalledTimes(1);
  expect(navigation.getCurrentRoute()?.name).toBe('Tested');
});

test.each([
  [PAGE, [[PAGE]]],
  ['javascript:alert("www.zenqora.com")', []],
  ['zenqoraapp://www.zenqora.com', []],
  ['www.zenqora.com', []],
])('the link %s leaves the app only after a question, and only for the web', (url, opened) => {
  // The question comes up for each of these links, as the address is checked only after OK; a
  // refused one shows the dialog and then opens nothing.
  const { execute, onFail, open } = setUp();
  execute('link', url);
  fireEvent.press(screen.getByText('Cancel'));
  execute('link', url);
  expect(open).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('OK'));
  expect(open.mock.calls).toEqual(opened);
  expect(onFail).not.toHaveBeenCalled();
});

test('a phone number is dialled, and anything else is passed over', () => {
  const { execute, onFail, open } = setUp();
  execute('phonenumber', '+525551334000');
  // No number, so nothing is dialled; still no failure is reported, because the type is known and
  // has an action.
  execute('phonenumber', 'call us');
  expect(open.mock.calls).toEqual([['tel:+525551334000']]);
  expect(onFail).not.toHaveBeenCalled();
});

// Both values look enough like an address to pass getPage, so it is navigateToWebView that refuses
// them, with a dialog and a record.
test.each(['www.zenqora.com/rewards', 'file://www.zenqora.com/etc'])(
  'the page %s is refused',
  async (url) => {
    const { execute, navigation } = setUp();
    execute('wrapper', url);
    expect(screen.getByText(/couldn’t open this page/)).toBeTruthy();
    expect(navigation.getCurrentRoute()?.name).toBe('Tested');
    await waitFor(() =>
      expect(recordedAs('serverError')).toMatchObject([{ reason: 'Invalid URL', typeOrService: 'WebView' }]),
    );
  },
);
