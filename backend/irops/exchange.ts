/*
 * Leads a reservation through an exchange of flights: open, search, select, seats, price, pay,
 * then carry over seats and extras. The steps share one Exchange object, found by the session
 * cookie, and inExchange lets a step run only within its range of states. Choices stay in that
 * object until the purchase, which rebooks the reservation. What the rebooking takes off the old
 * flights waits in detached for the last steps.
 */
import { randomUUID } from 'node:crypto';
import { isEarlyOrDelayed } from '@/core/reservation/flightStatus';
import type { PurchaseBody } from '@/irops/exchange/fetchPurchaseIrops';
import type { SearchBody } from '@/irops/exchange/fetchSearchFlight';
import type { SeatInfo } from '@/irops/exchange/reattachment';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { PassengerRecord, ReservationRecord } from '@/reservation/model/record';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import type { ExchangeSeat } from '@/reservation/store/reserveFlowSlice';
import { seatsOf } from '@/seatmap/model/seatMapResponse';
import { MINUTE } from '../fixtures/parts';
import { flightChanges } from '../flights/changes';
import { charge } from '../payments/charge';
import { enciphered } from '../payments/cipher';
import { reservationOf } from '../reservations/reservations';
import { maySit, SeatReason } from '../seats/assignSeat';
import type { SeatFlight } from '../seats/seatMap';
import { seatMapAnswer, seatOf, takenSeats } from '../seats/seatMap';
import type { Call, Endpoint } from '../service';
import { answer, fieldsOf, header, refuse, succeeded } from '../service';
import type { World } from '../world';
import type { Offer } from './offers';
import { findOffers, wishesOf } from './offers';
import type { Detached } from './rebook';
import { carryExtras, carrySeat, rebook } from './rebook';

/** How far an exchange has come. A step back drops what came after it. */
const STATES = ['OPEN', 'OFFERED', 'SELECTED', 'PRICED', 'PAID'] as const;
type State = (typeof STATES)[number];

interface Exchange {
  reservationCode: string;
  kind: 'involuntary' | 'voluntary';
  state: State;
  offers: Map<string, Offer>;
  chosen?: Offer;
  seats: ExchangeSeat[];
  /** What was paid for on the old flights, until it is put on the new ones. */
  detached: Detached[];
  /** The newest of its sessions; the earlier ones name it too. */
  cookie: string;
  lastUsed: number;
}

const IDLE = 20 * MINUTE;

/** Exchanges by every session that they ever had. */
const exchanges = (_world: World) => new Map<string, Exchange>();

/** For tests: with `strictPair` only the newest session of an exchange is accepted. */
export const exchangeRules = (_world: World) => ({ strictPair: false });

const OUT_OF_ORDER = 'ERR.SC.EXCHANGE.OUT_OF_ORDER';
const TRIP_CHANGED = 'ERR.SC.EXCHANGE.TRIP_CHANGED';

/** An answer that renews the session, as most do. */
function renewing(exchange: Exchange, body: object, world: World): Response {
  exchange.cookie = randomUUID();
  // Adds a key and removes none, so a step made under an old cookie changes what the new one sees.
  world.of(exchanges).set(exchange.cookie, exchange);
  const response = answer(body);
  response.headers.set('cookie', exchange.cookie);
  response.headers.set('execution', randomUUID());
  return response;
}

/** A step of an exchange that has come at least this far, and no further than that. */
const inExchange =
  (from: State, to: State, handle: (call: Call, exchange: Exchange) => Response) =>
  (call: Call): Response => {
    const { world } = call;
    const cookie = header(call, 'cookieApp') || header(call, 'cookie') || header(call, 'Cookies');
    const exchange = world.of(exchanges).get(cookie);
    // An unknown cookie, an absent execution and too long a pause get the same answer; a pause of
    // exactly IDLE still passes.
    if (!exchange || !header(call, 'execution') || world.now() - exchange.lastUsed > IDLE)
      return refuse(410, 'SESSION_EXPIRED');
    if (world.of(exchangeRules).strictPair && cookie !== exchange.cookie) return refuse(409, OUT_OF_ORDER);
    const state = STATES.indexOf(exchange.state);
    // Positions in STATES, both ends included: from OPEN to PRICED is 0 to 3, so a search in
    // SELECTED, 2, passes and one in PAID, 4, is refused.
    if (state < STATES.indexOf(from) || state > STATES.indexOf(to)) return refuse(409, OUT_OF_ORDER);
    // After the checks, so that a step refused by them does not prolong the session.
    exchange.lastUsed = world.now();
    return handle(call, exchange);
  };

const changedFlights = (record: ReservationRecord) =>
  record.bookedLegCollection
    .flatMap(({ segments }) => segments)
    .filter(({ segmentStatusCode, status }) => segmentStatusCode === 'WK' || status !== '')
    .map(({ segmentCode }) => ({ segmentCode }));

const pnrData: Endpoint = {
  service: 'pnrData',
  family: 'IROPS',
  method: 'GET',
  path: 'sc/pnr',
  handle: (call) => {
    const { world } = call;
    const record = reservationOf(header(call, 'reservationCode'), world);
    if (!record) return refuse(404, 'ERR.SC.PNR.NOT_FOUND');
    const { reservationCode } = record;
    const kind = header(call, 'involuntaryExchange') === 'false' ? 'voluntary' : 'involuntary';
    const held = world.of(exchanges);
    for (const [cookie, exchange] of held) {
      const isSame = exchange.reservationCode === reservationCode && exchange.kind === kind;
      // All cookies of an unfinished exchange of this kind go, so opening anew ends the earlier
      // one. A paid one stays reachable, since its seats and extras may still have to be carried
      // over.
      if (isSame && exchange.state !== 'PAID') held.delete(cookie);
    }
    const exchange: Exchange = {
      reservationCode,
      kind,
      state: 'OPEN',
      offers: new Map(),
      seats: [],
      detached: [],
      cookie: '',
      lastUsed: world.now(),
    };
    const changed = changedFlights(record);
    // Only here is the exchange put among the others: renewing fills its empty cookie and
    // registers it.
    return renewing(exchange, changed.length > 0 ? { travelPartsAdditionalDetails: changed } : {}, world);
  },
};

const searchFlight: Endpoint = {
  service: 'searchFlightIrops',
  family: 'IROPS',
  method: 'POST',
  path: 'rest/sc/search/flight',
  handle: inExchange('OPEN', 'PRICED', (call, exchange) => {
    const { world } = call;
    const record = reservationOf(exchange.reservationCode, world);
    const wishes = record ? wishesOf(fieldsOf<SearchBody>(call), record, world) : [];
    if (wishes.length === 0) return refuse(400, 'ERR.SC.SEARCH.BAD_REQUEST');
    const { offers, ...found } = findOffers(wishes, exchange.kind, world);
    // The offers stay in the exchange and only the rest is sent. An earlier choice and its seats
    // are dropped, so that nothing is priced from a previous search.
    Object.assign(exchange, { state: 'OFFERED', offers, chosen: undefined, seats: [] });
    return renewing(exchange, found, world);
  }),
};

const selectFlight: Endpoint = {
  service: 'selectFlight',
  family: 'IROPS',
  method: 'GET',
  path: 'rest/sc/select/flight',
  handle: inExchange('OFFERED', 'PRICED', (call, exchange) => {
    const chosen = exchange.offers.get(call.query.get('fareId') ?? '');
    // An unknown fareId leaves state, choice and seats as they were, but still renews the session.
    if (!chosen) return renewing(exchange, { status: 'error' }, call.world);
    // Seats were picked for the flight chosen before, so a new choice, even of the same offer,
    // empties them.
    Object.assign(exchange, { state: 'SELECTED', chosen, seats: [] });
    return renewing(exchange, { status: 'success' }, call.world);
  }),
};

/**
 * Somebody has had the money back meanwhile, or has changed the trip in another exchange. Nor does anybody pay for a
 * flight in place of one that the airline has canceled since, or has set another for at quite another time.
 */
function isOutdated({ chosen, kind, reservationCode }: Exchange, world: World): boolean {
  const record = reservationOf(reservationCode, world);
  if (!record || record.isRefunded) return true;
  const trip = new FlightDetail(record);
  // A replaced leg that the reservation no longer holds under its code shows that the trip has
  // changed. Without a chosen offer there is nothing to compare, and the last line gives false.
  const replaced = chosen?.replaced.map((code) => trip.getLegByCode(code));
  // Replaced flights are judged by what the record says of them, the others by a cancellation kept
  // in the world's flight changes.
  const isFree = (segment: SegmentUIModel): boolean =>
    segment.isReplaced()
      ? segment.isCancelled() || isEarlyOrDelayed(segment.status)
      : world.of(flightChanges).get(segment.segmentCode)?.isCancelled === true;
  // Only a voluntary exchange is held back by such flights; an involuntary one is stopped here by
  // a missing leg alone.
  return replaced?.some((leg) => !leg || (kind === 'voluntary' && leg.segments.some(isFree))) === true;
}

/**
 * Until the purchase, seats concern only the first flight of the first leg; both the seat map and
 * the choice of seats go by it.
 */
const flightOf = ({ chosen }: Exchange): SeatFlight | undefined => chosen?.legs[0]?.segments[0];

/** The flight that somebody has chosen in an exchange and not booked yet. */
export const exchangedFlight = (
  reservationCode: string,
  segmentCode: string,
  world: World,
): SeatFlight | undefined =>
  [...world.of(exchanges).values()]
    .filter((exchange) => exchange.reservationCode === reservationCode && exchange.state !== 'PAID')
    .map(flightOf)
    .find((flight) => flight?.segmentCode === segmentCode);

const seatMap: Endpoint = {
  service: 'seatmapIrops',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/seatmap/exchange',
  handle: inExchange('SELECTED', 'PRICED', ({ world }, exchange) => {
    const flight = flightOf(exchange);
    const [map] = flight ? seatMapAnswer([flight], world).seatMap : [];
    const seats = map?.sections.sections.flatMap(seatsOf) ?? [];
    // All sections and rows are flattened into a single row of one section; without a flight that
    // row is empty. The session is not renewed, so the cookie stays.
    return answer({ seatMap: [{ sections: { sections: [{ rows: { rows: [{ seats: { seats } }] } }] } }] });
  }),
};

const whoIs = ({ isWheelChair: hasWheelChair, passengerInfant, passengerInfo }: PassengerRecord) => ({
  hasInfant: passengerInfant !== '',
  hasWheelChair,
  type: passengerInfo.type,
});

const selectSeats: Endpoint = {
  service: 'selectSeatsIrops',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/seat/v2/exchange',
  handle: inExchange('SELECTED', 'PRICED', ({ body, world }, exchange) => {
    const flight = flightOf(exchange);
    // A body that is no list counts as an empty one, which passes the checks below and clears the
    // earlier seats.
    const seats = (Array.isArray(body) ? body : []) as ExchangeSeat[];
    const { passengers = [] } = reservationOf(exchange.reservationCode, world) ?? {};
    const taken = flight ? takenSeats(flight, world) : new Set<string>();
    const isFree = seats.every(({ passenger: place, seatCode }) => {
      const seat = flight && seatOf(flight, seatCode);
      // Places count from 1, so place 1 is passengers[0]; a place beyond the party finds nobody
      // and refuses the entire choice.
      const passenger = passengers[place - 1];
      return seat && passenger && !taken.has(seat.code) && maySit(flight, seat, whoIs(passenger));
    });
    // Catches one seat asked for twice: 12A and 12A make a set of one, less than the two entries.
    if (!isFree || new Set(seats.map(({ seatCode }) => seatCode)).size < seats.length)
      return refuse(409, SeatReason.TAKEN);
    exchange.seats = seats;
    return succeeded.withEmptyBody();
  }),
};

const products: Endpoint = {
  service: 'productsIrops',
  family: 'IROPS',
  method: 'GET',
  path: 'rest/sc/products',
  handle: inExchange('SELECTED', 'PRICED', ({ world }, exchange) => {
    if (isOutdated(exchange, world)) return refuse(409, TRIP_CHANGED);
    const record = reservationOf(exchange.reservationCode, world);
    // The purchase is admitted from this state on, so an exchange has to come through here after
    // each new choice.
    exchange.state = 'PRICED';
    return renewing(
      exchange,
      {
        bookedTrip: { legs: record?.bookedLegCollection.map(({ legCode }) => legCode) },
        cart: exchange.chosen?.costs,
        fareChoices: {},
        travelerInfo: {},
      },
      world,
    );
  }),
};

const purchase = enciphered<PurchaseBody>(
  'purchaseIrops',
  'rest/v1/pc/payment-revenue-dc/exchange',
  ({ paymentDetails = [], remarks = [] }, outer) =>
    inExchange('PRICED', 'PAID', (call, exchange) => {
      const { chosen, kind, reservationCode, seats } = exchange;
      // PAID is let in so that a repeated purchase gets the ready answer in instead. The check for
      // an outdated trip is skipped for it, because rebooking itself has changed the trip.
      const isPaid = exchange.state === 'PAID';
      if (!chosen) return refuse(409, OUT_OF_ORDER);
      if (!isPaid && isOutdated(exchange, call.world)) return refuse(409, TRIP_CHANGED);
      // The amount due is read from the chosen offer, not from the request.
      return charge(call, {
        kind: 'change',
        reservationCode,
        lines: paymentDetails,
        due: { amount: chosen.costs.flightChangesTotal },
        instead: isPaid ? succeeded.withEmptyRecord() : undefined,
        // State and detached change only in here, so an exchange whose charge does not deliver
        // stays PRICED and can be tried again.
        deliver: () => {
          exchange.detached = rebook(
            { isInvoluntary: kind === 'involuntary', offer: chosen, remarks, reservationCode, seats },
            call.world,
          );
          exchange.state = 'PAID';
          return { answer: {} };
        },
      });
    })(outer),
);

const reassignSeats: Endpoint = {
  service: 'reassignSeats',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/reassign/seat',
  handle: inExchange('PAID', 'PAID', (call, exchange) => {
    const { world } = call;
    const { seatInfo = [] } = fieldsOf<{ seatInfo: SeatInfo[] }>(call);
    const flights = exchange.chosen?.legs.flatMap(({ segments }) => segments) ?? [];
    const carried = seatInfo.flatMap(({ newSegment, seats }) => {
      // The new flight is found by departure airport and the exact departure time; if none fits,
      // each of the seats counts as not carried.
      const flight = flights.find(
        ({ departureAirport, departureDateTime }) =>
          departureAirport === newSegment.departure && departureDateTime === newSegment.departureDate,
      );
      return seats.map(
        (seat) =>
          flight !== undefined &&
          carrySeat(exchange.reservationCode, flight.segmentCode, seat, exchange, world),
      );
    });
    // One seat that fails makes the answer unsuccess, yet the others have been tried already, as
    // map does not stop. An empty list is a success.
    return renewing(
      exchange,
      carried.every(Boolean) ? { status: 'success' } : { status: 'unsuccess', reason: 'no seats available' },
      world,
    );
  }),
};

const reassociate: Endpoint = {
  service: 'reassociation',
  family: 'ANCILLARIES',
  method: 'GET',
  path: 'ac/ancillaries/exchange/reassociation',
  handle: inExchange('PAID', 'PAID', ({ world }, exchange) => {
    const { chosen, detached, reservationCode } = exchange;
    if (chosen) carryExtras(reservationCode, detached, chosen, world);
    // Emptied so that a repeated call finds nothing to carry a second time.
    exchange.detached = [];
    return renewing(exchange, {}, world);
  }),
};

export const exchangeEndpoints: Endpoint[] = [
  pnrData,
  searchFlight,
  selectFlight,
  seatMap,
  selectSeats,
  products,
  purchase,
  reassignSeats,
  reassociate,
];
