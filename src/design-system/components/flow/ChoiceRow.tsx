import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { DISABLED_OPACITY } from '@/design-system/theme/looks';
import { Touchable } from '../buttons/Touchable';
import { CheckMarker } from '../selection/CheckMarker';
import { RadioButton } from '../selection/RadioButton';
import { FlowRow } from './rows';

interface ChoiceRowProps extends Omit<ComponentProps<typeof FlowRow>, 'icon' | 'titleColor'> {
  isChosen: boolean;
  /** Several rows can be chosen together. */
  isMultiple?: boolean;
}

/** A row of a `CardList` that is chosen as a whole. One that cannot be chosen still says why, in its detail. */
export function ChoiceRow({
  isChosen,
  isDisabled = false,
  isMultiple = false,
  onPress,
  testID,
  ...row
}: ChoiceRowProps) {
  const marker = (
    <Marker $isDisabled={isDisabled}>
      {isMultiple ? <CheckMarker isChecked={isChosen} /> : <RadioButton isSelected={isChosen} />}
    </Marker>
  );
  return (
    <Touchable
      role={isMultiple ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      disabled={isDisabled}
      onPress={onPress}
      testID={testID}
    >
      <FlowRow {...row} icon={marker} isChoice titleColor={isDisabled ? 'TextSeconday' : undefined} />
    </Touchable>
  );
}

const Marker = styled.View<{ $isDisabled: boolean }>`
  opacity: ${({ $isDisabled }) => ($isDisabled ? DISABLED_OPACITY : 1)};
`;
