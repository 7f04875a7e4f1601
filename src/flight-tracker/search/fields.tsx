/*
 * Holds the two inputs that both search forms share. They find their form through
 * react-hook-form's context, so they must be rendered inside a `FormProvider` whose form has these
 * field names. The airline is chosen in a modal that hands back a code, and the day in a date
 * input whose limits move with the clock.
 */
import { useEffect } from 'react';
import { useFormContext } from 'react-hook-form';
import { inLanguage } from '@/core/copy/languages';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { FlightFormat } from '@/core/dates/bookingLabels';
import { useMinute } from '@/core/dates/useMinute';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { Input } from '@/design-system/components/forms/Input';
import { carrierName } from '@/pickers/carriers/operatingCarriersList';
import { useOperatingCarrierViewModel } from '@/pickers/carriers/useOperatingCarrierViewModel';
import { DateInput } from '@/pickers/dates/DateInput';
import { maximumDate, minimumDate, today } from '../model/searchableDays';

/** The field `airlineCode` of both forms. */
export function CarrierField() {
  const navigation = useNavigation();
  const { setValue } = useFormContext();
  const { operatingCarriersList } = useOperatingCarrierViewModel();
  return (
    <Input
      name="airlineCode"
      copyID="CKI_FLIGHTSTATUS_AIRLINE"
      placeholderCopyID="CKI_FLIGHTSTATUS_ANY_AIRLINE"
      icon="dropdown"
      editable={false}
      handleOnBlur={false}
      transformData={(code) => carrierName(operatingCarriersList, code)}
      onPressIn={() =>
        navigation.navigate('FullModal', {
          type: ModalCatalog.OPERATING_CARRIER_OPTIONS,
          isFlightTracker: true,
          // Only the code is stored; the name that the field shows is looked up from it by
          // `transformData`.
          onCarrierPress: (code) => setValue('airlineCode', code),
        })
      }
    />
  );
}

/** The field `departureDate` of both forms. */
export function DayField() {
  const now = useMinute();
  const language = useLanguageCode();
  const { getValues, setValue } = useFormContext();
  const [first, day] = [minimumDate(now), today(now)];
  // A form that has stood open for days moves on to today.
  useEffect(() => {
    // Days written as "YYYY-MM-DD" sort as text in calendar order, so `<` is enough: "2030-01-31"
    // comes before "2030-02-01". A day that is still allowed stays as it was chosen; one before
    // the first allowed day becomes today, not that first day.
    if (getValues('departureDate') < first) setValue('departureDate', day);
  }, [day, first, getValues, setValue]);
  return (
    <DateInput
      name="departureDate"
      copyID="CKI_FLIGHTSTATUS_FLIGHT_DATE"
      format="YYYY-MM-DD"
      formatValue={inLanguage(language, FlightFormat)}
      minimumDate={first}
      maximumDate={maximumDate(now)}
    />
  );
}
