import { Pressable } from 'react-native';
import styled from 'styled-components/native';
import { MOTION_MS, TOUCH_SIZE } from '@/design-system/theme/looks';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import { showPress } from '../buttons/showPress';
import { controlAccess } from './controlAccess';
import type { PlatformSwitchProps } from './PlatformSwitch';

/** Browsers have no switch of their own; this one is as large as the phones'. */
export function PlatformSwitch({
  value,
  onValueChange,
  disabled,
  trackColor,
  accessibilityLabel,
  testID,
}: PlatformSwitchProps) {
  const motion = useReducedMotion() ? 0 : MOTION_MS;
  const flip = () => {
    if (!disabled) onValueChange(!value);
  };
  return (
    <Area
      role="switch"
      aria-checked={value}
      {...controlAccess({ isDisabled: disabled })}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      onPress={flip}
      style={disabled ? undefined : showPress}
    >
      <Track style={{ backgroundColor: value ? trackColor.true : trackColor.false }} $motion={motion}>
        <Thumb $isOn={value} $motion={motion} />
      </Track>
    </Area>
  );
}

const Area = styled(Pressable)`
  align-items: flex-end;
  justify-content: center;
  width: ${TOUCH_SIZE}px;
  height: ${TOUCH_SIZE}px;
`;

const Track = styled.View<{ $motion: number }>`
  width: 32px;
  height: 18px;
  padding: 2px;
  border-radius: 9px;
  transition-property: background-color;
  transition-duration: ${({ $motion }) => $motion}ms;
`;

const Thumb = styled.View<{ $isOn: boolean; $motion: number }>`
  width: 14px;
  height: 14px;
  border-radius: 7px;
  background-color: ${({ theme }) => theme.colors.System.SystemWhite};
  transform: translateX(${({ $isOn }) => ($isOn ? 14 : 0)}px);
  transition-property: transform;
  transition-duration: ${({ $motion }) => $motion}ms;
`;
