/*
 * Renders single rows and a section header inside a navigation container, then checks what a press
 * leads to: the current route, the address given to `Linking`, the reported call or the alert.
 * `show` puts the element under test on the first screen, and the tests read the route back
 * through the shared `navigation` ref. Spies replace the platform's calls, so no dialler or dialog
 * opens.
 */
import type { ParamListBase } from '@react-navigation/native';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Alert, Linking } from 'react-native';
import { asIs, translate } from '@/core/copy/translate';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { vendorLog } from '@/platform/vendorLog';
import Section from './Section';
import SectionItem from './SectionItem';

const Stack = createNativeStackNavigator();
/**
 * The container in `show` fills this ref, so it has a route to tell only after rendering.
 */
const navigation = createNavigationContainerRef<ParamListBase>();
/**
 * Gives the target screens something to render; a name that is not registered could not be
 * navigated to.
 */
const Nothing = () => null;

const show = (element: ReactElement) =>
  render(
    <ThemeScope name="dark">
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="List">{() => element}</Stack.Screen>
          <Stack.Screen name="Contact" component={Nothing} />
          <Stack.Screen name="Modal" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </ThemeScope>,
  );

/**
 * Keeps only the parameters of `contact_call`, so other events from the same press do not count.
 */
const callsReported = () =>
  vendorLog
    .of('analytics', 'logEvent')
    .filter(({ args: [name] }) => name === 'contact_call')
    .map(({ args: [, parameters] }) => parameters);

// Without this, the rejecting `openURL` of one test would stay in place for the next.
afterEach(() => jest.restoreAllMocks());

test('a phone row opens its screen, dials and reports the call', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const data = {
    title: asIs('México'),
    code: 'MX',
    page: 'Contact' as const,
    webViewLink: 'tel://525551334000',
  };
  show(<SectionItem data={data} isHomePreviousScreen />);
  fireEvent.press(screen.getByText('México'));

  expect(navigation.getCurrentRoute()?.name).toBe('Contact');
  expect(open).toHaveBeenCalledWith('tel://525551334000');
  // An array must match in length too, so a second report of the same press would fail here.
  await waitFor(() =>
    expect(callsReported()).toMatchObject([{ country_code: 'MX', sub_funnel_name: 'Contact Home' }]),
  );
});

test('a link that cannot be opened says so', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no dialler'));
  show(<SectionItem data={{ title: asIs('México'), webViewLink: 'tel://525551334000' }} />);
  fireEvent.press(screen.getByText('México'));
  await waitFor(() =>
    expect(alert.mock.calls).toMatchObject([[translate('GENERAL_MORE_MENU_CONTACT_ERROR_LINK')]]),
  );
});

test('a row with more to say opens the support modal', () => {
  show(<SectionItem data={{ title: asIs('Pets'), onOpenModal: true }} />);
  fireEvent.press(screen.getByText('Pets'));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'Modal',
    params: { type: 'MODAL_SUPPORT', title: 'Pets', information: '' },
  });
});

test.each([
  ['an empty list shows its count and no link', 0, 'Call (0)', 0],
  ['a list with rows shows both', 2, 'Call (2)', 1],
])('%s', (_, sectionItemsCount, title, links) => {
  show(
    <Section
      name="GENERAL_CALL"
      showItemsCount
      nextViewLink
      nextViewCTA="GENERAL_CLOSE"
      {...{ sectionItemsCount }}
    />,
  );
  expect(screen.getByRole('heading', { name: title })).toBeTruthy();
  // `queryAllByText` gives an empty list instead of throwing, so one assertion covers both 0 and 1
  // links.
  expect(screen.queryAllByText('Close')).toHaveLength(links);
});
