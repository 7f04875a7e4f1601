import styled from 'styled-components/native';
import { useScrollEnd } from '@/design-system/components/containers/AboveBar';
import { Screen } from '@/design-system/components/containers/Screen';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { ToastsNotificationsProvider } from '@/design-system/components/toasts/ToastsNotificationsProvider';
import { FlightDetailBaggage } from '@/reservation/cards/baggage/FlightDetailBaggage';
import { FlightDetailExtras } from '@/reservation/cards/extras/FlightDetailExtras';
import { FlightDetailSpecialRequests } from '@/reservation/cards/special-requests/FlightDetailSpecialRequests';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetailModalParams } from '@/reservation/flight-details/flightDetailModal';
import { FlightDetailHeader } from './FlightDetailHeader';
import { FlightDetailModalFooter } from './FlightDetailModalFooter';
import { SegmentsDetails } from './SegmentsDetails';
import { useFlightDetailModalController } from './useFlightDetailModalController';

/** Everything about one leg of a trip, or about a flight that a traveller may take in its place. */
export default function FlightDetailModal(params: FlightDetailModalParams) {
  const { disableIropsCurrenFlight = false, isAlternativeFlightView = false, legCode, legNumber } = params;
  const { currentFlight } = useFlightDetail();
  // On a flight that the traveller may only take, nothing is booked yet.
  const isBooked =
    !disableIropsCurrenFlight &&
    !isAlternativeFlightView &&
    currentFlight.getLegByCode(legCode) !== undefined;
  // The disrupted flight itself is shown in the same view, and that one is not for the taking.
  const isOnOffer = disableIropsCurrenFlight && isAlternativeFlightView;
  const end = useScrollEnd(HORIZONTAL_PADDING);
  const { showDetails } = useFlightDetailModalController();
  return (
    <Screen>
      {/* The modal has toasts of its own: on phones it covers those of the app. */}
      <ToastsNotificationsProvider>
        <FlightDetailHeader legNumber={legNumber} tripType={currentFlight.tripType} />
        <Body contentContainerStyle={[BODY, !isOnOffer && end]}>
          {showDetails && (
            <>
              <Flights>
                <SegmentsDetails
                  legCode={legCode}
                  leg={params.leg}
                  disableIropsCurrenFlight={disableIropsCurrenFlight}
                />
              </Flights>
              {isBooked && (
                <>
                  <FlightDetailBaggage legCode={legCode} />
                  <FlightDetailExtras legCode={legCode} />
                  <FlightDetailSpecialRequests legCode={legCode} />
                </>
              )}
            </>
          )}
        </Body>
        {isOnOffer && <FlightDetailModalFooter leg={params.leg} />}
      </ToastsNotificationsProvider>
    </Screen>
  );
}

const BODY = { gap: 4 * GAP_SIZE, padding: HORIZONTAL_PADDING };

const Body = styled.ScrollView`
  flex: 1;
`;

const Flights = styled.View`
  gap: ${GAP_SIZE}px;
`;
