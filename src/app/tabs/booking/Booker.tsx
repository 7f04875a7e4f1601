/*
 * Shows the search form over the tab's picture and fills in a destination when the screen is
 * opened with one. That destination arrives as the route parameter `iata`, is written into the
 * edited search and is then cleared from the route, so that it acts once. Location and origin
 * airports are requested as soon as the screen is drawn.
 */
import { useEffect, useEffectEvent } from 'react';
import styled from 'styled-components/native';
import type { BookingTabParams } from '@/booking/routes';
import { BottomInfoCuba } from '@/booking/search/cuba/BottomInfoCuba';
import { useEditedSearch } from '@/booking/search/editCopy';
import { Greeting } from '@/booking/search/form/Greeting';
import { ReservationSearch } from '@/booking/search/form/ReservationSearch';
import { useOriginAirports } from '@/booking/start-up/originAirports';
import { useItineraryActions } from '@/booking/store/bookingForm';
import { useGetLocation } from '@/core/cms/location/useGetLocation';
import type { ScreenProps } from '@/core/navigation/navigation';
import { HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { SheetGround } from '@/design-system/components/sheets/SheetGround';
import { Backdrop } from '../Backdrop';

const TEST_IDS = {
  screen: 'booker_pnl_bookerWrapper',
  picture: 'booker_img_backgroundImage',
  gradient: 'booker_pnl_backgroundGradient',
};

/** Where a booking starts. */
export function Booker({ navigation, route }: ScreenProps<BookingTabParams, 'Booker'>) {
  useGetLocation();
  useOriginAirports({ automaticFetch: true });
  // Both `route`s matter here: the screen's own carries the parameter, while this one, renamed
  // `search`, is the journey being edited.
  const { changeRoute, route: search } = useEditedSearch({});
  const { updateIsPersoSearch } = useItineraryActions();

  // The destination of a personal offer. Taken once: the traveller may choose another destination afterwards.
  const iata = route.params?.iata;
  // An effect event sees the search as it is when called, without making it a dependency.
  // Otherwise each edit of the journey would run the effect again.
  const takeDestination = useEffectEvent((arrival: string) => {
    // Exactly three capital letters pass: "mia" was put in capitals by the caller and is accepted,
    // "MIAMI" is not and leaves the search untouched.
    if (/^[A-Z]{3}$/.test(arrival)) {
      // A journey cannot start where it ends: with MIA as departure, an offer for MIA empties the
      // departure, while a departure of JFK stays.
      changeRoute({ arrival, departure: search.departure === arrival ? '' : search.departure });
      updateIsPersoSearch(true);
    }
    // Cleared for a rejected code as well. The effect then runs once more and stops at the missing
    // value, and a later offer for the same city counts as a change again.
    navigation.setParams({ iata: undefined });
  });
  useEffect(() => {
    if (iata) takeDestination(iata.toUpperCase());
  }, [iata]);

  return (
    <Backdrop picture={require('../pictures/booker.jpg')} testIDs={TEST_IDS}>
      <SheetGround sheets={<BottomInfoCuba />}>
        <ScrollContainer testID="booker_scrl_scrollContainer">
          <Body>
            <Greeting />
            <ReservationSearch />
          </Body>
        </ScrollContainer>
      </SheetGround>
    </Backdrop>
  );
}

const ScrollContainer = styled.ScrollView`
  flex: 1;
`;

const Body = styled.View`
  gap: 16px;
  padding: ${VERTICAL_PADDING}px ${HORIZONTAL_PADDING}px;
`;
