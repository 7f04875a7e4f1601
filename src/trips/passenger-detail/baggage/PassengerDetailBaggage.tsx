/*
 * Shows a passenger's baggage leg by leg. The hook reads the current trip and legsOf decides how
 * its legs are titled; the component then renders one block per leg code, which also serves as the
 * key.
 */
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { TripType } from '@/core/reservation/tripType';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { BaggageWithLoader } from '@/reservation/cards/baggage/BaggageWithLoader';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { PassengerSection } from '../screen/PassengerSection';

interface LegBaggage {
  flightTitle?: CopyId;
  legCode: string;
  params?: { number: number };
}

/**
 * A single leg needs no title, a round trip names its two directions, and other trips number their
 * legs.
 */
function legsOf(tripType: string, legCodes: string[]): LegBaggage[] {
  const [first, second] = legCodes;
  if (tripType === TripType.ONE_WAY) return first ? [{ legCode: first }] : [];
  if (tripType === TripType.ROUND_TRIP && first && second) {
    return [
      { flightTitle: 'TH_RERAVOZOZ_DEPARTURE', legCode: first },
      { flightTitle: 'TH_RERAVOZOZ_RETURN', legCode: second },
    ];
  }
  // Also reached by a round trip with fewer than two leg codes, which then gets numbered titles.
  // Numbers start at one: the third leg of CITY15 reads 3. Without codes the list is empty.
  return legCodes.map((legCode, index) => ({
    flightTitle: 'TH_PASSENGER_DETAILS_MC_FLIGHTS',
    legCode,
    params: { number: index + 1 },
  }));
}

export function usePassengerDetailBaggage() {
  const { currentFlight } = useFlightDetail();
  return { flightsData: legsOf(currentFlight.tripType, currentFlight.getAllLegCodes()) };
}

/** What the passenger may take along on each leg. */
export function PassengerDetailBaggage({ nameNumber }: { nameNumber: string }) {
  const { flightsData } = usePassengerDetailBaggage();
  return (
    <PassengerSection title="TH_FLIGHT_DETAIL_BAGGAGE_INFO">
      {flightsData.map(({ flightTitle, legCode, params }) => (
        <Leg key={legCode}>
          {flightTitle && <TextBase copyID={flightTitle} copyIDOptions={params} textType="headline" />}
          <BaggageWithLoader legCode={legCode} nameNumber={nameNumber} />
        </Leg>
      ))}
    </PassengerSection>
  );
}

/**
 * Declared below its use, which works because the component reads it when rendering, after the
 * module has loaded.
 */
const Leg = styled.View`
  gap: ${GAP_SIZE}px;
`;
