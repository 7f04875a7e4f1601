import type { BottomTabBarButtonProps, BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { BottomTabBar, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import type { NavigationState, PartialState } from '@react-navigation/native';
import { useNavigationState } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslate } from '@/core/copy/translate';
import type { TabParams } from '@/core/navigation/params';
import { linesOf } from '@/core/navigation/registry';
import { BOTTOM_TABS_STACK_ID } from '@/core/navigation/routes';
import { AboveBar } from '@/design-system/components/containers/AboveBar';
import { guardScreen } from '@/design-system/components/errors/boundaries';
import { useRoomBelow, useStandingFooter } from '@/design-system/components/footer/standingFooters';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { TAB_BAR_HEIGHT } from '@/design-system/theme/looks';
import { noteBar } from '@/platform/arrival';
import { BACK_FROM_A_TAB } from '@/platform/pageHistory';
import { IconBottomNav } from './IconBottomNav';
import { InDateLanguage } from './InDateLanguage';
import { screenArray } from './screenArray';

const Tab = createBottomTabNavigator<Pick<TabParams, keyof TabParams>>();

/** The bar is tall enough to hold the home indicator of a phone; taller system bars are added to it. */
const SPACE_BELOW_TITLES = 20;

/** Screens within a tab that take the bar's room. A booking's confirmation, left standing in its tab, would grow stale. */
const WITHOUT_BAR = ['FlightTrackerMap', 'Confirmation'];

type TabState = NavigationState | PartialState<NavigationState>;

function shownScreen({ index, routes }: TabState): string {
  const route = routes[index ?? routes.length - 1];
  return route?.state ? shownScreen(route.state) : (route?.name ?? '');
}

/** Notices stand above it, as above any footer. */
function StandingBar(props: BottomTabBarProps) {
  return (
    <View ref={noteBar} onLayout={useStandingFooter()}>
      <BottomTabBar {...props} />
    </View>
  );
}

const hasBar = (state: TabState): boolean => !WITHOUT_BAR.includes(shownScreen(state));

const tabBar = (props: BottomTabBarProps) => hasBar(props.state) && <StandingBar {...props} />;

/** The tabs' bar keeps whatever is above it clear of the phone's own. */
const AboveTabs = ({ children }: PropsWithChildren) => (
  <AboveBar isAbove={useNavigationState(hasBar)}>{children}</AboveBar>
);

/** The five tabs, the app's home base. */
export function BottomTabNavigationView() {
  const { currentTheme, isDarkTheme } = useContext(GlobalThemeContext);
  const translateNow = useTranslate();
  const { bottom } = useSafeAreaInsets();
  // A notice below the bar keeps it clear of the phone's own.
  const spaceBelowTitles = useRoomBelow() > 0 ? 0 : Math.max(SPACE_BELOW_TITLES, bottom);

  return (
    <Tab.Navigator
      id={BOTTOM_TABS_STACK_ID}
      backBehavior={BACK_FROM_A_TAB}
      screenLayout={(screen) => (
        <AboveTabs>
          <InDateLanguage>{guardScreen(screen)}</InDateLanguage>
        </AboveTabs>
      )}
      tabBar={tabBar}
      screenOptions={{
        headerShown: false,
        tabBarShowLabel: false,
        // Each tab draws itself. Without a colour the bar would mix one, for which the browser has no code.
        tabBarInactiveTintColor: currentTheme.colors.Text.TextSeconday,
        tabBarStyle: {
          backgroundColor: currentTheme.colors.Background.Background0,
          borderTopWidth: 0,
          height: TAB_BAR_HEIGHT - SPACE_BELOW_TITLES + spaceBelowTitles,
          paddingBottom: 0,
        },
        tabBarItemStyle: styles.item,
      }}
    >
      {linesOf(screenArray).map(([name, { title, icon: Icon, ...root }]) => (
        <Tab.Screen
          key={name}
          name={name}
          options={{
            title,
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
          {() => ('load' in root ? <LazyScreen load={root.load} /> : <root.component />)}
        </Tab.Screen>
      ))}
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({
  item: { height: TAB_BAR_HEIGHT },
  button: { width: '100%' },
});
