import Svg, { Circle } from 'react-native-svg';
import { scaleTrackerAnimationMultiplier as scaled } from '@/design-system/theme/animationScale';
import { ColorPalette } from '@/design-system/theme/ColorPalette';

interface SemiCircleProps {
  /** Colour of the filled arc. */
  color?: string;
  /** How much is filled, from 0 to 100. */
  graphPercentageSegm?: number;
  /** The radius on a screen 375 wide; it grows with the screen. */
  radiusValue?: number;
}

/** Longer than any circle, so that the dash does not begin again. */
const GAP = 20_000;

/** A half ring that fills from the left over the top. What it shows stands beside it as text. */
export function SemiCircle({ color = '#000', graphPercentageSegm = 0, radiusValue = 134 }: SemiCircleProps) {
  const r = scaled(radiusValue);
  const half = Math.PI * r;
  const ring = { cx: r, cy: r, r, fill: 'none', strokeWidth: '4', transform: `rotate(180 ${r} ${r + 1})` };
  return (
    <Svg
      aria-hidden
      fill="none"
      width={2 * r}
      height={r + scaled(8)}
      viewBox={`0 0 ${2 * r} ${r + scaled(11)}`}
    >
      <Circle
        {...ring}
        id="green-halo"
        stroke={ColorPalette.Neutral___20}
        strokeOpacity={0.5}
        strokeDasharray={`${half} ${GAP}`}
      />
      <Circle
        {...ring}
        id="green-halo-filled"
        stroke={color}
        strokeDasharray={`${(half / 100) * graphPercentageSegm} ${GAP}`}
      />
    </Svg>
  );
}
