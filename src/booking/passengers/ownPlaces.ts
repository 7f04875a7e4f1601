import type { PassengerProduct } from '../cart/productItems';
import type { SavedPassenger } from '../model/cartAnswer';
import type { PassengerAge } from '../model/searchForm';
import type { Names, PassengerDraft } from './passengerDraft';
import { ageOf, enteredName, hasSameNames } from './passengerDraft';
import type { PassengerEntry } from './passengerEntries';
import { activeRecordOf } from './passengerEntries';

/**
 * The party as it has to be sent. The cart files seats and bags under a place, not under a person: while there are any,
 * everybody whom it knows keeps their place, in whatever order the names were given.
 */
export function inOwnPlaces<Person>(
  people: readonly Person[],
  about: (person: Person) => { names: Names; type: PassengerAge },
  cart: readonly PassengerProduct[],
): Person[] {
  if (!cart.some((passenger) => passenger.hasExtras())) return [...people];
  const left = [...people];
  const take = (isWanted: (person: Person) => boolean): Person | undefined => {
    const at = left.findIndex(isWanted);
    return at < 0 ? undefined : left.splice(at, 1)[0];
  };
  const known = people.map((_person, at) => {
    const held = cart.find(({ passengerIndex }) => passengerIndex === at + 1);
    return take((person) => {
      const { names, type } = about(person);
      return type === ageOf(held?.passengerInfo.type) && hasSameNames(names, held?.passengerDetails ?? {});
    });
  });
  // Newcomers stay where they are, or take the places that are left.
  const settled = known.map((person, at) => person ?? take((other) => other === people[at]));
  return settled.map(
    (person, at) =>
      person ??
      take((other) => about(other).type === about(people[at] as Person).type) ??
      (people[at] as Person),
  );
}

/** The same for the picker's entries. The booking's e-mail and phone stay with the first place. */
export function entriesInOwnPlaces(
  entries: readonly PassengerEntry[],
  cart: readonly PassengerProduct[],
): PassengerEntry[] {
  const about = (entry: PassengerEntry) => {
    const { passengerDetails: names, passengerInfo } = activeRecordOf(entry);
    return { names, type: ageOf(passengerInfo.type) };
  };
  return inOwnPlaces(entries, about, cart).map((entry, at) => {
    const [first] = entries;
    if (!first || entry === entries[at]) return entry;
    const passengerIndex = at + 1;
    const { emails, phones } = activeRecordOf(first).passengerInfo;
    const place = <Held extends PassengerDraft | undefined>(record: Held): Held =>
      record && {
        ...record,
        passengerIndex,
        passengerInfo: { ...record.passengerInfo, ...(at === 0 && { emails, phones }) },
      };
    return { ...entry, passengerIndex, new: place(entry.new), saved: place(entry.saved) };
  });
}

/** Whoever comes to a place with seats or extras, and whose they were: those stay in the cart, and cost what they did. */
export function heirsOf(party: readonly SavedPassenger[], cart: readonly PassengerProduct[]) {
  return party.flatMap((heir) => {
    const before = cart.find(({ passengerIndex }) => passengerIndex === heir.passengerIndex);
    const areNamed = [heir, before].every((each) => enteredName(each?.passengerDetails.firstName));
    return before?.hasExtras() && areNamed && !hasSameNames(before.passengerDetails, heir.passengerDetails)
      ? { before, heir }
      : [];
  });
}
