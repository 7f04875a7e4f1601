import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { Shape } from './shapes';

/** The aircraft is drawn in slices of so many points: a picture of the whole is more than a phone can hold as a texture. */
export const SLICE = 384;

export type StripProps = PropsWithChildren<{ top: number; height: number }>;

/** Holds what stands side by side across the cabin. It takes no touch itself, for rows reach into one another. */
export const Strip = ({ children, height, top }: StripProps) => (
  <View style={[styles.strip, { top, height }]}>{children}</View>
);

export interface PictureProps {
  shapes: Shape[];
  top: number;
  width: number;
  height: number;
  viewBox: string;
}

/** Shapes at a fixed place, for the eye alone. */
export const Picture = ({ shapes, top, ...box }: PictureProps) => (
  <Svg
    {...box}
    aria-hidden
    preserveAspectRatio="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    style={{ position: 'absolute', top, pointerEvents: 'none' }}
  >
    {shapes.map(({ fill = 'none', path, ...paint }, index) => (
      <Path key={index} d={path} fill={fill} {...paint} />
    ))}
  </Svg>
);

export interface LettersProps {
  text: string;
  isSilent?: boolean;
  look: { color: string; fontFamily: string } & Record<
    'fontSize' | 'lineHeight' | 'left' | 'top' | 'width',
    number
  >;
}

/** A centred text at a fixed place and of a fixed size. */
export const Letters = ({ isSilent, look, text }: LettersProps) => (
  <Text aria-hidden={isSilent} allowFontScaling={false} style={[styles.letters, look]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
  letters: { position: 'absolute', textAlign: 'center', pointerEvents: 'none' },
});
