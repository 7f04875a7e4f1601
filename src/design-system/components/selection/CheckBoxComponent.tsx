import type { PropsWithChildren } from 'react';
import type { RefCallBack } from 'react-hook-form';
import { Pressable } from 'react-native';
import styled, { css } from 'styled-components/native';
import { getTextLabel } from '@/design-system/components/testing/testIds';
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
  testID?: string;
}

const nothing = () => undefined;

/** The bare check box; the children are its label. */
export function CheckBoxComponent({
  isChecked = false,
  isDisabled = false,
  hasError = false,
  variant = 'blue',
  isFlexWrap = true,
  onPress = nothing,
  fieldRef,
  testID,
  children,
}: PropsWithChildren<CheckBoxComponentProps>) {
  return (
    <CheckboxPressable
      role="checkbox"
      aria-checked={isChecked}
      {...controlAccess({ onPress, isDisabled, fieldRef })}
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
      onPress={onPress}
      $isBare={!children}
      $isFlexWrap={isFlexWrap}
    >
      <CheckMarker isChecked={isChecked} hasError={hasError} isDisabled={isDisabled} variant={variant} />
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
