import { headerCancellationText, headerDelayedText } from '@/irops/rules/disruptionTexts';
import { useSelectFlexibilityPolicyIrops } from '@/irops/rules/flexibilityPolicy';
import { useIropsViewModel } from '@/irops/rules/useIropsViewModel';
import type { NearestTrip } from '../trip/useNearestTrip';
import type { TextHeaderProps } from './TextHeader';
import { TextHeader } from './TextHeader';

interface DisruptedProps {
  text: TextHeaderProps;
  trip: NearestTrip;
}

/** The head of a cancelled or moved trip, once it is known what the airline offers for it. */
export default function DisruptedTextHeader({ text, trip: { leg, reservation } }: DisruptedProps) {
  const { lastName, reservationCode } = reservation;
  const { iropAffected, typeDisclaimerEffect } = useIropsViewModel({
    currentPnrCode: reservationCode,
    lastName,
  });
  const hasPolicy = useSelectFlexibilityPolicyIrops({ leg }).selectAlertShow !== undefined;
  const header =
    typeDisclaimerEffect === 'Cancelled'
      ? headerCancellationText(hasPolicy, iropAffected)
      : headerDelayedText(typeDisclaimerEffect, hasPolicy, iropAffected);
  return <TextHeader {...text} header={header || text.header} />;
}
