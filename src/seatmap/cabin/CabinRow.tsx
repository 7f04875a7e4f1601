/*
 * Renders one row of a cabin in three layers: a single picture, the captions over it, and the
 * press targets last, so that they lie on top. The marks are joined by position to the seats of
 * the block, and that one list feeds the shapes, the initials and the buttons. Measures stay in
 * units until they are multiplied by `unit`, and x counts from the middle line, so a button's
 * frame adds HALF_WINDOW to get its distance from the left edge.
 */
import { memo } from 'react';
import { useTranslate } from '@/core/copy/translate';
import { Caption, Drawing } from './Drawing';
import { WALL } from './hull';
import type { Paints, SeatLook } from './paints';
import { doorShape, facilityShape, seatShapes } from './paints';
import type { RowBlock } from './planCabin';
import { OVERHANG } from './planCabin';
import { SeatButton } from './seatButtons';
import { bothSides, cornersOf, HALF_WINDOW, line, outline } from './shapes';
import { Strip } from './strokes';

/** What a row shows of one seat. */
export interface SeatMark {
  look: SeatLook;
  color: string;
  /**
   * A line break splits it into lines. With no initials the seat gets no caption.
   */
  initials: string;
  label: string;
  isDisabled: boolean;
}

interface CabinRowProps {
  /**
   * `memo` compares this by identity, like `paints` and `onSeatPress`: a new object or function on
   * a render of the parent draws the row again even when `marks` is the same.
   */
  block: RowBlock;
  /** The marks of its seats as JSON: one text is compared at a glance, and a tap changes it for two rows at most. */
  marks: string;
  paints: Paints;
  unit: number;
  onSeatPress: (code: string) => void;
}

/** One drawing for the whole row, and over it an empty button for each seat. */
export const CabinRow = memo(function CabinRow({ block, marks, onSeatPress, paints, unit }: CabinRowProps) {
  const translate = useTranslate();
  const { blanks, height, insteads, isExit, letterings, y } = block;
  // Half of `gap` goes to the touch area on either side, and of `rowMargin` at most 8 units count.
  // A seat of 27 by 44.72 with a gap of 4 and a margin of 10 gets a target of 31 by 52.72, so
  // neighbours in a block meet without overlapping.
  const { gap, rowMargin, seatHeight, seatWidth } = block.seating;
  // The order of the marks must be that of `block.seats`. A mark without a seat at its index is
  // dropped, and a seat without a mark is neither drawn nor pressable.
  const seats = (JSON.parse(marks) as SeatMark[]).flatMap((mark, index) => {
    const seat = block.seats[index];
    return seat ? { ...seat, ...mark } : [];
  });
  const rooms = insteads.map(({ left, right, top, what }) => {
    const middle = top + seatHeight / 2;
    // A bar is 4 units thick. Anything else keeps 2 units free above and below: a seat height of
    // 44.72 gives 20.36, so the box is 40.72 high.
    const half = what === 'bar' ? 2 : seatHeight / 2 - 2;
    return {
      what,
      left,
      right,
      middle,
      path: outline(cornersOf(left, middle - half, right, middle + half), 6),
    };
  });
  // Rooms and doors may come out without a path; Drawing leaves such shapes out, so the list needs
  // no branches.
  const shapes = [
    ...seatShapes(
      [...seats, ...blanks.map((place) => ({ ...place, look: 'blank' as const, color: '' }))],
      paints,
    ),
    facilityShape(rooms.map(({ path }) => path).join(''), paints),
    doorShape(
      isExit ? bothSides((side) => line([side * WALL, 2], [side * WALL, seatHeight - 2])) : '',
      paints,
    ),
  ];
  // A finger that lands between two seats means the nearer one.
  const [reachX, reachY] = [(seatWidth + gap) / 2, (seatHeight + Math.min(rowMargin, 8)) / 2];
  return (
    <Strip top={y * unit} height={height * unit}>
      <Drawing shapes={shapes} unit={unit} from={-OVERHANG} to={height + OVERHANG} />
      {letterings.map(({ centre, text }) => (
        <Caption key={centre[0]} centre={centre} unit={unit} color={paints.quiet} isSilent>
          {text}
        </Caption>
      ))}
      {rooms.map(
        ({ left, middle, right, what }) =>
          what !== 'bar' && (
            <Caption
              key={left}
              centre={[(left + right) / 2, middle]}
              width={right - left}
              unit={unit}
              color={paints.ink}
            >
              {translate(what)}
            </Caption>
          ),
      )}
      {seats
        .filter(({ initials }) => initials)
        .map(({ centre, code, glyph, initials, look }) => {
          const lines = initials.split('\n').length;
          // A seat 30.4 wide gets small letters in any case. One of 47.5 by 58 keeps the normal
          // size even for two lines, as the limit itself is not tight.
          const isTight = seatWidth < 34 || (lines > 1 && seatHeight < 58);
          return (
            <Caption
              key={code}
              centre={[centre[0] + glyph.middle[0], centre[1] + glyph.middle[1]]}
              width={seatWidth}
              lines={lines}
              look={isTight ? 'smallInitials' : 'initials'}
              unit={unit}
              color={look === 'accent' ? paints.onAccent : paints.floor}
              isSilent
            >
              {initials}
            </Caption>
          );
        })}
      {seats.map(({ centre: [x, middle], code, isDisabled, label }) => (
        <SeatButton
          key={code}
          code={code}
          label={label}
          isDisabled={isDisabled}
          onPress={onSeatPress}
          frame={{
            left: (HALF_WINDOW + x - reachX) * unit,
            top: (middle - reachY) * unit,
            width: 2 * reachX * unit,
            height: 2 * reachY * unit,
          }}
        />
      ))}
    </Strip>
  );
});
