import type { AlertOptions } from 'react-native';
import { Alert } from 'react-native';
import { noteArrival, noteWish } from './arrival';
import { isAndroid } from './device';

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

/** What the alert covered is there again, and takes no second half of a double press. */
const answeredBy = ({ onPress, ...button }: DialogButton): DialogButton => ({
  ...button,
  onPress: () => {
    noteWish(0);
    noteArrival();
    // An iPhone tells of the answer when its alert has gone, Android at once.
    if (isAndroid) setTimeout(noteArrival, 200);
    onPress?.();
  },
});

/** Shows the system's alert. Texts are already translated. */
export const showDialog = ({ title, message, buttons, options }: Dialog): void =>
  Alert.alert(title, message, buttons?.map(answeredBy), options);

/** The phone draws its own alerts, so there is never one to draw here. */
export const subscribeDialogs =
  (_listener: (dialog: Dialog | undefined) => void): (() => void) =>
  () =>
    undefined;

export const dismissDialog = (): void => undefined;
