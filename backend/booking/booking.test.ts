/*
 * Follows a booking from the search to the reserved trip and checks that prices, rules and
 * permitted changes agree at each stage. The tests search and select through the app's own
 * functions, then reach into the session, the cart and the world of the back end that answers
 * them. `askForChange` links the two halves: it reserves a session, stores the record, and asks
 * both whether a change is allowed and what it would cost.
 */
import { fareRules } from '@/booking/fare-rules/fareRules';
import type { SearchFlight } from '@/booking/model/searchAnswer';
import { getSevenDayCalendar } from '@/booking/results/days/useSevenDayCalendar';
import { dayIn, refreshCart, searchFlights, selectBooking } from '@/booking/testing';
import { fetchIropsElegibility } from '@/irops/rules/elegibility';
import { backend } from '@/testing/backend';
import { findOffers, wishesOf } from '../irops/offers';
import { reservations } from '../reservations/records';
import { selectFares } from './cart';
import { benefitsOf } from './fareTerms';
import { reserve } from './reserve';
import type { Session } from './session';

/**
 * Undefined for a flight without legs, which is why the callers use `?.`.
 */
const firstSegment = (flight: SearchFlight) => flight.legCollection[0]?.segments[0];
const pricesOf = (flights: SearchFlight[]) =>
  flights.flatMap(({ fares }) => fares.map((fare) => fare.currency.total));

test('the cheapest flights between MEX and CUN cost what can be summed by hand', async () => {
  const { inbound, outbound } = await searchFlights({ day: 1, returnDay: 8 });
  const flight = outbound.find((each) => firstSegment(each)?.marketingFlightCode === 47);
  expect(flight?.legCollection[0]?.legCode).toBe(`MEX_CUN_ZQ_0047_${dayIn(1)}_1000`);
  // The round trip adds the cheapest way back, 1200, to each fare: 1500 + 1200 = 2700 and 1900 +
  // 1200 = 3100.
  expect(flight?.fares.slice(0, 2)).toMatchObject([
    { fareFamily: 'MAIN_BASIC', currency: { total: 1500, totalRT: 2700, totalRTWithoutTUA: 1500 } },
    { fareFamily: 'MAIN_CLASSIC', currency: { total: 1900, totalPreview: 3100 } },
  ]);
  expect(pricesOf(inbound).slice(0, 2)).toEqual([1200, 1700]);
  expect([Math.min(...pricesOf(outbound)), Math.min(...pricesOf(inbound))]).toEqual([1500, 1200]);
  const week = await getSevenDayCalendar({
    cabin: 'MAIN',
    itinerary: `MEX_CUN_${dayIn(1)}.CUN_MEX_${dayIn(8)}`,
    language: 'en',
    travelers: 'A1_C0_I0_PH0_PC0',
  });
  // The chosen day stands in the middle, at index 3, so index 1 is two days earlier. That is
  // yesterday, which can't be booked and has a total of 0.
  expect(week.outbound?.[1]).toEqual({ date: dayIn(-1), total: 0, status: 'UNAVAILABLE' });
  // The calendar must show the same 2700 as the search, the sum of both cheapest ways.
  expect(week.outbound?.[3]).toEqual({ date: dayIn(1), total: 2700, status: 'AVAILABLE' });
});

test('the way to LAX has every kind of flight, and that to GDL the older fares', async () => {
  const legs = (await searchFlights({ to: 'LAX' })).outbound.flatMap(({ legCollection }) => legCollection);
  expect(new Set(legs.map(({ legType }) => legType))).toEqual(
    new Set(['NONSTOP', 'THRU', 'CONNECTING', 'TRANSFER']),
  );
  // A set drops repeated codes, so equal sizes mean that no two legs share one.
  expect(new Set(legs.map(({ legCode }) => legCode)).size).toBe(legs.length);
  const segments = legs.flatMap((leg) => leg.segments);
  expect(segments.some(({ operatingCarrier }) => operatingCarrier !== 'ZQ')).toBe(true);
  // The search is for day 30, so an arrival on day 31 proves that some flight lands after
  // midnight.
  expect(segments.some(({ arrivalDateTime }) => arrivalDateTime.startsWith(dayIn(31)))).toBe(true);
  expect(segments[0]?.departureDateTime).toBe(`${dayIn(30)}T00:00:00`);

  for (const { fares } of (await searchFlights({ to: 'GDL' })).outbound)
    expect(fares.slice(0, 3).map(({ fareFamily }) => fareFamily)).toEqual([
      'BASIC',
      'CLASSIC',
      'CLASSIC_FLEX',
    ]);
});

test('the cart adds up the party, its seats and nothing of the flights before', async () => {
  const { back, products, session, there } = await selectBooking({
    returnDay: 37,
    adults: 2,
    childs: 1,
    infants: 1,
  });
  // Two adults and a child pay 3600 each, and the infant adds 240: 11,040 in all.
  const flights = 3 * 3600 + 240;
  expect(products.currencyTotal.total).toBe(flights);
  expect(products.getInfantInformation('01.01')?.passengerIndex).toBe(4);

  const seat = { segmentCode: '', seat: '5A', seatLabel: '5A', isPassengerDefault: false };
  session.passengers[0]?.seat.push({ ...seat, currency: { total: 290, totalTaxes: 40 } });
  // The total of a seat already includes its taxes: 290 is added, not 290 + 40.
  expect((await refreshCart(session)).currencyTotal.total).toBe(flights + 290);

  // A round trip needs a fare for each way, so the first selection is refused. The second is
  // refused for its changed fare family, although both ways are given.
  expect(selectFares(session, there.fare)).toBe(false);
  expect(selectFares(session, { ...there.fare, fareFamily: 'MAIN_FLEX' }, back?.fare)).toBe(false);
  expect(selectFares(session, there.fare, back?.fare)).toBe(true);
  // Selecting the flights anew has dropped the seat, so the sum is back at 11,040.
  expect((await refreshCart(session)).currencyTotal.total).toBe(flights);
});

/** What the airline says of a change of the booked flight to a later day, and the first fare that it offers. */
async function askForChange(session: Session, days = 1) {
  const { world } = backend;
  const record = reserve(session, world, { reservationCode: 'NEWONE', tickets: 1 });
  // The record must be stored before the next request, which carries nothing but the reservation
  // code.
  world.of(reservations).records.set('NEWONE', record);
  const body = { reservationCode: 'NEWONE' } as Parameters<typeof fetchIropsElegibility>[0]['body'];
  const asked = { body, involuntaryExchange: false, typeDisclaimerEffect: '' };
  const { exchangesAllowed } = await fetchIropsElegibility(asked);
  const [flight] = record.bookedLegCollection.flatMap(({ segments }) => segments);
  const { arrivalAirport = '', departureAirport = '', departureDateTime = '' } = flight ?? {};
  // The bare date is read as midnight UTC, where each day has 86,400,000 milliseconds, so adding
  // whole days can't slip to a neighbouring date when clocks change.
  const laterDay = new Date(Date.parse(departureDateTime.slice(0, 10)) + days * 86_400_000).toISOString();
  const search = {
    flightsInfo: [{ arrival: arrivalAirport, departure: departureAirport, departureDate: laterDay }],
    legCodes: record.bookedLegCollection.map(({ legCode }) => legCode),
  };
  const [first] = findOffers(wishesOf(search, record, world), 'voluntary', world).offers.values();
  return { exchangesAllowed, first };
}

// The first row names no fee and takes the default of 500 from the parameter list.
test.each([
  ['MAIN_BASIC', /doesn’t allow changes/, false],
  ['MAIN_CLASSIC', /for a fee/, true, 500],
  ['MAIN_FLEX', /without a fee/, true, 0],
  ['ZQPLUS_CLASSIC', /for a fee/, true, 500],
  ['SUMMIT_CLASSIC', /for a fee/, true, 500],
])(
  'what the rules of %s say of a change holds for the trip',
  async (fareFamily, rule, isAllowed, fee = 500) => {
    const { cookies: trackCookie, execution: trackId, session } = await selectBooking({ fareFamily });
    const told = await fareRules({ language: 'en', store: 'MX', subFunnel: '', trackCookie, trackId });
    expect(told.fareRules?.[0]?.content).toMatch(rule);

    const { exchangesAllowed, first } = await askForChange(session);
    expect(exchangesAllowed).toBe(isAllowed);
    expect(first?.costs).toMatchObject({ changeFee: fee, newFlightTotal: 0 });
    // A fare that allows no change still gets a priced offer, so the fee is checked for every row,
    // but the offered legs only where the change is allowed.
    if (isAllowed) expect(first?.legs).toMatchObject([{ fareFamily, segments: [{ fareFamily }] }]);
  },
);

// The trip flies on day 10. One day later is still covered, and a basic fare moves up to the
// classic one for nothing; 40 days later is day 50, where the usual 500 applies again.
test.each([
  ['MAIN_BASIC', 'MAIN_CLASSIC', 1, 0],
  ['ZQPLUS_BASIC', 'ZQPLUS_CLASSIC', 1, 0],
  // The policy ends after 45 days.
  ['MAIN_CLASSIC', 'MAIN_CLASSIC', 40, 500],
])(
  'who flies into the storm at %s changes to %s %i days later for %i, as the policy says',
  async (fareFamily, next, days, cost) => {
    const { session } = await selectBooking({ day: 10, fareFamily, to: 'ACA' });
    expect(await askForChange(session, days)).toMatchObject({
      exchangesAllowed: true,
      first: { costs: { flightChangesTotal: cost }, legs: [{ fareFamily: next }] },
    });
  },
);

test.each([
  ['MAIN_FLEX', 'ZQPLUS_FLEX'],
  ['ZQPLUS_BASIC', 'ZQPLUS_CLASSIC'],
  ['ZQPLUS_FLEX', 'SUMMIT_FLEX'],
])('beside %s, the dearer %s gives more than a place in the queue', (fareFamily, next) => {
  const { priorityServices: _, ...given } = benefitsOf(fareFamily, true);
  // The match would succeed if the dearer fare repeated all the remaining benefits, so at least
  // one of them has to differ.
  expect(benefitsOf(next, true)).not.toMatchObject(given);
});

// The calls come 29, 29 and 31 minutes apart. The one at 58 succeeds although the session is older
// than thirty minutes, which shows that each call starts the count again.
test('a session ends after thirty idle minutes', async () => {
  const { session } = await selectBooking();
  backend.world.setClock(29);
  await refreshCart(session);
  backend.world.setClock(58);
  await refreshCart(session);
  backend.world.setClock(89);
  await expect(refreshCart(session)).rejects.toMatchObject({ httpCode: 401, reason: 'SESSION_EXPIRED' });
});

test('a second surname follows the first on the ticket, and the trip is found by the first', async () => {
  const { session } = await selectBooking();
  for (const passenger of session.passengers)
    passenger.passengerDetails = { firstName: 'Luis', lastName: 'Perez', middleName: 'Ruiz' };
  // The trip keeps only the first surname, while the passenger's `lastName` joins it with
  // `middleName`; both are turned to capitals.
  expect(reserve(session, backend.world, { reservationCode: 'NEWONE', tickets: 1 })).toMatchObject({
    lastName: 'PEREZ',
    passengers: [{ passengerDetails: { firstName: 'LUIS', lastName: 'PEREZ RUIZ' } }],
  });
});
