/*
 * Checks what monitoring and the replay receive when a screen crashes, is viewed or reports a
 * moment of a trip, and the names that routes get there. The recorders wait for the replay link
 * before they record, so most tests await them and then read the vendor log from its start. One
 * trip with a passport in it serves several tests, to show what is left out.
 */
import { Alert } from 'react-native';
import { setEnvironment } from '@/core/config/environment';
import { vendorLog } from '@/platform/vendorLog';
import { sendFullStoryEvent } from '../replay';
import { getBoundaryNameFromScreen, RERAVOZOZ } from './boundaries';
import { logCrashErrorCustomEvent, logGlobalCustomEvent } from './crash';
import { logReravoZozEvent } from './tripHubEvent';
import { succesRateViewCustomEvent } from './view';

const recorded = () => vendorLog.of('monitoring', 'recordCustomEvent').map(({ args }) => args);
/**
 * Has the fields that a summary keeps, and beside them a passport number that must not reach
 * monitoring.
 */
const trip = {
  reservationCode: 'ABC123',
  lastName: 'PEREZ',
  tripType: 'One-Way',
  bookedLegCollection: [
    {
      legCode: 'MEX_CUN',
      segments: [{ segmentCode: 'MEX_CUN_1', segmentStatusCode: 'HK', status: 'Delayed' }],
    },
  ],
  passengers: [{ passengerInfo: { passport: { number: 'G1' } } }],
};

// The seat map is the one route whose name depends on the disruption flag. 'Home' has no entry and
// keeps its id, flag or not.
test.each([
  ['SEAT_MAP', true, 'SeatmapIrops'],
  ['SEAT_MAP', false, 'SeatmapView'],
  ['REVIEW_AND_PAY', false, 'ReviewAndPayOnHold'],
  ['Home', true, 'Home'],
])('knows the route %s, disrupted or not (%s), as %s', (route, isIrops, name) => {
  expect(getBoundaryNameFromScreen(route, isIrops)).toBe(name);
});

test.each([
  ['an error', Object.assign(new Error('broken'), { isComponentError: true }), 'Error: broken', 'true'],
  ['a text', 'broken', 'broken', undefined],
  ['nothing at all', null, '', undefined],
])('records %s thrown in a tab', async (_what, error, crashDetail, isComponentError) => {
  await logGlobalCustomEvent(error, 'in Tab', { boundaryType: 'profileApp' });
  // A thrown text or null carries no isComponentError, so that attribute is left out rather than
  // recorded as 'undefined'.
  expect(recorded()).toEqual([
    [
      'appGenericprofileApp',
      'profileApp',
      {
        crashDetail,
        crashTrace: 'in Tab',
        fullstory: 'EMPTY',
        ...(isComponentError && { isComponentError }),
      },
    ],
  ]);
  expect(vendorLog.of('replay', 'event')[0]?.args).toEqual([
    'InternalError',
    { boundaryType: 'profileApp', isProdApp: false, lastName: '', pnrCode: '' },
  ]);
});

test('tells the traveller of a crash that no boundary caught, before anything is recorded', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  // Not awaited on purpose: the assertions look at what has happened by the time the call returns.
  logGlobalCustomEvent(new Error('x'), undefined, { boundaryType: 'moreApp' });
  expect(alert).not.toHaveBeenCalled();
  logGlobalCustomEvent(new Error('x'), undefined, { boundaryType: 'uncaughtError' });
  // The dialog must already be open here, so it has to come before the first wait in the recorder.
  // Moved behind the replay link, it would be late, or missing if the link failed.
  expect(alert.mock.calls[0]?.[0]).toBe('¡Ops, ocurrio un error, intenta más tarde!');
  // Still empty, since both events are waiting for the link.
  expect(recorded()).toEqual([]);
  alert.mockRestore();
});

test('records a crash of the trip list with the codes and names of its trips', async () => {
  await logCrashErrorCustomEvent({
    error: new Error('broken'),
    errorData: {
      boundaryType: RERAVOZOZ.LIST,
      lastName: '',
      modelData: [trip, { ...trip, reservationCode: 'DEF456', lastName: 'LOPEZ' }],
      tripType: '-',
    },
    isMytrips: true,
    stackTrace: 'in List',
  });
  // With isMytrips set, the trips shrink to a map from code to last name. It is short enough for
  // one piece, so the whole and reservations1 are equal.
  const reservationList = '{"ABC123":"PEREZ","DEF456":"LOPEZ"}';
  expect(recorded()).toEqual([
    [
      'appViews',
      'MyTripsList',
      {
        boundaryType: 'MyTripsList',
        crashDetail1: 'Error: broken',
        crashTrace1: 'in List',
        flow: 'ReravoZoz',
        fullstory: 'EMPTY',
        isComponentError: 'true',
        lastName: '-',
        reservationCode: '-',
        reservationList,
        reservations1: reservationList,
        tripType: '-',
      },
    ],
  ]);
});

test('records a crash of the trip detail without what the reservation says of its travellers', async () => {
  // The trip is passed twice: modelData is summarised, while currentFlight is dropped because its
  // value is an object.
  await logCrashErrorCustomEvent({
    error: 'broken',
    errorData: {
      boundaryType: RERAVOZOZ.RERAVOZOZ,
      currentFlight: trip,
      modelData: trip,
      reservationCode: 'ABC123',
    },
    flow: 'Other',
  });
  const attributes = recorded()[0]?.[2] as Record<string, string>;
  expect(attributes).toMatchObject({ flow: 'Other', reservationCode: 'ABC123' });
  expect(attributes).not.toHaveProperty('currentFlight');
  // An exact comparison, so passengers or a last name in the summary would fail it. The single
  // trip comes back as a list of one.
  expect(JSON.parse(attributes.modelData ?? '')).toEqual([
    {
      reservationCode: 'ABC123',
      tripType: 'One-Way',
      legs: [
        {
          legCode: 'MEX_CUN',
          segments: [{ segmentCode: 'MEX_CUN_1', segmentStatusCode: 'HK', status: 'Delayed' }],
        },
      ],
    },
  ]);
});

test('records views and other moments of a trip', async () => {
  await succesRateViewCustomEvent({ boundaryType: 'ManageBaggage', customAttributes: { bags: 2 } });
  // The names come from currentFlight here; without it, as in the call before, both read '-'.
  await succesRateViewCustomEvent({ boundaryType: 'ManageBaggage', currentFlight: trip, flow: 'More' });
  await logReravoZozEvent({ reservationCode: 'ABC123', customAttributes: { url: 'mine' } });
  const view = { boundaryType: 'ManageBaggage', eventPerView: 'true', fullstory: 'EMPTY' };
  // The last event gets the name 'generic' because its call gives none, and its custom url is
  // kept.
  expect(recorded()).toEqual([
    [
      'appViews',
      'ManageBaggage',
      { ...view, bags: 2, flow: 'ReravoZoz', lastName: '-', reservationCode: '-' },
    ],
    ['appViews', 'ManageBaggage', { ...view, flow: 'More', lastName: 'PEREZ', reservationCode: 'ABC123' }],
    [
      'reravoZozEvent',
      'generic',
      { fullstoryUrl: 'EMPTY', lastName: '-', reservationCode: 'ABC123', transactionId: '-', url: 'mine' },
    ],
  ]);
});

test.each(['RELEASE', 'PROD'] as const)('marks the recordings of the %s build', async (environment) => {
  setEnvironment(environment);
  await sendFullStoryEvent('IropsStart', {});
  // Only the RELEASE build counts as the production app here; the one called PROD gives false.
  expect(vendorLog.of('replay', 'event')[0]?.args[1]).toEqual({ isProdApp: environment === 'RELEASE' });
  // The environment outlives the test, so it is set to DEV again for whatever runs next.
  setEnvironment('DEV');
});
