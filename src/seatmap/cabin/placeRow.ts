import type { CopyId } from '@/core/copy/dictionary';
import { SeatSectionCode } from '@/core/reservation/seatSections';
import type { SectionSeat } from '../model/SeatMapDetail';
import { plainSeatCode } from '../model/seatMapResponse';
import type { CabinLayout, Seating } from './layouts/layout';
import type { Glyph } from './seatGlyphs';
import { glyphOf } from './seatGlyphs';
import type { Point } from './shapes';

/** The widest that a row may be between the walls. */
const WIDEST_ROW = 336;

/** Seats that stand shoulder to shoulder are drawn this far apart. */
const LEAST_GAP = 4;

export interface Place {
  /** The centre, y from the top of the row. */
  centre: Point;
  glyph: Glyph;
}

export interface PlacedSeat extends SectionSeat, Place {
  code: string;
  position: 'window' | 'aisle' | 'middle';
}

/** A text that stands by itself, by its centre. */
interface Lettering {
  text: string;
  centre: Point;
}

export interface RowGeometry {
  seating: Seating;
  seats: PlacedSeat[];
  /** Middle seats that are kept empty. */
  blanks: Place[];
  /** The letter of each column, by the middle of its seats. */
  columns: { letter: string; x: number }[];
  /** The row's number in each aisle, and letters behind its seats. */
  letterings: Lettering[];
  /** What stands in the place of a missing group of seats. */
  insteads: { what: CopyId | 'bar'; left: number; right: number; top: number }[];
  /** How far its drawing reaches back, and how far to each side. */
  depth: number;
  halfWidth: number;
}

const columnOf = ({ seat }: SectionSeat): string => seat.column || seat.code.slice(-1);

/** A row with a letter that its class does not know is still drawn whole. */
function seatingOf(layout: CabinLayout, sectionCode: string, letters: string[]): Seating {
  const { facilities: _, ...look } = layout.sections[sectionCode] ?? {};
  const own = sectionCode === SeatSectionCode.FIRST_CLASS ? layout.firstClass : layout.economy;
  const known = [own, layout.economy].find(({ columns }) => letters.every((each) => columns.includes(each)));
  if (known) return { ...known, ...look };
  const all = [...new Set([...own.columns.replace(/[|_]/g, ''), ...letters])].sort();
  const half = Math.ceil(all.length / 2);
  const { aisle, gap, seatWidth } = own;
  return {
    ...own,
    columns: `${all.slice(0, half).join('')}|${all.slice(half).join('')}`,
    seatWidth: Math.min(seatWidth, (WIDEST_ROW - aisle) / all.length - gap),
  };
}

function positionOf(columns: string, letter: string): PlacedSeat['position'] {
  if (columns.startsWith(letter) || columns.endsWith(letter)) return 'window';
  return columns.includes(`${letter}|`) || columns.includes(`|${letter}`) ? 'aisle' : 'middle';
}

/** Lays the seats of one row on the columns of its class. A seat that is missing leaves its place empty. */
export function placeRow(
  layout: CabinLayout,
  sectionCode: string,
  number: number,
  seats: SectionSeat[],
): RowGeometry {
  const { footer = '', instead, ...narrower } = layout.rows?.[number] ?? {};
  const seating = { ...seatingOf(layout, sectionCode, seats.map(columnOf)), ...narrower };
  const { aisle, columns, drawing, gap, middleOffset = 0, seatHeight, seatWidth, tilts } = seating;
  const groups = columns.split('|');
  const widthOf = (group: string) => group.length * (seatWidth + gap) - gap;
  const halfWidth =
    groups.reduce((sum, group) => sum + widthOf(group) + aisle + 2 * gap, -aisle - 2 * gap) / 2;
  const width = seatWidth - Math.max(0, (tilts ? 2 : 1) * LEAST_GAP - gap);
  const row: RowGeometry = {
    seating,
    seats: [],
    blanks: [],
    columns: [],
    letterings: [],
    insteads: [],
    depth: seatHeight,
    halfWidth,
  };

  let left = -halfWidth;
  for (const [place, group] of groups.entries()) {
    const top = place > 0 && place < groups.length - 1 ? middleOffset : 0;
    const right = left + widthOf(group);
    const isMissing = !seats.some((seat) => group.includes(columnOf(seat)));
    if (isMissing && instead) row.insteads.push({ what: instead, left, right, top });
    for (const [index, letter] of [...group].entries()) {
      const x = left + index * (seatWidth + gap) + seatWidth / 2;
      const centre: Point = [x, top + seatHeight / 2];
      const tilt = tilts?.[letter];
      const isMirrored = tilt ? tilt > 0 : group.length === 1 ? x > 0 : index >= group.length / 2;
      const glyph = glyphOf({ drawing, width, height: seatHeight, tilt, isMirrored });
      const seat = seats.find((each) => columnOf(each) === letter);
      if (letter !== '_') row.columns.push({ letter, x });
      else if (!isMissing)
        row.blanks.push({
          centre,
          glyph: glyphOf({ drawing: 'seat', width: width - 6, height: seatHeight }),
        });
      if (!seat) continue;
      const position = positionOf(columns, letter);
      row.seats.push({ ...seat, code: plainSeatCode(seat.seat.code), centre, glyph, position });
      row.depth = Math.max(row.depth, top + seatHeight);
      if (footer.includes(letter)) row.letterings.push({ text: letter, centre: [x, top + seatHeight + 12] });
    }
    if (place < groups.length - 1 && number > 0)
      row.letterings.push({
        text: String(number),
        centre: [right + gap + aisle / 2, (seatHeight + middleOffset) / 2],
      });
    left = right + aisle + 2 * gap;
  }
  return row;
}
