import type { ViewStyle } from 'react-native';

/** Keeps content out of reach that only lends its size; in a browser the keyboard would still get to it. */
export const untouched = { visibility: 'hidden' } as ViewStyle;
