/*
 * Shows the member's phone form together with the email, which is read here and not edited.
 * ProfileScreen hands over the traveler, whose stored contact fills the form; Save goes through
 * form.submit to save, which writes the values under the traveler's id and then finishes the form.
 * Verifying the email is a separate path: it opens a modal and takes no part in Save.
 */
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { useUpdateProfileData } from '@/member/profile/save/useUpdateProfileData';
import { DocumentPhoneComponent } from '@/pickers/countries/DocumentPhoneComponent';
import { Card, Fields, Stack } from '../frame/blocks';
import { HOME_CALLING_CODE } from '../frame/countries';
import { Detail } from '../frame/Detail';
import { FormPage } from '../frame/FormPage';
import type { OfTraveler } from '../frame/ProfileScreen';
import { ProfileScreen } from '../frame/ProfileScreen';
import { useProfileForm } from '../frame/useProfileForm';
import { StatusMark } from '../rows/StatusMark';
import { CallUs } from './CallUs';
import type { ContactValues } from './schemas';
import { contactInformationValidationSchema } from './schemas';

/** How the airline reaches the member. */
export const Contact = () => (
  <ProfileScreen screen="Contact" title="BKN_PASSENGER_INFO_CONTACT_INFO_SUBTITLE">
    {(traveler) => <ContactForm traveler={traveler} />}
  </ProfileScreen>
);

function ContactForm({ traveler: { contact, id, member } }: OfTraveler) {
  const navigation = useNavigation();
  const { updateProfileData } = useUpdateProfileData();
  // An empty calling code counts as missing, hence || and not ??: the form then opens with
  // HOME_CALLING_CODE. The type has no input of its own and travels with the values to
  // updateProfileData.
  const form = useProfileForm<ContactValues>(
    {
      phone: contact.phoneNumber,
      phoneCode: contact.countryCode || HOME_CALLING_CODE,
      type: 'CONTACT_PHONE',
    },
    contactInformationValidationSchema,
  );

  // The form is finished after the write has resolved. If the write rejects, finish is skipped and
  // the error passes on to form.submit.
  const save = async (values: ContactValues): Promise<void> => {
    await updateProfileData([values], [id]);
    form.finish();
  };
  // Shared by the Save button and the phone keyboard's submit key, so both run the same
  // validation.
  const onPressSave = (): void => form.submit(save);

  return (
    <FormPage form={form} heading="ZQR_PROFILE_CONTACT_HEADING" onPressSave={onPressSave}>
      <DocumentPhoneComponent countryCodeName="phoneCode" numberName="phone" onSubmitEditing={onPressSave} />
      <Fields>
        <Card>
          <Stack>
            <Detail label="ZQR_PROFILE_EMAIL" value={member.email} />
            <StatusMark
              badge={member.isEmailVerified ? 'ZQR_ACCOUNT_VERIFIED' : 'ZQR_REVAMP_DOCUMENT_UNVERIFIED'}
              isVerified={member.isEmailVerified}
            />
          </Stack>
          {!member.isEmailVerified && (
            <AppButton
              appearance="outline"
              copyID="ZQR_VERIFY_EMAIL"
              onPress={() => navigation.navigate(RootStackScreens.MODAL, { type: ModalCatalog.VERIFY_EMAIL })}
            />
          )}
        </Card>
        <CallUs isAlertIcon />
      </Fields>
    </FormPage>
  );
}
