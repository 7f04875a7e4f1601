jest.mock('expo-location', () => ({
  ...jest.requireActual('expo-location'),
  getForegroundPermissionsAsync: jest.fn(async () => ({ status: 'undetermined' })),
  requestForegroundPermissionsAsync: jest.fn(async () => ({ status: 'undetermined' })),
  getCurrentPositionAsync: jest.fn(),
  reverseGeocodeAsync: jest.fn(),
}));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('expo-crypto', () => ({ randomUUID: () => require('node:crypto').randomUUID() }));
require('react-native-gesture-handler/jestSetup');
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// There are no native screens here.
jest.mock('react-native-screens', () => ({
  ...jest.requireActual('react-native-screens'),
  enableScreens: () => undefined,
}));
jest.mock('expo-local-authentication', () => require('./jest/localAuthentication'));
jest.mock('expo-secure-store', () => require('./jest/secureStore'));
jest.mock('@/design-system/components/alerts/textsIn', () => require('./jest/textsIn'));
jest.mock('@gorhom/bottom-sheet', () => require('./jest/bottomSheet'));
jest.mock('expo-notifications', () => require('./jest/notifications'));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
// Its form can't be told to show the field that is typed into.
jest.mock('@/design-system/components/keyboard/fieldInSight', () => ({
  ...jest.requireActual('@/design-system/components/keyboard/fieldInSight'),
  useFieldInSight: () => undefined,
}));
// Nothing scrolls here, so a cabin keeps all its rows as it does in the browser.
jest.mock('@/seatmap/cabin/useMountedStretch', () => require('@/seatmap/cabin/useMountedStretch.web'));
// Tests name texts as they are read, without what holds their words together.
jest.mock('@/design-system/components/text/wholeWords', () => ({ wholeWords: (text: string) => text }));

// On a busy machine a screen takes longer than the second that the library would wait for it, and one that is loaded
// on first use has to be compiled as well. In CI, where nobody waits for a failure, a test also gets a second chance, as
// journeys do; what failed the first time is printed.
require('@testing-library/react-native').configure({ asyncUtilTimeout: process.env.CI ? 40_000 : 10_000 });
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });

/**
 * What the app prints whenever it runs, and React's complaint about each answer and timer that comes when it likes, as it
 * does in the app. Anything else in the output of a test is worth a look.
 */
const CHATTER =
  /^(Survey service:|\[Performance\]|Non-serializable values|An update to %s inside a test was not wrapped in act)/;
for (const level of ['log', 'warn', 'error'] as const) {
  const print = console[level];
  console[level] = (...words) => CHATTER.test(String(words[0])) || print(...words);
}

require('@/testing/timers');

// Loaded only now, after the test's own imports, so that a `jest.mock` of the test still holds for the whole app.
const lifecycle = (): typeof import('@/testing/lifecycle') => require('@/testing/lifecycle');
beforeEach(() => lifecycle().beforeEachTest());
afterEach(() => lifecycle().afterEachTest());
