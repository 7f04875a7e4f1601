import { FormProvider } from 'react-hook-form';
import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Input } from '@/design-system/components/forms/Input';
import type { LoginFormProps } from './useLoginFormController';
import { useLoginFormController } from './useLoginFormController';

/** The one way into a login: by member number, by e-mail address, or with a fingerprint or face. */
export function LoginForm(props: LoginFormProps) {
  const { biometricLabel, formMethods, isLoading, onPressBiometrics, onSubmit, question } =
    useLoginFormController(props);
  return (
    <FormProvider {...formMethods}>
      <Fields testID={props.testID}>
        <Input
          name="account"
          type="text"
          copyID="ZQR_LOG_IN_ACCOUNT"
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="username"
          autoCorrect={false}
          isRemoveSpaces
        />
        {question}
        <Input
          name="password"
          type="text"
          copyID="ZQR_LOG_IN_PASSWORD"
          autoCapitalize="none"
          autoComplete="current-password"
          autoCorrect={false}
          enterKeyHint="go"
          isHidden
          canBeShownIfHidden
          disableCreateCustomValues
          onSubmitEditing={onSubmit}
        />
        <AppButton copyID="ZQR_LOG_IN_LOG_IN" isLoading={isLoading} onPress={onSubmit} />
        {biometricLabel && (
          <AppButton
            appearance="outline"
            copyID={biometricLabel}
            isDisabled={isLoading}
            onPress={onPressBiometrics}
          />
        )}
      </Fields>
    </FormProvider>
  );
}

const Fields = styled.View`
  gap: 16px;
`;
