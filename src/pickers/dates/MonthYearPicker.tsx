/*
 * Lets a month of a year be picked in a sheet and hands it back as a native Date. The calendar
 * works in its month unit, and both its buttons and a dismissed sheet end in the same answer
 * function. The caller owns `show`, so the sheet stays open until `onClose` leads the caller to
 * clear it.
 */
import type { ByLanguage } from '@/core/copy/languages';
import { inLanguage } from '@/core/copy/languages';
import { asIs } from '@/core/copy/translate';
import type { DateInput } from '@/core/dates/wallClock';
import { wallClock } from '@/core/dates/wallClock';
import { Calendar } from './Calendar';
import type { DateLimits } from './dateRange';
import { PickerSheet } from './PickerSheet';

export const buttonLabels: ByLanguage<Record<'done' | 'cancel', string>> = {
  en: { done: 'Done', cancel: 'Cancel' },
  es: { done: 'Aceptar', cancel: 'Cancelar' },
};

/**
 * `full` has no pattern here, so the calendar picks the long or the short name by the room it has.
 */
const MONTHS = { number: 'MM', short: 'MMM', full: undefined };

interface Answers {
  /** A day of the chosen month, in the phone's own time. */
  onValueChange: (date: Date) => void;
  /** Follows every answer, with a month or without. */
  onClose: () => void;
}

interface MonthYearPickerProps extends Answers, DateLimits {
  date?: DateInput;
  show: boolean;
  locale?: string;
  /** How the months are written. */
  mode?: keyof typeof MONTHS;
  title?: string;
  testID?: string;
}

/**
 * Calls no hook and keeps no state. The month goes out before the close, and a call without a date
 * only closes.
 */
export const useMonthYearPickerController =
  ({ onValueChange, onClose }: Answers) =>
  (date?: Date): void => {
    if (date) onValueChange(date);
    onClose();
  };

/** Picks a month of a year, such as the expiry of a card. */
export function MonthYearPicker(props: MonthYearPickerProps) {
  const { show, locale = 'es', mode = 'number', title = '', minimumDate, maximumDate, testID } = props;
  const answer = useMonthYearPickerController(props);
  const { done, cancel } = inLanguage(locale, buttonLabels);
  // An invalid date is passed on as undefined, and the calendar then starts from today.
  const date = wallClock(props.date);

  // Dayjs and Date both count months from 0, so the month passes unchanged. Noon keeps the day
  // clear of clock changes around midnight.
  return (
    <PickerSheet show={show} onDismiss={() => answer()} testID={testID}>
      <Calendar
        unit="month"
        date={date.isValid() ? date : undefined}
        locale={locale}
        title={title}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        monthPattern={MONTHS[mode]}
        confirmText={asIs(done)}
        cancelText={asIs(cancel)}
        onConfirm={(month) => answer(new Date(month.year(), month.month(), month.date(), 12))}
        onCancel={() => answer()}
      />
    </PickerSheet>
  );
}
