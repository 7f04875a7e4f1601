/*
 * Drives the web view screen by calling the handlers that it gives to the native view, as no real
 * page loads here. One test follows the loader through failure and retry, the other the addresses
 * that a page may lead to.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { renderScreen } from '@/testing/render';
import { WebViewScreen } from './WebViewScreen';

const URL = 'https://www.zenqora.com/rewards';
const TITLE = 'ZQR_WRAPPER_TITLE_ZENQORA_GRAL';

/**
 * Looked up anew at each call, since a retry mounts another web view with other props.
 */
const page = () => screen.UNSAFE_getByType('WebView' as never).props;

test('a page waits under a loader, and can be asked for again when it fails', () => {
  renderScreen(<WebViewScreen />, { params: { url: URL, title: TITLE, headerTitle: TITLE } });
  expect(page().source).toEqual({ uri: URL });
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  // The load end comes after the error on purpose: it must not hide the failure.
  act(() => {
    page().onError();
    page().onLoadEnd();
  });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  act(() => page().onLoadEnd());
  expect(screen.queryByLabelText('Loading')).toBeNull();
});

test('what a page links to outside the web is opened by the phone, or not at all', () => {
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  renderScreen(<WebViewScreen />, { params: { url: URL, title: TITLE, headerTitle: TITLE } });
  // True lets the view load the address, false stops it; of those stopped, only the phone number
  // reaches Linking.
  const follows = (url: string): boolean => page().onShouldStartLoadWithRequest({ url });
  expect(
    [URL, 'about:blank', 'tel:+525551334000', 'intent://scan', 'javascript:alert(1)'].map(follows),
  ).toEqual([true, true, false, false, false]);
  expect(open.mock.calls).toEqual([['tel:+525551334000']]);
});
