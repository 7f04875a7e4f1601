/*
 * Draws the row of a checked-in passenger from the flights done and those left. If flights are
 * left outside standby, it names them and points to the counter; otherwise it shows a completed
 * notice. Pressing the row calls the parent's handler.
 */
import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { Alert } from '@/design-system/components/alerts/Alert';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Texts } from '@/design-system/components/flow/cards';
import CustomIcon from '@/icons/CustomIcon';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { checkinOf } from '../../models/checkinProgress';
import { FlightsLeft } from '../FlightsLeft';
import { PassengerName } from './PassengerName';

/** A passenger who is checked in; the row leads to their boarding pass. */
export function PassengerCheckinComplete({
  done,
  left,
  onPress,
  passengerNameNumber,
}: ReturnType<typeof checkinOf> & {
  passengerNameNumber: string;
  onPress: () => void;
}) {
  const translate = useTranslate();
  // On standby the other flights have merely not had their turn.
  const isStandBy = useFlightDetail().currentFlight.isCKIBySegment();
  // With nothing left, the notice says complete. On standby with one flight done and one left, it
  // says partly, with done 1 and count 2. Outside standby, the same numbers bring up `FlightsLeft`
  // instead.
  return (
    <PassengerCard onPress={onPress} accessibilityHint={translate('CKI_CONFIRMATION_OPEN_BP')}>
      <Texts>
        <PassengerName nameNumber={passengerNameNumber} />
        {left.length > 0 && !isStandBy ? (
          <FlightsLeft segmentCodes={left} way="atCounter" />
        ) : (
          <Alert
            alertType="completed"
            copyID={left.length > 0 ? 'TH_PASSENGER_CHECKED_IN_PARTLY' : 'CKI_CHECKINHUB_CKI_COMPLETE'}
            copyIDOptions={{ done: done.length, count: done.length + left.length }}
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
