import { View } from 'react-native';
import { useIropsViewModel } from '@/irops/rules/useIropsViewModel';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { ReravoZozSliderButtonsComponents } from '../manage/ReravoZozSliderButtonsComponents';
import { useHeldBagRelease } from '../passenger-detail/held-bags/useHeldBagRelease';
import { MultipleTickets } from './itinerary/MultipleTickets';

/** The ways into managing the open trip; a refunded one has none. */
export function ManageTrip() {
  const { isRefunded, lastName, reservationCode } = useFlightDetail().currentFlight;
  const { isCommercial } = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  const { isLoadingRollbackBaggage } = useHeldBagRelease();
  if (isRefunded) return null;
  return (
    <View>
      <ReravoZozSliderButtonsComponents
        screen="ReravoZoz"
        isCommercial={isCommercial}
        isLoadingRollbackBagagge={isLoadingRollbackBaggage}
      />
      <MultipleTickets />
    </View>
  );
}
