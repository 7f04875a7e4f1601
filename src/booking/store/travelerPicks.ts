import type { PayloadAction } from '@reduxjs/toolkit';
import type { GuestTraveler, PassengerAge, ProfileTraveler } from '../model/searchForm';

type TravelersByAge<Traveler> = Partial<Record<PassengerAge, Traveler[]>>;

export type People = TravelersByAge<ProfileTraveler>;

/**
 * Who flies, whoever is logged in. It is one party: a login or a lapsed one changes nobody in it, and whoever came from
 * the profile is found there again by the id.
 */
export interface TravelerPicks {
  /** The party. */
  passengersWithProfile: People;
  /** The same people for those who know of no profile; written by `showParty` alone. */
  passengersWithoutProfile: TravelersByAge<GuestTraveler>;
}

const withoutProfile = (people: People): TravelerPicks['passengersWithoutProfile'] =>
  Object.fromEntries(
    Object.entries(people).map(([age, list]) => [age, list.map(({ id: _id, ...traveler }) => traveler)]),
  );

export const showParty = (state: TravelerPicks): void => {
  state.passengersWithoutProfile = withoutProfile(state.passengersWithProfile);
};

/** A reducer that changes the people. */
const ofParty =
  <Payload>(change: (people: People, payload: Payload) => void) =>
  (state: TravelerPicks, { payload }: PayloadAction<Payload>): void => {
    change(state.passengersWithProfile, payload);
    showParty(state);
  };

interface OfAge {
  type: PassengerAge;
}

interface FullName {
  firstName: string;
  lastName: string;
}

interface PreviousName {
  prevFirstName: string;
  prevLastName: string;
}

const plain = (name?: string | null): string => (name ?? '').trim().toLowerCase();

/** A last name that either side lacks is no reason to take two travellers for different people. */
function hasPreviousName(traveler: GuestTraveler, previous: PreviousName): boolean {
  const lastName = plain(traveler.lastName);
  const prevLastName = plain(previous.prevLastName);
  return (
    plain(traveler.firstName) === plain(previous.prevFirstName) &&
    (!lastName || !prevLastName || lastName === prevLastName)
  );
}

/** By the place in the booking where both know it: a place that is still nameless has no name to go by. */
const isAt =
  (next: GuestTraveler & PreviousName) =>
  (traveler: GuestTraveler): boolean =>
    typeof traveler.passengerIndex === 'number' && typeof next.passengerIndex === 'number'
      ? traveler.passengerIndex === next.passengerIndex
      : hasPreviousName(traveler, next);

function replaceFirst(
  list: ProfileTraveler[] | undefined,
  next: ProfileTraveler & PreviousName,
  pick: ProfileTraveler,
): void {
  if (!list) return;
  const index = list.findIndex(isAt(next));
  if (index < 0) list.push(pick);
  else list[index] = pick;
}

function removeFrom(people: People, type: PassengerAge, isRemoved: (traveler: ProfileTraveler) => boolean) {
  const list = people[type];
  if (list) people[type] = list.filter((traveler) => !isRemoved(traveler));
}

const guestPick = ({ email, firstName, lastName, phone }: GuestTraveler): GuestTraveler => ({
  email,
  firstName,
  lastName,
  phone,
});

const profilePick = (traveler: ProfileTraveler): ProfileTraveler => ({
  ...guestPick(traveler),
  id: traveler.id,
  passengerIndex: traveler.passengerIndex,
});

/** The part of the booking form's reducers that changes the party; an age without a list is left alone. */
export const travelerReducers = {
  setParty: ofParty<People>(Object.assign),
  setPassengersWithProfile: ofParty<OfAge & { info: ProfileTraveler[] }>((people, { info, type }) => {
    if (people[type]) people[type] = info;
  }),
  addProfileTraveler: ofParty<OfAge & ProfileTraveler>((people, traveler) => {
    people[traveler.type]?.push(profilePick(traveler));
  }),
  replacePassengerWithProfile: ofParty<OfAge & PreviousName & ProfileTraveler>((people, next) =>
    replaceFirst(people[next.type], next, profilePick(next)),
  ),
  removeLastTraveler: ofParty<OfAge>((people, { type }) => {
    people[type]?.pop();
  }),
  removeProfileTravelerByFirstAndLastName: ofParty<OfAge & FullName>(
    (people, { firstName, lastName, type }) =>
      removeFrom(
        people,
        type,
        (traveler) => traveler.firstName === firstName && (traveler.lastName ?? '') === lastName,
      ),
  ),
  addPassengerWithoutProfile: ofParty<OfAge & { info: GuestTraveler }>((people, { info, type }) => {
    people[type]?.push(info);
  }),
  replacePassengerWithoutProfile: ofParty<OfAge & PreviousName & GuestTraveler>((people, next) =>
    replaceFirst(people[next.type], next, { ...guestPick(next), passengerIndex: next.passengerIndex }),
  ),
  /** Without a last name, everyone with the first name goes. */
  removePassengerWithoutProfile: ofParty<OfAge & FullName>((people, { firstName, lastName, type }) => {
    if (!firstName) return;
    removeFrom(
      people,
      type,
      (traveler) => traveler.firstName === firstName && (!lastName || traveler.lastName === lastName),
    );
  }),
};
