import type { PaxOffLoadAnswer, PaxOffLoadBody } from '@/irops/shell/check-in/paxOffLoad';
import { changePassengers } from '../checkin/state';
import { reservationOf } from '../reservations/reservations';
import type { Endpoint } from '../service';
import { answer, fieldsOf } from '../service';

const result = (isDone: boolean) =>
  answer({ status: isDone ? 'success' : 'error' } satisfies PaxOffLoadAnswer);

/** Takes everybody's check-in on one flight back; refused where nobody holds one. */
const removeCheckin: Endpoint = {
  service: 'paxOffLoad',
  family: 'IROPS',
  method: 'POST',
  path: 'sc/pax/offload/removeCheckin',
  handle: (call) => {
    const { world } = call;
    const asked = fieldsOf<PaxOffLoadBody>(call);
    const record = reservationOf(asked.reservationCode ?? '', world);
    const segment = record?.bookedLegCollection
      .flatMap(({ segments }) => segments)
      .find(
        (each) =>
          each.departureAirport === asked.departureAirport &&
          each.arrivalAirport === asked.arrivalAirport &&
          each.operatingFlightCode === asked.flightNumber &&
          each.originalDepartureTime.startsWith(asked.departureDate || '-'),
      );
    const holdsCheckin = record?.passengers.some(({ ticketInfo }) =>
      ticketInfo.coupons.some(
        (coupon) => coupon.segmentCode === segment?.segmentCode && coupon.couponStatus === 'CKIN',
      ),
    );
    if (!record || !segment || !holdsCheckin) return result(false);
    changePassengers(record.reservationCode, world, ({ ticketInfo }) => ({
      ticketInfo: {
        ...ticketInfo,
        coupons: ticketInfo.coupons.map((coupon) =>
          coupon.segmentCode === segment.segmentCode && coupon.couponStatus === 'CKIN'
            ? { ...coupon, couponStatus: 'OK' }
            : coupon,
        ),
      },
    }));
    return result(true);
  },
};

export const refundEndpoints: Endpoint[] = [removeCheckin];
