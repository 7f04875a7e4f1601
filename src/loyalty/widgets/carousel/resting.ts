import type { ScrollViewProps } from 'react-native';
import type { CarouselLayout } from './layouts';

/** Where the list begins, and makes it come to rest with a card in its place. */
export const resting = (
  { decelerationRate, isPaged, restAt }: CarouselLayout,
  start: number,
): ScrollViewProps => ({
  contentOffset: { x: start, y: 0 },
  decelerationRate,
  pagingEnabled: isPaged,
  snapToOffsets: isPaged ? undefined : restAt,
});

/** The list stretches its cards to the height of the tallest. */
export const asHighAsTheList = {};
