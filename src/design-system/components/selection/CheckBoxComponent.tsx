import type { PropsWithChildren } from 'react';
import type { RefCallBack } from 'react-hook-form';
import { Pressable } from 'react-native';
import styled, { css } from 'styled-components/native';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { textStyles } from '@/design-system/theme/typography';
import { useFrame } from '@/platform/frame';
import { CheckMarker } from './CheckMarker';
import { controlAccess } from './controlAccess';
import { touchArea } from './marker.styles';

interface CheckBoxComponentProps {
  isChecked?: boolean;
  /** Only a look: presses are still reported, and whoever holds the box decides. */
  isDisabled?: boolean;
  hasError?: boolean;
  variant?: string;
  /** Keeps the marker at the first line of a long label. */
  isFlexWrap?: boolean;
  onPress?: () => void;
  fieldRef?: RefCallBack;
  /** What a screen reader calls a box without a label beside it. */
  accessibilityLabel?: string;
  testID?: string;
}

const nothing = () => undefined;

const LARGEST_SCALE = 2;

/** The bare check box; the children are its label. */
export function CheckBoxComponent({
  isChecked = false,
  isDisabled = false,
  hasError = false,
  variant = 'blue',
  isFlexWrap = true,
  onPress = nothing,
  fieldRef,
  accessibilityLabel,
  testID,
  children,
}: PropsWithChildren<CheckBoxComponentProps>) {
  const scale = Math.min(useFrame().fontScale, LARGEST_SCALE);
  return (
    <CheckboxPressable
      role="checkbox"
      aria-checked={isChecked}
      {...controlAccess({ isDisabled, fieldRef })}
      testID={testID}
      accessibilityLabel={getTextLabel(testID) ?? accessibilityLabel}
      onPress={onPress}
      $isBare={!children}
      $isFlexWrap={isFlexWrap}
    >
      <FirstLine $height={textStyles.medium.body3.lineHeight * scale}>
        <CheckMarker isChecked={isChecked} hasError={hasError} isDisabled={isDisabled} variant={variant} />
      </FirstLine>
      {children}
    </CheckboxPressable>
  );
}

const CheckboxPressable = styled(Pressable)<{ $isBare: boolean; $isFlexWrap: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  ${({ $isFlexWrap }) => $isFlexWrap && css`align-items: flex-start; flex-wrap: wrap;`}
  ${touchArea}
`;

/* Keeps the marker level with the first line of its label, which outgrows it in large text. */
const FirstLine = styled.View<{ $height: number }>`
  justify-content: center;
  min-height: ${({ $height }) => $height}px;
`;
