/*
 * Turns a press of the search button into new results, a way back to the present ones, or nothing.
 * `searchFlight` sends a search in points through the points gate, compares the outcome with the
 * stored form, and then passes the cart question, the online check and the Havana gate, in that
 * order. Only `openResults`, at the very end, calls `updateItinerary` and removes the old flights,
 * so stopping at a gate keeps them. The search travels between the gates as an argument, because
 * the points gate may hand on a different one than the form held.
 */
import { onlineManager } from '@tanstack/react-query';
import { useRef } from 'react';
import { translate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { getFormatRoute, getTravelers } from '@/core/reservation/itineraryTexts';
import { readState } from '@/core/store/access';
import { useDigitalCardViewModel } from '@/member/card/useDigitalCardViewModel';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { showDialog } from '@/platform/dialog';
import { DefaultValues } from '@/telemetry/analytics/vocabulary';
import { askBeforeExtrasGo } from '../../cart/askBeforeExtrasGo';
import { useProducts } from '../../cart/useProducts';
import { useFlightOptions } from '../../funnel/FlightOptionsProvider';
import { navigateBookerToFlightOptions } from '../../funnel/navigateBooking';
import type { SearchForm } from '../../model/searchForm';
import { HAVANA, PaymentType, routeOf } from '../../model/searchForm';
import { useItineraryActions } from '../../store/bookingForm';
import type { EditCopy } from '../editCopy';
import { useEditedSearch } from '../editCopy';
import { useRouteData } from '../routeFares';
import { isSessionOpen, removeSearchFlight, useBookingSession, useHasFlights } from '../searchSession';
import { redirectToPointsPurchase } from './pointsBooking';

/** Everything that tells one search from another. */
const asText = (search: SearchForm): string =>
  [
    getFormatRoute(routeOf(search), search.tripType),
    getTravelers(search.passengers),
    search.promoCode,
    search.paymentType,
  ].join();

/** Results that are on show are not given up for a search that cannot go out. */
function whenOnline(search: () => void): void {
  // Asked again on each retry, so the search runs at the first press that finds a connection;
  // closing the dialog drops it.
  if (onlineManager.isOnline()) search();
  else
    showDialog({
      title: translate('BKN_SEARCHFLIGHTS_OFFLINE_TITLE'),
      message: translate('BKN_SEARCHFLIGHTS_OFFLINE_DESC'),
      buttons: [
        { text: translate('GENERAL_CLOSE'), style: 'cancel' },
        { text: translate('BKN_SEARCHFLIGHTS_OFFLINE_RETRY'), onPress: () => whenOnline(search) },
      ],
    });
}

/**
 * Leads a press through the gates of a search to the results. It waits for no service: the results ask for whatever
 * the route's data still lack, behind their own loader.
 */
export function useSearchFlightButtonController(copy: EditCopy) {
  const { isEditMode } = copy;
  const navigation = useNavigation();
  const options = useFlightOptions();
  const { change, search } = useEditedSearch(copy);
  const { resetViewItemList, updateIsHAVOpen, updateItinerary } = useItineraryActions();
  const { region } = useRouteData();
  const hasFlights = useHasFlights();
  const session = useBookingSession();
  const { products, refetch: renewSession } = useProducts();
  const cardTier = useDigitalCardViewModel().englishTier;
  const trackerTier = useProfileTrackerViewModel().profileTrackerUiModel?.englishTier;
  // A ref, not state: it changes at once and without a render, so a second press during the points
  // dialog already sees it.
  const isPressed = useRef(false);

  const closeSheet = (): void => options?.setIsEditSearchOpen(false);

  // The stored form is replaced and the old flights and options are cleared before navigating, so
  // the results screen starts from the new search.
  const openResults = (wanted: SearchForm): void => {
    updateItinerary(wanted);
    removeSearchFlight();
    options?.resetFlightOptions();
    closeSheet();
    navigateBookerToFlightOptions(navigation);
  };

  /** Behind the form of the Book tab there is no booking any more, but its results still have the cart. */
  const returnToResults = (): void => {
    renewSession();
    navigateBookerToFlightOptions(navigation);
  };

  /** The search to go on with; none where the press ends here. */
  const passPointsGate = async (): Promise<SearchForm | undefined> => {
    // Infants rule out points: the form is switched to money and the press ends, leaving the
    // traveller to press again.
    const inMoney = { paymentType: PaymentType.MONEY };
    if (search.passengers.infants > 0) {
      change(inMoney);
      showDialog({
        title: translate('BKN_BOOKER_POINT_INFANT_TITLE'),
        message: translate('BKN_BOOKER_POINT_INFANT_DESC'),
        buttons: [{ text: translate('GENERAL_ALERTS_ACCEPT') }],
      });
      return undefined;
    }
    const outcome = await redirectToPointsPurchase(
      search,
      region,
      cardTier || trackerTier || DefaultValues.NA,
    );
    // Cancelling the redirect means going on in money. `change` updates the form, but `search`
    // here is still the value of this render, so the returned copy sets the payment type itself.
    if (outcome === 'cancelled') {
      change(inMoney);
      return { ...search, ...inMoney };
    }
    // The search goes on as it is, still in points.
    if (outcome === 'failed') {
      showDialog({ title: translate('CKI_PERSO_BAD_URL') });
      return search;
    }
    // The website has taken over, so in edit mode the sheet closes and the earlier results come
    // back without a new search.
    if (isEditMode) {
      closeSheet();
      navigateBookerToFlightOptions(navigation);
    }
    return undefined;
  };

  // For Havana the search is parked in `onContinue` and goes on only when that callback is run;
  // other destinations open at once.
  const passHavanaGate = (wanted: SearchForm): void => {
    if (routeOf(wanted).arrival === HAVANA) {
      options?.setCubaActions({ onContinue: () => openResults(wanted) });
      updateIsHAVOpen(true);
    } else openResults(wanted);
  };

  const searchFlight = async (): Promise<void> => {
    if (isPressed.current || !navigation.isFocused()) return;
    resetViewItemList();
    isPressed.current = true;
    const wanted = search.paymentType === PaymentType.POINTS ? await passPointsGate() : search;
    isPressed.current = false;
    if (!wanted) return;
    // Read after the gate, so a payment type that was switched to points and cancelled back to
    // money counts as unchanged, and the sheet just closes.
    const isUnchanged = asText(wanted) === asText(readState().bookingForm);
    if (isEditMode && isUnchanged && hasFlights) closeSheet();
    else {
      // The cart question comes first and this runs afterwards, so the connection is checked at
      // the moment the search would go out.
      const search = (): void => whenOnline(() => passHavanaGate(wanted));
      if (isEditMode) askBeforeExtrasGo(products, search);
      else if (isSessionOpen(session)) askBeforeExtrasGo(products, search, returnToResults);
      else search();
    }
  };

  return { searchFlight };
}
