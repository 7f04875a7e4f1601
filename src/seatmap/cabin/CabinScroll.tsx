import type { PropsWithChildren, ReactNode } from 'react';
import { useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { WALL } from './hull';
import type { Paints } from './paints';
import type { HeadingBlock } from './planCabin';
import { HALF_WINDOW } from './shapes';

/** Points before the nose and behind the tail. */
const MARGIN = 32;

interface CabinScrollProps {
  testID: string;
  /** Points from the top at which it opens. */
  startOffset: number;
  onScroll?: (offset: number) => void;
  headings: HeadingBlock[];
  drawHeading: (heading: HeadingBlock) => ReactNode;
  paints: Paints;
  unit: number;
}

/** Scrolls a cabin, and keeps the name, the price and the letters of a section above its rows while they pass. */
export function CabinScroll(props: PropsWithChildren<CabinScrollProps>) {
  const { children, drawHeading, headings, onScroll, paints, startOffset, testID, unit } = props;
  const placeAt = (offset: number): number => {
    const top = (offset - MARGIN) / unit;
    return headings.findIndex(({ end, height, y }) => top > y && top + height < end);
  };
  const [place, setPlace] = useState(() => placeAt(startOffset));
  const pinned = headings[place];
  const scroll = useRef<ScrollView>(null);
  // The browser knows no `contentOffset`.
  useLayoutEffect(() => scroll.current?.scrollTo({ y: startOffset, animated: false }), [startOffset]);
  const side = (HALF_WINDOW - WALL + 2.5) * unit;
  return (
    <View style={styles.fill}>
      <ScrollView
        ref={scroll}
        testID={testID}
        contentOffset={{ x: 0, y: startOffset }}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          setPlace(placeAt(contentOffset.y));
          onScroll?.(contentOffset.y);
        }}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        style={styles.fill}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      {pinned && (
        <View
          aria-hidden
          style={[styles.pinned, { width: 2 * HALF_WINDOW * unit, height: pinned.height * unit }]}
        >
          <View
            style={[
              styles.cover,
              { left: side, right: side, backgroundColor: paints.floor, borderColor: paints.wall },
            ]}
          />
          {drawHeading({ ...pinned, y: 0 })}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { alignItems: 'center', paddingVertical: MARGIN },
  pinned: { position: 'absolute', top: 0, alignSelf: 'center' },
  cover: { position: 'absolute', top: 0, bottom: 0, borderBottomWidth: 1 },
});
