import type { Dispatch } from '@reduxjs/toolkit';
import type { ProfileData } from '@/member/profile/model/ProfileData';
import type { PassengerAge, PassengerCounts, ProfileTraveler } from '../model/searchForm';
import { setPassengersWithProfile } from '../store/bookingFormSlice';
import type { People } from '../store/travelerPicks';
import type { PassengerDraft } from './passengerDraft';
import { ageOf, enteredName, hasSameNames, PASSENGER_TYPES } from './passengerDraft';
import type { PassengerEntry } from './passengerEntries';
import { activeRecordOf } from './passengerEntries';

// The booking form keeps its own short list of the travellers, from which the review is drawn.

/** The party that these make, in their order. */
export const peopleOf = (list: readonly { pick: ProfileTraveler; type: PassengerAge }[]): People =>
  Object.fromEntries(
    PASSENGER_TYPES.map((age) => [age, list.flatMap(({ pick, type }) => (type === age ? pick : []))]),
  );

/** A member's picks, each with its place in the booking. One that names none has it from its position. */
export function picksWithPlaces(picks: People, counts: PassengerCounts): ProfileTraveler[] {
  const before = { adults: 0, childs: counts.adults, infants: counts.adults + counts.childs };
  return PASSENGER_TYPES.flatMap((age) =>
    (picks[age] ?? []).slice(0, counts[age]).map((pick, position) => ({
      ...pick,
      passengerIndex: pick.passengerIndex ?? before[age] + position + 1,
    })),
  );
}

const pickOf = ({ passengerDetails, passengerIndex, passengerInfo: { emails, phones } }: PassengerDraft) => ({
  email: emails?.[0] ?? '',
  firstName: enteredName(passengerDetails.firstName),
  lastName: enteredName(passengerDetails.lastName),
  middleName: passengerDetails.middleName,
  passengerIndex,
  phone: { phoneCode: phones?.[0]?.countryCode ?? '', phoneNumber: phones?.[0]?.number ?? '' },
});

interface Saved {
  paxInfoModal: readonly PassengerEntry[];
  /** Of the member who is logged in. */
  profile?: ProfileData;
  /** As it was: whoever came from the profile is found there again after the next login. */
  party: People;
}

/**
 * The saved party, whole and in its order: the review saves its own list again whenever it is passed, and one that was
 * left behind would undo a new name, e-mail or phone.
 */
export function picksOfEntries({ party, paxInfoModal, profile }: Saved) {
  const before = Object.values(party).flat();
  const idOf = (entry: PassengerEntry): string | undefined => {
    const {
      passengerDetails: names,
      passengerInfo: { dateOfBirth },
    } = entry.new;
    if (entry.savedPassengerID) return entry.savedPassengerID;
    if (!profile) return before.find((pick) => hasSameNames(pick, names))?.id;
    return profile.getUserByStrictData(names.firstName, names.lastName, dateOfBirth)?.id ?? '';
  };
  return paxInfoModal.map((entry) => {
    const record = activeRecordOf(entry);
    return {
      pick: { ...pickOf(record), id: idOf(entry) },
      record,
      type: ageOf(entry.passenger.passengerInfo.type),
    };
  });
}

/** Writes back a traveller of the profile who was edited, if the booking has that traveller already. */
export function updateStorePassengersInEditModal({
  currentSavedPax: { data, id },
  dispatch,
  passengersWithProfile,
}: {
  currentSavedPax: { id: string; data: PassengerDraft };
  dispatch: Dispatch;
  passengersWithProfile: People;
}): void {
  for (const type of PASSENGER_TYPES) {
    const picks = passengersWithProfile[type] ?? [];
    if (!picks.some((pick) => pick.id === id)) continue;
    const info = picks.map((pick) =>
      pick.id === id ? { ...pickOf(data), id, passengerIndex: pick.passengerIndex } : pick,
    );
    dispatch(setPassengersWithProfile({ info, type }));
  }
}
