import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import type { PropsWithChildren } from 'react';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslate } from '@/core/copy/translate';
import type { TabParams } from '@/core/navigation/params';
import { BOTTOM_TABS_STACK_ID } from '@/core/navigation/routes';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { logGlobalCustomEvent } from '@/telemetry/screens/crash';
import { IconBottomNav, TAB_BAR_HEIGHT } from './IconBottomNav';
import { screenArray } from './screenArray';

const Tab = createBottomTabNavigator<Pick<TabParams, keyof TabParams>>();

/** The bar is tall enough to hold the home indicator of a phone; taller system bars are added to it. */
const SPACE_BELOW_TITLES = 20;

/** The five tabs, the app's home base. */
export function BottomTabNavigationView() {
  const { currentTheme, isDarkTheme } = useContext(GlobalThemeContext);
  const translateNow = useTranslate();
  const { bottom } = useSafeAreaInsets();

  return (
    <Tab.Navigator
      id={BOTTOM_TABS_STACK_ID}
      screenOptions={{
        headerShown: false,
        tabBarHideOnKeyboard: true,
        tabBarShowLabel: false,
        tabBarStyle: {
          backgroundColor: currentTheme.colors.Background.Background0,
          borderTopWidth: 0,
          height: TAB_BAR_HEIGHT + Math.max(0, bottom - SPACE_BELOW_TITLES),
          paddingBottom: 0,
        },
        tabBarItemStyle: styles.item,
      }}
    >
      {screenArray.map(({ name, title, icon: Icon, ...root }) => (
        <Tab.Screen
          key={name}
          name={name}
          options={{
            title: translateNow(title),
            tabBarAccessibilityLabel: translateNow(title),
            tabBarButton: (props: BottomTabBarButtonProps) => {
              const isFocused = props['aria-selected'] === true;
              return (
                <PlatformPressable {...props} style={styles.button}>
                  <IconBottomNav
                    icon={<Icon focused={isFocused} isDarkTheme={isDarkTheme} />}
                    title={title}
                    focused={isFocused}
                  />
                </PlatformPressable>
              );
            },
          }}
        >
          {() => (
            <TabBoundary name={name}>
              {'load' in root ? <LazyScreen load={root.load} /> : <root.component />}
            </TabBoundary>
          )}
        </Tab.Screen>
      ))}
    </Tab.Navigator>
  );
}

/** A crash that a tab's own screens don't catch leaves the bar and the other tabs alone. */
function TabBoundary({ children, name }: PropsWithChildren<{ name: string }>) {
  const reportCrash = (error: Error, componentStack: string): void => {
    logGlobalCustomEvent(error, componentStack, { boundaryType: name });
  };
  return (
    <ErrorBoundary FallbackComponent={CrashedTab} onError={reportCrash}>
      {children}
    </ErrorBoundary>
  );
}

const CrashedTab = ({ resetError }: ErrorFallbackProps) => (
  <FullScreenError hasDescription hasRefreshButton onRefresh={resetError} />
);

const styles = StyleSheet.create({
  item: { height: TAB_BAR_HEIGHT },
  // The frame that the keyboard draws would be cut off at the window's edge.
  button: { width: '100%', outlineOffset: -2 },
});
