import { HeaderIrops } from '../shell/HeaderIrops';
import { useDisruptionInProgress } from './useBestMatchController';

/** Names the leg that is exchanged, which need not be the first of the trip. */
export function OfferHeader({ hiddeContact }: { hiddeContact?: boolean }) {
  const { currentFlight, disruption } = useDisruptionInProgress();
  const ends = currentFlight.getLegBySegmentCode(disruption.segmentCode)?.getEnds();
  return (
    <HeaderIrops
      title="IROPS_CONFIRMATION_HEADER"
      subTitle={ends && `${ends.origin} – ${ends.destination}`}
      hiddeContact={hiddeContact}
    />
  );
}
