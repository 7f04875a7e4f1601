import { readFrame } from '@/platform/frame';

/** Gutter between cells and unit of every spacing property, in points. */
export const GAP_SIZE = 8;
export const MAX_COLUMNS = 12;
/** Sides of a screen's content. */
export const HORIZONTAL_PADDING = 24;
/** Top and bottom of a screen's content. */
export const VERTICAL_PADDING = 32;

/** What the device keeps free at the sides. */
interface SideInsets {
  left: number;
  right: number;
}

/** Width that so many columns of a screen cover, with the gutters between them. */
export function getTotalWidthByCols(
  columns: number,
  { left, right }: SideInsets,
  screenWidth = readFrame().width,
): number {
  if (columns <= 0) return 0;
  const row = screenWidth - left - right - 2 * HORIZONTAL_PADDING + GAP_SIZE;
  return (columns * row) / MAX_COLUMNS - GAP_SIZE;
}
