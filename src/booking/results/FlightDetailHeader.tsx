/*
 * Shows the searched route and the passengers over a picture of the destination, between a cross
 * that leaves and a button that edits the search. The words come from `useSearchSummary`, which
 * the loader reads too, so both name the same search. The controller hook sends the cross and the
 * phone's own ways back through one `ask` function, which leaves at once or warns first, depending
 * on whether there are flights. Editing only raises a flag in the chosen-flights context.
 */
import { useIsFocused } from '@react-navigation/native';
import styled from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import { asIs, translate, useTranslate } from '@/core/copy/translate';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { useGetPassengers } from '@/core/reservation/useGetPassengers';
import { useAskBeforeLeaving } from '@/design-system/components/dialog/useAskBeforeLeaving';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import CustomIcon from '@/icons/CustomIcon';
import { isWeb } from '@/platform/device';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { abandonedEvent } from '@/telemetry/booking/events';
import { useChosenFlights } from '../funnel/FlightOptionsProvider';
import { showWarningAlert } from '../funnel/showWarningAlert';
import { routeOf } from '../model/searchForm';
import { BackgroundCityComponent } from '../search/header/BackgroundCityComponent';
import { useHasFlights } from '../search/searchSession';
import { useBookingForm } from '../store/bookingForm';
import type { FlightOptionsAnimations } from './useFlightOptionsAnimations';

/** The search in words. */
export function useSearchSummary() {
  const translateNow = useTranslate();
  const form = useBookingForm();
  const { city } = useAirports();
  const passengers = useGetPassengers();
  const { arrival, departure } = routeOf(form);
  // Only OW counts as one way; any other trip type is worded as a round trip.
  const kind =
    form.tripType === BookingTripType.OW
      ? 'BKN_SEARCHFLIGHTS_TRIP_ONEWAY'
      : 'BKN_SEARCHFLIGHTS_TRIP_ROUNDTRIP';
  // Where `city` yields nothing for a code, the code itself stands in, so neither end is left
  // blank.
  return {
    origin: city(departure) || departure,
    destination: city(arrival) || arrival,
    /** "Round trip • 2 passengers" */
    passengersOnReservation: `${translateNow(kind)} • ${passengers}`,
  };
}

/** The bar above the results: what was searched, a way to change it, and the way out. */
export function FlightDetailHeader({ animations }: { animations: FlightOptionsAnimations }) {
  const translateNow = useTranslate();
  const { destination, origin, passengersOnReservation } = useSearchSummary();
  const { handleOnEdit, handleOnExit } = useFlightDetailHeaderController();
  const { arrival } = routeOf(useBookingForm());
  // This is finished text with both cities filled in, so the title takes it through `asIs` and not
  // as a copy key.
  const route = translateNow('BKN_FLIGHTRESULTS_ROUTE', { destination, origin });
  return (
    <BackgroundCityComponent IATA={arrival} animations={animations.picture}>
      <CustomHeader
        showBackButton={false}
        showBorderBottom={false}
        customLeft={{
          accessibilityLabel: translateNow('GENERAL_CLOSE'),
          component: <CustomIcon name="SystemControlsClose24" />,
          onPress: handleOnExit,
        }}
        customHeaderTitle={{
          component: (
            <Wide>
              <HeaderTitle title={asIs(route)} detail={passengersOnReservation} isOnPicture />
            </Wide>
          ),
        }}
        customRight={{
          accessibilityLabel: translateNow('BKN_FLIGHTRESULTS_EDIT_SEARCH'),
          component: <CustomIcon name="SystemControlsEdit24" />,
          onPress: handleOnEdit,
        }}
      />
    </BackgroundCityComponent>
  );
}

function useFlightDetailHeaderController() {
  const isFocused = useIsFocused();
  const { setIsEditSearchOpen } = useChosenFlights();
  const hasFlights = useHasFlights();

  // The way out is an argument because it has two callers: the guard hook passes its own, and the
  // cross passes the one that hook returned.
  const ask = (leave: () => void): void => {
    // With no flights on show there is nothing to lose, so the exit is recorded and happens
    // without a question.
    if (!hasFlights) {
      abandonedEvent(true, SubFunnels.FLIGHT_OPTIONS);
      leave();
      return;
    }
    showWarningAlert({
      title: translate('BKN_FLIGHTRESULTS_EXIT_WARNING_TITLE'),
      description: translate('BKN_FLIGHTRESULTS_EXIT_WARNING_DESC'),
      confirmationButtonText: translate('BKN_FLIGHTRESULTS_EXIT_WARNING_YES'),
      cancelButtonText: translate('BKN_FLIGHTRESULTS_EXIT_WARNING_NO'),
      navigation: { goBack: leave },
      // Both answers send the same event: true when the user goes, false when the user stays.
      onAccept: () => abandonedEvent(true, SubFunnels.FLIGHT_OPTIONS),
      onCancel: () => abandonedEvent(false, SubFunnels.FLIGHT_OPTIONS),
    });
  };
  // The phone's back key and the pull ask like the cross; the browser's Back just goes back.
  const leave = useAskBeforeLeaving(isFocused && !isWeb, false, ask);

  // The cross calls `ask` directly, so it warns on the web as well, where the guard above is off.
  return { handleOnEdit: () => setIsEditSearchOpen(true), handleOnExit: () => ask(leave) };
}

/* Two cities need more than a title's room, and the icons beside them less than theirs. */
const Wide = styled.View`
  align-self: stretch;
  margin: 0 -18px;
`;
