import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFrame } from '@/platform/frame';
import type { LegWords } from '../legWords';
import { FlightTravelComponent } from './FlightTravelComponent';
import { BESIDE, LegEnd } from './LegEnd';

/** Of "12:45", of the "+1" behind it and of "12 h 30 min" between, in letters of the usual size. */
const TIME_WIDTH = 76;
const SHIFT_WIDTH = 24;
const WAY_WIDTH = 68;

/** The gaps beside the way, and what the page and the card take of the width. */
const REST = 2 * GAP_SIZE + 2 * (HORIZONTAL_PADDING + 2 * GAP_SIZE);

interface LegEndsProps {
  words: LegWords;
  flightNumbers?: string;
  /** Leaves out what lies between two ends that stand one above the other. */
  isBrief?: boolean;
  /** Lies between the card's padding and the ends. */
  margin?: number;
  /** One end above the other, as large letters want it. Where the times have no room side by side, they stand so anyway. */
  isStacked?: boolean;
}

/** When and where a leg starts and ends, and what lies between. */
export function LegEnds({ flightNumbers = '', isBrief = false, isStacked, margin = 0, words }: LegEndsProps) {
  const { arrival, dayShift, departure, duration, stops } = words;
  const { fontScale, width } = useFrame();
  const scale = Math.min(fontScale, BESIDE);
  const way = WAY_WIDTH * scale;
  const time = TIME_WIDTH * scale;
  const timeAndShift = dayShift ? time + SHIFT_WIDTH : time;
  const isLarge = isStacked || time + way + timeAndShift + REST + 2 * margin > width;
  return (
    <Ends $isLarge={isLarge}>
      <End style={!isLarge && { flexBasis: time }}>
        <LegEnd words={departure} isDeparture isLarge={isLarge} />
      </End>
      {isLarge ? (
        !isBrief && <Caption text={[duration, stops, flightNumbers].filter(Boolean).join(' · ')} />
      ) : (
        <Way style={{ flexBasis: way }}>
          <Caption text={duration} />
          <FlightTravelComponent />
          <Caption text={stops} />
          <Caption text={flightNumbers} />
        </Way>
      )}
      <End $isAtRight={!isLarge} style={!isLarge && { flexBasis: timeAndShift }}>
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

/** A date, and a former time beside it, have what the times and the way leave over. */
const End = styled.View<{ $isAtRight?: boolean }>`
  flex-grow: 1;
  align-items: ${({ $isAtRight }) => ($isAtRight ? 'flex-end' : 'flex-start')};
`;

const Way = styled.View`
  flex-grow: 2;
  align-items: center;
`;
