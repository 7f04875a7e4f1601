/*
 * Asks for one emergency contact: full name, phone and relationship. The fields can be typed or,
 * where the platform offers a contact picker, filled from the address book. A picked contact
 * arrives as state from `useDeviceContact`; an effect then cleans it and writes it into the same
 * form the inputs use, so it can still be corrected by hand.
 */
import { useEffect, useEffectEvent } from 'react';
import styled from 'styled-components/native';
import { cleanText } from '@/design-system/components/forms/cleanUps';
import { Input } from '@/design-system/components/forms/Input';
import { PressedCard } from '@/design-system/components/sections/RowCard';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { DocumentPhoneComponent } from '@/pickers/countries/DocumentPhoneComponent';
import { phonePartsOf } from '@/pickers/countries/phoneParts';
import { pickContact } from '@/platform/contacts';
import { documentEmergencyContactDataValidationSchema } from '../../logic/schemas';
import { DocumentForm } from '../DocumentForm';
import type { DocumentFormProps } from '../formProps';
import type { DocumentFormState } from '../useDocumentForm';
import { useDocumentForm } from '../useDocumentForm';
import { ChoiceField } from './fields';
import { useDeviceContact } from './useDeviceContact';

const RELATIONSHIPS = [
  { label: 'ZQR_RELATION_SPOUSE', value: 'Spouse' },
  { label: 'ZQR_RELATION_PARENT', value: 'Parent' },
  { label: 'ZQR_RELATION_CHILD', value: 'Child' },
  { label: 'ZQR_RELATION_SIBLING', value: 'Sibling' },
  { label: 'ZQR_RELATION_FRIEND', value: 'Friend' },
  { label: 'ZQR_RELATION_OTHER', value: 'Other' },
] as const;

export function EmergencyContactForm(props: DocumentFormProps) {
  // The suggested calling code also matters to the address book card, which passes the form's
  // current code along when it splits a picked number.
  const form = useDocumentForm(props, {
    kind: 'EMERGENCY_CONTACT',
    resolver: documentEmergencyContactDataValidationSchema,
    suggestions: { emergencyCountryCode: '52' },
    forAll: 'useAllPassengers',
  });
  // Without `pickContact` the card isn't mounted at all. Its hooks live in a component of their
  // own, so this condition doesn't change the order of hooks here.
  return (
    <DocumentForm
      form={form}
      heading="CKI_DOCUMENTS_EMERGENCY_HEADING"
      detail="CKI_DOCUMENTS_EMERGENCY_DETAIL"
    >
      {pickContact && <AddressBookContactComponent form={form} />}
      <DocumentFullName joinFirstAndlastName />
      <DocumentPhoneComponent
        countryCodeName="emergencyCountryCode"
        numberName="emergencyNumber"
        isCheckinFlow
      />
      <ChoiceField name="relationship" copyID="CKI_DOCUMENTS_RELATIONSHIP" choices={RELATIONSHIPS} />
    </DocumentForm>
  );
}

/**
 * Shared by the name inputs and by `cleanText` below, so a picked name goes through the same
 * clean-up options as a typed one. Change them here, not in one of the two places.
 */
const NAME = { isRemoveAccentsAndCapitalize: true, isRemoveNameSigns: true };

/**
 * Joined, it registers the single field `fullName`, which is the one the address book card fills.
 * Split, it registers `firstName` and `lastName` instead, and that card's `fullName` would reach
 * neither.
 */
export const DocumentFullName = ({ joinFirstAndlastName = false }) =>
  joinFirstAndlastName ? (
    <Input name="fullName" copyID="CKI_EMERGENCY_CONTACT_FULL_NAME" {...NAME} />
  ) : (
    <>
      <Input name="firstName" copyID="CKI_EMERGENCY_CONTACT_FIRST_NAME" {...NAME} />
      <Input name="lastName" copyID="CKI_EMERGENCY_CONTACT_LAST_NAME" {...NAME} />
    </>
  );

function AddressBookContactComponent({ form }: { form: DocumentFormState }) {
  const { contactInfo, setOpenContactModal } = useDeviceContact();

  // An address book has accents, brackets and the calling code, none of which the fields take.
  const takeOver = useEffectEvent(({ name, phone }: typeof contactInfo): void => {
    // The effect also runs on mount, possibly before anything is picked. A contact lacking a name
    // or a phone changes nothing, so what was already typed stays.
    if (!name || !phone) return;
    // Double quotes are removed first, so `"Ana"` with its quotes becomes `Ana`. The code now in
    // the form goes along as the second argument to the split.
    const { callingCode, number } = phonePartsOf(phone.replaceAll('"', ''), form.values.emergencyCountryCode);
    // Code and number come from the same split and are written together; filling only one could
    // pair the new number with the old code.
    form.fill({
      fullName: cleanText(name.replaceAll('"', ''), NAME),
      emergencyCountryCode: callingCode,
      emergencyNumber: number,
    });
  });
  // Depends on the contact alone. `takeOver` is an effect event, so it sees the latest form values
  // without being a dependency; if the form were one, typing could run this again and overwrite
  // the traveller's corrections with the picked contact.
  useEffect(() => takeOver(contactInfo), [contactInfo]);

  return (
    <PressedCard onPress={setOpenContactModal}>
      <Words>
        <TextBase copyID="CKI_EMERGENCY_CONTACT_USE_ADDRESS_BOOK" textType="body2" />
        <TextBase copyID="CKI_EMERGENCY_CONTACT_TXT_SELECT" textType="callout1" fontColor="TextSeconday" />
      </Words>
      <CustomIcon name="AddressBook" />
    </PressedCard>
  );
}

const Words = styled.View`
  flex: 1;
`;
