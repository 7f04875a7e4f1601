import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentPropsWithRef, PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { DeepLinksProvider } from '@/core/navigation/DeepLinksProvider';
import { RootStackScreens } from '@/core/navigation/routes';
import { getStore } from '@/core/store/access';
import { SheetModalHost } from '@/design-system/components/sheets/SheetModalHost';
import { ToastsNotificationsProvider } from '@/design-system/components/toasts/ToastsNotificationsProvider';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { TripSurroundings } from '../data/testing';
import { setReservationKey } from '../store/reserveFlowSlice';

const Stack = createNativeStackNavigator();

/** What the screens of a trip stand in, from the store to the sheets, for tests that navigate between them. */
export const TripNavigation = ({
  children,
  ...container
}: ComponentPropsWithRef<typeof NavigationContainer>) => (
  <TripSurroundings>
    <ThemeScope name="dark">
      <ToastsNotificationsProvider>
        <DeepLinksProvider>
          <NavigationContainer {...container}>
            <SheetModalHost>{children}</SheetModalHost>
          </NavigationContainer>
        </DeepLinksProvider>
      </ToastsNotificationsProvider>
    </ThemeScope>
  </TripSurroundings>
);

/** A screen that shows pieces of the trip in progress, for tests; a modal opened over it shows its parameters. */
export const TripScreen = ({ children }: PropsWithChildren) => (
  <TripNavigation>
    <Stack.Navigator>
      <Stack.Screen name="Trip">{() => children}</Stack.Screen>
      <Stack.Screen name={RootStackScreens.MODAL}>
        {({ route }) => <Text testID="modal">{JSON.stringify(route.params)}</Text>}
      </Stack.Screen>
    </Stack.Navigator>
  </TripNavigation>
);

export const openTrip = (pnr: string): void => {
  getStore().dispatch(setReservationKey({ pnr, lastName: 'GARCIA' }));
};
