import { FormProvider } from 'react-hook-form';
import { View } from 'react-native';
import styled from 'styled-components/native';
import type { AppButtonProps } from '@/design-system/components/buttons/AppButton';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Input } from '@/design-system/components/forms/Input';
import type { LoginFormProps } from './useLoginFormController';
import { useLoginFormController } from './useLoginFormController';
import { useRecoveryModals } from './useRecoveryModals';

/** The one way into a login: by member number, by e-mail address, or with a fingerprint or face. */
export function LoginForm(props: LoginFormProps) {
  const { biometricLabel, formMethods, isLoading, onPressBiometrics, onSubmit, question } =
    useLoginFormController(props);
  const { handleForgotFFN, openRecoverForm } = useRecoveryModals();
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
        <View>
          <Forgotpass copyID="ZQR_LOG_IN_FORGOT_PASSWORD" onPress={openRecoverForm} />
          <Forgotpass copyID="ZQR_LOG_IN_FORGOT_NUMBER" onPress={handleForgotFFN} />
        </View>
      </Fields>
    </FormProvider>
  );
}

const Forgotpass = (link: AppButtonProps) => <AppButton {...link} appearance="text" />;

const Fields = styled.View`
  gap: 16px;
`;
