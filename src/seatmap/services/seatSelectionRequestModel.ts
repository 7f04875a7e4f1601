/*
 * Builds the body of a seat save, either for all seats of a cart or for a single seat that a
 * redemption covers. Both ways end in the same builder, which turns each passenger's wishes into
 * seat entries, adds the ticket data and the legs concerned, and looks up on the trip which seat
 * is being given up. The body's type is derived from that builder, so a field added there reaches
 * the callers' types too. A last check reads a finished body for tickets without coupons.
 */
import type { CartSeat, TripCart } from '@/extras/model/tripCart';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { TicketInfoRecord } from '@/reservation/model/record';
import { CorporateType } from '@/reservation/model/vocabulary';
import type { SectionSeat } from '../model/SeatMapDetail';
import { plainSeatCode } from '../model/seatMapResponse';
import { getCurrentLeg } from './seatMap';

export const CORPORATE = 'CORPORATE';

/** A seat for one passenger of a trip, on one of its flights. */
export interface PlacedSeat extends Pick<SectionSeat, 'sectionCode'> {
  nameNumber: string;
  segmentCode: string;
  /** A seat of a map, or of the cart. */
  seat: { code: string; choice?: { currency?: { currencyCode?: string; total: number } | null } | null };
}

/** The seat that a passenger holds on a flight, and gives up for a new one. */
export function replacedSeatOf(trip: FlightDetail, nameNumber: string, segmentCode: string) {
  // Only the first seat on the flight counts. An unknown passenger or one without a seat gives an
  // empty list, hence no change and an empty id.
  const [held] = trip.getPaxByNameNumber2(nameNumber)?.getSeatsBySegmentCode(segmentCode) ?? [];
  return {
    isChangeSeat: held !== undefined,
    seatCodeOld: plainSeatCode(held?.seatCode),
    seatIdOld: held?.id ?? '',
  };
}

type Wanted = Pick<CartSeat, 'currencyCode' | 'seatCode' | 'sectionCode' | 'segmentCode' | 'total'>;

function seatEntry(trip: FlightDetail, nameNumber: string, wanted: Wanted, redemptionType = '') {
  const { currencyCode, seatCode, sectionCode, segmentCode, total } = wanted;
  const { isChangeSeat, seatCodeOld } = replacedSeatOf(trip, nameNumber, segmentCode);
  // A price of 0 on a corporate trip marks the entry as corporate whatever kind the caller passed.
  // A cart seat at 0 thus goes out as CORPORATE, while one at 300 on the same trip keeps the empty
  // default.
  const isRedemptionCorporate = total === 0 && trip.getCorporateType() === CorporateType.CORPORATE;
  return {
    currency: { currencyCode, total },
    isChangeSeat,
    isRedemptionCorporate,
    marketingFlightCode: trip.getSegmentBySegmentCode(segmentCode)?.marketingFlightCode ?? '',
    redemptionType: isRedemptionCorporate ? CORPORATE : redemptionType,
    seatCode,
    seatCodeOld,
    sectionCode,
    segmentCode,
    segmentNumber: String(trip.getSegmentNumberByCode(segmentCode) ?? ''),
  };
}

interface PassengerEntry {
  nameNumber: string;
  seats: ReturnType<typeof seatEntry>[];
  corporateAccount: string;
  eticket?: string;
  ticketInfo?: TicketInfoRecord;
}

/**
 * The kind of redemption works on two levels: each seat entry may override it, but whether the
 * ticket is sent depends on the kind passed in here alone. A cart passes none, so its passengers
 * carry their tickets even where a free seat is marked corporate.
 */
function toBody(
  trip: FlightDetail,
  wishes: { nameNumber: string; seats: readonly Wanted[] }[],
  redemptionType?: string,
) {
  const passengers = wishes.map(({ nameNumber, seats }): PassengerEntry => {
    const ticketInfo = trip.getPaxByNameNumber2(nameNumber)?.ticketInfo;
    return {
      nameNumber,
      seats: seats.map((seat) => seatEntry(trip, nameNumber, seat, redemptionType)),
      corporateAccount: trip.getCorporateType() === CorporateType.CORPORATE ? trip.getCorporateNumber() : '',
      ...(redemptionType !== CORPORATE && { eticket: ticketInfo?.eticket, ticketInfo }),
    };
  });
  // A flight may come up twice here, once for each passenger with a seat on it. That does no harm,
  // since the legs are filtered by membership: codes A, A and B give the segments A and B once
  // each.
  const segmentCodes = wishes.flatMap(({ seats }) => seats.map(({ segmentCode }) => segmentCode));
  return {
    isStandBy: trip.isStandBy,
    legs: getCurrentLeg(segmentCodes, trip),
    passengers,
    reservationCode: trip.reservationCode,
    rollback: false,
  };
}

export type SeatSelectionBody = ReturnType<typeof toBody>;

export const seatSelectionRequestModel = {
  /** Asks for all seats of the cart. */
  ofCart: (trip: FlightDetail, { passengers }: TripCart): SeatSelectionBody =>
    toBody(
      trip,
      passengers
        .filter(({ seats }) => seats.length > 0)
        .map(({ passengerNameNumber, seats }) => ({ nameNumber: passengerNameNumber, seats })),
    ),

  /** Asks for one seat, which a benefit or the company pays for. */
  ofRedemption: (
    trip: FlightDetail,
    { nameNumber, seat, sectionCode, segmentCode }: PlacedSeat,
    redemptionType: string,
  ): SeatSelectionBody => {
    // The currency is null for a seat that costs nothing, so the fallback leaves a total of 0 and
    // no currency code. That 0 is what lets the entry count as corporate on a corporate trip.
    const { currencyCode, total = 0 } = seat.choice?.currency ?? {};
    const seats = [{ currencyCode, seatCode: plainSeatCode(seat.code), sectionCode, segmentCode, total }];
    return toBody(trip, [{ nameNumber, seats }], redemptionType);
  },
};

/** Whether somebody's ticket has no coupons: a seat is tied to one, so the save would be refused. */
export const lacksCoupons = ({ passengers }: SeatSelectionBody): boolean =>
  passengers.some(({ ticketInfo }) => !ticketInfo?.coupons.length);
