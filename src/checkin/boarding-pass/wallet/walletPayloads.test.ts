/*
 * Checks what the two wallet transformers make of one boarding pass. Each test names a fixture
 * booking; the helper checks it in, lays the test's changes over the first pass of the leg's first
 * segment, and gives that pass and the same live status to both transformers. The tests look only
 * at the fields they are about, so the two wallets' spellings and fallbacks can be compared side
 * by side.
 */
import type { FixtureCode } from '@backend/fixtures/trips';
import { CheckinStep } from '../../models/CheckinStep';
import { checkInElsewhere } from '../../testing';
import type { PassRecord } from '../passes';
import { passesOf } from '../passes';
import { androidWalletTransformer, appleWalletTransformer } from './walletPayloads';

async function payloads(code: FixtureCode, changes: Partial<PassRecord> = {}, boardingGate = '') {
  const { answer, trip, legCode } = await checkInElsewhere(code);
  const result = new CheckinStep(answer);
  const segmentCode = trip.getFirstSegmentByLeg(legCode);
  // The changes are spread last, so one that is explicitly `undefined` also wipes the fixture's
  // value.
  const pass = { ...passesOf(trip, result, legCode, segmentCode)[0], ...changes } as PassRecord;
  const status = { boardingGate };
  // Neither `undefined` nor 7 is a text, so both wallets fall back to their own spelling of the
  // default language.
  return {
    apple: appleWalletTransformer(
      pass,
      () => '',
      false,
      undefined,
      trip,
      legCode,
      segmentCode,
      result,
      status,
      false,
    ),
    google: androidWalletTransformer(result, undefined, pass, segmentCode, trip, legCode, 7, status, false),
    segmentCode,
  };
}

test('each wallet gets the pass in its own words, with what the airline wrote into its address', async () => {
  // The terminal and the barcode come through from here, but `language=EN` loses to the payload's
  // own field.
  const appleWalletPass = 'https://wallet.example/pass?departure-terminal=2&language=EN&barcode=M1+A';
  const { apple, google } = await payloads('INFT31', { appleWalletPass, eticket: '1392100000201' }, '61');
  expect(apple).toMatchObject({
    barcode: 'M1 A',
    language: 'ES',
    'departure-terminal': '2',
    'departure-gate': '61',
    'departure-city': 'N/A',
    'departure-date': expect.stringMatching(/^[A-Z][a-z]{2}\+\d\d\+\d{4}$/),
    'departure-time': '03:10PM',
    'arrival-time': '4:30PM',
    isDeclared: '',
    otherPassengers: [{ checkinStatusBySegment: [{ checkinStatus: true }] }],
    unPaidCarryOnV: 'N',
  });
  expect(google).toMatchObject({
    boardingGate: '61',
    language: 'es',
    marketingFlightCode: '231',
    passengerId: '392100000201',
  });
});

test('what is not known has its stand-ins', async () => {
  const unknown = {
    departureGate: '52',
    seat: undefined,
    seatCode: undefined,
    segmentStatus: [],
    appleWalletPass: '',
  };
  // A gate of '---' counts as unknown: Apple then takes the pass's 52, while Google finds no
  // printed status and shows '-'.
  const { apple, google } = await payloads('CKIN02', unknown, '---');
  expect(apple).toMatchObject({
    'departure-gate': '52',
    'departure-terminal': '-',
    'seat-assignment': 'N/A',
    otherPassengers: [],
  });
  expect(google).toMatchObject({
    boardingGate: '-',
    boardingTerminal: 'GATE',
    flightStatus: 'SCHEDULED',
    seatCode: 'N/A',
  });
});

test('on standby there is no seat, and a flight without check-in has no code', async () => {
  const { apple, google, segmentCode } = await payloads('STBY11');
  expect([apple['seat-assignment'], google.seatCode]).toEqual(['STB', 'STB']);
  expect(google.checkinStatusBySegment).toEqual([
    { checkinStatus: true, segmentCode },
    { checkinStatus: false, segmentCode: '' },
  ]);
});

test('after a change of seats both wallets get the new one, also without a new pass', async () => {
  // `seat` keeps the fixture's value, so Apple finds 22F only because `isReseated` sends it to
  // `seatCode`.
  const { apple, google } = await payloads('CKIN02', { isReseated: true, seatCode: '22F' });
  expect([apple['seat-assignment'], google.seatCode]).toEqual(['22F', '22F']);
});
