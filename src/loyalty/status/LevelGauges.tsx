import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs } from '@/core/copy/translate';
import { formatNumberWithComma } from '@/core/money/money';
import { Card, Column } from '@/design-system/components/flow/cards';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { ProfileTracker } from '@/member/tiers/ProfileTracker';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { SemiCircle } from '../widgets/SemiCircle';
import type { Progress } from './progress';
import { progressOf } from './progress';
import { useHeadline } from './useHeadline';

interface LevelGaugesProps {
  tracker: ProfileTracker;
  /** How the figures are written. */
  format?: (figure: number) => string;
}

/** The way to the next level, or to keeping the present one: what is missing, and how far points and flights have come. */
export function LevelGauges({ format = formatNumberWithComma, tracker }: LevelGaugesProps) {
  const { detail, title } = useHeadline(tracker);
  const { flights, points } = progressOf(tracker);
  return (
    <Column $gap={2 * GAP_SIZE}>
      <Column $gap={4}>
        <TextBase copyID={asIs(title)} textType="title3" role="heading" />
        {detail !== '' && <TextBase copyID={asIs(detail)} fontColor="TextSeconday" />}
      </Column>
      <Gauges>
        <CircularGraph {...points} format={format} label="ZQR_REVAMP_QUALIFYING" />
        <CircularGraph {...flights} format={format} label="ZQR_REWARDS_FLIGHTS" />
      </Gauges>
    </Column>
  );
}

type GaugeProps = Progress & Required<Pick<LevelGaugesProps, 'format'>> & { label: CopyId };

function CircularGraph({ format, goal, label, percentage, reached }: GaugeProps) {
  const { colorTier } = useProfileTrackerViewModel();
  return (
    <CircleContainer $isAlone={useBreakpoint() !== 'default'}>
      <SemiCircle color={colorTier} graphPercentageSegm={percentage} radiusValue={60} />
      <Figures>
        <TextBase textType="title3" hasEqualFigures maxFontScaling={1.2}>
          {format(reached)}
        </TextBase>
        {goal !== undefined && (
          <TextBase
            copyID="ZQR_STATUS_OF"
            copyIDOptions={{ goal: format(goal) }}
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
  flex-flow: row wrap;
  gap: ${GAP_SIZE}px;
`;

/** Side by side; in larger letters one below the other. */
const CircleContainer = styled(Card)<{ $isAlone: boolean }>`
  flex-grow: 1;
  width: ${({ $isAlone }) => ($isAlone ? 100 : 40)}%;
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
