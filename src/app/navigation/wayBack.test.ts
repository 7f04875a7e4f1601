/*
 * Feeds wayBack hand-built navigation states and compares the slash-joined key paths it returns,
 * the front screen last.
 */
import { wayBack } from './wayBack';

const route = (name: string, ...routes: object[]) => ({
  key: name,
  name,
  ...(routes.length && { state: { routes } }),
});
/**
 * Each letter of visits becomes one history entry and has to equal a route's key: 'htht' reads as
 * home, trips, home, trips. The index stays 0 because wayBack ignores it once there is a history.
 */
const tabs = (visits: string, ...routes: object[]) => ({
  key: 'tabs',
  name: 'tabs',
  state: { index: 0, routes, history: [...visits].map((key) => ({ key })) },
});
const [home, trips] = [route('h'), route('t', route('list'), route('detail'))];

test.each<[string, object[], string[]]>([
  [
    'screens of a flow one by one',
    [route('trip'), route('flow', route('a'), route('b'))],
    ['trip', 'flow/a', 'flow/b'],
  ],
  ['what is open in a tab', [tabs('ht', home, trips)], ['tabs/h', 'tabs/t/list', 'tabs/t/detail']],
  [
    'what is open in a tab only when it first comes through it',
    [tabs('htht', home, trips), route('pay')],
    ['tabs/h', 'tabs/t/list', 'tabs/h', 'tabs/t/list', 'tabs/t/detail', 'pay'],
  ],
])('going back leads through %s', (_, routes, expected) => {
  expect(wayBack({ routes } as Parameters<typeof wayBack>[0])).toEqual(expected);
});
