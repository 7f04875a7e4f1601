import styled from 'styled-components/native';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { Alert } from '@/design-system/components/alerts/Alert';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Texts } from '@/design-system/components/flow/cards';
import { CheckMarker } from '@/design-system/components/selection/CheckMarker';
import { TextBase } from '@/design-system/components/text/TextBase';
import { DISABLED_OPACITY } from '@/design-system/theme/looks';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { FlightsLeft } from '../FlightsLeft';
import { PassengerName } from './PassengerName';

interface PassengerElegibleProps {
  passengerNameNumber: string;
  /** How much is still to be provided, also for the infant. */
  countMissing: number;
  /** The flights that the passenger lacks who is checked in on others of the leg. */
  flightsLeft: readonly string[];
  isSelected: boolean;
  /** The passenger is ready, but the group is full. */
  isPaxDisabled: boolean;
  onToggle: () => void;
}

/** A passenger who may check in: the box chooses them, the rest of the row opens their details. */
export function PassengerElegible({
  countMissing,
  flightsLeft,
  isPaxDisabled,
  isSelected,
  onToggle,
  passengerNameNumber,
}: PassengerElegibleProps) {
  const navigation = useNavigation();
  const { currentFlight } = useFlightDetail();
  const isComplete = countMissing === 0;
  const onPressInfo = (): void =>
    navigation.navigate(RootStackScreens.FULL_MODAL, {
      passengerNameNumber,
      type: ModalCatalog.PASSENGER_INFO,
    });

  return (
    <PassengerCard $isFaded={isPaxDisabled}>
      {!currentFlight.isCompanionReserve() && (
        <Box
          role="checkbox"
          aria-checked={isSelected}
          aria-label={currentFlight.getPassengerBasicInfoByNameNumber(passengerNameNumber).fullName}
          disabled={!isComplete}
          onPress={onToggle}
        >
          <CheckMarker isChecked={isSelected} isDisabled={!isComplete} variant="row" />
        </Box>
      )}
      <Details onPress={onPressInfo}>
        <Texts>
          <PassengerName nameNumber={passengerNameNumber} />
          {flightsLeft.length > 0 && <FlightsLeft segmentCodes={flightsLeft} way="here" />}
          <Alert
            alertType={isComplete ? 'completed' : 'alert'}
            copyID={isComplete ? 'CKI_CHECKINHUB_READY_CKI' : 'CKI_CHECKINHUB_MISSING_CKI'}
            copyIDOptions={{ countMissing, count: countMissing }}
            textType="callout1"
            fontColor={isComplete ? 'TextSuccess' : 'TextPrimary'}
          />
        </Texts>
        <TextBase
          copyID={isComplete ? 'CKI_CHECKINHUB_EDIT' : 'CKI_CHECKINHUB_ADD'}
          textType="footnote"
          fontColor="TextLinks"
          maxFontScaling={1.5}
        />
      </Details>
    </PassengerCard>
  );
}

const PassengerCard = styled.View<{ $isFaded: boolean }>`
  flex-direction: row;
  opacity: ${({ $isFaded }) => ($isFaded ? DISABLED_OPACITY : 1)};
`;

/** As high as the row, and out to the card's edge; its focus frame stays clear of the name. */
const Box = styled(Touchable)`
  justify-content: center;
  margin: 0 8px 0 -16px;
  padding: 0 8px 0 16px;
`;

const Details = styled(Touchable)`
  flex: 1;
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 16px 0;
`;
