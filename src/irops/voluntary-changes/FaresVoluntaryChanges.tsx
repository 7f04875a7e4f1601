/*
 * Lists the fares on offer as cards below a heading and the notice about kept upgrades. The
 * controller supplies the cards' contents and both actions, and this component ties each card to
 * its fare family: pressing a card asks for that family's benefits, and its button takes the fare.
 */
import styled from 'styled-components/native';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CabinKept } from './CabinKept';
import { FareOptions } from './FareOptions';
import { useFaresVoluntaryChangesController } from './useFaresVoluntaryChangesController';

/** The fares in which a traveller can have the flight that they change to. */
export function FaresVoluntaryChanges() {
  const {
    currentFlightFaresFamily,
    fareOptions,
    isLoadingFareOptionsBenefits,
    requestFareOptions,
    selectFareOption,
  } = useFaresVoluntaryChangesController();
  // Cards are keyed by their place in the list, so whether a card is open belongs to that place. A
  // fare counts as the present one when its family occurs on any leg of the current trip. A family
  // that nobody has asked about has no loading entry, hence the comparison with true.
  return (
    <Column>
      <TextBase copyID="IROPS_FARE_OPTIONS_HEADER" textType="title4" role="heading" />
      <SpacerStyled spacing={1} />
      <TextBase copyID="IROPS_FLIGHT_OPTIONS_REQUEST_CONTENT" textType="callout1" />
      <CabinKept />
      <SpacerStyled spacing={3} />
      {fareOptions.map(({ detail, fareFamily, ...option }, index) => (
        <Fare key={index}>
          <FareOptions
            {...option}
            {...detail}
            iconLeft="SystemSeatsCheck24"
            isFareOptionsOriginalFare={currentFlightFaresFamily.includes(fareFamily)}
            isLoadingBenefits={isLoadingFareOptionsBenefits[fareFamily] === true}
            onPressItem={() => requestFareOptions(fareFamily)}
            onPressSelect={(fareId) => selectFareOption(fareId, fareFamily)}
          />
        </Fare>
      ))}
    </Column>
  );
}

const Column = styled.View`
  padding: 0 ${HORIZONTAL_PADDING}px ${HORIZONTAL_PADDING}px;
`;

const Fare = styled.View`
  padding-bottom: 16px;
`;
