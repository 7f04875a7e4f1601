import { DateInput } from '@/pickers/dates/DateInput';

/** A date of birth, held as "DD/MM/YYYY". */
export const BirthDateField = ({ name }: { name: string }) => (
  <DateInput name={name} copyID="ZQR_ACCOUNT_DATE_OF_BIRTH" subtractYears={0} />
);
