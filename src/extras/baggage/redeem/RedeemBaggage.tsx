/*
 * Shows the benefits that can pay for a passenger's free bag, the flights it covers and a button
 * to confirm. RedeemBaggage waits for the benefits and the sharing data, keeps the first
 * TripBaggage that knows the passenger, and from then on draws from that copy. Redemptions renders
 * it and takes the options, the choice, the busy flag and the confirm action from
 * useRedeemBaggageController.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { formatDateReravoZoz } from '@/core/dates/tripLabels';
import { useRoute } from '@/core/navigation/navigation';
import { RedemptionTypes } from '@/core/reservation/redemption';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card, CardList, Row, Texts } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { FlowRow } from '@/design-system/components/flow/rows';
import { RadioButton } from '@/design-system/components/selection/RadioButton';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { ErrorLoadSomeBenefit } from '@/reservation/benefits/ErrorLoadSomeBenefit';
import { capitalize } from '@/reservation/model/vocabulary';
import { FriendsAndFamily, RedemptionType } from '../../benefits/RedemptionType';
import { useEligibilityFF } from '../../benefits/useEligibilityFF';
import { routeLabelOf } from '../../cart/cartLabels';
import type { ManageBaggageParams } from '../../routes';
import type { TripBaggage } from '../TripBaggage';
import { useTripBaggage } from '../useTripBaggage';
import type { RedemptionEntry } from './redemptions';
import { redeemMessageOf } from './redemptions';
import { useRedeemBaggageController } from './useRedeemBaggageController';

/** A passenger's free bag: where it comes from, which flights it is for, and one press to take it. */
export function RedeemBaggage() {
  const { passengerNameNumber } = useRoute<ManageBaggageParams, 'REDEEM_BAGGAGE'>().params;
  const { baggage, isLoadingBenefits, retry } = useTripBaggage();
  const sharing = useEligibilityFF({ startFetching: false });
  // Kept as it first was: the reload after a redemption takes the benefit away while the screen is still there.
  const [settled, setSettled] = useState<TripBaggage>();
  const isLoading = isLoadingBenefits || sharing.isLoading;
  // Setting state during render is allowed because the condition ends it: React renders again at
  // once, settled is then filled, and this line doesn't run a second time.
  if (!settled && !isLoading && baggage.isKnown(passengerNameNumber)) setSettled(baggage);

  // Checked ahead of isLoading, so a reload that starts later can't replace the list with a
  // skeleton and throw away the controller's state. Nothing settled and zero free bags both fall
  // through.
  if (settled?.freeBags(passengerNameNumber).length) {
    const sharer = sharing.data?.passengers.find(({ topTier }) => topTier)?.passengerNameNumber;
    return <Redemptions baggage={settled} nameNumber={passengerNameNumber} sharer={sharer} />;
  }
  // Just one of the three shows: settled without a free bag gives the empty outcome, still loading
  // gives the skeleton, and loaded without knowing the passenger gives the error with its retry.
  return (
    <FlowScreen>
      {settled && <Outcome kind="empty" icon="SystemManageBaggage24" title="TH_BAGS_REDEEM_NOTHING" />}
      {!settled && isLoading && <Skeleton height={120} width="100%" />}
      {!settled && !isLoading && <ErrorLoadSomeBenefit onRefresh={retry} />}
    </FlowScreen>
  );
}

const isShared = ({ redemptionType }: RedemptionEntry): boolean =>
  redemptionType === RedemptionTypes.FRIENDS_AND_FAMILY;

/**
 * Mounted only with a settled baggage that has a free bag. The controller relies on this, as it
 * picks a sole benefit just once, in its initial state.
 */
function Redemptions({
  baggage,
  nameNumber,
  sharer,
}: {
  baggage: TripBaggage;
  nameNumber: string;
  /**
   * Name number of the first top-tier passenger, if there is one; it serves only to fill in the
   * message.
   */
  sharer?: string;
}) {
  const { choose, chosen, isBusy, legs, onAncillariesUpdate, redemptionList } = useRedeemBaggageController(
    baggage,
    nameNumber,
  );
  const translate = useTranslate();
  const isMultipleOptions = redemptionList.length > 1;
  const member = baggage.sources.trip.getPaxByNameNumber2(sharer);
  // Without a sharer, member is undefined: the name becomes the words for "a companion", and
  // capitalize is given undefined. The ?? operators pass over null and undefined only, so an empty
  // tier level would be kept and ffName not tried.
  const names = {
    TierLevel: capitalize(member?.getSkyTierLevel() ?? member?.passengerInfo.ffName),
    TopTierName: member?.getDisplayFirstName() ?? translate('TH_BAGS_A_COMPANION'),
  };
  return (
    <FlowScreen
      heading={isMultipleOptions ? 'TH_BAGS_REDEEM_METHOD' : 'TH_BAGS_REDEEM_TITLE'}
      footer={
        <AppButton
          copyID="TH_BAGS_REDEEM_CONFIRM"
          isDisabled={!chosen}
          isLoading={isBusy}
          onPress={onAncillariesUpdate}
        />
      }
    >
      <Message>
        <CustomIcon name={redemptionList.some(isShared) ? 'LoyaltyGift24' : 'SystemManageBaggage24'} />
        <Texts>
          <TextBase
            copyID={redeemMessageOf(redemptionList)}
            copyIDOptions={names}
            textType="callout1"
            isMasked
          />
        </Texts>
      </Message>
      <CardList>
        {redemptionList.map((entry) => {
          // Compared by type and not by code, because a shared tier and the passenger's own may
          // have the same code, and both rows would then look chosen. Each type is in the list at
          // most once, which also makes it fit as the key. With nothing chosen yet no row matches.
          const isChosen = entry.redemptionType === chosen?.redemptionType;
          const row = (
            <Row key={entry.redemptionType}>
              {isMultipleOptions && <RadioButton isSelected={isChosen} />}
              {isShared(entry) ? <FriendsAndFamily /> : <RedemptionType code={entry.redemption} />}
            </Row>
          );
          // A sole benefit is already chosen by the controller, so its row needs no press. Among
          // several, presses are disabled while a request runs, so the choice can't change under
          // it.
          return isMultipleOptions ? (
            <Touchable
              key={entry.redemptionType}
              role="radio"
              aria-checked={isChosen}
              disabled={isBusy}
              onPress={() => choose(entry)}
            >
              {row}
            </Touchable>
          ) : (
            row
          );
        })}
      </CardList>
      <CardList heading="TH_BAGS_REDEEM_FLIGHTS">
        {legs.map((leg) => (
          <FlowRow
            key={leg.legCode}
            icon={<CustomIcon name="SystemBookedCheckedBag24" />}
            title={asIs(routeLabelOf(leg))}
            detail={asIs(formatDateReravoZoz(leg.getFirstSegment()?.getFlightToday().departureDateTime))}
          >
            <TextBase copyID="TH_BAGS_25_KG" fontColor="TextSeconday" />
          </FlowRow>
        ))}
      </CardList>
    </FlowScreen>
  );
}

const Message = styled(Card)`
  flex-direction: row;
  align-items: center;
  gap: 16px;
`;
