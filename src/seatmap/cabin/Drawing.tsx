import { textStyles } from '@/design-system/theme/typography';
import type { Point, Shape } from './shapes';
import { HALF_WINDOW } from './shapes';
import { Letters, Picture } from './strokes';

interface DrawingProps {
  shapes: Shape[];
  /** How many points a unit is long. */
  unit: number;
  /** The stretch that it shows, in the units of its shapes. */
  from: number;
  to: number;
}

/** A band of shapes across the whole window, at their place in the view that holds it. */
export const Drawing = ({ from, shapes, to, unit }: DrawingProps) => (
  <Picture
    shapes={shapes.filter(({ path }) => path)}
    top={from * unit}
    width={2 * HALF_WINDOW * unit}
    height={(to - from) * unit}
    viewBox={`${-HALF_WINDOW} ${from} ${2 * HALF_WINDOW} ${to - from}`}
  />
);

interface CaptionProps {
  centre: Point;
  unit: number;
  color: string;
  /** The width of the text's box, in units. */
  width?: number;
  lines?: number;
  look?: 'plain' | 'initials' | 'smallInitials';
  /** Screen readers skip the text, which only helps the eye: a seat tells its row and letter by itself. */
  isSilent?: boolean;
  children: string;
}

/** A text within the drawing. Like the shape around it, it shrinks with a narrow window and ignores the device's font. */
export function Caption({
  centre,
  children,
  color,
  isSilent,
  lines = 1,
  look = 'plain',
  unit,
  width = 24,
}: CaptionProps) {
  const { fontFamily, ...size } = LOOKS[look];
  const shrink = Math.min(1, unit);
  const [fontSize, lineHeight] = [size.fontSize * shrink, size.lineHeight * shrink];
  const left = (HALF_WINDOW + centre[0] - width / 2) * unit;
  const top = centre[1] * unit - (lines * lineHeight) / 2;
  return (
    <Letters
      text={children}
      isSilent={isSilent}
      look={{ color, fontFamily, fontSize, lineHeight, left, top, width: width * unit }}
    />
  );
}

const { caption1, headline } = textStyles.medium;

const LOOKS = {
  plain: caption1,
  initials: { ...headline, fontSize: 13, lineHeight: 15 },
  smallInitials: { ...headline, fontSize: 10, lineHeight: 11 },
};
