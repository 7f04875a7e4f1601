/*
 * Lays out the tracker's first screen as a tab bar above one of two bodies, the search or the
 * watch list. The airport lookup and the tab state live here, above both bodies, so a change of
 * tab mounts and unmounts a body without asking for the position again. The lookup's skeleton flag
 * covers the tab bar and goes down to the search, and the rest of its result follows as `nearby`.
 */
import styled from 'styled-components/native';
import { AvoidKeyboard } from '@/design-system/components/keyboard/AvoidKeyboard';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { SkeletonWrapper } from '@/design-system/components/skeletons/SkeletonWrapper';
import { Tabs } from '@/reservation/leg-card/round-trip/Tabs';
import { FLIGHTTRACKER } from '@/telemetry/screens/boundaries';
import { TrackerBoundary } from '../crashes';
import { BODY, TrackerFrame } from '../TrackerFrame';
import { TrackFlights } from './TrackFlights';
import { useAirportsAround } from './useAirportsAround';
import { useFlightTracker } from './useFlightTracker';
import { WatchList } from './WatchList';

/** The tracker's first screen: the search, and the flights that the traveller follows. */
export function FlightTrackerFormScreen() {
  const { locationPermission, showSkeleton, ...nearby } = useAirportsAround();
  // `changeTab(index)` only makes a handler, and calling that handler switches the tab. The tab
  // bar below therefore makes both calls at once, while WatchList takes the outer function and
  // builds its own handler.
  const { changeTab, goBack, isTrackListActive, isWatchListActive, tabList } = useFlightTracker();

  return (
    <TrackerBoundary boundaryType={FLIGHTTRACKER.TRACKER} boundaryData={{ locationPermission }}>
      <TrackerFrame customGoBack={goBack} showBorderBottom={false}>
        <TabsFrame>
          <SkeletonWrapper isLoading={showSkeleton} width="100%">
            <Tabs tabsItems={tabList} onPressTab={(index) => changeTab(index)()} />
          </SkeletonWrapper>
        </TabsFrame>
        <AvoidKeyboard contentContainerStyle={BODY}>
          {isTrackListActive && <TrackFlights isWaiting={showSkeleton} nearby={nearby} />}
          {isWatchListActive && <WatchList changeTab={changeTab} isWatchListActive />}
        </AvoidKeyboard>
      </TrackerFrame>
    </TrackerBoundary>
  );
}

const TabsFrame = styled.View`
  padding: 0px ${HORIZONTAL_PADDING}px;
`;
