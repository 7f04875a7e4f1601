import styled from 'styled-components/native';
import { Alert } from '@/design-system/components/alerts/Alert';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { CheckMarker } from '@/design-system/components/selection/CheckMarker';
import { TextBase } from '@/design-system/components/text/TextBase';
import { DISABLED_OPACITY } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { useMostPasses } from '../useMostPasses';

interface BPPassengerListItemProps {
  passengerNameNumber: string;
  fullName: string;
  isFirst: boolean;
}

/** A passenger who is checked in; the whole row ticks them. */
export function BPPassengerListItem({ fullName, isFirst, passengerNameNumber }: BPPassengerListItemProps) {
  const { handleOnPaxPress, infantName, isPassengerSelected, isPaxDisabled } =
    useBPassengerListItemController(passengerNameNumber);
  return (
    <Row
      role="checkbox"
      aria-checked={isPassengerSelected}
      disabled={isPaxDisabled}
      onPress={handleOnPaxPress}
      $isFirst={isFirst}
    >
      <CheckMarker isChecked={isPassengerSelected} />
      <Words>
        <TextBase textType="body2" isMasked>
          {fullName}
        </TextBase>
        {infantName !== '' && (
          <Infant>
            <TextBase
              copyID="CKI_PASSENGERINFO_INFANT"
              copyIDOptions={{ paxName: infantName }}
              textType="callout1"
              isMasked
            />
            <CustomIcon name="SystemControlsInfant16" />
          </Infant>
        )}
        <Alert
          alertType="completed"
          copyID="CKI_CHECKINHUB_CKI_COMPLETE"
          textType="callout1"
          fontColor="TextSeconday"
        />
      </Words>
    </Row>
  );
}

function useBPassengerListItemController(nameNumber: string) {
  const { currentFlight } = useFlightDetail();
  const { currentPassengers, setSelectedPassengers } = useReservationFlow();
  const mostPasses = useMostPasses();
  const isPassengerSelected = currentPassengers.includes(nameNumber);
  const infant = currentFlight.getInfantByNameNumber(nameNumber);
  return {
    infantName: currentFlight.getPassengerBasicInfoByNameNumber(infant).fullName,
    isPassengerSelected,
    isPaxDisabled: !isPassengerSelected && currentPassengers.length >= mostPasses,
    handleOnPaxPress: (): void =>
      setSelectedPassengers(
        isPassengerSelected
          ? currentPassengers.filter((each) => each !== nameNumber)
          : [...currentPassengers, nameNumber],
      ),
  };
}

const Row = styled(Touchable)<{ $isFirst: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  padding: 14px 0;
  opacity: ${({ disabled }) => (disabled ? DISABLED_OPACITY : 1)};
  border-top-width: ${({ $isFirst }) => ($isFirst ? 0 : 1)}px;
  border-top-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const Words = styled.View`
  flex: 1;
  gap: 2px;
`;

const Infant = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 6px;
`;
