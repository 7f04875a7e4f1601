import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { wallClock } from '@/core/dates/wallClock';
import { upperFirst } from '@/core/text/text';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { useBreakpoint, useIsNarrow } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import type { Unit } from './Cells';
import { Cells } from './Cells';
import type { DateLimits } from './dateRange';
import { rangeOf, touches, within } from './dateRange';

/** Title, month, six weeks and the buttons; of the years half a row more, which shows that they scroll. */
export const CALENDAR_HEIGHT = 524;

interface CalendarProps extends DateLimits {
  /** What is picked. */
  unit: 'day' | 'month';
  date?: Dayjs;
  locale: string;
  title: string;
  monthPattern?: string;
  /** With it a choice waits for this button; without it the press on a day is the answer. */
  confirmText?: Copy;
  cancelText?: Copy;
  onConfirm: (date: Dayjs) => void;
  onCancel: () => void;
}

const WEEK = [0, 1, 2, 3, 4, 5, 6];

/** The content of a picker's sheet. Where years lie between the limits, it asks for year, month and day in turn. */
export function Calendar(props: CalendarProps) {
  const { unit, locale, title, monthPattern, confirmText, cancelText, onConfirm, onCancel } = props;
  const translateNow = useTranslate();
  const isNarrow = useIsNarrow();
  const hasRoom = useBreakpoint() === 'default' && !isNarrow;
  const now = useMinute();
  const today = wallClock(now);
  const range = rangeOf(now, props);
  const isWide = range.last.diff(range.first, 'year') > 1;
  const [chosen, setChosen] = useState(
    props.date && touches(range, props.date, unit) ? props.date : undefined,
  );
  const [place, setPlace] = useState(props.date ?? today);
  const [view, setView] = useState<Unit>(isWide && !props.date ? 'year' : unit);
  const cursor = within(range, place).locale(locale);
  const monthName = hasRoom ? 'MMMM' : 'MMM';

  const pick = (date: Dayjs) => {
    setPlace(date);
    if (view !== unit) setView(view === 'year' ? 'month' : 'day');
    else if (confirmText) setChosen(within(range, date));
    else onConfirm(within(range, date));
  };

  const jump = (to: Unit, pattern: string, name: Copy, shown = pattern) => (
    <Jump
      aria-label={translateNow(name, { shown: cursor.format(pattern) })}
      aria-expanded={view === to}
      onPress={() => setView(view === to ? unit : to)}
    >
      <TextBase textType="body2">{upperFirst(cursor.format(shown))}</TextBase>
      <CustomIcon name={view === to ? 'SystemControlsChevronup16' : 'SystemControlsChevrondown16'} />
    </Jump>
  );

  const step = (months: 1 | -1) => {
    const to = cursor.add(months, 'month');
    const isOff = !touches(range, to, 'month');
    return (
      <Step
        aria-label={translateNow(months > 0 ? 'GENERAL_DATE_NEXT_MONTH' : 'GENERAL_DATE_PREVIOUS_MONTH')}
        disabled={isOff}
        onPress={() => setPlace(to)}
        $isOff={isOff}
      >
        <CustomIcon name={months > 0 ? 'SystemControlsChevronright16' : 'SystemControlsChevronleft16'} />
      </Step>
    );
  };

  return (
    <Content>
      {title !== '' && (
        <TextBase
          copyID={asIs(title)}
          textType="title4"
          role="heading"
          numberOfLines={1}
          maxFontScaling={1.4}
        />
      )}
      <Bar>
        {unit === 'day' && jump('month', 'MMMM', 'GENERAL_DATE_CHOOSE_MONTH', monthName)}
        {jump('year', 'YYYY', 'GENERAL_DATE_CHOOSE_YEAR')}
        {view === 'day' && (
          <Steps>
            {step(-1)}
            {step(1)}
          </Steps>
        )}
      </Bar>
      {view === 'day' && (
        <Week aria-hidden>
          {WEEK.map((day) => (
            <Weekday key={day} textType="caption1" fontColor="TextSeconday" align="center">
              {upperFirst(cursor.day(day).format('dd'))}
            </Weekday>
          ))}
        </Week>
      )}
      <Cells
        key={view}
        unit={view}
        cursor={cursor}
        range={range}
        chosen={chosen}
        today={today}
        label={title || cursor.format('YYYY')}
        pattern={view === 'month' ? (monthPattern ?? monthName) : undefined}
        onPick={pick}
      />
      <Buttons>
        <Half>
          <AppButton appearance="text" copyID={cancelText ?? 'GENERAL_CANCEL'} onPress={onCancel} />
        </Half>
        {confirmText && (
          <Half>
            <AppButton
              copyID={confirmText}
              isDisabled={!chosen}
              onPress={() => chosen && onConfirm(chosen)}
            />
          </Half>
        )}
      </Buttons>
    </Content>
  );
}

const Content = styled.View`
  flex: 1;
  gap: 8px;
  padding: 8px ${HORIZONTAL_PADDING}px 16px;
`;

const Bar = styled.View`
  flex-direction: row;
  gap: 8px;
`;

const Jump = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  padding: 0px 12px;
  ${cardGround}
`;

const Steps = styled.View`
  flex-direction: row;
  margin-left: auto;
`;

const Step = styled(Touchable)<{ $isOff: boolean }>`
  align-items: center;
  justify-content: center;
  opacity: ${({ $isOff }) => ($isOff ? 0.3 : 1)};
`;

const Week = styled.View`
  flex-direction: row;
  margin-top: 4px;
`;

const Weekday = styled(TextBase)`
  flex: 1;
`;

const Buttons = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

const Half = styled.View`
  flex: 1;
`;
