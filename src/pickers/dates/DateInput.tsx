import type { Dayjs } from 'dayjs';
import { useEffect, useState } from 'react';
import { useController } from 'react-hook-form';
import type { StyleProp, ViewStyle } from 'react-native';
import { Keyboard, View } from 'react-native';
import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useMinute } from '@/core/dates/useMinute';
import { wallClock } from '@/core/dates/wallClock';
import { Input } from '@/design-system/components/forms/Input';
import type { InputProps } from '@/design-system/components/forms/inputProps';
import { Calendar } from './Calendar';
import type { DateLimits } from './dateRange';
import type { DateLook } from './dateText';
import { dateText, readDate } from './dateText';
import { MonthYearPicker } from './MonthYearPicker';
import { PickerSheet } from './PickerSheet';

type FieldProps = Pick<
  InputProps,
  | 'name'
  | 'copyID'
  | 'copyIDOptions'
  | 'label'
  | 'placeholderCopyID'
  | 'icon'
  | 'type'
  | 'customError'
  | 'disableCreateCustomValues'
  | 'fsClass'
  | 'colWidth'
  | 'testID'
>;

export interface DateInputProps extends FieldProps, DateLook, DateLimits {
  /** Nobody types into the field, whatever this says; `inputProps.disabled` locks it. */
  editable?: boolean;
  /** `date` is where the picker of an empty field starts. */
  inputProps?: { date?: DateLimits['minimumDate']; disabled?: boolean };
  /** The pattern of the form's value: "DD/MM/YYYY", or "MM-YYYY" for a month. */
  format?: string;
  /** The value is an ISO text instead: noon in UTC, which is the picked day wherever the airline flies. */
  returnISO?: boolean;
  /** The last day on offer lies so many years before today. */
  subtractYears?: number;
  /** Of the picker; the field's label unless given. */
  title?: Copy;
  /** With it a picked day waits for this button. */
  confirmText?: Copy;
  cancelText?: Copy;
  /** Takes the place of writing the value into the form. */
  handleOnChange?: (name: string, onChange: (value: string) => void, value: string) => void;
  /** Leaving the field reports its value once more. */
  handleOnBlur?: boolean;
  /** Closing the picker without a date counts as having been in the field. */
  enableValidationAfterTouch?: boolean;
  isIconWarning?: boolean;
  inputStyle?: StyleProp<ViewStyle>;
  customWidth?: ViewStyle['width'];
}

function useDateInputController(props: DateInputProps) {
  const { name, monthYear, returnISO, subtractYears, handleOnChange, inputProps } = props;
  const { field } = useController({ name });
  const language = useLanguageCode();
  const translateNow = useTranslate();
  const now = useMinute();
  const [isShown, setIsShown] = useState(false);
  const format = props.format ?? (monthYear ? 'MM-YYYY' : 'DD/MM/YYYY');
  const value = String(field.value ?? '');
  const date = value ? readDate(value, format) : wallClock(inputProps?.date);
  const title = props.title ?? props.copyID ?? props.placeholderCopyID;

  // The keyboard closes only now: at the press the field would lose the focus before it knows of its picker, and
  // complain of being empty.
  useEffect(() => {
    if (isShown) Keyboard.dismiss();
  }, [isShown]);

  const report = (text: string): void => {
    if (handleOnChange) handleOnChange(name, field.onChange, text);
    else field.onChange(text);
  };

  return {
    isShown,
    date: date.isValid() ? date : undefined,
    picker: {
      locale: language,
      title: title ? translateNow(title, props.copyIDOptions) : (props.label ?? ''),
      minimumDate: props.minimumDate,
      maximumDate:
        subtractYears === undefined
          ? props.maximumDate
          : wallClock(now).subtract(subtractYears, 'year').format('YYYY-MM-DD'),
    },
    shownText: (stored: string): string => dateText(stored, language, { ...props, format }),
    open: (): void => setIsShown(true),
    confirm: (day: Dayjs): void => {
      setIsShown(false);
      report(returnISO ? day.startOf('day').hour(12).toISOString() : day.format(format));
      field.onBlur();
    },
    cancel: (): void => {
      setIsShown(false);
      if (props.enableValidationAfterTouch) field.onBlur();
    },
    leave: (): void => {
      if (props.handleOnBlur) report(value);
    },
  };
}

/** The date field of a form: a press, Enter or the space bar opens its picker. */
export function DateInput(props: DateInputProps) {
  const { isShown, date, picker, shownText, open, confirm, cancel, leave } = useDateInputController(props);
  const isLocked = props.inputProps?.disabled ?? false;

  return (
    <View style={[{ width: props.customWidth ?? '100%' }, props.inputStyle]}>
      <Input
        name={props.name}
        copyID={props.copyID}
        copyIDOptions={props.copyIDOptions}
        label={props.label}
        placeholderCopyID={props.placeholderCopyID}
        icon={props.icon ?? 'calendar'}
        type={props.type}
        customError={props.customError}
        fsClass={props.fsClass}
        testID={props.testID}
        editable={false}
        handleOnBlur={false}
        hideCircledAlertIcon={!props.isIconWarning}
        isInactive={isLocked}
        isPicking={isShown}
        transformData={shownText}
        onPressIn={isLocked ? undefined : open}
        onFieldBlur={leave}
      />
      {props.monthYear ? (
        <MonthYearPicker
          {...picker}
          show={isShown}
          date={date?.format('YYYY-MM-DD')}
          mode="full"
          onValueChange={(month) => confirm(wallClock(month))}
          onClose={cancel}
        />
      ) : (
        <PickerSheet show={isShown} onDismiss={cancel}>
          <Calendar
            {...picker}
            unit="day"
            date={date}
            confirmText={props.confirmText}
            cancelText={props.cancelText}
            onConfirm={confirm}
            onCancel={cancel}
          />
        </PickerSheet>
      )}
    </View>
  );
}
