/*
 * Shows the member's name, birth date and gender as fixed text and lets the country of residence
 * be edited. `AboutMe` sets up the screen, and `AboutMeForm` mounts once the traveller is there,
 * so its starting values come from a loaded profile. Country codes are turned into three letters
 * on the way in and back into two on the way out.
 */
import { useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { ProfileParams } from '@/core/navigation/params';
import { convertIso3ToIso2 } from '@/core/places/countries';
import { useUpdateProfileData } from '@/member/profile/save/useUpdateProfileData';
import { CountryField } from '@/pickers/countries/CountryField';
import { capitalize } from '@/reservation/model/vocabulary';
import { Card, Fields } from '../frame/blocks';
import { countryCodeOf } from '../frame/countries';
import { Detail } from '../frame/Detail';
import { dayLabel } from '../frame/dates';
import { FormPage } from '../frame/FormPage';
import type { OfTraveler } from '../frame/ProfileScreen';
import { ProfileScreen } from '../frame/ProfileScreen';
import { useProfileForm } from '../frame/useProfileForm';
import { CallUs } from './CallUs';
import type { AboutMeValues } from './schemas';
import { aboutMeValidationSchema } from './schemas';

/** Who the member is. Only the country can be changed without the call centre. */
export function AboutMe({ navigation, route: { params } }: ScreenProps<ProfileParams, 'AboutMe'>) {
  // Unless the route brings its own way back, this one returns to the profile tabs, however many
  // screens lie between.
  return (
    <ProfileScreen
      screen="AboutMe"
      title={params?.title ?? 'ZQR_ACCOUNT_REV_ABOUT_ME'}
      customGoBack={params?.customGoBack ?? (() => navigation.popTo('ProfileTabs'))}
    >
      {(traveler) => <AboutMeForm traveler={traveler} />}
    </ProfileScreen>
  );
}

function AboutMeForm({ traveler: { contact, id, member } }: OfTraveler) {
  // `Detail` takes its value as ready text, not as a copy id, so the gender has to be translated
  // here.
  const translateNow = useTranslate();
  const languageCode = useLanguageCode();
  const { updateProfileData } = useUpdateProfileData();
  // No third argument is given, so these starting values also serve as the stored ones that the
  // resolver lets pass. `type` has no field on the page and simply travels with the values to the
  // update.
  const form = useProfileForm<AboutMeValues>(
    {
      countryOfResidence: countryCodeOf(contact.countryOfResidence),
      // The gender cannot be chosen here, so a member without one must not be held up by it.
      gender: member.gender || 'X',
      type: 'UPDATE_ABOUT_ME',
    },
    aboutMeValidationSchema,
  );

  // A member stored with MX has MEX in the form and sends MX again.
  const save = async (values: AboutMeValues): Promise<void> => {
    // The member's own country is stored by two letters.
    await updateProfileData(
      [{ ...values, countryOfResidence: convertIso3ToIso2(values.countryOfResidence) }],
      [id],
    );
    // Reached only after the update succeeded; a rejection goes to `attempt`, and the form stays
    // open.
    form.finish();
  };

  return (
    <FormPage form={form} heading="ZQR_ABOUT_ME_HEADING" onPressSave={() => form.submit(save)}>
      <Fields>
        <Card>
          <Detail label="ZQR_PROFILE_NAME" value={capitalize(member.fullName)} />
          <Detail label="ZQR_PROFILE_DATE_OF_BIRTH" value={dayLabel(member.birthdate, languageCode)} />
          <Detail label="ZQR_PROFILE_GENDER" value={translateNow(member.genderCopyId)} />
        </Card>
        <CallUs isAlertIcon />
      </Fields>
      <CountryField name="countryOfResidence" copyID="ZQR_PROFILE_COUNTRY_OF_RESIDENCE" />
    </FormPage>
  );
}
