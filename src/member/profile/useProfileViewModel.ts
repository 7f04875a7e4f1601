/*
 * Turns the profile in the store into what reading screens need: the model, the edit transforms
 * and getters that work out their values when called. Nothing is requested here, so a null profile
 * yields defaults. Companions are addressed by their position in the profile's list, which holds
 * only for the profile the view was built from.
 */
import { dateLabel } from '@/core/dates/wallClock';
import { useAppSelector } from '@/core/store/hooks';
import { fill, recordsOf } from '@/core/validation/recordModel';
import { transformAccountNumberQuitZero } from '../session/accountNumber';
import { useAccountNumber } from './asMember';
import { ProfileData } from './model/ProfileData';
import type { ProfileRecord, TravelerRecord } from './model/records';
import { Travelers } from './model/Travelers';
import { editTransforms } from './save/editTransforms';

/**
 * The casts keep strict checks from typing the empty lists as `never[]` and the destination as
 * `null`.
 */
const NO_PREFERENCES = {
  activities: [] as unknown[],
  companionsMinor: [] as unknown[],
  specialAssistance: [] as unknown[],
  tripPref: [] as unknown[],
  destination: null as unknown,
  language: '',
  meals: '',
  pets: '',
  reservationType: '',
  seat: '',
  tripOption: '',
  tripPlan: '',
};

/**
 * The default covers a position past the end of the list, which gives blank contact info instead
 * of an error.
 */
function contactInfoOf(record: TravelerRecord = {}) {
  const traveler = new Travelers(record);
  // Passports fall back to one blank entry only when the field is missing; an empty list stays
  // empty. `gender` and `ktn` have no fallback and may be undefined.
  return {
    countryCode: record.countryCode ?? '',
    countryOfResidence: traveler.countryOfResidence,
    dateOfBirth: dateLabel(traveler.birthdate, 'DD/MM/YYYY'),
    emails: traveler.email,
    emergencyContact: record.emergencyContact ?? { firstName: '', lastName: '' },
    firstName: traveler.name,
    frequentFlyerNumber: record.frequentFlyerNumber ?? '',
    gender: record.gender,
    ktn: record.ktn,
    lastName: traveler.lastName,
    passports: record.passports ?? [{ issuingCountry: '', number: '' }],
    telephones: traveler.contact.phoneNumber,
    visas: traveler.visa,
  };
}

/**
 * Where `dateLabel` gives an empty text, the birthdate is passed on as stored. `maternalSurname`
 * and `middleName` both carry the model's one middle name.
 */
const detailInfoOf = (traveler = new Travelers()) => ({
  countryCode: traveler.contact.countryCode,
  countryOfResidence: traveler.countryOfResidence,
  dateOfBirth: dateLabel(traveler.birthdate, 'YYYY-MM-DD') || traveler.birthdate,
  emails: traveler.email,
  firstName: traveler.name,
  frequentFlyerNumber: traveler.frequentFlyerNumber,
  gender: traveler.gender,
  ktn: traveler.ktn,
  lastName: traveler.lastName,
  maternalSurname: traveler.middleName,
  middleName: traveler.middleName,
  nickname: traveler.nickname,
  redressNumber: traveler.redressNumber,
  telephones: traveler.contact.phoneNumber,
});

/**
 * The transforms are spread first, so a key below replaces a transform of the same name.
 */
function viewOf(accountNumber: string, profileData: ProfileRecord | null) {
  const profile = new ProfileData(profileData);
  const { contact, rewardsProgram } = profile;
  const travelers = recordsOf<TravelerRecord>(profileData?.travelers);
  return {
    ...editTransforms(accountNumber, profile),
    accountNumber,
    accountNumberPretty: transformAccountNumberQuitZero(accountNumber),
    profileData,
    profileDataUiModel: profile,
    getMemberInfo: () => ({ ...profile.member, fullName: profile.getFullName() }),
    // `||` replaces empty strings as well as missing values. The phone number is taken whole or
    // not at all: "5551234" stays, while "555-1234" gives an empty text.
    getInfoContact: () => ({
      countryCode: contact.countryCode || '1',
      countryOfResidence: contact.countryOfResidence || 'MX',
      nickname: contact.nickname || 'HOME',
      phoneNumber: /^\d+$/.exec(contact.phoneNumber ?? '')?.[0] ?? '',
    }),
    getPreferences: () => fill({}, NO_PREFERENCES, profileData?.preferences),
    // Only the first program is read; with none, both texts are empty.
    getRewardsProgramInfo: () => ({
      ffn: transformAccountNumberQuitZero(rewardsProgram[0]?.ffn ?? ''),
      rwrdsProgram: rewardsProgram[0]?.rewardsProgram ?? '',
    }),
    getTravelersData: () => travelers,
    getTravelerContactInfo: (position: number) => contactInfoOf(travelers[position]),
    getTravelerDetailInfo: (position: number) => detailInfoOf(profile.getTraveler(position)),
    // The result follows the order of the travelers, not of the selection, and repeats nobody: of
    // A, B and C, the indexes 2, 0, 2 give A and C.
    getTravelerDeleteTransform: (selection: readonly { index: number }[]) =>
      travelers.filter((_, position) => selection.some(({ index }) => index === position)),
  };
}

/** The member for whoever only reads: what the store holds of the profile, with defaults until it has come. */
export function useProfileViewModel() {
  const profileData = useAppSelector((state) => state.profileSlice.profileData);
  return viewOf(useAccountNumber(), profileData);
}
