import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import {
  NavigationContext,
  useNavigation as useAnyNavigation,
  useRoute as useAnyRoute,
} from '@react-navigation/native';
import { useContext } from 'react';
import type { RootParams } from './params';

/** A route's name and its parameters, which may be left out only where the route needs none. */
type To<Params, Name extends keyof Params, Rest extends unknown[] = []> = Name extends unknown
  ? undefined extends Params[Name]
    ? [name: Name, params?: Params[Name], ...Partial<Rest>]
    : [name: Name, params: Params[Name], ...Partial<Rest>]
  : never;

/** A route as one value. */
export type Place<Params = RootParams> = {
  [Name in keyof Params]: undefined extends Params[Name]
    ? { name: Name; params?: Params[Name] }
    : { name: Name; params: Params[Name] };
}[keyof Params];

/** The ways to the routes of one navigator. What the nearest one does not know, it hands to those around it. */
interface Ways<Params> {
  navigate<Name extends keyof Params>(...to: To<Params, Name, [{ merge?: boolean; pop?: boolean }]>): void;
  navigate(place: Place<Params>): void;
  push<Name extends keyof Params>(...to: To<Params, Name>): void;
  replace<Name extends keyof Params>(...to: To<Params, Name>): void;
  popTo<Name extends keyof Params>(...to: To<Params, Name, [{ merge?: boolean }]>): void;
  reset(state: { index: number; routes: Place<Params>[] }): void;
}

type WithoutNames =
  'addListener' | 'canGoBack' | 'dispatch' | 'getState' | 'goBack' | 'isFocused' | 'setOptions';

/** What every screen can do, wherever it stands. */
export interface Navigation extends Ways<RootParams>, Pick<NavigationProp<ParamListBase>, WithoutNames> {
  pop(count?: number): void;
  popToTop(): void;
  /** The navigator of this id around the screen; name its parameters to open its own routes. */
  getParent<Params = unknown>(id?: string): NavigationIn<Params> | undefined;
}

/** The same, and the routes of the navigator that the screen stands in. */
export type NavigationIn<Params, Name extends keyof Params = never> = Navigation &
  Ways<Params> & { setParams(params: Partial<Params[Name]>): void };

type Route<Params, Name extends keyof Params> = { key: string; name: Name } & (undefined extends Params[Name]
  ? { params?: Params[Name] }
  : { params: Params[Name] });

/** What a navigator gives the screen of a route. */
export interface ScreenProps<Params, Name extends keyof Params> {
  navigation: NavigationIn<Params, Name>;
  route: Route<Params, Name>;
}

/** `useNavigation()` opens the root's routes, `useNavigation<TripParams>()` those of the screen's own stack too. */
export function useNavigation<Params = unknown, Name extends keyof Params = never>() {
  return useAnyNavigation<NavigationIn<Params, Name>>();
}

/** `useNavigation` for what may also stand outside every navigator, such as a header or an error screen. */
export function useNavigationIfAny<Params = unknown>() {
  return useContext(NavigationContext) as NavigationIn<Params> | undefined;
}

/** The route that the screen is drawn for: `useRoute<TripParams, 'TripDetail'>()`. */
export function useRoute<Params, Name extends keyof Params>() {
  return useAnyRoute() as Route<Params, Name>;
}
