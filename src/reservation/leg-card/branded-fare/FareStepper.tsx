import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import CustomIcon from '@/icons/CustomIcon';
import { generateUniqueID } from '../test-ids/generateAutomatedID';

interface FareStepperProps {
  elements: readonly unknown[];
  elementSelected?: number;
  onPressLeft: () => void;
  onPressRight: () => void;
}

interface ArrowProps {
  onPress: () => void;
}

/** Arrows with a mark for each element between them. */
export function FareStepper({ elements, elementSelected = 0, onPressLeft, onPressRight }: FareStepperProps) {
  return (
    <Steps>
      <LeftButton onPress={onPressLeft} />
      {elements.map((_, index) => (
        <Mark
          key={index}
          $isSelected={index === elementSelected}
          {...replayProps({
            fsClass: fsClassValues.fsUnmask,
            element: generateUniqueID('SLIDER', `element-${index}`),
          })}
        />
      ))}
      <RightButton onPress={onPressRight} />
    </Steps>
  );
}

export const LeftButton = ({ onPress }: ArrowProps) => (
  <AppButton
    copyID="TH_FARE_PREVIOUS"
    onPress={onPress}
    onlyIcon={<CustomIcon name="SystemControlsChevronleft16" />}
  />
);

export const RightButton = ({ onPress }: ArrowProps) => (
  <AppButton
    copyID="TH_FARE_NEXT"
    onPress={onPress}
    onlyIcon={<CustomIcon name="SystemControlsChevronright16" />}
  />
);

const Steps = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 10px;
`;

const Mark = styled.View<{ $isSelected: boolean }>`
  width: ${({ $isSelected }) => ($isSelected ? 38 : 5)}px;
  height: 5px;
  border-radius: 4px;
  background-color: ${({ theme, $isSelected }) =>
    $isSelected ? theme.colors.Text.TextPrimary : theme.colors.Text.TextSeconday};
`;
