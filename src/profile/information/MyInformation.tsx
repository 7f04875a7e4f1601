/*
 * Lists the pages that hold the member's own data and opens the one that is pressed. Rows are
 * first gathered as plain data, some of them built from the traveler, and then each gets a press
 * that goes through handlePress, which adds a title for pages that may have nothing stored yet.
 */
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { RowsCard } from '../documents/TravelDocuments';
import { emergencyContactRow, secureFlightRow } from '../documents/travelRows';
import type { OfTraveler } from '../frame/ProfileScreen';
import { ProfileScreen } from '../frame/ProfileScreen';
import { RowIcon } from '../rows/SectionItem';
import type { SectionItemData } from '../rows/sectionItemData';
import { CallUs } from './CallUs';
import { COMPANIONS_ROW } from './rows';
import { useGeneralListGroupController } from './useGeneralListGroupController';

/** The ways to the member's own data. */
export const MyInformation = () => (
  <ProfileScreen screen="MyInformation" title="ZQR_MY_INFORMATION_TITLE" showsName>
    {(traveler) => <MyInformationCompt traveler={traveler} />}
  </ProfileScreen>
);

/**
 * The rows are rebuilt on each render, so the wheelchair description follows the stored answer:
 * true gives the "need" text, while false and no answer share the general one.
 */
function MyInformationCompt({ traveler }: OfTraveler) {
  const { handlePress } = useGeneralListGroupController();
  const rows: SectionItemData[] = [
    {
      title: 'CKI_PASSENGERINFO_PAX_INFO',
      description: 'ZQR_PASSENGER_INFORMATION_DESC',
      leftIcon: <RowIcon name="SystemAccountBoxEditOutline" />,
      page: 'PassengerInformation',
    },
    emergencyContactRow(traveler),
    secureFlightRow(traveler),
    COMPANIONS_ROW,
    {
      title: 'ZQR_PREFERENCES_TITLE',
      description: traveler.personalPreferences.wheelchair
        ? 'ZQR_MORE_MENU_PREFERENCES_NEED_SEAT'
        : 'ZQR_PREFERENCES_DESC',
      leftIcon: <RowIcon name="SystemWheelchairPickup24" />,
      page: 'PersonalPreferences',
    },
  ];
  // The page is taken out of the row and lives on in the press alone, so the card receives no
  // route.
  const items = rows.map(({ page, ...row }) => ({
    ...row,
    // The traveler's id goes along with every page. For EmergencyContact the handler also adds its
    // "add" title, which that screen uses while no contact is stored.
    onClick: () => handlePress({ page, travelerId: traveler.id }),
  }));

  return (
    <FlowScreen heading="ZQR_MY_INFORMATION_HEADING" detail="ZQR_MY_INFORMATION_INTRO">
      <RowsCard items={items} />
      <CallUs isAlertIcon />
    </FlowScreen>
  );
}
