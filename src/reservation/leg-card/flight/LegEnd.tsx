import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { TextBase } from '@/design-system/components/text/TextBase';
import { URGENT } from '../badges/statusLooks';
import type { DayShift, EndWords } from '../legWords';
import { DelayTimeTHComponent } from './DelayTimeTHComponent';

interface LegEndProps {
  words: EndWords;
  isDeparture: boolean;
  /** Strikes the time through, where the words do not say so by themselves. */
  isCancelled?: boolean;
  shift?: DayShift | null;
  /** The end has a row for itself, and the time may grow with the device's letters. */
  isLarge?: boolean;
  /** How far the device may enlarge the time beside the other end. */
  largest?: number;
}

/** No time beside another one grows further. */
export const BESIDE = 1.2;

/** Start or end of a leg: what counts is the time, in figures that can be read at arm's length. */
export function LegEnd({
  isCancelled = false,
  isDeparture,
  isLarge = false,
  largest = BESIDE,
  shift,
  words,
}: LegEndProps) {
  const { airport, date, formerDate, formerTime, time } = words;
  const isOff = words.isOff || isCancelled;
  const timeColor = isDeparture && words.isEarlier ? URGENT : 'TextPrimary';
  // Alone in its row, everything starts at the left.
  const isAtLeft = isDeparture || isLarge;
  return (
    <>
      <TextBase copyID={asIs(airport)} textType="footnote" />
      <Time>
        <TextBase
          copyID={asIs(time)}
          textType="largeTitle4"
          fontColor={isOff ? 'TextSeconday' : timeColor}
          textDecorationLine={isOff ? 'line-through' : 'none'}
          maxFontScaling={isLarge ? 2 : largest}
          hasEqualFigures
        />
        {shift && (
          <TextBase
            copyID={asIs(shift.text)}
            role="img"
            accessibilityLabel={shift.spoken}
            textType="caption2"
            maxFontScaling={isLarge ? 2 : largest}
          />
        )}
      </Time>
      <Line $isAtLeft={isAtLeft}>
        {formerTime !== '' && (
          <DelayTimeTHComponent
            timeDelayed={formerTime}
            // The weekday stands beside the date of now; both would take two lines.
            dateDelayed={formerDate.replace(/^.+, /, '')}
            isDiferentDayToOriginal={formerDate !== date}
            isDeparture={isAtLeft}
          />
        )}
        <TextBase copyID={asIs(date)} textType="caption1" fontColor="TextSeconday" />
      </Line>
    </>
  );
}

/** On a small phone the day's shift may reach out over the column: below the time it would read as a line of its own. */
const Time = styled.View`
  flex-direction: row;
  column-gap: 4px;
`;

const Line = styled.View<{ $isAtLeft: boolean }>`
  flex-direction: row;
  flex-wrap: wrap;
  max-width: 100%;
  column-gap: 4px;
  justify-content: ${({ $isAtLeft }) => ($isAtLeft ? 'flex-start' : 'flex-end')};
`;
