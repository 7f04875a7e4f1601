import type { CopyId } from '@/core/copy/dictionary';

// Every length of a cabin is in units: see `UNIT` in `../shapes.ts`.

export type SeatDrawing = 'seat' | 'seatWithArm' | 'armchair' | 'suite';

/** How the rows of a class are laid out. */
export interface Seating {
  /** The letters from left to right; "|" is an aisle, "_" a place that is kept empty. */
  columns: string;
  drawing: SeatDrawing;
  seatWidth: number;
  seatHeight: number;
  aisle: number;
  /** Between two places of a row, and between two rows. */
  gap: number;
  rowMargin: number;
  /** Degrees by which the seats of a column are turned. */
  tilts?: Record<string, number>;
  /** How much further back the seats between two aisles stand. */
  middleOffset?: number;
}

export interface Facility {
  label?: CopyId;
  width: number;
  height: number;
}

/** What stands side by side across the cabin. What stands at a wall follows its curve. */
export interface FacilityRow {
  left?: Facility;
  middle?: Facility;
  right?: Facility;
  hasExits?: boolean;
  /** A partition from each wall, this wide. */
  stripes?: number;
}

interface SectionLook extends Partial<Pick<Seating, 'aisle' | 'rowMargin'>> {
  /** A partition stands before it. */
  hasStripes?: boolean;
  /** What stands behind its first block. */
  facilities?: FacilityRow[];
}

interface RowException {
  seatWidth?: number;
  /** What stands where a whole group of seats is missing. */
  instead?: CopyId | 'bar';
  /** Columns whose letter is written again behind the seat. */
  footer?: string;
}

/** An aircraft as it is drawn. Which seats it has, and what they cost, only the seat map says. */
export interface CabinLayout {
  /** The cabin begins `top` behind the nose. The fuselage is at least `length` long, and grows with its rows. */
  fuselage: { top: number; length: number; tailExtension?: number };
  firstClass: Seating;
  economy: Seating;
  sections: Partial<Record<string, SectionLook>>;
  rows?: Partial<Record<number, RowException>>;
  front: FacilityRow[];
  rear: FacilityRow[];
}

const facility =
  (label: CopyId) =>
  (width: number, height: number): Facility => ({ label, width, height });

export const restroom = facility('TH_SEATMAP_RESTROOM_SECTION');
export const galley = facility('TH_SEATMAP_GALLERY_SECTION');
export const closet = facility('TH_SEATMAP_CLOSET_SECTION');

export const onBothSides = (each: Facility): FacilityRow => ({ left: each, right: each });

export const EXITS: FacilityRow = { hasExits: true };

/** Two and two, in the front of a narrow aircraft. */
export const ARMCHAIRS: Seating = {
  columns: 'AC|DF',
  drawing: 'armchair',
  seatWidth: 65,
  seatHeight: 54,
  aisle: 57,
  gap: 0,
  rowMargin: 16,
};

export const THREE_AND_THREE: Seating = {
  columns: 'ABC|DEF',
  drawing: 'seat',
  seatWidth: 42.75,
  seatHeight: 55.12,
  aisle: 38,
  gap: 4,
  rowMargin: 16,
};
