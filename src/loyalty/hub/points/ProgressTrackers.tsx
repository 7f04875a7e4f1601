import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { Card, Column } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { Progress } from '@/loyalty/status/progress';
import { progressOf } from '@/loyalty/status/progress';
import { useHeadline } from '@/loyalty/status/useHeadline';
import type { ProfileTracker } from '@/member/tiers/ProfileTracker';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { useRefreshMember } from '../useRefreshMember';
import { formatPoints } from './formatPoints';
import { ProgressRow } from './ProgressBar';

/** The way to the next level, or to keeping the present one. */
export function ProgressTrackers() {
  const { hasBalance, hasNoLevel, isLoadingProfileTracker, profileTrackerUiModel } =
    useProfileTrackerViewModel();
  const refreshMember = useRefreshMember();
  if (profileTrackerUiModel?.hasProgress) return <Trackers tracker={profileTrackerUiModel} />;
  if (hasNoLevel) return null;
  return (
    <SectionNotLoaded
      isLoading={isLoadingProfileTracker}
      text={hasBalance ? 'ZQR_REWARDS_PROGRESS_NOT_LOADED' : 'ZQR_HUB_POINTS_NOT_LOADED'}
      retry={refreshMember}
      height={184}
    />
  );
}

function Trackers({ tracker }: { tracker: ProfileTracker }) {
  const translateNow = useTranslate();
  const { colorTier: color } = useProfileTrackerViewModel();
  const { detail, title } = useHeadline(tracker);
  const { flights, points } = progressOf(tracker);

  const figures = ({ goal, reached }: Progress): string =>
    goal === undefined
      ? formatPoints(reached)
      : translateNow('ZQR_REWARDS_REACHED_OF', { reached: formatPoints(reached), goal: formatPoints(goal) });
  const row = (label: 'ZQR_REVAMP_QUALIFYING' | 'ZQR_REWARDS_FLIGHTS', progress: Progress) => (
    <ProgressRow
      label={translateNow(label)}
      value={figures(progress)}
      percentage={progress.goal === undefined ? undefined : progress.percentage}
      color={color}
    />
  );
  return (
    <Column $gap={8}>
      <TextBase copyID={asIs(title)} textType="title4" role="heading" />
      <TrackerCard>
        {row('ZQR_REVAMP_QUALIFYING', points)}
        {row('ZQR_REWARDS_FLIGHTS', flights)}
        {detail !== '' && <TextBase copyID={asIs(detail)} fontColor="TextSeconday" />}
      </TrackerCard>
    </Column>
  );
}

const TrackerCard = styled(Card)`
  gap: 16px;
`;
