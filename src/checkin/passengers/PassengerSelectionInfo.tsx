import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Alert } from '@/design-system/components/alerts/Alert';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import { missingCopyId } from '../models/missingDocs';
import type { TravelDetail } from './travelDetails';
import { usePassengerSelectionInfoController } from './usePassengerSelectionInfoController';

interface PassengerSelectionInfoProps {
  passengerNameNumber: string;
  /** The card stands in the trip's own screens, from where the contact can be corrected. */
  comesFromReravoZoz?: boolean;
  /** The card is that of the infant on the passenger's lap. */
  isInfant?: boolean;
  /** Names the passenger above the details. */
  showInfoHeader?: boolean;
}

/** A passenger's data, ticket and documents; the session replay sees none of it. */
export function PassengerSelectionInfo({
  comesFromReravoZoz = false,
  isInfant = false,
  passengerNameNumber,
  showInfoHeader = true,
}: PassengerSelectionInfoProps) {
  const { changeContact, details, missing, name } = usePassengerSelectionInfoController(passengerNameNumber);
  return (
    <Card {...replayProps({ fsClass: fsClassValues.fsMask })}>
      {showInfoHeader && (
        <Row>
          <Value copyID={asIs(name)} textType="headline" isMasked />
          {isInfant && <TextBase copyID="TH_PASSENGER_INFANT" fontColor="TextSeconday" />}
        </Row>
      )}
      {details.map((detail) => (
        <Detail key={detail.label} {...detail} />
      ))}
      {missing.map((document) => (
        <Alert key={document} alertType="alert" copyID={missingCopyId(document)} textType="callout1" />
      ))}
      {comesFromReravoZoz && changeContact && (
        <Change>
          <AppButton
            appearance="text"
            copyID="TH_PASSENGER_CHANGE_CONTACT"
            onPress={changeContact}
            customLeftTextAppearanceContainer
            autoWidth
          />
        </Change>
      )}
    </Card>
  );
}

const Detail = ({ label, value }: TravelDetail) => (
  <Row>
    <TextBase copyID={label} fontColor="TextSeconday" />
    <Value copyID={asIs(value)} textType="callout1" hasEqualFigures isMasked />
  </Row>
);

const Card = styled.View`
  gap: 12px;
  padding: ${2 * GAP_SIZE}px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

// The button is higher than its words, and its lower half reaches into the card's padding.
const Change = styled.View`
  margin: -${GAP_SIZE}px 0 -12px;
`;

/** An address or a name without a space breaks at the card's edge. */
const Value = styled(TextBase)`
  max-width: 100%;
`;

/** A long value goes below its label. */
const Row = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  justify-content: space-between;
  column-gap: ${2 * GAP_SIZE}px;
`;
