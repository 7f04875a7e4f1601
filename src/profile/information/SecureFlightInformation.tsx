/*
 * Edits three optional security numbers of the member or of the companion named by the route. The
 * outer component looks at the stored details to pick a title, and the form, keyed by traveler id,
 * starts from the same details. The inputs are drawn from one table, and a save sends all three
 * numbers together, including those left empty.
 */
import type { ScreenProps } from '@/core/navigation/navigation';
import { Input } from '@/design-system/components/forms/Input';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useUpdateProfileData } from '@/member/profile/save/useUpdateProfileData';
import { Stack } from '../frame/blocks';
import { FormPage } from '../frame/FormPage';
import type { OfTraveler } from '../frame/ProfileScreen';
import { ProfileScreen } from '../frame/ProfileScreen';
import { useProfileForm } from '../frame/useProfileForm';
import { useTraveler } from '../frame/useTraveler';
import type { ProfileDataParams } from '../routes';
import type { SecureFlightValues } from './schemas';
import { getSecureFlightInformationValidation } from './schemas';

/** The three numbers that speed somebody through security; none of them is needed. */
export function SecureFlightInformation({
  route: { params },
}: ScreenProps<ProfileDataParams, 'SecureFlightInformation'>) {
  // Compared with false on purpose: when there is no traveler the chain gives undefined, which
  // must count as "not stored". A plain negation would turn that undefined into true and drop the
  // title from the route.
  const isStored = useTraveler(params?.travelerId).traveler?.travelDetails.areAllValuesNull() === false;
  return (
    <ProfileScreen
      screen="SecureFlightInformation"
      title={(!isStored && params?.pageTitle) || 'ZQR_ACCOUNT_SECURE_INFO_TITLE'}
      travelerId={params?.travelerId}
      showsName
    >
      {(traveler) => <SecureFlightForm key={traveler.id} traveler={traveler} />}
    </ProfileScreen>
  );
}

/**
 * The order is the order on the screen. Each name has to equal a field of SecureFlightValues, and
 * "as const" keeps the names and copy ids as literal types so that they can be checked against it.
 */
const NUMBERS = [
  { name: 'globalEntryNumber', label: 'ZQR_SECURE_INFO_KTN', hint: 'ZQR_SECURE_INFO_KTN_HINT' },
  { name: 'redressNumber', label: 'ZQR_SECURE_INFO_REDRESS', hint: 'ZQR_SECURE_INFO_REDRESS_HINT' },
  { name: 'canadianTravelNumber', label: 'ZQR_SECURE_INFO_CTN', hint: 'ZQR_SECURE_INFO_CTN_HINT' },
] as const;

/**
 * Field names match those of travelDetails, so the values go in without renaming. The key on this
 * component matters: form state of one traveler mustn't carry over to another.
 */
function SecureFlightForm({ traveler: { id, travelDetails } }: OfTraveler) {
  const { canadianTravelNumber, globalEntryNumber, redressNumber } = travelDetails;
  const { updateProfileData } = useUpdateProfileData();
  const form = useProfileForm<SecureFlightValues>(
    { canadianTravelNumber, globalEntryNumber, redressNumber, type: 'TRAVEL_DETAILS' },
    getSecureFlightInformationValidation(),
  );

  // A cleared number is sent as empty text and not left out, which is how the update learns that
  // it has to go.
  const save = async (values: SecureFlightValues): Promise<void> => {
    await updateProfileData([values], [id]);
    form.finish();
  };
  // Every one of the inputs submits the whole form from the keyboard, not just the last.
  const onPressSave = (): void => form.submit(save);

  return (
    <FormPage
      form={form}
      heading="ZQR_SECURE_INFO_HEADING"
      detail="ZQR_SECURE_INFO_INTRO"
      onPressSave={onPressSave}
    >
      {NUMBERS.map(({ hint, label, name }) => (
        <Stack key={name}>
          <Input
            name={name}
            copyID={label}
            autoCapitalize="characters"
            autoComplete="off"
            autoCorrect={false}
            isRemoveDashes
            isRemoveSpaces
            onSubmitEditing={onPressSave}
          />
          <TextBase copyID={hint} textType="caption1" fontColor="TextSeconday" />
        </Stack>
      ))}
    </FormPage>
  );
}
