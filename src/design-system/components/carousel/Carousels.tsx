/*
 * Lays cards in a horizontal scroll view and keeps a page number in step with it. Swiping derives
 * the page from the scroll offset; the arrows go the other way, scrolling to a page and setting
 * its number. Both paths clamp to the existing pages. The dots and arrows appear only when there
 * is more than one page.
 */
import type { ReactElement } from 'react';
import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { ScrollView, View } from 'react-native';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import { useFrame } from '@/platform/frame';
import { Pagination } from './Pagination';
import { snapping } from './snapping';

interface CarouselsProps {
  /** The cards, each with its key. */
  renderComponents: ReactElement[];
  /** The width of a page; that of the screen's content unless given. */
  widthScreen?: number;
  /** Cards on a page. */
  sizeElements?: number;
  testID?: string;
}

/** Cards side by side, to be swiped or stepped through. */
export function Carousels({ renderComponents, widthScreen, sizeElements = 1, testID }: CarouselsProps) {
  const { currentPage, handleEndDrag, lengthCarousel, nextPage, prevPage, refScrollView, width } =
    useCarouselsController(widthScreen, renderComponents.length, sizeElements);
  return (
    <View testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <ScrollView
        ref={refScrollView}
        horizontal
        {...snapping(width)}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={5}
        onScroll={handleEndDrag}
        onScrollEndDrag={handleEndDrag}
      >
        {renderComponents.map((card) => (
          <View key={card.key}>{card}</View>
        ))}
      </ScrollView>
      {lengthCarousel > 1 && <Pagination pages={lengthCarousel} {...{ currentPage, nextPage, prevPage }} />}
    </View>
  );
}

export function useCarouselsController(widthScreen: number | undefined, count: number, sizeElements: number) {
  const fullScreen = useFrame().width - 2 * HORIZONTAL_PADDING;
  // A width of 0 also falls back to the screen's, as the offset is divided by this value below.
  const width = widthScreen || fullScreen;
  // Rounded up so that a partly filled page counts: 5 cards, 2 to a page, make 3 pages.
  const lengthCarousel = Math.ceil(count / sizeElements);
  const refScrollView = useRef<ScrollView>(null);
  const isStill = useReducedMotion();
  const [page, setCurrentPage] = useState(0);
  // With no cards the upper bound is -1, and the outer maximum still gives 0.
  const within = (wanted: number): number => Math.max(0, Math.min(wanted, lengthCarousel - 1));
  // Clamped again on each render, because cards may go away: a stored page 4 reads as 1 once two
  // pages are left.
  const currentPage = within(page);

  const step = (by: number): void => {
    const next = within(currentPage + by);
    // At either end a step leads nowhere, so neither scroll nor state is touched.
    if (next === currentPage) return;
    refScrollView.current?.scrollTo({ x: next * width, animated: !isStill });
    setCurrentPage(next);
  };

  return {
    currentPage,
    // The nearest page wins: at width 300 an offset of 460 is 1.53 pages, which gives page 2.
    // Clamping absorbs offsets beyond the ends, as when the view bounces.
    handleEndDrag: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void =>
      setCurrentPage(within(Math.round(nativeEvent.contentOffset.x / width))),
    lengthCarousel,
    nextPage: () => step(1),
    prevPage: () => step(-1),
    refScrollView,
    width,
  };
}
