import type { PropsWithChildren } from 'react';
import type { ColorValue } from 'react-native';

/** Flags of the phone's own menus. */
export interface MenuAttributes {
  destructive?: boolean;
  disabled?: boolean;
  hidden?: boolean;
}

/** An entry of a menu, ready to show. */
export interface ShownAction {
  id: string;
  title: string;
  image?: string;
  imageColor?: ColorValue;
  attributes?: MenuAttributes;
}

/** Names the entry that was chosen. */
export interface MenuEvent {
  nativeEvent: { event: string };
}

export type MenuViewProps = PropsWithChildren<{
  actions: ShownAction[];
  onPressAction: (event: MenuEvent) => void;
  title?: string;
  themeVariant: 'dark' | 'light';
  shouldOpenOnLongPress: boolean;
  /** What a screen reader calls the thing that opens the menu. */
  label: string;
}>;
