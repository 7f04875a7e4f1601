/*
 * These tests draw tabs, a badge and a keyboard-avoiding form inside a `ThemeScope`, and check
 * what a user finds: roles, words, fills and the reported press. The debounce test stands apart:
 * it draws nothing and moves a fake clock by hand. The tabs are given fixed items, so a press is
 * checked by the index reported, not by a change of the open tab.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Badge } from '@/design-system/components/badges/Badge';
import { AvoidKeyboard } from '@/design-system/components/keyboard/AvoidKeyboard';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { debounce } from './debounce';
import { Tabs } from './Tabs';

const tabsItems = [
  { tabName: 'GENERAL_CALL' as const, isActive: true },
  { tabName: 'GENERAL_CLOSE' as const },
];

test('tabs tell which one is open and which one was pressed', () => {
  const onPressTab = jest.fn();
  render(
    <ThemeScope name="light">
      <Tabs tabsItems={tabsItems} onPressTab={onPressTab} testID="trips" />
    </ThemeScope>,
  );
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Call');
  // Test ids end in an index counted from zero, so `trips_1` is the second tab.
  fireEvent.press(screen.getByTestId('trips_1'));
  expect(onPressTab).toHaveBeenCalledWith(1);
});

test('a burst of calls runs the work once, one wait after the last of them', () => {
  jest.useFakeTimers();
  const work = jest.fn();
  const search = debounce(work, 300);
  // Each call clears the timer before it, so the first two pauses of 100 count for nothing. After
  // the third call 299 ms pass, and the single millisecond below completes the 300.
  for (const pause of [100, 100, 299]) {
    search();
    jest.advanceTimersByTime(pause);
  }
  expect(work).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(work).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test.each([
  ['CLASSIC', '#07E7CC'],
  ['BackgroundCorporate', '#bcb9b3'],
  ['NoSuchColour', 'transparent'],
])('a badge takes the fill named %s', (name, backgroundColor) => {
  render(
    <ThemeScope name="dark">
      <Badge testID="badge" copyID="GENERAL_CLOSE" additionalText="2" backgroundColor={name as never} />
    </ThemeScope>,
  );
  expect(screen.getByTestId('badge')).toHaveStyle({ backgroundColor });
  expect(screen.getByText('Close 2')).toBeTruthy();
});

test('a form keeps its content', () => {
  render(
    <ThemeScope name="dark">
      <AvoidKeyboard>
        <TextBase copyID="GENERAL_CLOSE" />
      </AvoidKeyboard>
    </ThemeScope>,
  );
  expect(screen.getByText('Close')).toBeTruthy();
});
