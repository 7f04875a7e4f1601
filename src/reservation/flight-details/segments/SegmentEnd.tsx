import styled from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import { asIs, useTranslate } from '@/core/copy/translate';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { Breakpoint, useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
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
  const isBig = useBreakpoint() === Breakpoint.high;
  const align = isBig ? 'left' : 'right';
  const cityName = city(words.airport);
  return (
    <Columns $isBig={isBig}>
      <Time>
        <LegEnd {...end} words={{ ...words, time: words.time || NO_TIME }} isLarge />
      </Time>
      <Place $isBig={isBig}>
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

const Columns = styled.View<{ $isBig: boolean }>`
  flex: 1;
  flex-direction: ${({ $isBig }) => ($isBig ? 'column' : 'row')};
  gap: ${GAP_SIZE}px;
`;

const Time = styled.View`
  flex-shrink: 0;
`;

const Place = styled.View<{ $isBig: boolean }>`
  flex: ${({ $isBig }) => ($isBig ? 'none' : 1)};
  align-items: ${({ $isBig }) => ($isBig ? 'flex-start' : 'flex-end')};
`;
