/*
 * Lays out an optional icon and a message in a row under a field, inside a `News` block with the
 * role `alert`. What shows, and in which colour, is settled by `useFormErrorController` from the
 * same props; the component only turns its flags into elements. The two parts are switched
 * separately, so either can stand without the other.
 */
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { News } from '@/design-system/components/alerts/News';
import { useFieldInSight } from '@/design-system/components/keyboard/fieldInSight';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { AlertIcon, AlertIconFilled } from '@/icons/standalone/IconComponents';
import type { FormErrorProps } from './useFormErrorController';
import { useFormErrorController } from './useFormErrorController';

/** Says under a field what is wrong with it. */
export function FormError(props: FormErrorProps) {
  const { errorMessage, testID = '', nativeID } = props;
  const { errorColor, hasErrorMessage, isCircleIcon, isTriangleIcon, shouldRenderIcon } =
    useFormErrorController(props);
  const translateNow = useTranslate();
  // Called on each render, before anything is decided about the message, since a hook may not
  // stand behind a condition.
  useFieldInSight(errorMessage ?? '');

  // `hasErrorMessage` does not narrow the type of `errorMessage`, hence the fallback for
  // `translateNow`.
  return (
    <FormErrorContainer
      role="alert"
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
      nativeID={nativeID}
    >
      {shouldRenderIcon && (
        <FormErrorIconContainer>
          {isCircleIcon && <FormErrorCircleIcon color={errorColor} />}
          {isTriangleIcon && <FormErrorTriangleIcon color={errorColor} />}
        </FormErrorIconContainer>
      )}
      {hasErrorMessage && (
        <FormErrorLabel textType="caption1" fontColor="TextSeconday">
          {translateNow(errorMessage || asIs(''))}
        </FormErrorLabel>
      )}
    </FormErrorContainer>
  );
}

const FormErrorContainer = styled(News)`
  flex-direction: row;
  align-items: center;
  margin: 9px 11px 0px;
`;

const FormErrorIconContainer = styled.View`
  margin-right: 5px;
`;

const FormErrorCircleIcon = AlertIcon;
const FormErrorTriangleIcon = AlertIconFilled;

/**
 * Lets a long message wrap beside the icon: in React Native a text in a row does not shrink by
 * itself.
 */
const FormErrorLabel = styled(TextBase)`
  flex-shrink: 1;
`;
