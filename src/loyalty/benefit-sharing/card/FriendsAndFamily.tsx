/*
 * Decides what a trip says about shared benefits and what its button does. The people come from
 * useSharing and are turned into a card by sharingCardOf; a change of the highest tier, kept in
 * the store, replaces that card with a notice. The button either shares at once or opens one of
 * the two screens of the sharing stack.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Badge } from '@/design-system/components/badges/Badge';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card, Column } from '@/design-system/components/flow/cards';
import { NoticeCard } from '@/design-system/components/flow/NoticeCard';
import { TextBase } from '@/design-system/components/text/TextBase';
import { MOST_BENEFICIARIES } from '@/extras/benefits/eligibilityFF';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { resetTopTierChange } from '../../store/topTierStatusSlice';
import { BenefitTiles } from '../BenefitTiles';
import { useShareBenefits } from '../useShareBenefits';
import type { Sharing } from '../useSharing';
import { useSharing } from '../useSharing';
import type { SharingCard } from './sharingCard';
import { sharingCardOf } from './sharingCard';

/** Where the member stands in the sharing of benefits on the trip, and the next step; nothing where it is not for them. */
export default function FriendsAndFamily({ currentLegCode }: { currentLegCode: LegEntry }) {
  const { showFriendsAndFamily } = useStorefront();
  const sharing = useSharing();
  const hasChanged = useAppSelector((state) => state.topTierStatusSlice.hasChanged);
  // The hooks stand above this return because React needs the same ones in each render. Past it
  // there is a sharer whose name can be told.
  if (!showFriendsAndFamily || !sharing.sharer) return null;
  if (hasChanged) return <TopTierChanged name={sharing.firstNameOf(sharing.sharer)} />;
  const card = sharingCardOf(sharing);
  return (
    card && (
      <FriendsAndFamilyCard
        card={card}
        sharing={sharing}
        fareFamily={currentLegCode.leg.fareFamily ?? undefined}
      />
    )
  );
}

/** Somebody of a higher tier has joined the sharing; told until the trip's screen is left. */
function TopTierChanged({ name }: { name: string }) {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  // Nothing happens on focus; the returned function clears the mark when the screen is left.
  // Without useCallback each render would bring a new effect, whose cleanup would clear the mark
  // while the notice is still being read.
  useFocusEffect(
    useCallback(
      () => () => {
        dispatch(resetTopTierChange());
      },
      [dispatch],
    ),
  );
  const names = { TopTierName: name };
  return (
    <NoticeCard
      icon="LoyaltyMedal24"
      title={asIs(translate('TH_F&F_COMPONENTE_NEW_HIGHER_TIER_TITULO', names))}
      detail={asIs(translate('TH_F&F_COMPONENTE_NEW_HIGHER_TIER_DESCRIPTION', names))}
    />
  );
}

interface FriendsAndFamilyCardProps {
  card: SharingCard;
  fareFamily?: string;
  /**
   * The same state the card was made from, so that names and counts agree with its texts.
   */
  sharing: Sharing;
}

function FriendsAndFamilyCard({ card, fareFamily, sharing }: FriendsAndFamilyCardProps) {
  const { eligible, firstNameOf, me, selected, sharer, withoutNumber } = sharing;
  const { isLoading, open, shareWith } = useShareBenefits(fareFamily);
  // With one or two companions there is nothing to choose.
  const isChoice = withoutNumber.length > 0 || eligible.length + selected.length > MOST_BENEFICIARIES;
  // With a most of two, two eligible companions are shared with at once. One selected and two
  // eligible make three, so there is a choice, as there is when somebody lacks a number.
  const isAtOnce = card.isToShare && !isChoice;
  // Compared by identity: `me` must be the very object that stands in the list, not a copy.
  const isForMember = eligible.some((each) => each === me);

  // The whole list can be handed over, since without a choice it is no longer than the most
  // allowed. A card with nothing to share leads to the benefits already shared.
  const onPress = (): void => {
    if (isAtOnce) shareWith(eligible);
    else open(card.isToShare ? 'SELECT_PASSENGER' : 'BENEFITS_SHARED');
  };

  // With a single companion `eligible[1]` is undefined, and firstNameOf has to cope with that.
  // `other` is the first eligible one who is not the member, needed where the member is one of
  // two.
  return (
    <Card testID="benefit-sharing">
      <Column $gap={16}>
        <Column $gap={8}>
          <Badge copyID={card.badgeTitle} backgroundColor="GOLD" fontColor="TextReversed" />
          <TextBase
            copyID={card.message}
            copyIDOptions={{
              BeneficiaryName: firstNameOf(me),
              TopTierName: firstNameOf(sharer),
              count: selected.length,
            }}
            textType="title4"
            isMasked
          />
          {isAtOnce ? (
            <TextBase
              copyID={isForMember ? 'TH_F&F_COMPONENTE_BENEFITS_FOR_YOU' : 'TH_F&F_COMPONENTE_BENEFITS_FOR'}
              copyIDOptions={{
                count: eligible.length,
                first: firstNameOf(eligible[0]),
                second: firstNameOf(eligible[1]),
                other: firstNameOf(eligible.find((each) => each !== me)),
              }}
              fontColor="TextSeconday"
              isMasked
            />
          ) : (
            card.shareMessage && <TextBase copyID={card.shareMessage} fontColor="TextSeconday" />
          )}
        </Column>
        <BenefitTiles fareFamily={fareFamily} />
        <AppButton appearance="outline" copyID={card.buttonTitle} isLoading={isLoading} onPress={onPress} />
      </Column>
    </Card>
  );
}
