/*
 * Lists the saved travel companions, with a button to add one and a way to delete each. The
 * profile frame surrounds the list, and its content reads the travelers from the profile data and
 * maps them to rows. Pressing a row leads to the review of that companion, while the footer button
 * leads to the empty form on the same route.
 */
import { asIs } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useNavigation } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { useDeleteProfileData } from '@/member/profile/save/useDeleteProfile';
import { useProfileData } from '@/member/profile/useProfileData';
import { capitalize } from '@/reservation/model/vocabulary';
import { dayLabel } from '../frame/dates';
import { ProfileScreen } from '../frame/ProfileScreen';
import type { ProfileDataParams } from '../routes';
import { deleting } from '../rows/confirm';
import { Description, RowIcon } from '../rows/SectionItem';
import type { StoredRow } from '../rows/StoredList';
import { StoredList } from '../rows/StoredList';

/** The people that the member travels with. */
export const ManageTravelCompanions = () => (
  <ProfileScreen screen="ManageTravelCompanions" title="ZQR_ADD_SAVED_COMPANION_TRAVELCOMPANIONS">
    {() => <ManageTravelCompanionComponent />}
  </ProfileScreen>
);

/**
 * Built once outside the component, as these texts are the same for every row.
 */
const DELETING = deleting(
  'ZQR_COMPANIONS_DELETE_TITLE',
  'ZQR_COMPANIONS_DELETE_MESSAGE',
  'ZQR_COMPANIONS_DELETE',
);

/**
 * A component of its own, so that its hooks run inside the frame and only once the frame renders
 * its content.
 */
function ManageTravelCompanionComponent() {
  const navigation = useNavigation<ProfileDataParams>();
  const languageCode = useLanguageCode();
  const { profileDataTravelersUiModel } = useProfileData();
  const { deleteProfileData, isLoadingDeleteProfileData } = useDeleteProfileData();

  // The name goes in twice: as plain text, and as a title wrapped in asIs because a title is
  // otherwise taken for a copy id. The showReview parameter matters, since with the id alone the
  // route would open the form.
  const rows = profileDataTravelersUiModel.getTravelers().map(
    ({ id, member }): StoredRow => ({
      id,
      name: capitalize(member.fullName),
      title: asIs(capitalize(member.fullName)),
      isTitleMasked: true,
      descriptionElement: <Description>{dayLabel(member.birthdate, languageCode)}</Description>,
      leftIcon: <RowIcon name="SystemAccountBoxEditOutline" />,
      page: { name: 'TravelCompanions', params: { travelerId: id, showReview: true } },
    }),
  );

  // The footer navigates without parameters, which the companion route reads as adding someone.
  // Deleting a traveler needs just the kind and its own id, unlike an address, which also names
  // the traveler it belongs to.
  return (
    <FlowScreen
      heading="ZQR_COMPANIONS_HEADING"
      detail="ZQR_COMPANIONS_INTRO"
      footer={
        <AppButton
          copyID="ZQR_ACCOUNT_BUTTON_NEW_COMPANION"
          onPress={() => navigation.navigate('TravelCompanions')}
        />
      }
    >
      <StoredList
        screen="ManageTravelCompanions"
        component="ManageTravelCompanionComponent"
        rows={rows}
        copies={DELETING}
        onDelete={(id) => deleteProfileData({ kind: 'TRAVELER', id })}
        isDeleting={isLoadingDeleteProfileData}
        empty={{ icon: 'SystemGroupAdd24', text: 'ZQR_COMPANIONS_NONE' }}
      />
    </FlowScreen>
  );
}
