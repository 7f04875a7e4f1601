/*
 * Runs the modal inside a real native stack, so that leaving it can be seen as a return to the
 * screen below. Each case opens the modal, reads the text, leaves by one of the two buttons and
 * then checks the logged views.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { asIs } from '@/core/copy/translate';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { vendorLog } from '@/platform/vendorLog';
import SupportModalComponent from './SupportModalComponent';

const Stack = createNativeStackNavigator();
/**
 * Lets the test navigate and read the current route from outside the rendered tree.
 */
const ref = createNavigationContainerRef<Record<string, undefined>>();

const viewed = () => vendorLog.of('analytics', 'logScreenView').map(({ args }) => args[0]);

// The first title has a screen name of its own; the second is unknown and falls back to the
// default name. Between them the cases also cover both ways out.
test.each([
  ['ZQR_MENU_MORE_CONTRACTOFCARRIAGE', 'Done', 'ContractOfCarriage'],
  ['ZQR_SOMETHING_ELSE', 'Back', 'ComprehensivePrivacyPolicy'],
])('%s can be read and left with "%s", and counts as one view', async (title, wayOut, name) => {
  render(
    <ThemeScope name="dark">
      <NavigationContainer ref={ref}>
        <Stack.Navigator>
          <Stack.Screen name="More">{() => null}</Stack.Screen>
          <Stack.Screen name="Modal">
            {({ navigation }) => (
              <SupportModalComponent
                navigation={navigation}
                title={asIs(title)}
                information={asIs('A long text')}
              />
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </ThemeScope>,
  );
  await act(async () => ref.navigate('Modal'));
  screen.getByText('A long text');
  fireEvent.press(screen.getByRole('button', { name: wayOut }));
  await waitFor(() => expect(ref.getCurrentRoute()?.name).toBe('More'));
  // Comparing the whole list, not just looking for an entry, makes a second logged view fail the
  // test.
  expect(viewed()).toEqual([{ screen_class: name, screen_name: name }]);
});
