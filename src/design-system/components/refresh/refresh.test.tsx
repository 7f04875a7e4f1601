/*
 * Plays touches on the browser's list under fake timers, and checks which pulls refresh and when
 * the refresh area closes. One helper draws the list and another plays a whole pull, so a test
 * calls them in that order and then moves the clock. The last test takes the phone's list instead,
 * and calls its refresh control directly, as no pull is played there.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { RefreshControl, Text } from 'react-native';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { ScrollViewWithRefreshing as PhoneList } from './ScrollViewWithRefreshing';
import { ScrollViewWithRefreshing } from './ScrollViewWithRefreshing.web';

const at = (pageY: number) => ({ nativeEvent: { pageY } });

function show(onRefresh: () => Promise<unknown>, maximumDuration?: number): void {
  render(
    <ThemeScope name="dark">
      <ScrollViewWithRefreshing
        onRefresh={onRefresh}
        maximumDuration={maximumDuration}
        renderRefresh={() => <Text>Updating</Text>}
      >
        <Text>Ana García</Text>
      </ScrollViewWithRefreshing>
    </ThemeScope>,
  );
}

/** Pulls the list by the finger's way, point by point, and lets go; false when the list does not follow. */
function pull(...way: number[]): boolean {
  const row = screen.getByText('Ana García');
  fireEvent(row, 'startShouldSetResponderCapture', at(200));
  // The handler's answer comes back through `fireEvent`. It is false while a refresh runs, and for
  // a first point of 4 or less.
  if (!fireEvent(row, 'moveShouldSetResponder', at(200 + (way[0] ?? 0)))) return false;
  // Distances count from the start at 200, not from the point before: 90, then 70, ends at 70,
  // short of the 75 that refreshes.
  for (const distance of way) fireEvent(row, 'responderMove', at(200 + distance));
  fireEvent(row, 'responderRelease', at(200));
  return true;
}

const pass = (duration: number) => act(() => jest.advanceTimersByTimeAsync(duration));
const isOpen = () => screen.queryByText('Updating') !== null;

beforeEach(() => jest.useFakeTimers());

test.each([
  ['60 points do not refresh', [60], 0],
  ['past the mark and back do not refresh', [90, 70], 0],
  ['75 points refresh', [75], 1],
  ['a pull longer than the area refreshes', [200], 1],
])('%s', (_, way, times) => {
  const onRefresh = jest.fn().mockResolvedValue(undefined);
  show(onRefresh);
  pull(...way);
  expect(onRefresh).toHaveBeenCalledTimes(times);
});

test.each([
  ['the least time passes', 300, 1500, 1500],
  ['the work is done', 3000, 1500, 3000],
])('the area stays open until %s', async (_, work, least, end) => {
  show(() => new Promise((resolve) => setTimeout(resolve, work)), least);
  pull(100);
  await pass(end - 1);
  expect(isOpen()).toBe(true);
  // The content goes 200 ms after the refresh has ended. With 300 ms of work and a least time of
  // 1500, that is at 1700: 1499 + 201.
  await pass(201);
  expect(isOpen()).toBe(false);
});

test('a refresh that fails ends too, and a pull meanwhile starts no second one', async () => {
  const onRefresh = jest.fn(
    () => new Promise((_, reject) => setTimeout(() => reject(new Error('offline')), 1000)),
  );
  show(onRefresh);
  pull(100);
  await pass(500);
  expect(pull(100)).toBe(false);
  // The failure comes at 1000 and the content goes at 1200; 500 + 701 is just past that.
  await pass(701);
  expect(isOpen()).toBe(false);
  expect(onRefresh).toHaveBeenCalledTimes(1);
  expect(pull(100)).toBe(true);
});

test('a phone shows its spinner until the refresh has ended, however it ends', async () => {
  const spinner = () => screen.UNSAFE_getByType(RefreshControl).props;
  render(<PhoneList onRefresh={() => new Promise((_, fail) => setTimeout(() => fail(new Error()), 1000))} />);
  // `void` hides the promise from `act`, which would otherwise wait for a refresh that needs the
  // fake clock to move.
  act(() => void spinner().onRefresh?.());
  await pass(999);
  expect(spinner().refreshing).toBe(true);
  await pass(1);
  expect(spinner().refreshing).toBe(false);
});
