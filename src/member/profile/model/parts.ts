import { fullNameOf, onlyNumbersFormat } from '@/core/text/text';
import { fill, recordModel } from '@/core/validation/recordModel';
import {
  BLANK_ADDRESS,
  BLANK_CONTACT,
  BLANK_EMERGENCY_CONTACT,
  BLANK_MEMBER,
  BLANK_PREFERENCES,
  BLANK_TRAVEL_DETAILS,
} from './blanks';
import type { ContactRecord, Identified } from './records';
import { idOf } from './records';

/** The base of a model of something that the service stores under an id. */
function storedModel<Fields extends object>(
  blank: Fields,
): new (
  record?: unknown,
) => Fields & Identified & { readonly id: string } {
  return class {
    readonly id: string;
    constructor(record?: Identified) {
      fill(this, blank, record);
      this.id = idOf(record);
    }
  } as never;
}

const digitsOf = (value: unknown): string => (typeof value === 'string' ? onlyNumbersFormat(value) : '');

export class ProfileDataContact extends recordModel(BLANK_CONTACT) {
  constructor(record?: ContactRecord | null) {
    super({
      ...record,
      countryCode: digitsOf(record?.countryCode),
      phoneNumber: digitsOf(record?.phoneNumber),
    });
  }
}

export class DestinationAddress extends storedModel(BLANK_ADDRESS) {}

export class PersonalPreferences extends storedModel(BLANK_PREFERENCES) {}

export class ProfileDataMember extends recordModel(BLANK_MEMBER) {
  get isEmailVerified(): boolean {
    return this.emailVerify;
  }

  /** As the service stores `ccNotification`, with a name that tells a yes or no. */
  // Kept, though nothing uses it yet.
  get hasCCNotification(): boolean {
    return this.ccNotification;
  }

  /** What the service calls the middle name is the second surname. */
  get fullName(): string {
    return [this.name, this.lastName, this.middleName].filter(Boolean).join(' ').trim();
  }

  get genderCopyId() {
    if (this.gender === 'M') return 'ZQR_GENDER_MALE';
    return this.gender === 'F' ? 'ZQR_GENDER_FEMALE' : 'ZQR_GENDER_INDISTINCT';
  }
}

export class EmergencyContact extends storedModel(BLANK_EMERGENCY_CONTACT) {
  get fullName(): string {
    return fullNameOf(this.firstName, this.lastName);
  }
}

/** What travellers call their secure-flight numbers. */
export const SecureFlightNumberType = { KTN: 'KTN', REDRESS: 'Redress', CTN: 'CTN' } as const;

/** The secure-flight numbers. */
export class TravelDetails extends storedModel(BLANK_TRAVEL_DETAILS) {
  get entries() {
    return [
      { name: SecureFlightNumberType.KTN, value: this.globalEntryNumber },
      { name: SecureFlightNumberType.REDRESS, value: this.redressNumber },
      { name: SecureFlightNumberType.CTN, value: this.canadianTravelNumber },
    ];
  }

  /** One number is shown with its value, several by their names. */
  getOptionalNumbers(): string {
    const given = this.entries.filter(({ value }) => value);
    return given.map(({ name, value }) => (given.length === 1 ? `${name} | ${value}` : name)).join(', ');
  }

  areAllValuesNull(): boolean {
    return this.entries.every(({ value }) => !value);
  }

  /** The traveller has given a Canadian travel number (CTN). */
  // Kept, though nothing uses it yet.
  hasCanadianTravelNumber(): boolean {
    return this.canadianTravelNumber !== '';
  }
}
