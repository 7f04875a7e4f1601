import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { PassengerType } from '@/core/reservation/passengerType';
import { isOnFile } from '@/reservation/model/isOnFile';
import type {
  LegRecord,
  PassengerInfoRecord,
  PassengerRecord,
  ReservationRecord,
  SegmentRecord,
} from '@/reservation/model/record';
import { isRefundedTicket, USED_COUPON_STATUSES } from '@/reservation/model/vocabulary';
import { changeReservation, reservationOf } from '../reservations/reservations';
import type { World } from '../world';

/** What the airline says of a passenger beyond what the reservation holds. */
export interface Verdict {
  /** Codes that are asked for on top of those of the route, until the reservation holds what they name. */
  missing?: string[];
  /** May not check in, for this reason; the empty text names none. */
  reason?: string | null;
  /** Gets no boarding pass in the app, for this reason. */
  reasonBoardingPass?: string | null;
  selectee?: boolean;
  /** False for somebody who is checked in and still waits for the pass. */
  hasPass?: boolean;
  /** The flight of the leg on which the check-in fails; 1 for the first. */
  refusedFlight?: number | null;
  isOkToBoard?: boolean;
  /** An agent has to look at the passenger. */
  sprinklr?: boolean;
}

const verdicts = (): Map<string, Verdict> =>
  new Map<string, Verdict>([
    ['INTL25/02.01', { missing: ['VISA_US', 'DESTINATION_ADDRESS', 'RETURN_DATE', 'EMERGENCY_CONTACT'] }],
    ['GRUP26/05.01', { isOkToBoard: false }],
  ]);

const placeOf = ({ reservationCode }: ReservationRecord, { passengerNameNumber }: PassengerRecord): string =>
  `${reservationCode}/${passengerNameNumber}`;

export const verdictOf = (record: ReservationRecord, passenger: PassengerRecord, world: World): Verdict =>
  world.of(verdicts).get(placeOf(record, passenger)) ?? {};

/** The field of the reservation that answers a code. */
const FIELDS: [code: string, field: keyof PassengerInfoRecord, empty: '' | null | []][] = [
  ['BIRTH_DATE', 'dateOfBirth', ''],
  ['CANADIAN_TRAVELLER_NUMBER', 'travelerNumber', null],
  ['COUNTRY_OF_RESIDENCE', 'countryResidence', ''],
  ['DESTINATION_ADDRESS', 'destinationAddress', null],
  ['EMAIL', 'emails', []],
  ['EMERGENCY_CONTACT', 'emergencyContact', null],
  ['FFN', 'ffNumber', ''],
  ['GENDER', 'gender', ''],
  ['KNOWN_TRAVELLER_NUMBER', 'travelerNumber', null],
  ['PASSENGER_TRACING_CONTACT_EMAIL', 'emails', []],
  ['PASSENGER_TRACING_CONTACT_PHONE', 'phones', []],
  ['PASSPORT', 'passport', null],
  ['PERMANENT_RESIDENT_CARD', 'permanentResidentCard', null],
  ['PHONE', 'phones', []],
  ['REDRESS_NUMBER', 'redressNumber', null],
  ['RETURN_DATE', 'timaticRQ', null],
  ['TAOK', 'taok', ''],
  ['VISA', 'visa', null],
];

const NATIONALITY = 'NATIONALITY_DOM';

/** Filled in on another site: the airline never learns of it, and holds nobody back for it. */
const WEB_FORM = 'e-Ticket';

const fieldOf = (code: string) => FIELDS.find(([start]) => code.startsWith(start));

function holds({ passengerDetails, passengerInfo }: PassengerRecord, code: string): boolean {
  if (code === NATIONALITY) return passengerDetails.nationality !== '';
  const [, field] = fieldOf(code) ?? [];
  // Who lives in a country needs no visa for it, and the other way round.
  if (field === 'visa' || field === 'permanentResidentCard')
    return isOnFile(passengerInfo.visa) || isOnFile(passengerInfo.permanentResidentCard);
  const value = field && passengerInfo[field];
  return Array.isArray(value) ? value.length > 0 : Boolean(value);
}

export const isInfant = ({ passengerInfo }: PassengerRecord): boolean =>
  passengerInfo.type === PassengerType.INFANT;

export const isDomestic = ({ legEntity }: LegRecord): boolean => legEntity === 'DOM';

export const isCheckedIn = ({ ticketInfo }: PassengerRecord, segmentCode: string): boolean =>
  ticketInfo.coupons.some(
    (coupon) => coupon.segmentCode === segmentCode && USED_COUPON_STATUSES.includes(coupon.couponStatus),
  );

export const isRefunded = ({ ticketInfo }: PassengerRecord): boolean => isRefundedTicket(ticketInfo.coupons);

/** What the passenger still owes for the leg. Writing it into the reservation is all that it takes to clear a code. */
export function missingOf(
  record: ReservationRecord,
  leg: LegRecord,
  passenger: PassengerRecord,
  world: World,
) {
  if (leg.segments.every(({ segmentCode }) => isCheckedIn(passenger, segmentCode))) return [];
  const isToHavana = leg.segments.some(({ arrivalAirport }) => arrivalAirport === 'HAV');
  const asked = [
    'PASSPORT',
    ...(isToHavana && !isInfant(passenger) ? ['TAOK'] : []),
    ...(verdictOf(record, passenger, world).missing ?? []),
  ];
  // No form of a domestic leg sends a passport.
  return [...new Set(asked)].filter(
    (code) => !holds(passenger, code) && !(isDomestic(leg) && code === 'PASSPORT'),
  );
}

export const isOkToBoard = (
  record: ReservationRecord,
  leg: LegRecord,
  passenger: PassengerRecord,
  world: World,
) =>
  verdictOf(record, passenger, world).isOkToBoard !== false &&
  missingOf(record, leg, passenger, world).every((code) => code === WEB_FORM);

/** The flight takes check-ins now. */
export const isOpen = ({ windowSegmentStatus }: SegmentRecord): boolean => windowSegmentStatus === 'CKI';

/** Why the passenger may not check in on the leg: a reason, the empty text for none given, nothing when they may. */
export function refusalOf(
  record: ReservationRecord,
  leg: LegRecord,
  passenger: PassengerRecord,
  world: World,
) {
  const { reason, sprinklr } = verdictOf(record, passenger, world);
  if (record.typeReservation !== 'PAID') return 'reservation_not_paid';
  if (isRefunded(passenger)) return 'ticket_refunded';
  if (leg.segments.some(({ status }) => status === FLIGHT_STATUS.CANCELLED)) return 'flight_cancelled';
  // Who was rebooked on the way checks in for what is left of it.
  const next = leg.segments.find(({ remainingSegmentTimeToDeparture: left }) => (left ?? 0) >= 0);
  if (next?.windowSegmentStatus === 'MYB') return 'checkin_not_open';
  // On standby each flight has a check-in of its own.
  if (!next || !(record.isStandBy ? leg.segments.some(isOpen) : isOpen(next))) return 'checkin_closed';
  return reason ?? (sprinklr ? '' : undefined);
}

export function changePassengers(
  code: string,
  world: World,
  change: (passenger: PassengerRecord) => Partial<PassengerRecord> | undefined,
): void {
  changeReservation(code, world, (record) => ({
    ...record,
    passengers: record.passengers.map((passenger) => ({ ...passenger, ...change(passenger) })),
  }));
}

/** The passenger without what the codes name. */
function lacking({ passengerDetails, passengerInfo }: PassengerRecord, codes: readonly string[]) {
  const emptied = codes.map(fieldOf).flatMap((row) => (row ? [[row[1], row[2]]] : []));
  return {
    passengerDetails: { ...passengerDetails, ...(codes.includes(NATIONALITY) && { nationality: '' }) },
    passengerInfo: { ...passengerInfo, ...Object.fromEntries(emptied) },
  };
}

export interface CheckinChange extends Verdict {
  code: string;
  /** A name number; everybody without one. */
  passenger?: string;
}

/** Sets what the airline says of a passenger. What is to be missing leaves the reservation. */
export function changeCheckin({ code, passenger, ...verdict }: CheckinChange, world: World): Verdict[] {
  const record = reservationOf(code ?? '', world);
  const meant =
    record?.passengers.filter((each) => !passenger || each.passengerNameNumber === passenger) ?? [];
  if (!record || meant.length === 0) throw new Error(`There is no such passenger in a trip "${code}"`);
  changePassengers(code, world, (each) =>
    meant.some(({ id }) => id === each.id) ? lacking(each, verdict.missing ?? []) : undefined,
  );
  return meant.map((each) => {
    const changed = { ...verdictOf(record, each, world), ...verdict };
    world.of(verdicts).set(placeOf(record, each), changed);
    return changed;
  });
}
