/*
 * Plays out a party's trip against a simulated back end and tells the state it ends in. `live`
 * sets the faked clock, renews the back end and builds the reservation; `daysOf` then turns each
 * guest's plan into timed events, which run in order of time across the whole party. They change
 * coupons in the record, check in through the app's own service or refuse somebody at the gate.
 * The people returned are read from the record afterwards, with the refusals gathered on the way.
 * Clock, back end and query cache are shared, so two runs must not overlap.
 */
import { changeCheckin } from '@backend/checkin/state';
import type { Flight, Traveller } from '@backend/fixtures/parts';
import { ana, diego, emilia, jorge, lucia, luis } from '@backend/fixtures/travellers';
import { buildTrip } from '@backend/fixtures/trips';
import { flightChanges } from '@backend/flights/changes';
import { changeReservation, reservationOf } from '@backend/reservations/reservations';
import { checkinBody, fetchDoCheckin } from '@/checkin/services/checkin';
import { holdCheckin } from '@/checkin/store/heldCheckins';
import { queryClient } from '@/core/cache/queryClient';
import { PassengerType } from '@/core/reservation/passengerType';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { PassengerRecord } from '@/reservation/model/record';
import { FLOWN_COUPON, REFUNDED_COUPON, USED_COUPON_STATUSES } from '@/reservation/model/vocabulary';
import { backend, renewBackend } from '../../backend';
import type { Dated } from '../flights';
import { arrivalOf, codeOf, DAY, departureOf, flightOf, HOUR, localAt, MINUTE } from '../flights';
import { CODE } from '../prepare';
import type { Guest, PartyPlan } from './partyPlan';

export interface FlightFact {
  /**
   * Index of the way in the plan, from 0; the judges group the flights by it.
   */
  way: number;
  code: string;
  name: string;
  from: string;
  to: string;
  /**
   * Departure and arrival are in epoch milliseconds, so they compare directly with the faked
   * `now`.
   */
  departs: number;
  arrives: number;
}

/** One of the party as the airline has them now. */
export interface Person {
  name: string;
  nameNumber: string;
  isInfant: boolean;
  isRefunded: boolean;
  /** Their flight, if they were the last to be refused at the gate: the airline tells of no other. */
  refusedOn: string;
  /** By flight, what the coupon says. */
  coupons: Record<string, string>;
}

/**
 * A guest's place in the plan picks the adult here, so a party has room for five guests besides
 * infants.
 */
const ADULTS = [ana, luis, lucia, diego, jorge];
/**
 * Spread over the adult's record: a child keeps the name and the rest, and only these two fields
 * differ.
 */
const CHILD = { type: PassengerType.CHILD, born: 3000 };

/** Those with a seat, then the infants. */
const travellersOf = (guests: Guest[]): Traveller[] => [
  ...guests.map(({ isChild }, place) => ({ ...(ADULTS[place] as Traveller), ...(isChild && CHILD) })),
  ...guests.flatMap(({ hasInfant }, place) =>
    hasInfant ? { ...emilia, firstName: `BABY OF ${ADULTS[place]?.firstName}` } : [],
  ),
];

/** The places in the reservation of a guest and their infant. */
function placesOf(guests: Guest[], place: number): number[] {
  // Infants come after all guests, in the order of the guests they belong to. With three guests,
  // of whom the first and the last have an infant, place 2 gives `[2, 4]`: 3 guests plus index 1
  // among the infants.
  const infants = guests.flatMap(({ hasInfant }, each) => (hasInfant ? each : []));
  return infants.includes(place) ? [place, guests.length + infants.indexOf(place)] : [place];
}

/**
 * Places count from 0 and name numbers from 1, so place 0 becomes `01.01` and place 9 becomes
 * `10.01`.
 */
const nameNumberOf = (place: number): string => `${String(place + 1).padStart(2, '0')}.01`;

function asFixture({ date, number }: Dated, today: string): Flight {
  const { aircraftType, departure, destination, duration, origin } = flightOf(number);
  // Date-only strings are parsed as midnight UTC, so the difference is in whole days, whatever the
  // airport's zone or a clock change.
  const day = (Date.parse(date) - Date.parse(today)) / DAY;
  const flight = { from: origin, to: destination, number, time: departure, minutes: duration, day };
  return { ...flight, aircraft: aircraftType } as Flight;
}

/** Nobody is held back for papers. */
const withPapers = ({ passengerInfo, ...passenger }: PassengerRecord): PassengerRecord => ({
  ...passenger,
  passengerInfo: {
    ...passengerInfo,
    taok: '1',
    passport: {
      ...{ number: `G2468135${passenger.id}`, expirationDate: '2032-01-01', passportScanned: false },
      ...{ issueCountry: 'MEX', nationality: 'MEX' },
    },
  },
});

/**
 * Rewrites the coupons of the passengers at these places through `change`, which gets the old
 * status and the segment code and returns the status to store. Returning the old status leaves a
 * coupon as it was.
 */
const changeCoupons = (places: number[], change: (status: string, code: string) => string): void =>
  void changeReservation(CODE, backend.world, (record) => ({
    ...record,
    passengers: record.passengers.map((passenger, place) => {
      if (!places.includes(place)) return passenger;
      const coupons = passenger.ticketInfo.coupons.map((coupon) => ({
        ...coupon,
        couponStatus: change(coupon.couponStatus, coupon.segmentCode),
      }));
      return { ...passenger, ticketInfo: { ...passenger.ticketInfo, coupons } };
    }),
  }));

const couponsOf = (places: number[]) =>
  reservationOf(CODE, backend.world)?.passengers.flatMap(({ ticketInfo }, place) =>
    places.includes(place) ? ticketInfo.coupons : [],
  ) ?? [];

/** As the airline does, unless one of them is checked in. */
function giveBack(places: number[]): void {
  // Any other status, on the guest or on their infant, stops the refund for both. Flown coupons
  // keep their status, so a refund between two ways touches only what is left.
  if (couponsOf(places).every(({ couponStatus }) => ['OK', FLOWN_COUPON].includes(couponStatus)))
    changeCoupons(places, (status) => (status === FLOWN_COUPON ? status : REFUNDED_COUPON));
}

async function checkIn(places: number[], way: number): Promise<void> {
  // Built afresh from the back end, so that the request reflects what earlier events have done to
  // the record.
  const currentFlight = new FlightDetail(reservationOf(CODE, backend.world));
  const currentLegCode = currentFlight.getAllLegCodes()[way] ?? '';
  // `Date.now()` is the faked time of the event. Flights that have left by then stay out of the
  // request.
  const ahead = currentFlight
    .getSegmentsByLegCode(currentLegCode)
    .filter((each) => each.departsAt() > Date.now());
  const codes = ahead.map(({ segmentCode }) => segmentCode);
  const body = checkinBody(currentFlight, currentLegCode, places.map(nameNumberOf), codes);
  const answer = await fetchDoCheckin({ body, currentFlight, currentLegCode, transactionId: '' });
  const leg = {
    ...{ currentFlight, currentLegCode, currentLastName: 'GARCIA', currentPnrCode: CODE },
    ...{ hasCarryOnPaid: false, isLegInOperatingWindow: true },
    cacheKeyByLegCode: currentFlight.getCacheKeyByLegCode(currentLegCode),
  };
  // The phone on which it was done keeps the passes.
  holdCheckin(leg, answer, false);
}

/** "DENIEDBOARDING 10032027 1440", in UTC. */
function refuseAtGate(): void {
  const [date = '', time = ''] = new Date().toISOString().split('T');
  const freeText = `DENIEDBOARDING ${date.split('-').reverse().join('')} ${time.slice(0, 5).replace(':', '')}`;
  // The list is replaced and not added to, so a later refusal erases the earlier one. That is why
  // `live` goes by the last entry of `refusals`.
  changeReservation(CODE, backend.world, (record) => ({ ...record, genericSpecialRequests: [{ freeText }] }));
}

interface Refusal {
  places: number[];
  code: string;
}

/**
 * The moment is in epoch milliseconds; what happens may be asynchronous and is awaited before the
 * next event.
 */
type Event = [at: number, happens: () => void | Promise<void>];

/** All that becomes of a guest from the first check-in to the last departure. */
function daysOf({ guests, ways }: PartyPlan, place: number, refusals: Refusal[]): Event[] {
  const guest = guests[place] as Guest;
  const places = placesOf(guests, place);
  const flights = ways.flat();
  return ways.flatMap((way, index): Event[] => {
    const starts = departureOf(way[0] as Dated);
    const before = ways[index - 1]?.at(-1);
    // Fifty hours before the way starts, but no sooner than an hour after the way before has
    // arrived. If the way home starts 40 hours after that arrival, the first limit would fall 10
    // hours before it, so the refund comes an hour after landing.
    const refund: Event = [
      Math.max(starts - 50 * HOUR, before ? arrivalOf(before) + HOUR : 0),
      () => giveBack(places),
    ];
    // Minutes before the way's first departure; zero or a missing entry means that the guest
    // doesn't check in for it.
    const checksIn = guest.checksIn[index] ?? 0;
    return [
      ...(guest.refundedBefore === index + 1 ? [refund] : []),
      ...(checksIn > 0 ? [[starts - checksIn * MINUTE, () => checkIn(places, index)] satisfies Event] : []),
      ...way.flatMap((flight): Event[] => {
        const [code, departs] = [codeOf(flight), departureOf(flight)];
        // The counter hands out passes for this flight and those after it on the same way, not for
        // the next way.
        const later = way.slice(way.indexOf(flight)).map(codeOf);
        // `deniedOn` counts from 1 through the flights of all ways: with two flights out and one
        // home, 3 is the flight home. `indexOf` finds it by identity, which works because `flat`
        // keeps the same objects.
        const isDenied = guest.deniedOn === flights.indexOf(flight) + 1;
        // The order matters: the counter at 30 minutes can still give the pass that the gate
        // refuses at 20. At departure only coupons with a used status become flown; the others
        // stay as they are, and `isBehind` tells by this who was left behind.
        return [
          [
            departs - 30 * MINUTE,
            () =>
              guest.goesToCounter &&
              changeCoupons(places, (status, each) =>
                status === 'OK' && later.includes(each) ? 'ACTL' : status,
              ),
          ],
          [
            departs - 20 * MINUTE,
            () => {
              const hasPass = couponsOf(places).some(
                (coupon) => coupon.segmentCode === code && USED_COUPON_STATUSES.includes(coupon.couponStatus),
              );
              // Without a pass there is nothing to refuse at the gate, so the plan's denial then
              // has no effect.
              if (!isDenied || !hasPass) return;
              changeCoupons(places, (status, each) => (each === code ? 'OK' : status));
              refuseAtGate();
              refusals.push({ places, code });
            },
          ],
          [
            departs,
            () =>
              changeCoupons(places, (status, each) =>
                each === code && USED_COUPON_STATUSES.includes(status) ? FLOWN_COUPON : status,
              ),
          ],
        ] as Event[];
      }),
    ];
  });
}

/** Has all happen up to the plan's moment, and tells how the party stands then. */
export async function live(plan: PartyPlan): Promise<{ flights: FlightFact[]; people: Person[] }> {
  const { guests, isStandby, now, ways } = plan;
  // Three days before the first departure, or the plan's moment if that is earlier, so that the
  // clock starts ahead of the refund at 50 hours.
  const startsAt = Math.min(now, departureOf(ways[0]?.[0] as Dated) - 3 * DAY);
  jest.setSystemTime(startsAt);
  renewBackend();
  queryClient.clear();
  const today = localAt(startsAt, 'MEX').slice(0, 10);
  const legs = ways.map((way) => way.map((flight) => asFixture(flight, today)));
  changeReservation(CODE, backend.world, () => {
    const record = buildTrip(CODE, { legs, travellers: travellersOf(guests) }, startsAt);
    const passengers = record.passengers.map((passenger, place) => {
      // Only guests can point to an infant. `placesOf` gives the infant's place second, and
      // without one that entry is undefined.
      const infant = place < guests.length ? placesOf(guests, place)[1] : undefined;
      const passengerInfant = infant === undefined ? '' : nameNumberOf(infant);
      return withPapers({
        ...passenger,
        passengerInfant,
        ...(isStandby && { priorityCode: 'E3', seats: [] }),
      });
    });
    return { ...record, passengers, isStandBy: isStandby, isEmployee: isStandby };
  });
  for (const [place, { needsAgent, refusedFlight }] of guests.entries())
    for (const each of placesOf(guests, place))
      changeCheckin(
        { code: CODE, passenger: nameNumberOf(each), refusedFlight, sprinklr: needsAgent },
        backend.world,
      );

  // The back end's own trips may have something befall the same flight.
  for (const flight of ways.flat())
    backend.world.of(flightChanges).set(codeOf(flight), { delay: 0, isCancelled: false });

  const refusals: Refusal[] = [];
  // What would happen after the plan's moment is dropped; an event exactly at it still runs.
  const events = guests.flatMap((_, place) => daysOf(plan, place, refusals)).filter(([at]) => at <= now);
  // Guests' events are merged by time. The sort is stable, so events at the same moment keep the
  // order of the guests.
  for (const [at, happens] of events.sort(([one], [other]) => one - other)) {
    jest.setSystemTime(at);
    // One at a time, as each event reads the record that the one before has left and depends on
    // the clock just set.
    await happens();
  }
  jest.setSystemTime(now);

  const record = reservationOf(CODE, backend.world);
  const flights = ways.flatMap((way, index) =>
    way.map((flight) => ({
      way: index,
      code: codeOf(flight),
      name: `ZQ ${Number(flight.number)}`,
      from: flightOf(flight.number).origin,
      to: flightOf(flight.number).destination,
      departs: departureOf(flight),
      arrives: arrivalOf(flight),
    })),
  );
  const refusedOn = refusals.at(-1)?.code ?? '';
  // Everyone refused on that last flight counts, infants included; somebody refused on an earlier
  // flight doesn't.
  const refused = refusals.flatMap(({ code, places }) => (code === refusedOn ? places : []));
  const people = (record?.passengers ?? []).map(
    ({ passengerDetails, passengerInfo, passengerNameNumber, ticketInfo }, place) => {
      const coupons = Object.fromEntries(
        ticketInfo.coupons.map((each) => [each.segmentCode, each.couponStatus]),
      );
      // One refunded coupon is enough to count as refunded, even next to flown ones.
      return {
        name: passengerDetails.firstName,
        nameNumber: passengerNameNumber,
        isInfant: passengerInfo.type === PassengerType.INFANT,
        isRefunded: Object.values(coupons).includes(REFUNDED_COUPON),
        refusedOn: refused.includes(place) ? refusedOn : '',
        coupons,
      };
    },
  );
  return { flights, people };
}
