/*
 * Renders the form for the travellers' e-mail and phone, while its controller hook holds the form
 * state, the saving and the outcome. The inputs receive no values here: FormProvider shares the
 * form's methods, and they find their fields by name.
 */
import { FormProvider } from 'react-hook-form';
import { Alert } from '@/design-system/components/alerts/Alert';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Screen } from '@/design-system/components/containers/Screen';
import { Input } from '@/design-system/components/forms/Input';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { AvoidKeyboard } from '@/design-system/components/keyboard/AvoidKeyboard';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { DocumentPhoneComponent } from '@/pickers/countries/DocumentPhoneComponent';
import type { ContactInformationFormProps } from './useContactInformationFormController';
import { useContactInformationFormController } from './useContactInformationFormController';

/**
 * Depends on no props, so one element made at load time serves every render.
 */
const title = <HeaderTitle title="TH_CONTACT_TITLE" />;

/** Asks where the airline can reach the travellers. */
export default function ContactInformationForm(props: ContactInformationFormProps) {
  // The same onSubmit runs from the phone field's keyboard and from the button. While hasFailed is
  // true an alert stands above the button, and the fields stay in place for another attempt.
  const { formMethods, hasFailed, isLoading, onSubmit } = useContactInformationFormController(props);
  return (
    <Screen>
      <CustomHeader isModal customHeaderTitle={{ component: title }} />
      <AvoidKeyboard contentContainerStyle={PADDED}>
        <FormProvider {...formMethods}>
          <TextBase copyID="TH_CONTACT_DESC" textType="body1" />
          <Input name="email" type="email" copyID="TH_PASSENGER_EMAIL" />
          <DocumentPhoneComponent
            countryCodeName="phoneCode"
            numberName="phone"
            isHoverModal
            onSubmitEditing={onSubmit}
          />
          {hasFailed && (
            <News role="alert">
              <Alert alertType="alert" copyID="TH_CONTACT_NOT_SAVED" textType="callout1" />
            </News>
          )}
          <AppButton copyID="TH_CONTACT_SAVE" isLoading={isLoading} onPress={onSubmit} />
        </FormProvider>
      </AvoidKeyboard>
    </Screen>
  );
}

/**
 * Kept outside the component so that the style remains the same object between renders.
 */
const PADDED = { gap: 2 * GAP_SIZE, padding: HORIZONTAL_PADDING };
