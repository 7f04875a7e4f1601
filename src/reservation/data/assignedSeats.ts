import type { SeatRecord } from '../model/record';
import { updateMyTripsQueryData } from './updateMyTripsQueryData';

/** A seat as the service that assigned or sold it tells of it. */
export interface SeatResult {
  seatCode?: string;
  segmentCode?: string;
  /** Why it was not assigned; none when it was. */
  reason?: string;
  isChangeSeat?: boolean;
  seatCodeOld?: string;
  code?: string;
  emdType?: string;
  group?: string;
  name?: string;
}

/** What became of the seats of one passenger. */
export interface SeatSelection {
  nameNumber: string;
  seats: SeatResult[];
}

const toRecord = (result: SeatResult, passengerId: string): SeatRecord => ({
  id: '',
  code: result.code ?? '',
  currency: {},
  emd: result.emdType ?? '',
  groupCode: result.group ?? '',
  isChangeSeat: false,
  nameDescription: result.name ?? '',
  passengerId,
  seatCode: result.seatCode ?? '',
  seatCodeOld: '',
  segmentCode: result.segmentCode ?? '',
  status: 'PAID',
});

/** Writes assigned seats into the trip that the app holds, which shows them until the airline is asked again. */
export const updateMyTripAssignedSeats = (
  reservationCode: string,
  selections: readonly SeatSelection[],
): void =>
  updateMyTripsQueryData('getFlightDetail', null, (trips) => {
    for (const { nameNumber, seats } of selections) {
      const passenger = trips[reservationCode]?.passengers?.find(
        (each) => each.passengerNameNumber === nameNumber,
      );
      if (!passenger) continue;
      passenger.seats ??= [];
      for (const result of seats) {
        const { reason, seatCode, segmentCode } = result;
        if (!seatCode || !segmentCode || reason) continue;
        const held = passenger.seats.find((seat) => seat.segmentCode === segmentCode);
        if (held) Object.assign(held, { seatCode, status: 'PAID' });
        else passenger.seats.push(toRecord(result, nameNumber));
      }
    }
  })();

/** Writes the seats that a payment has bought into the trip. One that names no flight is on the given one. */
export const updatePaidSeats = (
  reservationCode: string,
  payment: { passengers?: readonly { nameRefNumber?: string; products?: readonly SeatResult[] }[] },
  segmentCode?: string,
): void =>
  updateMyTripAssignedSeats(
    reservationCode,
    (payment.passengers ?? []).map(({ nameRefNumber = '', products = [] }) => ({
      nameNumber: nameRefNumber,
      seats: products.map((product) => ({ ...product, segmentCode: product.segmentCode || segmentCode })),
    })),
  );
