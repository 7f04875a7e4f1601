import styled from 'styled-components/native';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { SheetModalHost } from '@/design-system/components/sheets/SheetModalHost';
import { FlightDetailHeader } from './FlightDetailHeader';
import type { FlightDetailModalParams } from './flightDetailModal';
import { SegmentsDetails } from './SegmentsDetails';
import { useFlightDetailModalController } from './useFlightDetailModalController';
import { useFlightShown } from './useFlightShown';

/** Everything about one leg of a trip, or about a flight that a traveller may take in its place. */
export default function FlightDetailModal(params: FlightDetailModalParams) {
  const { disableIropsCurrenFlight, legCode, legNumber } = params;
  const { tripType } = useFlightShown({ disableIropsCurrenFlight, legCode });
  const { showDetails } = useFlightDetailModalController();
  return (
    // On phones the modal covers the sheets of the screens below it.
    <SheetModalHost>
      <Screen>
        <FlightDetailHeader legNumber={legNumber} tripType={tripType} />
        <Body>
          {showDetails && (
            <SegmentsDetails legCode={legCode} disableIropsCurrenFlight={disableIropsCurrenFlight} />
          )}
        </Body>
      </Screen>
    </SheetModalHost>
  );
}

const Screen = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

const Body = styled.ScrollView.attrs({
  contentContainerStyle: { padding: HORIZONTAL_PADDING },
})`
  flex: 1;
`;
