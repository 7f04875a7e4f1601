import { useId } from 'react';
import Svg, { Circle, Defs, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';
import { HEIGHT, WIDTH } from './drawing';
import type { Outline } from './scene';
import { GLOW, SKY_STOPS, sceneOf } from './scene';

export interface LandscapeProps {
  /** Code of the destination. */
  airport: string;
  /** In points. A flat picture loses sky, a tall one its edges. */
  width: number;
  height: number;
}

/** A destination as a picture, drawn instead of photographed. It says nothing to a screen reader. */
export function Landscape({ airport, height, width }: LandscapeProps) {
  // Pictures on hidden screens may go at any time, so none borrows the gradients of another.
  const id = useId();
  const { light, outlines, sun } = sceneOf(airport);
  const [cx, cy] = sun;
  return (
    <Svg
      width={width}
      height={height}
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
      preserveAspectRatio="xMidYMax slice"
      aria-hidden
    >
      <Defs>
        <LinearGradient id={`${id}sky`} x1="0" y1="0" x2="0" y2="1">
          {light.sky.map((color, index) => (
            <Stop key={color} offset={SKY_STOPS[index]} stopColor={color} />
          ))}
        </LinearGradient>
        <RadialGradient id={`${id}glow`} cx="50%" cy="50%" r="50%">
          {GLOW.stops.map(([offset, opacity]) => (
            <Stop key={offset} offset={offset} stopColor={light.disc} stopOpacity={opacity} />
          ))}
        </RadialGradient>
      </Defs>
      <Rect width={WIDTH} height={HEIGHT} fill={`url(#${id}sky)`} />
      <Circle cx={cx} cy={cy} r={light.discSize * GLOW.size} fill={`url(#${id}glow)`} />
      <Circle cx={cx} cy={cy} r={light.discSize} fill={light.disc} />
      {outlines.map(drawOutline)}
    </Svg>
  );
}

const drawOutline = ({ color, line, opacity, path }: Outline, index: number) =>
  line ? (
    <Path
      key={index}
      d={path}
      fill="none"
      stroke={color}
      strokeWidth={line}
      strokeLinecap="round"
      strokeLinejoin="round"
      opacity={opacity}
    />
  ) : (
    <Path key={index} d={path} fill={color} opacity={opacity} />
  );
