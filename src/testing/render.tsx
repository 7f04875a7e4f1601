import type { InitialState, ParamListBase } from '@react-navigation/native';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { render, renderHook } from '@testing-library/react-native';
import type { ComponentType, PropsWithChildren, ReactElement, ReactNode } from 'react';
import { createContext, useContext } from 'react';
import { Provider } from 'react-redux';
import { Providers } from '@/app/startup/providers';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { followLanguage } from '@/core/copy/followLanguage';
import { provideRootNavigation } from '@/core/navigation/rootNavigation';
import { ROOT_STACK_ID, RootStackScreens } from '@/core/navigation/routes';
import { SheetModalHost } from '@/design-system/components/sheets/SheetModalHost';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import type { ThemeName } from '@/design-system/theme/themeSlice';
import { PhoneAlerts } from './device';
import { whenStopped } from './lifecycle';

interface Surroundings {
  theme?: ThemeName;
  /** The route that it stands on, and what that was opened with. */
  route?: string;
  params?: object;
  /** Screens that it can go to, by route. Every other route of the root stack can be reached too, and is empty. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows the parameters of its own route
  screens?: Record<string, ComponentType<any>>;
  /** What is open at the start, if not the one route alone. */
  initialState?: InitialState;
  /** False for what brings a navigation container of its own. */
  hasNavigation?: boolean;
}

const Stack = createNativeStackNavigator();
const Content = createContext<ReactNode>(null);
const Tested = () => useContext(Content);
const Empty = () => null;

function surround(surroundings: Surroundings) {
  const {
    theme = 'dark',
    route = 'Tested',
    params,
    screens,
    initialState,
    hasNavigation = true,
  } = surroundings;
  const navigation = createNavigationContainerRef<ParamListBase>();
  provideRootNavigation(navigation);
  const empty = Object.fromEntries(Object.values(RootStackScreens).map((name) => [name, Empty]));
  const routes = Object.entries({ ...empty, ...screens, [route]: Tested });
  const unfollow = followLanguage(store);
  whenStopped(async () => unfollow());

  const inNavigation = (children: ReactNode) => (
    <NavigationContainer ref={navigation} initialState={initialState}>
      <SheetModalHost>
        <Content value={children}>
          <Stack.Navigator id={ROOT_STACK_ID} initialRouteName={route} screenOptions={{ headerShown: false }}>
            {routes.map(([name, component]) => (
              <Stack.Screen
                key={name}
                name={name}
                component={component}
                initialParams={name === route ? params : undefined}
              />
            ))}
          </Stack.Navigator>
        </Content>
      </SheetModalHost>
    </NavigationContainer>
  );

  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <ThemeScope name={theme}>
          <Providers>{hasNavigation ? inNavigation(children) : children}</Providers>
          <PhoneAlerts />
        </ThemeScope>
      </QueryClientProvider>
    </Provider>
  );
  return { wrapper, navigation };
}

/**
 * Draws a screen, or a piece of one, in all that the app puts around it: store, cache, theme, providers, navigation,
 * toasts, sheets and dialogs. `navigation.getCurrentRoute()` tells where a press has led.
 */
export function renderScreen(content: ReactElement, surroundings: Surroundings = {}) {
  const { wrapper, navigation } = surround(surroundings);
  return { ...render(content, { wrapper }), navigation };
}

/** Runs a hook in the same surroundings. */
export function renderAppHook<Result, Props>(
  hook: (props: Props) => Result,
  { initialProps, ...surroundings }: Surroundings & { initialProps?: Props } = {},
) {
  const { wrapper, navigation } = surround(surroundings);
  return { ...renderHook(hook, { wrapper, initialProps }), navigation };
}
