/*
 * Draws the row of management buttons with the tickets block under it for the current trip, or
 * nothing once the trip is refunded or flown. The commercial flag and the bag rollback's loading
 * flag come from their own hooks and are only passed on.
 */
import { View } from 'react-native';
import { useMinute } from '@/core/dates/useMinute';
import { useIropsViewModel } from '@/irops/rules/useIropsViewModel';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { ReravoZozSliderButtonsComponents } from '../manage/ReravoZozSliderButtonsComponents';
import { useHeldBagRelease } from '../passenger-detail/held-bags/useHeldBagRelease';
import { MultipleTickets } from './itinerary/MultipleTickets';

/** The ways into managing the open trip; a refunded one has none, nor has who is in the air on its last flight. */
export function ManageTrip() {
  const now = useMinute();
  const { currentFlight } = useFlightDetail();
  const { isRefunded, lastName, reservationCode } = currentFlight;
  // Both halves must hold: the last segment of the last leg has flown, and no leg has an open
  // flight. If one of two legs still has one, the buttons stay.
  const hasSetOut =
    currentFlight.hasFlown(now, currentFlight.getLastLeg()?.getLastSegment()) &&
    currentFlight.getAllLegCodes().every((code) => currentFlight.getOpenFlights(now, code).length === 0);
  const { isCommercial } = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  const { isLoadingRollbackBaggage } = useHeldBagRelease();
  // Leaves only after every hook has run, because React needs the same hooks in the same order on
  // each render.
  if (isRefunded || hasSetOut) return null;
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
