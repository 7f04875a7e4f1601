import { PassengerType } from '@/core/reservation/passengerType';
import { initialsOf } from '@/core/text/text';
import { fill, orNull, recordModel, recordsOf } from '@/core/validation/recordModel';
import type {
  ExtraRecord,
  PassengerDetailsRecord,
  PassengerInfoRecord,
  PassengerRecord,
  PhoneRecord,
  SeatRecord,
  SpecialRequestRecord,
  TicketInfoRecord,
} from './record';
import { capitalize, isRefundedTicket } from './vocabulary';

const PASSENGER_DEFAULTS: PassengerRecord = {
  id: '',
  passengerNameNumber: '',
  nameNumber: '',
  passengerInfant: '',
  priorityCode: '',
  upgradeCode: '',
  passengerDetails: { firstName: '', lastName: '', nationality: '' },
  passengerInfo: {
    type: '',
    originalType: '',
    dateOfBirth: '',
    gender: '',
    emails: [],
    phones: [],
    ffNumber: '',
    ffProgram: '',
    ffTierLevel: '',
    ffName: '',
    beneficiaryTier: '',
    countryResidence: '',
    taok: '',
    passport: orNull({}),
    visa: orNull({}),
    permanentResidentCard: orNull({}),
    emergencyContact: orNull({}),
    destinationAddress: orNull({}),
    travelerNumber: orNull({ code: '', number: '' }),
    redressNumber: orNull({ country: '', number: '' }),
  },
  ticketInfo: { eticket: '', coupons: [] },
  ancillaries: [],
  seats: [],
  ssrs: [],
  isWheelChair: false,
  meals: [],
};

const EXTRA_DEFAULTS: ExtraRecord = {
  id: '',
  status: '',
  code: '',
  groupCode: '',
  nameDescription: '',
  currency: {},
  emd: '',
  passengerId: '',
  segmentCode: '',
};

const SEAT_DEFAULTS: SeatRecord = { ...EXTRA_DEFAULTS, seatCode: '' };

const PHONE_DEFAULTS: PhoneRecord = { number: '', countryCode: '' };

/** A passenger record with every field in place, also those of its inner records. */
export function completePassenger(record: Partial<PassengerRecord> | null | undefined): PassengerRecord {
  const passenger = fill({}, PASSENGER_DEFAULTS, record);
  const { passengerDetails, passengerInfo, ticketInfo } = PASSENGER_DEFAULTS;
  passenger.passengerDetails = fill<PassengerDetailsRecord>({}, passengerDetails, passenger.passengerDetails);
  passenger.passengerInfo = fill<PassengerInfoRecord>({}, passengerInfo, passenger.passengerInfo);
  passenger.ticketInfo = fill<TicketInfoRecord>({}, ticketInfo, passenger.ticketInfo);
  passenger.ticketInfo.coupons = recordsOf(passenger.ticketInfo.coupons);
  passenger.passengerInfo.emails = passenger.passengerInfo.emails.filter(
    (email) => typeof email === 'string',
  );
  passenger.passengerInfo.phones = recordsOf(passenger.passengerInfo.phones).map((phone) =>
    fill({}, PHONE_DEFAULTS, phone),
  );
  passenger.ancillaries = recordsOf(passenger.ancillaries).map((extra) => fill({}, EXTRA_DEFAULTS, extra));
  passenger.seats = recordsOf(passenger.seats).map((seat) => fill({}, SEAT_DEFAULTS, seat));
  passenger.ssrs = recordsOf(passenger.ssrs);
  // These win over the passenger's other names, extras and seats, so one that is of no use has to go.
  for (const name of ['firstName', 'lastName'] as const) {
    if (name in passenger && typeof passenger[name] !== 'string') delete passenger[name];
  }
  for (const name of ['allAncillaries', 'allSeats'] as const) {
    if (Array.isArray(passenger[name])) passenger[name] = recordsOf<SeatRecord>(passenger[name]);
    else if (name in passenger) delete passenger[name];
  }
  return passenger;
}

/** Special-request codes of the kinds of wheelchair. */
const WHEELCHAIR_CODES: readonly string[] = ['WCHR', 'WCHS', 'WCHC', 'WCBD', 'WCBW', 'WCMP', 'WCLB', 'WCOB'];

const PAID = 'PAID';
const ON_HOLD = 'ONHOLD';
const BAGGAGE_GROUP = 'BG';
const WHOLE_RESERVATION_GROUP = '99';
const ADD_ON_CARRY_ON = '07X';
const CARRY_ON = '0CZ';

export const isPaid = ({ status }: ExtraRecord): boolean => status === PAID;

/** Reserved for the passenger, but not paid. */
export const isHeld = ({ status }: ExtraRecord): boolean => status === ON_HOLD;

export const isBaggage = ({ code, groupCode }: ExtraRecord): boolean =>
  groupCode === BAGGAGE_GROUP || code === ADD_ON_CARRY_ON || code === CARRY_ON;

/** The extra or request belongs to one of the segments; it may belong to several. */
export const isOnSegments = (
  { segmentCode }: Pick<SpecialRequestRecord, 'segmentCode'>,
  segmentCodes: readonly string[],
): boolean => (segmentCode ? segmentCode.split('.').some((code) => segmentCodes.includes(code)) : false);

/** A passenger of a reservation. The short view is `PassengerSummary`. */
export class Passenger extends recordModel<PassengerRecord>(PASSENGER_DEFAULTS) {
  readonly isPassengerChild: boolean;

  constructor(
    record?: Partial<PassengerRecord> | null,
    /** The infant on this passenger's lap. */
    readonly passengerInfantData?: PassengerRecord,
  ) {
    super(completePassenger(record));
    this.isPassengerChild = this.passengerInfo.type === PassengerType.CHILD;
  }

  getFirstName(): string {
    return this.firstName || this.passengerDetails.firstName;
  }

  getLastName(): string {
    return this.lastName || this.passengerDetails.lastName;
  }

  getDisplayFirstName(): string {
    return capitalize(this.getFirstName());
  }

  getDisplayLastName(): string {
    return capitalize(this.getLastName());
  }

  getDisplayName(): string {
    return [this.getDisplayFirstName(), this.getDisplayLastName()].filter(Boolean).join(' ');
  }

  /** "Ana + Emilia" */
  getDisplayFirstNameWithInfant(): string {
    const infant = capitalize(this.passengerInfantData?.passengerDetails.firstName);
    return [this.getDisplayFirstName(), infant].filter(Boolean).join(' + ');
  }

  getDisplayNameInitialsWithOutInfant(): string {
    return initialsOf(this.getFirstName(), this.getLastName());
  }

  /** The tier level code, "ELT" and "ELP" for the alliance's; nothing for a passenger without one. */
  getSkyTierLevel(): string | undefined {
    return this.passengerInfo.ffTierLevel || undefined;
  }

  /** The tier that another member of the party shares with this passenger. */
  getBeneficiaryTier(): string | undefined {
    return this.passengerInfo.beneficiaryTier || undefined;
  }

  hasBeneficiaryTier(): boolean {
    return this.getBeneficiaryTier() !== undefined;
  }

  getFFNumber(): string {
    return this.passengerInfo.ffNumber;
  }

  getWheelChairs(): SpecialRequestRecord[] {
    return this.ssrs.filter(({ code }) => WHEELCHAIR_CODES.includes(code));
  }

  hasWheelChair(): boolean {
    return this.isWheelChair || this.getWheelChairs().length > 0;
  }

  /** Has one on any of the segments. A wheelchair for which the reservation names no flight is for all of them. */
  hasWheelChairOn(segmentCodes: readonly string[]): boolean {
    const named = this.getWheelChairs().filter(({ segmentCode }) => typeof segmentCode === 'string');
    return named.length > 0 ? named.some((each) => isOnSegments(each, segmentCodes)) : this.hasWheelChair();
  }

  /** The money for the ticket was given back, so the passenger does not fly. */
  isRefunded(): boolean {
    return isRefundedTicket(this.ticketInfo.coupons);
  }

  isInfant(): boolean {
    return this.passengerInfo.type === PassengerType.INFANT;
  }

  /** Flies in a seat of their own, for which there is something to sell. */
  takesSeat(): boolean {
    return !this.isInfant() && !this.isRefunded();
  }

  hasMeal(): boolean {
    return this.meals.length > 0;
  }

  getSeatsBySegmentCode(segmentCode: string): SeatRecord[] {
    return this.seats.filter((seat) => isOnSegments(seat, [segmentCode]));
  }

  /** The seats on the given segments, by their codes as travellers know them: 7A for 07A. */
  getSeatbyAffectedleg(segmentCodes: readonly string[]): string[] {
    return this.seats
      .filter((seat) => isOnSegments(seat, segmentCodes))
      .map(({ seatCode }) => seatCode.replace(/^0+/, ''));
  }

  getAllPaidBaggageByLegCode(segmentCodes: readonly string[]): ExtraRecord[] {
    return this.ancillaries.filter(
      (extra) => isPaid(extra) && isBaggage(extra) && isOnSegments(extra, segmentCodes),
    );
  }

  /** Paid extras other than baggage. A carry-on outside the baggage group counts as both. */
  getAllPaidExtrasByLegCode(segmentCodes: readonly string[]): ExtraRecord[] {
    return this.ancillaries.filter((extra) => {
      if (!isPaid(extra) || extra.groupCode === BAGGAGE_GROUP || extra.code === ADD_ON_CARRY_ON) return false;
      return extra.segmentCode
        ? isOnSegments(extra, segmentCodes)
        : extra.groupCode === WHOLE_RESERVATION_GROUP;
    });
  }

  transformTicketInfo(ticketInfo?: Partial<TicketInfoRecord> | null) {
    return {
      coupons: recordsOf<TicketInfoRecord['coupons'][number]>(ticketInfo?.coupons).map(
        ({ couponNumber, couponStatus, segmentCode }) => ({
          couponNumber: couponNumber ? String(couponNumber) : null,
          couponStatus: couponStatus || null,
          segmentCode: segmentCode || null,
        }),
      ),
      eticket: ticketInfo?.eticket || null,
    };
  }

  /** The passenger as the fraud screening of a payment wants it. */
  transformPassengerToCybersource(item?: { unitPrice?: number } | null) {
    const { passengerDetails, passengerInfo, passengerNameNumber, ticketInfo } = this;
    return {
      email: passengerInfo.emails[0]?.toLowerCase() ?? '',
      firstName: passengerDetails.firstName.toLowerCase() || null,
      lastName: passengerDetails.lastName.toLowerCase() || null,
      nameRefNumber: passengerNameNumber || null,
      phone: passengerInfo.phones[0]?.number ?? '',
      ticketInfo: this.transformTicketInfo(ticketInfo),
      type: passengerInfo.type || null,
      unitPrice: item?.unitPrice ?? 0,
    };
  }
}
