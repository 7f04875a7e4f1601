/*
 * Shows a card that opens the add-trip modal while no trip is open, or in its place a row that
 * repeats a failed search. The controller says whether there are trips, the recovery hooks say how
 * the search stands, and a local flag ties the two together after a press.
 */
import { useState } from 'react';
import { ButtonCardWithButton } from '@/checkin/promotions/promoCards';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import CustomIcon from '@/icons/CustomIcon';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { useSearchPnr } from '@/reservation/data/recovery/SearchPNRProvider';
import { useFailedSearch } from '@/reservation/data/recovery/useFailedSearch';
import { WINDOW_LEG_STATUS } from '@/reservation/model/vocabulary';
import { useNearestTrip } from '../trip/useNearestTrip';

/** Invites whoever has no open trip to add one; a member whose trips could not be asked for may have some. */
export default function AddTripComponent() {
  const { handlePressAddTrip, hasFlights } = useAddtripController();
  const searchAgain = useFailedSearch();
  const isSearching = useSearchPnr()?.isLoadingGetAllFlights;
  // Remembers the press, so that the searching row shows only for a search asked for here and not
  // for one that runs by itself.
  const [hasAskedAgain, setHasAskedAgain] = useState(false);
  // Comes before the failed search: with an open trip neither the row nor the card shows.
  if (hasFlights) return null;
  if (searchAgain || (hasAskedAgain && isSearching))
    return (
      <CardList>
        <FlowRow
          title={searchAgain ? 'HOME_TRIPS_NOT_LOADED' : 'TH_MY_TRIPS_SEARCHING'}
          detail={searchAgain && 'TH_ERROR_REFRESH'}
          onPress={() => {
            // While the search runs without a `searchAgain`, another press only sets this flag
            // again.
            setHasAskedAgain(true);
            searchAgain?.();
          }}
        />
      </CardList>
    );
  return (
    <ButtonCardWithButton
      icon={<CustomIcon name="BrandedUtilitiesLookingupcomingtrips48" />}
      title="ZQR_HOME_BETA_TITLEADDTRIP"
      description="ZQR_HOME_BETA_SUBTITLEADDTRIP"
      buttonText="ZQR_HOME_BETA_BUTTONADDATRIP"
      redirectToFlow={handlePressAddTrip}
    />
  );
}

function useAddtripController() {
  const navigation = useNavigation();
  const trip = useNearestTrip();
  const { allFlights, hasLoaded } = useAllFlightsViewModel();
  // Once loaded, an empty list gives false and the card shows. With no nearest trip, a single leg
  // whose status is not CLOSED is enough for true.
  return {
    /** Also true until the trips are read, and for whoever is on the way: their trip is closed, but they have one. */
    hasFlights:
      !hasLoaded ||
      trip !== null ||
      allFlights.some(({ legCollection }) =>
        legCollection.some(({ windowLegStatus }) => windowLegStatus !== WINDOW_LEG_STATUS.CLOSED),
      ),
    handlePressAddTrip: (): void =>
      navigation.navigate(RootStackScreens.MODAL, { type: ModalCatalog.ADD_TRIP_MODAL, isHome: true }),
  };
}
