/*
 * Each row gives two names and the results expected of the loose comparison and of the one at the
 * start, in that order; one test checks both.
 */
import { isMachingName, isMatchingNameAtStart } from './matchingNames';

test.each([
  ['equal but for capitals and a blank', 'MARIA JOSE', 'Mariajose', true, true],
  ['a first name of two', 'ANA', 'Ana Sofia', true, true],
  ['the second of two last names', 'LOPEZ', 'GARCIA LOPEZ', true, false],
  ['two people', 'ANA', 'LUIS', false, false],
  ['signs that mean something in a pattern', 'ANA (*', 'ANA', true, true],
])('%s', (_, name, otherName, isLoose, isAtStart) => {
  expect([isMachingName(name, otherName), isMatchingNameAtStart(name, otherName)]).toEqual([
    isLoose,
    isAtStart,
  ]);
});
