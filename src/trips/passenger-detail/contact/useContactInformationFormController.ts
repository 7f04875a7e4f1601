/*
 * Holds the state and actions of the contact form. The fields start from the cached reservation; a
 * valid submit goes to save, which builds the update and sends it through useUpdateContactInfo.
 * Success closes the screen and shows a toast, while failure sets hasFailed and leaves the form as
 * it was.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { closeScreen } from '@/core/navigation/leaveScreen';
import type { ModalProps } from '@/core/navigation/registry';
import { getCountryCodeByIsoCode } from '@/core/places/countries';
import { formResolver } from '@/core/validation/fieldRule';
import {
  emailValidations,
  phoneCodeValidations,
  phoneNumberValidations,
} from '@/core/validation/travelerRules';
import { useAskBeforeLeaving, useIsTyped } from '@/design-system/components/dialog/useAskBeforeLeaving';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { useToast } from '@/design-system/components/toasts/useToast';
import { readReservations } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { useUpdateContactInfo } from './useUpdateContactInfo';

interface ContactValues {
  email: string;
  phoneCode: string;
  phone: string;
}

export const missingInfoValidationSchema = formResolver<ContactValues>({
  email: emailValidations,
  phone: phoneNumberValidations,
  phoneCode: phoneCodeValidations,
});

/** What the reservation has, so that a traveller corrects instead of typing it all again. */
function knownContact(reservationCode: string): ContactValues {
  const record = readReservations().find((each) => each.reservationCode === reservationCode);
  const trip = new FlightDetail(record);
  const { passengerNameNumber } = trip.getFirstPassenger();
  const { email, phone, phoneCode } = trip.getPassengerBasicInfoByNameNumber(passengerNameNumber);
  // The form's phoneCode is later sent as countryCode, which is a calling code, so the ISO code is
  // converted here.
  return { email, phone, phoneCode: getCountryCodeByIsoCode(phoneCode) };
}

export type ContactInformationFormProps = ModalProps<'CONTACT_INFORMATION_FORM'>;

export function useContactInformationFormController({
  navigation,
  reservationCode,
}: ContactInformationFormProps) {
  const { addToast } = useToast();
  const { isLoading, updateContactInfo, updateContactInfoTrigger } = useUpdateContactInfo(reservationCode);
  const [hasFailed, setHasFailed] = useState(false);
  // The default values count for the first render only, so a later change in the cache does not
  // overwrite what is being typed. With onTouched a field is first checked when it is left, then
  // on every change.
  const formMethods = useForm<ContactValues>({
    defaultValues: knownContact(reservationCode),
    mode: 'onTouched',
    resolver: missingInfoValidationSchema,
  });
  const leave = useAskBeforeLeaving(useIsTyped(formMethods), isLoading);

  const save = async ({ email, phone, phoneCode }: ContactValues): Promise<void> => {
    // Clears the failure of an earlier try before the new one starts.
    setHasFailed(false);
    try {
      // The request is put together inside the try as well, so a reservation that is not in the
      // cache also ends in hasFailed.
      await updateContactInfoTrigger(
        updateContactInfo({ email, countryCode: phoneCode, phoneNumber: phone }),
      );
    } catch {
      // What was typed stays in the form.
      setHasFailed(true);
      // Without this return a failed save would close the screen and announce success.
      return;
    }
    // Closing goes through leave because the typed values still differ from the defaults, and a
    // plain close would be held back.
    leave(() => closeScreen(navigation));
    addToast({ text2: 'TH_CONTACT_SAVED' });
  };

  const onSubmit = useSubmit(formMethods, save);

  return { formMethods, hasFailed, isLoading, onSubmit };
}
