/*
 * Shows a logged-in member their points and tier, with rows that lead to redeemable rewards and
 * tier benefits. The outer component checks the session and sets the tier's theme; the inner one
 * reads the profile tracker and picks one of three looks: a skeleton while loading, the balance
 * once known, or a single retry row when loading ended without one. Pressing the points opens the
 * rewards status modal.
 */
import styled from 'styled-components/native';
import type { HomeParams } from '@/app/routes';
import { formatNumberWithComma } from '@/core/money/money';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { HomeScreens, RootStackScreens } from '@/core/navigation/routes';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { CardList, Row } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { asWideAs, useLetterSize } from '@/design-system/components/layout/beside';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { leastWidthOf } from '@/design-system/components/text/leastWidth';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import useRewardsImages from '@/loyalty/status/useRewardsImages';
import { useSessionToken } from '@/member/session/useSessionToken';
import { ThemeByTier } from '@/member/tiers/tierThemes';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';

/** What the member has, and the ways to use it. */
export default function TrackerCard() {
  // The tracker's hooks live in the inner component, so they run only for a logged-in member, and
  // inside the tier's theme. For anybody else the card renders nothing.
  const { isLoggedIn } = useSessionToken();
  return (
    isLoggedIn && (
      <ThemeByTier>
        <Tracker />
      </ThemeByTier>
    )
  );
}

/** How far the device may enlarge the points. */
const LARGEST = 1.5;

/**
 * All hooks here run before the early return for a missing balance, and have to stay above it to
 * keep their order between renders.
 */
function Tracker() {
  const navigation = useNavigation<HomeParams>();
  const {
    colorTier,
    hasBalance,
    isLoadingProfileTracker,
    profileTrackerUiModel: tracker,
    refetch,
    spanishTier,
  } = useProfileTrackerViewModel();
  // The status opens as a modal on the root stack, so Home stays underneath it.
  const openStatus = (): void =>
    navigation.navigate(RootStackScreens.MODAL, { type: ModalCatalog.REWARDS_STATUS });
  const { tierSVG } = useRewardsImages({ color: colorTier, tier: spanishTier });
  // This is computed even while the tracker is still undefined; the result is drawn only once
  // there is a balance.
  const balance = formatNumberWithComma(tracker?.accountBalance);
  // The least width is measured from the formatted text, separators included, and multiplied by
  // the letter size under the same cap as the text below. If the two caps differed, the reserved
  // width would no longer fit the drawn number.
  const least = leastWidthOf(balance) * useLetterSize()('title1Semibold', LARGEST);
  // Loading is checked as well, so that the retry row does not flash up before the first answer.
  // It replaces the whole card, including the links to rewards and benefits.
  if (!hasBalance && !isLoadingProfileTracker)
    return (
      <CardList>
        <FlowRow title="HOME_TRACKER_NOT_LOADED" detail="TH_ERROR_REFRESH" onPress={() => void refetch()} />
      </CardList>
    );
  // Until the balance is there, a skeleton takes its place, the press is disabled and the chevron
  // is left out, so nothing invites a press that would do nothing. The two rows below work
  // meanwhile.
  return (
    <CardList>
      <Touchable disabled={!hasBalance} onPress={openStatus}>
        <Head>
          {hasBalance ? (
            <Balance style={asWideAs(least)}>
              <TextBase textType="title1Semibold" hasEqualFigures maxFontScaling={LARGEST} isMasked>
                {balance}
              </TextBase>
              <TextBase copyID="ZQR_HUB_POINTS" copyIDOptions={{ count: tracker?.accountBalance }} />
            </Balance>
          ) : (
            <Skeleton width={160} height={34} />
          )}
          <Level>
            {tracker && tierSVG}
            {hasBalance && <CustomIcon name="SystemControlsChevronright24" />}
          </Level>
        </Head>
      </Touchable>
      <FlowRow
        title="ZQR_REDEEMABLE_REWARDS"
        detail="HOME_TRACKER_REWARDS_DETAIL"
        onPress={() => navigation.navigate(HomeScreens.RedeemableRewards)}
      />
      <FlowRow title="HOME_TRACKER_BENEFITS" onPress={() => navigation.navigate(HomeScreens.TierBenefits)} />
    </CardList>
  );
}

/**
 * With large letters or a long balance the level wraps to a line of its own, where flex-end keeps
 * it on the right.
 */
const Head = styled(Row)`
  flex-wrap: wrap;
  justify-content: flex-end;
`;

const Level = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

/** Beside a long level the word goes below its number. */
const Balance = styled.View`
  flex-flow: row wrap;
  align-items: baseline;
  column-gap: 6px;
`;
