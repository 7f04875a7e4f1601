import { wallClock } from '@/core/dates/wallClock';
import { countryTransformIsoCode2 } from '@/core/places/countries';
import type { DocumentValidityStatus } from '@/core/reservation/travelerForms';
import { recordsOf } from '@/core/validation/recordModel';
import type { DocumentType } from '@/platform/scan';
import type { TravelDocument } from './documents';
import { Passport, Residence, Visa } from './documents';
import { formatName } from './names';
import {
  DestinationAddress,
  EmergencyContact,
  PersonalPreferences,
  ProfileDataContact,
  ProfileDataMember,
  TravelDetails,
} from './parts';
import type { AddressRecord, PassportRecord, ResidenceRecord, UserRecord, VisaRecord } from './records';
import { accountOf, findById, idOf, MEMBER_ID } from './records';

const WORST_FIRST: DocumentValidityStatus[] = ['EXPIRED', 'EXPIRING_SOON', 'UNVERIFIED', 'VERIFIED'];

const expiryOf = ({ expirationDate }: TravelDocument): number => {
  const day = wallClock(expirationDate);
  return day.isValid() ? day.valueOf() : Number.MAX_SAFE_INTEGER;
};

/** Those that lead come first; then the earliest expiry, and last the undated. */
const sorted = <Entry extends TravelDocument>(
  list: Entry[],
  leads: (entry: Entry) => boolean = () => false,
) => [...list].sort((a, b) => Number(leads(b)) - Number(leads(a)) || expiryOf(a) - expiryOf(b));

/** One form for a country, which the profile holds by two letters, by three, or by name. */
export const countryOf = (country?: string): string =>
  countryTransformIsoCode2(country, 'en') ?? formatName(country);

const sameAs = <Fields, Held extends Fields & { id: string }>(
  list: Held[],
  keyOf: (fields: Fields) => string[],
  values: Fields,
  exceptId?: string,
): Held | undefined =>
  list.find((held) => held.id !== exceptId && keyOf(held).join('|') === keyOf(values).join('|'));

/** One person of the profile, the member or a companion, with their documents. */
export class ProfileDataDocuments {
  readonly id: string;
  readonly accountNumber: string;
  readonly contact: ProfileDataContact;
  readonly member: ProfileDataMember;
  readonly personalPreferences: PersonalPreferences;
  readonly emergencyContact: EmergencyContact;
  readonly travelDetails: TravelDetails;
  readonly destinationAddresses: DestinationAddress[];
  readonly passports: Passport[];
  readonly visas: Visa[];
  readonly residences: Residence[];

  constructor(record: UserRecord) {
    this.id = idOf(record) || MEMBER_ID;
    this.accountNumber = accountOf(String(record.accountNumber ?? ''));
    this.contact = new ProfileDataContact(record.contact);
    this.member = new ProfileDataMember(record.member);
    this.personalPreferences = new PersonalPreferences(record.personalPreferences);
    this.emergencyContact = new EmergencyContact(record.emergencyContact);
    this.travelDetails = new TravelDetails(record.travelDetails);
    this.destinationAddresses = recordsOf(record.globalDestinationAddress).map(
      (a) => new DestinationAddress(a),
    );
    this.passports = recordsOf(record.passport).map((entry) => new Passport(entry));
    this.visas = recordsOf(record.visa).map((entry) => new Visa(entry));
    this.residences = recordsOf(record.residenceDocumentDetails).map((entry) => new Residence(entry));
  }

  getFullName(): string {
    return this.member.fullName;
  }

  /** The first names, by which the app greets a member everywhere. */
  getPartialName(): string {
    return this.member.name.trim();
  }

  sortPassports(): Passport[] {
    return sorted(this.passports, ({ primary }) => primary);
  }

  sortVisasByExpirationDate(): Visa[] {
    return sorted(this.visas);
  }

  sortResidences(): Residence[] {
    return sorted(this.residences, ({ permanentResident }) => permanentResident);
  }

  get passport(): Passport | undefined {
    return this.sortPassports()[0];
  }

  get visa(): Visa | undefined {
    return this.sortVisasByExpirationDate()[0];
  }

  /** The residence card to show where there is room for one. */
  get residence(): Residence | undefined {
    return this.sortResidences()[0];
  }

  get destinationAddress(): DestinationAddress | undefined {
    return this.destinationAddresses.find(({ primary }) => primary) ?? this.destinationAddresses[0];
  }

  getPassportById(id?: string | null): Passport | undefined {
    return findById(this.passports, id);
  }

  getVisaById(id?: string | null): Visa | undefined {
    return findById(this.visas, id);
  }

  getResidenceById(id?: string | null): Residence | undefined {
    return findById(this.residences, id);
  }

  getDestinationAddressById(id?: string | null): DestinationAddress | undefined {
    return findById(this.destinationAddresses, id);
  }

  /** The worst status among the documents of a kind; null without any. */
  getPriorityDocumentsStatus(now: number, type: DocumentType): DocumentValidityStatus | null {
    const documents = { PASSPORT: this.passports, VISA: this.visas, RESIDENCE: this.residences }[type] ?? [];
    const statuses = documents.map((document) => document.getValidityStatus(now));
    return WORST_FIRST.find((status) => statuses.includes(status)) ?? null;
  }

  /** The worst status among the passports; null without any. */
  // Kept, though nothing uses it yet.
  passportValidityStatus(now: number): DocumentValidityStatus | null {
    return this.getPriorityDocumentsStatus(now, 'PASSPORT');
  }

  /** The worst status among the visas; null without any. */
  // Kept, though nothing uses it yet.
  visaValidityStatus(now: number): DocumentValidityStatus | null {
    return this.getPriorityDocumentsStatus(now, 'VISA');
  }

  /** The worst status among the residence cards; null without any. */
  // Kept, though nothing uses it yet.
  residenceValidityStatus(now: number): DocumentValidityStatus | null {
    return this.getPriorityDocumentsStatus(now, 'RESIDENCE');
  }

  // The same document has the same number and issuing country. `exceptId` is the one that is being edited.

  findPassport(values: PassportRecord, exceptId?: string): Passport | undefined {
    const keyOf = (passport: PassportRecord) => [
      formatName(passport.number),
      countryOf(passport.issuingCountry),
    ];
    return sameAs(this.passports, keyOf, values, exceptId);
  }

  findVisa(values: VisaRecord, exceptId?: string): Visa | undefined {
    const keyOf = (visa: VisaRecord) => [formatName(visa.visaNumber), countryOf(visa.emisionCountry)];
    return sameAs(this.visas, keyOf, values, exceptId);
  }

  findResidence(values: ResidenceRecord, exceptId?: string): Residence | undefined {
    const keyOf = (card: ResidenceRecord) => [
      formatName(card.residenceDocumentNumber),
      countryOf(card.countryOfIssue),
    ];
    return sameAs(this.residences, keyOf, values, exceptId);
  }

  /** The stored address of the same place, whatever it is called. */
  findDestinationAddress(values: AddressRecord, exceptId?: string): DestinationAddress | undefined {
    const keyOf = ({ street, city, stateCode, postalCode, countryCode }: AddressRecord) => [
      ...[street, city, stateCode, postalCode].map(formatName),
      countryOf(countryCode),
    ];
    return sameAs(this.destinationAddresses, keyOf, values, exceptId);
  }

  passportExists(values: PassportRecord, exceptId?: string): boolean {
    return this.findPassport(values, exceptId) !== undefined;
  }

  visaExists(values: VisaRecord, exceptId?: string): boolean {
    return this.findVisa(values, exceptId) !== undefined;
  }

  residenceExists(values: ResidenceRecord, exceptId?: string): boolean {
    return this.findResidence(values, exceptId) !== undefined;
  }

  destinationAddressExists(values: AddressRecord, exceptId?: string): boolean {
    return this.findDestinationAddress(values, exceptId) !== undefined;
  }
}
