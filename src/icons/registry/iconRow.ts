import type { Paint, Part } from '../drawing/drawing';

/** One named icon. */
export interface IconRow {
  /** Width and height in points, whatever size the caller asks for. */
  readonly size: readonly [width: number, height: number];
  /** What the canvas shows when that is not `0 0` and its own size. */
  readonly viewBox?: string;
  /** The colour of parts without one; they stay empty when left out. */
  readonly fill?: Paint;
  readonly parts: readonly Part[];
  /** Takes the caller's width and height. */
  readonly resizes?: boolean;
  /** For a name that one theme lacks. */
  readonly only?: 'dark' | 'light';
}

/** Icons by name; a row that takes work to make is a function, called when the icon is first drawn. */
export type IconRows = Readonly<Record<string, IconRow | (() => IconRow)>>;
