import type { ParamListBase, TypedNavigator } from '@react-navigation/native';
import type { NativeStackNavigationOptions, NativeStackTypeBag } from '@react-navigation/native-stack';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Copy } from '../copy/translate';

export interface StackOptions extends NativeStackNavigationOptions {
  /** The title of the browser's page while the screen is on top. The browser's history keeps it: no names, no codes. */
  title?: Copy;
}

/** A list of parameters as the navigation library takes it: no interface, but a plain copy of one. */
type Listed<Params> = Extract<{ [Name in keyof Params]: Params[Name] }, ParamListBase>;

type Stack<Params> = TypedNavigator<
  Omit<NativeStackTypeBag<Listed<Params>, string | undefined>, 'ScreenOptions'> & {
    ScreenOptions: StackOptions;
  }
>;

/** A stack whose screens are checked against their names and parameters: `createStack<TripParams>()`. */
export const createStack = <Params>() => createNativeStackNavigator() as unknown as Stack<Params>;
