import { getStore, readState } from '@/core/store/access';
import type { SavedPassenger } from '../model/cartAnswer';
import type { PassengerAge } from '../model/searchForm';
import type { KnownPassenger } from '../store/knownPassengersSlice';
import { setKnownPassengers } from '../store/knownPassengersSlice';
import type { Names } from './passengerDraft';
import { ageOf, enteredName, hasSameNames } from './passengerDraft';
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

interface Person {
  names: Names;
  isInProfile: boolean;
  type: PassengerAge;
}

/** What is known of each, in the same order. Namesakes are told apart by their age, and those of one age by their order. */
export function recallPassengers(people: readonly Person[]): (KnownPassenger | undefined)[] {
  const left = [...readState().knownPassengers.passengers];
  const take = ({ names }: Person, type?: PassengerAge): KnownPassenger | undefined => {
    const at = left.findIndex(
      ({ passengerDetails, passengerInfo }) =>
        hasSameNames(passengerDetails, names) && (!type || ageOf(passengerInfo.type) === type),
    );
    return at < 0 ? undefined : left.splice(at, 1)[0];
  };
  const known = people.map((person) => take(person, person.type));
  return people.map((person, at) => {
    // On other days, or by a corrected birth date, somebody may be of another age.
    const held = known[at] ?? take(person);
    return held && (held.isTold || !person.isInProfile) ? held : undefined;
  });
}
