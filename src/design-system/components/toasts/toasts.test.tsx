/*
 * Runs toasts on fake timers and looks at the words left on the screen. Tables of steps drive the
 * provider and the snackbar: each row acts, lets some seconds pass and names the texts that must
 * still be there. The provider's functions and the snackbar's ref are shared variables that a
 * render fills, so rendering comes before the steps. The distances from the edges and a card
 * without a provider are checked on their own.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { createRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { vendorLog } from '@/platform/vendorLog';
import { customMargins } from './customMargins';
import { Toast } from './Toast';
import { ToastNotification } from './ToastNotification';
import { ToastsNotificationsModalProvider, ToastsNotificationsProvider } from './ToastsNotificationsProvider';
import type { ToastOptions } from './toast';
import type { ToastProps } from './useHandleToast';
import type { ToastScope } from './useToast';
import { useToast } from './useToast';
import type { ToastHandle } from './useToastController';

const FIRST: ToastOptions = { text2: 'GENERAL_ERROR_TITLE' };
const SECOND: ToastOptions = { text2: 'GENERAL_DONE_ALERT' };

/**
 * The styles read their colours from the theme, so nothing here renders without this scope.
 */
const Dark = ({ children }: PropsWithChildren) => <ThemeScope name="dark">{children}</ThemeScope>;

/**
 * Inside act, what a timer changes is rendered before the next check.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

/**
 * The names come in the order of this list, not of the screen. A text that is there twice makes
 * queryByText throw, so a doubled toast fails too.
 */
const shown = () =>
  Object.entries({ first: 'Something went wrong', second: 'Done' })
    .filter(([, words]) => screen.queryByText(words))
    .map(([name]) => name);

beforeEach(() => jest.useFakeTimers());

// Also puts back the replaced platform, which later tests would otherwise inherit.
afterEach(() => jest.restoreAllMocks());

describe('a provider', () => {
  // The rows below are built while this is still undefined; they read it only when their steps
  // run, after open().
  let toasts: ToastProps;

  const open = (Provider = ToastsNotificationsProvider, scope?: ToastScope) => {
    const wrapper = ({ children }: PropsWithChildren) => (
      <Dark>
        <Provider>{children}</Provider>
      </Dark>
    );
    const { result } = renderHook(() => useToast(scope), { wrapper });
    toasts = result.current;
    return result;
  };

  test.each<[string, () => void, seconds: number, string[]]>([
    ['shows a toast for 5 seconds', () => toasts.addToast(FIRST), 4.9, ['first']],
    ['takes it away then', () => toasts.addToast(FIRST), 5, []],
    ['heeds the time asked for', () => toasts.addToast({ ...FIRST, visibilityTime: 2 }), 2, []],
    ['keeps a toast that does not hide', () => toasts.addToast({ ...FIRST, autoHide: false }), 60, ['first']],
    [
      'replaces a toast, even one at the other end',
      () => {
        toasts.addToast(FIRST);
        toasts.addToast({ ...SECOND, position: 'bottom' });
      },
      0,
      ['second'],
    ],
    [
      'does not let the time of the first toast end the second, both of one millisecond',
      () => {
        // The fake clock stands still between the two calls, so ids taken from the time would be
        // equal. After 2 seconds the first toast's 1 second is over, and the second has 3 of its 5
        // left.
        toasts.addToast({ ...FIRST, visibilityTime: 1 });
        toasts.addToast(SECOND);
      },
      2,
      ['second'],
    ],
    [
      'hides by id and leaves others alone',
      () => {
        const first = toasts.addToast(FIRST);
        toasts.addToast(SECOND);
        // The first toast has already been replaced, so its id must hit nothing.
        toasts.hideToastByID(first);
      },
      0,
      ['second'],
    ],
    ['hides the toast of an id', () => toasts.hideToastByID(toasts.addToast(FIRST)), 0, []],
    [
      'hides all',
      () => {
        toasts.addToast(FIRST);
        toasts.hideAllToasts();
      },
      0,
      [],
    ],
  ])('%s', (_, steps, seconds, expected) => {
    open();
    act(steps);
    pass(seconds);
    expect(shown()).toEqual(expected);
  });

  test('hides a toast by its close control', () => {
    open();
    act(() => toasts.addToast({ ...FIRST, autoHide: false, showRemove: true }));
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    expect(shown()).toEqual([]);
  });

  test('gives functions that stay the same, because effects depend on them', () => {
    const result = open();
    act(() => toasts.addToast(FIRST));
    // Ten seconds cover the toast's coming and going, so the provider has rendered anew for both.
    pass(10);
    expect(result.current).toBe(toasts);
  });

  test('serves its own scope only', () => {
    open(ToastsNotificationsModalProvider, 'modal');
    act(() => toasts.addToast(FIRST));
    expect(shown()).toEqual(['first']);

    // React also logs an error that is thrown while rendering; this keeps the expected one out of
    // the output.
    jest.spyOn(console, 'error').mockImplementation();
    expect(() => open(ToastsNotificationsProvider, 'modal')).toThrow(
      'useToast must be used within a modal ToastProvider',
    );
  });
});

// With a top inset of 24, Android 35 gives 10 + 24 = 34. Android 34 is below the limit and iOS is
// ruled out by its name, so both keep 10.
test.each([
  ['android', 34, 10],
  ['android', 35, 34],
  ['ios', '26.0', 10],
] as const)('on %s %s a toast at the bottom keeps its distance of 10', (os, version, distance) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  const toasts = [{ id: 1, customContainerMarginBottom: 10, customContainerMarginTop: 48 }];
  expect(customMargins(toasts, 24)).toEqual({ customTop: 48, customBottom: distance });
});

test('a card is announced, and its label acts', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const onPressLabel = jest.fn();
  render(
    <ToastNotification
      headerText="GENERAL_ERROR_TITLE"
      text2="BKN_SEARCHFLIGHTS_PAX_PASSENGERCOUNTER"
      label="TH_ERROR_REFRESH"
      onPressLabel={onPressLabel}
    />,
    { wrapper: Dark },
  );
  // The texts are read in the order in which they stand on the card, joined into one message.
  expect(announce).toHaveBeenCalledWith('Something went wrong. 1 passenger. Try again', { queue: true });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(onPressLabel).toHaveBeenCalledTimes(1);
});

describe('a snackbar', () => {
  // One ref serves all tests: each render fills it anew, and the helpers look into it only when
  // called.
  const snackbar = createRef<ToastHandle>();
  const toast = () => act(() => snackbar.current?.toast());
  const dismiss = () => act(() => snackbar.current?.dismiss());

  test.each<[string, () => void, seconds: number, string[]]>([
    ['waits for its call', dismiss, 0, []],
    ['stays for 3 seconds and its fading', toast, 3.3, ['first']],
    ['goes then', toast, 3.5, []],
    [
      'stays no longer when called again meanwhile',
      () => {
        // The second call comes at 2 seconds and the check at 3.5 after the first; had the time
        // started again, the snackbar would stay past 5.
        toast();
        pass(2);
        toast();
      },
      1.5,
      [],
    ],
    [
      'goes at once when dismissed',
      () => {
        toast();
        dismiss();
      },
      0,
      [],
    ],
    [
      'stays its whole time when shown again after that',
      () => {
        // A timer left over from the first call would end 1 second after the second one; the
        // snackbar must still be there after 3.
        toast();
        pass(2);
        dismiss();
        toast();
      },
      3,
      ['first'],
    ],
  ])('%s', (_, steps, seconds, expected) => {
    render(<Toast ref={snackbar} copyID="GENERAL_ERROR_TITLE" />, { wrapper: Dark });
    // No act is needed around the steps, since toast, dismiss and pass each bring their own.
    steps();
    pass(seconds);
    expect(shown()).toEqual(expected);
  });

  test('tells analytics of the failure it shows', async () => {
    // The log outlives a single test, and the check below expects exactly one event.
    vendorLog.clear();
    const error = { data: { channel: 'app', reason: 'ERR.UC.CARD', httpCode: 409 } };
    render(
      <Toast ref={snackbar} copyID="GENERAL_ERROR_TITLE" error={error} isErrorLogged subFunnel="Login" />,
      {
        wrapper: Dark,
      },
    );
    toast();
    // Lets waiting promises settle before the log is read, without moving the clock.
    await act(async () => undefined);
    expect(vendorLog.of('analytics', 'logEvent').map(({ args }) => args)).toEqual([
      [
        'error',
        expect.objectContaining({
          error_code: 'ERR.UC.CARD',
          error_source: 'App',
          funnel_name: 'ZQR',
          path: 'NA',
          statusCode: 409,
          sub_funnel_name: 'Login',
        }),
      ],
    ]);
  });
});
