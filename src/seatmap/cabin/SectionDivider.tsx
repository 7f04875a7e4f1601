/*
 * Builds the heading of a section: title and price on one line, note and points on the next, and
 * the column letters below. Pinned holds it at the upper edge of the view until the section's
 * `end` arrives. The title and price may grow with the device's font up to a limit that depends on
 * `unit`, whereas the letters are captions of the drawing and do not.
 */
import { StyleSheet, View } from 'react-native';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs } from '@/core/copy/translate';
import { formatPriceCurrency, pointsLabel } from '@/core/money/money';
import { TextBase } from '@/design-system/components/text/TextBase';
import { Pinned } from './CabinScroll';
import { Caption } from './Drawing';
import { WALL } from './hull';
import type { Paints } from './paints';
import type { HeadingBlock } from './planCabin';
import { LETTERS_HEIGHT, OVERHANG } from './planCabin';
import { HALF_WINDOW } from './shapes';

/** Title and price stand side by side, which leaves them this much room to grow. */
export const largestTextScale = (unit: number): number => Math.max(1, 1.25 * unit);

/** Headings keep one edge, however narrow the rows below them are. */
const HALF_WIDTH = 160;

interface SectionDividerProps {
  block: HeadingBlock;
  title: string;
  /** A line under the title. */
  note?: CopyId;
  /**
   * Not enough by itself: points also need a price that is not covered and a number of points
   * above zero.
   */
  showsPoints: boolean;
  /** Its seats cost the passenger nothing. */
  isCovered: boolean;
  paints: Paints;
  unit: number;
}

/** A section's name and lowest price, over the letters of its columns; they stay above its rows while those pass. */
export function SectionDivider({
  block,
  isCovered,
  note,
  paints,
  showsPoints,
  title,
  unit,
}: SectionDividerProps) {
  // Without a `price` the right side stays empty, even for a covered section.
  const { columns, end, height, price, y } = block;
  // From the window's edge to the text. A block with a half width of 170 moves the text out to 168
  // units from the middle line; one of 120 leaves it at 160.
  const side = (HALF_WINDOW - Math.max(HALF_WIDTH, block.halfWidth - 2)) * unit;
  // The band ends 4 units inside the walls, 173 from the middle line, so its floor colour does not
  // paint over them.
  const wall = (HALF_WINDOW - WALL + 4) * unit;
  // At a `unit` of 1 text may grow to 1.25 times its size; at 0.7 the limit is 1, since 0.875
  // would shrink it.
  const text = { maxFontScaling: largestTextScale(unit), numberOfLines: 1 };
  const quiet = { ...text, textType: 'caption1', fontColor: 'TextSeconday' } as const;
  // The last OVERHANG units stay uncovered, because the drawing of a row reaches that far above
  // its own strip. The same amount comes off the bottom padding, which keeps title and price clear
  // of the letters.
  return (
    <Pinned top={y * unit} height={(height - OVERHANG) * unit} end={end * unit}>
      <View
        style={[
          styles.band,
          {
            left: wall,
            right: wall,
            paddingHorizontal: side - wall,
            paddingBottom: (LETTERS_HEIGHT - OVERHANG) * unit,
            backgroundColor: paints.floor,
          },
        ]}
      >
        <View style={styles.line}>
          <TextBase {...text} copyID={asIs(title)} textType="footnote" role="heading" style={styles.wide} />
          {price && (
            <TextBase
              {...text}
              copyID={isCovered ? 'TH_SEATMAP_FREE' : 'TH_SEATMAP_PRICE_FROM'}
              copyIDOptions={{ price: formatPriceCurrency(price.total, price.currencyCode) }}
              textType="caption2"
            />
          )}
        </View>
        <View style={styles.line}>
          <View style={styles.wide}>{note && <TextBase {...quiet} copyID={note} />}</View>
          {showsPoints && !isCovered && price && price.totalCPPoints > 0 && (
            <TextBase
              {...quiet}
              copyID="TH_SEATMAP_PRICE_OR"
              copyIDOptions={{ points: pointsLabel(price.totalCPPoints) }}
            />
          )}
        </View>
      </View>
      {columns.map(({ letter, x }) => (
        <Caption
          key={letter}
          centre={[x, height - LETTERS_HEIGHT / 2 - 2]}
          unit={unit}
          color={paints.quiet}
          isSilent
        >
          {letter}
        </Caption>
      ))}
    </Pinned>
  );
}

/**
 * `wide` takes all the room that is left. Its view is there even without a note, which keeps the
 * points at the right edge.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wide: { flex: 1 },
});
