/*
 * Lays out the full sign-up form: personal data, contact data, PIN and password, consents and the
 * button that asks for a code. The form object comes in through the props and is spread into a
 * FormProvider, so the inputs reach their values by field name alone. Conditions and handlers come
 * from the controller hook, which leaves this component with layout. A card at the top leads to
 * the shorter sign-up instead.
 */
import { FormProvider } from 'react-hook-form';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Input } from '@/design-system/components/forms/Input';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { PressedCard } from '@/design-system/components/sections/RowCard';
import { Checkbox } from '@/design-system/components/selection/Checkbox';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { CountryField } from '@/pickers/countries/CountryField';
import { DocumentPhoneComponent } from '@/pickers/countries/DocumentPhoneComponent';
import { BirthDateField } from '../steps/BirthDateField';
import { NewSecretField, SecretInput } from '../steps/NewSecretField';
import { Consents } from './Consents';
import { GenderField, Group, NameInput } from './fields';
import type { EnrollmentAccountDataFormProps } from './useEnrollmentAccountDataFormController';
import { useEnrollmentAccountDataFormController } from './useEnrollmentAccountDataFormController';

/** The whole sign-up in one form, on the second tab of the loyalty home. */
export function EnrollmentAccountDataForm(props: EnrollmentAccountDataFormProps) {
  // The two name boxes work in opposite directions: ticking hasMiddleName adds the middle name
  // field, while ticking hasSurname takes the surName field away. First and middle name run the
  // same validation on blur, so leaving either one starts it. The keyboard's submit key in the
  // last secret field and the button share handleSendOtp. The European consent gets its field
  // name, privacyEuropeanNotice, just when the controller asks for it; the quick form uses another
  // name for the same consent.
  const signUp = useEnrollmentAccountDataFormController(props);
  return (
    <FormProvider {...props.form}>
      <Groups>
        <PressedCard onPress={signUp.openQuickSignUp}>
          <Words>
            <TextBase copyID="ZQR_2_STEPS_OPEN" textType="body2" />
            <TextBase copyID="ZQR_2_STEPS_OPEN_DESC" fontColor="TextSeconday" />
          </Words>
          <CustomIcon name="SystemControlsChevronright24" />
        </PressedCard>
        <Group title="ZQR_ACCOUNT_ABOUT_YOU">
          <View>
            <NameInput
              name="firstName"
              copyID="ZQR_ACCOUNT_FIRST_NAME"
              autoComplete="given-name"
              onFieldBlur={signUp.triggerNameValidation}
            />
            <Checkbox
              name="hasMiddleName"
              copyID="ZQR_ACCOUNT_HAS_MIDDLE_NAME"
              handleOnPress={signUp.onToggleMiddleName}
            />
            {signUp.hasMiddleName && (
              <NameInput
                name="middleName"
                copyID="ZQR_ACCOUNT_MIDDLE_NAME"
                autoComplete="additional-name"
                onFieldBlur={signUp.triggerNameValidation}
              />
            )}
          </View>
          <View>
            <NameInput name="lastName" copyID="ZQR_ACCOUNT_LAST_NAME" autoComplete="family-name" />
            <Checkbox
              name="hasSurname"
              copyID="ZQR_ACCOUNT_NO_SURNAME"
              handleOnPress={signUp.onToggleSurname}
            />
            {!signUp.hasSurname && <NameInput name="surName" copyID="ZQR_ACCOUNT_SURNAME" />}
          </View>
          <BirthDateField name="dateOfBirth" />
          <GenderField />
          <CountryField
            name="nationality"
            copyID="ZQR_ACCOUNT_COUNTRY"
            onChange={signUp.onChangeNationality}
          />
        </Group>
        <Group title="ZQR_ACCOUNT_HOW_TO_REACH">
          <Input name="email" copyID="ZQR_ACCOUNT_EMAIL" />
          <DocumentPhoneComponent
            countryCodeName="phoneCode"
            numberName="phone"
            isHoverModal={props.isModal}
          />
        </Group>
        <Group title="ZQR_ACCOUNT_SECRETS">
          <NewSecretField name="nip" copyID="ZQR_LOGIN_INFO_PIN" />
          <NewSecretField name="password" copyID="ZQR_LOGIN_INFO_PASSWORD" />
          <SecretInput
            name="confirmPassword"
            copyID="ZQR_ACCOUNT_CONFIRM_PASSWORD"
            onSubmitEditing={signUp.handleSendOtp}
          />
        </Group>
        <Consents europeanField={signUp.showEuropeanPrivacy ? 'privacyEuropeanNotice' : undefined} />
        <AppButton copyID="ZQR_OTP_CODE_SEND" isLoading={signUp.isLoading} onPress={signUp.handleSendOtp} />
      </Groups>
    </FormProvider>
  );
}

/**
 * Sets the distance between the groups at three grid gaps. The Group components are spaced from
 * here, together with the card, the consents and the button.
 */
const Groups = styled.View`
  gap: ${3 * GAP_SIZE}px;
`;

/**
 * Fills the card's width up to the chevron, so that long copy wraps instead of pushing the icon
 * out.
 */
const Words = styled.View`
  flex: 1;
`;
