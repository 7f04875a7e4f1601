import type { Dayjs } from 'dayjs';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import { upperFirst } from '@/core/text/text';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { enterList, listAccess, optionAccess } from '@/design-system/components/selection/listAccess';
import { SheetScrollView } from '@/design-system/components/sheets/SheetScrollView';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS, TOUCH_SIZE } from '@/design-system/theme/looks';
import type { DateRange } from './dateRange';
import { touches } from './dateRange';

export type Unit = 'day' | 'month' | 'year';

const COLUMNS = { day: 7, month: 3, year: 5 };
const HEIGHTS = { day: TOUCH_SIZE, month: 72, year: TOUCH_SIZE };
const PATTERNS = { day: 'D', month: 'MMMM', year: 'YYYY' };
const SPOKEN = { day: 'LL', month: 'MMMM YYYY', year: 'YYYY' };
/** Rows that stay in sight above the one at which a long list opens. */
const ROWS_ABOVE = 4;

interface CellsProps {
  unit: Unit;
  /** Tells which month or year is shown, and where the keyboard starts. It speaks the picker's language. */
  cursor: Dayjs;
  range: DateRange;
  chosen?: Dayjs;
  today?: Dayjs;
  label: string;
  pattern?: string;
  onPick: (date: Dayjs) => void;
}

function datesOf(unit: Unit, cursor: Dayjs, { first, last }: DateRange): Dayjs[] {
  const counted = (length: number, at: (index: number) => Dayjs) =>
    Array.from({ length }, (_none, index) => at(index));
  if (unit === 'day') return counted(cursor.daysInMonth(), (index) => cursor.date(index + 1));
  if (unit === 'month') return counted(12, (index) => cursor.month(index));
  return counted(last.year() - first.year() + 1, (index) => cursor.year(first.year() + index));
}

/** The days of a month, the months of a year, or all years. A keyboard reaches each by typing it, too. */
export function Cells({ unit, cursor, range, chosen, today, label, pattern, onPick }: CellsProps) {
  const list = useRef<View>(null);
  const scroller = useRef<ScrollView>(null);
  const dates = datesOf(unit, cursor, range);
  const isStacked = useIsStacked();
  const columns = unit === 'year' && isStacked ? 4 : COLUMNS[unit];
  const row = Math.floor(dates.findIndex((date) => date.isSame(cursor, unit)) / columns);
  // Weeks begin on Sunday in both of the airline's languages.
  const blanks = unit === 'day' ? cursor.date(1).day() : 0;

  useEffect(() => {
    // The list takes the focus late, because the sheet takes it when it opens.
    const timer = setTimeout(() => enterList(list.current));
    return () => clearTimeout(timer);
  }, []);

  const showCursor = () =>
    scroller.current?.scrollTo({ y: Math.max(row - ROWS_ABOVE, 0) * HEIGHTS[unit], animated: false });

  // A browser can scroll before it draws: a list that moved under the finger would lose the press. Phones can't yet.
  const begin = useEffectEvent(() => {
    if (unit === 'year') showCursor();
  });
  useLayoutEffect(() => begin(), []);

  // On phones the list loses some of its height once the sheet has measured its handle.
  const onSize = unit === 'year' ? showCursor : undefined;

  return (
    <SheetScrollView ref={scroller} style={REST} onContentSizeChange={onSize} onLayout={onSize}>
      <Grid ref={list} aria-label={label} {...listAccess} {...replayProps({ fsClass: fsClassValues.fsMask })}>
        {dates.map((date, index) => {
          const isChosen = chosen?.isSame(date, unit) ?? false;
          const isOffered = touches(range, date, unit);
          return (
            <Cell
              key={date.get(unit === 'day' ? 'date' : unit)}
              {...optionAccess({ isChosen, isStop: date.isSame(cursor, unit) })}
              aria-label={date.format(SPOKEN[unit])}
              disabled={!isOffered}
              onPress={() => onPick(date)}
              $columns={columns}
              $blanks={index === 0 ? blanks : 0}
              $height={HEIGHTS[unit]}
            >
              <Face $isChosen={isChosen} $isToday={today?.isSame(date, unit) ?? false} $isOffered={isOffered}>
                <TextBase
                  textType={unit === 'month' ? 'footnote' : isOffered ? 'body2' : 'body1'}
                  fontColor={isChosen ? 'TextInverse' : 'TextPrimary'}
                  maxFontScaling={1.3}
                  numberOfLines={1}
                  hasEqualFigures
                >
                  {upperFirst(date.format(pattern ?? PATTERNS[unit]))}
                </TextBase>
              </Face>
            </Cell>
          );
        })}
      </Grid>
    </SheetScrollView>
  );
}

const REST = { flex: 1 };

const Grid = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;

/** A hair less than its share, so that rounding never pushes the last of a row into the next. */
const share = (columns: number): number => Math.floor(10_000 / columns) / 100;

const Cell = styled(Touchable)<{ $columns: number; $blanks: number; $height: number }>`
  width: ${({ $columns }) => share($columns)}%;
  min-width: 0px;
  height: ${({ $height }) => $height}px;
  margin-left: ${({ $columns, $blanks }) => share($columns) * $blanks}%;
  padding: 2px;
`;

const Face = styled.View<{ $isChosen: boolean; $isToday: boolean; $isOffered: boolean }>`
  flex: 1;
  align-items: center;
  justify-content: center;
  border: 1px solid ${({ theme, $isToday, $isChosen }) =>
    $isToday && !$isChosen ? theme.colors.Elements.BoarderForm : 'transparent'};
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme, $isChosen }) => ($isChosen ? theme.colors.CTAs.CTAFilled : 'transparent')};
  opacity: ${({ $isOffered }) => ($isOffered ? 1 : 0.3)};
`;
