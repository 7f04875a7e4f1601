import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { MOTION_MS } from '@/design-system/theme/looks';
import { isWeb } from '@/platform/device';

const SIZES = {
  small: { width: 32, height: 18, radius: 10, thumb: 14, travel: 14 },
  normal: { width: 46, height: 28, radius: 20, thumb: 24, travel: 18 },
};

type Size = (typeof SIZES)['small'];

interface ToggleBiometricProps {
  isActive?: boolean;
  isDisabled?: boolean;
  size?: keyof typeof SIZES;
  onValueChange: (isActive: boolean) => void;
  /** What a screen reader calls the switch. */
  label?: string;
  testID?: string;
}

/** A switch that moves only when its owner says so: a prompt and a question lie between the press and the change. */
export function ToggleBiometric({
  isActive = false,
  isDisabled = false,
  size = 'small',
  onValueChange,
  label,
  testID,
}: ToggleBiometricProps) {
  const toValue = isActive ? SIZES[size].travel : 0;
  const [translateX] = useState(() => new Animated.Value(toValue));
  useEffect(() => {
    Animated.timing(translateX, { toValue, duration: MOTION_MS, useNativeDriver: !isWeb }).start();
  }, [toValue, translateX]);

  return (
    <Target
      role="switch"
      aria-checked={isActive}
      aria-label={label}
      disabled={isDisabled}
      testID={testID}
      onPress={() => onValueChange(!isActive)}
    >
      <Track $size={SIZES[size]} $isActive={isActive} $isDisabled={isDisabled}>
        <Thumb $size={SIZES[size]} style={{ transform: [{ translateX }] }} />
      </Track>
    </Target>
  );
}

const Target = styled(Touchable)`
  align-items: flex-end;
  justify-content: center;
`;

const Track = styled.View<{ $size: Size; $isActive: boolean; $isDisabled: boolean }>`
  justify-content: center;
  width: ${({ $size }) => $size.width}px;
  height: ${({ $size }) => $size.height}px;
  border-radius: ${({ $size }) => $size.radius}px;
  opacity: ${({ $isDisabled }) => ($isDisabled ? 0.7 : 1)};
  background-color: ${({ theme: { colors }, $isActive, $isDisabled }) => {
    if ($isDisabled) return colors.CTAs.CTADisable;
    return $isActive ? colors.CTAs.CTAFilled : colors.Elements.ControlsDefault;
  }};
`;

const Thumb = styled(Animated.View)<{ $size: Size }>`
  width: ${({ $size }) => $size.thumb}px;
  height: ${({ $size }) => $size.thumb}px;
  margin: 0 2px;
  border-radius: ${({ $size }) => $size.thumb / 2}px;
  background-color: ${({ theme }) => theme.colors.System.SystemWhite};
`;
