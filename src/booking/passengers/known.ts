import { getStore, readState } from '@/core/store/access';
import type { SavedPassenger } from '../model/cartAnswer';
import type { KnownPassenger } from '../store/knownPassengersSlice';
import { setKnownPassengers } from '../store/knownPassengersSlice';
import type { Names } from './passengerDraft';
import { enteredName, hasSameNames } from './passengerDraft';
import { passengerInfoNotDummyData } from './passengerEntries';
import { datesOf } from './tripDates';

/**
 * Keeps what was entered of these passengers, for as long as the booking lives: another search, a session that has
 * ended or names in another order cost nobody the birth date or passport. `isTold` is false for what is the profile's.
 */
export function rememberPassengers(records: readonly SavedPassenger[], isTold = true): void {
  const { bookingForm, knownPassengers } = readState();
  const { departureDate } = datesOf(bookingForm);
  const isNews = ({ passengerDetails: names }: SavedPassenger): boolean =>
    enteredName(names.firstName) !== '' &&
    (isTold ||
      !knownPassengers.passengers.some((held) => held.isTold && hasSameNames(held.passengerDetails, names)));
  const news = records.filter(isNews).map(
    (record): KnownPassenger => ({
      ...record,
      isTold,
      passengerInfo: passengerInfoNotDummyData(record.passengerInfo, departureDate),
    }),
  );
  const others = knownPassengers.passengers.filter(
    (held) => !news.some(({ passengerDetails }) => hasSameNames(held.passengerDetails, passengerDetails)),
  );
  getStore().dispatch(setKnownPassengers([...others, ...news]));
}

/** What is known of each, in the same order. Namesakes are told apart by theirs. */
export function recallPassengers(
  people: readonly { names: Names; isInProfile: boolean }[],
): (KnownPassenger | undefined)[] {
  const { passengers } = readState().knownPassengers;
  return people.map(({ isInProfile, names }, at) => {
    const namesakesBefore = people.slice(0, at).filter((other) => hasSameNames(other.names, names)).length;
    const known = passengers.filter(({ passengerDetails }) => hasSameNames(passengerDetails, names));
    return [known[namesakesBefore]].find((held) => held && (held.isTold || !isInProfile));
  });
}
