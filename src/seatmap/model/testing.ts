/*
 * Builds the inputs with which the seat rules can be tried without a server: a seat map answer
 * laid out by the backend's own `cabinSections`, and a question about it. `mapOf` makes the
 * answer, `ana` and `luis` make travellers, and `questionOf` joins them. All three carry
 * `SEGMENT`, so that the map, the seats held and the question speak of one flight.
 */
import type { CabinSeat } from '@backend/seats/cabins';
import { cabinSections } from '@backend/seats/cabins';
import type { PartyMember } from './party';
import type { SeatMapResponse } from './seatMapResponse';
import type { SeatQuestion } from './seatStates';

export const SEGMENT = 'MEX_CUN_ZQ_2027-03-04T10:00:00_0047';

const PRICES: Record<string, number> = {
  FIRST_CLASS: 2899,
  ZQ_PLUS: 699,
  PREFERRED: 349,
  EXIT_ROW: 499,
  COACH: 199,
};

interface Flight {
  isTaken?: (seat: CabinSeat) => boolean;
  priceOf?: (seat: CabinSeat) => number;
}

/** A seat map of one of the fleet's aircraft. */
export function mapOf(
  aircraftType: string,
  { isTaken = () => false, priceOf = ({ sectionCode }) => PRICES[sectionCode] ?? 0 }: Flight = {},
): SeatMapResponse {
  const sections = cabinSections(aircraftType, (seat) => {
    const total = priceOf(seat);
    // A COACH seat at its usual price has base and total 199 and costs 1990 points.
    const price = {
      currencyCode: 'MXN',
      base: total,
      totalTax: 0,
      total,
      totalCPPoints: total * 10,
      totalUSD: 0,
    };
    return { isTaken: isTaken(seat), price };
  });
  return { seatMap: [{ segment: { aircraftType, segmentCode: SEGMENT }, sections: { sections } }] };
}

/**
 * The first call fixes who it is, the second the seat held and other facts. `facts` comes last, so
 * a `seats` given there replaces the entry made from `seatCode`.
 */
const member =
  (passengerNameNumber: string, name: string, initials: string) =>
  (seatCode = '', facts: Partial<PartyMember> = {}): PartyMember => ({
    passengerNameNumber,
    name,
    initials,
    isChild: false,
    hasInfant: false,
    hasWheelChair: false,
    seats: [{ segmentCode: SEGMENT, seatCode }],
    ...facts,
  });

export const ana = member('01.01', 'Ana Garcia', 'AG');
export const luis = member('02.01', 'Luis Garcia', 'LG');

/** Ana chooses, on a Classic fare; she holds 24A and Luis 24B. */
export const questionOf = (answer: SeatMapResponse, changes: Partial<SeatQuestion> = {}): SeatQuestion => ({
  answer,
  segmentCode: SEGMENT,
  fareClass: 'Classic_ClassicFlex',
  party: [ana('24A'), luis('24B')],
  passengerNameNumber: '01.01',
  allSeatsInCart: [],
  ...changes,
});
