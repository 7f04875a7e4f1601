/*
 * Lays out the travellers' section for the leg on show: a heading with a count, one row per
 * passenger, and the cards for sharing benefits, the passport and the contact data. The controller
 * decides from the open trip and the current time which cards appear and where a press leads, so
 * this component holds no rules about dates or refunds.
 */
import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { LazyPart } from '@/design-system/components/screens/LazyScreen';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { PassengerDetails } from '../../passenger-detail/row/PassengerDetails';
import { ContactDetails } from './ContactDetails';
import { PassportButtonElement } from './PassportButtonElement';
import { useReravoZozTravelersController } from './useReravoZozTravelersController';

/**
 * Kept outside the component so that each render passes the same function; the module is imported
 * only when that function is called.
 */
const benefitSharing = () => import('@/loyalty/benefit-sharing/card/FriendsAndFamily');

/** Who is on the trip; each traveller opens what the trip holds for them. */
export function ReravoZozTravelers({ currentLegCode }: { currentLegCode: LegEntry }) {
  // The two passenger values differ: passengerInfo fills the rows, while flying leaves out the
  // refunded. Three passengers with one refunded give three rows and a count of two.
  const { flying, goToPassengerDetails, goToPassport, hasSharing, isAbroad, isOver, passengerInfo } =
    useReravoZozTravelersController(currentLegCode);
  return (
    <Section>
      <Title>
        <TextBase copyID="TH_RERAVOZOZ_WHOS_TRAVELING" textType="title4" role="heading" />
        <TextBase
          copyID={flying === 1 ? 'TH_RERAVOZOZ_PASSENGERS_QUANTITY_ONE' : 'TH_RERAVOZOZ_PASSENGERS_QUANTITY'}
          copyIDOptions={{ passengers_counter: flying }}
          fontColor="TextSeconday"
        />
      </Title>
      {hasSharing && <LazyPart name="BenefitSharing" load={benefitSharing} props={{ currentLegCode }} />}
      <Card>
        {passengerInfo.map((passenger, index) => (
          <PassengerDetails
            key={passenger.passengerNameNumber}
            passenger={passenger}
            legCode={currentLegCode.legCode}
            onPress={() => goToPassengerDetails(passenger)}
            isTheLast={index === passengerInfo.length - 1}
          />
        ))}
      </Card>
      {isAbroad && !isOver && <PassportButtonElement action={goToPassport} />}
      {!isOver && <ContactDetails />}
    </Section>
  );
}

const Section = styled.View`
  gap: 12px;
`;

const Title = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  column-gap: ${GAP_SIZE}px;
`;

const Card = styled.View`
  ${cardGround}
`;
