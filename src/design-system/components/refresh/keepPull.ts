import type { View } from 'react-native';

/** Does nothing: only a browser has to be kept off. */
export const keepPull = (_list: View | null, _isAtTop: () => boolean): void => undefined;
