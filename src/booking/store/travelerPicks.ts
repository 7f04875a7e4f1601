import type { PayloadAction } from '@reduxjs/toolkit';
import type { GuestTraveler, PassengerAge, ProfileTraveler } from '../model/searchForm';

type TravelersByAge<Traveler> = Partial<Record<PassengerAge, Traveler[]>>;

/** The travellers picked for a search: by a member from the profile, or by a guest. */
export interface TravelerPicks {
  passengersWithProfile: TravelersByAge<ProfileTraveler>;
  passengersWithoutProfile: TravelersByAge<GuestTraveler>;
}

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

function replaceFirst<Traveler>(
  list: Traveler[] | undefined,
  isReplaced: (traveler: Traveler) => boolean,
  next: Traveler,
): void {
  if (!list) return;
  const index = list.findIndex(isReplaced);
  if (index < 0) list.push(next);
  else list[index] = next;
}

function removeFrom<Traveler>(
  lists: TravelersByAge<Traveler>,
  type: PassengerAge,
  isRemoved: (traveler: Traveler) => boolean,
): void {
  const list = lists[type];
  if (list) lists[type] = list.filter((traveler) => !isRemoved(traveler));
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

/** The part of the booking form's reducers that changes the picks; an age without a list is left alone. */
export const travelerReducers = {
  setPassengersWithProfile: (
    { passengersWithProfile }: TravelerPicks,
    { payload: { info, type } }: PayloadAction<OfAge & { info: ProfileTraveler[] }>,
  ): void => {
    if (passengersWithProfile[type]) passengersWithProfile[type] = info;
  },
  setPassengersWithoutProfile: (
    { passengersWithoutProfile }: TravelerPicks,
    { payload: { info, type } }: PayloadAction<OfAge & { info: GuestTraveler[] }>,
  ): void => {
    passengersWithoutProfile[type] = info;
  },
  addProfileTraveler: (state: TravelerPicks, { payload }: PayloadAction<OfAge & ProfileTraveler>): void => {
    state.passengersWithProfile[payload.type]?.push(profilePick(payload));
  },
  replacePassengerWithProfile: (
    state: TravelerPicks,
    { payload }: PayloadAction<OfAge & PreviousName & ProfileTraveler>,
  ): void => {
    replaceFirst(state.passengersWithProfile[payload.type], isAt(payload), profilePick(payload));
  },
  removeLastTraveler: (state: TravelerPicks, { payload }: PayloadAction<OfAge>): void => {
    state.passengersWithProfile[payload.type]?.pop();
  },
  removeProfileTravelerByFirstAndLastName: (
    state: TravelerPicks,
    { payload: { firstName, lastName, type } }: PayloadAction<OfAge & FullName>,
  ): void => {
    removeFrom(
      state.passengersWithProfile,
      type,
      (traveler) => traveler.firstName === firstName && (traveler.lastName ?? '') === lastName,
    );
  },
  addPassengerWithoutProfile: (
    state: TravelerPicks,
    { payload: { info, type } }: PayloadAction<OfAge & { info: GuestTraveler }>,
  ): void => {
    state.passengersWithoutProfile[type]?.push(info);
  },
  replacePassengerWithoutProfile: (
    state: TravelerPicks,
    { payload }: PayloadAction<OfAge & PreviousName & GuestTraveler>,
  ): void => {
    replaceFirst(state.passengersWithoutProfile[payload.type], isAt(payload), {
      ...guestPick(payload),
      passengerIndex: payload.passengerIndex,
    });
  },
  /** Without a last name, everyone with the first name goes. */
  removePassengerWithoutProfile: (
    state: TravelerPicks,
    { payload: { firstName, lastName, type } }: PayloadAction<OfAge & FullName>,
  ): void => {
    if (!firstName) return;
    removeFrom(
      state.passengersWithoutProfile,
      type,
      (traveler) => traveler.firstName === firstName && (!lastName || traveler.lastName === lastName),
    );
  },
};
