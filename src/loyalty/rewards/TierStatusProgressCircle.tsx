/*
 * Draws how far the member has come, with points on a half ring and flights on a bar with a plane.
 * progressOf splits the tracker into the two measures, each with what is reached, a percentage and
 * perhaps a goal, and useHeadline supplies the words above and below. Where flights have no goal
 * the bar and plane are left out, while the bare number stays.
 */
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { formatNumberWithComma } from '@/core/money/money';
import { Card, Column } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import { AirplaneTakeoffIcon } from '@/icons/standalone/IconComponents';
import type { ProfileTracker } from '@/member/tiers/ProfileTracker';
import { TypeGraph } from '@/member/tiers/tiers';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { ProgressBar } from '../hub/points/ProgressBar';
import type { Progress } from '../status/progress';
import { progressOf } from '../status/progress';
import { useHeadline } from '../status/useHeadline';
import { SemiCircle } from '../widgets/SemiCircle';

/** Keeps the aeroplane on the line, whatever the service says. */
const placeOf = (percentage: number): number => Math.min(Math.max(percentage, 3), 95);

/** The way to the next level: points on a half ring, flights on a line. */
export function TierStatusProgressCircle({ tracker }: { tracker: ProfileTracker }) {
  const translateNow = useTranslate();
  // The colour comes from the view model and the figures from the prop; ring, bar and plane share
  // this one colour.
  const { colorTier: color } = useProfileTrackerViewModel();
  const { detail, title } = useHeadline(tracker);
  // A goal can be undefined, which is not the same as zero: the checks below compare with
  // undefined, so a goal of 0 would still be written out and draw the bar.
  const { flights, points } = progressOf(tracker);
  // Who keeps a level, or has reached the highest, is on the way to none.
  const isOnTheWay = flights.goal !== undefined && tracker.typeGraphSegm === TypeGraph.GO_UP;
  const flightsLabel = isOnTheWay ? 'ZQR_REWARDS_FLIGHTS_TO_NEXT' : 'ZQR_REWARDS_FLIGHTS';
  // Gives an empty text without a goal. The flights line then reads "4 " for 4 flights, which is
  // why it is trimmed where it is put together.
  const goalOf = ({ goal }: Progress): string =>
    goal === undefined ? '' : translateNow('ZQR_STATUS_OF', { goal: formatNumberWithComma(goal) });
  // The bar gets the percentage as it is, and the plane gets it through placeOf. At 0 the plane
  // stands at 3%, at 50 it stands at 50%, and at 100 or 140 it stops at 95%.
  return (
    <Column $gap={8}>
      <TextBase copyID={asIs(title)} textType="title4" role="heading" />
      <Body>
        <SemiCircle color={color} graphPercentageSegm={points.percentage} radiusValue={116} />
        <Figures>
          <TextBase textType="largeTitle3" hasEqualFigures maxFontScaling={1.2}>
            {formatNumberWithComma(points.reached)}
          </TextBase>
          <TextBase copyID={asIs(goalOf(points))} fontColor="TextSeconday" maxFontScaling={1.2} />
          <TextBase copyID="ZQR_REVAMP_QUALIFYING" textType="body2" />
        </Figures>
        <NumOfFlights>
          <TextBase copyID={flightsLabel} textType="body2" />
          <TextBase textType="body2" hasEqualFigures>
            {`${flights.reached} ${goalOf(flights)}`.trim()}
          </TextBase>
        </NumOfFlights>
        {flights.goal !== undefined && (
          <LinearGraph>
            <ProgressBar color={color} label={translateNow(flightsLabel)} percentage={flights.percentage} />
            <PlaneContainer style={{ left: `${placeOf(flights.percentage)}%` }}>
              <AirplaneTakeoffIcon isAnimated percentage={50} color={color} width={24} height={24} />
            </PlaneContainer>
          </LinearGraph>
        )}
        {detail !== '' && <TextBase copyID={asIs(detail)} fontColor="TextSeconday" align="center" />}
      </Body>
    </Column>
  );
}

/**
 * The top padding leaves room above the ring; Figures is then pulled up into it by its negative
 * margin.
 */
const Body = styled(Card)`
  align-items: center;
  gap: 16px;
  padding-top: 24px;
`;

/** Stand within the ring, and reach below its ends without a goal too. */
const Figures = styled.View`
  align-items: center;
  min-height: 88px;
  margin-top: -96px;
`;

/** In large letters the figure stands below its name, in one piece. */
const NumOfFlights = styled.View`
  flex-flow: row wrap;
  justify-content: space-between;
  column-gap: 8px;
  width: 100%;
`;

/**
 * Spans the full width because the plane's left is a percentage of this box, and so has to match
 * the length of the bar.
 */
const LinearGraph = styled.View`
  width: 100%;
`;

/**
 * Taken out of the flow so that the plane lies over the bar. The left margin is half of the icon's
 * 24, which puts its middle, not its edge, on the percentage.
 */
const PlaneContainer = styled.View`
  position: absolute;
  top: -9px;
  margin-left: -12px;
`;
