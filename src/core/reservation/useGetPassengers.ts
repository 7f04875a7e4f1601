/*
 * Words the size of the searched party: the hook supplies the stored counts and the translator,
 * and a plain function adds and phrases them.
 */
import { useTranslate } from '../copy/translate';
import { useAppSelector } from '../store/hooks';

type Counts = Record<'adults' | 'childs' | 'infants', number>;

/** "1 passenger", "3 passengers" */
export function passengersInWords(
  { adults, childs, infants }: Counts,
  translateNow: ReturnType<typeof useTranslate>,
): string {
  const total = adults + childs + infants;
  // The singular text carries its own number, while the plural one gets the total put before it.
  return total === 1 && adults === 1
    ? translateNow('BKN_SEARCHFLIGHTS_PAX_PASSENGERCOUNTER')
    : `${total} ${translateNow('BKN_SEARCHFLIGHTS_PAX_PASSENGERS')}`;
}

/** How many people the booking search is for, in words. */
export const useGetPassengers = (): string =>
  passengersInWords(
    useAppSelector(({ bookingForm }) => bookingForm.passengers),
    useTranslate(),
  );
