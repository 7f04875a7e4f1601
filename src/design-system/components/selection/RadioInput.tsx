import { Pressable } from 'react-native';
import styled, { css } from 'styled-components/native';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { showPress } from '../buttons/showPress';
import { CheckMarker } from './CheckMarker';
import { controlAccess } from './controlAccess';
import { Marker, touchArea } from './marker.styles';
import { isNumber } from './typePredicates';
import type { RadioInputProps } from './useRadioInputController';
import { useRadioInputController } from './useRadioInputController';

/** One choice of several, with its label; the caller keeps which one is chosen. */
export function RadioInput<Value = string>(props: RadioInputProps<Value>) {
  const { checked = false, disabled = false, isCircle = false, isFlexContainer = true } = props;
  const { isMarginRadio = true, variant = 'blue', customMarginBottom, testID = '' } = props;
  const { hasLabel, labelText, subTitleText, onPress } = useRadioInputController(props);
  const state = { isChecked: checked, isDisabled: disabled, variant };

  return (
    <RadioInputContainer
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
      $isFlex={isFlexContainer}
      $marginBottom={customMarginBottom}
    >
      <RadioInputPressable
        role="radio"
        aria-checked={checked}
        {...controlAccess({ isDisabled: disabled })}
        onPress={onPress}
        style={disabled ? undefined : showPress}
        $isBare={!hasLabel}
        $hasGap={isMarginRadio}
      >
        {isCircle ? (
          <Marker $state={state} $isRound>
            {checked && <RadioButtonInsideCircle />}
          </Marker>
        ) : (
          <CheckMarker {...state} />
        )}
        {hasLabel && (
          <LabelText>
            {labelText}
            {subTitleText !== '' && <TextBase fontColor="TextSeconday">{subTitleText}</TextBase>}
          </LabelText>
        )}
      </RadioInputPressable>
    </RadioInputContainer>
  );
}

const RadioInputContainer = styled.View<{ $isFlex: boolean; $marginBottom?: number }>`
  ${({ $isFlex }) => $isFlex && css`flex-grow: 1; flex-shrink: 1;`}
  ${({ $marginBottom }) => isNumber($marginBottom) && css`margin-bottom: ${$marginBottom}px;`}
`;

const RadioInputPressable = styled(Pressable)<{ $isBare: boolean; $hasGap: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: ${({ $hasGap }) => ($hasGap ? 8 : 0)}px;
  ${touchArea}
`;

const RadioButtonInsideCircle = styled.View`
  width: 12px;
  height: 12px;
  border-radius: 6px;
  background-color: ${({ theme }) => theme.colors.CTAs.CTAFilled};
`;

const LabelText = styled(TextBase)`
  flex-shrink: 1;
`;
