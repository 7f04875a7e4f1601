import type { AlertOptions } from 'react-native';
import { Alert, Dimensions } from 'react-native';
import { noteWish } from './arrival';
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

/** How long a second half may follow. An iPhone tells of the answer when its alert has gone, Android at once. */
const AGAIN_MS = isAndroid ? 500 : 300;

let answered: ReturnType<typeof setTimeout> | undefined;

const answeredBy = ({ onPress, ...button }: DialogButton): DialogButton => ({
  ...button,
  onPress: () => {
    noteWish();
    clearTimeout(answered);
    answered = setTimeout(() => {
      answered = undefined;
    }, AGAIN_MS);
    onPress?.();
  },
});

/** Whether a press may be the second half of one that has answered an alert, whose buttons lie below the middle. */
export function isAnsweredAgain(y: number): boolean {
  const place = y / Dimensions.get('window').height;
  if (!answered || place < 0.48 || place > 0.8) return false;
  clearTimeout(answered);
  answered = undefined;
  return true;
}

/** Shows the system's alert. Texts are already translated. */
export const showDialog = ({ title, message, buttons, options }: Dialog): void =>
  Alert.alert(title, message, buttons?.map(answeredBy), options);

/** The phone draws its own alerts, so there is never one to draw here. */
export const subscribeDialogs =
  (_listener: (dialog: Dialog | undefined) => void): (() => void) =>
  () =>
    undefined;

export const dismissDialog = (): void => undefined;
