import styled from 'styled-components/native';
import { getAccessibilityLabel } from '@/design-system/components/testing/testIds';

interface RadioButtonProps {
  isSelected?: boolean;
  testID?: string;
}

/** The bare circle of a choice; it only shows, the row around it is pressed. */
export function RadioButton({ isSelected = false, testID }: RadioButtonProps) {
  return (
    <OuterRadioCircle
      testID={testID}
      accessibilityLabel={getAccessibilityLabel(testID)}
      $isSelected={isSelected}
    >
      <InnerRadioCircle $isSelected={isSelected} />
    </OuterRadioCircle>
  );
}

const OuterRadioCircle = styled.View<{ $isSelected: boolean }>`
  align-items: center;
  justify-content: center;
  flex-shrink: 0;
  width: 20px;
  height: 20px;
  border: 2px solid
    ${({ theme, $isSelected }) =>
      $isSelected ? theme.colors.MAIN_TINTS.INNOVATION_BLUE : theme.colors.BORDER_COLORS.INACTIVE};
  border-radius: 10px;
  background-color: transparent;
`;

const InnerRadioCircle = styled.View<{ $isSelected: boolean }>`
  width: 12px;
  height: 12px;
  border-radius: 6px;
  background-color: ${({ theme, $isSelected }) =>
    $isSelected ? theme.colors.MAIN_TINTS.INNOVATION_BLUE : 'transparent'};
`;
