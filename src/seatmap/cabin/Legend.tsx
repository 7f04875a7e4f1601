/*
 * Draws a sample seat for each entry with its name beneath, in one row centred on the middle line.
 * The samples go through the same `seatShapes` as the seats of the cabin, so a change to a look
 * shows in both.
 */
import { View } from 'react-native';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { Caption, Drawing } from './Drawing';
import type { Paints, SeatLook } from './paints';
import { seatShapes } from './paints';
import { glyphOf } from './seatGlyphs';

/**
 * The order here is the order from left to right.
 */
const ENTRIES: [SeatLook, CopyId][] = [
  ['free', 'TH_SEATMAP_STATE_FREE'],
  ['accent', 'TH_SEATMAP_STATE_CHOSEN'],
  ['taken', 'TH_SEATMAP_STATE_TAKEN'],
  ['barred', 'TH_SEATMAP_STATE_BARRED'],
];

/**
 * The legend starts this many units above `bottom`.
 */
const HEIGHT = 100;
/**
 * Captions are 8 units wider than this, so the boxes of neighbours overlap a little.
 */
const COLUMN = 70;

interface LegendProps {
  /** Where the nose ends and the cabin begins. */
  bottom: number;
  freeColor: string;
  paints: Paints;
  unit: number;
}

/** What the seats mean, written into the nose. Seats tell a screen reader their state by themselves. */
export function Legend({ bottom, freeColor, paints, unit }: LegendProps) {
  const translate = useTranslate();
  const glyph = glyphOf({ drawing: 'seat', width: 28, height: 34 });
  // Spreads the entries evenly about 0: four of them stand at -105, -35, 35 and 105.
  const xOf = (index: number): number => (index - (ENTRIES.length - 1) / 2) * COLUMN;
  const seats = ENTRIES.map(([look], index) => ({
    look,
    glyph,
    color: freeColor,
    centre: [xOf(index), 20] as const,
  }));
  return (
    <View aria-hidden style={{ position: 'absolute', top: (bottom - HEIGHT) * unit, left: 0, right: 0 }}>
      <Drawing shapes={seatShapes(seats, paints)} unit={unit} from={0} to={40} />
      {ENTRIES.map(([look, name], index) => (
        <Caption key={look} centre={[xOf(index), 52]} width={COLUMN + 8} unit={unit} color={paints.quiet}>
          {translate(name)}
        </Caption>
      ))}
    </View>
  );
}
