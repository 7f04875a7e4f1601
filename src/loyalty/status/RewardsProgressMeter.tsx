import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { formatNumberWithComma } from '@/core/money/money';
import { Card } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { Progress } from './progress';
import { TrackerAnimatedPlane } from './TrackerAnimatedPlane';

interface MeterProps extends Progress {
  label: CopyId;
  color: string;
  width: number;
}

/** How far the year's points or flights have come, as a flight along an arc. */
export function RewardsProgressMeter({ color, goal, label, percentage, reached, width }: MeterProps) {
  return (
    <Meter style={{ width }}>
      <TrackerAnimatedPlane color={color} percentage={percentage} />
      <ContainerQualifyingPoints>
        <TextBase textType="largeTitle3" hasEqualFigures maxFontScaling={1.2}>
          {formatNumberWithComma(reached)}
        </TextBase>
        {goal !== undefined && (
          <TextBase
            copyID="ZQR_STATUS_OF"
            copyIDOptions={{ goal: formatNumberWithComma(goal) }}
            fontColor="TextSeconday"
            maxFontScaling={1.2}
          />
        )}
        <TextBase copyID={label} textType="body2" />
      </ContainerQualifyingPoints>
    </Meter>
  );
}

const Meter = styled(Card)`
  align-items: center;
  overflow: hidden;
`;

/** Stands within the arc, and leaves room for the aeroplane at its ends without a goal too. */
const ContainerQualifyingPoints = styled.View`
  align-items: center;
  gap: 2px;
  min-height: 92px;
  margin-top: -72px;
`;
