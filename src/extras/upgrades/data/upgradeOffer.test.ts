/*
 * Checks which flights make it into the upgrade request, by altering the first flight of a mock
 * reservation and counting the segments left in each leg.
 */
import { createBackend } from '@backend/backend';
import { reservationOf } from '@backend/reservations/reservations';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { ReservationRecord, SegmentRecord } from '@/reservation/model/record';
import { upgradeOfferTransformer } from './upgradeOffer';

const { world } = createBackend();
const record = reservationOf('SEAT24', world) as ReservationRecord;
const [out, back] = record.bookedLegCollection;

/** The trip with another first flight, or with it alone checked in. */
const offeredFor = (
  change: Partial<SegmentRecord>,
  { couponStatus = 'OK', isEnableUpgradeWithCkn = true } = {},
) => {
  // The first leg is cut down to this one flight, so a change that rules it out empties the leg.
  // The coupon names only this flight too, which keeps a check-in from touching the second leg.
  const [segment] = out?.segments ?? [];
  const trip = new FlightDetail({
    ...record,
    bookedLegCollection: [{ ...out, segments: [{ ...segment, ...change }] }, back] as never,
    passengers: record.passengers.map((passenger) => ({
      ...passenger,
      ticketInfo: {
        ...passenger.ticketInfo,
        coupons: [{ couponNumber: 1, couponStatus, segmentCode: segment?.segmentCode ?? '' }],
      },
    })),
  });
  const request = upgradeOfferTransformer.toApiModel({
    flight: trip,
    isEnableUpgradeWithCkn,
    remainingTimeToOfferUpg: 240,
  });
  // Undefined when no leg has a flight to offer.
  return request?.legs.map(({ segments }) => segments.length);
};

// The last column has one number for each leg in the request: [1, 2] is one flight and then two,
// while [2] is the second leg alone, because the transformer drops a leg without flights. The sale
// cases sit on either side of the limit: 241 > 240 passes, 240 > 240 does not, and a null time
// counts as 0.
test.each<[string, Partial<SegmentRecord>, Parameters<typeof offeredFor>[1], number[]]>([
  ['an ordinary fare', {}, {}, [1, 2]],
  ['another carrier', { operatingCarrier: 'XX' }, {}, [2]],
  ['a Summit fare', { fareFamily: 'SUMMIT_CLASSIC' }, {}, [2]],
  ['a Summit One fare, whose code does not say so', { fareFamily: 'DEVUZUDOZ' }, {}, [2]],
  ['an award of the airline’s own staff', { fareFamily: 'NON_REVENUE' }, {}, [2]],
  ['a flight that is not confirmed', { segmentStatusCode: 'WK' }, {}, [2]],
  ['a cancelled flight', { status: 'Cancelled' }, {}, [2]],
  ['the last minute of the sale', { remainingSegmentTimeToDeparture: 241 }, {}, [1, 2]],
  ['the end of the sale', { remainingSegmentTimeToDeparture: 240 }, {}, [2]],
  ['a departure that nobody knows', { remainingSegmentTimeToDeparture: null }, {}, [2]],
  ['checked in', {}, { couponStatus: 'CKIN' }, [1, 2]],
  ['checked in, with the switch off', {}, { couponStatus: 'CKIN', isEnableUpgradeWithCkn: false }, [2]],
])('offers %s', (_title, change, circumstances, offered) => {
  expect(offeredFor(change, circumstances)).toEqual(offered);
});
