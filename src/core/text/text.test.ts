import {
  capitalizeFirstLetters,
  formatedDateByLanguage,
  hideCharactersPassport,
  isEmptyObject,
  onlyNumbersFormat,
} from './text';

it.each<[string, unknown, unknown]>([
  ['names', capitalizeFirstLetters('mARIA  jose'), 'Maria  Jose'],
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
