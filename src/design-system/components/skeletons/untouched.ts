import type { ViewStyle } from 'react-native';

/** Keeps content out of reach that only lends its size. */
export const untouched: ViewStyle = { pointerEvents: 'none' };
