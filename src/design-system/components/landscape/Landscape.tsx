import { useId } from 'react';
import Svg, { Circle, Defs, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';
import { HEIGHT, WIDTH } from './drawing';
import type { Outline } from './scene';
import { sceneOf } from './scene';

interface LandscapeProps {
  /** Code of the destination. */
  airport: string;
  /** In points. A flat picture loses sky, a tall one its edges. */
  width: number;
  height: number;
}

/** How far the glow reaches, in sizes of the sun. */
const GLOW = 5;

/** A destination as a picture, drawn instead of photographed. It says nothing to a screen reader. */
export function Landscape({ airport, height, width }: LandscapeProps) {
  // A gradient of a hidden screen can't be borrowed, so each picture has its own.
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
        <LinearGradient id={`${id}sky`} x1="0" y1="0" x2="0" y2="0.8">
          <Stop offset="0" stopColor={light.sky[0]} />
          <Stop offset="0.56" stopColor={light.sky[1]} />
          <Stop offset="1" stopColor={light.sky[2]} />
        </LinearGradient>
        <RadialGradient id={`${id}glow`} cx="50%" cy="50%" r="50%">
          <Stop offset="0.15" stopColor={light.disc} stopOpacity="0.7" />
          <Stop offset="0.5" stopColor={light.disc} stopOpacity="0.2" />
          <Stop offset="1" stopColor={light.disc} stopOpacity="0" />
        </RadialGradient>
      </Defs>
      <Rect width={WIDTH} height={HEIGHT} fill={`url(#${id}sky)`} />
      <Circle cx={cx} cy={cy} r={light.discSize * GLOW} fill={`url(#${id}glow)`} />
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
