/*
 * Puts a heading and the number of passengers above the baggage card of a leg. `BaggageWithLoader`
 * loads and draws the card itself; only the passenger count is taken from the trip here.
 */
import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightDetail } from '../../data/useFlightDetail';
import { BaggageWithLoader } from './BaggageWithLoader';

/**
 * Infants count too. The card leaves out refunded passengers in the same way, so the number above
 * it and its bags speak of the same people.
 */
export const useFlightDetailBaggageController = () => ({
  allPassengers: useFlightDetail().currentFlight.passengers2.filter((passenger) => !passenger.isRefunded())
    .length,
});

/** What those who fly may take along on a leg; stands in the modal with the leg's details. */
export function FlightDetailBaggage({ legCode }: { legCode: string }) {
  const { allPassengers } = useFlightDetailBaggageController();
  // With everybody refunded the card is never mounted, so it asks for no fare benefits either.
  if (allPassengers === 0) return null;
  // The `key` makes another leg start with a fresh card instead of reusing the state of the one
  // before.
  return (
    <Section {...replayProps({ fsClass: fsClassValues.fsUnmask })}>
      <Titles>
        <TextBase copyID="TH_FLIGHT_DETAIL_BAGGAGE_INFO" textType="title4" role="heading" />
        <TextBase
          copyID={allPassengers === 1 ? 'TH_FLIGHT_DETAILS_BAGS_PAX_ONE' : 'TH_FLIGHT_DETAILS_BAGS_PAX'}
          copyIDOptions={{ quantity: allPassengers }}
          textType="callout1"
        />
      </Titles>
      <BaggageWithLoader key={legCode} legCode={legCode} isNavigatingFromModal />
    </Section>
  );
}

const Section = styled.View`
  width: 100%;
  gap: ${2 * GAP_SIZE}px;
`;

const Titles = styled.View`
  gap: ${GAP_SIZE}px;
`;
