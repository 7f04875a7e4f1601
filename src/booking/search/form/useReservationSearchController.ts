import { useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import type { ModalRequest } from '@/core/navigation/params';
import { BookingFlowScreens, RootStackScreens } from '@/core/navigation/routes';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { Breakpoint, useBreakpoint, useIsNarrow } from '@/design-system/components/layout/useBreakpoint';
import { isIOS } from '@/platform/device';
import { useFrame } from '@/platform/frame';
import type { SearchForm } from '../../model/searchForm';
import { isFilledIn } from '../../model/searchForm';
import { useBookingForm } from '../../store/bookingForm';
import { todayAt } from '../calendar/days';
import type { EditCopy } from '../editCopy';
import { useEditedSearch } from '../editCopy';
import { LARGEST_VALUE } from './fields';
import { problemsOf } from './problems';

/** Two fields side by side have room for "2 passengers" and an icon only from here on, in points. */
const ROOM_FOR_ICONS = 375;

/** The search form. In edit mode it has a copy, which starts from the search on show and goes with the form. */
export function useReservationSearchController(isEditMode: boolean) {
  const navigation = useNavigation();
  const { isPromoActive, showPointsRedirect } = useStorefront();
  const breakpoint = useBreakpoint();
  const isNarrow = useIsNarrow();
  const { fontScale, width } = useFrame();
  const [editSearchState, setEditSearchState] = useState<SearchForm>(useBookingForm());
  const copy: EditCopy = isEditMode ? { editSearchState, isEditMode, setEditSearchState } : {};
  const { change, changeRoute, route, search } = useEditedSearch(copy);
  const problems = problemsOf(todayAt(useMinute()), search);
  const displayInNewRow =
    isNarrow ||
    breakpoint === Breakpoint.high ||
    (breakpoint !== Breakpoint.default && (!isIOS || width < ROOM_FOR_ICONS));

  return {
    change,
    chooseTripType: (tripType: BookingTripType): void => {
      change({ tripType });
      // The departure may have been moved past it while the trip was one way.
      if (tripType === BookingTripType.RT && route.returnDate < route.departureDate)
        changeRoute({ returnDate: '' });
    },
    copy,
    displayInNewRow,
    hasIcons: displayInNewRow || width / Math.min(fontScale, LARGEST_VALUE) >= ROOM_FOR_ICONS,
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
