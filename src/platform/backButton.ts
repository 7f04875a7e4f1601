import { BackHandler } from 'react-native';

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
