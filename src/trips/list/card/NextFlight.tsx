import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { FlightTravelComponent } from '@/reservation/leg-card/flight/FlightTravelComponent';
import { LegEnd } from '@/reservation/leg-card/flight/LegEnd';
import type { LegWords } from '@/reservation/leg-card/legWords';

/** Room for "12 h 30 min" on one line; a former time beside a date gives way to it. */
const WAY_WIDTH = 68;

/** When and where the traveller flies next; large letters stand one end above the other. */
export function NextFlight({ next }: { next: LegWords }) {
  const isLarge = useIsStacked();
  return (
    <Flight $isLarge={isLarge}>
      <End>
        <LegEnd words={next.departure} isDeparture isLarge={isLarge} />
      </End>
      {!isLarge && (
        <Way>
          <TextBase copyID={asIs(next.duration)} textType="caption1" fontColor="TextSeconday" />
          <FlightTravelComponent />
          <TextBase copyID={asIs(next.stops)} textType="caption1" fontColor="TextSeconday" />
        </Way>
      )}
      <End $isAtRight={!isLarge}>
        <LegEnd words={next.arrival} isDeparture={false} shift={next.dayShift} isLarge={isLarge} />
      </End>
    </Flight>
  );
}

const Flight = styled.View<{ $isLarge: boolean }>`
  flex-direction: ${({ $isLarge }) => ($isLarge ? 'column' : 'row')};
  gap: ${GAP_SIZE}px;
`;

const End = styled.View<{ $isAtRight?: boolean }>`
  flex-shrink: 1;
  align-items: ${({ $isAtRight }) => ($isAtRight ? 'flex-end' : 'flex-start')};
`;

const Way = styled.View`
  flex: 1;
  align-items: center;
  min-width: ${WAY_WIDTH}px;
`;
