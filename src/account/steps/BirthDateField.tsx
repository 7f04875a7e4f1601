import { inLanguage } from '@/core/copy/languages';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { FlightFormat } from '@/core/dates/bookingLabels';
import { DateInput } from '@/pickers/dates/DateInput';

/** How a date of birth is written: with the month in letters, so that nobody takes it for the day. */
export const birthDateLook = (language: string) => ({
  formatValue: inLanguage(language, FlightFormat),
});

/** A date of birth, held as "DD/MM/YYYY". */
export const BirthDateField = ({ name }: { name: string }) => (
  <DateInput
    {...birthDateLook(useLanguageCode())}
    name={name}
    copyID="ZQR_ACCOUNT_DATE_OF_BIRTH"
    subtractYears={0}
  />
);
