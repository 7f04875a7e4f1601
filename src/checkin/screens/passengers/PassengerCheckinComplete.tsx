import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { Alert } from '@/design-system/components/alerts/Alert';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Texts } from '@/design-system/components/flow/cards';
import CustomIcon from '@/icons/CustomIcon';
import { FlightsLeft } from '../FlightsLeft';
import { PassengerName } from './PassengerName';

/** A passenger who is checked in; the row leads to their boarding pass. */
export function PassengerCheckinComplete({
  flightsLeft,
  onPress,
  passengerNameNumber,
}: {
  passengerNameNumber: string;
  /** The flights of the leg on which the check-in failed. */
  flightsLeft: readonly string[];
  onPress: () => void;
}) {
  const translate = useTranslate();
  return (
    <PassengerCard onPress={onPress} accessibilityHint={translate('CKI_CONFIRMATION_OPEN_BP')}>
      <Texts>
        <PassengerName nameNumber={passengerNameNumber} />
        {flightsLeft.length > 0 ? (
          <FlightsLeft segmentCodes={flightsLeft} />
        ) : (
          <Alert
            alertType="completed"
            copyID="CKI_CHECKINHUB_CKI_COMPLETE"
            textType="callout1"
            fontColor="TextSeconday"
          />
        )}
      </Texts>
      <CustomIcon name="SystemQRCodeDefault32" />
    </PassengerCard>
  );
}

const PassengerCard = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 16px 0;
`;
