import type { Paint, Part, Place } from '../drawing/drawing';
import type { IconRow } from '../registry/iconRow';

/** The usual icon: one outline in one colour on a square. */
export const glyph = (side: number, path: string, fill: Paint, at?: Place): IconRow => ({
  size: [side, side],
  parts: [{ path, fill, at }],
});

/** Lines with round ends, as heavy as those of the outlines unless told otherwise. */
export const lines = (path: string, stroke: Paint, strokeWidth = 1.5): Part => ({
  path,
  stroke,
  strokeWidth,
  fill: 'none',
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
});

export const lineGlyph = (side: number, ...drawn: Parameters<typeof lines>): IconRow => ({
  size: [side, side],
  parts: [lines(...drawn)],
});

/** An outline, a little fainter: it is seen through a light grey square. */
export const faintGlyph = (side: number, path: string, fill: Paint, at?: Place): IconRow => ({
  size: [side, side],
  parts: [faint(side, { path, fill, at })],
});

export const faint = (side: number, ...group: Part[]): Part => ({
  group,
  mask: { box: [0, 0, side, side] },
});
