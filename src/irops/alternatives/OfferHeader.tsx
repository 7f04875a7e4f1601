import type { CopyId } from '@/core/copy/dictionary';
import { useMinute } from '@/core/dates/useMinute';
import { routeLabel } from '@/core/text/signs';
import { openPartOf } from '../exchange/affectedLegs';
import { HeaderIrops } from '../shell/HeaderIrops';
import { useDisruptionInProgress } from './useBestMatchController';

interface OfferHeaderProps {
  title?: CopyId;
  hiddeContact?: boolean;
}

/** Names the flights that are exchanged, which need not be the first of the trip, nor a whole leg. */
export function OfferHeader({ hiddeContact, title = 'IROPS_CONFIRMATION_HEADER' }: OfferHeaderProps) {
  const { currentFlight, disruption } = useDisruptionInProgress();
  const now = useMinute();
  const leg = currentFlight.getLegBySegmentCode(disruption.segmentCode);
  const ends = leg && openPartOf(now, currentFlight, leg).getEnds();
  return (
    <HeaderIrops
      title={title}
      subTitle={ends && routeLabel(ends.origin, ends.destination)}
      hiddeContact={hiddeContact}
    />
  );
}
