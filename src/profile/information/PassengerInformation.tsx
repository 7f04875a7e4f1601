/*
 * Edits in one form the details that reservations ask for: residence, phone, security numbers and
 * loyalty number. The component below is layout; its controller hook gathers the starting values
 * from the traveler and the profile view model, turns them into form values, and turns them back
 * on save. Two values change shape on the way, the country code and the loyalty number, so both
 * directions have to be kept in step.
 */
import { convertIso3ToIso2 } from '@/core/places/countries';
import { Input } from '@/design-system/components/forms/Input';
import { Dropdown } from '@/design-system/components/selection/Dropdown';
import { useProfileActions } from '@/member/profile/save/useProfileActions';
import { useProfileViewModel } from '@/member/profile/useProfileViewModel';
import { useOperatingCarrierViewModel } from '@/pickers/carriers/useOperatingCarrierViewModel';
import { CountryField } from '@/pickers/countries/CountryField';
import { DocumentPhoneComponent } from '@/pickers/countries/DocumentPhoneComponent';
import { Fields, Group } from '../frame/blocks';
import { countryCodeOf, HOME_CALLING_CODE } from '../frame/countries';
import { FormPage } from '../frame/FormPage';
import type { OfTraveler } from '../frame/ProfileScreen';
import { ProfileScreen } from '../frame/ProfileScreen';
import { useProfileForm } from '../frame/useProfileForm';
import type { BasicDetails } from './schemas';
import { basicDetailsDataValidationSchema } from './schemas';

/** What every reservation of the member asks for. */
export const PassengerInformation = () => (
  <ProfileScreen screen="PassengerInformation" title="CKI_PASSENGERINFO_PAX_INFO" showsName>
    {(traveler) => <PassengerInformationCompt traveler={traveler} />}
  </ProfileScreen>
);

function PassengerInformationCompt(props: OfTraveler) {
  const { form, onPressSave, programs } = usePassengerInformationDetailsController(props);
  return (
    <FormPage form={form} heading="ZQR_PASSENGER_INFORMATION_HEADING" onPressSave={onPressSave}>
      <Fields>
        <CountryField name="countryOfResidence" copyID="ZQR_PROFILE_COUNTRY_OF_RESIDENCE" />
        <Input name="email" type="email" copyID="ZQR_PROFILE_EMAIL" editable={false} isInactive />
        <DocumentPhoneComponent countryCodeName="phoneCode" numberName="phone" />
      </Fields>
      <Group title="ZQR_ACCOUNT_SECURE_INFO_TITLE">
        <Fields>
          <Input name="ktn" copyID="ZQR_SECURE_INFO_KTN" keyboardType="number-pad" autoComplete="off" />
          <Input
            name="redress"
            copyID="ZQR_SECURE_INFO_REDRESS"
            keyboardType="number-pad"
            autoComplete="off"
          />
        </Fields>
      </Group>
      <Group title="ZQR_PASSENGER_INFORMATION_LOYALTY">
        <Fields>
          <Dropdown name="rewardsProgram" copyID="ZQR_PASSENGER_INFORMATION_PROGRAM" items={programs} />
          <Input
            name="rewardsNumber"
            copyID="ZQR_PROFILE_MEMBER_NUMBER"
            onSubmitEditing={onPressSave}
            keyboardType="number-pad"
            autoComplete="off"
          />
        </Fields>
      </Group>
    </FormPage>
  );
}

/**
 * Other forms here send a list of typed values with ids; this one sends a single object through
 * useProfileActions, with neither type nor id.
 */
function usePassengerInformationDetailsController({
  traveler: { contact, member, travelDetails },
}: OfTraveler) {
  const { getRewardsProgramInfo, profileDataUiModel } = useProfileViewModel();
  const { updateProfileData } = useProfileActions();
  const { operatingCarriersList } = useOperatingCarrierViewModel();
  // For the airline's own program this ffn is the number to show. For another program the form
  // reads the stored entry itself, so that "0012345" under "XX" keeps its two zeros and is saved
  // back unchanged.
  const { ffn, rwrdsProgram } = getRewardsProgramInfo();
  // These values are also what an untouched form saves, so a fallback chosen here can end up in
  // the profile. With no rewards entry at all, the number falls back to empty text and not to
  // undefined.
  const form = useProfileForm<BasicDetails>(
    {
      countryOfResidence: countryCodeOf(contact.countryOfResidence),
      email: member.email,
      ktn: travelDetails.globalEntryNumber,
      redress: travelDetails.redressNumber,
      phone: contact.phoneNumber,
      phoneCode: contact.countryCode || HOME_CALLING_CODE,
      rewardsProgram: rwrdsProgram,
      // Leading zeros are padding only in the airline's own numbers.
      rewardsNumber: rwrdsProgram === 'ZQ' ? ffn : (profileDataUiModel.rewardsProgram[0]?.ffn ?? ''),
    },
    basicDetailsDataValidationSchema,
  );

  // The email is shown but can't be edited, so it is split off and not sent. Its underscore name
  // marks it as deliberately unused.
  const save = async ({ email: _email, ...values }: BasicDetails): Promise<void> => {
    // Mexico, for example, is MEX in the form and MX in the profile. When the conversion yields
    // nothing, the stored country is sent again. The nickname has no field here but is passed
    // along from the stored contact; an empty one becomes undefined and not empty text.
    await updateProfileData({
      ...values,
      // The member's own country is stored by two letters.
      countryOfResidence: convertIso3ToIso2(values.countryOfResidence) ?? contact.countryOfResidence,
      nickname: contact.nickname || undefined,
    });
    form.finish();
  };

  // The program list keeps carriers that have a frequent flyer program, plus the carrier of the
  // member's current program even if it has none. Otherwise the dropdown could lose the value it
  // already holds. A current program that isn't in the carrier list at all still gets no item.
  return {
    form,
    // Used both by the Save button and by the submit key of the last field, the member number.
    onPressSave: (): void => form.submit(save),
    programs: operatingCarriersList
      .filter(({ code, frequentFlyerProgram }) => frequentFlyerProgram || code === rwrdsProgram)
      .map(({ airline, code }) => ({ label: code === 'ZQ' ? 'Zenqora Rewards' : airline, value: code })),
  };
}
