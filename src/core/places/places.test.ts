/*
 * Checks the country lists, calling codes, state lists and phone functions, partly against literal
 * values and partly against the metadata of libphonenumber-js. Tests that scan a whole list
 * collect the entries that break a rule and expect none, so a failure prints the offenders
 * themselves.
 */
import { getCountryCallingCode, getCountries as phoneCountries } from 'libphonenumber-js/min';
import {
  countryList,
  countryTransformIsoCode2,
  getCallingCode,
  getCountries,
  getCountryCodeByIsoCode,
  getCountryList,
  priorityOrder,
} from './countries';
import { isValidPhoneNumber, transformPhoneData } from './phone';
import {
  getCountriesSabre,
  getCountryListFilterBySabre,
  getStateListByCountryUseIso3,
  getStates,
} from './states';

it('lists countries for each picker, the usual ones first', () => {
  expect(
    countryList('es')
      .slice(0, 5)
      .map(({ label, value }) => [label, value]),
  ).toEqual([
    ['México', '52'],
    ['Estados Unidos', '1'],
    ['Canadá', '1'],
    ['Afganistán', '93'],
    ['Albania', '355'],
  ]);
  expect(getCountryList('en')[0]).toEqual({ icon: '🇲🇽', isoCode: 'MX', label: 'Mexico', value: 'MEX' });
  expect(getCountries('en')[1]).toEqual({ label: 'United States', value: 'US' });
  // Keeps only values that are not one to three digits; a country with a missing or longer code
  // would show up here by name.
  expect(countryList('en').filter(({ value }) => !/^\d{1,3}$/.test(value))).toEqual([]);
  // A state has no country code, so California is not taken for Canada.
  expect(priorityOrder({ label: 'California', value: 'CA' }, { label: 'Alabama', value: 'AL' })).toBe(0);
});

it('knows the same calling codes as the phone library', () => {
  // Membership is tested first because the library throws for a country it does not know; the
  // short circuit reports such a country instead of breaking off the test.
  const known = new Set<string>(phoneCountries());
  const differing = countryList('en').filter(
    ({ isoCode, value }) =>
      !known.has(isoCode) ||
      getCountryCallingCode(isoCode as ReturnType<typeof phoneCountries>[number]) !== value,
  );
  expect(differing).toEqual([]);
});

// Calling codes, alpha-2 and alpha-3 codes are all accepted, in either case. Whatever matches no
// country falls back to 52, even '999', which has the form of a calling code.
it.each([
  ['+52', 52],
  ['34', 34],
  ['us', 1],
  ['ESP', 34],
  [undefined, 52],
  ['nowhere', 52],
  ['999', 52],
])('reads the calling code of %s', (country, callingCode) => {
  expect(getCallingCode(country)).toBe(callingCode);
  expect(getCountryCodeByIsoCode(country)).toBe(String(callingCode));
});

it('finds a country by code or name', () => {
  expect(
    ['MEX', 'mx', 'México', 'Atlantis', ''].map((country) => countryTransformIsoCode2(country, 'es')),
  ).toEqual(['MX', 'MX', 'MX', undefined, undefined]);
});

it('lists states by their local names and as the reservation system writes them', () => {
  // Looks states up by code, so the order of the list does not matter; a code that is absent gives
  // undefined and fails the comparison.
  const namesOf = (list: { label: string; value: string }[], ...codes: string[]) =>
    codes.map((code) => list.find(({ value }) => value === code)?.label);
  // 'MEX' is a state's code here as well as the country's.
  const asked = ['CMX', 'COA', 'MEX', 'NLE'] as const;
  expect(namesOf(getStateListByCountryUseIso3('MEX'), ...asked)).toEqual([
    'Ciudad de México',
    'Coahuila de Zaragoza',
    'Estado de México',
    'Nuevo León',
  ]);
  // Accents go before the renaming: 'Ciudad de México' becomes 'Ciudad de Mexico', and only that
  // spelling is found in the table that gives 'CDMX'.
  expect(namesOf(getStates('MEX'), ...asked)).toEqual(['CDMX', 'Coahuila', 'Estado de Mexico', 'Nuevo Leon']);
  expect(getStates('VAT')).toEqual([]);
  expect(getCountriesSabre()).toContain('USA');
  expect(getCountryListFilterBySabre('en').some(({ value }) => value === 'VAT')).toBe(false);
});

it('offers no two states of a country under one name', () => {
  // Checked on the names after accents are dropped and some are replaced, since either step could
  // make two different labels equal.
  const hasTwins = (country: string) => {
    const labels = getStates(country).map(({ label }) => label);
    return new Set(labels).size < labels.length;
  };
  expect(getCountriesSabre().filter(hasTwins)).toEqual([]);
});

it('writes and checks phone numbers by their country', async () => {
  // The lone '5' cannot be read and is logged on its way back unchanged; the mock keeps that out
  // of the test output. The empty text returns before any parsing.
  jest.spyOn(console, 'debug').mockImplementation();
  expect(await Promise.all(['5512345678', '5', ''].map((phone) => transformPhoneData(phone)))).toEqual([
    '+52 55 1234 5678',
    '5',
    '',
  ]);
  // No number has the calling code 0, so the comparison of codes fails and the answer is false,
  // not a rejection.
  expect(
    await Promise.all([
      isValidPhoneNumber(52, '5512345678'),
      // Toronto, under the code that Canada shares with the United States.
      isValidPhoneNumber(1, '4165550123'),
      isValidPhoneNumber(1, '1234567'),
      isValidPhoneNumber(0, '5512345678'),
    ]),
  ).toEqual([true, true, false, false]);
});
