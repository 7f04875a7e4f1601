import { DateInput } from '@/pickers/dates/DateInput';

/** With the month in letters nobody takes it for the day. */
export const BIRTH_DATE_LOOK = { formatValue: 'D MMM YYYY' };

/** A date of birth, held as "DD/MM/YYYY". */
export const BirthDateField = ({ name }: { name: string }) => (
  <DateInput {...BIRTH_DATE_LOOK} name={name} copyID="ZQR_ACCOUNT_DATE_OF_BIRTH" subtractYears={0} />
);
