/*
 * Lists the addresses where a traveller stays, with the default one on top, and leads to the form
 * that adds or edits one. The traveller from `ProfileScreen` is turned into plain rows, which
 * `StoredList` draws and deletes from. Both ways to the form pass the traveller's id on, so a
 * companion's address isn't saved under someone else; only a row adds an `addressId`, and without
 * one the form starts a new address.
 */
import { asIs } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useNavigation } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { useDeleteProfileData } from '@/member/profile/save/useDeleteProfile';
import { countryNameOf } from '../frame/countries';
import type { OfTraveler } from '../frame/ProfileScreen';
import { ProfileScreen } from '../frame/ProfileScreen';
import type { ProfileDataParams } from '../routes';
import { Description, RowIcon } from '../rows/SectionItem';
import type { StoredRow } from '../rows/StoredList';
import { StoredList } from '../rows/StoredList';
import { DELETING_ADDRESS } from './schema';

/** Where a traveller stays. */
export const ManageDestinationAddress = ({
  route,
}: ScreenProps<ProfileDataParams, 'ManageDestinationAddress'>) => (
  <ProfileScreen
    screen="ManageDestinationAddress"
    title="ZQR_TRAVEL_DOCUMENTS_TITLE_DEST_ADDRESSES"
    travelerId={route.params?.travelerId}
    showsName
  >
    {(traveler) => <ManageDestinationsComponent traveler={traveler} />}
  </ProfileScreen>
);

/**
 * Keeps no copy of the addresses in state: the rows are worked out from the traveller at each
 * render, so they change when the traveller passed in does.
 */
function ManageDestinationsComponent({ traveler: { destinationAddresses, id: travelerId } }: OfTraveler) {
  const navigation = useNavigation<ProfileDataParams>();
  const languageCode = useLanguageCode();
  const { deleteProfileData, isLoadingDeleteProfileData } = useDeleteProfileData();

  // Copied first, because `sort` works in place and would reorder the profile's own array. Default
  // true against false gives 1 - 0, which moves the default up; the others compare as 0 and keep
  // their stored order. The description leaves out empty parts: 'Calle Roble 12', '44100',
  // 'Guadalajara' and Mexico give 'Calle Roble 12, 44100 Guadalajara, Mexico', and `trim` removes
  // the stray space when the postal code or city is empty.
  const rows = [...destinationAddresses]
    .sort((a, b) => Number(b.primary) - Number(a.primary))
    .map(
      ({ addressName, city, countryCode, id, postalCode, primary, street }): StoredRow => ({
        id,
        name: addressName,
        title: asIs(addressName),
        titleNumLines: 1,
        isTitleMasked: true,
        descriptionElement: (
          <Description>
            {[street, `${postalCode} ${city}`.trim(), countryNameOf(countryCode, languageCode)]
              .filter(Boolean)
              .join(', ')}
          </Description>
        ),
        isPrimary: primary,
        leftIcon: <RowIcon name="SystemOtherHouses24" />,
        page: { name: 'DestinationAddressNew', params: { addressId: id, travelerId } },
      }),
    );

  return (
    <FlowScreen
      heading="ZQR_ADDRESS_LIST_HEADING"
      footer={
        <AppButton
          copyID="ZQR_REVAMP_TRAVEL_DOCS_ADD_DESTINATION"
          onPress={() => navigation.navigate('DestinationAddressNew', { travelerId })}
        />
      }
    >
      <StoredList
        screen="ManageDestinationAddress"
        rows={rows}
        copies={DELETING_ADDRESS}
        onDelete={(id) => deleteProfileData({ kind: 'DESTINATION_ADDRESS', travelerId, id })}
        isDeleting={isLoadingDeleteProfileData}
        empty={{ icon: 'SystemAddLocation24', text: 'ZQR_ADDRESS_NONE' }}
      />
    </FlowScreen>
  );
}
