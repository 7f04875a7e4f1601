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
  /** Of a map, or of the cart. */
  seat: { code: string; choice?: { currency?: { currencyCode?: string; total: number } | null } | null };
}

/** What a new seat takes the place of. */
export function replacedSeatOf(flight: FlightDetail, nameNumber: string, segmentCode: string) {
  const [held] = flight.getPaxByNameNumber2(nameNumber)?.getSeatsBySegmentCode(segmentCode) ?? [];
  return {
    isChangeSeat: held !== undefined,
    seatCodeOld: plainSeatCode(held?.seatCode),
    seatIdOld: held?.id ?? '',
  };
}

type Wanted = Pick<CartSeat, 'currencyCode' | 'seatCode' | 'sectionCode' | 'segmentCode' | 'total'>;

function seatEntry(flight: FlightDetail, nameNumber: string, wanted: Wanted, redemptionType = '') {
  const { currencyCode, seatCode, sectionCode, segmentCode, total } = wanted;
  const { isChangeSeat, seatCodeOld } = replacedSeatOf(flight, nameNumber, segmentCode);
  const isRedemptionCorporate = total === 0 && flight.getCorporateType() === CorporateType.CORPORATE;
  return {
    currency: { currencyCode, total },
    isChangeSeat,
    isRedemptionCorporate,
    marketingFlightCode: flight.getSegmentBySegmentCode(segmentCode)?.marketingFlightCode ?? '',
    redemptionType: isRedemptionCorporate ? CORPORATE : redemptionType,
    seatCode,
    seatCodeOld,
    sectionCode,
    segmentCode,
    segmentNumber: String(flight.getSegmentNumberByCode(segmentCode) ?? ''),
  };
}

interface PassengerEntry {
  nameNumber: string;
  seats: ReturnType<typeof seatEntry>[];
  corporateAccount: string;
  eticket?: string;
  ticketInfo?: TicketInfoRecord;
}

function toBody(
  flight: FlightDetail,
  wishes: { nameNumber: string; seats: readonly Wanted[] }[],
  redemptionType?: string,
) {
  const passengers = wishes.map(({ nameNumber, seats }): PassengerEntry => {
    const ticketInfo = flight.getPaxByNameNumber2(nameNumber)?.ticketInfo;
    return {
      nameNumber,
      seats: seats.map((seat) => seatEntry(flight, nameNumber, seat, redemptionType)),
      corporateAccount:
        flight.getCorporateType() === CorporateType.CORPORATE ? flight.getCorporateNumber() : '',
      ...(redemptionType !== CORPORATE && { eticket: ticketInfo?.eticket, ticketInfo }),
    };
  });
  const segmentCodes = wishes.flatMap(({ seats }) => seats.map(({ segmentCode }) => segmentCode));
  return {
    isStandBy: flight.isStandBy,
    legs: getCurrentLeg(segmentCodes, flight),
    passengers,
    reservationCode: flight.reservationCode,
    rollback: false,
  };
}

export type SeatSelectionBody = ReturnType<typeof toBody>;

export const seatSelectionRequestModel = {
  /** All seats of the cart. */
  ofCart: (flight: FlightDetail, { passengers }: TripCart): SeatSelectionBody =>
    toBody(
      flight,
      passengers
        .filter(({ seats }) => seats.length > 0)
        .map(({ passengerNameNumber, seats }) => ({ nameNumber: passengerNameNumber, seats })),
    ),

  /** One seat, which a benefit or the company pays for. */
  ofRedemption: (
    flight: FlightDetail,
    { nameNumber, seat, sectionCode, segmentCode }: PlacedSeat,
    redemptionType: string,
  ): SeatSelectionBody => {
    const { currencyCode, total = 0 } = seat.choice?.currency ?? {};
    const seats = [{ currencyCode, seatCode: plainSeatCode(seat.code), sectionCode, segmentCode, total }];
    return toBody(flight, [{ nameNumber, seats }], redemptionType);
  },
};

/** A seat is tied to a coupon of the passenger's ticket. */
export const lacksCoupons = ({ passengers }: SeatSelectionBody): boolean =>
  passengers.some(({ ticketInfo }) => !ticketInfo?.coupons.length);
