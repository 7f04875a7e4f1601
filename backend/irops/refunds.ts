/*
 * Quotes and carries out refunds of tickets, takes check-ins back and gives points for
 * disruptions, with its state kept in the world of the call. The quote and both refund endpoints
 * get their figures from ticketsOf, which also decides through isRefundable whether a ticket may
 * go back. The refund endpoints share refund: it makes all its checks before the first change,
 * then marks the coupons, pays through the callback it was handed and remembers the idempotency
 * key last. The endpoints differ in that callback, which gives money, wallet credit or points.
 */
import { addAmounts } from '@/core/money/addAmounts';
import { PassengerType } from '@/core/reservation/passengerType';
import type { BonusBody } from '@/irops/confirmation/bonus';
import { pointsForTier } from '@/irops/confirmation/tierRules';
import type { FulfillRefundBody, SpecialRefundBody } from '@/irops/refund/fulfilment';
import type { QuotedTicket, QuoteRefundBody } from '@/irops/refund/quote';
import { REFUND_OPTION } from '@/irops/refund/refundOption';
import type { PaxOffLoadAnswer, PaxOffLoadBody } from '@/irops/shell/check-in/paxOffLoad';
import type { LegRecord, PassengerRecord, ReservationRecord } from '@/reservation/model/record';
import { FLOWN_COUPON, REFUNDED_COUPON } from '@/reservation/model/vocabulary';
import { INFANTS_SHARE } from '../booking/cart';
import { benefitsOf } from '../booking/fareTerms';
import { changePassengers, isCheckedIn, isRefunded } from '../checkin/state';
import { POINTS_PER_PESO } from '../extras/bags';
import { DAY, MINUTE } from '../fixtures/parts';
import { flightChanges } from '../flights/changes';
import { englishTierOf } from '../members/loyalty';
import { fullNumber } from '../members/members';
import { changePoints } from '../members/movements';
import { isSignedIn, signedInMember } from '../members/sessions';
import { charges } from '../payments/charge';
import { reservations } from '../reservations/records';
import { changeReservation, reservationOf, shownOf } from '../reservations/reservations';
import type { Call, Endpoint } from '../service';
import { answer, fieldsOf, header, refuse, succeeded } from '../service';
import type { World } from '../world';
import { landingOf } from './offers';
import { deniedLegOf, hasLeft, openFlightsOf } from './openFlights';
import { fares, paidFor, paidLaterFor } from './ticketPrices';

/** What a ticket of the fixed trips was sold for. */
const FIXED_PRICE = 2500;

/** Credit in the wallet is worth a tenth more than the money. */
const CREDIT_BONUS = 1.1;

/**
 * Ticket prices contain it, so ticketsOf takes it out by dividing: 1160 splits into a fare of 1000
 * and 160 of tax.
 */
const VAT = 0.16;

/**
 * Searches all reservations for the ticket number, then reads the trip again by its code through
 * reservationOf. The test of eticket itself keeps a missing number from matching a passenger who
 * has no ticket number either.
 */
const tripOfTicket = (eticket: string | undefined, world: World): ReservationRecord | undefined => {
  const code = [...world.of(reservations).records.values()].find(({ passengers }) =>
    passengers.some(({ ticketInfo }) => eticket && ticketInfo.eticket === eticket),
  )?.reservationCode;
  return code ? reservationOf(code, world) : undefined;
};

const segmentCodesOf = (legs: readonly LegRecord[]): string[] =>
  legs.flatMap(({ segments }) => segments).map(({ segmentCode }) => segmentCode);

/** One of these flights leaves before the one that was to bring the travellers to it has landed. */
const isOutOfReach = (record: ReservationRecord, segmentCodes: readonly string[], world: World): boolean =>
  record.bookedLegCollection.some(({ segments }) =>
    segments.some((segment, place) => {
      // The first flight of a leg has none before it, so it can never be missed here; only
      // connections within one leg count, not the way back after the way out.
      const before = segments[place - 1];
      const { delay = 0 } = world.of(flightChanges).get(segment.segmentCode) ?? {};
      const isMissed = before && hasLeft(segment, landingOf(before, world) - delay * MINUTE);
      return isMissed && segmentCodes.includes(segment.segmentCode);
    }),
  );

/** The airline has cancelled or moved one of the flights, has made the travellers miss one, or has refused them at the gate. */
const isDisrupted = (record: ReservationRecord, segmentCodes: readonly string[], world: World): boolean =>
  deniedLegOf(record) !== undefined ||
  isOutOfReach(record, segmentCodes, world) ||
  segmentCodes.some((segmentCode) => {
    // A flight without an entry counts as on time. Leaving early counts like leaving late: 30 and
    // -30 minutes are a disruption, 29 is not.
    const { delay = 0, isCancelled } = world.of(flightChanges).get(segmentCode) ?? {};
    return isCancelled || Math.abs(delay) >= 30;
  });

/** After a disruption every paid, unused flight gives its money back; otherwise the fare, or a day to think, has to. */
function isRefundable(record: ReservationRecord, passenger: PassengerRecord, world: World): boolean {
  const open = openFlightsOf(record, world);
  // Coupons of flights that are no longer open pass unseen, so a flown way out does not block the
  // way back. On an open flight, any status but OK or CKIN makes the whole ticket not refundable.
  const isUnused = passenger.ticketInfo.coupons.every(
    ({ couponStatus, segmentCode }) => !open.includes(segmentCode) || /^(OK|CKIN)$/.test(couponStatus),
  );
  // The fare of a way that is flown says nothing of the other.
  const isFlex = record.bookedLegCollection
    .filter(({ segments }) => segments.some(({ segmentCode }) => open.includes(segmentCode)))
    .every(({ fareFamily }) => benefitsOf(fareFamily ?? '', true).refunds);
  // The first 19 characters are date and time to the second, read at a fixed offset of six hours
  // behind UTC, whatever the time zone of the machine. A date that cannot be read gives NaN, which
  // is not less than DAY, so the booking counts as old.
  const isNew = world.now() - Date.parse(`${record.creationDate.slice(0, 19)}-06:00`) < DAY;
  // Fewer open flights than booked ones ends the day to think; a disruption or a refundable fare
  // still counts after that.
  const hasBegun = open.length < segmentCodesOf(record.bookedLegCollection).length;
  return (
    record.typeReservation === 'PAID' &&
    open.length > 0 &&
    isUnused &&
    (isDisrupted(record, open, world) || isFlex || (!hasBegun && isNew))
  );
}

/** What was paid for these parts of the ticket's ways, its share of the booking, and the airport tax that is in it. */
function priceOf(
  { currency, passengers, reservationCode, bookedLegCollection: { length } }: ReservationRecord,
  { passengerInfo }: PassengerRecord,
  parts: readonly number[],
  world: World,
) {
  // Weighs a traveller against an adult: an infant counts as INFANTS_SHARE, everybody else,
  // children included, as one.
  const shareOf = (type: string): number => (type === PassengerType.INFANT ? INFANTS_SHARE : 1);
  const share = shareOf(passengerInfo.type);
  const sold = world.of(fares).get(reservationCode) ?? Array.from({ length }, () => 1);
  // Weighs each way by what it was sold for: with fares of 1000 and 3000 and only the second way
  // unused, the part is 3000 / 4000 = 0.75. Without recorded fares all ways weigh the same, and
  // the part would be 0.5.
  const part = sold.reduce((sum, fare, place) => sum + fare * (parts[place] ?? 0), 0) / addAmounts(sold);
  // A reservation without a total has nothing to divide, so the fixed price stands in and no
  // airport tax is shown apart.
  if (!currency.total) return { ticket: FIXED_PRICE * share * part, airportTax: 0 };
  const types = passengers.map((each) => each.passengerInfo.type);
  const seated = types.filter((type) => type !== PassengerType.INFANT).length;
  const taxes = currency.taxes?.XV ?? 0;
  // The tax is shared by those with a seat and spread evenly over the ways, not by their fares; an
  // infant's share carries none. Taxes of 1200 for two adults with one of two ways unused give
  // 1200 / 2 * 1 / 2 = 300.
  const airportTax = share === 1 ? ((taxes / seated) * addAmounts(parts)) / length : 0;
  // What one adult paid without the tax. The tax has to come off first, because infants do not
  // share in it: a total of 11200 with 1200 of taxes for two adults leaves 5000 each. With a part
  // of 0.75 and 300 of tax the ticket comes to 3750 + 300 = 4050.
  const allFares = (currency.total - taxes) / addAmounts(types.map(shareOf));
  return { ticket: Math.round(allFares * share * part + airportTax), airportTax };
}

/** An extra of the whole reservation names no flight, one of several joins them. */
const isFor = (segmentCodes: readonly string[], extras: string): boolean =>
  extras === '' || extras.split('.').some((code) => segmentCodes.includes(code));

/**
 * What was paid for seats and bags beside the ticket, in money and in points: without the flight nobody has had anything
 * of them.
 */
const paidExtras = ({ ancillaries, seats }: PassengerRecord, segmentCodes: readonly string[]) =>
  paidFor([...seats, ...ancillaries].filter(({ segmentCode }) => isFor(segmentCodes, segmentCode)));

/** The last digits of the card that paid for the tickets; a trip that was there from the start has a made-up one. */
const cardOf = ({ reservationCode }: ReservationRecord, world: World): string =>
  world
    .of(charges)
    .find((paid) => paid.reservationCode === reservationCode && ['booking', 'held'].includes(paid.kind))
    ?.lastFour ?? '1234';

/**
 * Turns each piece into a number and back, so "01.02" becomes "1.2".
 */
const withoutZeros = (nameNumber: string): string => nameNumber.split('.').map(Number).join('.');

/**
 * Prices every passenger with a ticket number, also those who may not have a refund or have had
 * one; the callers must look at refundable and refunded themselves.
 */
function ticketsOf(record: ReservationRecord, world: World): QuotedTicket[] {
  const legs = record.bookedLegCollection;
  const open = openFlightsOf(record, world);
  // Who has flown one way gets the other back.
  const unused = open.length > 0 ? open : segmentCodesOf(legs);
  // The unused share of each way, by its place in the booking: one of two flights left gives 0.5,
  // a flown way 0. Prices and later payments are both matched to it by place, so the order of the
  // legs matters.
  const parts = legs.map(
    ({ segments }) =>
      segments.filter(({ segmentCode }) => unused.includes(segmentCode)).length / segments.length,
  );
  return record.passengers
    .filter(({ ticketInfo }) => ticketInfo.eticket)
    .map((passenger) => {
      const later = paidLaterFor(passenger.ticketInfo.eticket, parts, world);
      const price = priceOf(record, passenger, parts, world);
      const ticket = addAmounts([price.ticket, later.money]);
      // The airport tax comes off before the VAT is taken out: a ticket of 4050 with 300 of
      // airport tax gives 3750 / 1.16, rounded to 3233. The TAXES row is the remainder, 817, so
      // the two rows add up to the ticket despite the rounding.
      const fare = Math.round((ticket - price.airportTax) / (1 + VAT));
      const extras = paidExtras(passenger, unused);
      // Kept out of the total, since these are points and not money. They travel in the POINTS row
      // of the details, where spentOn finds them by that label; renaming it would stop them from
      // being given back.
      const spentPoints = extras.points + later.points;
      const total = addAmounts([ticket, extras.money]);
      return {
        passenger: {
          nameNumber: withoutZeros(passenger.passengerNameNumber),
          documentNumber: passenger.ticketInfo.eticket,
        },
        refundable: isRefundable(record, passenger, world),
        refunded: isRefunded(passenger),
        currency: 'MXN',
        total,
        walletCredit: Math.round(total * CREDIT_BONUS),
        points: Math.round(total * POINTS_PER_PESO),
        details: [
          { label: 'FARE', value: fare },
          { label: 'TAXES', value: addAmounts([ticket, -fare]) },
          ...(extras.money > 0 ? [{ label: 'EXTRAS', value: extras.money }] : []),
          ...(spentPoints > 0 ? [{ label: 'POINTS', value: spentPoints }] : []),
        ],
        fops: [{ fop: cardOf(record, world) }],
      };
    });
}

/**
 * One ticket number finds the trip, and the answer quotes all its tickets. A trip with nothing to
 * refund is still an ordinary answer, with code 10; only an unknown ticket gives a 404.
 */
const quoteRefund: Endpoint = {
  service: 'quoteRefund',
  family: 'IROPS',
  method: 'POST',
  path: 'rest/sb/quoterefund',
  handle: (call) => {
    const { quoteCase } = fieldsOf<QuoteRefundBody>(call);
    const record = tripOfTicket(quoteCase?.eticket, call.world);
    if (!record) return refuse(404, 'ERR.SB.QUOTEREFUND.NOT_FOUND');
    const refundingTickets = ticketsOf(shownOf(record, call.world), call.world);
    const hasSome = refundingTickets.some(({ refundable, refunded }) => refundable && !refunded);
    return answer({
      quoteRefundResult: hasSome
        ? { code: '00', description: 'Refundable' }
        : { code: '10', description: 'Not refundable' },
      refundingTickets,
    });
  },
};

/** Nobody who has stayed is an adult, and a child was to fly with one. */
function leavesChildren({ passengers }: ReservationRecord, etickets: readonly string[]): boolean {
  // Those refunded earlier no longer fly, so an adult among them does not count as staying with
  // the children.
  const flying = passengers.filter((passenger) => !isRefunded(passenger));
  // Splits the types into two lists, first those whose tickets are to be refunded, then the rest.
  const [going, staying] = [true, false].map((goes) =>
    flying
      .filter(({ ticketInfo }) => etickets.includes(ticketInfo.eticket) === goes)
      .map(({ passengerInfo }) => passengerInfo.type),
  );
  // Blocks only a request that takes the last adults away from a child. An adult who goes while
  // another stays passes, and so does a family that goes together.
  return (
    going?.includes(PassengerType.ADULT) === true &&
    staying?.includes(PassengerType.ADULT) === false &&
    staying.includes(PassengerType.CHILD)
  );
}

/**
 * Keys of the refunds that went through. A refused request leaves no key here, so it can be tried
 * again with the same one.
 */
const refundedKeys = (_world: World) => new Set<string>();

/** Refunds tickets of one trip, all or none, once for each "idempotency-key"; false where it may not. */
function refund(call: Call, etickets: readonly string[], pay: (tickets: QuotedTicket[]) => void): boolean {
  const { world } = call;
  // A key that is already known answers true before anything else is looked at, and pay is not
  // called again: a repeated request credits nothing twice.
  const key = header(call, 'idempotency-key');
  if (world.of(refundedKeys).has(key)) return true;
  // The first ticket decides the trip. Numbers from another trip find no ticket in it and fail the
  // count in isAllowed.
  const record = tripOfTicket(etickets[0], world);
  const tickets = record
    ? ticketsOf(record, world).filter(({ passenger }) => etickets.includes(passenger.documentNumber))
    : [];
  // After the departure nobody can undo a check-in, nor needs to: they were refused at the gate, or it never left.
  const toLeave = record?.bookedLegCollection
    .flatMap(({ segments }) => segments)
    .filter((segment) => !hasLeft(segment, world.now()));
  // One check-in of the asked tickets on a flight that has not left stops the whole refund; it has
  // to be taken back first.
  const holdsCheckin = record?.passengers.some(
    (passenger) =>
      etickets.includes(passenger.ticketInfo.eticket) &&
      toLeave?.some(({ segmentCode }) => isCheckedIn(passenger, segmentCode)),
  );
  // The count is compared with the distinct numbers: the same ticket twice gives 1 and 1 and
  // passes, one known and one unknown give 1 and 2 and fail. The test for more than none is needed
  // because every is true for an empty list.
  const isAllowed =
    tickets.length > 0 &&
    tickets.length === new Set(etickets).size &&
    tickets.every(({ refundable, refunded }) => refundable && !refunded);
  // Nothing has been changed up to here, which is what makes it all or none; any new check belongs
  // above this line. An empty key is refused, as it could not tell one request from another.
  if (!record || key === '' || !isAllowed || holdsCheckin || leavesChildren(record, etickets)) return false;

  const { reservationCode } = record;
  // Read once before the coupons change, so that all of them are judged by the same list: open
  // flights become refunded, the others flown.
  const open = openFlightsOf(record, world);
  changePassengers(reservationCode, world, ({ ticketInfo }) =>
    etickets.includes(ticketInfo.eticket)
      ? {
          ticketInfo: {
            ...ticketInfo,
            coupons: ticketInfo.coupons.map((coupon) => ({
              ...coupon,
              couponStatus: open.includes(coupon.segmentCode) ? REFUNDED_COUPON : FLOWN_COUPON,
            })),
          },
        }
      : undefined,
  );
  // Has to follow the change of the coupons, because isRefunded is asked about the passengers as
  // they are now. Passengers without a ticket do not keep the reservation from counting as
  // refunded.
  changeReservation(reservationCode, world, (changed) => ({
    ...changed,
    isRefunded: changed.passengers.every((each) => !each.ticketInfo.eticket || isRefunded(each)),
  }));
  // These tickets were priced before their coupons changed; priced again now, they would no longer
  // be refundable.
  pay(tickets);
  world.of(refundedKeys).add(key);
  return true;
}

/** A refund stands among the charges as money or points that were given. */
const record = (call: Call, reservationCode: string, amount: number, points: number, lastFour = ''): void => {
  // The amounts are stored negative. The kind "refund" also keeps the entry out of cardOf, which
  // looks for the card among "booking" and "held" only.
  const key = header(call, 'idempotency-key');
  call.world
    .of(charges)
    .push({ kind: 'refund', reservationCode, key, amount: -amount, points: -points, lastFour });
};

const sumOf = (tickets: QuotedTicket[], field: 'total' | 'walletCredit' | 'points'): number =>
  addAmounts(tickets.map((ticket) => ticket[field]));

/** Points that have paid for seats and bags come back as points, whatever becomes of the money. */
const spentOn = (tickets: QuotedTicket[]): number =>
  addAmounts(
    tickets
      .flatMap(({ details }) => details)
      .filter((row) => row?.label === 'POINTS')
      .map((row) => row?.value),
  );

/**
 * Gives the money back to the card that paid and the spent points to the member who is signed in.
 */
const fulfillRefund: Endpoint = {
  service: 'fulfillRefund',
  family: 'IROPS',
  method: 'POST',
  path: 'rest/sb/fulfillrefund',
  handle: (call) => {
    const member = signedInMember(call);
    if (!member) return refuse(401, 'ERR.UC.PROFILE.UNAUTHORIZED');
    const etickets = fieldsOf<FulfillRefundBody>(call).refundCase?.etickets ?? [];
    // Looked up beforehand because the callback needs it. It is empty for an unknown ticket, but
    // then refund does not get as far as paying.
    const code = tripOfTicket(etickets[0], call.world)?.reservationCode ?? '';
    const done = refund(call, etickets, (tickets) => {
      const points = spentOn(tickets);
      changePoints(member, points, code, call.world);
      // The card of the first ticket will do for all, since cardOf goes by the reservation.
      record(call, code, sumOf(tickets, 'total'), points, tickets[0]?.fops?.[0]?.fop);
    });
    // A refusal is told by code 99 in an ordinary answer, unlike in specialRefund, which answers
    // with a 409.
    const result = done
      ? { code: '00', description: 'Success' }
      : { code: '99', description: 'Not refundable' };
    return answer({ fulfillRefundResult: result });
  },
};

/**
 * Gives the refund as points or as wallet credit instead of money to a card. For a total of 4050
 * the credit is 4455, or no credit and the total turned into points; points spent on extras come
 * back in both cases.
 */
const specialRefund: Endpoint = {
  service: 'specialRefund',
  family: 'IROPS',
  method: 'POST',
  path: 'sb/specialrefund',
  handle: (call) => {
    const member = signedInMember(call);
    if (!member) return refuse(401, 'ERR.UC.PROFILE.UNAUTHORIZED');
    const { refundOption, reservationCode = '', tickets: lines = [] } = fieldsOf<SpecialRefundBody>(call);
    const isForPoints = refundOption === REFUND_OPTION.REDEEMABLE_POINTS;
    const etickets = lines.map(({ eticket }) => eticket);
    const done = refund(call, etickets, (tickets) => {
      const credit = isForPoints ? 0 : sumOf(tickets, 'walletCredit');
      // The member's activity lists them apart, as the app tells of them.
      const points = [isForPoints ? sumOf(tickets, 'points') : 0, spentOn(tickets)];
      // The points change in two steps, while the charge below holds their sum. For wallet credit
      // the first step is zero.
      for (const each of points) changePoints(member, each, reservationCode, call.world);
      record(call, reservationCode, credit, addAmounts(points));
    });
    return done ? succeeded.withoutContent() : refuse(409, 'ERR.SB.SPECIALREFUND.NOT_REFUNDABLE');
  },
};

const result = (isDone: boolean) =>
  answer({ status: isDone ? 'success' : 'error' } satisfies PaxOffLoadAnswer);

/** Takes a check-in on one flight back, everybody's or that of the named; refused where none of them holds one. */
const removeCheckin: Endpoint = {
  service: 'paxOffLoad',
  family: 'IROPS',
  method: 'POST',
  path: 'sc/pax/offload/removeCheckin',
  handle: (call) => {
    const { world } = call;
    const asked = fieldsOf<PaxOffLoadBody>(call);
    const trip = reservationOf(asked.reservationCode ?? '', world);
    // The flight is found by route, number and day together. A missing date becomes "-", because
    // every text starts with an empty one and any day would match.
    const segment = trip?.bookedLegCollection
      .flatMap(({ segments }) => segments)
      .find(
        (each) =>
          each.departureAirport === asked.departureAirport &&
          each.arrivalAirport === asked.arrivalAirport &&
          each.operatingFlightCode === asked.flightNumber &&
          each.originalDepartureTime.startsWith(asked.departureDate || '-'),
      );
    const named = (
      asked.segment as { passengers?: { passengerNameNumber: string }[] }[] | undefined
    )?.flatMap(({ passengers = [] }) => passengers.map(({ passengerNameNumber }) => passengerNameNumber));
    // With no names given, everybody on the trip is meant.
    const isMeant = ({ passengerNameNumber }: PassengerRecord): boolean =>
      !named?.length || named.includes(passengerNameNumber);
    // When no flight was found the code to compare with is undefined, which equals no coupon's
    // code, so the request ends in an error without a check of its own.
    const isHeld = (coupon: { couponStatus: string; segmentCode: string }): boolean =>
      coupon.segmentCode === segment?.segmentCode && coupon.couponStatus === 'CKIN';
    // One check-in among those meant is enough to go on; coupons that hold none stay as they are
    // below.
    if (!trip?.passengers.some((each) => isMeant(each) && each.ticketInfo.coupons.some(isHeld)))
      return result(false);
    changePassengers(trip.reservationCode, world, (passenger) =>
      isMeant(passenger)
        ? {
            ticketInfo: {
              ...passenger.ticketInfo,
              coupons: passenger.ticketInfo.coupons.map((coupon) =>
                isHeld(coupon) ? { ...coupon, couponStatus: 'OK' } : coupon,
              ),
            },
          }
        : undefined,
    );
    return result(true);
  },
};

/**
 * Kept in the order they were given, which getBonuses relies on to find the newest.
 */
const bonuses = (_world: World): BonusBody[] => [];

/** Thanks a member with points for a disruption, once for each trip. */
const postBonus: Endpoint = {
  service: 'postUcIrops',
  family: 'PROFILE',
  method: 'POST',
  path: 'uc/irops',
  handle: (call) => {
    const { accountNumber = '', pnr = '', remark = '' } = fieldsOf<BonusBody>(call);
    const member = signedInMember(call);
    // Being signed in is not enough: the account named in the request has to pass as well.
    if (!member || !isSignedIn(call, accountNumber)) return refuse(401, 'ERR.UC.PROFILE.UNAUTHORIZED');
    if (!reservationOf(pnr, call.world)) return refuse(404, 'ERR.UC.IROPS.NOT_FOUND');
    // A repeated request gets the same successful answer but no more points. The rule holds for
    // trip and member together, so another member on the same trip can still have a bonus. Account
    // numbers are stored as they were sent and brought to their full form for the comparison.
    const given = call.world.of(bonuses);
    if (
      !given.some((bonus) => bonus.pnr === pnr && fullNumber(bonus.accountNumber) === member.accountNumber)
    ) {
      changePoints(member, pointsForTier(englishTierOf(member)), pnr, call.world);
      given.push({ accountNumber, pnr, remark });
    }
    return succeeded.withEmptyBody();
  },
};

/**
 * Answers with the member's latest bonus, or an empty object where there has been none.
 */
const getBonuses: Endpoint = {
  service: 'getUcIrops',
  family: 'PROFILE',
  method: 'GET',
  path: 'uc/irops',
  handle: (call) => {
    const member = signedInMember(call);
    if (!member) return refuse(401, 'ERR.UC.PROFILE.UNAUTHORIZED');
    const last = call.world
      .of(bonuses)
      .findLast(({ accountNumber }) => fullNumber(accountNumber) === member.accountNumber);
    return answer(last ?? {});
  },
};

export const refundEndpoints: Endpoint[] = [
  quoteRefund,
  fulfillRefund,
  specialRefund,
  removeCheckin,
  postBonus,
  getBonuses,
];
