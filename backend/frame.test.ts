/*
 * Calls the backend through the app's own fetch functions, and once with a bare Request, and
 * compares what comes back with the log that the backend keeps. Faults are queued before the call
 * that they are to meet.
 */
import { fetchAirports } from '@/core/cms/airports/fetchAirports';
import { fetchNearAirports } from '@/core/cms/airports/fetchNearAirports';
import { backend } from '@/testing/backend';

const atTheZocalo = { countryCode: 'MX', latitude: '19.43', longitude: '-99.13', radius: 1000 };

test('a fault holds for the calls it was asked for, and every call is in the log', async () => {
  await expect(fetchNearAirports(atTheZocalo)).resolves.toEqual(
    expect.arrayContaining(['MEX', 'NLU', 'GDL']),
  );

  backend.next('nearAirports', { status: 503, body: { reason: 'DOWN' } });
  await expect(fetchNearAirports(atTheZocalo)).rejects.toMatchObject({ kind: 'refused', reason: 'DOWN' });
  backend.next('nearAirports', { drop: true });
  await expect(fetchNearAirports(atTheZocalo)).rejects.toMatchObject({ kind: 'unreachable' });
  // Both faults are spent by now, one on each call before, so this one is answered as usual.
  const [nearest] = await fetchNearAirports(atTheZocalo);

  expect(nearest).toBe('MEX');
  expect(backend.calls('nearAirports').map((call) => call.status)).toEqual([200, 503, 'dropped', 200]);
  // Misspelt on purpose: an unknown name throws at once, where a fault queued for it would never
  // be met.
  expect(() => backend.next('nearAirprots', {})).toThrow('no service');
});

test('the airports read in the language that was asked for', async () => {
  const [english, spanish] = await Promise.all([fetchAirports('en'), fetchAirports('es')]);
  expect(english.MEX).toMatchObject({ city: 'Mexico City', country: 'Mexico', isOperatingByZq: 'true' });
  expect(spanish.MEX).toMatchObject({ city: 'Ciudad de México', country: 'México' });
});

test('a body whose fields are of other types is refused, and its call logged', async () => {
  // Valid JSON with a number for the code, so the refusal comes from the field's type and not from
  // parsing.
  const body = JSON.stringify({ reservationCode: 5 });
  const request = new Request('http://localhost/api/payments/v1/pc/payment-time-limit', {
    method: 'POST',
    body,
  });
  expect((await backend.fetch(request)).status).toBe(400);
  expect(backend.calls('paymentTimeLimit').map(({ status }) => status)).toEqual([400]);
});
