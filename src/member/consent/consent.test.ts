/*
 * Covers the consent record built for a check-in, the age limit, the writing of marketing
 * attributes and the decoding of escaped characters. The vendor's cloud is spied on, and the spies
 * are restored after each test.
 */
import { translate } from '@/core/copy/translate';
import { vendors } from '@/platform/vendors';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { ContactabilityStep, contactabilityTransformer, getAgeCategory } from './consentBody';
import { decodeUnicode } from './decodeUnicode';
import { MarketingCloudSetAttributes } from './marketingCloud';

/**
 * Built from local parts, with month 2 meaning March, so the expected times hold in whatever zone
 * the tests run.
 */
const NOW = new Date(2027, 2, 4, 23, 5, 9).getTime();

afterEach(() => jest.restoreAllMocks());

test('the record of a trip names its passengers and what they bought, at the phone’s own time', () => {
  const passenger = (...codes: string[]) => ({ ancillaries: codes.map((code) => ({ code })) });
  const currentFlight = new FlightDetail({
    reservationCode: 'RTOK01',
    passengers: [passenger('09T', '0H0', '0LX', 'ZQS'), passenger()],
  } as never);
  // The empty token must come out as null.
  const consent = { currentFlight, step: ContactabilityStep.CKI, token: '', translation: translate };
  expect(contactabilityTransformer.toApiModel(NOW, consent)).toMatchObject({
    fechaHoraUTCAvisoPrivacidad: '2027-03-04T23:05:09',
    pasoIdentificador: 'CKI',
    pnr: 'RTOK01',
    pnrCreateDate: '2027-03-04',
    token: null,
    passengers: [
      {
        pnrPassengerSEQID: '1',
        saltaHojaCompra: true,
        tipoMaletaCompra: 'Scuba equipment',
        tipoSeguroCompra: translate('TH_MANAGE_EXTRAS_ZQS'),
      },
      { pnrPassengerSEQID: '2', saltaHojaCompra: false, tipoMaletaCompra: '', tipoSeguroCompra: '' },
    ],
  });
});

test('a member is an adult from the eighteenth birthday', () => {
  // On 4 March 2027 somebody born on 4 March 2009 turns eighteen; somebody born a day later is
  // still seventeen.
  expect(['2009-03-04', '2009-03-05'].map((born) => getAgeCategory(NOW, born))).toEqual(['Adulto', 'Menor']);
});

test('attributes are written where they differ, only while push is on, and a failure is no rejection', async () => {
  const cloud = vendors.marketingCloud;
  const [set, clear] = [jest.spyOn(cloud, 'setAttribute'), jest.spyOn(cloud, 'clearAttribute')];
  jest.spyOn(cloud, 'getAttributes').mockResolvedValue({ same: 'a', tier: 'Oro' });
  const attributes = { same: 'a', tier: '', '': 'x', fresh: '' };
  const { setAttributes, setMultipleAttributes } = MarketingCloudSetAttributes();

  jest.spyOn(cloud, 'isPushEnabled').mockResolvedValueOnce(false);
  // The first call finds push off, answers false and writes nothing, so the calls recorded below
  // come from the second.
  expect([await setAttributes(attributes), await setAttributes(attributes)]).toEqual([false, true]);
  // `same` is unchanged and the empty key is skipped. `tier` had a value and is cleared, while
  // `fresh` had none and is set to an empty string.
  expect([set.mock.calls, clear.mock.calls]).toEqual([[['fresh', '']], [['tier']]]);

  const setAll = jest.spyOn(cloud, 'setMultipleAttributes');
  expect(await setMultipleAttributes(attributes)).toBe(true);
  // The bulk call passes the whole record on, without comparing it or dropping the empty key.
  expect(setAll.mock.calls).toEqual([[attributes]]);

  clear.mockRejectedValueOnce(new Error('down'));
  // The promise resolves with the error itself, so callers must look at the result.
  expect(await setAttributes(attributes)).toEqual(new Error('down'));
});

// A small u takes four hex digits and a capital U eight. An escape that is too short, or beyond
// the last Unicode code point 10FFFF, stays as written.
test.each([
  ['caf\\u00E9 \\U0001F600', 'café 😀'],
  ['\\u00e', '\\u00e'],
  ['\\u00e9 \\U00110000', 'é \\U00110000'],
])('%s reads %s', (escaped, text) => {
  expect(decodeUnicode(escaped)).toBe(text);
});
