import type { CopyId } from '@/core/copy/dictionary';
import { HeaderIrops } from '../shell/HeaderIrops';
import { useDisruptionInProgress } from './useBestMatchController';

interface OfferHeaderProps {
  title?: CopyId;
  hiddeContact?: boolean;
}

/** Names the leg that is exchanged, which need not be the first of the trip. */
export function OfferHeader({ hiddeContact, title = 'IROPS_CONFIRMATION_HEADER' }: OfferHeaderProps) {
  const { currentFlight, disruption } = useDisruptionInProgress();
  const ends = currentFlight.getLegBySegmentCode(disruption.segmentCode)?.getEnds();
  return (
    <HeaderIrops
      title={title}
      subTitle={ends && `${ends.origin} – ${ends.destination}`}
      hiddeContact={hiddeContact}
    />
  );
}
