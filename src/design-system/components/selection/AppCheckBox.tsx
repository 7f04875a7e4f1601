import { useState } from 'react';
import { Pressable, View } from 'react-native';
import styled from 'styled-components/native';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { CheckMarker } from './CheckMarker';
import { touchArea } from './marker.styles';

interface AppCheckBoxProps {
  /** The parent holds the value, and flips it in `onCheckedChange`. */
  initialChecked?: boolean;
  onCheckedChange?: () => void;
  /** Words in the traveller's language. */
  label?: string;
  labelTestID?: string;
  /** What a screen reader calls a box without a label. */
  accessibilityLabel?: string;
  /** The label starts at the top of the box instead of its middle. */
  isFlexStart?: boolean;
  isRightLabel?: boolean;
  testID?: string;
}

/** A check box with its label, outside a form. */
export function AppCheckBox(props: AppCheckBoxProps) {
  const { accessibilityLabel, labelTestID, testID = '' } = props;
  const { isChecked, isFlexStart, isRightLabel, label, toggleCheckbox } = useAppCheckBox(props);
  return (
    <Row
      role="checkbox"
      aria-checked={isChecked}
      testID={testID || undefined}
      accessibilityLabel={(testID && getTextLabel(testID)) || accessibilityLabel}
      onPress={toggleCheckbox}
      $isBare={!label}
      $isFlexStart={isFlexStart}
      $isRightLabel={isRightLabel}
    >
      <View accessibilityLabel={testID ? getTextLabel(`${testID}_checkbox`) : undefined}>
        <CheckMarker isChecked={isChecked} />
      </View>
      {label ? (
        <Label idTest={labelTestID} textType="body3">
          {label}
        </Label>
      ) : null}
    </Row>
  );
}

export function useAppCheckBox({
  initialChecked = false,
  isFlexStart = false,
  isRightLabel = false,
  label,
  onCheckedChange,
}: AppCheckBoxProps) {
  const { theme } = useTheme();
  const [shown, setShown] = useState({ given: initialChecked, isChecked: initialChecked });
  if (shown.given !== initialChecked) setShown({ given: initialChecked, isChecked: initialChecked });

  return {
    currentTheme: theme,
    isChecked: shown.isChecked,
    isFlexStart,
    isRightLabel,
    label,
    toggleCheckbox: (): void => {
      setShown({ given: initialChecked, isChecked: !initialChecked });
      onCheckedChange?.();
    },
  };
}

const Row = styled(Pressable)<{ $isBare: boolean; $isFlexStart: boolean; $isRightLabel: boolean }>`
  flex-direction: ${({ $isRightLabel }) => ($isRightLabel ? 'row' : 'row-reverse')};
  justify-content: ${({ $isRightLabel }) => ($isRightLabel ? 'flex-start' : 'space-between')};
  align-items: ${({ $isFlexStart }) => ($isFlexStart ? 'flex-start' : 'center')};
  gap: 12px;
  ${touchArea}
`;

const Label = styled(TextBase)`
  flex-shrink: 1;
  max-width: 90%;
`;
