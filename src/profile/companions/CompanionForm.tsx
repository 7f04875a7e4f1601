/*
 * Shows the fields of a travel companion and saves them, either as a change of a stored companion
 * or as a new one. The controller starts the form with what the transformer makes of the stored
 * record and checks it against the companion schema. After a change the form simply finishes;
 * after an addition the new companion has to be found in the answer, so that the review can open
 * for that person.
 */
import { useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { formResolver } from '@/core/validation/fieldRule';
import { Input } from '@/design-system/components/forms/Input';
import { Dropdown } from '@/design-system/components/selection/Dropdown';
import type { ProfileDataDocuments } from '@/member/profile/model/ProfileDataDocuments';
import { useUpdateProfileData } from '@/member/profile/save/useUpdateProfileData';
import { CountryField } from '@/pickers/countries/CountryField';
import { DocumentPhoneComponent } from '@/pickers/countries/DocumentPhoneComponent';
import { DateInput } from '@/pickers/dates/DateInput';
import { TYPED_DAY } from '@/pickers/dates/patterns';
import { Fields, Group } from '../frame/blocks';
import { dayPattern } from '../frame/dates';
import { FormPage } from '../frame/FormPage';
import { useProfileForm } from '../frame/useProfileForm';
import type { ProfileDataParams } from '../routes';
import type { CompanionValues } from './schemas';
import { findNewCompanionId, transformer, travelCompanionsSchema } from './schemas';

interface CompanionFormProps {
  /** Whom the form changes; without one it adds a companion. */
  companion?: ProfileDataDocuments;
}

export function CompanionForm(props: CompanionFormProps) {
  const { form, onPressSave } = useCompanionFormController(props);
  const translateNow = useTranslate();
  // The value keeps the typed day pattern, which the schema and the conversion for storage expect;
  // this pattern follows the language and is for display.
  const formatValue = dayPattern(useLanguageCode());
  // The latest day that can be picked, so a date of birth cannot lie in the future.
  const now = useMinute();
  // The values have to equal those in itemsGender, by which the schema code translates to and from
  // the stored letters. A stored 'X', for instance, starts the form with 'Unspecified'.
  const genders = [
    { label: translateNow('ZQR_GENDER_FEMALE'), value: 'Female' },
    { label: translateNow('ZQR_GENDER_MALE'), value: 'Male' },
    { label: translateNow('ZQR_GENDER_INDISTINCT'), value: 'Unspecified' },
  ];

  // The fields in the optional group may stay empty here, although the review reports them as
  // missing afterwards. Submitting from the keyboard in the last field does the same as the save
  // button.
  return (
    <FormPage
      form={form}
      heading={props.companion ? 'ZQR_COMPANIONS_EDIT_HEADING' : 'ZQR_COMPANIONS_NEW_HEADING'}
      detail="ZQR_COMPANIONS_FORM_INTRO"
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
        <DateInput
          name="dateOfBirth"
          copyID="ZQR_PROFILE_DATE_OF_BIRTH"
          format={TYPED_DAY}
          formatValue={formatValue}
          maximumDate={now}
        />
        <Dropdown name="gender" copyID="ZQR_PROFILE_GENDER" items={genders} />
        <CountryField name="countryOfResidence" copyID="ZQR_PROFILE_COUNTRY_OF_RESIDENCE" />
      </Fields>
      <Group title="ZQR_COMPANIONS_OPTIONAL">
        <Fields>
          <Input name="email" type="email" copyID="ZQR_PROFILE_EMAIL" autoComplete="off" />
          <DocumentPhoneComponent countryCodeName="phoneCode" numberName="phone" />
          <Input
            name="accountNumber"
            copyID="ZQR_COMPANIONS_ACCOUNT"
            keyboardType="number-pad"
            autoComplete="off"
            isRemoveSpaces
            onSubmitEditing={onPressSave}
          />
        </Fields>
      </Group>
    </FormPage>
  );
}

/**
 * Keeps the saving apart from the layout; the presence of a companion is what separates changing
 * from adding.
 */
function useCompanionFormController({ companion }: CompanionFormProps) {
  const navigation = useNavigation<ProfileDataParams>();
  const { updateProfileData } = useUpdateProfileData();
  const form = useProfileForm(transformer(companion), formResolver(travelCompanionsSchema));

  const save = async (values: CompanionValues): Promise<void> => {
    // A stored number that does not fit the field is not shown, and so was not cleared either.
    const isUntouched = values.accountNumber === transformer(companion).accountNumber;
    // For a stored 'A1' the field starts empty; if it is still empty on saving, undefined goes out
    // instead of an empty text that would stand for a cleared number. Typing '100000017' differs
    // from the start and is sent. A new companion with a blank field also sends undefined.
    const record = { ...values, accountNumber: isUntouched ? undefined : values.accountNumber };
    // The empty list of ids marks an addition, where there is no traveler to update yet.
    const answer = await updateProfileData([record], companion ? [companion.id] : []);
    if (companion) {
      form.finish();
      return;
    }
    // The values as sent are the only link to the new record, so they are compared with the
    // travelers in the answer.
    const travelerId = findNewCompanionId(values, answer.data.travelers);
    // Without an id the review could not be opened for the right person. Throwing makes the save
    // reject before the form is left.
    if (!travelerId) throw new Error('The answer does not have the new companion');
    // Back from the review leads to the list, not to this form.
    form.leave(() => navigation.replace('TravelCompanions', { showReview: true, travelerId }));
  };

  // The save function goes through the form's submit, which hands it the values; a press does not
  // call it directly.
  return { form, onPressSave: (): void => form.submit(save) };
}
