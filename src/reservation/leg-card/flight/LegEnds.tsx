import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFrame } from '@/platform/frame';
import type { LegWords } from '../legWords';
import { FlightTravelComponent } from './FlightTravelComponent';
import { BESIDE, LegEnd } from './LegEnd';

/** Room for "12 h 30 min" on one line; a former time beside a date gives way to it. */
const WAY_WIDTH = 68;

/** Of "12:45" and of the "+1" behind it, in letters of the usual size. */
const TIME_WIDTH = 76;
const SHIFT_WIDTH = 24;

/** All but the times: the way, the gaps beside it, and what the page and the card take of the width. */
const REST = WAY_WIDTH + 2 * GAP_SIZE + 2 * (HORIZONTAL_PADDING + 2 * GAP_SIZE);

interface LegEndsProps {
  words: LegWords;
  flightNumbers?: string;
  /** Lies between the card's padding and the ends. */
  margin?: number;
  /** One end above the other, as large letters want it. Where the times have no room side by side, they stand so anyway. */
  isStacked?: boolean;
}

/** When and where a leg starts and ends, and what lies between. */
export function LegEnds({ flightNumbers = '', isStacked, margin = 0, words }: LegEndsProps) {
  const { arrival, dayShift, departure, duration, stops } = words;
  const { fontScale, width } = useFrame();
  const time = TIME_WIDTH * Math.min(fontScale, BESIDE);
  const timeAndShift = dayShift ? time + SHIFT_WIDTH : time;
  const isLarge = isStacked || time + timeAndShift + REST + 2 * margin > width;
  return (
    <Ends $isLarge={isLarge}>
      <End style={{ minWidth: time }}>
        <LegEnd words={departure} isDeparture isLarge={isLarge} />
      </End>
      {isLarge ? (
        <Caption text={[duration, stops, flightNumbers].filter(Boolean).join(' · ')} />
      ) : (
        <Way>
          <Caption text={duration} />
          <FlightTravelComponent />
          <Caption text={stops} />
          <Caption text={flightNumbers} />
        </Way>
      )}
      <End $isAtRight={!isLarge} style={{ minWidth: timeAndShift }}>
        <LegEnd words={arrival} isDeparture={false} shift={dayShift} isLarge={isLarge} />
      </End>
    </Ends>
  );
}

const Caption = ({ text }: { text: string }) =>
  text !== '' && <TextBase copyID={asIs(text)} textType="caption1" fontColor="TextSeconday" align="center" />;

const Ends = styled.View<{ $isLarge: boolean }>`
  flex-direction: ${({ $isLarge }) => ($isLarge ? 'column' : 'row')};
  align-items: ${({ $isLarge }) => ($isLarge ? 'flex-start' : 'stretch')};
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
