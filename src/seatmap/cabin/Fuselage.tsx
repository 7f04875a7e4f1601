import { Drawing } from './Drawing';
import type { Hull } from './hull';
import { hullPaths } from './hull';
import type { Paints } from './paints';
import type { Shape } from './shapes';
import { SLICE } from './strokes';

/** Units before the nose and behind the tail, for the outline's own width. */
const RIM = 12;

/** The aircraft under its cabin. */
export function Fuselage({ hull, paints, unit }: { hull: Hull; paints: Paints; unit: number }) {
  const { body, bulkheads, trim, windows, wings } = hullPaths(hull);
  const shapes: Shape[] = [
    { path: wings, fill: paints.floor, stroke: paints.wall, strokeWidth: 2 },
    { path: body, fill: paints.floor, stroke: paints.wall, strokeWidth: 5 },
    { path: windows, stroke: paints.floor, strokeWidth: 2 },
    { path: bulkheads, stroke: paints.wall, strokeWidth: 2 },
    { path: trim, fill: paints.wall },
  ];
  const count = Math.ceil(((hull.length + 2 * RIM) * unit) / SLICE);
  return Array.from({ length: count }, (_, index) => index * SLICE - Math.round(RIM * unit)).map((top) => (
    // Each slice reaches a point under the next, so that no seam shows.
    <Drawing
      key={top}
      shapes={shapes}
      unit={unit}
      from={top / unit}
      to={Math.min(hull.length + RIM, (top + SLICE + 1) / unit)}
    />
  ));
}
