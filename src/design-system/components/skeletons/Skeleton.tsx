import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import type { FlexStyle } from 'react-native';
import type { GridCell } from '@/design-system/components/layout/gridCell';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import type { Size } from './Skeleton.styles';
import { AnimatedGradient, Base, Blocker, Container, Invisible } from './Skeleton.styles';
import { untouched } from './untouched';
import { useSkeletonController } from './useSkeletonController';

export interface SkeletonProps extends PropsWithChildren, GridCell {
  /** That of the children unless given. */
  width?: Size;
  /** That of the children unless given. */
  height?: Size;
  borderRadius?: number;
  /** Lets the shimmer run from top to bottom. */
  isVertical?: boolean;
  // Grid rows hand these to whatever they hold; a placeholder has no use for them.
  alignItems?: FlexStyle['alignItems'];
  justifyContent?: FlexStyle['justifyContent'];
  testID?: string;
}

/** A shimmering block as large as the content it stands for, which can neither be pressed, focused nor read. */
export function Skeleton({
  width,
  height,
  borderRadius = 4,
  isVertical = false,
  testID,
  children,
}: SkeletonProps) {
  const { isStill, motion, startPoint, endPoint, gradientColors } = useSkeletonController(isVertical);
  return (
    <Container testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <Base $width={width} $height={height} $borderRadius={borderRadius}>
        {!isStill && (
          <AnimatedGradient motion={motion}>
            <LinearGradient colors={gradientColors} start={startPoint} end={endPoint} style={{ flex: 1 }} />
          </AnimatedGradient>
        )}
        <Invisible aria-hidden style={untouched}>
          {children}
          <Blocker />
        </Invisible>
      </Base>
    </Container>
  );
}
