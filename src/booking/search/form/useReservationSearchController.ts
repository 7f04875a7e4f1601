import { useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import type { ModalRequest } from '@/core/navigation/params';
import { BookingFlowScreens, RootStackScreens } from '@/core/navigation/routes';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { useFrame } from '@/platform/frame';
import type { SearchForm } from '../../model/searchForm';
import { isFilledIn } from '../../model/searchForm';
import { useBookingForm } from '../../store/bookingForm';
import { todayAt } from '../calendar/days';
import type { EditCopy } from '../editCopy';
import { useEditedSearch } from '../editCopy';
import { problemsOf } from './problems';

/** Of "passengers" in letters of the usual size, and of all that stands beside it in one of two fields. */
const WORD_WIDTH = 90;
const REST_WIDTH = 92;

/** The search form. In edit mode it has a copy, which starts from the search on show and goes with the form. */
export function useReservationSearchController(isEditMode: boolean) {
  const navigation = useNavigation();
  const { isPromoActive, showPointsRedirect } = useStorefront();
  const { fontScale, width } = useFrame();
  const [editSearchState, setEditSearchState] = useState<SearchForm>(useBookingForm());
  const copy: EditCopy = isEditMode ? { editSearchState, isEditMode, setEditSearchState } : {};
  const { change, changeRoute, route, search } = useEditedSearch(copy);
  const problems = problemsOf(todayAt(useMinute()), search);

  return {
    change,
    chooseTripType: (tripType: BookingTripType): void => {
      change({ tripType });
      // The departure may have been moved past it while the trip was one way.
      if (tripType === BookingTripType.RT && route.returnDate < route.departureDate)
        changeRoute({ returnDate: '' });
    },
    copy,
    displayInNewRow: width < 2 * (WORD_WIDTH * fontScale + REST_WIDTH),
    isPromoActive,
    isReady: isFilledIn(search) && Object.keys(problems).length === 0,
    openPicker: (params: ModalRequest): void => {
      if (!isEditMode) navigation.navigate(RootStackScreens.MODAL, params);
      else navigation.navigate(RootStackScreens.BOOKING_STACK, { screen: BookingFlowScreens.MODAL, params });
    },
    problems,
    route,
    search,
    showMoneySelector: showPointsRedirect,
  };
}
