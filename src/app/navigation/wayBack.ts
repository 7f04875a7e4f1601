import type { NavigationState, PartialState } from '@react-navigation/native';

export type AnyState = NavigationState | PartialState<NavigationState>;

const keyOf = ({ key, name }: { key?: string; name: string }): string => key ?? name;

/**
 * The screens that going back leads through, the one in front last. Each is named by the keys of the routes that it
 * stands in.
 */
export function wayBack({ history, index, routes }: AnyState): string[] {
  const screensOf = (route: AnyState['routes'][number]): string[] =>
    route.state ? wayBack(route.state).map((screen) => `${keyOf(route)}/${screen}`) : [keyOf(route)];

  // Only tabs keep their own history, in which one may stand several times.
  const visits = history as { key: string }[] | undefined;
  if (!visits) return routes.slice(0, (index ?? routes.length - 1) + 1).flatMap(screensOf);
  return visits.flatMap(({ key }, place) => {
    const screens = routes.filter((route) => route.key === key).flatMap(screensOf);
    // What is open in a tab is left when the way back first comes through it.
    const isLastVisit = !visits.slice(place + 1).some((later) => later.key === key);
    return isLastVisit ? screens : screens.slice(0, 1);
  });
}
