import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { formatNumberWithComma } from '@/core/money/money';
import { useNavigation } from '@/core/navigation/navigation';
import { BottomTabsScreens, RootStackScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card } from '@/design-system/components/flow/cards';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { ProfileTracker } from '@/member/tiers/ProfileTracker';
import { SpanishTiers, TypeGraph } from '@/member/tiers/tiers';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { SemiCircle } from '../widgets/SemiCircle';

/** The member's way to the next level, or to keeping the present one. */
export function EarnTierStatus({ testID }: { testID: string }) {
  const navigation = useNavigation();
  const translateNow = useTranslate();
  const { colorTier, isLoadingProfileTracker, profileTrackerUiModel: tracker } = useProfileTrackerViewModel();
  if (!tracker) return isLoadingProfileTracker ? <Skeleton width="100%" height={260} /> : null;

  const { copy, tier } = headingOf(tracker);
  return (
    <Column testID={testID}>
      <TextBase
        copyID={copy}
        copyIDOptions={{ tier: tier && translateNow(tier) }}
        textType="title3"
        role="heading"
      />
      <Gauges>
        {gaugesOf(tracker).map((gauge) => (
          <CircularGraph key={gauge.label} {...gauge} color={colorTier} />
        ))}
      </Gauges>
      <AppButton
        appearance="outline"
        copyID="ZQR_EARN_TIER_BOOK"
        onPress={() =>
          navigation.navigate(
            RootStackScreens.BOTTOM_TABS,
            { screen: BottomTabsScreens.BOOKING },
            { pop: true },
          )
        }
      />
    </Column>
  );
}

function headingOf(tracker: ProfileTracker): { copy: CopyId; tier?: CopyId } {
  if (tracker.typeGraphPoints === TypeGraph.GO_UP)
    return { copy: 'ZQR_EARN_TIER_GO_UP', tier: tracker.getCopyTier(true) };
  if (tracker.typeGraphPoints === TypeGraph.KEEP)
    return { copy: 'ZQR_EARN_TIER_KEEP', tier: tracker.getCopyTier() };
  return { copy: 'ZQR_EARN_TIER_YEAR' };
}

interface Gauge {
  label: CopyId;
  reached: number;
  /** What the gauge measures against; nothing for who has no goal left. */
  needed?: number;
  percentage: number;
}

function gaugesOf(tracker: ProfileTracker): Gauge[] {
  const isGoingUp = tracker.typeGraphPoints === TypeGraph.GO_UP;
  const hasGoal = tracker.tier !== SpanishTiers.PALADIN_HALCON;
  return [
    {
      label: 'ZQR_EARN_TIER_POINTS',
      reached: tracker.qualifyingTierPoints,
      needed: hasGoal ? (isGoingUp ? tracker.nextTierPoints : tracker.tierPoints) : undefined,
      percentage: tracker.graphPercentagePoints,
    },
    {
      label: 'ZQR_EARN_TIER_FLIGHTS',
      reached: tracker.qualifyingTierFlights,
      needed: hasGoal ? (isGoingUp ? tracker.nextTierSegments : tracker.tierSegments) : undefined,
      percentage: tracker.graphPercentageSegm,
    },
  ];
}

const CircularGraph = ({ color, label, needed, percentage, reached }: Gauge & { color: string }) => (
  <GaugeCard>
    <TextBase copyID={label} textType="callout1" fontColor="TextSeconday" align="center" />
    <CircleContainer>
      <SemiCircle color={color} graphPercentageSegm={percentage} radiusValue={60} />
      <Figures>
        <TextBase textType="title3" align="center" hasEqualFigures maxFontScaling={1.2} isMasked>
          {formatNumberWithComma(reached)}
        </TextBase>
        {needed !== undefined && (
          <TextBase
            copyID="ZQR_EARN_TIER_OF"
            copyIDOptions={{ needed: formatNumberWithComma(needed) }}
            textType="caption1"
            fontColor="TextSeconday"
            align="center"
            maxFontScaling={1.2}
          />
        )}
      </Figures>
    </CircleContainer>
  </GaugeCard>
);

const Column = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;

const Gauges = styled.View`
  flex-direction: row;
  gap: ${GAP_SIZE}px;
`;

const GaugeCard = styled(Card)`
  flex: 1;
  align-items: center;
  gap: 12px;
`;

const CircleContainer = styled.View`
  align-items: center;
`;

const Figures = styled.View`
  margin-top: -44px;
`;
