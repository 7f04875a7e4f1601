/*
 * Turns a seat map into a list of blocks from nose to tail, each with its distance from the nose.
 * A running y starts at the layout's `top` and moves on with each block, so the order of the steps
 * is the order in the cabin: front facilities, then each run of rows under its heading, then the
 * rear. `placeRow` works out a row in its own coordinates, and only the block's y places it in the
 * cabin. The hull comes last because it needs the final lengths.
 */
import { SeatSectionCode } from '@/core/reservation/seatSections';
import type { SectionSeat } from '../model/SeatMapDetail';
import { lowestPriceOf, SeatMapDetail } from '../model/SeatMapDetail';
import type { SeatMapResponse, SeatPrice } from '../model/seatMapResponse';
import { rowOfSeat } from '../model/seatMapResponse';
import type { Hull } from './hull';
import { hullAround } from './hull';
import { CABIN_LAYOUTS } from './layouts/cabinLayouts';
import type { FacilityRow } from './layouts/layout';
import type { RowGeometry } from './placeRow';
import { placeRow } from './placeRow';

const SPACE = 12;
const EXIT_HEIGHT = 44;
const STRIPE_HEIGHT = 4;
const TITLE_HEIGHT = 44;
export const LETTERS_HEIGHT = 24;

/** Turned seats reach this far over their place. */
export const OVERHANG = 6;

interface Band {
  /** Where it begins, counted from the nose. */
  y: number;
  height: number;
}

export interface RowBlock extends Band, RowGeometry {
  kind: 'row';
  number: number;
  isExit: boolean;
}

export interface HeadingBlock extends Band, Pick<RowGeometry, 'columns' | 'halfWidth'> {
  kind: 'heading';
  sectionCode: string;
  price?: SeatPrice;
  /** Where its last row ends, from the nose. */
  end: number;
}

export interface FacilityBlock extends Band, FacilityRow {
  kind: 'facilities';
}

export type Block = RowBlock | HeadingBlock | FacilityBlock;

export interface CabinPlan {
  aircraftType: string;
  /** From the nose to the tail. */
  blocks: Block[];
  hull: Hull;
}

/** The section of most of a row's seats. */
function sectionOfRow(seats: SectionSeat[]): string {
  const count = (code: string) => seats.filter(({ sectionCode }) => sectionCode === code).length;
  // Sorting is stable, so on a tie the section whose seat came first in the answer wins.
  return (
    [...new Set(seats.map(({ sectionCode }) => sectionCode))].sort((a, b) => count(b) - count(a))[0] ?? ''
  );
}

/** The rows by their numbers, cut wherever the section changes. */
function runsOf(seats: SectionSeat[]) {
  const rows = new Map<number, SectionSeat[]>();
  for (const each of seats) {
    // A row that is empty, zero or not a number falls back to the one in the seat code, then to 0,
    // for which `placeRow` writes no number in the aisle.
    const number = Number(each.seat.row) || Number(rowOfSeat(each.seat.code)) || 0;
    rows.set(number, [...(rows.get(number) ?? []), each]);
  }
  const runs: { sectionCode: string; rows: [number, SectionSeat[]][] }[] = [];
  for (const row of [...rows].sort(([a], [b]) => a - b)) {
    const sectionCode = sectionOfRow(row[1]);
    // Only the run just before is compared, so PREFERRED, EXIT_ROW, PREFERRED gives three runs and
    // the section gets a second heading.
    const last = runs.at(-1);
    if (last?.sectionCode === sectionCode) last.rows.push(row);
    else runs.push({ sectionCode, rows: [row] });
  }
  return runs;
}

/**
 * The tallest facility decides: a restroom of 72 beside a closet of 49 takes 72. A row with
 * nothing but stripes takes 4.
 */
const heightOf = ({ hasExits, left, middle, right }: FacilityRow): number =>
  Math.max(hasExits ? EXIT_HEIGHT : STRIPE_HEIGHT, ...[left, middle, right].map((each) => each?.height ?? 0));

/** Where everything of a seat map stands; nothing for an aircraft without a layout. Headings grow with the text. */
export function planCabin(answer: SeatMapResponse | null | undefined, textScale = 1): CabinPlan | undefined {
  const detail = new SeatMapDetail(answer);
  const aircraftType = detail.getAircraftType();
  const layout = CABIN_LAYOUTS.get(aircraftType);
  if (!layout) return undefined;
  const blocks: Block[] = [];
  // For the 7M8, the front moves y from 450 to 534, 590 and 651. The first stripes take it to 667,
  // and the first row begins below its heading at 735.
  let y = layout.fuselage.top;

  function addFacilities(rows: FacilityRow[] = []): void {
    for (const row of rows) {
      blocks.push({ ...row, kind: 'facilities', y, height: heightOf(row) });
      y += heightOf(row) + SPACE;
    }
  }

  addFacilities(layout.front);
  // Stripes and facilities belong to a section's first block only; a later block of the same
  // section gets just a heading.
  const seen = new Set<string>();
  for (const { rows, sectionCode } of runsOf(detail.seats)) {
    const { facilities, hasStripes } = layout.sections[sectionCode] ?? {};
    const isAgain = seen.has(sectionCode);
    seen.add(sectionCode);
    const placedRows = rows.map(([number, seats]) => ({
      number,
      ...placeRow(layout, sectionCode, number, seats),
    }));
    const [first] = placedRows;
    let heading: HeadingBlock | undefined;
    if (first) {
      const { halfWidth } = first;
      const letters = placedRows.flatMap((row) => row.seats.map(({ code }) => code.slice(-1)));
      // The letters stand where the run's first row has them, without columns in which no seat of
      // the run sits.
      const columns = first.columns.filter(({ letter }) => letters.includes(letter));
      // Has to come before the heading is made, since it moves the y at which the heading begins.
      if (hasStripes && !isAgain) addFacilities([{ stripes: 50 }]);
      const height = TITLE_HEIGHT * textScale + LETTERS_HEIGHT;
      // A section's second block may cost more than its first.
      const price = lowestPriceOf(
        rows.flatMap(([, seats]) =>
          seats.flatMap((each) => (each.sectionCode === sectionCode ? each.seat : [])),
        ),
      );
      // `end` is provisional here. The block is already in the list, so setting it on this object
      // after the rows are placed is enough.
      heading = { kind: 'heading', y, height, sectionCode, price, columns, halfWidth, end: y };
      blocks.push(heading);
      y += height;
    }
    let end = y;
    for (const row of placedRows) {
      const isExit = sectionCode === SeatSectionCode.EXIT_ROW;
      blocks.push({ ...row, kind: 'row', y, height: row.depth, isExit });
      // A letter behind a seat lies 12 below it and can reach further than the row's depth.
      end = Math.max(y + row.depth, ...row.letterings.map(({ centre }) => y + centre[1]));
      // Rows advance by seat height and margin, not by depth: set-back middle seats may reach into
      // the next row's space, where the middle is set back too.
      y += row.seating.seatHeight + row.seating.rowMargin;
    }
    if (heading) heading.end = end;
    // Counts from the end of the last row, so that row's margin is replaced by 24 and not added to
    // it.
    y = end + 2 * SPACE;
    if (!isAgain) addFacilities(facilities);
  }
  const seatsEnd = y;
  addFacilities(layout.rear);
  // The first exit row marks the wing; without one it stays undefined.
  const wing = blocks.find((block) => block.kind === 'row' && block.isExit)?.y;
  return { aircraftType, blocks, hull: hullAround(layout.fuselage, { seatsEnd, end: y, wing }) };
}
