/*
 * Edits the emergency contact of the member or, when the route carries a travelerId, of a
 * companion. The outer component reads the traveler once just to pick the title; ProfileScreen
 * then hands the traveler to the form, which is keyed by id so that another traveler starts with
 * fresh values. Saving writes the values for that one id and finishes the form afterwards.
 */
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import type { ScreenProps } from '@/core/navigation/navigation';
import { Input } from '@/design-system/components/forms/Input';
import { Dropdown } from '@/design-system/components/selection/Dropdown';
import { useUpdateProfileData } from '@/member/profile/save/useUpdateProfileData';
import { DocumentPhoneComponent } from '@/pickers/countries/DocumentPhoneComponent';
import { Fields } from '../frame/blocks';
import { HOME_CALLING_CODE } from '../frame/countries';
import { FormPage } from '../frame/FormPage';
import type { OfTraveler } from '../frame/ProfileScreen';
import { ProfileScreen } from '../frame/ProfileScreen';
import { useProfileForm } from '../frame/useProfileForm';
import { useTraveler } from '../frame/useTraveler';
import type { ProfileDataParams } from '../routes';
import type { EmergencyValues } from './schemas';
import { emergencyContactDataValidationSchema } from './schemas';

/** Whom to call for the member or for a companion. */
export function EmergencyContact({ route: { params } }: ScreenProps<ProfileDataParams, 'EmergencyContact'>) {
  // Stays false while there is no traveler or the full name is empty, and then the title given by
  // the route wins. With "Eva Ruiz" stored, pageTitle is ignored and the standard title is shown,
  // so a route that still says "add" can't mislabel a filled contact.
  const isStored = Boolean(useTraveler(params?.travelerId).traveler?.emergencyContact.fullName);
  return (
    <ProfileScreen
      screen="EmergencyContact"
      title={(!isStored && params?.pageTitle) || 'CKI_PASSENGERINFO_EMERGENCY_CONTACT'}
      travelerId={params?.travelerId}
      showsName
    >
      {(traveler) => <EmergencyContactForm key={traveler.id} traveler={traveler} />}
    </ProfileScreen>
  );
}

/**
 * The keys are the values that are stored and compared, the copy ids are just their labels.
 * Renaming a key would turn relations already stored under it into foreign ones.
 */
const RELATIONS: Record<string, CopyId> = {
  Spouse: 'ZQR_RELATION_SPOUSE',
  Parent: 'ZQR_RELATION_PARENT',
  Child: 'ZQR_RELATION_CHILD',
  Sibling: 'ZQR_RELATION_SIBLING',
  Friend: 'ZQR_RELATION_FRIEND',
  Other: 'ZQR_RELATION_OTHER',
};

/**
 * The stored names differ from the form's: telephone becomes phone and countryCode becomes
 * phoneCode. The form's names must match those in the schema and in the inputs below.
 */
function EmergencyContactForm({ traveler: { emergencyContact: stored, id } }: OfTraveler) {
  const translateNow = useTranslate();
  const { updateProfileData } = useUpdateProfileData();
  const form = useProfileForm<EmergencyValues>(
    {
      firstName: stored.firstName,
      lastName: stored.lastName,
      relation: stored.relation,
      phone: stored.telephone,
      phoneCode: stored.countryCode || HOME_CALLING_CODE,
      type: 'EMERGENCY_CONTACT',
    },
    emergencyContactDataValidationSchema,
  );

  // Labels are translated here because the dropdown takes ready text, while the value stays the
  // untranslated key.
  const known = Object.entries(RELATIONS).map(([value, copy]) => ({ label: translateNow(copy), value }));
  // A relation that was written elsewhere stays on offer.
  const isForeign = stored.relation !== '' && !(stored.relation in RELATIONS);
  // With "Cousin" stored, the list opens with an item whose label and value are both "Cousin",
  // followed by the known six. Without it the dropdown would have no item for the current value.
  // An empty relation adds nothing.
  const relations = isForeign ? [{ label: stored.relation, value: stored.relation }, ...known] : known;

  // The type inside the values tells the update which part of the profile they belong to, and the
  // id tells whose it is. A rejected write leaves the form unfinished.
  const save = async (values: EmergencyValues): Promise<void> => {
    await updateProfileData([values], [id]);
    form.finish();
  };
  const onPressSave = (): void => form.submit(save);

  return (
    <FormPage
      form={form}
      heading="ZQR_EMERGENCY_HEADING"
      detail="ZQR_EMERGENCY_INTRO"
      onPressSave={onPressSave}
    >
      <Fields>
        <Input
          name="firstName"
          copyID="ZQR_PROFILE_FIRST_NAME"
          autoComplete="off"
          isRemoveAccentsAndCapitalize
          isRemoveNameSigns
        />
        <Input
          name="lastName"
          copyID="ZQR_PROFILE_LAST_NAME"
          autoComplete="off"
          isRemoveAccentsAndCapitalize
          isRemoveNameSigns
        />
        <Dropdown name="relation" copyID="ZQR_EMERGENCY_RELATION" items={relations} />
        <DocumentPhoneComponent
          countryCodeName="phoneCode"
          numberName="phone"
          onSubmitEditing={onPressSave}
        />
      </Fields>
    </FormPage>
  );
}
