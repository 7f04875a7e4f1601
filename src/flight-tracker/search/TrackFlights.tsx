/*
 * Shows the question, a toggle, and the form that the toggle selects: index 0 searches by route,
 * index 1 by flight number. Only the selected form is mounted, so switching drops what was entered
 * in the other. The airport lookup comes from the screen above and is passed on to the route form
 * alone.
 */
import { useTranslate } from '@/core/copy/translate';
import { SegmentPillToggles } from '@/design-system/components/selection/SegmentPillToggles';
import { SkeletonWrapper } from '@/design-system/components/skeletons/SkeletonWrapper';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightTrackerContext } from '../FlightTrackerContext';
import { FlightTrackerNumberForm } from './FlightTrackerNumberForm';
import { FlightTrackerRoute } from './FlightTrackerRoute';
import type { Nearby } from './useAirportsAround';
import { useLinkedSearch, useTabs } from './useFlightTracker';

/** The search tab: by route or by flight number. */
export function TrackFlights({ isWaiting, nearby }: { isWaiting: boolean; nearby: Nearby }) {
  const { isFlightNumberActive, isFlightRouteActive, tabsList } = useTrackFlightsController();
  return (
    <>
      <TextBase copyID="CKI_FLIGHTSTATUS_QUESTION" textType="largeTitle3" role="heading" />
      <SkeletonWrapper isLoading={isWaiting} width="100%">
        <SegmentPillToggles tabs={tabsList} />
      </SkeletonWrapper>
      {isFlightRouteActive && <FlightTrackerRoute isWaiting={isWaiting} nearby={nearby} />}
      {isFlightNumberActive && <FlightTrackerNumberForm />}
    </>
  );
}

export function useTrackFlightsController() {
  const { resetState } = useFlightTrackerContext();
  const translateNow = useTranslate();
  // A linked search holds tab 1 open, which mounts the number form that starts it. That form then
  // empties the link's action, `required` becomes undefined, and the traveller can switch again.
  // `resetState` runs on a press, even on the pill that is already active, but not when a link
  // opens the tab.
  const { activeTab, changeTab } = useTabs({
    active: 0,
    onChange: resetState,
    required: useLinkedSearch() ? 1 : undefined,
  });
  return {
    isFlightRouteActive: activeTab === 0,
    isFlightNumberActive: activeTab === 1,
    tabsList: (['CKI_FLIGHTSTATUS_ROUTE', 'CKI_FLIGHTSTATUS_FLIGHT_N'] as const).map((copyId, index) => ({
      handlePress: changeTab(index),
      isActive: activeTab === index,
      pillText: translateNow(copyId),
    })),
  };
}
