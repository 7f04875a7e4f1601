import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs } from '@/core/copy/translate';
import { formatNumberWithComma } from '@/core/money/money';
import { useNavigation } from '@/core/navigation/navigation';
import { BottomTabsScreens, RootStackScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card, Column } from '@/design-system/components/flow/cards';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { ProfileTracker } from '@/member/tiers/ProfileTracker';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import type { Progress } from '../status/progress';
import { progressOf } from '../status/progress';
import { useHeadline } from '../status/useHeadline';
import { SemiCircle } from '../widgets/SemiCircle';

/** The member's way to the next level, or to keeping the present one. */
export function EarnTierStatus({ testID }: { testID: string }) {
  const { isLoadingProfileTracker, profileTrackerUiModel } = useProfileTrackerViewModel();
  if (profileTrackerUiModel?.hasProgress) return <Status tracker={profileTrackerUiModel} testID={testID} />;
  // A tracker that failed is told by the list of benefits below.
  return isLoadingProfileTracker ? <Skeleton width="100%" height={260} /> : null;
}

function Status({ testID, tracker }: { tracker: ProfileTracker; testID: string }) {
  const navigation = useNavigation();
  const { detail, title } = useHeadline(tracker);
  const { flights, points } = progressOf(tracker);
  const book = (): void =>
    navigation.navigate(RootStackScreens.BOTTOM_TABS, { screen: BottomTabsScreens.BOOKING }, { pop: true });
  return (
    <Column $gap={16} testID={testID}>
      <Column $gap={4}>
        <TextBase copyID={asIs(title)} textType="title3" role="heading" />
        {detail !== '' && <TextBase copyID={asIs(detail)} fontColor="TextSeconday" />}
      </Column>
      <Gauges>
        <CircularGraph {...points} label="ZQR_REVAMP_QUALIFYING" />
        <CircularGraph {...flights} label="ZQR_REWARDS_FLIGHTS" />
      </Gauges>
      <AppButton appearance="outline" copyID="ZQR_EARN_TIER_BOOK" onPress={book} />
    </Column>
  );
}

function CircularGraph({ goal, label, percentage, reached }: Progress & { label: CopyId }) {
  const { newColorTier } = useProfileTrackerViewModel();
  return (
    <CircleContainer>
      <SemiCircle color={newColorTier} graphPercentageSegm={percentage} radiusValue={60} />
      <Figures>
        <TextBase textType="title3" hasEqualFigures maxFontScaling={1.2}>
          {formatNumberWithComma(reached)}
        </TextBase>
        {goal !== undefined && (
          <TextBase
            copyID="ZQR_EARN_TIER_OF"
            copyIDOptions={{ goal: formatNumberWithComma(goal) }}
            textType="caption1"
            fontColor="TextSeconday"
            maxFontScaling={1.2}
          />
        )}
      </Figures>
      <TextBase copyID={label} textType="callout1" align="center" />
    </CircleContainer>
  );
}

const Gauges = styled.View`
  flex-direction: row;
  gap: ${GAP_SIZE}px;
`;

const CircleContainer = styled(Card)`
  flex: 1;
  align-items: center;
  gap: ${GAP_SIZE}px;
  padding: 16px 8px;
`;

/** They stand within the arc; a number without a goal below it at the foot, where the arc is widest. */
const Figures = styled.View`
  align-items: center;
  justify-content: flex-end;
  min-height: 42px;
  margin-top: -50px;
`;
