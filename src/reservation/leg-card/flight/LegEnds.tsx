import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFrame } from '@/platform/frame';
import type { LegWords } from '../legWords';
import { FlightTravelComponent } from './FlightTravelComponent';
import { BESIDE, LegEnd } from './LegEnd';

/** Of "12:45", of a date and of "12 h 30 min" between, in letters of the usual size. */
const TIME_WIDTH = 76;
const DATE_WIDTH = 70;
const WAY_WIDTH = 62;

/** Of the "+1" behind a time, which may reach out over the gap. */
const SHIFT_WIDTH = 10;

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
  const way = WAY_WIDTH * fontScale;
  const room = width - REST - 2 * margin - way;
  const shift = dayShift ? SHIFT_WIDTH : 0;
  // Times that have no room in large letters stay smaller before they stand one above the other.
  const largest = Math.min(BESIDE, room / (2 * TIME_WIDTH + shift));
  const scale = Math.min(fontScale, largest);
  const isLarge = isStacked || largest < 1 || 2 * DATE_WIDTH * fontScale > room;
  const time = Math.max(TIME_WIDTH * scale, DATE_WIDTH * fontScale);
  const end = { isLarge, largest };
  return (
    <Ends $isLarge={isLarge}>
      <End style={!isLarge && { flexBasis: time }}>
        <LegEnd {...end} words={departure} isDeparture />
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
      <End $isAtRight={!isLarge} style={!isLarge && { flexBasis: time + shift * scale }}>
        <LegEnd {...end} words={arrival} isDeparture={false} shift={dayShift} />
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
