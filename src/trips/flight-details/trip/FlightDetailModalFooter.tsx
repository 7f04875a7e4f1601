import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowFooter } from '@/design-system/components/flow/FlowScreen';
import type { LegInput } from '@/reservation/model/LegUIModel';
import { useFlightDetailModalFooterController } from './useFlightDetailModalFooterController';

/** Stays in reach below the details of a flight that the traveller may take in place of their own. */
export function FlightDetailModalFooter({ leg }: { leg?: LegInput }) {
  const { isLoading, onPressSelectionFlight } = useFlightDetailModalFooterController(leg);
  return (
    <FlowFooter>
      <AppButton copyID="TH_SEATMAP_SELECT_FLIGHT" isLoading={isLoading} onPress={onPressSelectionFlight} />
    </FlowFooter>
  );
}
