import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { ModalType } from './modals';
import type { RootStackScreen } from './routes';

/** Loads a component on first use, so that start-up work does not grow with the app. */
export type LoadComponent = () => Promise<{ default: ComponentType<never> }>;

/** A route that a feature adds to the root stack. */
export interface RootRoute {
  name: RootStackScreen;
  load: LoadComponent;
  options?: NativeStackNavigationOptions;
}

/** A kind of modal content that a feature adds. It is given the route's other parameters and `navigation`. */
export interface ModalContent {
  type: ModalType;
  load: LoadComponent;
}
