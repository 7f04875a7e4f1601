import styled from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import { asIs, useTranslate } from '@/core/copy/translate';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { LegEnd } from '../../leg-card/flight/LegEnd';
import type { DayShift, EndWords } from '../../leg-card/legWords';

interface SegmentEndProps {
  words: EndWords;
  isDeparture: boolean;
  isCancelled: boolean;
  shift?: DayShift | null;
  terminal: string;
  /** Ready to be shown, as it may be a bus. */
  gate?: string;
}

/** As the boards show a time that nobody knows yet. */
const NO_TIME = '--:--';

/** Start or end of a flight: the time on the left, where to be on the right. */
export function SegmentEnd({ gate = '', terminal, words, ...end }: SegmentEndProps) {
  const { city } = useAirports();
  const translateNow = useTranslate();
  const isStacked = useIsStacked();
  const align = isStacked ? 'left' : 'right';
  const cityName = city(words.airport);
  return (
    <Columns $isStacked={isStacked}>
      <Time $isStacked={isStacked}>
        <LegEnd {...end} words={{ ...words, time: words.time || NO_TIME }} isLarge />
      </Time>
      <Place $isStacked={isStacked}>
        {cityName !== '' && <TextBase copyID={asIs(cityName)} textType="footnote" align={align} />}
        {terminal !== '' && (
          <TextBase
            copyID={asIs(translateNow('TH_LEG_TERMINAL', { terminal }))}
            fontColor="TextSeconday"
            align={align}
          />
        )}
        {gate !== '' && <TextBase copyID={asIs(gate)} textType="title3" align={align} hasEqualFigures />}
      </Place>
    </Columns>
  );
}

const Columns = styled.View<{ $isStacked: boolean }>`
  flex: 1;
  flex-direction: ${({ $isStacked }) => ($isStacked ? 'column' : 'row')};
  gap: ${GAP_SIZE}px;
`;

/** Beside a place, the date goes below the time that it had before. */
const Time = styled.View<{ $isStacked: boolean }>`
  flex: ${({ $isStacked }) => ($isStacked ? 'none' : 1)};
`;

const Place = styled.View<{ $isStacked: boolean }>`
  width: ${({ $isStacked }) => ($isStacked ? 100 : 55)}%;
  align-items: ${({ $isStacked }) => ($isStacked ? 'flex-start' : 'flex-end')};
`;
