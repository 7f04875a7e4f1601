/*
 * Draws a switch whose position is the value of a form field. A press writes the opposite value to
 * the field; the render that follows picks the colour of the track and the thumb's new target, and
 * an effect moves the thumb there. `useController` gets no `control` here, so a `FormProvider` has
 * to stand above.
 */
import { useEffect, useState } from 'react';
import { useController } from 'react-hook-form';
import { Animated } from 'react-native';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { MOTION_MS } from '@/design-system/theme/looks';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import { isWeb } from '@/platform/device';

/**
 * Counts twice: as the padding of the track and in the distance that the thumb travels, so both
 * have to use this one value.
 */
const MARGIN = 2;

/**
 * Each height is the thumb plus a margin above and below: 14 + 2 * 2 = 18 and 24 + 2 * 2 = 28.
 * Change them together, or the thumb no longer fits its track.
 */
const SIZES = {
  small: { width: 32, height: 18, radius: 10, thumb: 14, thumbRadius: 9 },
  normal: { width: 46, height: 28, radius: 20, thumb: 24, thumbRadius: 18 },
};

interface ToggleProps {
  /** The form field that it flips. */
  name: string;
  /** What a screen reader calls it. */
  copyID?: Copy;
  isDisabled?: boolean;
  size?: keyof typeof SIZES;
  /** Told what the traveller has chosen; the field has it already. */
  onSwitch?: (isOn: boolean) => void;
  testID?: string;
}

/** A bare switch within a form's context. */
export function Toggle({ name, copyID, isDisabled = false, size = 'small', onSwitch, testID }: ToggleProps) {
  const { CTAs, Elements } = useTheme().theme.colors;
  const translateNow = useTranslate();
  const { field } = useController({ name });
  const isStill = useReducedMotion();
  // The initialiser runs once, so every render shares one animated value and a running slide isn't
  // lost.
  const [offset] = useState(() => new Animated.Value(0));
  const { width, height, radius, thumb, thumbRadius } = SIZES[size === 'normal' ? 'normal' : 'small'];
  // A field without a value counts as off, so its first press writes true.
  const isOn = Boolean(field.value);
  // What is left of the width beside the thumb and both margins: 32 - 14 - 4 = 14 for the small
  // size, 46 - 24 - 4 = 18 for the normal one.
  const toValue = isOn ? width - thumb - 2 * MARGIN : 0;
  const fill = isOn ? CTAs.CTAFilled : Elements.ControlsDefault;

  useEffect(() => {
    if (isDisabled) return;
    // With reduced motion the duration of 0 makes the thumb jump. The native driver can run this
    // because only a transform is animated.
    Animated.timing(offset, { toValue, duration: isStill ? 0 : MOTION_MS, useNativeDriver: !isWeb }).start();
  }, [isDisabled, isStill, offset, toValue]);

  return (
    <Area
      role="switch"
      aria-checked={isOn}
      accessibilityLabel={getTextLabel(testID) ?? (copyID && translateNow(copyID))}
      testID={testID}
      disabled={isDisabled}
      onPress={() => {
        // The field comes first, so that an `onSwitch` that reads the form finds the new value
        // there.
        field.onChange(!isOn);
        onSwitch?.(!isOn);
      }}
    >
      <Track
        style={{
          width,
          height,
          borderRadius: radius,
          backgroundColor: isDisabled ? CTAs.CTADisable : fill,
          opacity: isDisabled ? 0.7 : 1,
        }}
      >
        <Thumb
          style={{
            width: thumb,
            height: thumb,
            borderRadius: thumbRadius,
            transform: [{ translateX: offset }],
          }}
        />
      </Track>
    </Area>
  );
}

const Area = styled(Touchable)`
  align-items: flex-end;
  justify-content: center;
`;

const Track = styled.View`
  padding: ${MARGIN}px;
`;

const Thumb = styled(Animated.View)`
  background-color: ${({ theme }) => theme.colors.System.SystemWhite};
`;
