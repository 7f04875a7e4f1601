import type { ScrollViewProps } from 'react-native';

/** A browser snaps to the cards themselves, and lets the keyboard scroll what it can reach. */
export const snapping = (_width: number): ScrollViewProps => ({ pagingEnabled: true, tabIndex: 0 });
