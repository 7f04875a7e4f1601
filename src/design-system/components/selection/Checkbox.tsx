import styled, { css } from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { FormError } from '@/design-system/components/forms/FormError';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CheckBoxComponent } from './CheckBoxComponent';
import { isNumber, isString } from './typePredicates';
import type { CheckboxProps } from './useCheckboxController';
import { useCheckboxController } from './useCheckboxController';

/** The check box of a form: it stands within the form's context and switches the field `name`. */
export function Checkbox(props: CheckboxProps) {
  const { copyID, copyIDOptions, label, textType = 'body3', disabled = false, isFlexWrap, variant } = props;
  const { customMarginBottom, customError, testID = '' } = props;
  const controller = useCheckboxController(props);

  return (
    <CheckboxContainer
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
      $marginBottom={customMarginBottom}
    >
      <CheckBoxComponent
        hasError={controller.hasError}
        isChecked={controller.isChecked}
        isDisabled={disabled}
        isFlexWrap={isFlexWrap}
        variant={variant}
        fieldRef={controller.fieldRef}
        onPress={controller.handleOnPressCheckbox}
      >
        {controller.labelIsString && (
          <CheckboxLabel
            copyID={copyID ?? asIs(isString(label) ? label : '')}
            copyIDOptions={copyIDOptions}
            textType={textType}
            $isDisabled={disabled}
          />
        )}
        {controller.labelIsElement && label}
      </CheckBoxComponent>
      {controller.shouldRenderError &&
        (controller.hasCustomError ? customError : <FormError errorMessage={controller.errorMessage} />)}
    </CheckboxContainer>
  );
}

const CheckboxContainer = styled.View<{ $marginBottom?: number }>`
  ${({ $marginBottom }) => isNumber($marginBottom) && css`margin-bottom: ${$marginBottom}px;`}
`;

/* Its basis of nothing keeps it beside the marker: a long label would wrap below it as a whole. */
const CheckboxLabel = styled(TextBase)<{ $isDisabled: boolean }>`
  flex: 1;
  top: 1px;
  opacity: ${({ $isDisabled }) => ($isDisabled ? 0.3 : 1)};
`;
