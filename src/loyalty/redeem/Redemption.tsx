/*
 * Lists the ways to redeem points, in groups of cards, below the member's balance. A controller
 * hook joins the redemptions record with the member's tracker, and the component chooses between a
 * placeholder, an empty notice and the full list. Only the record decides whether there is
 * content: without a balance the ways still show, just without the line of points.
 */
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import type { ProfileParams } from '@/core/navigation/params';
import { ProfileScreens } from '@/core/navigation/routes';
import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { CardList } from '@/design-system/components/flow/cards';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { FlowRow } from '@/design-system/components/flow/rows';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { useFrame } from '@/platform/frame';
import { LoyaltyScreen } from '../common/LoyaltyScreen';
import type { WayToRedeem } from './fetchRedemptions';
import { RedeemItemWaysEarn } from './RedeemItemWaysEarn';
import { TierIcon } from './TierIcon';
import { useRedemptionsViewModel } from './useRedemptionsViewModel';
import { formatNumber } from './vocabulary';
import { WaysEarnCarousel } from './WaysEarnCarousel';

/** All ways to spend points: with the airline, with its partners, and in the shop of the programme. */
export const Redemption = () => (
  <LoyaltyScreen screen="Redemption" title="ZQR_REDEMPTION_TITLE" heading="ZQR_REDEMPTION_HEADING">
    <RedemptionComponent />
  </LoyaltyScreen>
);

function useRedemptionController() {
  const { getRedemptionsData, isLoadingRedemtions, isUnavailable, refetch } = useRedemptionsViewModel();
  const { colorTier, hasBalance, profileTrackerUiModel: tracker } = useProfileTrackerViewModel();
  const ways = getRedemptionsData()?.redemptions;
  // The order here is the order on the screen. Each group falls back to an empty list, since the
  // record may lack it or not have come yet.
  const groups: { title: CopyId; items: WayToRedeem[] }[] = [
    { title: 'ZQR_REDEMPTION_WITH_ZENQORA', items: ways?.zenqora ?? [] },
    { title: 'ZQR_REDEMPTION_WITH_PARTNERS', items: ways?.partners ?? [] },
    { title: 'ZQR_REDEMPTION_IN_SHOP', items: ways?.zqr_shop ?? [] },
  ];
  // The balance is undefined, not zero, while there is none to show, which hides its line. Groups
  // without items are dropped, as they would leave a heading over nothing. Loading ends with the
  // first failed try, although the query goes on trying, so the member can ask again instead of
  // waiting.
  return {
    balance: hasBalance ? formatNumber(tracker?.accountBalance) : undefined,
    count: tracker?.accountBalance,
    color: colorTier || 'white',
    groups: groups.filter(({ items }) => items.length > 0),
    hasContent: getRedemptionsData() !== undefined,
    isLoading: isLoadingRedemtions && !isUnavailable,
    refresh: refetch,
    tier: tracker?.getTier(),
  };
}

function RedemptionComponent() {
  const navigation = useNavigation<ProfileParams>();
  const { balance, color, count, groups, hasContent, isLoading, refresh, tier } = useRedemptionController();
  const { fontScale, width } = useFrame();
  // Larger text leaves less room for words, so the width is measured in units of the font scale. A
  // width of 390 gives 260 at scale 1.5, which keeps two cards to a row, but 195 at scale 2, which
  // gives each card a row of its own.
  const isAlone = width / fontScale < 244;
  // Must come before the test for empty groups: without a record the groups are empty too, and a
  // failed load would read as a programme with nothing to offer.
  if (!hasContent)
    return (
      <SectionNotLoaded isLoading={isLoading} text="ZQR_REDEMPTION_NOT_LOADED" retry={refresh} height={480} />
    );
  if (groups.length === 0)
    return <Outcome kind="empty" icon="SystemRedeemPoints24" title="ZQR_REDEMPTION_EMPTY" />;
  // Titles serve as keys, so they must differ within a group. A card alone in its row gets a
  // minimum height of 0, which RedeemItemWaysEarn keeps because it replaces only a missing value;
  // it is then as high as its words.
  return (
    <>
      {balance !== undefined && (
        <Balance>
          <TextBase textType="title3" hasEqualFigures isMasked>
            {balance}
          </TextBase>
          <TextBase copyID="ZQR_HUB_POINTS" copyIDOptions={{ count }} textType="body1" />
        </Balance>
      )}
      {groups.map(({ items, title }) => (
        <RedeemGroup key={title}>
          <TextBase copyID={title} textType="title4" role="heading" />
          <Grid>
            {items.map((item) => (
              <Cell key={item.title} style={isAlone && { width: '100%' }}>
                <RedeemItemWaysEarn
                  minHeight={isAlone ? 0 : undefined}
                  icon={<TierIcon image={item.Icon} color={color} tier={tier} size={32} />}
                  title={item.title}
                  description={item.description}
                  textLink={asIs(item.textLink)}
                />
              </Cell>
            ))}
          </Grid>
        </RedeemGroup>
      ))}
      <CardList>
        <FlowRow
          title="ZQR_PROGRAM_REWARDS"
          detail="ZQR_REDEMPTION_REWARDS_HINT"
          onPress={() => navigation.navigate(ProfileScreens.RedeemableRewards)}
        />
      </CardList>
      <FailsAlone name="WaysEarn">
        <WaysEarnCarousel />
      </FailsAlone>
    </>
  );
}

const Balance = styled.View`
  flex-flow: row wrap;
  align-items: baseline;
  column-gap: 6px;
  margin-top: -16px;
`;

const RedeemGroup = styled.View`
  gap: 8px;
`;

/**
 * The negative margin takes back the padding of the outer cells: cards stand 8 apart, yet line up
 * with the heading at the edge.
 */
const Grid = styled.View`
  flex-flow: row wrap;
  margin: -4px;
`;

/** Two to a row, where its words stay whole: a gap would not count towards the half. */
const Cell = styled.View`
  width: 50%;
  padding: 4px;
`;
