import type { ReactNode } from 'react';
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { Animated, View } from 'react-native';
import { Pagination } from '@/design-system/components/carousel/Pagination';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import { isWeb } from '@/platform/device';
import { useFrame } from '@/platform/frame';
import type { CarouselLayout, CompareLevelsOptions, DefaultOptions, Page, SimpleOptions } from './layouts';
import { compareLevelsLayout, defaultLayout, simpleLayout } from './layouts';
import { asHighAsTheList, resting } from './resting';

interface CarouselProps<Item> {
  dataList: readonly Item[];
  renderCard: (item: Item, width: number) => ReactNode;
  /** One card in view, with its neighbours at the sides; the first of the options that is given counts. */
  optsCompareLevels?: CompareLevelsOptions;
  /** Cards of so many columns. */
  optsSimple?: SimpleOptions;
  /** Pages of one width. */
  optsDefault?: DefaultOptions;
  /** Told of the card that has come into view, whatever brought it there. */
  onChangeItem?: (index: number) => void;
  testID?: string;
}

/** Cards side by side that follow the finger, and below them a dot for each. */
export function AnimatedCarousel<Item>(props: CarouselProps<Item>) {
  const { dataList, onChangeItem, renderCard, testID } = props;
  const { width } = useFrame();
  const layout = layoutOf(props, width);
  const { handleScroll, list, page, scrollX, start, turn } = useAnimatedCarouselController(
    layout,
    width,
    onChangeItem,
  );
  return (
    <View testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <Animated.ScrollView
        ref={list}
        horizontal
        {...resting(layout, start)}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
      >
        {dataList.map((item, index) => (
          <Animated.View key={index} style={[asHighAsTheList, styleOf(scrollX, layout.pages[index])]}>
            {renderCard(item, layout.cardWidth)}
          </Animated.View>
        ))}
      </Animated.ScrollView>
      {layout.restAt.length > 1 && (
        <Pagination
          pages={layout.restAt.length}
          currentPage={page}
          nextPage={() => turn(1)}
          prevPage={() => turn(-1)}
        />
      )}
    </View>
  );
}

function layoutOf<Item>({ dataList, ...options }: CarouselProps<Item>, width: number): CarouselLayout {
  const count = dataList.length;
  if (options.optsCompareLevels) return compareLevelsLayout(count, options.optsCompareLevels, width);
  if (options.optsSimple) return simpleLayout(count, options.optsSimple, width);
  return defaultLayout(count, options.optsDefault ?? {}, width);
}

/** No render moves a card: it hangs on the offset itself. */
function styleOf(scrollX: Animated.Value, { motion, offset: _, ...box }: Page = { offset: 0, width: 0 }) {
  if (!motion) return box;
  const follow = (outputRange: number[]) =>
    scrollX.interpolate({ inputRange: motion.offsets, outputRange, extrapolate: 'clamp' });
  const scale = motion.scale ? [{ scale: follow(motion.scale) }] : [];
  return { ...box, transform: [{ translateX: follow(motion.shift) }, ...scale] };
}

/** So long a list may take to the next card, in milliseconds. */
const GLIDE = 500;

function useAnimatedCarouselController(
  { initialScrollIndex, restAt }: CarouselLayout,
  width: number,
  onChangeItem?: (index: number) => void,
) {
  const [start] = useState(() => restAt[initialScrollIndex] ?? 0);
  const [scrollX] = useState(() => new Animated.Value(start));
  const [page, setPage] = useState(initialScrollIndex);
  const list = useRef<ScrollView>(null);
  const isStill = useReducedMotion();

  const showPage = (index: number, animated: boolean): void =>
    list.current?.scrollTo({ x: restAt[index] ?? restAt.at(-1) ?? 0, animated });

  /** Where the last press leads: one that follows at once goes on from there. */
  const way = useRef({ to: 0, until: 0 });
  const turn = (by: 1 | -1): void => {
    const now = Date.now();
    const from = now < way.current.until ? way.current.to : page;
    const to = Math.max(0, Math.min(from + by, restAt.length - 1));
    way.current = { to, until: now + GLIDE };
    showPage(to, !isStill);
  };

  // A browser knows no offset to begin with, and where the list rests depends on its width.
  const stayOnPage = useEffectEvent((_width: number) => showPage(page, false));
  useLayoutEffect(() => stayOnPage(width), [width]);

  return {
    handleScroll: Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
      useNativeDriver: !isWeb,
      listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        const { x } = nativeEvent.contentOffset;
        const distances = restAt.map((rest) => Math.abs(rest - x));
        const nearest = distances.indexOf(Math.min(...distances));
        if (nearest === page) return;
        setPage(nearest);
        onChangeItem?.(nearest);
      },
    }),
    list,
    page,
    scrollX,
    start,
    turn,
  };
}
