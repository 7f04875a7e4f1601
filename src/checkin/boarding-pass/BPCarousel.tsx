/*
 * Shows boarding passes as full-width pages that can be swiped or stepped through with arrows,
 * with a row of dots below. The parent owns the index: swipes and arrows report a new one through
 * `onIndexChange`, and it comes back as a prop for the arrows and the spoken label. The dots
 * instead follow an animated position fed by the scroll offset, so they move along with the
 * finger. A single pass gets neither scrolling nor pagination.
 */
import type { ReactElement } from 'react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { Animated, ScrollView, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { News } from '@/design-system/components/alerts/News';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { snapping } from '@/design-system/components/carousel/snapping';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { DISABLED_OPACITY } from '@/design-system/theme/looks';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import CustomIcon from '@/icons/CustomIcon';
import { useFrame } from '@/platform/frame';

interface BPCarouselProps {
  /** The passes, each with its key. */
  pages: ReactElement[];
  /** The place of the one on show. */
  index: number;
  /** Whose that is. */
  holder: string;
  /**
   * Called on each scroll event, so often with the index that is already on show; the handler
   * should bear repeats.
   */
  onIndexChange: (index: number) => void;
}

/** The passes side by side. Each fills the width: a reader at the gate must never see two codes at once. */
export function BPCarousel({ pages, index, holder, onIndexChange }: BPCarouselProps) {
  const translate = useTranslate();
  const { width } = useFrame();
  const isStill = useReducedMotion();
  const strip = useRef<ScrollView>(null);
  // Counted in pages, not pixels, and fractional during a swipe. Kept in state so that renders
  // share one value and the dots stay attached to it.
  const [position] = useState(() => new Animated.Value(index));
  // Fixed at the first render: an offset that followed `index` would move the strip again while it
  // is being swiped.
  const [start] = useState({ x: index * width, y: 0 });
  const last = pages.length - 1;
  // With three passes, 3 becomes 2 and -1 becomes 0. With none, `last` is -1 and the result is
  // still 0.
  const within = (page: number): number => Math.max(0, Math.min(page, last));

  // Phones begin where `contentOffset` says; a browser has to be scrolled there.
  const begin = useEffectEvent(() => {
    if (index > 0) strip.current?.scrollTo({ x: index * width, animated: false });
  });
  // Runs once, on mount; the effect event reads `index` and `width` without making them
  // dependencies, so later changes do not scroll the strip back.
  useEffect(() => begin(), []);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
    // At a width of 400, an offset of 600 gives 1.5: the dots stand halfway, and rounding reports
    // page 2. A bounce past either end is clamped for the index only.
    const page = nativeEvent.contentOffset.x / width;
    position.setValue(page);
    onIndexChange(within(Math.round(page)));
  };
  // The arrows are only `aria-disabled`, so a press at an end still arrives here; the clamp turns
  // it into a scroll to the same page. With reduced motion the strip jumps instead of gliding.
  const step = (by: number): void => {
    strip.current?.scrollTo({ x: within(index + by) * width, animated: !isStill });
    onIndexChange(within(index + by));
  };

  return (
    <View>
      <ScrollView
        ref={strip}
        horizontal
        {...(last > 0 && snapping(width))}
        scrollEnabled={last > 0}
        showsHorizontalScrollIndicator={false}
        contentOffset={start}
        scrollEventThrottle={16}
        onScroll={follow}
      >
        {pages.map((page) => (
          <View key={page.key} style={{ width, paddingTop: 4, paddingHorizontal: HORIZONTAL_PADDING }}>
            {page}
          </View>
        ))}
      </ScrollView>
      {last > 0 && (
        <Pagination>
          <Arrow
            aria-label={translate('CKI_BOARDINGPASS_PREVIOUS')}
            aria-disabled={index === 0}
            onPress={() => step(-1)}
          >
            <CustomIcon name="SystemControlsChevronleft16" />
          </Arrow>
          <Dots
            accessible
            role="img"
            aria-label={translate('CKI_BOARDINGPASS_PASS_OF', {
              num: index + 1,
              total: last + 1,
              name: holder,
            })}
          >
            {pages.map((page, place) => (
              <BPPaginationItem key={page.key} index={place} position={position} />
            ))}
          </Dots>
          <Arrow
            aria-label={translate('CKI_BOARDINGPASS_NEXT')}
            aria-disabled={index === last}
            onPress={() => step(1)}
          >
            <CustomIcon name="SystemControlsChevronright16" />
          </Arrow>
        </Pagination>
      )}
    </View>
  );
}

const DOT = 5;

/** A dot that grows into a bar as its pass comes into view. */
export function BPPaginationItem({ index, position }: { index: number; position: Animated.Value }) {
  const { colors } = useTheme();
  // Peaks when this dot's page is on show and is clamped one page away. Halfway between two pages
  // both dots are 22 wide, (39 + 5) / 2, so the row keeps its total width. The fill slides by 10,
  // twice the dot's size, and is hidden by the overflow on dots that are not current.
  const along = (outputRange: number[]) =>
    position.interpolate({ inputRange: [index - 1, index, index + 1], outputRange, extrapolate: 'clamp' });
  return (
    <Animated.View
      style={{
        width: along([DOT, 39, DOT]),
        height: DOT,
        borderRadius: DOT,
        overflow: 'hidden',
        backgroundColor: colors.MAIN_TINTS.WARM_GRAY,
      }}
    >
      <Animated.View
        style={{
          flex: 1,
          borderRadius: DOT,
          backgroundColor: colors.Text.TextLinks,
          transform: [{ translateX: along([-10, 0, 10]) }],
        }}
      />
    </Animated.View>
  );
}

const Pagination = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  margin-bottom: -16px;
`;

const Dots = styled(News)`
  flex-direction: row;
  justify-content: space-evenly;
  gap: 6px;
  min-width: 100px;
`;

/** At its end an arrow does nothing, but keeps the focus that brought the traveller there. */
const Arrow = styled(Touchable)`
  align-items: center;
  justify-content: center;
  opacity: ${(arrow) => (arrow['aria-disabled'] ? DISABLED_OPACITY : 1)};
`;
