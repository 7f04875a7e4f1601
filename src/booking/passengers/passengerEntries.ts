import type { CopyId } from '@/core/copy/dictionary';
import { PassengerType } from '@/core/reservation/passengerType';
import { PassengerTabs, statusPaxInfo } from '@/core/reservation/travelerForms';
import type { ProfileData } from '@/member/profile/model/ProfileData';
import type { CartPassengerInfo } from '../model/cartAnswer';
import type { ProfileTraveler } from '../model/searchForm';
import type { PartialPassenger } from './buildPassenger';
import { isNamedAs, passportOfTraveler, toFormCountry } from './buildPassenger';
import { checkIsPaxCompleteInfo } from './completeness';
import { defaultPaxData } from './defaultPassenger';
import type { PassengerDraft, Translate } from './passengerDraft';
import {
  ageOf,
  displayNamePassenger,
  enteredBirthDate,
  enteredEmail,
  enteredName,
  enteredNumber,
  hasGender,
  initialsOfPassenger,
  isCompletePhoneData,
  numbersPart,
  passportPart,
  toPhone,
} from './passengerDraft';

/** One place of the booking, for which a new traveller is typed or a saved one chosen. */
export interface PassengerEntry {
  passengerIndex: number;
  activeTab: PassengerTabs;
  /** What each tab holds. */
  new: PassengerDraft;
  saved?: PassengerDraft;
  passenger: PassengerDraft;
  hasCompleteSavedInfo: boolean;
  hasCompleteNewInfo: boolean;
  isInProfile: boolean;
  savedPassengerID: string;
  name: string;
  initials: string;
  statusLabel: CopyId;
  statusIconName: (typeof statusPaxInfo)[keyof typeof statusPaxInfo]['icon'];
  typeLabel: CopyId;
}

const TYPE_LABELS = {
  adults: 'BKN_PASSENGER_INFO_TYPE_ADULT',
  childs: 'BKN_PASSENGER_INFO_TYPE_CHILD',
  infants: 'BKN_PASSENGER_INFO_TYPE_INFANT',
} as const;

export const onePassengerTypeCopyID = (type?: string): CopyId => TYPE_LABELS[ageOf(type)];

/** The records of a place, and which of them counts. */
export type Choice = Pick<PassengerEntry, 'activeTab' | 'new' | 'saved'>;

export const activeRecordOf = (entry: Choice): PassengerDraft =>
  (entry.activeTab === PassengerTabs.SAVED && entry.saved) || entry.new;

export function statusOf(isComplete: boolean): Pick<PassengerEntry, 'statusIconName' | 'statusLabel'> {
  const { icon, label } = isComplete ? statusPaxInfo.complete : statusPaxInfo.required;
  return { statusIconName: icon, statusLabel: label };
}

/** What somebody has entered, and nothing that stands in but the calling code. */
export function passengerInfoNotDummyData(
  info: Partial<CartPassengerInfo>,
  departureDate?: string,
): CartPassengerInfo {
  const phone = info.phones?.[0];
  const email = enteredEmail(info);
  return {
    countryResidence: info.countryResidence ?? '',
    dateOfBirth: enteredBirthDate(info, departureDate),
    emails: email ? [email] : [],
    gender: info.gender,
    isWheelChair: info.isWheelChair ?? false,
    ...numbersPart(info),
    phones: [toPhone(phone?.countryCode || defaultPaxData.countryCode, enteredNumber(phone))],
    type: info.type ?? PassengerType.ADULT,
  };
}

/** The empty form beside a saved traveller. It takes nothing of that traveller. */
const blankRecord = (passengerIndex: number, type: string): PassengerDraft => ({
  passengerIndex,
  passengerDetails: { firstName: defaultPaxData.zqDefault, lastName: defaultPaxData.zqDefault },
  passengerInfo: { countryResidence: defaultPaxData.countryResidence, gender: '', type },
});

interface Party {
  departureDate: string;
  passengers: readonly PartialPassenger[];
  profileDataUiModel?: ProfileData;
  /** Says which places are held by travellers of the profile. */
  storePaxProfile?: readonly Pick<ProfileTraveler, 'id' | 'passengerIndex'>[];
  t: Translate;
}

/** The entries of the passengers, as the trip summary lists them and the picker opens with them. */
export const getPassengersInfoModal = (party: Party): PassengerEntry[] =>
  party.passengers.map((record) => {
    const { departureDate, profileDataUiModel, storePaxProfile, t } = party;
    const { passengerDetails: details, passengerIndex } = record;
    const isComplete = checkIsPaxCompleteInfo(record);
    const pick = storePaxProfile?.find((each) => each.passengerIndex === passengerIndex);
    const picked = profileDataUiModel?.getTravelerById(pick?.id);
    // After a save whose answer was lost, the cart may name somebody else than the pick does.
    const linked =
      picked && (!enteredName(details.firstName) || isNamedAs(details, picked)) ? picked : undefined;
    const info = passengerInfoNotDummyData(record.passengerInfo, departureDate);
    const passenger: PassengerDraft = {
      passengerIndex,
      passengerDetails: { firstName: '', lastName: '', ...details },
      passengerInfo: {
        ...info,
        countryResidence:
          linked || isComplete ? toFormCountry(info.countryResidence) : defaultPaxData.countryResidence,
      },
      ...(linked && passportPart(passportOfTraveler(linked), departureDate)),
      // The passport that was typed for this booking must still be there at the next save.
      ...passportPart(record.documentInfo, departureDate),
    };
    return {
      passengerIndex,
      activeTab: linked ? PassengerTabs.SAVED : PassengerTabs.NEW,
      new: linked ? blankRecord(passengerIndex, info.type) : passenger,
      saved: linked ? passenger : undefined,
      passenger,
      hasCompleteSavedInfo: Boolean(linked),
      hasCompleteNewInfo: isComplete && !linked,
      isInProfile: Boolean(linked),
      savedPassengerID: linked?.id ?? '',
      name: displayNamePassenger(details, passengerIndex, t),
      initials: initialsOfPassenger(details),
      ...statusOf(isComplete),
      typeLabel: onePassengerTypeCopyID(info.type),
    };
  });

/** All that a traveller can enter of a passenger, in a form that can be compared. */
function enteredOf(entry: PassengerEntry): string {
  const { documentInfo, passengerDetails, passengerInfo: info } = activeRecordOf(entry);
  const phone = info.phones?.[0];
  return JSON.stringify([
    entry.activeTab,
    entry.passengerIndex,
    [passengerDetails.firstName, passengerDetails.lastName].map(enteredName),
    info.countryResidence === defaultPaxData.countryResidence ? '' : (info.countryResidence ?? ''),
    enteredEmail(info),
    isCompletePhoneData(phone) ? [phone?.countryCode, phone?.number] : [],
    Object.entries(documentInfo ?? {}).sort(),
    info.dateOfBirth ?? '',
    hasGender(info.gender) ? info.gender : '',
    numbersPart(info),
    Boolean(info.isWheelChair),
  ]);
}

/** Whether nothing was changed from one list to the other. */
export const isSamePassengersInfo = (
  first: readonly PassengerEntry[],
  second: readonly PassengerEntry[],
): boolean =>
  second.length > 0 &&
  second.every((entry, position) => {
    const other = first[position];
    return other !== undefined && enteredOf(other) === enteredOf(entry);
  });
