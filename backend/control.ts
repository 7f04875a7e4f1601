/*
 * Lets a person or a test steer the simulated back end over HTTP: it changes flights, check-in,
 * clock, tokens and storefront fields, queues pushes and faults, and shows calls, charges and
 * mail. Most routes read or write state through world.of, under the same keys that the services
 * use, so a change takes effect in the ordinary answers. Handlers report bad input by throwing,
 * and one error handler turns that into a 400. Trip and storefront changes are also exported as
 * plain functions, which the routes themselves call.
 */
import { Hono } from 'hono';
import type { StorefrontFields } from '@/core/cms/storefront/record';
import { isRecord } from '@/core/validation/recordSchema';
import { withSecretsMasked } from '@/telemetry/requests/redact';
import type { Backend, Fault } from './backend';
import type { CheckinChange } from './checkin/state';
import { changeCheckin } from './checkin/state';
import { storefrontChanges } from './content/storefront';
import { fixtureCodes } from './fixtures/trips';
import type { FlightChange } from './flights/changes';
import { flightChanges } from './flights/changes';
import { divertFlight } from './flights/divert';
import { flightsOf, replaceFlight } from './flights/replace';
import { mailbox } from './members/mailbox';
import { members } from './members/members';
import { setTokenLifetime } from './members/sessions';
import { queuedPushes } from './notifications/pushes';
import { charges, OUTCOMES_BY_CODE } from './payments/charge';
import { lateness, reservationOf } from './reservations/reservations';
import type { World } from './world';

/** What happens to a trip's next flight, or to the one with the given place in the itinerary. */
interface TripChange extends Pick<FlightChange, 'delay' | 'isCancelled' | 'gate' | 'terminal'> {
  code: string;
  /** 1 for the first flight of the trip. */
  flight?: number;
  /** Its travellers are put on the next flight of the route first; the rest befalls that one. */
  isReplaced?: boolean;
}

/** Delays, cancels or moves a flight of a trip; the flight status, the trip and every other trip on it show it. */
export function changeTrip({ code, flight, isReplaced, ...change }: TripChange, world: World): void {
  const flights = flightsOf(reservationOf(code, world));
  // Without a place, the first flight that has not yet departed is taken; a missing time counts as
  // 0 and so as not departed. With remaining times of -120, 300 and 900, that is the second
  // flight. A given place counts from 1, so 2 reads index 1.
  const segment =
    flight === undefined
      ? flights.find(({ remainingSegmentTimeToDeparture }) => (remainingSegmentTimeToDeparture ?? 0) >= 0)
      : flights[flight - 1];
  // Reached when all flights have departed and no place was given, or when the place lies outside
  // the itinerary, such as 0 or 3 in a trip of two.
  if (!segment) throw new Error(`There is no such flight in a trip "${code}"`);
  if (isReplaced) {
    // The replacement must come first: the changes are keyed by segment code, and a delay set
    // before it would stay with the old flight.
    replaceFlight(code, segment.segmentCode, world);
    // The second pass looks the trip up again and so finds the new flight's segment code.
    // isReplaced is left out of the call, which keeps it from replacing the flight again and ends
    // the recursion.
    changeTrip({ code, flight, ...change }, world);
    return;
  }
  const changes = world.of(flightChanges);
  // Earlier changes to the flight are kept and only the fields now given are overwritten: a gate
  // set after a delay leaves the delay in place. The key is the segment and not the trip, which is
  // how other trips on the same flight come to share the change.
  changes.set(segment.segmentCode, {
    ...changes.get(segment.segmentCode),
    isScheduleChange: false,
    ...change,
  });
}

/** Sets fields of the storefront record otherwise, in both languages. */
export const changeStorefront = (fields: Partial<StorefrontFields>, world: World): void => {
  // Writes into the shared object instead of replacing it, so calls add up: a field set earlier
  // stays until it is set again or the world starts over.
  Object.assign(world.of(storefrontChanges), fields);
};

/** A body that is no JSON is a cipher text or a form with credentials: nothing of it is shown. */
const masked = (call: { body: unknown }): unknown =>
  withSecretsMasked(typeof call.body === 'string' ? { ...call, body: '*' } : call);

/**
 * Only text for the index page; the routes are registered separately in createControl, so a
 * changed route or body needs its line here changed as well.
 */
const HELP = {
  'POST /control/next':
    '{ "service", "fault": { "status", "body", "delay", "drop", "dropAfter", "isHandled", "times" } }: what the next calls of a service get',
  'GET /control/calls?service=': 'what the app has asked for, with secrets and personal data masked',
  'GET /control/charges': 'every charge of money or points',
  'POST /control/push':
    '{ "id", "title", "body", "createdDate", "type": "irops", "typeNotification": "trips", "action": "open", "flight": { "lastName", "reservationCode" }, "_od": link }: a push that an open app shows within seconds',
  'POST /control/clock': '{ "offsetMinutes" }: the world’s time runs so many minutes ahead',
  'POST /control/trip':
    '{ "code", "delay", "isCancelled", "isReplaced", "gate", "terminal", "flight" }: what happens to a flight of a trip',
  'POST /control/checkin':
    '{ "code", "passenger": "01.01", "missing": ["VISA_US"], "reason", "reasonBoardingPass", "selectee", "hasPass", "refusedFlight": 2, "isOkToBoard", "sprinklr" }: what the airline says of a passenger, or of all; null takes a reason back',
  'POST /control/late':
    '{ "seconds" }: what is paid or written from now on shows in its trip only so much later; 0 ends that',
  'POST /control/diversion':
    '{ "code", "seconds" }: the flight that a trip is on, or takes next, lands elsewhere; its status tells so after so many seconds, and the trip shows the way on as many later',
  'POST /control/storefront': '{ "isBookingFlowEnabled": false, … }: fields of the storefront record',
  'GET /control/mailbox?to=': 'the one-time codes and member numbers that were "sent", the latest first',
  'POST /control/tokens':
    '{ "lifetime" }: ms that new session tokens last; the app renews one of 185000 after 5 seconds',
  'POST /control/reset': 'the world starts over',
};

/** The address by which a person or a browser test steers the back end; the app knows nothing of it. */
export function createControl(backend: Backend): Hono {
  // Read once and then used by the routes below, also after a reset, so they depend on
  // backend.reset renewing this same object rather than putting another in its place.
  const { world } = backend;
  // With strict off, Hono treats "/trip" and "/trip/" as the same route.
  const control = new Hono({ strict: false });
  // Catches whatever the handlers throw, from a body that is not valid JSON to an unknown flight,
  // and passes the message on to the caller.
  control.onError((error, context) => context.json({ error: error.message }, 400));

  control.get('/', (context) =>
    context.json({
      addresses: HELP,
      trips: { lastName: 'GARCIA', codes: fixtureCodes },
      members: world
        .of(members)
        .map(({ accountNumber, email, firstName, lastName, born, hasNoLevel, password, tier }) => ({
          accountNumber,
          email,
          password,
          name: `${firstName} ${lastName}`,
          born,
          tier: hasNoLevel ? 'none' : tier,
        })),
      securityCodes: OUTCOMES_BY_CODE,
      services: backend.services,
    }),
  );
  control.post('/next', async (context) => {
    const { fault, service } = await context.req.json<{ service: string; fault: Fault }>();
    backend.next(service, fault);
    return context.json({ service, fault });
  });
  control.get('/calls', (context) => context.json(backend.calls(context.req.query('service')).map(masked)));
  control.get('/charges', (context) => context.json(world.of(charges)));
  control.post('/push', async (context) => {
    const payload = await context.req.json();
    // Checked before queueing, so a refused body leaves the queue as it was.
    if (!isRecord(payload)) throw new Error('A push is a record');
    world.of(queuedPushes).push(payload);
    return context.json(payload);
  });
  control.post('/clock', async (context) => {
    const { offsetMinutes } = await context.req.json<{ offsetMinutes: number }>();
    // Number.isFinite converts nothing: the string "30", null and a missing field are all refused,
    // while 0 and negative numbers pass. The other numeric routes use the same check, each before
    // it changes anything.
    if (!Number.isFinite(offsetMinutes)) throw new Error('offsetMinutes must be a number');
    world.setClock(offsetMinutes);
    return context.json({ now: new Date(world.now()).toISOString() });
  });
  control.post('/trip', async (context) => {
    const change = await context.req.json<TripChange>();
    changeTrip(change, world);
    // changeTrip returns nothing, so the trip is read again to answer with its state after the
    // change.
    return context.json(reservationOf(change.code, world));
  });
  control.post('/checkin', async (context) =>
    context.json(changeCheckin(await context.req.json<CheckinChange>(), world)),
  );
  control.post('/late', async (context) => {
    const { seconds } = await context.req.json<{ seconds: number }>();
    if (!Number.isFinite(seconds)) throw new Error('seconds must be a number');
    // Overwrites the former delay; 10 followed by 5 gives 5, not 15.
    world.of(lateness).seconds = seconds;
    return context.json({ seconds });
  });
  control.post('/diversion', async (context) => {
    const diversion = await context.req.json<{ code: string; seconds: number }>();
    if (!Number.isFinite(diversion.seconds)) throw new Error('seconds must be a number');
    divertFlight(diversion, world);
    return context.json(diversion);
  });
  control.post('/storefront', async (context) => {
    changeStorefront(await context.req.json<Partial<StorefrontFields>>(), world);
    // Answers with all fields changed so far, not just those in this body.
    return context.json(world.of(storefrontChanges));
  });
  control.get('/mailbox', (context) => {
    // Only the address asked for is lowercased here, so the comparison relies on the mailbox
    // holding its addresses in lower case. Without the parameter the whole mailbox is returned.
    const to = context.req.query('to')?.toLowerCase();
    return context.json(world.of(mailbox).filter((mail) => to === undefined || mail.to === to));
  });
  control.post('/tokens', async (context) => {
    const { lifetime } = await context.req.json<{ lifetime: number }>();
    if (!Number.isFinite(lifetime)) throw new Error('lifetime must be a number');
    setTokenLifetime(lifetime, world);
    return context.json({ lifetime });
  });
  control.post('/reset', (context) => {
    backend.reset();
    // The time is read after the reset, so it is that of the renewed world.
    return context.json({ now: new Date(world.now()).toISOString() });
  });
  return control;
}
