import { dayjs } from '@/core/dates/language';
import { wallClock } from '@/core/dates/wallClock';
import { convertIso2ToIso3 } from '@/core/places/countries';
import { capitalize, isNotEmptyString } from '@/core/text/text';
import { orNull, recordModel, recordsOf } from '@/core/validation/recordModel';
import type { DocumentRecord } from '@/reservation/model/record';
import type { UnPaidCarryOnV } from './checkinRecord';
import { EMPTY_COUNTRY, MISSING_DOCS, recognisedCodes } from './missingDocs';

export interface DocumentsPassengerRecord {
  passengerNameNumber: string;
  lastName: string;
  type: string;
  gender: string;
  birthDate: string;
  nationality: string | null;
  countryOfResidence: string;
  checkinStatus: string;
  /** One for each flight of the airline's own. */
  passengerIds: string[];
  /** The passenger's id in a partner's check-in. */
  passengerIdSkyteam: string;
  missingCheckinRequiredFields: string[];
  missingCheckinOptionalFields: string[];
  timaticInfoList: { timaticStatus?: string }[];
  passportValidations: string[];
  timaticRQ: { returnDate?: string; stayType?: string } | null;
  passport: {
    number?: string;
    expirationDate?: string;
    issueCountry?: string;
    nationality?: string;
    passportScanned?: boolean;
    scannedPassport?: boolean;
  } | null;
  visa: DocumentRecord | null;
  destinationAddress: DocumentRecord | null;
  /** An agent has to look at this passenger. */
  sprinklr: boolean;
  unPaidCarryOnV: UnPaidCarryOnV[];
}

interface DocumentsLegRecord {
  legCode?: string;
  legEntity?: string;
  codeShare?: boolean;
  sdsProvider?: string;
  selectedLeg?: boolean;
  segments?: {
    segmentCode?: string;
    passengerItineraryList?: { passengerNameNumber?: string; editCodeList?: unknown[] }[] | null;
  }[];
}

export interface PassengerDocumentsRecord {
  reservationCode?: string;
  travelPartyId?: string;
  trips?: unknown;
  mandates?: unknown;
  bookedLegCollection?: DocumentsLegRecord[];
  passengers?: Partial<DocumentsPassengerRecord>[];
  lastUpdated?: string;
  statusCode?: number;
}

const GENDERS = new Map([
  ['F', 'Female'],
  ['M', 'Male'],
  ['U', 'UNKNOWN'],
  ['X', 'UNSPECIFIED'],
]);

const OK_TO_BOARD = 'OK TO BOARD';
const TOO_OLD = 'PASSPORT_NOT_ACCEPTED_ISSUED_MORE_THAN';
const PASSPORT_YEARS = 10;

/** How a validation says for how long a passport must outlast the trip: "PASSPORT_VALID_FOR_6_MONTHS". */
const VALID_MONTHS = /VALID\D*(\d+)_MONTHS?/;

export class DocumentsPassenger extends recordModel<DocumentsPassengerRecord>({
  passengerNameNumber: '',
  lastName: '',
  type: '',
  gender: '',
  birthDate: '',
  nationality: orNull(''),
  countryOfResidence: '',
  checkinStatus: '',
  passengerIds: [],
  passengerIdSkyteam: '',
  missingCheckinRequiredFields: [],
  missingCheckinOptionalFields: [],
  timaticInfoList: [],
  passportValidations: [],
  timaticRQ: orNull({}),
  passport: orNull({}),
  visa: orNull({}),
  destinationAddress: orNull({}),
  sprinklr: false,
  unPaidCarryOnV: [],
}) {
  constructor(record?: unknown) {
    super(record);
    this.gender = GENDERS.get(this.gender) ?? '';
    this.missingCheckinRequiredFields = this.missingCheckinRequiredFields.filter(isNotEmptyString);
    this.passportValidations = this.passportValidations.filter(isNotEmptyString);
    this.timaticInfoList = recordsOf(this.timaticInfoList);
  }

  /** As check-in holds it. */
  getLastName(): string {
    return this.lastName;
  }

  isSprinklr(): boolean {
    return this.sprinklr;
  }

  getTimaticStatus(): string | undefined {
    return this.timaticInfoList[0]?.timaticStatus;
  }

  isOkToBoard(): boolean {
    return this.timaticInfoList.length === 0 || String(this.getTimaticStatus()).startsWith(OK_TO_BOARD);
  }
}

export class PassengerItineraryList extends recordModel({
  passengerNameNumber: '',
  editCodeList: [] as unknown[],
}) {}

export class Segment extends recordModel({
  segmentCode: '',
  passengerItineraryList: [] as PassengerItineraryList[],
}) {
  constructor(record?: unknown) {
    super(record);
    this.passengerItineraryList = recordsOf(this.passengerItineraryList).map(
      (entry) => new PassengerItineraryList(entry),
    );
  }

  /** What may still be edited of the passenger on this flight; nothing for somebody who is not on it. */
  getPaxByNameNumber(nameNumber: string): PassengerItineraryList | undefined {
    return this.passengerItineraryList.find(({ passengerNameNumber }) => passengerNameNumber === nameNumber);
  }
}

export class LegCollection extends recordModel({
  legCode: '',
  legEntity: '',
  sdsProvider: '',
  codeShare: false as boolean,
  selectedLeg: false as boolean,
  segments: [] as Segment[],
}) {
  constructor(record?: unknown) {
    super(record);
    this.segments = recordsOf(this.segments).map((segment) => new Segment(segment));
  }

  /** The codes of the leg's flights, in travel order. */
  // Kept, though nothing uses it yet.
  getSegmentsIds(): string[] {
    return this.segments.map(({ segmentCode }) => segmentCode);
  }

  isCodeshare(): boolean {
    return this.codeShare;
  }

  isDomesticLeg(): boolean {
    return this.legEntity === 'DOM';
  }
}

/** What each passenger still owes for a leg. An empty model finds nothing missing: ask `existData` first. */
export class PassengerDocuments {
  readonly passengersCollection: DocumentsPassenger[];
  readonly bookedLegCollection: LegCollection[];
  readonly travelPartyId: string;
  readonly trips: unknown;
  readonly mandates: unknown;
  readonly lastUpdated: string;
  readonly reservationCode: string;
  readonly statusCode: number | null;

  constructor(record?: PassengerDocumentsRecord | null) {
    this.passengersCollection = recordsOf(record?.passengers).map(
      (passenger) => new DocumentsPassenger(passenger),
    );
    this.bookedLegCollection = recordsOf(record?.bookedLegCollection).map((leg) => new LegCollection(leg));
    this.travelPartyId = record?.travelPartyId ?? '';
    this.trips = record?.trips ?? null;
    this.mandates = record?.mandates ?? null;
    this.lastUpdated = record?.lastUpdated ?? '';
    this.reservationCode = record?.reservationCode ?? '';
    this.statusCode = record?.statusCode ?? null;
  }

  existData(): boolean {
    return this.passengersCollection.length > 0;
  }

  getCurrentLeg(): LegCollection | undefined {
    return this.bookedLegCollection.find(({ selectedLeg }) => selectedLeg);
  }

  isCodeShareByLeg(legCode: string): boolean {
    return this.bookedLegCollection.some((leg) => leg.legCode === legCode && leg.isCodeshare());
  }

  getPassengerInfoByNameNumber(nameNumber?: string): DocumentsPassenger | undefined {
    return this.passengersCollection.find(({ passengerNameNumber }) => passengerNameNumber === nameNumber);
  }

  private passenger(nameNumber?: string): DocumentsPassenger {
    return this.getPassengerInfoByNameNumber(nameNumber) ?? new DocumentsPassenger();
  }

  getMissingDocumentsByPax(nameNumber?: string, isInternational = true): string[] {
    return recognisedCodes(this.passenger(nameNumber).missingCheckinRequiredFields, isInternational);
  }

  /** The three letters of the country that asks for the visa, or else for the residence card. */
  getCountryDestinationBypax(nameNumber: string, isVisa = true): string {
    const document = isVisa ? MISSING_DOCS.VISA : MISSING_DOCS.PERMANENT_RESIDENT_CARD;
    const code = this.passenger(nameNumber).missingCheckinRequiredFields.find((each) =>
      each.includes(document),
    );
    return convertIso2ToIso3(code?.split('_').at(-1)) ?? EMPTY_COUNTRY;
  }

  /** The kind of stay and the day of return that the passenger has declared; null unless both are known. */
  // Kept, though nothing uses it yet.
  getStayAndReturnByPax(nameNumber: string): { returnDate: string; stayType: string } | null {
    const { returnDate, stayType } = this.passenger(nameNumber).timaticRQ ?? {};
    return returnDate && stayType
      ? { returnDate: capitalize(returnDate), stayType: capitalize(stayType) }
      : null;
  }

  /** The documents as a partner's check-in holds them. */
  getDocsSkyteamByNameNumber(nameNumber: string) {
    const { birthDate, countryOfResidence, destinationAddress, gender, nationality, passport, visa } =
      this.passenger(nameNumber);
    return {
      birthDate,
      countryOfResidence,
      destinationAddress,
      gender,
      nationality,
      passport: passport && {
        documentNumber: passport.number,
        expirationDate: passport.expirationDate,
        issuingCountry: passport.issueCountry,
        nationality: passport.nationality,
        passportScanned: passport.passportScanned,
        scannedPassport: passport.scannedPassport,
      },
      visa,
    };
  }

  // Passports

  getPassportValidationsByPax(nameNumber: string): string[] {
    return this.passenger(nameNumber).passportValidations;
  }

  /** The destination takes no passport of more than ten years, and this one may be such. */
  showWarningPassport(now: number, nameNumber: string, expirationDate = ''): boolean {
    return (
      this.getPassportValidationsByPax(nameNumber).some((validation) => validation.includes(TOO_OLD)) &&
      Math.abs(dayjs(expirationDate || null).diff(now, 'year')) >= PASSPORT_YEARS
    );
  }

  /** For how many months the passport must outlast the trip; null where the airline sets no limit. */
  getPassportValidStayMonthsByPax(nameNumber: string): number | null {
    const months = this.getPassportValidationsByPax(nameNumber).map((each) => VALID_MONTHS.exec(each)?.[1]);
    const limit = months.find(Boolean);
    return limit ? Number(limit) : null;
  }

  /** The passport runs out before the trip is over. */
  showPassportExpirationMessage(expirationDate?: string | null, arrivalDateTime?: string | null): boolean {
    return wallClock(expirationDate).isBefore(wallClock(arrivalDateTime), 'day');
  }

  // Boarding

  getTimaticStatusByPax(nameNumber: string): string | undefined {
    return this.passenger(nameNumber).getTimaticStatus();
  }

  /** The different results of these passengers in one text. */
  getTimaticStatus(nameNumbers: readonly string[]): string {
    const statuses = nameNumbers.flatMap((nameNumber) => this.getTimaticStatusByPax(nameNumber) || []);
    return [...new Set(statuses)].join('|') || 'NA';
  }

  /** An answer is about one leg, so the leg changes nothing. */
  isPassengerOkToBoard(nameNumber: string, _legCode?: string): boolean {
    return this.passenger(nameNumber).isOkToBoard();
  }

  /** Check-in does not know the passenger on every flight of the leg. */
  // Kept, though nothing uses it yet.
  isIdsErrorByPax(nameNumber: string): boolean {
    const { passengerIdSkyteam, passengerIds } = this.passenger(nameNumber);
    const leg = this.getCurrentLeg();
    return leg?.isCodeshare() ? passengerIdSkyteam === '' : passengerIds.length < (leg?.segments.length || 1);
  }

  getFunnelCKIMetricData() {
    return this.bookedLegCollection.flatMap(({ codeShare, legCode, segments }) =>
      segments.flatMap(({ segmentCode }) =>
        this.passengersCollection.map((passenger) => ({
          isSeamless: codeShare,
          legCode,
          passengerNameNumber: passenger.passengerNameNumber,
          segmentCode,
          timaticStatus: passenger.getTimaticStatus(),
        })),
      ),
    );
  }
}
