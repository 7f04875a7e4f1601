import { KeyboardProvider } from 'react-native-keyboard-controller';

/** Stands around the app, so that forms hear of the phone's keyboard. */
export const KeyboardRoot = KeyboardProvider;
