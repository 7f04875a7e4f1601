/*
 * Sells the front cabin on flights of a reservation: one endpoint quotes a price per flight, the
 * other takes the payment and moves the party. Both look the reservation up by code and last name
 * and choose flights with `onSale` and prices with `priceOf`, so a quote and a charge follow the
 * same rules. The paying endpoint hands `charge` the amount due and a `deliver` callback, which
 * changes the reservation first and the ticket prices after it.
 */
import { addAmounts } from '@/core/money/addAmounts';
import { FareFamily, fareFamilyFacts } from '@/core/reservation/fareFamilies';
import type { UpgradeOffer, UpgradeOfferRequest } from '@/extras/upgrades/data/upgradeOffer';
import type { UpgradeAnswer, UpgradeRequest } from '@/extras/upgrades/payment/payUpgrades';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { ReservationRecord, SegmentRecord } from '@/reservation/model/record';
import { isInfant, isRefunded } from '../checkin/state';
import { CARRIER } from '../fixtures/parts';
import { addToTicket, addToTickets, paidFor } from '../irops/ticketPrices';
import { charge } from '../payments/charge';
import { BAD_REQUEST, enciphered } from '../payments/cipher';
import { changeReservation, lookUp } from '../reservations/reservations';
import type { Endpoint } from '../service';
import { answer, fieldsOf, refuse } from '../service';
import type { World } from '../world';

const NOT_FOUND = 'ERR.TC.RESERVATION.NOT_FOUND';

/** Minutes before departure at which the sale ends. */
const SALE_ENDS = 240;

/** Pesos before tax for one passenger, by aircraft. */
const PRICES: Record<string, number> = { 788: 5000, 789: 5000, 738: 1500, E90: 1000 };
const OTHER_PRICE = 2000;
const TAX = 0.16;

/**
 * An aircraft missing from the table costs the other price. A 738 gives 1500 + 240 tax = 1740, an
 * unlisted type 2000 + 320 = 2320.
 */
function priceOf({ aircraftType }: SegmentRecord) {
  const base = PRICES[aircraftType] ?? OTHER_PRICE;
  const tax = base * TAX;
  return { currencyCode: 'MXN', base, tax, total: base + tax };
}

/** The flights of a trip whose cabin can be sold now. */
function onSale(record: ReservationRecord, world: World): SegmentRecord[] {
  const trip = new FlightDetail(record);
  return record.bookedLegCollection
    .flatMap(({ segments }) => segments)
    .filter(({ fareFamily, operatingCarrier, segmentCode }) => {
      // A segment that the trip doesn't know counts as 0 minutes from departure, which keeps it
      // off sale. Exactly 240 minutes is too late as well.
      const segment = trip.getSegmentBySegmentCode(segmentCode);
      return (
        operatingCarrier === CARRIER &&
        !fareFamilyFacts(fareFamily).isSummit &&
        !segment?.isCancelled() &&
        (segment?.minutesToDeparture(world.now()) ?? 0) > SALE_ENDS
      );
    });
}

const upgradeOffer: Endpoint = {
  service: 'upgradeOffer',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/ancillaries/v2/upgrade',
  handle: (call) => {
    const { legs = [], reservationCode, travelerInfo } = fieldsOf<UpgradeOfferRequest>(call);
    const record = lookUp({ code: reservationCode, lastName: travelerInfo?.[0]?.lastName ?? '' }, call.world);
    if (!record) return refuse(404, NOT_FOUND);
    // Flights that were asked about but are not on sale drop out without an error; if none is
    // left, the answer is an empty list. The prices are for one passenger, unlike the amount that
    // `payUpgrades` charges.
    const asked = legs.flatMap(({ segments }) => segments).map(({ segmentCode }) => segmentCode);
    const offered = onSale(record, call.world).filter(({ segmentCode }) => asked.includes(segmentCode));
    const currencyPerSegment = offered.map((segment) => ({
      segmentCode: segment.segmentCode,
      currency: priceOf(segment),
    }));
    return answer({ upgrades: offered.length > 0 ? [{ currencyPerSegment }] : [] } satisfies UpgradeOffer);
  },
};

/** What was flexible before stays so. */
function frontFareOf({ fareFamily, isDevuzuDozAvailable }: SegmentRecord): FareFamily {
  // The flag is looked at first, so with it set even a flexible fare becomes this one and not
  // `SUMMIT_FLEX`.
  if (isDevuzuDozAvailable) return FareFamily.VOVEVEDEZ_UZOZ;
  return fareFamilyFacts(fareFamily).isFlex ? FareFamily.SUMMIT_FLEX : FareFamily.SUMMIT;
}

/** The party moves to the front cabin of these flights, and gives up its seats behind it with any check-in for them. */
const upgraded = (record: ReservationRecord, codes: readonly string[]): ReservationRecord => ({
  ...record,
  bookedLegCollection: record.bookedLegCollection.map((leg) => {
    const segments = leg.segments.map((segment) =>
      codes.includes(segment.segmentCode)
        ? {
            ...segment,
            fareFamily: frontFareOf(segment),
            bookingClass: 'J',
            cabinClass: 'J',
          }
        : segment,
    );
    // The bags of a leg go by its fare, which is that of the front cabin only once all of it is flown there.
    const isWhole = segments.every(({ fareFamily }) => fareFamilyFacts(fareFamily).isSummit);
    // With one of two flights upgraded, the leg keeps its old fare; with both in front, it takes
    // that of the first. A leg without segments passes `every` but has no first fare, so it keeps
    // its own.
    return { ...leg, segments, fareFamily: (isWhole && segments[0]?.fareFamily) || leg.fareFamily };
  }),
  passengers: record.passengers.map((passenger) => ({
    ...passenger,
    seats: passenger.seats.filter(({ segmentCode }) => !codes.includes(segmentCode)),
    ticketInfo: {
      ...passenger.ticketInfo,
      coupons: passenger.ticketInfo.coupons.map((coupon) =>
        codes.includes(coupon.segmentCode) && coupon.couponStatus === 'CKIN'
          ? { ...coupon, couponStatus: 'OK' }
          : coupon,
      ),
    },
  })),
});

const payUpgrades = enciphered<UpgradeRequest>(
  'payUpgrades',
  'rest/v1/pc/payment-revenue-dc/upgrade',
  ({ lastName = '', paymentDetails, reservationCode, upgrades = [] }, call) => {
    const { world } = call;
    const record = lookUp({ code: reservationCode, lastName }, world);
    if (!record) return refuse(404, NOT_FOUND);
    const codes = upgrades.map(({ segmentCode }) => segmentCode);
    // This picks from the booking's flights, so a code that is sent twice or is not on sale leaves
    // `wanted` shorter than `codes`, and `charge` is given the 409 refusal.
    const wanted = onSale(record, world).filter(({ segmentCode }) => codes.includes(segmentCode));
    if (codes.length === 0) return refuse(400, BAD_REQUEST);
    // Infants and refunded passengers don't count towards the price, though `upgraded` clears the
    // seats of the whole booking.
    const party = record.passengers.filter((passenger) => !isInfant(passenger) && !isRefunded(passenger));
    // Two paying passengers on one 738 owe 2 × 1740 = 3480.
    const costOf = (segments: SegmentRecord[]) => ({
      amount: addAmounts(segments.map((segment) => priceOf(segment).total * party.length)),
    });

    return charge(call, {
      kind: 'upgrade',
      reservationCode: record.reservationCode,
      lines: paymentDetails,
      due: costOf(wanted),
      instead: wanted.length < codes.length ? refuse(409, 'NO_PRODUCTS_ASSOCIATED') : undefined,
      // A partial delivery covers the first wanted flight alone, and the amount reported as
      // charged shrinks to match it.
      deliver: ({ isPartial }) => {
        const delivered = isPartial ? wanted.slice(0, 1) : wanted;
        const done = delivered.map(({ segmentCode }) => segmentCode);
        changeReservation(record.reservationCode, world, (held) => upgraded(held, done));
        for (const segment of delivered) {
          // `includes` compares by identity. It finds the segment because `wanted` was taken from
          // this same `record`; `upgraded` puts copies in the changed reservation, which would not
          // match.
          const place = record.bookedLegCollection.findIndex(({ segments }) => segments.includes(segment));
          addToTickets(record, costOf([segment]).amount, [place], world);
          // They give up their seats behind it, but not what those have cost.
          for (const passenger of party) {
            // `party` was read before the change and still lists the seats that `upgraded` takes
            // out. Read from the changed reservation, this would find none and their cost would be
            // lost.
            const left = passenger.seats.filter(({ segmentCode }) => segmentCode === segment.segmentCode);
            addToTicket(passenger, { ...paidFor(left), place }, world);
          }
        }
        // Hides the imported `answer` within this callback. There is one entry per requested code:
        // if two flights are wanted and the delivery is partial, the first is `CONFIRMED` and the
        // second `FAILED`.
        const answer: UpgradeAnswer = {
          upgrades: codes.map((segmentCode) => ({
            segmentCode,
            status: done.includes(segmentCode) ? 'CONFIRMED' : 'FAILED',
          })),
        };
        return { answer, charged: costOf(delivered) };
      },
    });
  },
);

export const upgradeEndpoints = [upgradeOffer, payUpgrades];
