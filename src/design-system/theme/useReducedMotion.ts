import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isReduced = false;
let isListening = false;
const readers = new Set<() => void>();

function tell(answer: boolean): void {
  isReduced = answer;
  for (const reader of readers) reader();
}

function subscribe(reader: () => void): () => void {
  // One listener for all, never removed: the browser's layer tells listeners apart by their source text, and so
  // removes another component's.
  if (!isListening) {
    isListening = true;
    AccessibilityInfo.isReduceMotionEnabled().then(tell);
    AccessibilityInfo.addEventListener('reduceMotionChanged', tell);
  }
  readers.add(reader);
  return () => readers.delete(reader);
}

/** The same for code outside components, once one of them follows it. */
export const isMotionReduced = (): boolean => isReduced;

/** Whether the traveller asked the device for less movement. */
export const useReducedMotion = (): boolean => useSyncExternalStore(subscribe, () => isReduced);
