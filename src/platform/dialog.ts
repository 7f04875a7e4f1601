import type { AlertOptions } from 'react-native';
import { Alert } from 'react-native';

export interface DialogButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface Dialog {
  title: string;
  message?: string;
  buttons?: DialogButton[];
  options?: AlertOptions;
}

/** Shows the system's alert. Texts are already translated. */
export const showDialog = ({ title, message, buttons, options }: Dialog): void =>
  Alert.alert(title, message, buttons, options);

/** The phone draws its own alerts, so there is never one to draw here. */
export const subscribeDialogs =
  (_listener: (dialog: Dialog | undefined) => void): (() => void) =>
  () =>
    undefined;

export const dismissDialog = (): void => undefined;
