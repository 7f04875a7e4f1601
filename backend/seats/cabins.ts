/*
 * Builds the seats of an aircraft from runs of rows and the column letters of its layout.
 * `rowsOfRun` does the work for both exports: `cabinSeats` flattens its rows for looking up a
 * seat, while `cabinSections` keeps them nested and adds what the caller's `offerOf` knows of
 * price and occupancy. Nothing is kept between calls, and an unknown aircraft type gives an empty
 * list.
 */
import type { AircraftType } from '@/core/reservation/aircraftsData';
import { aircraftsData } from '@/core/reservation/aircraftsData';
import type { SeatSectionCode } from '@/core/reservation/seatSections';
import { columnsOf } from '@/seatmap/cabin/layouts/cabinLayouts';
import type { SeatmapSeat, SeatmapSection, SeatPrice } from '@/seatmap/model/seatMapResponse';
import { SeatCharacteristic, Status } from '@/seatmap/model/seatMapResponse';

/**
 * Both rows are included: 14 to 15 is two rows.
 */
type Run = [section: SeatSectionCode, firstRow: number, lastRow: number];

/** The rows of an aircraft. Their letters are those of its layout in the app. */
interface Cabin {
  /**
   * Listed front to back, which is the order of the answers. Row numbers may have gaps, and a
   * section may come twice.
   */
  runs: Run[];
  /** Rows that have only some of these letters. */
  shortRows?: Record<number, string>;
}

/**
 * Three aircraft types share these runs. The 7S8 takes the first four, up to the exit rows, and
 * makes rows 16 to 31 coach, so a run added or removed here can shift its cut.
 */
const TWO_PREFERRED_BLOCKS: Run[] = [
  ['FIRST_CLASS', 1, 3],
  ['ZQ_PLUS', 4, 6],
  ['PREFERRED', 7, 13],
  ['EXIT_ROW', 14, 15],
  ['PREFERRED', 16, 18],
  ['COACH', 19, 31],
];

/**
 * The annotation allows a lookup by any string; `satisfies` still makes the compiler demand a
 * cabin for each `AircraftType`.
 */
const CABINS: Readonly<Record<string, Cabin>> = {
  '738': { runs: TWO_PREFERRED_BLOCKS },
  '7M8': { runs: TWO_PREFERRED_BLOCKS },
  '7S8': { runs: [...TWO_PREFERRED_BLOCKS.slice(0, 4), ['COACH', 16, 31]] },
  '7M7': {
    runs: [
      ['FIRST_CLASS', 1, 3],
      ['ZQ_PLUS', 4, 6],
      ['PREFERRED', 7, 11],
      ['EXIT_ROW', 12, 13],
      ['PREFERRED', 14, 16],
      ['COACH', 17, 28],
    ],
  },
  '7M9': {
    runs: [
      ['FIRST_CLASS', 1, 4],
      ['ZQ_PLUS', 5, 8],
      ['PREFERRED', 9, 15],
      ['EXIT_ROW', 16, 17],
      ['COACH', 18, 34],
    ],
    shortRows: { 34: 'DEF' },
  },
  '788': {
    runs: [
      ['FIRST_CLASS', 1, 6],
      ['ZQ_PLUS', 10, 12],
      ['PREFERRED', 13, 15],
      ['EXIT_ROW', 16, 16],
      ['COACH', 17, 32],
    ],
    shortRows: { 5: 'DF', 32: 'ACDEFGJ' },
  },
  '789': {
    runs: [
      ['FIRST_CLASS', 1, 9],
      ['ZQ_PLUS', 10, 13],
      ['PREFERRED', 14, 22],
      ['EXIT_ROW', 23, 23],
      ['COACH', 24, 40],
    ],
    shortRows: { 5: 'DG', 23: 'ABCGHJ', 39: 'ACDEFGJ', 40: 'DEF' },
  },
  E90: {
    runs: [
      ['FIRST_CLASS', 1, 4],
      ['ZQ_PLUS', 7, 8],
      ['PREFERRED', 9, 11],
      ['EXIT_ROW', 12, 12],
      ['COACH', 13, 25],
    ],
  },
} satisfies Record<AircraftType, Cabin>;

/** A seat as the aircraft has it, whoever sits there and whatever it costs. */
export interface CabinSeat {
  /** "7A" */
  code: string;
  row: number;
  column: string;
  sectionCode: SeatSectionCode;
  noInfant: boolean;
  characteristics: string[];
}

/**
 * In a pattern such as ABC|DEF, A and F are at the window, C and D by the aisle, B and E in the
 * middle. The ends are tested first, so a single seat between wall and aisle counts as a window
 * seat.
 */
function placeIn(pattern: string, column: string): string {
  if (pattern.startsWith(column) || pattern.endsWith(column)) return SeatCharacteristic.W;
  const isByAisle = pattern.includes(`${column}|`) || pattern.includes(`|${column}`);
  return isByAisle ? SeatCharacteristic.A : SeatCharacteristic.M;
}

function rowsOfRun(aircraftType: string, cabin: Cabin, [sectionCode, first, last]: Run): CabinSeat[][] {
  // The underscores must go before `placeIn` looks at the pattern, as one between a letter and its
  // aisle would hide that the two are neighbours.
  const pattern = columnsOf(aircraftType, sectionCode).replaceAll('_', '');
  const infantSeats = aircraftsData[aircraftType]?.infantSeats;
  const isExit = sectionCode === 'EXIT_ROW';
  // A short row replaces the letters, so row 5 of the 788 has just 5D and 5F. Their place is still
  // judged by the full pattern, not by the ends of the short row.
  return Array.from({ length: last - first + 1 }, (_, place) => first + place).map((row) =>
    [...(cabin.shortRows?.[row] ?? pattern.replaceAll('|', ''))].map((column) => {
      const code = `${row}${column}`;
      // Where the aircraft data names infant seats, those alone admit an infant, whatever the
      // section. The exit rows decide only where it names none.
      const noInfant = infantSeats ? !infantSeats.includes(code) : isExit;
      const characteristics = [placeIn(pattern, column), ...(isExit ? [SeatCharacteristic.ExitRow] : [])];
      return { code, row, column, sectionCode, noInfant, characteristics };
    }),
  );
}

/** Every seat of an aircraft, front to back and left to right; none for a type that the fleet lacks. */
export function cabinSeats(aircraftType: string): CabinSeat[] {
  const cabin = CABINS[aircraftType];
  return cabin?.runs.flatMap((run) => rowsOfRun(aircraftType, cabin, run).flat()) ?? [];
}

/** What only the flight knows of a seat. */
interface Offer {
  isTaken: boolean;
  price: SeatPrice;
}

/**
 * `noInfant` is left out, not set to false, for a seat that admits an infant.
 */
function seatRecord(seat: CabinSeat, { isTaken, price }: Offer): SeatmapSeat {
  const { characteristics, code, column, noInfant, row } = seat;
  return {
    code,
    row: String(row),
    column,
    status: isTaken ? Status.Unavailable : Status.Available,
    ...(noInfant && { noInfant }),
    choice: { code, seatCharacteristics: characteristics, currency: price },
  };
}

/** The sections of an aircraft as a seat-map answer lists them. */
export function cabinSections(aircraftType: string, offerOf: (seat: CabinSeat) => Offer): SeatmapSection[] {
  const cabin = CABINS[aircraftType];
  if (!cabin) return [];
  // One entry for each run, not for each section: a 738 lists PREFERRED twice, before and after
  // its exit rows.
  return cabin.runs.map((run) => ({
    code: run[0],
    rows: {
      rows: rowsOfRun(aircraftType, cabin, run).map((row) => ({
        seats: { seats: row.map((seat) => seatRecord(seat, offerOf(seat))) },
      })),
    },
  }));
}
