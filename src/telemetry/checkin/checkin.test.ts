/*
 * Tests what a check-in event sends, to which vendor, and how the check-in state is put into texts
 * for monitoring. Reservations come from backend fixtures built for a fixed moment. The sending
 * tests go through the send helper, which reads back what the vendor log recorded, while the state
 * tests call the two metrics functions directly, one on the result of the other.
 */
import { buildReservation } from '@backend/fixtures/trips';
import { vendorLog } from '@/platform/vendorLog';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { CheckinEvent } from './checkinEvent';
import { checkinEvent } from './checkinEvent';
import { newRelicDataTransformer, setExtraMetrics } from './metrics';

/**
 * Fixed because the expected dates depend on it: the trip leaves on 14 March, ten days later, and
 * returns on the 22nd.
 */
const now = new Date('2027-03-04T18:00:00Z');
const reservation = (code: Parameters<typeof buildReservation>[0]) =>
  new FlightDetail(buildReservation(code, now));

const roundTrip = reservation('RTOK01');
/**
 * The last leg is checked in by default, so region and zone are expected for the way back although
 * origin and destination are those of the whole trip.
 */
const wayBack = roundTrip.getLastLeg()?.legCode ?? '';

/**
 * The log is shared, so it is emptied before each event; otherwise a second call in the same test
 * would also return the entries of the first. Each entry is flattened to the vendor followed by
 * its arguments.
 */
const send = async (event: Partial<CheckinEvent>, trip = roundTrip, legCode = wayBack) => {
  vendorLog.clear();
  await checkinEvent(trip, legCode)({ event: 'scanned', ...event });
  return vendorLog.all().map(({ vendor, args }) => [vendor, ...args]);
};

test('describes the leg that is checked in, and both ways of the trip', async () => {
  // Both custom parameters have the value "mine", but only market_od keeps it: custom values
  // replace the derived market and not the reservation code. No platform is given, and the single
  // entry shows that analytics is the default.
  expect(await send({ subFunnelName: 'Passport', customParams: { market_od: 'mine', pnr: 'mine' } })).toEqual(
    [
      [
        'analytics',
        'scanned',
        {
          funnel_name: 'CKI',
          sub_funnel_name: 'Passport',
          trip_type: 'RT',
          origin: 'LAX',
          destination: 'MEX',
          market_od: 'mine',
          market_ndod: 'LAXMEX',
          market_segment: roundTrip.getMarketSegments(),
          region: roundTrip.getRegion(wayBack),
          zone: roundTrip.getZone(wayBack),
          outbound_departure_date: '20270314',
          outbound_arrival_date: '20270314',
          inbound_departure_date: '20270322',
          inbound_arrival_date: '20270322',
          pnr: 'RTOK01',
        },
      ],
    ],
  );
  // Without a way back the inbound dates are the text NA, not missing fields.
  const oneWay = reservation('CKIN02');
  expect((await send({}, oneWay, oneWay.getFirstLegCode()))[0]?.[2]).toMatchObject({
    inbound_departure_date: 'NA',
    inbound_arrival_date: 'NA',
  });
});

test('goes where it is sent', async () => {
  const monitored = { fullstoryUrl: 'EMPTY', lastName: 'GARCIA', reservationCode: 'RTOK01' };
  // The rest element collects any further entries, so the next check proves that analytics
  // received nothing.
  const [toMonitoring, ...nothingElse] = await send({ platform: 'newRelic' });
  expect(nothingElse).toEqual([]);
  // Without a type the second argument is CKI; the case below shows that a given type takes its
  // place.
  expect(toMonitoring).toEqual(['monitoring', 'CKI', 'scanned', expect.objectContaining(monitored)]);
  // Sent to monitoring alone, the code travels as reservationCode only; sent to both, the
  // monitoring entry holds pnr as well.
  expect(toMonitoring?.[3]).not.toHaveProperty('pnr');
  expect(await send({ platform: 'all', type: 'area' })).toEqual([
    ['analytics', 'scanned', expect.objectContaining({ pnr: 'RTOK01' })],
    ['monitoring', 'area', 'scanned', expect.objectContaining({ ...monitored, pnr: 'RTOK01' })],
  ]);
  // The cast gets a value past the compiler that the type does not allow; such an event goes
  // nowhere.
  expect(await send({ platform: 'elsewhere' as 'all' })).toEqual([]);
  // A reservation without data sends nothing, even when both vendors are asked for.
  expect(await send({ platform: 'all' }, new FlightDetail())).toEqual([]);
});

describe('the state of a check-in', () => {
  // The empty leg code selects no leg, which is why the flight fields are expected as "-".
  const metricsOf = (segmentsWithCheckinByPax?: Record<string, string[]>) =>
    setExtraMetrics(
      newRelicDataTransformer({
        currentFlight: reservation('MULT09'),
        currentLegCode: '',
        isLoggedIn: true,
        segmentsWithCheckinByPax,
      }),
    );
  const none = '[{"checkinStatus":false}]';
  const s1 = '[{"checkinStatus":true,"segmentCode":"S1"}]';

  // The attempt counts only when both passengers have a checked-in segment. An empty code beside
  // S1 is ignored, but alone it leaves an empty object for that passenger, unlike a passenger who
  // is not listed and gets a false status.
  test.each([
    ['nobody', undefined, `[{"01.01":${none}},{"02.01":${none}}]`, 'false'],
    ['one of two', { '01.01': ['S1'] }, `[{"01.01":${s1}},{"02.01":${none}}]`, 'false'],
    ['both', { '01.01': ['S1'], '02.01': ['', 'S1'] }, `[{"01.01":${s1}},{"02.01":${s1}}]`, 'true'],
    ['an empty code', { '01.01': ['S1'], '02.01': [''] }, `[{"01.01":${s1}},{}]`, 'false'],
  ])('with %s checked in', (_what, checkedIn, checkinStatus, isCheckInAttempt) => {
    expect(metricsOf(checkedIn)).toEqual({
      checkinStatus,
      codeShare: 'N/A',
      fareFamily: '-',
      isCheckInAttempt,
      isLoggedIn: 'true',
      segmentCodes: '-',
      segmentEntity: '-',
      segmentRegion: '-',
    });
  });

  test('without passengers, and with the flights of the leg', () => {
    const segments = [
      { fareFamily: 'BASIC', segmentCode: 'S1' },
      { fareFamily: 'SUMMIT', segmentCode: 'S2' },
    ];
    // A codeShare that is given passes through as a boolean, while a missing login flag becomes
    // the text "false". Several flights are joined by commas in their order.
    expect(setExtraMetrics({ codeShare: true, segments })).toMatchObject({
      checkinStatus: '-',
      codeShare: true,
      fareFamily: 'BASIC,SUMMIT',
      isCheckInAttempt: 'false',
      isLoggedIn: 'false',
      segmentCodes: 'S1,S2',
    });
  });
});
