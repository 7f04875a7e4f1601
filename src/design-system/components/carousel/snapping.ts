import type { ScrollViewProps } from 'react-native';

/** Makes a list come to rest on a whole page. */
export const snapping = (width: number): ScrollViewProps => ({
  snapToInterval: width,
  decelerationRate: 'fast',
});
