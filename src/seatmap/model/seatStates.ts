import { aircraftsData } from '@/core/reservation/aircraftsData';
import { SeatSectionCode } from '@/core/reservation/seatSections';
import type { FareFamilyClass } from './fareRules';
import { fareRuleOf } from './fareRules';
import type { CartSeatEntry, Party, PartyMember } from './party';
import type { SectionSeat } from './SeatMapDetail';
import { isExitSeat, SeatMapDetail } from './SeatMapDetail';
import type { SeatMapResponse } from './seatMapResponse';
import { plainSeatCode, rowOfSeat, Status } from './seatMapResponse';

/** Why a seat in which nobody sits is not for this passenger. */
export type BarReason = 'fare' | 'exit' | 'infant' | 'child';

/** A seat as one passenger of a party finds it. */
export interface SeatState extends SectionSeat {
  code: string;
  /** `held`: the reservation has it for somebody of the party. `chosen`: it is in the cart, or the booking. */
  status: 'free' | 'taken' | 'barred' | 'held' | 'chosen';
  reason?: BarReason;
  /** Who sits in a held or chosen seat, and whether that is the passenger who is choosing. */
  holder?: PartyMember;
  isOwn: boolean;
  textInSeat: string;
  /** What the heading over a free exit seat must say of it. */
  showTitleExitRow?: string;
  /** What a tap does: it offers a free seat, or gives one's own chosen seat back. */
  action?: 'offer' | 'remove';
}

/** What every seat of a map is to one passenger, by seat code and in the answer's order. */
export type SeatStates = ReadonlyMap<string, SeatState>;

export interface SeatQuestion {
  /** The seat map as the service sent it, with no rule applied. */
  answer?: SeatMapResponse | null;
  segmentCode: string;
  fareClass: FareFamilyClass;
  party: Party;
  /** The passenger who is choosing. */
  passengerNameNumber: string;
  /** The seats that the party has in the cart, for any segment. */
  allSeatsInCart: readonly CartSeatEntry[];
}

/** Who of the party has which seat on the segment: in the reservation, and in the cart. */
function seatsOfParty({ allSeatsInCart, party, segmentCode }: SeatQuestion) {
  const held = new Map<string, PartyMember>();
  const chosen = new Map<string, PartyMember>();
  for (const member of party) {
    for (const seat of member.seats)
      if (seat.segmentCode === segmentCode && seat.seatCode) held.set(plainSeatCode(seat.seatCode), member);
    for (const { passenger, sectionCode: seatCode, ...entry } of allSeatsInCart) {
      const isTheirs = passenger.passengerNameNumber === member.passengerNameNumber;
      if (isTheirs && entry.segmentCode === segmentCode && seatCode)
        chosen.set(plainSeatCode(seatCode), member);
    }
  }
  return { held, chosen };
}

/** The one place that says what each seat of a map is to the passenger who is choosing. */
export function seatMapStates(question: SeatQuestion): SeatStates {
  const { answer, fareClass, party, passengerNameNumber } = question;
  const detail = new SeatMapDetail(answer);
  const { childBarredSeats, infantSeats } = aircraftsData[detail.getAircraftType()] ?? {};
  const fareRule = fareRuleOf(answer, fareClass, Math.max(1, party.length));
  const passenger = party.find((member) => member.passengerNameNumber === passengerNameNumber);
  const { chosen, held } = seatsOfParty(question);
  const moving = new Set(chosen.values());
  // Two infants never share a row: it has an oxygen mask for one.
  const rowsWithInfant = [...held, ...chosen]
    .filter(([, member]) => member.hasInfant && member !== passenger)
    .map(([code]) => rowOfSeat(code));

  function reasonAgainst(code: string, place: SectionSeat): BarReason | undefined {
    if (fareRule(place.sectionCode).isClosed) return 'fare';
    if (!passenger) return undefined;
    const { hasInfant, hasWheelChair, isChild } = passenger;
    if ((isChild || hasInfant || hasWheelChair) && isExitSeat(place)) return 'exit';
    if (isChild && childBarredSeats?.includes(code)) return 'child';
    if (!hasInfant) return undefined;
    const isBarred = infantSeats
      ? !infantSeats.includes(code)
      : place.seat.noInfant || rowsWithInfant.includes(rowOfSeat(code));
    return isBarred ? 'infant' : undefined;
  }

  function stateOf(code: string, place: SectionSeat): SeatState {
    const empty = { ...place, code, isOwn: false, textInSeat: '' };
    const holder = chosen.get(code) ?? held.get(code);
    if (holder) {
      const isOwn = holder === passenger;
      const occupied = { ...empty, holder, isOwn, textInSeat: holder.initials };
      if (chosen.has(code)) return { ...occupied, status: 'chosen', action: isOwn ? 'remove' : undefined };
      if (!moving.has(holder)) return { ...occupied, status: 'held' };
      // The seat that somebody is leaving is free for others only once the new one is theirs; they may go back to it.
      return isOwn ? { ...occupied, status: 'held', action: 'remove' } : { ...empty, status: 'taken' };
    }
    if (place.seat.status !== Status.Available) return { ...empty, status: 'taken' };
    const reason = reasonAgainst(code, place);
    if (reason) return { ...empty, status: 'barred', reason };
    const { showTitleExitRow } = fareRule(place.sectionCode);
    return { ...empty, status: 'free', action: 'offer', showTitleExitRow };
  }

  return new Map(
    detail.seats.map((place) => {
      const code = plainSeatCode(place.seat.code);
      return [code, stateOf(code, place)];
    }),
  );
}

/** The passenger has no seat, and none is open to them short of the front cabin: as with an infant on a small aircraft. */
export const isLeftWithoutSeat = (states: SeatStates): boolean =>
  ![...states.values()].some(
    ({ isOwn, sectionCode, status }) =>
      isOwn || (status === 'free' && sectionCode !== SeatSectionCode.FIRST_CLASS),
  );
