import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import type { LegInput } from '@/reservation/model/LegUIModel';
import { useFlightDetailModalFooterController } from './useFlightDetailModalFooterController';

/** Stays in reach below the details of a flight that the traveller may take in place of their own. */
export function FlightDetailModalFooter({ leg }: { leg?: LegInput }) {
  const { isLoading, onPressSelectionFlight } = useFlightDetailModalFooterController(leg);
  return (
    <Footer edges={['bottom']}>
      <AppButton copyID="TH_SEATMAP_SELECT_FLIGHT" isLoading={isLoading} onPress={onPressSelectionFlight} />
    </Footer>
  );
}

const Footer = styled(SafeAreaView)`
  padding: ${2 * GAP_SIZE}px ${HORIZONTAL_PADDING}px ${4 * GAP_SIZE}px;
`;
