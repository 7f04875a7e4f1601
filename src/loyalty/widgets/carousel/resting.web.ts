import type { ScrollViewProps } from 'react-native';
import type { CarouselLayout } from './layouts';

/** A browser snaps to the cards themselves, this far from the edge, and lets the keyboard scroll what it can reach. */
export const resting = ({ restingPlace }: CarouselLayout, _start: number): ScrollViewProps => ({
  pagingEnabled: true,
  style: { scrollPaddingLeft: restingPlace } as object,
  tabIndex: 0,
});

/** A list that snaps stretches only the boxes that it puts its cards into. */
export const asHighAsTheList = { flexGrow: 1 };
