/*
 * Builds the models of passports, visas and residence cards from one class factory and rates how
 * valid a document is on a given day. documentModel receives the blank record and the name of the
 * field that tells whether the document was scanned; the exported classes extend its result. A
 * status comes from the expiry first, and the scan counts only when the expiry raises no concern.
 * Callers pass `now`, so no method reads the clock.
 */
import { wallClock } from '@/core/dates/wallClock';
import { DocumentValidityStatus } from '@/core/reservation/travelerForms';
import { fill } from '@/core/validation/recordModel';
import { BLANK_PASSPORT, BLANK_RESIDENCE, BLANK_VISA } from './blanks';
import type { Identified, PassportRecord } from './records';
import { idOf } from './records';

/** Many countries refuse a document that has less than this left. */
const EXPIRING_SOON_MONTHS = 6;

/** What passports, visas and residence cards have in common. Today is the day on the phone's calendar. */
export interface TravelDocument extends Identified {
  readonly id: string;
  readonly expirationDate: string;
  /** From the day of expiry itself. */
  isExpired(now: number): boolean;
  isExpiringSoon(now: number): boolean;
  getValidityStatus(now: number): DocumentValidityStatus;
}

/**
 * True from the day that lies monthsBefore ahead of the expiry. For an expiry of 2031-03-10 and 6
 * months that is 2030-09-10, whatever the hour. An empty or unreadable date is invalid and gives
 * false, so such a document never expires.
 */
function hasBegun(now: number, expirationDate: string, monthsBefore: number): boolean {
  const day = wallClock(expirationDate).subtract(monthsBefore, 'month');
  return day.isValid() && !wallClock(now).isBefore(day, 'day');
}

function documentModel<Fields extends { expirationDate: string }>(
  blank: Fields,
  scanned: keyof Fields,
): new (
  record?: unknown,
) => Fields & TravelDocument {
  // The fields of the blank are set at run time by fill, which TypeScript cannot see in the class;
  // the cast to never at the end lets the declared return type vouch for them.
  return class implements TravelDocument {
    readonly id: string;
    readonly expirationDate: string;
    /** Naming no expiry at all counts as ending today; an empty one as never ending. */
    private readonly isUndated: boolean;
    private readonly isScanned: boolean;

    constructor(record?: PassportRecord | null) {
      const fields = fill(this, blank, record);
      this.id = idOf(record);
      this.expirationDate = fields.expirationDate;
      // Asks the raw record, because after fill a missing date can no longer be told from an empty
      // one. A missing record counts as undated too.
      this.isUndated = record?.expirationDate === undefined;
      this.isScanned = fields[scanned] === true;
    }

    isExpired(now: number): boolean {
      return this.isUndated || hasBegun(now, this.expirationDate, 0);
    }

    isExpiringSoon(now: number): boolean {
      return !this.isExpired(now) && hasBegun(now, this.expirationDate, EXPIRING_SOON_MONTHS);
    }

    getValidityStatus(now: number): DocumentValidityStatus {
      if (this.isExpired(now)) return DocumentValidityStatus.EXPIRED;
      if (this.isExpiringSoon(now)) return DocumentValidityStatus.EXPIRING_SOON;
      return this.isScanned ? DocumentValidityStatus.VERIFIED : DocumentValidityStatus.UNVERIFIED;
    }
  } as never;
}

export class Passport extends documentModel(BLANK_PASSPORT, 'scannedPassport') {}

export class Visa extends documentModel(BLANK_VISA, 'scannedVisa') {}

export class Residence extends documentModel(BLANK_RESIDENCE, 'scannedResidence') {
  constructor(record?: unknown) {
    // Filling beforehand turns a missing expirationDate into "", so a card that names no expiry
    // counts as never ending, whereas such a passport or visa counts as expired.
    super(fill({}, BLANK_RESIDENCE, record));
  }
}
