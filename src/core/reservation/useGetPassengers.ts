import { useTranslate } from '../copy/translate';
import { useAppSelector } from '../store/hooks';

/** How many people the booking search is for, in words. */
export function useGetPassengers(): string {
  const { adults, childs, infants } = useAppSelector(({ bookingForm }) => bookingForm.passengers);
  const translateNow = useTranslate();
  const total = adults + childs + infants;
  return total === 1 && adults === 1
    ? translateNow('BKN_SEARCHFLIGHTS_PAX_PASSENGERCOUNTER')
    : `${total} ${translateNow('BKN_SEARCHFLIGHTS_PAX_PASSENGERS')}`;
}
