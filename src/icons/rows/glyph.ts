import type { Paint, Part, Place } from '../drawing/drawing';
import type { IconRow } from '../registry/iconRow';

/** The usual icon: one outline in one colour on a square. */
export const glyph = (side: number, path: string, fill: Paint, at?: Place): IconRow => ({
  size: [side, side],
  parts: [{ path, fill, at }],
});

/** The same, a little fainter: it is seen through a light grey square. */
export const faintGlyph = (side: number, path: string, fill: Paint, at?: Place): IconRow => ({
  size: [side, side],
  parts: [faint(side, { path, fill, at })],
});

export const faint = (side: number, ...group: Part[]): Part => ({
  group,
  mask: { box: [0, 0, side, side] },
});
