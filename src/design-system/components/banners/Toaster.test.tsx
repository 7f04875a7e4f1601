/*
 * Drives the banner by its props and a fake clock, then looks for its text or counts the calls of
 * `onClosePress`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { Toaster } from './Toaster';

const banner = (props: ComponentProps<typeof Toaster>) => (
  <ThemeScope name="dark">
    <Toaster copyID="GENERAL_DONE_ALERT" {...props} />
  </ThemeScope>
);

/**
 * `act` lets what the timers set be rendered before the next expectation.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
const isShown = () => screen.queryByText('Done') !== null;

beforeEach(() => jest.useFakeTimers());

test('a banner follows `visible` and closes by itself or by its control', () => {
  const { rerender } = render(banner({}));
  expect(isShown()).toBe(false);

  rerender(banner({ visible: true, closeUseSeg: 3 }));
  expect(isShown()).toBe(true);
  pass(3);
  expect(isShown()).toBe(false);

  // The banner closed itself while `visible` was still true, so the prop passes through false to
  // bring it back.
  rerender(banner({ visible: false }));
  rerender(banner({ visible: true }));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(isShown()).toBe(false);
});

// Four seconds after the first showing, the banner must still stand: a timer left over from then
// would have closed it at three.
test('a banner that is shown again soon stays its whole time', () => {
  const { rerender } = render(banner({ visible: true, closeUseSeg: 3 }));
  pass(2);
  rerender(banner({ visible: false, closeUseSeg: 3 }));
  rerender(banner({ visible: true, closeUseSeg: 3 }));
  pass(2);
  expect(isShown()).toBe(true);
  pass(1);
  expect(isShown()).toBe(false);
});

test('a screen that closes the banner itself is asked to in time, also while it is hidden', () => {
  const onClosePress = jest.fn();
  const { rerender, unmount } = render(banner({ visible: false, closeUseSeg: 3, onClosePress }));
  pass(3);
  expect(onClosePress).toHaveBeenCalledTimes(1);

  rerender(banner({ visible: true, closeUseSeg: 3, onClosePress, disableClose: true }));
  expect(screen.queryByRole('button')).toBeNull();
  pass(3);
  expect(onClosePress).toHaveBeenCalledTimes(2);
  // Given `onClosePress`, the banner only asks and stays until the screen changes `visible`. After
  // unmounting, the pending timer must not ask again, so the count remains 2.
  expect(isShown()).toBe(true);

  rerender(banner({ visible: false, closeUseSeg: 3, onClosePress }));
  unmount();
  pass(3);
  expect(onClosePress).toHaveBeenCalledTimes(2);
});
