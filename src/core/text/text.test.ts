/*
 * Checks reshaped values row by row, then an answer in JSON that is cleaned before it is parsed.
 */
import { jsonWithoutDirections } from './directions';
import {
  capitalizeFirstLetters,
  formatedDateByLanguage,
  hideCharactersPassport,
  isEmptyObject,
  onlyNumbersFormat,
} from './text';

// The functions run while this table is built, so the test body only compares their results.
it.each<[string, unknown, unknown]>([
  ['names', capitalizeFirstLetters('mARIA  ÁNGELES'), 'Maria  Ángeles'],
  [
    'double names',
    capitalizeFirstLetters("FERNÁNDEZ-ÑANDÚ O’NEILL D'ANGELO LEVI’S"),
    "Fernández-Ñandú O’Neill D'Angelo Levi’s",
  ],
  ['blanks', capitalizeFirstLetters('  '), ''],
  ['Spanish dates', formatedDateByLanguage('MIÉ. 5 MAR', 'es'), 'Mié. 5 mar'],
  ['English dates', formatedDateByLanguage('wed, mar 5', 'en'), 'Wed, Mar 5'],
  ['phone numbers', onlyNumbersFormat('+52 (55)'), '5255'],
  ['documents', hideCharactersPassport('G12345678'), '****5678'],
  ['short documents', hideCharactersPassport('AB'), '******AB'],
  ['missing documents', hideCharactersPassport(), '********'],
  [
    'empty objects',
    [{}, { a: undefined }, { a: 0 }, null, []].map(isEmptyObject),
    [true, true, false, false, false],
  ],
])('reshapes %s', (_case, result, expected) => {
  expect(result).toEqual(expected);
});

test('invisible marks of direction are taken out of an answer, and nothing else', () => {
  const json = String.raw`{"name":"Ana\u202e García${'\u200e'}","path":"C:\\u202e"}`;
  expect(JSON.parse(jsonWithoutDirections(json))).toEqual({ name: 'Ana García', path: String.raw`C:\u202e` });
});
