import styled from 'styled-components/native';
import type { HomeParams } from '@/app/routes';
import { formatNumberWithComma } from '@/core/money/money';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { HomeScreens, RootStackScreens } from '@/core/navigation/routes';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { CardList, Row } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import useRewardsImages from '@/loyalty/status/useRewardsImages';
import { useSessionToken } from '@/member/session/useSessionToken';
import { ThemeByTier } from '@/member/tiers/tierThemes';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';

/** What the member has, and the ways to use it. */
export default function TrackerCard() {
  const { isLoggedIn } = useSessionToken();
  return (
    isLoggedIn && (
      <ThemeByTier>
        <Tracker />
      </ThemeByTier>
    )
  );
}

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
  const openStatus = (): void =>
    navigation.navigate(RootStackScreens.MODAL, { type: ModalCatalog.REWARDS_STATUS });
  const { tierSVG } = useRewardsImages({ color: colorTier, tier: spanishTier });
  if (!hasBalance && !isLoadingProfileTracker)
    return (
      <CardList>
        <FlowRow title="HOME_TRACKER_NOT_LOADED" detail="TH_ERROR_REFRESH" onPress={() => void refetch()} />
      </CardList>
    );
  return (
    <CardList>
      <Touchable disabled={!hasBalance} onPress={openStatus}>
        <Head>
          {hasBalance ? (
            <Balance>
              <TextBase textType="title1Semibold" hasEqualFigures maxFontScaling={1.5} isMasked>
                {formatNumberWithComma(tracker?.accountBalance)}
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

const Head = styled(Row)`
  flex-wrap: wrap;
  justify-content: space-between;
`;

const Level = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

const Balance = styled.View`
  flex-direction: row;
  align-items: baseline;
  gap: 6px;
`;
