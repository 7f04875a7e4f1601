import { headerCancellationText, headerDelayedText } from '@/irops/rules/disruptionTexts';
import { useSelectFlexibilityPolicyIrops } from '@/irops/rules/flexibilityPolicy';
import { useIropsViewModel } from '@/irops/rules/useIropsViewModel';
import type { HeaderState } from '../trip/headerState';
import type { NearestTrip } from '../trip/useNearestTrip';
import type { TextHeaderProps } from './TextHeader';
import { TextHeader } from './TextHeader';

interface DisruptedProps {
  header: HeaderState;
  text: TextHeaderProps;
  trip: NearestTrip;
}

/** The head of a cancelled or moved trip, once it is known what the airline offers for it. */
export default function DisruptedTextHeader({ header, text, trip: { leg, reservation } }: DisruptedProps) {
  const { lastName, reservationCode } = reservation;
  const { iropAffected } = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  const hasPolicy = useSelectFlexibilityPolicyIrops({ leg }).selectAlertShow !== undefined;
  if (!hasPolicy && !iropAffected) return <TextHeader {...text} />;
  // What has happened is read from this leg: the trip may have lost another one.
  const title =
    header.kind === 'cancelled'
      ? headerCancellationText(hasPolicy, iropAffected)
      : headerDelayedText(header.status, hasPolicy, iropAffected);
  return <TextHeader {...text} header={title || text.header} />;
}
