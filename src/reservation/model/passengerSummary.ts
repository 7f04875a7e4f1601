import type { PassengerInfoRecord, PassengerRecord, PhoneRecord, SeatRecord } from './record';

/** The flat record that a summary is made of; any field may be missing. */
interface PassengerSummaryRecord {
  nameNumber?: string;
  type?: string;
  couponStatus?: string;
  firstName?: string;
  lastName?: string;
  ffNumber?: string;
  seats?: SeatRecord[];
  passengerDetails?: Partial<PassengerRecord['passengerDetails']>;
  passengerInfo?: Partial<PassengerInfoRecord>;
  ticketInfo?: Partial<PassengerRecord['ticketInfo']>;
}

/** A passenger in short: name, contact data and check-in state. The full one is in `reservationPassenger`. */
// Kept, though nothing uses it yet.
export class PassengerSummary {
  readonly name: string;
  readonly nameNumber: string;
  readonly paxType: string;
  readonly phones: PhoneRecord[];
  readonly emails?: string[];
  readonly dateOfBirth?: string;
  readonly gender?: string;
  readonly couponStatus: string;
  readonly seats: SeatRecord[];
  readonly ffNumber: string;
  readonly eticket?: string;

  constructor(record: PassengerSummaryRecord = {}) {
    const { passengerDetails, passengerInfo } = record;
    this.name = [
      record.firstName || passengerDetails?.firstName || '',
      record.lastName || passengerDetails?.lastName || '',
    ].join(' ');
    this.nameNumber = record.nameNumber || '';
    this.paxType = record.type || '';
    this.phones = passengerInfo?.phones ?? [];
    this.emails = passengerInfo?.emails;
    this.dateOfBirth = passengerInfo?.dateOfBirth;
    this.gender = passengerInfo?.gender;
    this.couponStatus = record.couponStatus || '';
    this.seats = record.seats ?? [];
    this.ffNumber = record.ffNumber || '';
    this.eticket = record.ticketInfo?.eticket;
  }

  /** The address given first; nothing when the list is empty, null without a list. */
  // Kept, though nothing uses it yet.
  firstEmail(): string | null | undefined {
    return this.emails ? this.emails[0] : null;
  }

  /** The address given last; null without any. */
  // Kept, though nothing uses it yet.
  lastEmail(): string | null {
    return this.emails?.at(-1) ?? null;
  }

  /** The phone given first; null without any. */
  // Kept, though nothing uses it yet.
  firstPhone(): PhoneRecord | null {
    return this.phones[0] ?? null;
  }

  /** The phone given last; null without any. */
  // Kept, though nothing uses it yet.
  lastPhone(): PhoneRecord | null {
    return this.phones.at(-1) ?? null;
  }

  /**
   * The passenger has checked in for the flight of the summary's coupon, and has not flown yet.
   *
   * @deprecated `checkinOf` knows every flight of the leg.
   */
  // Kept, though nothing uses it yet.
  isAlreadyCheckinInSegment(): boolean {
    return this.couponStatus === 'CKIN';
  }
}
