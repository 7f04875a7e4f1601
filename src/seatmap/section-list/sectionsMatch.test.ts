/*
 * Checks the section match by fare, expected answer and sections. A fare in neither list requires
 * nothing, so an empty array passes, but undefined sections fail.
 */
import { validateSectionsMatch } from './sectionsMatch';

const economy = ['ZQ_PLUS', 'PREFERRED', 'EXIT_ROW', 'COACH', 'COACH'].map((code) => ({ code }));

test.each([
  ['CLASSIC', true, economy],
  ['SUMMIT', false, economy],
  ['SUMMIT', true, [...economy, { code: 'FIRST_CLASS' }]],
  ['MAIN_LIGHT', true, []],
  ['MAIN_LIGHT', false, undefined],
  ['', false, economy],
])('the fare "%s" finds its sections: %s', (fareFamily, isMatch, sections) => {
  expect(validateSectionsMatch(fareFamily, sections)).toBe(isMatch);
});
