/*
 * Tests the back end as a whole, by sending requests to its `fetch` in process and reading the
 * answers. Its clock stands still at a fixed noon, so results don't depend on the day of the run,
 * and time passes only where a test shifts it. What a request changes stays in the world of that
 * back end, so each test case starts with a new one. The usual course is to change something, by
 * request or through the control, and then ask again.
 */
import type { FlightStatusEntry, ReservationRecord } from '@/reservation/model/record';
import type { Backend } from './backend';
import { createBackend } from './backend';
import { createControl } from './control';
import { issueToken } from './members/sessions';
import { createWorld } from './world';

/** Noon in Mexico City on an ordinary day. */
const NOON = Date.parse('2027-03-03T18:00:00Z');

async function ask(
  backend: Backend,
  method: string,
  path: string,
  headers: Record<string, string> = {},
  body?: unknown,
) {
  // Without a body `JSON.stringify` gives `undefined`, so a GET carries none; `Request` would
  // throw if it did.
  const response = await backend.fetch(
    new Request(`http://localhost/api/${path}`, { method, headers, body: JSON.stringify(body) }),
  );
  const text = await response.text();
  // An answer may be empty, and `JSON.parse` throws on empty text.
  return { status: response.status, body: text ? JSON.parse(text) : undefined };
}

const startOfDay = (): Backend => createBackend(createWorld(() => NOON));

/**
 * A refusal comes back through here too, as the status is dropped. Its body has no
 * `reservationCode`, which is how the cases below recognise a failed lookup.
 */
const lookUp = async (backend: Backend, searchData: string, lastName: string, searchCriteria = 'PNR') =>
  (
    await ask(backend, 'GET', 'mytrips/tc/reservation/getReservation', {
      programId: 'ZQ',
      searchCriteria,
      searchData,
      lastName,
    })
  ).body as ReservationRecord & { reason?: string };

// The columns are the case, what is searched, the last name, the criteria and the code expected in
// the answer. That code can differ from the one searched: `AGEN07` leads to `XYZ789`.
test.each([
  ['by code', 'ckin02', 'garcia', 'PNR', 'CKIN02'],
  ['with an accent', 'CKIN02', 'García', 'PNR', 'CKIN02'],
  ['with an encoded name', 'CKIN02', encodeURIComponent('García'), 'PNR', 'CKIN02'],
  ['by another traveller on it', 'HOLD03', 'Mendoza', 'PNR', 'HOLD03'],
  ['by the code of an agency', 'AGEN07', 'GARCIA', 'PNR', 'XYZ789'],
  ['by ticket', 'ticket of RTOK01', 'GARCIA', 'TICKET', 'RTOK01'],
  ['with a wrong name', 'CKIN02', 'GARCES', 'PNR', undefined],
  ['with an unknown code', 'UNKN99', 'GARCIA', 'PNR', undefined],
  ['by a ticket that a held booking lacks', ' ', 'GARCIA', 'TICKET', undefined],
])('a reservation is looked up %s', async (_case, searched, lastName, criteria, code) => {
  const backend = startOfDay();
  const known = await lookUp(backend, 'RTOK01', 'GARCIA');
  // The ticket number isn't written down here but read from the second passenger of a first
  // lookup; the text in the table merely marks the case.
  const searchData =
    searched === 'ticket of RTOK01' ? (known.passengers[1]?.ticketInfo.eticket ?? '') : searched;
  const found = await lookUp(backend, searchData, lastName, criteria);
  expect(found.reservationCode).toBe(code);
});

test('a traveller’s new contact data and wheelchair stand in the next answer, until taken back', async () => {
  const backend = startOfDay();
  const update = (operation: string, traveller: object) =>
    ask(
      backend,
      'POST',
      'mytrips/tc/reservation/v1/update/pnr',
      {},
      {
        operation,
        reservationCode: 'RTOK01',
        passengers: [{ passengerNameNumber: '01.01', ...traveller }],
      },
    );
  const firstTraveller = async () => (await lookUp(backend, 'RTOK01', 'GARCIA')).passengers[0];

  // Sends contact data and the wheelchair in one update, so that the later removal of one can show
  // that the other stays.
  await update('CREATE', {
    email: 'ana.new@example.com',
    phone: { countryCode: '1', number: '5550199', type: 'MOBILE' },
    wheelchair: [{ isWheelchair: true, segmentCode: 'any' }],
  });
  const helped = await firstTraveller();
  expect(helped).toMatchObject({
    isWheelChair: true,
    passengerInfo: { emails: ['ana.new@example.com'], phones: [{ number: '5550199', countryCode: '1' }] },
  });

  // The request is taken back by the id that the back end gave it, so the lookup in between is
  // needed. The email must outlast this.
  await update('DELETE', { wheelchair: [{ id: helped?.ssrs[0]?.id, isWheelchair: false }] });
  expect(await firstTraveller()).toMatchObject({
    isWheelChair: false,
    ssrs: [],
    passengerInfo: { emails: ['ana.new@example.com'] },
  });
});

test('released extras are gone, paid ones stay', async () => {
  const backend = startOfDay();
  // Both bookings get the same request; what sets them apart is the state of their extras.
  for (const code of ['HOLD03', 'RTOK01']) await ask(backend, 'PUT', `ancillaries/ac/ancillaries/v2/${code}`);
  const extrasOf = async (code: string) =>
    (await lookUp(backend, code, 'GARCIA')).passengers.flatMap(({ ancillaries }) => ancillaries);
  expect(await extrasOf('HOLD03')).toHaveLength(0);
  expect(await extrasOf('RTOK01')).toHaveLength(1);
});

test('saved trips belong to their account and token', async () => {
  const backend = startOfDay();
  const path = 'profile/uc/flightcentral';
  const accountNumber = '00123456782';
  // The token is issued straight into this back end's world, without a request to sign in. It
  // would mean nothing to another back end.
  const { token: mine } = issueToken(accountNumber, backend.world);
  const list = async (token: string, account = accountNumber) =>
    await ask(backend, 'GET', `${path}?accountNumber=${account}`, { token });

  // The account starts with one saved trip, whose id is needed to delete it.
  const [saved] = (await list(mine)).body.currentTrips;
  expect(saved.reservationCode).toBe('CKIN02');
  await ask(backend, 'DELETE', path, { token: mine, accountNumber, tripId: saved._meta.id });
  const trip = {
    reservationCode: 'PAST06',
    lastName: 'GARCIA',
    endDate: '2027-02-01',
    bookedLegCollection: [],
  };
  // The trip ended on 1 February, before the fixed noon of 3 March, so it must turn up among the
  // past ones.
  await ask(backend, 'POST', path, { token: mine }, { accountNumber, trips: [trip] });

  expect((await list(mine)).body).toMatchObject({
    currentTrips: [],
    pastTrips: [{ reservationCode: 'PAST06' }],
  });
  // Refused in turn are a valid token with another account's number, an empty token and an unknown
  // one.
  expect((await list(mine, '00100000017')).status).toBe(401);
  expect((await list('')).status).toBe(401);
  expect((await list('made up')).status).toBe(401);
  // The token that worked above must have run out 61 minutes on. This comes last, as the clock
  // stays shifted.
  backend.world.setClock(61);
  expect((await list(mine)).status).toBe(401);
});

const statuses = async (backend: Backend, query: string) => {
  const { body } = await ask(backend, 'GET', `checkin/rc/flightstatus/v1/flightstats?${query}`);
  return body.flightStatusCollection as FlightStatusEntry[];
};

// Parameters narrow the result, and no match is an empty list, not an error. The airports go by
// two sets of names, and an empty parameter must count as absent: `origin=` still finds flight
// 0053.
test.each([
  ['a number without its zeros', 'flight=47&departureDate=2027-03-04', ['0047']],
  [
    'the tracker’s names',
    'flight=0053&origin=MEX&destination=CUN&departureDate=2027-03-04&timeZoneId=x',
    ['0053'],
  ],
  [
    'the trips’ names',
    'flight=0053&departureAirport=MEX&arrivalAirport=CUN&departureDate=2027-03-04',
    ['0053'],
  ],
  ['an empty parameter', 'flight=0053&origin=&departureDate=2027-03-04', ['0053']],
  ['another destination', 'flight=0053&destination=GDL&departureDate=2027-03-04', []],
  ['another airline', 'flight=0053&airlineCode=XX&departureDate=2027-03-04', []],
])('flights are filtered by %s', async (_case, query, numbers) => {
  const found = await statuses(startOfDay(), query);
  expect(found.map(({ operatingFlightCode }) => operatingFlightCode)).toEqual(numbers);
});

test('a late flight says so in its status and in the trip, each time in the airport’s own zone', async () => {
  const backend = startOfDay();
  const [segment] = (await lookUp(backend, 'DELX13', 'GARCIA')).bookedLegCollection[0]?.segments ?? [];
  // The segment code taken from the trip finds the same flight in the status service, so the two
  // answers can be compared.
  const [status] = await statuses(backend, `segmentCode=${segment?.segmentCode}&departureDate=2027-03-04`);
  expect(segment?.status).toBe('Delayed');
  // 12:40 plus 45 minutes is 13:25. The arrival has another offset: 16:55 at -05:00 is 15:55 at
  // the departure airport, two and a half hours after take-off.
  expect(status).toMatchObject({
    segmentCode: segment?.segmentCode,
    status: 'Delayed',
    departureDifferenceInMinutes: 45,
    originalDepartureTime: '2027-03-04T12:40:00-06:00',
    estimatedDepartureTime: '2027-03-04T13:25:00-06:00',
    estimatedArrivalTime: '2027-03-04T16:55:00-05:00',
  });
});

test('whoever steers the world sees it in every answer', async () => {
  const backend = startOfDay();
  const control = createControl(backend);
  const steer = (address: string, body: object) =>
    control.request(address, { method: 'POST', body: JSON.stringify(body) });
  const nextFlight = async (code: string) =>
    (await lookUp(backend, code, 'GARCIA')).bookedLegCollection[0]?.segments[0];

  // The trip is steered by its reservation code, yet the change must also show in the status of
  // flight 47, which is asked for by number.
  await steer('/trip', { code: 'CKIN02', delay: 20, gate: '62' });
  expect(await nextFlight('CKIN02')).toMatchObject({ status: 'Delayed', boardingGate: '62' });
  const [status] = await statuses(backend, 'flight=47&departureDate=2027-03-04');
  expect(status).toMatchObject({ departureDifferenceInMinutes: 20, boardingGate: '62', status: 'Delayed' });

  expect(await nextFlight('RTOK01')).toMatchObject({ windowSegmentStatus: 'MYB' });
  // Nine days, or 12960 minutes, take the clock to noon on 12 March, when check-in for this trip
  // must be open.
  await steer('/clock', { offsetMinutes: 9 * 24 * 60 });
  expect(await nextFlight('RTOK01')).toMatchObject({
    windowSegmentStatus: 'CKI',
    remainingSegmentTimeToCheckin: 0,
  });

  // Clears the delay, the gate and the nine days, so that the diversion below starts from a fresh
  // world.
  await steer('/reset', {});
  expect(await nextFlight('CKIN02')).toMatchObject({ status: '', boardingGate: '' });

  await steer('/diversion', { code: 'CKIN02', seconds: 60 });
  const told: string[] = [];
  // The offsets count from the fixed noon and replace one another; they don't add up.
  for (const offsetMinutes of [0, 1, 2]) {
    await steer('/clock', { offsetMinutes });
    // The default keeps the destructuring from throwing on an empty list, so a missing flight
    // shows up in the comparison below.
    const [{ arrivalAirport } = {}] = await statuses(backend, 'flight=47&departureDate=2027-03-04');
    const segments = (await lookUp(backend, 'CKIN02', 'GARCIA')).bookedLegCollection[0]?.segments ?? [];
    told.push([arrivalAirport, ...segments.map((each) => each.departureAirport)].join(' '));
  }
  // Each text is the arrival airport by flight status, then the departure airports of the trip's
  // segments. After one minute the status says MID; only at two does the trip gain a segment from
  // there.
  expect(told).toEqual(['CUN MEX', 'MID MEX', 'MID MEX MID']);
});
