/*
 * Drives the request recorders end to end and reads back what reached monitoring through the
 * vendor log, then checks the cutting of texts and the removal of secrets directly. A recorder
 * builds its attributes after waiting for the replay link, so a test has to await it, or let
 * pending promises run, before it looks at the log. The log is read from its first entry, so each
 * case counts on finding only its own events there. The last group goes through recordRequest,
 * which picks a recorder from a service's own description of its calls.
 */
import { provideTransactionId } from '@/core/requests/conventions';
import { vendorLog } from '@/platform/vendorLog';
import { installVendor } from '@/platform/vendors';
import { fragmentStringToNewRelic, getIropsType, NEWRELIC_STRING_SIZE } from './attributes';
import { requestEvent } from './booking';
import * as general from './general';
import * as profile from './profile';
import { recordRequest } from './recordRequest';
import { toSafeText } from './redact';
import * as tripHub from './tripHub';

/**
 * Spread first in most cases, so that a case's own fields replace these. The time is a text here;
 * the booking case passes the number 12 instead and still expects '12'.
 */
const base = { service: 'aService', isError: false, responseTime: '12' };

/**
 * Gives one entry per recorded event, in order, as event type, event name and attributes.
 */
const recorded = () => vendorLog.of('monitoring', 'recordCustomEvent').map(({ args }) => args);
/**
 * The third argument holds the attributes; with no event at that index the result is undefined
 * rather than an exception.
 */
const attributesOf = (index = 0) => recorded()[index]?.[2];

// Each row holds a title, a function that records, the expected type and name, and a part of the
// expected attributes. The recording is wrapped in a function because the table is built before
// any test runs, when a direct call would log its event too early.
test.each([
  [
    'a GET without an answer',
    () => general.getRequestEvent({ ...base, httpCode: 404, isCommercial: true }),
    ['mobileRequestEventsNotEventType', 'aService'],
    {
      fullstoryUrl: 'EMPTY',
      iropsType: 'commercial',
      lastName: '-',
      response: '{"channel":"app","httpCode":"404","reason":"RESPONSE.EMPTY"}',
      url: '-',
    },
  ],
  [
    'a GET that never reached the service, with an attribute of its own',
    () =>
      general.getRequestEvent({
        ...base,
        eventType: 'areaCKI',
        response: 7,
        customAttibutes: { url: 'mine' },
      }),
    ['areaCKI', 'aService'],
    {
      response: '{"channel":"app","httpCode":"unknown","reason":"RESPONSE.EMPTY"}',
      statusCode: 'unknown',
      url: 'mine',
    },
  ],
  [
    'a POST whose reservation is known from elsewhere',
    () =>
      general.postRequestEvent({
        ...base,
        bodyRQ: { lastName: 'BODY', seats: 2 },
        reservationContext: { lastName: 'PEREZ' },
        response: 'done',
        customAttibutes: { adults: 2, isLoggedIn: true },
      }),
    ['mobileRequestEventsNotEventType', 'aService'],
    {
      adults: 2,
      bodyRQ1: '{"lastName":"BODY","seats":2}',
      isLoggedIn: 'true',
      lastName: 'PEREZ',
      reason: 'N/A',
      reservationCode: 'N/A',
      response: '"done"',
      response1: '"done"',
    },
  ],
  [
    'a POST with nothing in it',
    () => general.postRequestEvent({ ...base, bodyRQ: '', reason: '' }),
    ['mobileRequestEventsNotEventType', 'aService'],
    { bodyRQ1: 'N/A', lastName: 'N/A', reason: '', response: 'N/A', url: 'N/A' },
  ],
  [
    'a booking call, under the transaction id that holds once the replay link is there',
    () => {
      // The id changes after the call has started but before its promise settles. Expecting 'new'
      // shows that the transaction id is read when the attributes are built, not when requestEvent
      // is called. Awaiting the recording before the second provider is set would yield 'old'.
      provideTransactionId(() => 'old');
      const recording = requestEvent({ ...base, eventType: 'areaBKN', method: 'PUT', responseTime: 12 });
      provideTransactionId(() => 'new');
      return recording;
    },
    ['areaBKN', 'aService'],
    { bodyRQ: 'N/A', bodyRQ1: 'N/A', responseTime: '12', statusCode: 'UNKNOWN', transactionId: 'new' },
  ],
  [
    'a trip GET, all in texts, whose reason is nobody else’s to set',
    () =>
      tripHub.getRequestEvent({
        service: 'aService',
        isError: true,
        lastName: '',
        response: { a: 1 },
        customAttributes: { bags: 0, isFull: false, reason: 'mine' },
      }),
    ['reravoZozEvent', 'aService'],
    { bags: '-', isFull: '-', lastName: '-', reason: '-', response1: '{"a":1}', responseTime: '0' },
  ],
  [
    'a trip POST, whose reason may be replaced',
    () =>
      tripHub.postRequestEvent({
        ...base,
        lastName: '',
        bodyRQ: null,
        reason: 'theirs',
        customAttributes: { bags: 0, reason: 'mine' },
      }),
    ['reravoZozEvent', 'aService'],
    { bags: 0, bodyRQ1: 'null', lastName: '', reason: 'mine', transactionId: '-' },
  ],
  [
    'a profile call with an empty answer',
    () =>
      profile.postRequestEvent({
        service: 'Login',
        eventName: 'Flow',
        bodyRQ: { accountNumber: '7' },
        response: [],
      }),
    ['mobileRequestEventsProfile', 'Flow'],
    { accountNumber: '7', email: '-', isCMS: 'false', isResponseEmpty: 'true', statusCode: 'unknown' },
  ],
  [
    'a profile call without any answer',
    () => profile.postRequestEvent({ service: 'Login' }),
    ['mobileRequestEventsProfile', 'Login'],
    { accountNumber: '-', eventName: '-', isResponseEmpty: 'false' },
  ],
])('records %s', async (_what, record, names, attributes) => {
  await record();
  // The outer list must match exactly, so a second event fails the case, while objectContaining
  // lets attributes that the row leaves out pass.
  expect(recorded()).toEqual([[...names, expect.objectContaining(attributes)]]);
});

test('cuts a long text into pieces that together hold it, beside the whole one', () => {
  // Three characters over the limit, so a single piece cannot hold it.
  const text = `${'x'.repeat(NEWRELIC_STRING_SIZE)}end`;
  const pieces = fragmentStringToNewRelic('response', text);
  // Object.values follows the order in which the keys were added, so joining also proves that the
  // pieces come in reading order.
  expect(Object.values(pieces).join('')).toBe(text);
  expect(Object.values(pieces).every((piece) => piece.length <= NEWRELIC_STRING_SIZE)).toBe(true);
  // The bare name stays out of the pieces, so spreading them beside a whole `response` attribute
  // cannot overwrite it.
  expect(pieces).not.toHaveProperty('response');
  expect(fragmentStringToNewRelic('response', undefined)).toEqual({});
});

test('tells the disruption window only by a boolean', () => {
  // The text 'true' gives '-' like a missing value: a flag that arrives as text is not converted.
  expect([true, false, 'true', undefined].map(getIropsType)).toEqual(['commercial', 'operational', '-', '-']);
});

// Three outcomes are told apart: a field vanishes, its value becomes '*', or a password shrinks to
// its length, as 'secret99' to 8. Card numbers are not found by digit count alone:
// 4111111111111111 passes the Luhn checksum and is masked, while the same digits ending in 2 fail
// it and stay. The checksum is not enough either, since the sixteen digits of 20270226-20270305
// add up to 50 and pass, yet the dates must survive.
test.each([
  ['a password, down to its length', { Password: 'secret99' }, { Password: 8 }],
  ['a masked password', { password: '*', newPassword: 8 }, { password: '*', newPassword: 8 }],
  [
    'codes, PINs and tokens, at any depth',
    { a: [{ otp: '123456', pin: 1234, idToken: 'x', b: 1 }] },
    { a: [{ b: 1 }] },
  ],
  ['a card number under any name', { note: 'card 4111 1111 1111 1111 ok' }, { note: 'card * ok' }],
  [
    'a card number in groups, also beside another number',
    { note: '3782-822463-10005', other: '4111-1111-1111-1111 123' },
    { note: '*', other: '* 123' },
  ],
  [
    'numbers that are no card',
    { emd: '1391234567890', id: '4111111111111112', dates: '20270226-20270305' },
    { emd: '1391234567890', id: '4111111111111112', dates: '20270226-20270305' },
  ],
  [
    'documents, whoever holds them',
    {
      passport: [{ number: 'G1', country: 'MX' }],
      documents: [{ type: 'VISA', number: 'V1' }],
      seat: { type: 'AISLE', number: 12 },
    },
    { passport: [{ country: 'MX' }], documents: [{ type: 'VISA' }], seat: { type: 'AISLE', number: 12 } },
  ],
  [
    'the numbers under which governments know a traveller',
    { travelerNumber: { code: 'KTN', number: 'TT1234567' }, travelDetails: { redressNumber: '7654321' } },
    { travelDetails: {} },
  ],
  ['the code in an address that stands in for a body', 'https://host/otp?otpCode=123456', 'https://host/otp'],
  [
    'secrets in the links of an answer',
    { links: ['https://host/pass?token=abc&lang=es&passport=G1234567'], note: 'Lost your pin?' },
    { links: ['https://host/pass?lang=es'], note: 'Lost your pin?' },
  ],
  [
    'personal data, but neither name nor reservation code',
    {
      lastName: 'PEREZ',
      reservationCode: 'ABC123',
      emails: ['a@b.mx'],
      dateOfBirth: '1990-01-01',
      phone: 5512345678,
      phones: [{ countryCode: '52', number: '5512345678', type: 'MOBILE' }],
    },
    {
      lastName: 'PEREZ',
      reservationCode: 'ABC123',
      emails: ['*'],
      dateOfBirth: '*',
      phone: '*',
      phones: [{ countryCode: '52', number: '*', type: 'MOBILE' }],
    },
  ],
  [
    'fields that nobody has listed but whose names say what they are',
    {
      maskedEmail: 'a@b.mx',
      billingAddress: { addressOne: 'Reforma 1', city: 'CDMX' },
      destination: { street: 'Ocean Drive 7', state: 'FL', zipCode: '33139' },
      frequentFlyer: { number: '123456782', tierLevel: 'GOLD' },
      isMobile: true,
    },
    {
      maskedEmail: '*',
      billingAddress: '*',
      destination: { street: '*', state: 'FL', zipCode: '*' },
      frequentFlyer: { number: '*', tierLevel: 'GOLD' },
      isMobile: true,
    },
  ],
  [
    'an e-mail address under any name, but no picture',
    { reason: 'Nobody is called a.b+c@d.mx', path: 'https://host/users/a%40b.mx/pin', icon: 'logo@2x.png' },
    { reason: 'Nobody is called *', path: 'https://host/users/*/pin', icon: 'logo@2x.png' },
  ],
  [
    'what a card shows beside its number',
    { card: { holderName: 'ANA', expirationDate: '2030-07', maskedCreditCard: 'XXXX4444', cardCode: 'VI' } },
    { card: { cardCode: 'VI' } },
  ],
  [
    'passes and documents',
    {
      qrCodeImage: 'iVBOR',
      googleWalletPass: 'https://host/save/abc',
      documentInfo: [{ nationality: 'MX' }],
    },
    {},
  ],
  [
    'the query of an address in the middle of a text',
    { reason: 'No answer from https://host/a?email=a%40b.mx&token=abc&lang=es in time' },
    { reason: 'No answer from https://host/a?email=*&lang=es in time' },
  ],
  ['the secrets of JSON given as a text', { sent: '{"cvc":"123","a":1}' }, { sent: '{"a":1}' }],
  ['any trace of what was absent', { password: undefined, phone: undefined, a: 1 }, { a: 1 }],
])('keeps out of bodies %s', (_what, body, safe) => {
  // The result is parsed because toSafeText returns JSON, even for a body that is itself a text.
  // Comparing the parsed values leaves key order and spacing out of the test.
  expect(JSON.parse(toSafeText(body) ?? '')).toEqual(safe);
});

test('keeps secrets out of attributes and addresses', async () => {
  // The address mixes a number to mask, a code to drop and `%es`, which is no valid escape and
  // makes decodeURIComponent throw. The broken part has to come through unchanged without costing
  // the rest its redaction.
  await general.getRequestEvent({
    ...base,
    url: 'https://host/uc/otp?accountNumber=00123456782&OTP=123456&lang=%es',
    customAttibutes: { session_id: 'abc', email: 'a@b.mx' },
  });
  // An e-mail address given as an attribute of its own is kept, though the same field in a body
  // becomes '*'.
  expect(attributesOf()).toMatchObject({
    email: 'a@b.mx',
    url: 'https://host/uc/otp?accountNumber=*&lang=%es',
  });
  expect(attributesOf()).not.toHaveProperty('session_id');
});

test('keeps secrets out of fragments that a caller cuts from its own JSON, also where a cut goes through one', async () => {
  // The opening `{"note":"` takes 9 characters, so the filler ends 11 before the limit. After
  // `","` another 8 fit, and a cut at the limit splits the name into `ticketNu` and `mber`.
  // Neither piece then shows the whole field name, so looking at each piece alone would miss the
  // number.
  const request = JSON.stringify({
    note: 'x'.repeat(NEWRELIC_STRING_SIZE - 20),
    ticketNumber: '1391234567890',
  });
  await tripHub.getRequestEvent({ ...base, customAttributes: fragmentStringToNewRelic('bodyRQ', request) });
  const { bodyRQ1, bodyRQ2 } = attributesOf() as Record<string, string>;
  // The joined pieces must still parse, so masking may not break the JSON around the cut.
  expect(JSON.parse(`${bodyRQ1}${bodyRQ2}`).ticketNumber).toBe('*');
});

test('leaves the link to the recording whole, though the id in it could be a card', async () => {
  // The sixteen digits pass the Luhn checksum: the doubled ones add up to 42 and the others to 38,
  // together 80. Masking them as a card would leave a link that opens no recording.
  const url = 'https://replay/session/5629499534213123';
  const restore = installVendor('replay', { getCurrentSessionURL: async () => url });
  await general.getRequestEvent(base);
  expect(attributesOf()).toMatchObject({ fullstoryUrl: url });
  // Takes the replay out again, so that later tests do not get this link.
  restore();
});

describe('a service’s own record of what monitoring learns', () => {
  // A successful answer; the cases below override single fields of it or of the call to turn it
  // into something else.
  const reply = { url: 'https://host/a', status: 200, ok: true, isUnreadable: false, elapsed: 5 };
  const call = {
    service: 'aService',
    method: 'POST',
    input: { pnr: 'ABC123' },
    body: { a: 1 },
    reply,
    thrown: undefined,
  };
  // recordRequest is not awaited here, so its promises are still pending when it returns. A timer
  // fires only after the queued promise callbacks have run, which gives the events time to arrive.
  const settled = () => new Promise((resolve) => setTimeout(resolve));

  test('decides which calls count, as what, and with which body', async () => {
    // Leaves no event: the answer is fine and nothing was thrown. That is why four calls give
    // three events.
    recordRequest({ recorder: 'general', when: 'failures' }, call);
    // Counts as a failure because of the thrown error, although the status is still 200.
    recordRequest({ recorder: 'general', when: 'failures' }, { ...call, thrown: new Error('empty') });
    recordRequest(
      {
        recorder: 'tripHub',
        recordedAs: 'GET',
        // Overrules the successful status, so the event says isError 'true'. Likewise, recordedAs
        // replaces the POST of the call.
        isError: () => true,
        names: ({ pnr }: typeof call.input) => ({ reservationCode: pnr }),
      },
      { ...call, reply: { ...reply, body: { reason: 'LATE' } } },
    );
    // The description may also be a function of the input, here to use the reservation code as the
    // event name.
    recordRequest(
      ({ pnr }: typeof call.input) => ({
        recorder: 'profile',
        eventName: pnr,
        // Gets the input, the body that was sent and the reply, and its result replaces the sent
        // body in the event.
        bodyRQ: (_input, body, { status }) => ({ body, status }),
      }),
      call,
    );
    await settled();
    expect(recorded()).toEqual([
      ['mobileRequestEventsNotEventType', 'aService', expect.objectContaining({ method: 'POST' })],
      [
        'reravoZozEvent',
        'aService',
        expect.objectContaining({
          isError: 'true',
          method: 'GET',
          reason: 'LATE',
          reservationCode: 'ABC123',
        }),
      ],
      [
        'mobileRequestEventsProfile',
        'ABC123',
        expect.objectContaining({ bodyRQ1: '{"body":{"a":1},"status":200}', method: 'POST' }),
      ],
    ]);
  });

  test('loses the event, not the call, when it is wrong', async () => {
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    // The link now fails instead of being absent, so the first call breaks while it waits, after
    // recordRequest has returned.
    const restore = installVendor('replay', {
      getCurrentSessionURL: () => Promise.reject(new Error('blocked')),
    });
    recordRequest({ recorder: 'general' }, call);
    recordRequest(
      {
        recorder: 'general',
        // Throws while the names are being worked out. If recordRequest let that through, the test
        // would end here, as would the service's own call in the app.
        names: () => {
          throw new Error('no names');
        },
      },
      call,
    );
    await settled();
    expect(recorded()).toEqual([]);
    // One warning for each of the two calls, so a lost event still leaves a trace.
    expect(warn).toHaveBeenCalledTimes(2);
    restore();
    warn.mockRestore();
  });
});
