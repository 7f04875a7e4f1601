import type { Dispatch } from '@reduxjs/toolkit';
import type { ProfileData } from '@/member/profile/model/ProfileData';
import type { PassengerCounts, ProfileTraveler } from '../model/searchForm';
import { setPassengersWithoutProfile, setPassengersWithProfile } from '../store/bookingFormSlice';
import type { TravelerPicks } from '../store/travelerPicks';
import type { PassengerDraft } from './passengerDraft';
import { ageOf, enteredName, PASSENGER_TYPES } from './passengerDraft';
import type { PassengerEntry } from './passengerEntries';
import { activeRecordOf } from './passengerEntries';

// The booking form keeps its own short list of the travellers, from which the review is drawn.

type Picks = TravelerPicks['passengersWithProfile'];

/** A member's picks, each with its place in the booking. One that names none has it from its position. */
export function picksWithPlaces(picks: Picks, counts: PassengerCounts): ProfileTraveler[] {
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
  passengerIndex,
  phone: { phoneCode: phones?.[0]?.countryCode ?? '', phoneNumber: phones?.[0]?.number ?? '' },
});

interface Saved {
  paxInfoModal: readonly PassengerEntry[];
  dispatch: Dispatch;
  profileDataUiModel: ProfileData;
  isLoggedIn: boolean;
}

/**
 * Writes the saved party back, whole and in its order: the review saves its own list again whenever it is passed, and
 * one that was left behind would undo a new name, e-mail or phone.
 */
export function savePassengerInState({
  dispatch,
  isLoggedIn,
  paxInfoModal,
  profileDataUiModel,
}: Saved): void {
  const idOf = (entry: PassengerEntry): string => {
    const {
      passengerDetails: { firstName, lastName },
      passengerInfo,
    } = entry.new;
    return (
      entry.savedPassengerID ||
      profileDataUiModel.getUserByStrictData(firstName, lastName, passengerInfo.dateOfBirth)?.id ||
      ''
    );
  };
  for (const type of PASSENGER_TYPES) {
    const info = paxInfoModal
      .filter(({ passenger }) => ageOf(passenger.passengerInfo.type) === type)
      .map((entry) => ({ ...pickOf(activeRecordOf(entry)), ...(isLoggedIn && { id: idOf(entry) }) }));
    dispatch((isLoggedIn ? setPassengersWithProfile : setPassengersWithoutProfile)({ info, type }));
  }
}

/** Writes back a traveller of the profile who was edited, if the booking has that traveller already. */
export function updateStorePassengersInEditModal({
  currentSavedPax: { data, id },
  dispatch,
  passengersWithProfile,
}: {
  currentSavedPax: { id: string; data: PassengerDraft };
  dispatch: Dispatch;
  passengersWithProfile: Picks;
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
