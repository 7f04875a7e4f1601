import { formatToBodyRequest } from '@/core/dates/requestDates';
import { fullNameOf } from '@/core/text/text';
import { formatName } from '../model/names';
import type { ProfileDataDocuments } from '../model/ProfileDataDocuments';
import { countryOf } from '../model/ProfileDataDocuments';
import type { PassportRecord, TravelerRecord } from '../model/records';
import { accountOf, idOf } from '../model/records';
import { Travelers } from '../model/Travelers';
import type { TravelerForm, TravelerValues } from './formRecords';
import { toApiModelBaseTraveler } from './mappers';
import { PassportTransform } from './transforms';

const GENDERS: Record<string, string> = { Female: 'F', F: 'F', Male: 'M', M: 'M' };

export const birthdayOf = ({ dateOfBirth, birthdate }: TravelerValues): string =>
  formatToBodyRequest(dateOfBirth || birthdate);

const valuesOf = (stored: TravelerRecord): TravelerValues => ({
  ...stored,
  ctn: stored.canadianTravelNumber ?? stored.ctn,
  email: stored.emails,
  phone: stored.telephones,
  phoneCode: new Travelers(stored).contact.countryCode,
});

/**
 * The entry of a companion: the form's values over those that are stored. Only a form that was opened for this
 * companion can clear one; a passenger who was merely recognised did not show what is stored.
 */
export function companionEntry(
  record: TravelerForm,
  stored: TravelerRecord = {},
  canClear = true,
): TravelerRecord {
  const typed = {
    ...record,
    dateOfBirth: birthdayOf(record) || undefined,
    // A calling code that was only preselected must not end up before the stored number.
    phoneCode: record.phone || !stored.telephones ? record.phoneCode : undefined,
    gender: record.gender ? (GENDERS[record.gender] ?? 'X') : undefined,
  };
  const given: TravelerValues = Object.fromEntries(
    Object.entries(typed).filter(([, value]) => (canClear ? value !== undefined && value !== null : value)),
  );
  const values = { ...valuesOf(stored), ...given };
  const account = accountOf(values.accountNumber);
  const frequentFlyerNumber =
    account === accountOf(stored.accountNumber) ? accountOf(values.frequentFlyerNumber) || account : account;
  return toApiModelBaseTraveler(
    { ...values, frequentFlyerNumber, gender: values.gender || 'X' },
    idOf(stored),
  )[0];
}

/** What is printed in a passport beside its number, however the form has spelt it. */
const printedIn = ({ expirationDate, nationality }: PassportRecord): string =>
  `${expirationDate}|${countryOf(nationality)}`;

/** The passport of a booking's passenger: it replaces the stored one of its number, and is left out if unchanged. */
export async function editTravelerPassport({
  id,
  profileDataUiModel: user,
  value,
}: {
  id?: string;
  profileDataUiModel?: ProfileDataDocuments | null;
  value: TravelerForm;
}): Promise<{ data: PassportRecord[]; sendDataPost: boolean }> {
  const nothing = { data: [], sendDataPost: false };
  if (!value.passport) return nothing;
  const dateOfBirth = birthdayOf(value);
  const name = fullNameOf(value.firstName, value.lastName);
  const typed = value.passport;
  const stored = user?.findPassport(typed);
  const isSame = stored !== undefined && printedIn(stored) === printedIn({ ...stored, ...typed });
  if (isSame && stored.dateOfBirth === dateOfBirth && formatName(stored.name) === formatName(name))
    return nothing;
  // A booking calls every passport typed, also the scanned one that it took from the profile.
  const values = isSame ? {} : typed;
  const { data, sendDataPost } = await PassportTransform(id, stored?.id, user, name, values, dateOfBirth);
  return { data, sendDataPost };
}
