import { View } from 'react-native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useFlightDetail } from '../data/useFlightDetail';
import { ReravoZozSliderButtonsComponents } from '../manage/ReravoZozSliderButtonsComponents';
import type { FlightDetail } from '../model/FlightDetail';
import { useHeldBagRelease } from '../passenger-detail/held-bags/useHeldBagRelease';
import { MultipleTickets } from './itinerary/MultipleTickets';

/** Until shortly before departure, sales handles a disruption; from then on the airport does. */
const isCommercial = (flight: FlightDetail, timeOperatingWindow: number): boolean =>
  !flight.isLegInOperatingWindow(
    flight.getLegCodeBySegment(flight.getIropSegment(true)?.segmentCode),
    timeOperatingWindow,
  );

/** The ways into managing the open trip. */
export function ManageTrip() {
  const { currentFlight } = useFlightDetail();
  const { timeOperatingWindow } = useStorefront();
  const { isLoadingRollbackBaggage } = useHeldBagRelease();
  return (
    <View>
      <ReravoZozSliderButtonsComponents
        screen="ReravoZoz"
        isCommercial={isCommercial(currentFlight, timeOperatingWindow)}
        isLoadingRollbackBagagge={isLoadingRollbackBaggage}
      />
      <MultipleTickets />
    </View>
  );
}
