/*
 * Holds telemetry to two promises: a failing vendor or storage never disturbs the traveller, and a
 * member who leaves is forgotten by the vendors. For the first, `startEverything` calls the entry
 * points in one go while every vendor method fails. For the second, a restart of the app is played
 * through by calling `initializeSDK` again, since the names of the feedback parameters then have
 * to come back from storage.
 */
import { buildReservation } from '@backend/fixtures/trips';
import { storage } from '@/platform/storage';
import { vendorLog } from '@/platform/vendorLog';
import type { Vendors } from '@/platform/vendors';
import { installVendor, vendors } from '@/platform/vendors';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { settle } from '@/testing/lifecycle';
import { logRecoverPassword, logSignUp, logViewPromotionEvent } from './analytics/loginEvents';
import { logEvent, setFirebaseUserId } from './analytics/send';
import { shareEvent } from './analytics/share';
import { logUserProperties } from './analytics/userProperties';
import { abandonedEvent, bookingErrorEvent, bookingEvent } from './booking/events';
import { checkinEvent } from './checkin/checkinEvent';
import { trackScanPassport } from './experiments/hits';
import { checkQuarentineCKI } from './experiments/surveyCooldown';
import { surveyInterceptExperiment } from './experiments/useAppState';
import { forgetMember } from './forgetMember';
import { logFullStoryMessage, sendFullStoryEvent } from './replay';
import { setIdentifyFullStory, setPropertiesFullStory } from './replayIdentity';
import { requestEvent } from './requests/booking';
import * as general from './requests/general';
import * as profile from './requests/profile';
import * as tripHub from './requests/tripHub';
import { logCrashErrorCustomEvent, logGlobalCustomEvent } from './screens/crash';
import { logReravoZozEvent } from './screens/tripHubEvent';
import { succesRateViewCustomEvent } from './screens/view';
import {
  initializeSDK,
  Services,
  setCustomParameters,
  showFormMedallia,
  updateCustomLocale,
} from './surveys/feedback';
import { evaluateMe, initMe } from './surveys/intercepts';
import { reravoZozQualtric } from './surveys/tripSurvey';
import { outboundAnalyticData } from './trips/outboundClick';
import {
  addPaymentInfoAnalyticData,
  journeySuccessAnalyticData,
  purchaseAnalyticData,
} from './trips/purchaseEvents';
import { removeTripAnalyticData } from './trips/removeTripEvent';
import { reravoZozEvents } from './trips/reravoZozEvents';

/**
 * Shared by the request events; `requestEvent` overrides the response time, as it is given a
 * number instead of text.
 */
const event = { service: 'aService', isError: true, responseTime: '1' };
const cart = { currencyCode: 'MXN', total: 1, totalTax: 0, totalPoints: 0 };

/** Everything that a screen or a service may start in passing. */
function startEverything(currentFlight: FlightDetail): unknown[] {
  // Runs outside any telemetry guard, so a trip without flights has to answer this call without
  // throwing.
  const legCode = currentFlight.getFirstLegCode();
  return [
    general.getRequestEvent(event),
    general.postRequestEvent(event),
    tripHub.getRequestEvent(event),
    tripHub.postRequestEvent(event),
    profile.postRequestEvent(event),
    requestEvent({ ...event, eventType: 'area', method: 'GET', responseTime: 1 }),
    logGlobalCustomEvent(null, null, { boundaryType: 'moreApp' }),
    logCrashErrorCustomEvent({ error: null, errorData: { boundaryType: 'a', modelData: currentFlight } }),
    succesRateViewCustomEvent({ boundaryType: 'a', currentFlight }),
    logReravoZozEvent({}),
    sendFullStoryEvent('a', {}),
    logFullStoryMessage('a'),
    setIdentifyFullStory('7'),
    setPropertiesFullStory({}),
    forgetMember(),
    logEvent('a', {}),
    shareEvent('a', 'b', 'c'),
    setFirebaseUserId('7'),
    logUserProperties('tracker', null),
    logSignUp({}),
    logRecoverPassword({ event: 'pwd_otp' }),
    logViewPromotionEvent({ itemId: 'a', title: 'b' }),
    abandonedEvent(true, 'a'),
    bookingErrorEvent('a', 'b', {}),
    bookingEvent({}, 'a', true, 'b', { legCollection: [{}] }, {}),
    checkinEvent(currentFlight, legCode)({ event: 'a', platform: 'all' }),
    outboundAnalyticData(currentFlight, 'https://host', 'MY_TRIPS'),
    reravoZozEvents(currentFlight).logErrorApi('a', null),
    reravoZozEvents(currentFlight).logPnrLookup(),
    addPaymentInfoAnalyticData({ cart, currentFlight }),
    purchaseAnalyticData({ cart, currentFlight }),
    journeySuccessAnalyticData({ currentFlight }),
    removeTripAnalyticData(currentFlight),
    initMe(),
    evaluateMe(),
    reravoZozQualtric({ currentFlight, legCode }),
    initializeSDK(),
    updateCustomLocale({}),
    setCustomParameters(null, Services.CKI),
    showFormMedallia('crash'),
    trackScanPassport('a', 'b'),
    surveyInterceptExperiment(),
  ];
}

/**
 * Typed `never`, so it can stand in for a vendor method whatever that should return.
 */
const fail = (): never => {
  throw new Error('blocked');
};

// Both kinds of failure matter: a throw happens while the call is being made, a rejection is only
// noticed by code that awaits or returns the promise.
describe.each([
  ['throws', fail],
  ['rejects', async () => fail()],
])('with every vendor that %s', (_how, call) => {
  const restores: (() => void)[] = [];

  beforeEach(() => {
    // The guard writes a console line for each loss, which would flood the test output here.
    for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
    // Takes the method names from the vendors themselves, so a method added later is broken as
    // well without a change here.
    for (const name of Object.keys(vendors) as (keyof Vendors)[]) {
      const broken = Object.fromEntries(
        // Flags are read at once: there is no answer that could be late.
        Object.keys(vendors[name]).map((method) => [method, method.startsWith('getFlag') ? fail : call]),
      );
      restores.push(installVendor(name, broken));
    }
  });
  afterEach(() => {
    // `splice(0)` empties the shared list while handing over its entries, so the next test does
    // not undo these replacements a second time.
    for (const restore of restores.splice(0)) restore();
    jest.restoreAllMocks();
  });

  // A rejection that nobody handles fails the test, too.
  test.each([
    ['a whole trip', () => new FlightDetail(buildReservation('RTOK01'))],
    ['a trip without flights', () => new FlightDetail(buildReservation('BROK14'))],
    ['no trip', () => new FlightDetail()],
  ])('nothing reaches the traveller of %s', async (_what, build) => {
    // An entry point that throws at once fails the test just as one whose promise rejects; those
    // that return nothing count as resolved.
    await expect(Promise.all(startEverything(build()))).resolves.toBeDefined();
    // Some entry points, `initializeSDK` and `setCustomParameters` among them, return no promise,
    // so `Promise.all` cannot wait for their work. It needs time to finish while the vendors are
    // still broken.
    await settle();
  });
});

test('payments are told nothing of the survey cool-down when the storage fails', async () => {
  const read = jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('full'));
  // A storage failure has to come out as null, not as a rejection that the payment would have to
  // handle.
  expect(await checkQuarentineCKI('KEY')).toBeNull();
  read.mockRestore();
});

test('whoever uses the device next is not taken for the member who left', async () => {
  setCustomParameters({ accountNumber: '7', member: { name: 'ANA' } }, Services.PROFILE_DATA);
  // The names are written to storage without anyone waiting; `initializeSDK` clears those in
  // memory, so they have to be stored by then.
  await settle();
  // The app is closed and opened again; the vendors' memory is longer.
  initializeSDK();
  // Reading the names back is asynchronous too. Without this pause there would be no group to
  // blank yet.
  await settle();
  // From here on the log shows only what forgetting the member causes.
  vendorLog.clear();
  // Not awaited, and the log is read right after, so the calls expected below have to be made
  // before the first pause.
  forgetMember();
  // Keeps the vendor, the call and its first argument only. A call without arguments ends in the
  // word undefined, as `JSON.stringify` gives no text for it.
  const calls = vendorLog
    .all()
    .map(({ vendor, call, args }) => `${vendor}.${call} ${JSON.stringify(args[0])}`);
  // Other calls may occur and the order is free; only these three must be present.
  expect(calls).toEqual(
    expect.arrayContaining([
      'analytics.setUserId ""',
      'replay.anonymize undefined',
      expect.stringMatching(/profile_type":"NA/),
    ]),
  );
  // Counts the calls and not their values, so a text property added to or dropped from the logout
  // changes this number.
  expect(vendorLog.of('survey', 'setString')).toHaveLength(8);
  // Only top-level names are remembered, so the nested `member` object is replaced by '' as a
  // whole, and the name in it goes too.
  expect(vendorLog.of('feedback').map(({ args }) => args)).toContainEqual([
    { accountNumber: '', member: '' },
    'ProfileData',
  ]);
});
