/*
 * Pins the age rules at their borders, with a fixed clock in place of today. Birthdays fall on or
 * next to the day of travel, where an error of one day would show.
 */
import { generateFakeBirthdate, isPaxCanTravelAlone, validatePassengerAgesWithProfile } from './ageRules';

/**
 * Months count from zero, so this is 20 December 2026.
 */
const NOW = new Date(2026, 11, 20, 12).getTime();
const aged = (years: number) => `${2027 - years}-05-10`;

const NEEDS_ADULT = { copy: 'BKN_BOOKER_DOB_MINOR_WITH_CHILD_TEXT' };
const CALL_US = {
  copy: 'BKN_SEARCHFLIGHTS_CHD_ADT_RESTRICTION_ALERT',
  options: { phone_number: '+1 800 555 0147' },
};

test.each([
  [[aged(10)], NEEDS_ADULT],
  [[aged(10), aged(17)], NEEDS_ADULT],
  [[aged(10), aged(18)], undefined],
  [[aged(13), aged(13)], CALL_US],
  [[aged(14), aged(15)], undefined],
  [[aged(13), 'someday'], undefined],
  [[], undefined],
])('a party born %j on 10 May 2027: %j', (birthDates, restriction) => {
  expect(validatePassengerAgesWithProfile(NOW, birthDates, '2027-05-10')).toEqual(restriction);
});

// The slashed day fails the strict pattern, so age is taken today: born 2011-12-20 is exactly 15,
// born 2012-05-10 still 14.
test.each([
  ['2012-05-10', '2027-05-10', true],
  ['2012-05-11', '2027-05-10', false],
  ['2011-12-20', '10/05/2027', true],
  ['2012-05-10', '10/05/2027', false],
  ['', '2027-05-10', false],
])('born "%s", flying alone on %s: %s', (birthDate, day, mayTravel) => {
  expect(isPaxCanTravelAlone(NOW, birthDate, day)).toBe(mayTravel);
});

// For an adult, 18.5 years are 222 months, from December 2026 back to June 2008.
test('placeholders are born half a year beyond their age', () => {
  expect(['adults', 'childs', 'infants'].map((type) => generateFakeBirthdate(NOW, type))).toEqual([
    '2008-06-01',
    '2019-06-01',
    '2025-06-01',
  ]);
});
