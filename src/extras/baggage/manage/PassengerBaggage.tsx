/*
 * Draws one traveller's name with the button for another bag, then that traveller's bags on each
 * leg. A press goes through a controller hook, which reads a TripBaggage and leads to an alert,
 * the redeem screen or the screen for adding bags. If the traveller's facts aren't known yet, the
 * hook awaits askAbout first and decides on the TripBaggage it resolves to, not on the older one
 * in the props. A ref keeps a second press out meanwhile, and a state flag shows the button as
 * loading.
 */
import { useRef, useState } from 'react';
import styled from 'styled-components/native';
import { showGenericAlert } from '@/core/alerts/alerts';
import type { CopyId } from '@/core/copy/dictionary';
import { translate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { ManageBaggageScreens } from '@/core/navigation/routes';
import { TypeBaggage } from '@/core/reservation/bagCodes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Column, Texts } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { Passenger } from '@/reservation/model/reservationPassenger';
import { reravoZozQualtric } from '@/telemetry/surveys/tripSurvey';
import { BenefitRedeemedIcon } from '../../benefits/BenefitRedeemedIcon';
import type { EligibilityFF } from '../../benefits/eligibilityFF';
import type { ManageBaggageParams } from '../../routes';
import type { TripBaggage } from '../TripBaggage';
import { LegPassengerBaggage } from './LegPassengerBaggage';

interface PassengerBaggageProps {
  passenger: Passenger;
  baggage: TripBaggage;
  askAbout: (nameNumber: string) => Promise<TripBaggage>;
  isLoading: boolean;
  sharing?: EligibilityFF;
}

/** One traveller with the way to another bag, and their bags leg by leg. */
export function PassengerBaggage(props: PassengerBaggageProps) {
  const { baggage, isLoading, passenger, sharing } = props;
  const { isAsking, isClosed, navigateToAddEditBaggage } = usePassengerBaggageController(props);
  const nameNumber = passenger.passengerNameNumber;
  // Both tier icons below depend on this, so they show only while the traveller has a free bag;
  // the redeemed icon is independent of it.
  const hasFreeBag = baggage.freeBags(nameNumber).length > 0;
  // Undefined until the sharing data is there, hence the Boolean() where it is used.
  const isTopTier = sharing?.passengers.some(
    (each) => each.topTier && each.passengerNameNumber === nameNumber,
  );
  return (
    <Column $gap={8} testID={`baggage-${nameNumber}`}>
      <Head>
        <Name>
          <TextBase textType="title4" role="heading" isMasked>
            {passenger.getDisplayName()}
          </TextBase>
          <BenefitRedeemedIcon
            isTopTier={hasFreeBag && Boolean(isTopTier)}
            isSharedBeneficiary={hasFreeBag && passenger.hasBeneficiaryTier()}
            showRedeemedIcon={baggage.sources.trip.hasRedeemBags(nameNumber)}
          />
        </Name>
        <AppButton
          appearance="outline"
          copyID="TH_BAGS_ADD_BAG"
          isSmall
          autoWidth
          isDisabled={isClosed}
          isLoading={isAsking}
          onPress={navigateToAddEditBaggage}
        />
      </Head>
      {baggage.legs.map((leg) => (
        <LegPassengerBaggage
          key={leg.legCode}
          baggage={baggage}
          isLoading={isLoading}
          leg={leg}
          passenger={passenger}
        />
      ))}
    </Column>
  );
}

/**
 * Title and description go in as copy ids, but the button's text is translated here first.
 */
const tell = (title: CopyId, description: CopyId, close: CopyId): void =>
  showGenericAlert({ title, description, confirmText: translate(close), hasSessionId: false });

function usePassengerBaggageController({ askAbout, baggage, passenger }: PassengerBaggageProps) {
  const navigation = useNavigation<ManageBaggageParams>();
  const [isAsking, setIsAsking] = useState(false);
  // A ref besides the state, because a state change is seen only from the next render: two quick
  // presses could both find isAsking false, while the second finds this already true.
  const isAtWork = useRef(false);
  const { passengerNameNumber } = passenger;

  // The order of the cases matters. An empty sale list must go first, because every() is true for
  // an empty list and would report a maximum instead. Unknown travellers are caught before their
  // free bags and limits are read. A free bag comes before the limit, so somebody who is full on
  // every leg is still led to redeem it.
  const leadOn = (known: TripBaggage): void => {
    const { legsOnSale, sources } = known;
    if (legsOnSale.length === 0) {
      tell('TH_BAGS_NOT_AVAILABLE_TITLE', 'TH_BAGS_NOT_AVAILABLE_DESC', 'TH_BAGS_NOT_AVAILABLE_CLOSE');
    } else if (!known.isKnown(passengerNameNumber)) {
      tell('TH_BAGS_UNKNOWN_TITLE', 'TH_BAGS_UNKNOWN_DESC', 'GENERAL_CLOSE');
    } else if (known.freeBags(passengerNameNumber).length > 0) {
      navigation.navigate(ManageBaggageScreens.REDEEM_BAGGAGE, { passengerNameNumber });
    } else if (legsOnSale.every((legCode) => known.isFull(passengerNameNumber, legCode))) {
      // Each leg on sale has to be full. With two legs on sale and one of them full this is false,
      // and the screen for adding bags opens for the other.
      tell('TH_BAGS_MAX_BAGS_TITLE', 'TH_BAGS_MAX_BAGS_PASSENGER', 'TH_BAGS_MAX_BAGS_CLOSE');
    } else {
      // The first case has ruled out an empty list, so there is a first leg here; the fallback
      // only satisfies the type checker.
      reravoZozQualtric({ currentFlight: sources.trip, legCode: legsOnSale[0] ?? '' });
      navigation.navigate(ManageBaggageScreens.ADD_EDIT_BAGGAGE, {
        baggageType: TypeBaggage.BAGGAGE,
        passengerNameNumber,
      });
    }
  };

  const askFirst = async (): Promise<void> => {
    isAtWork.current = true;
    setIsAsking(true);
    const known = await askAbout(passengerNameNumber);
    isAtWork.current = false;
    setIsAsking(false);
    // The traveller may have left the screen during the wait. Without this check an alert or a new
    // screen would come up over whatever they went to.
    if (navigation.isFocused()) leadOn(known);
  };

  return {
    isAsking,
    /** The screen says why. On standby the press does. */
    isClosed: baggage.legsOnSale.length === 0 && !baggage.sources.trip.isStandBy,
    navigateToAddEditBaggage: (): void => {
      if (isAtWork.current) return;
      // Standby is checked before anything else about the traveller, so the warning comes at once,
      // without a call to askAbout. It needs the button enabled, which is why isClosed leaves
      // standby trips out.
      if (baggage.sources.trip.isStandBy) {
        tell('TH_BAGS_STDBYWARNING_TITLE', 'TH_BAGS_STDBYWARNING_DESCRIPTION', 'TH_BAGS_NOT_AVAILABLE_CLOSE');
      } else if (baggage.isKnown(passengerNameNumber)) leadOn(baggage);
      else askFirst();
    },
  };
}

// A long word in large letters pushes the button below the name.
const Head = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  row-gap: 8px;
  column-gap: 16px;
  padding-bottom: 4px;
`;

const Name = styled(Texts)`
  min-width: 45%;
`;
