import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Animated, Easing } from 'react-native';
import styled from 'styled-components/native';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import { isWeb } from '@/platform/device';
import { readFrame } from '@/platform/frame';

interface LoaderButtonProps {
  isLoading: boolean;
  testID?: string;
}

/** The bar that sweeps under a button while its work runs. */
export function LoaderButton({ isLoading, testID }: LoaderButtonProps) {
  return isLoading ? <Sweep testID={testID} /> : null;
}

const SWEEP_MS = 600;

function Sweep({ testID }: { testID?: string }) {
  const [progress] = useState(() => new Animated.Value(0));
  const [travel, setTravel] = useState(() => readFrame().width);
  const isStill = useReducedMotion();

  useEffect(() => {
    if (isStill) return;
    const sweep = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: SWEEP_MS,
        easing: Easing.bezier(0, 1, 0.6, 0),
        useNativeDriver: !isWeb,
      }),
    );
    sweep.start();
    return () => sweep.stop();
  }, [isStill, progress]);

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-travel, travel] });
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setTravel(nativeEvent.layout.width * 2);

  return (
    <Track testID={testID}>
      <Bar
        $isWhole={isStill}
        onLayout={measure}
        style={isStill ? undefined : { transform: [{ translateX }] }}
      />
    </Track>
  );
}

// Hangs below the button, so that nothing moves when it comes and goes.
const Track = styled.View`
  position: absolute;
  top: 100%;
  left: 0;
  right: 0;
  height: 3px;
  margin-top: 3px;
  border-radius: 2px;
  overflow: hidden;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const Bar = styled(Animated.View)<{ $isWhole: boolean }>`
  width: ${({ $isWhole }) => ($isWhole ? '100%' : '50%')};
  height: 100%;
  border-radius: 2px;
  background-color: ${({ theme }) => theme.colors.CTAs.CTAIcons};
`;
