import type { View } from 'react-native';

/** Does nothing: phones leave a pull to the list that claims it. */
export const keepPull = (_list: View | null, _isAtTop: () => boolean): void => undefined;
