/*
 * Checks what analytics events, user properties and time texts look like when they leave the app.
 * The vendor's side is read back from a log of calls, so the assertions see the final arguments
 * and not the helpers in between. One test swaps in a vendor that refuses, to show which senders
 * pass a failure on. The date tests run on a frozen clock, because their results count from the
 * present moment.
 */
import { vendorLog } from '@/platform/vendorLog';
import { installVendor } from '@/platform/vendors';
import {
  formatBoardingTime,
  formatDateMetrics,
  formatRTimeToBoard,
  getDTD,
  getTimeRemaining,
  getTimeRemainingItinerary,
} from './dates';
import * as loginEvents from './loginEvents';
import { logEvent, logFirebaseEvent, startFirebaseEvent } from './send';
import { logUserProperties } from './userProperties';
import { BiometricType, Events, SubFunnels } from './vocabulary';

/**
 * Each entry is the argument list of one call: the event's name first, its parameters second.
 */
const sent = () => vendorLog.of('analytics', 'logEvent').map(({ args }) => args);

describe('the member’s properties', () => {
  // The expected counts and points are text, and a zero is sent as '0', not left out. Of VISA,
  // AMEX and VISA, two count as Visa, one as American Express, and Mastercard still gets its '0'.
  test.each([
    [
      'cards on file',
      () =>
        logUserProperties('paymentMethod', {
          creditCard: ['VISA', 'AMEX', 'VISA'].map((cardType) => ({ cardType })),
        }),
      { ax_cards: '1', mc_cards: '0', vs_cards: '2' },
    ],
    [
      'no cards',
      () => logUserProperties('paymentMethod', { creditCard: [] }),
      { ax_cards: '0', mc_cards: '0', vs_cards: '0' },
    ],
    [
      'co-brand cards',
      () => logUserProperties('digitalCard', { cobrands: 'A,B,C' }),
      { zqr_cobrand: 'A|B|C' },
    ],
    ['no co-brand card', () => logUserProperties('digitalCard', {}), { zqr_cobrand: 'NA' }],
    [
      'tier and points',
      () => logUserProperties('tracker', { english_tier: 'gold', qualifying_tier_points: 0 }),
      { zqr_tier: 'Gold', points_zqr: '0' },
    ],
    [
      'storefront',
      () => logUserProperties('storefront', { languageCode: 'es', code: 'MX' }),
      { storefront: 'es-MX' },
    ],
  ])('tell %s', async (_what, log, properties) => {
    await log();
    // The doubled brackets stand for one call with one argument, so a second call or a stray
    // property would fail.
    expect(vendorLog.of('analytics', 'setUserProperties').map(({ args }) => args)).toEqual([[properties]]);
  });

  test('stay as they are for an unknown kind', async () => {
    // Objects inherit a member of this name, so a plain lookup by kind would find a function
    // there. The cast only gets the name past the type check.
    await logUserProperties('toString' as 'login');
    expect(vendorLog.all()).toEqual([]);
  });
});

test('a refused event rejects only for who waits for it, and leaves one line at most', async () => {
  const refused = new Error('blocked');
  const restore = installVendor('analytics', { logEvent: () => Promise.reject(refused) });
  const log = jest.spyOn(console, 'log').mockImplementation();
  await logEvent('a', {});
  // Checked before the other two calls, so the two lines found at the end can only come from
  // those: one from the call that rejects, one from the call that resolves.
  expect(log).not.toHaveBeenCalled();
  await expect(logFirebaseEvent('a', {})).rejects.toBe(refused);
  await startFirebaseEvent('a', () => ({}));
  expect(log.mock.calls).toEqual([
    ['Error to register firebase event: blocked'],
    ['Error to register firebase event: blocked'],
  ]);
  // Without this, tests further down would still meet the refusing vendor, and the silenced
  // console would hide their output.
  restore();
  log.mockRestore();
});

test('a link is reported without the secrets in it', async () => {
  // Only the token goes: the other parameter has to survive, and the address must stay well formed
  // once the first parameter is gone.
  await logEvent('outbound_click', { link_url: 'https://host/a?token=x&b=1' });
  expect(sent()).toEqual([['outbound_click', { link_url: 'https://host/a?b=1' }]]);
});

describe('login and loyalty', () => {
  const subFunnel = SubFunnels.REDEMPTIONS;
  // The part that these events share. The biometric login spells its fields out because it reports
  // under the login sub-funnel instead.
  const zqr = { funnel_name: 'ZQR', sub_funnel_name: subFunnel };

  test.each([
    [
      'a call',
      () => loginEvents.logContactCallEvent({ countryCode: '52', subFunnel }),
      [Events.CONTACT_CALL, { ...zqr, country_code: '52' }],
    ],
    [
      'a login that says nothing of how',
      () => loginEvents.logLoginSuccess({ subFunnel }),
      [Events.LOGIN, zqr],
    ],
    [
      'a login by biometrics',
      () =>
        loginEvents.logInEvent({
          biometricType: BiometricType.NO_COINCIDENCE,
          method: 'm',
          successType: 'Success',
        }),
      [
        Events.LOGIN,
        {
          biometric_type: BiometricType.NO_COINCIDENCE,
          funnel_name: 'ZQR',
          hnd_carrier: 'NA',
          method: 'm',
          sub_funnel_name: SubFunnels.LOGIN,
          success_type: 'Success',
        },
      ],
    ],
    [
      'a recovery without a type',
      () => loginEvents.logRecoverPassword({ event: Events.PWD_OTP, subFunnel }),
      [Events.PWD_OTP, { ...zqr, recovery_type: null }],
    ],
    [
      'a promotion without a title',
      () => loginEvents.logViewPromotionEvent({ itemId: 'gold', subFunnel, title: '' }),
      [
        Events.VIEW_PROMOTION,
        {
          ...zqr,
          items: [
            {
              creative_name: 'NA',
              creative_slot: 'NA',
              discount: 0,
              item_id: 'gold',
              item_name: 'NA',
              price: 0,
            },
          ],
        },
      ],
    ],
  ])('report %s', async (_what, log, event) => {
    await log();
    // The whole list is compared, so each case also proves that exactly one event went out.
    expect(sent()).toEqual([event]);
  });

  test('describe a click by its trip and its link', () => {
    loginEvents.logOutBoundRedemption({
      linkDomain: 'domain',
      linkUrl: 'url',
      marketNdod: 'nd',
      marketOd: 'od',
      marketSegment: 'seg',
      pnr: 'p',
      region: 'r',
      subFunnel,
      tier: 'Gold',
      zone: 'z',
    });
    // Matches a part only: the event may carry more than these four fields.
    expect(sent()[0]?.[1]).toMatchObject({
      link_domain: 'domain',
      link_url: 'url',
      market_od: 'od',
      zone: 'z',
    });
  });

  test('describe a saved card without sending anything', () => {
    // The description is the return value itself, so there is nothing to await, and the log must
    // stay empty.
    const described = loginEvents.logSaveCardsEvent({ bankId: 'VI', cardType: 'Visa' });
    expect(described).toMatchObject({ bank_id: 'VI', card_type: 'Visa' });
    expect(sent()).toEqual([]);
  });
});

describe('dates and times', () => {
  const now = new Date('2027-03-04T10:00:00');
  // Adds plain milliseconds to the frozen moment, so the distance is exact whatever the time zone
  // of the machine.
  const from = (minutes: number, seconds = 0) => new Date(now.getTime() + (minutes * 60 + seconds) * 1000);

  // The clock has to be frozen before a case runs: the tested functions read the present
  // themselves, and a running clock could tip a result into the next minute.
  beforeEach(() => jest.useFakeTimers({ now }));
  afterEach(() => jest.useRealTimers());

  // In the past the two formats part ways. For 26 hours ago the minutes are -1560: cut towards
  // zero that is -1 day, -2 hours and 0 minutes, so "-001:-02:00", while the other format stops at
  // zero. Twenty seconds ago is cut to 0 minutes and so carries no sign.
  test.each([
    [2 * 1440 + 3 * 60 + 4, 0, '002:03:04', '02/03:04'],
    [100 * 1440, 0, '100:00:00', '100/00:00'],
    [0, -20, '000:00:00', '00/00:00'],
    [-30, 0, '-000:-00:30', '00/00:00'],
    [-12.5 * 60, 0, '-000:-12:30', '00/00:00'],
    [-26 * 60, 0, '-001:-02:00', '00/00:00'],
  ])('%s minutes and %s seconds ahead are %s and %s', (minutes, seconds, dtd, remaining) => {
    expect(getDTD(from(minutes, seconds))).toBe(dtd);
    expect(getTimeRemaining(from(minutes, seconds))).toBe(remaining);
  });

  test('a searched day counts from its midnight in UTC', () => {
    jest.setSystemTime(new Date('2027-03-04T23:30:00Z'));
    // From 23:30 on the 4th to midnight on the 7th are two days and half an hour, of which only
    // the whole days count. A day that has gone by is held at zero.
    expect(getTimeRemainingItinerary('2027-03-07')).toBe('02/00:00');
    expect(getTimeRemainingItinerary('2027-03-01')).toBe('00/00:00');
  });

  // 1500 minutes are 25 hours; the whole day is dropped, which leaves "01:00". At -5 the hours are
  // zero, so the sign comes from the total. A number given as text isn't converted but yields the
  // empty text.
  test.each([
    [75, '01:15'],
    [-5, '-00:05'],
    [1500, '01:00'],
    ['75', ''],
  ])('%s minutes to boarding are "%s"', (minutes, text) => {
    expect(formatRTimeToBoard(minutes)).toBe(text);
  });

  test('days are the ones on the calendar, and a missing one is not today', () => {
    expect(formatDateMetrics('2027-03-05')).toBe('20270305');
    expect(formatDateMetrics('2027-03-05T23:59:00')).toBe('20270305');
    expect(formatBoardingTime('2027-03-05T09:05:00')).toBe('09:05');
    // The date library reads undefined as the present moment, so a missing date must be turned
    // into an invalid one first, or it would be reported as today.
    expect([undefined, '', 'soon'].map(formatDateMetrics)).toEqual(['NA', 'NA', 'NA']);
    // Unlike the formatters above, the time to departure has no placeholder and throws on a date
    // it can't read, so its callers must be ready for that.
    expect(() => getDTD('soon')).toThrow('The date provided is not valid');
  });
});
