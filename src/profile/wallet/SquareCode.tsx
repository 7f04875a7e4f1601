// The package's own entry brings its renderers for canvas and files along.
import { create } from 'qrcode/lib/core/qrcode';
import Svg, { Path, Rect } from 'react-native-svg';

/** Readers need a blank margin of four modules. */
const MARGIN = 4;

/** A QR code, dark on white whatever the theme. */
export function SquareCode({ size, text }: { size: number; text: string }) {
  const { modules } = create(text, { errorCorrectionLevel: 'M' });
  const side = modules.size + 2 * MARGIN;
  const squares = Array.from(modules.data, (isDark, index) =>
    isDark ? `M${MARGIN + (index % modules.size)} ${MARGIN + Math.floor(index / modules.size)}h1v1h-1z` : '',
  );
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
      <Rect width={side} height={side} fill="#FFFFFF" />
      <Path d={squares.join('')} fill="#000000" />
    </Svg>
  );
}
