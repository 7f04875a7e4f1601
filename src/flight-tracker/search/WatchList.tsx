/*
 * Shows the followed flights under a heading with their number, with a warning when they are stale
 * and a way to the search when there are none. The controller hook supplies the count and the
 * loading flags, while the flights themselves are drawn by the results list, which is told only
 * that it shows the watch list.
 */
import { LoginButton } from '@/account/home-card/LoginButton';
import { Alert } from '@/design-system/components/alerts/Alert';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CenteredIndicator } from '@/design-system/components/loaders/CenteredIndicator';
import { TextBase } from '@/design-system/components/text/TextBase';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { FlightResultsList, NoFlights } from '../results/FlightResultsList';
import { useWatchListController } from '../results/useWatchList';

interface WatchListProps {
  /**
   * Called with 0 it gives the press handler that opens the search tab; calling it with an index
   * alone switches nothing.
   */
  changeTab: (index: number) => () => void;
  isWatchListActive: boolean;
}

/** The tab with the flights that the traveller follows. */
export function WatchList({ changeTab, isWatchListActive }: WatchListProps) {
  const { isFetching, isLoading, isStale, watchListLenght } = useWatchListController(true, isWatchListActive);
  // `isFetching` counts too, so a later fetch also replaces the whole tab with the indicator until
  // it ends.
  if (isLoading || isFetching) return <CenteredIndicator />;
  // Zero also holds back the stale warning, since an empty list has no flight that could be out of
  // date.
  const isEmpty = watchListLenght === 0;
  return (
    <>
      <TextBase
        copyID="CKI_FLIGHTSTATUS_CURRENTLY"
        copyIDOptions={{ numberOfFlights: watchListLenght }}
        textType="headline"
        role="heading"
      />
      {isStale && !isEmpty && (
        <Alert alertType="warning" copyID="CKI_FLIGHTSTATUS_NOT_UPDATED" textType="body3" />
      )}
      {isEmpty && (
        <NoFlights title="CKI_FLIGHTSTATUS_NOT_WATCHING" text="CKI_FLIGHTSTATUS_STATUS_NEXT_TRIPS" />
      )}
      <FlightResultsList isWatchList />
      {isEmpty && <AppButton copyID="CKI_FLIGHTSTATUS_SEARCH_FLIGHTS" onPress={changeTab(0)} />}
      <LoginButton
        buttonType="text"
        copyId="ZQR_ENTRYPOINTS_FLIGHTLOG"
        justifyContent="center"
        origin={SubFunnels.FLIGHT_STATUS}
        tabIndex={0}
      />
    </>
  );
}
