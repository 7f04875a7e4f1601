import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { FlowRow } from '@/design-system/components/flow/rows';
import { CheckMarker } from '@/design-system/components/selection/CheckMarker';
import { RadioButton } from '@/design-system/components/selection/RadioButton';

interface ChoiceRowProps extends Omit<ComponentProps<typeof FlowRow>, 'icon'> {
  isChosen: boolean;
  /** Several rows can be chosen together. */
  isMultiple?: boolean;
}

/** A row of a `CardList` that is chosen as a whole. */
export function ChoiceRow({
  isChosen,
  isDisabled = false,
  isMultiple = false,
  onPress,
  testID,
  ...row
}: ChoiceRowProps) {
  return (
    <Choice
      role={isMultiple ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      disabled={isDisabled}
      onPress={onPress}
      testID={testID}
      $isDisabled={isDisabled}
    >
      <FlowRow
        {...row}
        icon={isMultiple ? <CheckMarker isChecked={isChosen} /> : <RadioButton isSelected={isChosen} />}
      />
    </Choice>
  );
}

const Choice = styled(Touchable)<{ $isDisabled: boolean }>`
  ${({ $isDisabled }) => ($isDisabled ? 'opacity: 0.6;' : '')}
`;
