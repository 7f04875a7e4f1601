import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { useCheckinLeg } from '../../store/useCheckinLeg';
import { useDocumentsViewModel } from '../useDocumentsViewModel';

/** The trip and the leg that the reservation flow names, with what the airline has and wants of its passengers. */
export function useLegDocuments() {
  const { checkinEvent, currentFlight, pnrIsLoading } = useFlightDetail();
  const { currentLegCode } = useReservationFlow();
  return {
    ...useCheckinLeg({ currentLegCode }),
    ...useDocumentsViewModel({ currentLegCode }),
    checkinEvent,
    isInternational: !currentFlight.isAdomesticReserveByLeg(currentLegCode),
    pnrIsLoading,
  };
}

export type LegDocuments = ReturnType<typeof useLegDocuments>;

/** What the rules about documents need to know of a leg. */
export type DocumentFacts = Pick<
  LegDocuments,
  | 'currentFlight'
  | 'documentsUIModel'
  | 'getDynamicDocsByNameNumber'
  | 'getMissingDocumentsByPax'
  | 'isInternational'
>;
