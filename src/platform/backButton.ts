import { BackHandler, DeviceEventEmitter } from 'react-native';
import { noteWish } from './arrival';

// A subscriber would hear only of what nobody after him has taken.
DeviceEventEmitter.addListener('hardwareBackPress', () => noteWish());

/**
 * Asks before the phone goes back; an answer of true keeps the screen where it is. Who asked last is told first.
 * Returns the unsubscribe function.
 */
export function subscribeBackButton(onBack: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', onBack);
  return () => subscription.remove();
}

/** The phone's back key does nothing until the returned function is called. */
export const ignoreBackKey = (): (() => void) => subscribeBackButton(() => true);
