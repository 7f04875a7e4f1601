/*
 * Draws outlines as a picture of level lines, by using them as a mask over a full sheet of lines.
 */
import type { Colour, Part, Place } from '../drawing/drawing';
import { rose } from '../drawing/drawing';
import type { IconRow } from '../registry/iconRow';

/** Outlines of the 24 grid as a picture of thin lines. */
export function hatched(outlines: string[], at: Place, stroke: Colour = rose): IconRow {
  // The sheet covers the whole height of 120: index 0 lies at 4 and index 40 at 118.76.
  const lines = Array.from({ length: 42 }, (_, index): Part => {
    const y = 4 + index * 2.869;
    return { line: [0, y, 120, y], stroke };
  });
  // White lets the lines through at full strength; a darker fill would weaken them.
  const shape = outlines.map((path): Part => ({ path, fill: '#FFFFFF', at }));
  return { size: [120, 120], parts: [{ group: lines, mask: { box: [0, 0, 120, 120], parts: shape } }] };
}
