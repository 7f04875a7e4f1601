/*
 * Checks when a ride is offered: after the notice of a window was pressed, once for that window,
 * and no more after the leg was silenced. The flags are kept in storage from one call to the next,
 * so the order of the steps in the first test matters.
 */
import type { FixtureCode } from '@backend/fixtures/trips';
import { buildReservation } from '@backend/fixtures/trips';
import { flightDetailLegsSelector } from '@/reservation/data/flightDetailLegsSelector';
import { dismissalOf, markModalAsSeen, markNotificationAsSeen, takeRideOffer } from './rideOffer';

const DAY = 24 * 60 * 60_000;

/** RTOK01 leaves Mexico City in ten days; the trip is read so many days after it was booked. */
const legOf = (code: FixtureCode, daysAgo: number) =>
  flightDetailLegsSelector(Date.now(), buildReservation(code, Date.now() - daysAgo * DAY))
    .legCollectionInfo[0];

test('a ride is offered once in each window, to those who know of it', async () => {
  const early = legOf('RTOK01', 0);
  // Nine of the ten days have passed, so one is left and the leg lies in the window of two days as
  // well as in that of 15.
  const late = legOf('RTOK01', 9);
  expect(await takeRideOffer(Date.now(), 'EARLY1', early)).toBeNull();

  await markNotificationAsSeen(`${early?.legCode}_15`);
  expect(await takeRideOffer(Date.now(), 'EARLY1', early)).toEqual({ seenFirstTime: true });
  expect(await takeRideOffer(Date.now(), 'EARLY1', early)).toBeNull();

  await markNotificationAsSeen(`${late?.legCode}_2`);
  // False because the early notice was marked for the other leg's code, not for this one.
  expect(await takeRideOffer(Date.now(), 'LATE01', late)).toEqual({ seenFirstTime: false });
  expect(await takeRideOffer(Date.now(), 'LATE01', late)).toBeNull();

  if (late) await markModalAsSeen(dismissalOf(late));
  // No offer is noted under this new reservation code, so it is the dismissal, kept by leg code,
  // that turns it down.
  expect(await takeRideOffer(Date.now(), 'LATE02', late)).toBeNull();
});

test.each<[string, FixtureCode, number]>([
  ['another airport', 'HOLD03', 15],
  ['a flight that has left', 'RTOK01', 11],
  ['a flight in 20 days', 'MULT09', 0],
])('no ride is offered to %s', async (_, code, daysAgo) => {
  const leg = legOf(code, daysAgo);
  // With both notices marked as pressed, a null can only come from the airport or from the time
  // left.
  await markNotificationAsSeen(`${leg?.legCode}_15`);
  await markNotificationAsSeen(`${leg?.legCode}_2`);
  expect(await takeRideOffer(Date.now(), code, leg)).toBeNull();
});
