/*
 * Shows the two fields that find a trip, a code or ticket number and a last name, with a search
 * button. The state comes from useMytripsController, and the inputs are tied to it by name through
 * FormProvider. The button and the search key of the keyboard share one onSubmit.
 */
import { FormProvider } from 'react-hook-form';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { Input } from '@/design-system/components/forms/Input';
import type { AddTripProps } from './AddTripModalComponent';
import { isTicketNumber, useMytripsController } from './useMytripsController';

/**
 * Limits for the one field that takes either kind. An empty field admits 13 characters; once it
 * holds CKIN02, typing a seventh is cut back to 6, unless the new text as a whole is a ticket
 * number.
 */
const CODE_LENGTH = 6;
const TICKET_LENGTH = 13;

/** Asks for what names a trip. */
export function AddTripForm(props: AddTripProps) {
  const { formMethods, hasError, isLoading, lastName, onSubmit, pnrCode, t } = useMytripsController(props);
  // Spread into both inputs; as const keeps the strings literal types rather than plain string.
  const keyboard = { autoCapitalize: 'characters', autoComplete: 'off', autoCorrect: false } as const;
  const codeLabel = t('TH_ADD_TRIP_PNR_OR_ETICKET');
  const nameLabel = t('TH_ADD_TRIP_PC_LAST_NAME');
  return (
    <FormProvider {...formMethods}>
      <SpacerStyled spacing={2} />
      <Input
        {...keyboard}
        name="pnrCode"
        type="text"
        label={codeLabel}
        placeholder={codeLabel}
        // Typed with a real keyboard, a code comes in small letters; copied, it comes with blanks.
        isRemoveSpecialCharactersAndCapitalize
        isRemoveSpaces
        // A ticket number may be pasted over a code.
        maxLength={(text) => (pnrCode === '' || isTicketNumber(text) ? TICKET_LENGTH : CODE_LENGTH)}
      />
      <SpacerStyled spacing={2} />
      <Input
        {...keyboard}
        name="lastName"
        type="text"
        label={nameLabel}
        placeholder={nameLabel}
        isRemoveAccentsAndCapitalize
        isRemoveNameSigns
        enterKeyHint="search"
        onSubmitEditing={onSubmit}
      />
      <SpacerStyled spacing={2} />
      <AppButton
        copyID="TH_ADD_TRIP_SEARCH"
        isDisabled={isLoading || hasError || pnrCode === '' || lastName === ''}
        isLoading={isLoading}
        onPress={onSubmit}
      />
      <SpacerStyled spacing={4} />
    </FormProvider>
  );
}
