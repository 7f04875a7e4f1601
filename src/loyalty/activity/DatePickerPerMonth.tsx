/*
 * Lets a member pick a first and a last month from a scrolling list of years, and hands the period
 * over only on confirmation. The picker edits its own copy of the period: each press is checked by
 * the month rules first, and either changes the copy or raises a toast with the refusal. Months
 * travel as year-month strings, and an empty majorRange means that the end is still to be chosen.
 * The list opens at the year in which the period starts, which works by arithmetic and so depends
 * on each year having the same fixed height.
 */
import type { RefObject } from 'react';
import { useEffect, useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { useMinute } from '@/core/dates/useMinute';
import { dateLabel } from '@/core/dates/wallClock';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { FlowFooter } from '@/design-system/components/flow/FlowScreen';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { enterList, listAccess, optionAccess } from '@/design-system/components/selection/listAccess';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import { SheetScrollView } from '@/design-system/components/sheets/SheetScrollView';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { useDigitalCardViewModel } from '@/member/card/useDigitalCardViewModel';
import type { MonthProblem, MonthRange } from './months';
import { currentMonth, monthOf, monthProblemOf, withMonth, YEARS_KEPT } from './months';
import { monthLabel } from './periodLabel';

interface DatePickerProps {
  /**
   * The period in force. It seeds the picker's copy and is left alone while months are pressed.
   */
  period: MonthRange;
  /**
   * Called on confirmation only, so a sheet that is dismissed changes nothing.
   */
  setPeriod: (period: MonthRange) => void;
  /** Told why a month that was pressed cannot be chosen. */
  showToastError: (refusal: MonthProblem) => void;
}

/** Chooses a period of whole months. */
export const DatePickerPerMonth = ({
  ref,
  ...props
}: DatePickerProps & { ref: RefObject<SheetModalControls | null> }) => (
  <CustomBottomSheetModal ref={ref} snapPoints={['85%']}>
    <Picker {...props} close={() => ref.current?.dismiss()} />
  </CustomBottomSheetModal>
);

/**
 * Holds the draft period and works out which years can be shown.
 */
function useDatePickerController({ close, period, setPeriod }: DatePickerProps & { close: () => void }) {
  const now = useMinute();
  const { memberSince } = useDigitalCardViewModel();
  // The sheet builds its content anew each time it opens: with the period on show.
  const [range, setRange] = useState(period);
  const thisYear = Number(currentMonth(now).slice(0, 4));
  // The later of two years wins: the oldest one kept, or the one in which the membership began. If
  // YEARS_KEPT were 5 and this year 2025, a member since 2022 would start at 2022 and one since
  // 2010 at 2020. A memberSince that is no number counts as 0 and so sets no limit. The outer
  // minimum keeps the list from being empty if memberSince lies ahead of this year.
  const firstYear = Math.min(thisYear, Math.max(thisYear - YEARS_KEPT, Number(memberSince) || 0));
  return {
    confirm: (): void => {
      setPeriod(range);
      close();
    },
    isComplete: range.majorRange !== '',
    memberSince,
    now,
    range,
    rangeYears: Array.from({ length: thisYear - firstYear + 1 }, (_none, index) => firstYear + index),
    // Whether a press sets the start or the end is left to withMonth; the caller must have ruled
    // out a refused month before.
    setMonth: (month: string) => setRange(withMonth(range, month)),
  };
}

function Picker(props: DatePickerProps & { close: () => void }) {
  const controller = useDatePickerController(props);
  const { memberSince, now, range, rangeYears, setMonth } = controller;
  // A period that starts in 2024-03 gives the position of 2024 in the list, or -1 if that year is
  // not listed. With -1 no year receives the ref for the keyboard, and the list stays at its top.
  const {
    index: startIndex,
    months: startMonths,
    scroller,
  } = useStart(rangeYears.indexOf(Number(range.minorRange.slice(0, 4))));
  // Months that look disabled still arrive here, because their press is what explains the refusal.
  const press = (month: string): void => {
    const refusal = monthProblemOf(now, month, range);
    if (refusal) props.showToastError(refusal);
    else setMonth(month);
  };
  // Each year has one stop for Tab: the start of the period if it lies in that year, else the end,
  // else January. For 2024-03 to 2025-02 that is March in 2024, February in 2025 and January in
  // 2023. The footer button waits for both ends, so half a period cannot be confirmed.
  return (
    <>
      <Head>
        <TextBase copyID="ZQR_MY_ACTIVITY_PERIOD" textType="title4" align="center" role="heading" />
        <MonthRangeContainer>
          <End copyID="ZQR_MY_ACTIVITY_FROM" month={range.minorRange} />
          <End copyID="ZQR_MY_ACTIVITY_TO" month={range.majorRange} />
        </MonthRangeContainer>
      </Head>
      <SheetScrollView ref={scroller} contentContainerStyle={{ paddingHorizontal: HORIZONTAL_PADDING }}>
        {rangeYears.map((year, index) => (
          <Year key={year}>
            <YearTitle>
              <TextBase textType="title4" maxFontScaling={LARGEST_SCALE} role="heading">
                {year}
              </TextBase>
              {index === 0 && memberSince !== '' && (
                <Note>
                  <CustomIcon name="SystemControlsSchedule16" />
                  <TextBase
                    copyID="ZQR_MY_ACTIVITY_YOUR_ACCOUNT_CREATED"
                    copyIDOptions={{ year: memberSince }}
                    fontColor="TextSeconday"
                    maxFontScaling={LARGEST_SCALE}
                  />
                </Note>
              )}
            </YearTitle>
            <MonthsContainer
              ref={index === startIndex ? startMonths : undefined}
              aria-label={String(year)}
              {...listAccess}
            >
              {monthsOf(year).map((month, _place, months) => (
                <Month
                  key={month}
                  month={month}
                  range={range}
                  isDisabled={monthProblemOf(now, month, range) !== undefined}
                  isStop={month === ([range.minorRange, range.majorRange].find(isAmong(months)) ?? months[0])}
                  onPress={() => press(month)}
                />
              ))}
            </MonthsContainer>
          </Year>
        ))}
      </SheetScrollView>
      <FlowFooter>
        <AppButton
          copyID="ZQR_MY_ACTIVITY_SHOW"
          isDisabled={!controller.isComplete}
          onPress={controller.confirm}
        />
      </FlowFooter>
    </>
  );
}

/**
 * Months are counted through from year 0, with January as 0: 2024 covers the counts 24288 to
 * 24299.
 */
const monthsOf = (year: number): string[] =>
  Array.from({ length: 12 }, (_none, number) => monthOf(12 * year + number));

/**
 * Takes the months first, so that the result can be handed straight to find.
 */
const isAmong = (months: string[]) => (month: string) => months.includes(month);

/** Begins with the year in which the period starts, by sight and by keyboard. */
function useStart(startYear: number) {
  // The argument is a position in the list of years and not a calendar year.
  const scroller = useRef<ScrollView>(null);
  const months = useRef<View>(null);
  // Keeps the position from the first render. Pressing a month can move the start of the period to
  // another year, and the list must not jump or take the focus again when it does.
  const [index] = useState(startYear);
  useEffect(() => {
    // The opening sheet takes the focus first, so the year gets it afterwards.
    const timer = setTimeout(() => {
      // Focus goes first and the scroll last, so that the computed position is the one that
      // stands.
      enterList(months.current);
      // Position 2 gives 2 * 248 = 496, the top of the third year; -1 is raised to 0.
      scroller.current?.scrollTo({ y: YEAR_HEIGHT * Math.max(index, 0), animated: false });
    });
    // A sheet that closes at once must not have its focus and scroll run afterwards.
    return () => clearTimeout(timer);
  }, [index]);
  return { index, months, scroller };
}

/**
 * One end of the period in the head; an end that is not chosen yet shows a dash, so the box keeps
 * its line.
 */
const End = ({ copyID, month }: { copyID: 'ZQR_MY_ACTIVITY_FROM' | 'ZQR_MY_ACTIVITY_TO'; month: string }) => (
  <TextContainer>
    <TextBase copyID={copyID} textType="caption1" fontColor="TextSeconday" maxFontScaling={LARGEST_SCALE} />
    <TextBase textType="body2" maxFontScaling={LARGEST_SCALE} numberOfLines={1}>
      {monthLabel(month) || '–'}
    </TextBase>
  </TextContainer>
);

interface MonthProps {
  month: string;
  range: MonthRange;
  /** The month can be pressed all the same, to hear why it cannot be chosen. */
  isDisabled: boolean;
  /** Where Tab enters the year. */
  isStop: boolean;
  onPress: () => void;
}

/**
 * Looks are decided in order: being an end of the period comes before being disabled or lying in
 * between, so an end keeps its filled ground in either case.
 */
function Month({ isDisabled, isStop, month, onPress, range }: MonthProps) {
  const { CTAs, Elements, Text } = useTheme().colors;
  const isSelected = month === range.minorRange || month === range.majorRange;
  // Plain string comparison is enough because year and two-digit month sort by time: '2024-09'
  // comes before '2024-10'. The ends are excluded, and without an end nothing lies in between.
  const isInRange = range.majorRange !== '' && month > range.minorRange && month < range.majorRange;
  const ground = isInRange ? Elements.DivideInPage : undefined;
  const ink = isDisabled ? Text.TextSeconday : Text.TextPrimary;
  // The label names month and year in full, since the short month on show would sound the same in
  // each year. The '-01' completes the month to a date that can be formatted.
  return (
    <MonthContainer
      aria-label={dateLabel(`${month}-01`, 'MMMM YYYY')}
      {...optionAccess({ isChosen: isSelected, isStop })}
      onPress={onPress}
      style={{ backgroundColor: isSelected ? CTAs.CTAFilled : ground }}
    >
      <TextBase
        textType={isSelected ? 'body2' : 'body3'}
        align="center"
        maxFontScaling={LARGEST_SCALE}
        style={{ color: isSelected ? Text.TextInverse : ink }}
      >
        {dateLabel(`${month}-01`, 'MMM')}
      </TextBase>
    </MonthContainer>
  );
}

/**
 * Caps how far the system's text size enlarges these texts, which sit in boxes of fixed height and
 * could otherwise outgrow them.
 */
const LARGEST_SCALE = 1.4;

/** Height of a year with its months, by which a year is found without measuring. */
const YEAR_HEIGHT = 248;

const Head = styled.View`
  gap: 16px;
  padding: 8px ${HORIZONTAL_PADDING}px 16px;
`;

const MonthRangeContainer = styled.View`
  flex-direction: row;
  gap: 8px;
`;

const TextContainer = styled.View`
  flex: 1;
  padding: 8px 12px;
  ${cardGround}
`;

/**
 * Must keep exactly this height, as the opening scroll multiplies it. The content takes 64 for the
 * title and 160 for three rows of 48 with two gaps of 8, together 224, which leaves 24 of the 248
 * as space below.
 */
const Year = styled.View`
  height: ${YEAR_HEIGHT}px;
`;

const YearTitle = styled.View`
  justify-content: center;
  height: 64px;
`;

const Note = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

/**
 * At 22% width four months fit in a row and a fifth does not, so twelve make three rows; the
 * remaining 12% is spread between the four.
 */
const MonthsContainer = styled.View`
  flex-flow: row wrap;
  justify-content: space-between;
  row-gap: 8px;
`;

const MonthContainer = styled(Touchable)`
  align-items: center;
  justify-content: center;
  width: 22%;
  height: 48px;
  border-radius: ${CORNER_RADIUS}px;
`;
