/*
 * Lays out the screens of the More tab as one stack, from the menu to contact and notification
 * preferences. The names come from `MoreScreens`, the flight tracker is loaded through
 * `LazyScreen`, and changes of the stack's state go to `recordView`, so the screens need not send
 * that event themselves.
 */
import { createStack } from '@/core/navigation/createStack';
import { MoreScreens } from '@/core/navigation/moreScreens';
import { onShownScreen } from '@/core/navigation/onShownScreen';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { NotificationPreferences } from '@/notifications/preferences/NotificationPreferences';
import { ContactView } from './contact/ContactView';
import { DisplaySettings } from './display/DisplaySettings';
import { Preferences } from './menu/Preferences';
import { succesRateViewCustomEvent } from './preferenceEvents';
import type { MoreParams } from './routes';
import { SupportAndLegal } from './support/SupportAndLegal';

const Stack = createStack<MoreParams>();

/**
 * The import sits inside a function, so this module does not load the flight tracker when it is
 * itself loaded; that starts when the function is called.
 */
const loadTracker = () => import('@/flight-tracker/App');
/**
 * Defined once, outside the navigator: a component created during render would be a new type each
 * time, and React would remount the screen and lose its state.
 */
const FlightTracker = () => <LazyScreen load={loadTracker} />;

/** Each change of the stack is one view of the screen then on top. */
const recordView = onShownScreen((boundaryType) => succesRateViewCustomEvent({ boundaryType }));

/**
 * No initial route is named, so the order counts: the first screen listed, the menu, is the one
 * the stack opens on. The navigator's own header is off, and a screen has to draw its title and
 * way back itself, as `ContactView` does with `TitleHeader`.
 */
export function MoreNavigator() {
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, animation: 'slide_from_right' }}
      screenListeners={{ state: recordView }}
    >
      <Stack.Screen
        name={MoreScreens.MENU}
        options={{ title: 'ZQR_MENU_MORE_PREFERENCESANDMORE' }}
        component={Preferences}
      />
      <Stack.Screen
        name={MoreScreens.FLIGHT_TRACKER}
        options={{ title: 'ZQR_MENU_MORE_FLIGHTSTATUS' }}
        component={FlightTracker}
      />
      <Stack.Screen
        name={MoreScreens.SUPPORT_AND_LEGAL}
        options={{ title: 'ZQR_MENU_MORE_SUPPORTANDLEGAL' }}
        component={SupportAndLegal}
      />
      <Stack.Screen
        name={MoreScreens.DISPLAY_SETTINGS}
        options={{ title: 'ZQR_MENU_MORE_DISPLAY' }}
        component={DisplaySettings}
      />
      <Stack.Screen
        name={MoreScreens.CONTACT}
        options={{ title: 'ZQR_MENU_MORE_CONTACTZENQORA' }}
        component={ContactView}
      />
      <Stack.Screen
        name={MoreScreens.NOTIFICATION_PREFERENCES}
        options={{ title: 'ZQR_MENU_MORE_NOTIFICATIONS' }}
        component={NotificationPreferences}
      />
    </Stack.Navigator>
  );
}
