import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { TicketComponent } from './TicketComponent';
import { AlertMissingField, TravelDocuments } from './TravelDocuments';
import type { TravelDetail } from './travelDetails';
import { usePassengerSelectionInfoController } from './usePassengerSelectionInfoController';

interface PassengerSelectionInfoProps {
  passengerNameNumber: string;
  /** The card stands in the trip's own screens, from where the contact can be corrected. */
  comesFromReravoZoz?: boolean;
  /** The card is that of the infant on the passenger's lap. */
  isInfant?: boolean;
  /** Names the passenger above the details, and opens their form. */
  showInfoHeader?: boolean;
}

/** A passenger's data, ticket and documents; the session replay sees none of it. */
export function PassengerSelectionInfo({
  comesFromReravoZoz = false,
  isInfant = false,
  passengerNameNumber,
  showInfoHeader = true,
}: PassengerSelectionInfoProps) {
  const { changeContact, details, eticket, handleNavigation, missing, name } =
    usePassengerSelectionInfoController(passengerNameNumber, comesFromReravoZoz);
  const heading = (
    <Name>
      <Value copyID={asIs(name)} textType="headline" isMasked />
      {isInfant && <TextBase copyID="TH_PASSENGER_INFANT" fontColor="TextSeconday" />}
    </Name>
  );
  return (
    <Block {...replayProps({ fsClass: fsClassValues.fsMask })}>
      <Card>
        {showInfoHeader && !handleNavigation && heading}
        {showInfoHeader && handleNavigation && (
          <Header onPress={() => handleNavigation('BASIC_DETAILS')}>
            {heading}
            <TextBase
              copyID={missing.length > 0 ? 'CKI_CHECKINHUB_ADD' : 'CKI_CHECKINHUB_EDIT'}
              textType="footnote"
              fontColor="TextLinks"
            />
          </Header>
        )}
        {details.map((detail) => (
          <Detail key={detail.label} {...detail} />
        ))}
        {missing.map((code) => (
          <AlertMissingField key={code} code={code} />
        ))}
        {changeContact && (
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
      <TravelDocuments passengerNameNumber={passengerNameNumber} handleNavigation={handleNavigation} />
      <TicketComponent eticket={eticket} />
    </Block>
  );
}

const Detail = ({ label, value }: TravelDetail) => (
  <Row>
    <TextBase copyID={label} fontColor="TextSeconday" />
    <Value copyID={asIs(value)} textType="callout1" hasEqualFigures isMasked />
  </Row>
);

const Block = styled.View`
  gap: 12px;
`;

// What can be pressed is higher than its words.
const Header = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: ${2 * GAP_SIZE}px;
  margin: -11px 0;
`;

const Name = styled.View`
  flex-grow: 1;
  flex-shrink: 1;
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  column-gap: ${GAP_SIZE}px;
`;

const Card = styled.View`
  gap: 12px;
  padding: ${2 * GAP_SIZE}px;
  ${cardGround}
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
