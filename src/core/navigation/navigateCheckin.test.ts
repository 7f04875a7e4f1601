/*
 * Runs the updater that reaches `dispatch` by hand, on a made-up stack of five routes.
 */
import { resetNavigationHistory } from './navigateCheckin';
import type { Navigation } from './navigation';

// X is not in the history, so E stays although `keepCurrent` is false: the stack must not end up
// empty.
test.each([
  ['C', true, 'ABCE'],
  ['C', false, 'ABC'],
  ['E', true, 'ABCDE'],
  ['X', false, 'E'],
])('the history up to %s, keeping the screen in front (%s), is %s', (name, keepCurrent, kept) => {
  const dispatch = jest.fn();
  resetNavigationHistory(name, { dispatch } as unknown as Navigation, keepCurrent);
  const routesOf = (names: string) => [...names].map((each) => ({ name: each }));
  expect(dispatch.mock.lastCall[0]({ key: 'stack', index: 4, routes: routesOf('ABCDE') }).payload).toEqual({
    key: 'stack',
    index: kept.length - 1,
    routes: routesOf(kept),
  });
});
