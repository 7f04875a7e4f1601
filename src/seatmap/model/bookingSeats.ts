import { FareFamily } from '@/core/reservation/fareFamilies';
import { PassengerType } from '@/core/reservation/passengerType';
import { capitalize } from '@/reservation/model/vocabulary';
import { Ancillaries } from '@/telemetry/analytics/vocabulary';
import type { CartSeatEntry, Party } from './party';
import { cartSeatEntry } from './party';

type Seats = readonly { segmentCode: string; seatLabel: string }[] | null;

interface BookingPassenger {
  passengerNameNumber: string;
  passengerInfant?: string | null;
  passengerDetails?: { firstName?: string | null; lastName?: string | null } | null;
  passengerInfo?: { isWheelChair?: boolean; type?: string | null } | null;
  seat?: Seats;
}

/** What the seats need of a booking's cart. */
export interface BookingCart {
  passengers: readonly BookingPassenger[];
  getNameWithInfantSeatMap(nameNumber: string): string;
}

interface BookingLeg {
  fare?: { fareFamily?: string | null } | null;
  segments: readonly { segmentCode: string }[];
}

const seated = ({ passengers }: Pick<BookingCart, 'passengers'>) =>
  passengers.filter(({ passengerInfo }) => passengerInfo?.type !== PassengerType.INFANT);

/** The travellers of a booking, without its infants. */
export const partyOfBooking = (cart: BookingCart): Party =>
  seated(cart).map(({ passengerDetails, passengerInfant, passengerInfo, passengerNameNumber }) => ({
    passengerNameNumber,
    name: capitalize([passengerDetails?.firstName, passengerDetails?.lastName].filter(Boolean).join(' ')),
    initials: cart.getNameWithInfantSeatMap(passengerNameNumber),
    isChild: passengerInfo?.type === PassengerType.CHILD,
    hasInfant: Boolean(passengerInfant),
    hasWheelChair: passengerInfo?.isWheelChair === true,
    seats: [],
  }));

/** A passenger's seat on the segment; "" without one. */
export const getSeat = (seats: Seats | undefined, { segmentCode }: { segmentCode: string }): string =>
  seats?.find((seat) => seat.segmentCode === segmentCode)?.seatLabel ?? '';

/** An entry for each passenger of the booking, with an empty code for one without a seat on the segment. */
export const getSeatsPassenger = (
  { passengers }: Pick<BookingCart, 'passengers'>,
  segment: { segmentCode: string },
): CartSeatEntry[] =>
  passengers.map(({ passengerNameNumber, seat }) =>
    cartSeatEntry(passengerNameNumber, segment.segmentCode, getSeat(seat, segment)),
  );

/** The seat of each passenger who needs one, or "NA". */
export const getSeatsBySegmentCode = (cart: Pick<BookingCart, 'passengers'>, segmentCode: string): string[] =>
  seated(cart).map(({ seat }) => getSeat(seat, { segmentCode }) || 'NA');

/** For each fare family, whether somebody has no seat on a flight of that fare. */
// Kept, though nothing uses it yet.
export function hasPassengerWithoutSeatByFareFamily(
  cart: Pick<BookingCart, 'passengers'>,
  legs: readonly BookingLeg[],
): Record<FareFamily, boolean> {
  const lacking = legs
    .filter(({ segments }) => segments.some((each) => seated(cart).some(({ seat }) => !getSeat(seat, each))))
    .map(({ fare }) => fare?.fareFamily);
  const flags = Object.values(FareFamily).map((family) => [family, lacking.includes(family)]);
  return Object.fromEntries(flags);
}

const placeOfLeg = (legs: readonly BookingLeg[], segmentCode: string): number =>
  legs.findIndex(({ segments }) => segments.some((segment) => segment.segmentCode === segmentCode));

export const getFareFamilyBySegmentCode = (legs: readonly BookingLeg[], segmentCode: string) =>
  legs[placeOfLeg(legs, segmentCode)]?.fare?.fareFamily ?? undefined;

export const getInboundAndOutboundBySegmentCode = (legs: readonly BookingLeg[], segmentCode: string) =>
  placeOfLeg(legs, segmentCode) === 0 ? Ancillaries.OUTBOUND : Ancillaries.INBOUND;

/** "2027-03-04_1000" for a code that holds "2027-03-04T10:00:00". */
function departureIn(code: string): string | undefined {
  const [, day, hours, minutes] = /(\d{4}-\d\d-\d\d)T(\d\d):(\d\d):\d\d/.exec(code) ?? [];
  return day && `${day}_${hours}${minutes}`;
}

const routeIn = (code: string): string => code.split('_').slice(0, 3).join('_');

/** A reservation's code as a booking's cart writes it: "MEX_CUN_ZQ_0047_2027-03-04_1000". */
export function formatLegCodeToProducts(segmentCode: string, flightNumber: string | number): string {
  const departure = departureIn(segmentCode);
  return departure ? `${routeIn(segmentCode)}_${String(flightNumber).padStart(4, '0')}_${departure}` : '';
}

/** Whether a reservation's code and that of a booking's cart name the same leg. */
// Kept, though nothing uses it yet.
export function isSameLegCode(legCode: string, cartLegCode: string): boolean {
  const departure = departureIn(legCode);
  const withoutFlight = cartLegCode.split('_').filter((_, place) => place !== 3);
  return (departure ? `${routeIn(legCode)}_${departure}` : '') === withoutFlight.join('_');
}
