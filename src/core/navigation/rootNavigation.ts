// biome-ignore-all lint/style/noRestrictedImports: what this file hands out takes typed places only
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { CommonActions, StackActions } from '@react-navigation/native';
import type { Place } from './navigation';

type Container = NavigationContainerRef<ParamListBase>;

let provided: Container | undefined;

/** The roof hands over its navigation container. */
export const provideRootNavigation = (container: Container): void => {
  provided = container;
};

/** The root stack, for work that belongs to no screen, such as the renewal of a token. Nothing before it is drawn. */
export function rootNavigation() {
  const container = provided;
  const state = container?.isReady() && container.getRootState();
  if (!container || !state) return undefined;
  const { index, key: target, routes } = state;
  return {
    /** The route on top of the root stack. */
    currentRoute: () => routes[index],
    openRoutes: () => routes,
    /** Calls back once the route has been left. */
    whenLeft: (key: string, onLeave: () => void): void => {
      const stop = container.addListener('state', () => {
        if (container.getRootState()?.routes.some((route) => route.key === key)) return;
        stop();
        onLeave();
      });
    },
    /** The name of the screen in front, however deep it stands. */
    currentScreen: () => container.getCurrentRoute()?.name,
    navigate: ({ name, params }: Place): void =>
      container.dispatch({ ...CommonActions.navigate(name, params), target }),
    /** Above whatever is in front, also above another modal. */
    push: ({ name, params }: Place): void =>
      container.dispatch({ ...StackActions.push(name, params), target }),
    replace: ({ name, params }: Place): void =>
      container.dispatch({ ...StackActions.replace(name, params), target }),
    /** Leaves this one route, and nothing to go back to. The one in front ends what lies below it, which must not object. */
    reset: (place: Place): void =>
      container.dispatch({
        ...CommonActions.reset({ index: 0, routes: [place] }),
        source: routes[index]?.key,
        target,
      }),
  };
}
