import type { Dispatch } from '@reduxjs/toolkit';
import { translate } from '@/core/copy/translate';
import { PassengerTabs } from '@/core/reservation/travelerForms';
import type { ProfileData } from '@/member/profile/model/ProfileData';
import type { PassengerCounts, ProfileTraveler } from '../model/searchForm';
import { replacePassengerWithoutProfile, replacePassengerWithProfile } from '../store/bookingFormSlice';
import type { TravelerPicks } from '../store/travelerPicks';
import type { PassengerEntry } from './passengerEntries';
import { activeRecordOf } from './passengerEntries';
import type { PassengerRecord } from './passengerRecord';
import { ageOf, enteredName, PASSENGER_TYPES, passengerLabel } from './passengerRecord';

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

const pickOf = ({
  passengerDetails,
  passengerIndex,
  passengerInfo: { emails, phones, type },
}: PassengerRecord) => ({
  email: emails?.[0] ?? '',
  firstName: enteredName(passengerDetails.firstName) || passengerLabel(passengerIndex, translate),
  lastName: enteredName(passengerDetails.lastName),
  passengerIndex,
  phone: { phoneCode: phones?.[0]?.countryCode ?? '', phoneNumber: phones?.[0]?.number ?? '' },
  type: ageOf(type),
});

interface Saved {
  paxInfoModal: readonly PassengerEntry[];
  initialPaxInfoModal: readonly PassengerEntry[];
  dispatch: Dispatch;
  profileDataUiModel: ProfileData;
  isLoggedIn: boolean;
}

/** Writes back the passengers whose name, contact or traveller of the profile is another after a save. */
export function savePassengerInState(saved: Saved): void {
  const { dispatch, initialPaxInfoModal, isLoggedIn, profileDataUiModel } = saved;
  for (const [position, entry] of saved.paxInfoModal.entries()) {
    const initial = initialPaxInfoModal[position];
    if (!initial) continue;
    const record = activeRecordOf(entry);
    const [pick, previous] = [pickOf(record), pickOf(activeRecordOf(initial))];
    const found = profileDataUiModel.getPaxByBasicData({
      ...record.passengerDetails,
      birthdate: record.passengerInfo.dateOfBirth,
    });
    const id =
      (isLoggedIn && (entry.activeTab === PassengerTabs.SAVED ? entry.savedPassengerID : found?.id)) || '';
    if (id === initial.savedPassengerID && JSON.stringify(pick) === JSON.stringify(previous)) continue;
    const replace = isLoggedIn ? replacePassengerWithProfile : replacePassengerWithoutProfile;
    dispatch(
      replace({
        ...pick,
        id,
        lastName: id ? undefined : pick.lastName,
        prevFirstName: previous.firstName,
        prevLastName: previous.lastName,
      }),
    );
  }
}

/** Writes back a traveller of the profile who was edited, if the booking has that traveller already. */
export function updateStorePassengersInEditModal({
  currentSavedPax: { data, id },
  dispatch,
  passengersWithProfile,
}: {
  currentSavedPax: { id: string; data: PassengerRecord };
  dispatch: Dispatch;
  passengersWithProfile: Picks;
}): void {
  const pick = pickOf(data);
  const held = passengersWithProfile[pick.type]?.find((each) => each.id === id);
  if (!held) return;
  dispatch(
    replacePassengerWithProfile({
      ...pick,
      id,
      prevFirstName: held.firstName,
      prevLastName: held.lastName ?? '',
    }),
  );
}
