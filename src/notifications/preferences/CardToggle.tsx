/*
 * Draws the cards of the preference list: a plain switch, or a switch with an email address or
 * phone number below it. Whether a switch is on, and which address it shows, comes from the
 * parent; the card itself only remembers whether the phone form is open and what is to follow once
 * it has saved. An email is edited in a modal, a phone number in a form that takes the place of
 * the address row. Either way a callback can be passed along, so a switch pressed without an
 * address comes on after one is saved.
 */
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs } from '@/core/copy/translate';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { formResolver } from '@/core/validation/fieldRule';
import { phoneCodeValidations, phoneNumberValidations } from '@/core/validation/travelerRules';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { MenuCard } from '@/design-system/components/containers/MenuCard';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { SwitchButton } from '@/design-system/components/selection/SwitchButton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { DocumentPhoneComponent } from '@/pickers/countries/DocumentPhoneComponent';
import { setNotificationPhone } from '../store/notificationChannelsSlice';
import { useNotificationAddresses } from './useNotificationAddresses';

interface CardToggleProps {
  title: CopyId;
  isEnabled: boolean;
  toggleSwitch: (isWanted: boolean) => void;
}

/** One way to hear of something, and its switch. */
export const CardToggle = ({ title, ...toggle }: CardToggleProps) => (
  <Card>
    <SwitchButton {...toggle} text={title} textType="body1" />
  </Card>
);

interface CardToggleWithButtonProps extends CardToggleProps {
  type: 'email' | 'phone';
  /** The address or number; empty while there is none. */
  description: string;
}

/** One way to hear of something that needs an address or a number, which can be changed here. */
export function CardToggleWithButton({ description, type, ...toggle }: CardToggleWithButtonProps) {
  const { title, toggleSwitch } = toggle;
  const navigation = useNavigation();
  // Held in an object because the form can be open with nothing to do afterwards: `{ onSaved:
  // undefined }` still shows the form, while undefined hides it.
  const [editing, setEditing] = useState<{ onSaved?: () => void }>();

  // Called without a callback from the address row, which changes the address and leaves the
  // switch as it is.
  const editInfo = (onSaved?: () => void): void =>
    type === 'email'
      ? navigation.navigate(RootStackScreens.MODAL, { type: ModalCatalog.EDIT_EMAIL_NOTIFICATION, onSaved })
      : setEditing({ onSaved });
  // `editing` is the value of this render, so its callback can still be called after the state has
  // been cleared.
  const saveInfo = (): void => {
    setEditing(undefined);
    editing?.onSaved?.();
  };
  const missing = type === 'email' ? 'IROPS_PREFERENCE_ADD_EMAIL' : 'IROPS_PREFERENCE_ADD_PHONE';

  return (
    <Card>
      <SwitchButton
        {...toggle}
        text={title}
        textType="body1"
        // Nothing is switched on that could reach nobody.
        toggleSwitch={(isWanted) =>
          isWanted && !description ? editInfo(() => toggleSwitch(true)) : toggleSwitch(isWanted)
        }
      />
      {editing ? (
        <PhoneForm onSaved={saveInfo} />
      ) : (
        <Address role="button" onPress={() => editInfo()}>
          {description !== '' && (
            <Words copyID={asIs(description)} isMasked textType="callout1" fontColor="TextSeconday" />
          )}
          <TextBase
            copyID={description ? 'IROPS_PREFERENCE_CHANGE' : missing}
            textType="footnote"
            fontColor="CTATextLinks"
          />
        </Address>
      )}
    </Card>
  );
}

/**
 * Fills the code field when neither the traveller nor the profile has given one.
 */
const HOME_CODE = '52';

const resolver = formResolver<{ phone: string; phoneCode: string }>({
  phone: phoneNumberValidations,
  phoneCode: phoneCodeValidations,
});

/**
 * Mounted anew each time the form is opened, so the default values, which the form takes at its
 * start, are the current number and code.
 */
function PhoneForm({ onSaved }: { onSaved: () => void }) {
  const dispatch = useAppDispatch();
  const { phone, phoneCode } = useNotificationAddresses();
  const formMethods = useForm({
    defaultValues: { phone, phoneCode: phoneCode || HOME_CODE },
    delayError: 600,
    mode: 'all',
    resolver,
  });
  // The number goes into the store before `onSaved`, which may switch the channel on; the other
  // way round, the consent would be on while there is still no number.
  const save = useSubmit(formMethods, async (values) => {
    dispatch(setNotificationPhone(values));
    onSaved();
  });
  return (
    <FormProvider {...formMethods}>
      <Form>
        <DocumentPhoneComponent countryCodeName="phoneCode" numberName="phone" onSubmitEditing={save} />
        <AppButton isSmall appearance="outline" copyID="IROPS_PREFERENCE_SAVE" onPress={save} />
      </Form>
    </FormProvider>
  );
}

const Card = styled(MenuCard)`
  padding: 8px 16px;
`;

const Address = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 16px;
`;

const Words = styled(TextBase)`
  flex: 1;
`;

const Form = styled.View`
  gap: 16px;
  padding: 8px 0;
`;
