/*
 * Checks both directions between addresses and navigation states. `opened` flattens the nested
 * state of a path into a list of route names and parameters, which the table compares with the
 * expected way in; undefined means that the address opens nothing. The last test goes from a state
 * back to an address.
 */
import { getPathFromState, getStateFromPath } from './linking';

/** The open routes from the root down, with the parameters of the last one. */
function opened(path: string): unknown[] | undefined {
  const names: unknown[] = [];
  let state = getStateFromPath(path);
  if (!state) return undefined;
  while (state) {
    // A state without an index holds a single route here, so 0 finds it. For `/more/display` the
    // index is 1, which picks `DisplaySettings` and not the screen beneath it.
    const route: (typeof state.routes)[number] | undefined = state.routes[state.index ?? 0];
    names.push(route?.name);
    if (route?.params) names.push(route.params);
    state = route?.state;
  }
  return names;
}

/**
 * The list gets the link as parameters, with the code in capitals even where the path has
 * `abc123`.
 */
const tripList = (action: string, pnr = 'ABC123', lastName = 'PEREZ') => [
  'BottomTabNavigationView',
  'MyTrips',
  'MyTripsList',
  { action, pnr, lastName },
];

test.each<[string, unknown[] | undefined]>([
  ['reravozoz/ABC123/PEREZ', tripList('TRIP_DETAIL')],
  ['/reravozoz/abc123/De%20la%20Cruz', tripList('TRIP_DETAIL', 'ABC123', 'De la Cruz')],
  ['addtrip/ABC123/PEREZ', tripList('ADD_TRIP')],
  ['baggage/ABC123/PEREZ?source=mail', tripList('BAGGAGE')],
  ['/', ['BottomTabNavigationView', 'HomeTab']],
  ['/booking', ['BottomTabNavigationView', 'Booking']],
  ['/more/display', ['BottomTabNavigationView', 'More', 'DisplaySettings']],
  // Codes that cannot be one: too short, a flight number, a ticket, none; and a broken escape.
  ['reravozoz/ABC12/PEREZ', undefined],
  ['reravozoz/ZQ1234/PEREZ', undefined],
  ['reravozoz/1391234567890/PEREZ', undefined],
  ['reravozoz/ABC123/%20', undefined],
  ['reravozoz/ABC123/PEREZ/more', undefined],
  ['reravozoz/ABC123/%E0%A4', undefined],
  ['ckn', undefined],
  // Routes that nobody reaches from outside.
  ['ModalNewFeatures', undefined],
  ['PAYMENT_STACK_APP', undefined],
  ['BottomTabNavigationView/Booking/Confirmation', undefined],
  ['Modal?type=MODAL_PROFILE', undefined],
])('"%s" opens %j', (path, expected) => {
  expect(opened(path)).toEqual(expected);
});

// A payment on top is the focused route, yet the address stays `/more/contact`. Without any tabs
// in the state it falls back to `/`.
test('what lies above the tabs keeps the address of the tab beneath', () => {
  const tabs = {
    name: 'BottomTabNavigationView',
    state: {
      index: 1,
      routes: [{ name: 'HomeTab' }, { name: 'More', state: { routes: [{ name: 'Contact' }] } }],
    },
  };
  expect(getPathFromState({ routes: [tabs] })).toBe('/more/contact');
  expect(getPathFromState({ index: 1, routes: [tabs, { name: 'PAYMENT_STACK_APP' }] })).toBe('/more/contact');
  expect(getPathFromState({ routes: [{ name: 'OnboardingView' }] })).toBe('/');
});
