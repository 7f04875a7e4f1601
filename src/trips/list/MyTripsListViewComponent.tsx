import { useIsFocused } from '@react-navigation/native';
import { focusManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { useUnansweredRoute } from '@/booking/store/unansweredBookings';
import { useTranslate } from '@/core/copy/translate';
import { News } from '@/design-system/components/alerts/News';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE, HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { CardWithDescription } from '@/design-system/components/sections/CardWithDescription';
import { TextBase } from '@/design-system/components/text/TextBase';
import { TOUCH_SIZE } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { ErrorLoadSomeBenefit } from '@/reservation/benefits/ErrorLoadSomeBenefit';
import { useSearchPnr } from '@/reservation/data/recovery/SearchPNRProvider';
import { useFailedSearch } from '@/reservation/data/recovery/useFailedSearch';
import { Tabs } from '@/reservation/leg-card/round-trip/Tabs';
import { FareLockModal } from './FareLockModal';
import { MyActiveTrips, MyPastTrips } from './TripLists';
import { useMyTripsListController } from './useMyTripsListController';

/** The traveller's trips under two tabs: those ahead, and those that are over. */
export function MyTripsListViewComponent() {
  const { colors } = useTheme();
  const translateNow = useTranslate();
  const { hasLoaded, isActiveTrips, isPastTrips, onPressTrips, openAddTrip, top, ...trips } =
    useMyTripsListController();
  // An empty list has the same button, and says what it is for.
  const hasAddButton = trips.hasActiveTrips || isPastTrips;
  return (
    <Screen $top={top}>
      <Head>
        <Title copyID="GLOBAL_BOTTOM_NAV_MYTRIPS" textType="largeTitle3" role="heading" />
        {hasAddButton && (
          <AddButton accessibilityLabel={translateNow('TH_ADD_TRIP_TITLE')} onPress={openAddTrip}>
            <Large>
              <CustomIcon name="SystemControlsAdd16" color={colors.IconsNew.IconInverse} />
            </Large>
          </AddButton>
        )}
      </Head>
      <TabsFrame>
        <Tabs
          tabType="sticky"
          tabsItems={[
            { tabName: 'TH_MY_TRIPS_ACTIVE', isActive: isActiveTrips },
            { tabName: 'TH_MY_TRIPS_PAST', isActive: isPastTrips },
          ]}
          onPressTab={(index) => onPressTrips(index === 0)}
        />
      </TabsFrame>
      {/* Until the stored trips are read, nobody is told that there are none. */}
      {hasLoaded && isActiveTrips && (
        <MyActiveTrips
          {...trips}
          header={
            <>
              <PaymentInDoubt />
              <SearchState />
            </>
          }
          onAddTrip={openAddTrip}
        />
      )}
      {hasLoaded && isPastTrips && <MyPastTrips {...trips} />}
      <FareLockModal />
    </Screen>
  );
}

/** A booking was paid for and never answered, as when the page was closed: nobody may take it for not booked. */
function PaymentInDoubt() {
  const route = useUnansweredRoute();
  if (!route) return null;
  return (
    <Notice role="status">
      <CardWithDescription
        icon="SystemControlsWarningfilled24"
        title="TH_MY_TRIPS_IN_DOUBT_TITLE"
        description="TH_MY_TRIPS_IN_DOUBT_DESC"
        descriptionOptions={{ route }}
      />
    </Notice>
  );
}

/** How the search for the member's own trips goes; nothing once it is done. */
function SearchState() {
  const search = useSearchPnr();
  const { colors } = useTheme();
  const retry = useFailedSearch();

  // Whose payment for a booking got no answer is sent here to see whether the trip exists.
  const isFocused = useIsFocused();
  const isInDoubt = useUnansweredRoute() !== '';
  const lookAgain = useEffectEvent(() => {
    if (isInDoubt && !search?.isLoadingGetAllFlights) search?.refetch();
  });
  useEffect(() => {
    if (!isFocused) return undefined;
    lookAgain();
    // They come back to the app from the e-mail that they were told to look for: then the trip may be there.
    return focusManager.subscribe((isActive) => {
      if (isActive) lookAgain();
    });
  }, [isFocused]);

  if (!search?.isLoggedIn) return <Space />;
  return (
    <Space>
      {search.isLoadingGetAllFlights && (
        <Searching role="status">
          <ActivityIndicator aria-hidden color={colors.IconsNew.IconSecondary} />
          <TextBase copyID="TH_MY_TRIPS_SEARCHING" fontColor="TextSeconday" />
        </Searching>
      )}
      {retry && <ErrorLoadSomeBenefit onRefresh={retry} />}
    </Space>
  );
}

/** The button makes the row 5 points higher than its title, which stands where those of the other tabs do. */
const ABOVE_HEAD = VERTICAL_PADDING - 5;

const Screen = styled.View<{ $top: number }>`
  flex: 1;
  padding-top: ${({ $top }) => $top + ABOVE_HEAD}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

const Head = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: ${TOUCH_SIZE}px;
  padding: 0 ${HORIZONTAL_PADDING}px;
`;

const Title = styled(TextBase)`
  flex-shrink: 1;
`;

const AddButton = styled(Touchable)`
  align-items: center;
  justify-content: center;
  width: ${TOUCH_SIZE}px;
  height: ${TOUCH_SIZE}px;
  border-radius: ${TOUCH_SIZE / 2}px;
  background-color: ${({ theme }) => theme.colors.CTAs.CTAFilled};
`;

const Large = styled.View`
  transform: scale(1.6);
`;

/** Ends at the edge of the screen; the tabs reach beyond it, and a browser would let the whole screen slide there. */
const TabsFrame = styled.View`
  overflow: hidden;
  padding: 0 ${HORIZONTAL_PADDING}px;
`;

const Space = styled.View`
  padding: ${GAP_SIZE}px ${HORIZONTAL_PADDING}px;
`;

const Notice = styled(News)`
  padding: ${2 * GAP_SIZE}px ${HORIZONTAL_PADDING}px 0;
`;

const Searching = styled(News)`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE}px;
  padding: ${GAP_SIZE}px 0;
`;
