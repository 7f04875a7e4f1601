/*
 * Draws a scrolling list of months in which days can be tapped, below a fixed row of weekday
 * letters. The chosen dates come from the caller: Calendar narrows them to what each month needs
 * to know, Month turns them into colours and flags per day, and a press on a Day goes straight
 * back to the caller. Days are YYYY-MM-DD text throughout, so comparing strings compares dates.
 * Heights are calculated and not measured, which ties the arithmetic at the top to the styles at
 * the bottom.
 */
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import type { PatternTable } from '@/core/dates/wallClock';
import { dateLabel, localLabel } from '@/core/dates/wallClock';
import { capitalize } from '@/core/text/text';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { listAccess, optionAccess, partAccess } from '@/design-system/components/selection/listAccess';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTextScale } from '@/design-system/components/text/useTextScale';
import { CORNER_RADIUS, TOUCH_SIZE } from '@/design-system/theme/looks';
import { textStyles } from '@/design-system/theme/typography';
import type { MonthItem, SelectedDates } from './days';

const CALENDAR_FONT_SCALING = 1.5;
const FONT_SIZE = textStyles.medium.body2.fontSize;
const TITLE_HEIGHT = 60;
/**
 * The 4 on top of the touch size becomes the bottom margin of a day, so rows keep apart without
 * shrinking the area to press.
 */
const ROW_HEIGHT = TOUCH_SIZE + 4;
/** A hair less than a seventh, so that rounding never pushes a Saturday into the next row. */
const COLUMN = 14.28;

/** How a screen reader names a day, whose number takes the place of the sign. */
const SPOKEN: PatternTable = { en: 'MMMM [#], YYYY', es: '[#] [de] MMMM [de] YYYY' };
/**
 * 1 January 2023 was a Sunday, so these seven days give the letters from Sunday to Saturday. The
 * blanks of a month have to be counted from Sunday as well.
 */
const A_WEEK = ['01', '02', '03', '04', '05', '06', '07'].map((day) => `2023-01-${day}`);

interface CalendarProps {
  months: readonly MonthItem[];
  /**
   * Both limits are inclusive: the days minDate and maxDate can themselves be pressed.
   */
  minDate: string;
  maxDate: string;
  /**
   * An empty string stands for a date that is not chosen.
   */
  selectedDates: SelectedDates;
  /** The month of this day is in sight at first. */
  initialDate: string;
  onDateSelected: (day: string) => void;
}

/**
 * Must equal what Month really draws, since the list computes its scroll offsets from it. With 5
 * blanks and 31 days, 36 cells need 6 rows, so the height is 60 plus 6 times ROW_HEIGHT.
 */
const heightOf = ({ blanks, days }: MonthItem): number =>
  TITLE_HEIGHT + Math.ceil((blanks + days) / 7) * ROW_HEIGHT;

/** A day as seen from a month, so that only the months that a change touches are drawn anew. */
const within = ({ key }: MonthItem, day: string): string => {
  // A day outside the month becomes a day 00 or 99 that sorts before or after all its real days.
  // For 2026-12, a start of 2026-11-20 turns into 2026-12-00 and an end of 2027-01-03 into
  // 2026-12-99, so every day of December still lies in between. An empty date stays empty.
  if (!day || day.startsWith(key)) return day;
  return `${key}-${day < key ? '00' : '99'}`;
};

/** Month under month; the caller keeps what is chosen. */
export function Calendar({
  initialDate,
  maxDate,
  minDate,
  months,
  onDateSelected,
  selectedDates: { endDate, startDate },
}: CalendarProps) {
  const translateNow = useTranslate();
  const heights = months.map(heightOf);
  // If no month holds the initial date, findIndex gives -1, and the list starts at the first
  // month.
  const first = Math.max(
    months.findIndex(({ key }) => initialDate.startsWith(key)),
    0,
  );
  // Tab enters the calendar once, in a month that is drawn from the start.
  const stop = startDate || (initialDate > minDate ? initialDate : minDate);
  return (
    <>
      <Weekdays />
      <FlatList
        {...listAccess}
        aria-label={translateNow('BKN_SEARCHFLIGHTS_DATES_DATES')}
        testID="bknHome_pnl_calendarWrapper"
        data={months}
        keyExtractor={({ key }) => key}
        getItemLayout={(_months, index) => ({
          index,
          length: heights[index] ?? 0,
          offset: heights.slice(0, index).reduce((sum, height) => sum + height, 0),
        })}
        initialScrollIndex={first}
        // The second month follows a frame later, while the modal is still sliding in.
        initialNumToRender={1}
        maxToRenderPerBatch={1}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <Month
            {...{ item, maxDate, minDate, onDateSelected }}
            startDate={within(item, startDate)}
            endDate={within(item, endDate)}
            stop={within(item, stop)}
          />
        )}
      />
    </>
  );
}

/**
 * Stands outside the list, so the letters stay while the months scroll. It shares the list's
 * horizontal padding, which keeps the letters above their columns.
 */
function Weekdays() {
  const { DivideInPage } = useTheme().colors.Elements;
  return (
    <View aria-hidden style={[styles.weekdays, { borderBottomColor: DivideInPage }]}>
      {A_WEEK.map((day) => (
        <TextBase
          key={day}
          textType="footnote"
          fontColor="TextSeconday"
          align="center"
          maxFontScaling={CALENDAR_FONT_SCALING}
          style={styles.weekday}
        >
          {dateLabel(day, 'dd').charAt(0).toUpperCase()}
        </TextBase>
      ))}
    </View>
  );
}

/**
 * The dates and the stop have been through within, so they may be a day 00 or 99 that matches no
 * cell.
 */
interface MonthProps extends SelectedDates, Pick<CalendarProps, 'maxDate' | 'minDate' | 'onDateSelected'> {
  item: MonthItem;
  /** The one day that Tab leads to. */
  stop: string;
}

function Month({ endDate, item, maxDate, minDate, onDateSelected, startDate, stop }: MonthProps) {
  const { Elements, Text: ink } = useTheme().colors;
  // At a scale of 1 this equals FONT_SIZE, and Day leaves the scaling to the platform. At another
  // scale the number is already enlarged or reduced, and Day turns the platform's scaling off so
  // that it is not applied twice.
  const fontSize = FONT_SIZE * useTextScale(CALENDAR_FONT_SCALING);
  const firstDay = `${item.key}-01`;
  const title = capitalize(dateLabel(firstDay, 'MMMM YYYY'));
  const access = partAccess(title);
  // Formatted once per month with a # in place of the number, which each day then fills in:
  // "December #, 2026" becomes "December 7, 2026".
  const spoken = localLabel(firstDay, SPOKEN);
  const days = Array.from(
    { length: item.days },
    (_none, index) => `${item.key}-${String(index + 1).padStart(2, '0')}`,
  );

  return (
    <View {...access.group}>
      <View style={styles.title}>
        <TextBase {...access.title} textType="title4" maxFontScaling={CALENDAR_FONT_SCALING}>
          {title}
        </TextBase>
      </View>
      <View style={styles.days}>
        {days.map((day, index) => {
          const isEnd = day === startDate || day === endDate;
          // Both ends are left out: from the 3rd to the 7th, the 4th, 5th and 6th are shaded.
          // Without an end date nothing is, because no day sorts before an empty string.
          const inRange = day > startDate && day < endDate ? Elements.ToastSnackbars : undefined;
          return (
            <Day
              key={day}
              day={day}
              label={spoken.replace('#', String(index + 1))}
              blanks={index === 0 ? item.blanks : 0}
              color={isEnd ? ink.TextInverse : ink.TextPrimary}
              fontSize={fontSize}
              ground={isEnd ? Elements.UIRoseAX : inRange}
              isChosen={isEnd}
              isEnabled={day >= minDate && day <= maxDate}
              isStop={day === stop}
              onDateSelected={onDateSelected}
            />
          );
        })}
      </View>
    </View>
  );
}

interface DayProps extends Pick<CalendarProps, 'onDateSelected'> {
  day: string;
  label: string;
  /**
   * Empty cells before the day, made by a left margin and not by elements. Only the first of a
   * month can have them: 3 blanks give 42.84%, and wrapping puts the other days in their columns.
   */
  blanks: number;
  color: string;
  fontSize: number;
  ground?: string;
  isChosen: boolean;
  isEnabled: boolean;
  isStop: boolean;
}

/** Of plain parts: a month of them stands between the press and the calendar. */
function Day(props: DayProps) {
  const { blanks, color, day, fontSize, ground, isChosen, isEnabled, isStop, label, onDateSelected } = props;
  return (
    <Pressable
      {...optionAccess({ isChosen, isStop })}
      aria-label={label}
      disabled={!isEnabled}
      onPress={() => onDateSelected(day)}
      style={[
        styles.day,
        isChosen && styles.end,
        !isEnabled && styles.disabled,
        blanks > 0 && { marginLeft: `${blanks * COLUMN}%` },
        ground !== undefined && { backgroundColor: ground },
      ]}
    >
      <Text
        allowFontScaling={fontSize === FONT_SIZE}
        maxFontSizeMultiplier={CALENDAR_FONT_SCALING}
        style={[styles.number, { color, fontSize }]}
      >
        {Number(day.slice(8))}
      </Text>
    </Pressable>
  );
}

/**
 * The title height, and the day height with its margin, have to add up to what heightOf
 * calculates. The list has no top padding because the offsets begin at 0; one added here would
 * have to be added there too.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: HORIZONTAL_PADDING, paddingBottom: 24 },
  weekdays: {
    flexDirection: 'row',
    paddingHorizontal: HORIZONTAL_PADDING,
    paddingBottom: 8,
    borderBottomWidth: 1,
  },
  weekday: { flex: 1 },
  title: { height: TITLE_HEIGHT, justifyContent: 'flex-end', paddingBottom: 12 },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  day: {
    width: `${COLUMN}%`,
    height: TOUCH_SIZE,
    marginBottom: ROW_HEIGHT - TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  end: { borderRadius: CORNER_RADIUS },
  disabled: { opacity: 0.4 },
  number: { fontFamily: textStyles.medium.body2.fontFamily, fontVariant: ['tabular-nums'] },
});
