import { useNavigation } from '@react-navigation/native';
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { RERAVOZOZ } from '@/telemetry/screens/boundaries';
import { logCrashErrorCustomEvent } from '@/telemetry/screens/crash';
import { useAllFlightsViewModel } from '../data/AllFlightsProvider';
import { removeAllTrips } from '../data/removing/removeTrips';
import { useFlightDetail } from '../data/useFlightDetail';
import { MyTripsListViewComponent } from './MyTripsListViewComponent';

/** The trip list. A crash of it is reported, and whatever in the trips has caused it can be thrown away. */
export function MyTripsListView() {
  const { allFlights } = useAllFlightsViewModel();
  const { lastName, reservationCode, tripType } = useFlightDetail().currentFlight;
  const report = (error: Error, stackTrace: string): void => {
    logCrashErrorCustomEvent({
      error,
      errorData: {
        boundaryType: RERAVOZOZ.LIST,
        lastName,
        modelData: allFlights,
        reservationCode,
        tripType: tripType || '-',
      },
      isMytrips: true,
      stackTrace,
    });
  };
  return (
    <ErrorBoundary FallbackComponent={Crashed} onError={report}>
      <MyTripsListViewComponent />
    </ErrorBoundary>
  );
}

function Crashed({ resetError }: ErrorFallbackProps) {
  const navigation = useNavigation();
  const startOver = async (): Promise<void> => {
    await removeAllTrips();
    resetError();
    if (navigation.canGoBack()) navigation.goBack();
  };
  return (
    <Screen>
      <TextBase copyID="GLOBAL_AFTER_CRASH_TITLE" textType="largeTitle3" role="heading" />
      <TextBase copyID="GLOBAL_AFTER_CRASH_DESCRIPTION" textType="body1" />
      <TextBase copyID="TH_MY_TRIPS_START_OVER" fontColor="TextSeconday" />
      <AppButton appearance="outline" copyID="GENERAL_UPDATE_APP_UPDATE" onPress={startOver} />
    </Screen>
  );
}

const Screen = styled(SafeAreaView)`
  flex: 1;
  justify-content: center;
  gap: ${2 * GAP_SIZE}px;
  padding: 0 ${HORIZONTAL_PADDING}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
