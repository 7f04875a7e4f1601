/*
 * Pins which spellings of a tier are understood, and which tiers bring extras.
 */
import { getTierLevel, hasExtras } from './tierLevels';

// Programme decides for the alliance's names: ELITE is ELT under XX but nothing under ZQ. PALADÍN
// HALCÓN loses accents and blank before it is looked up.
test.each([
  ['ORO', undefined, 'GOLD'],
  ['Platinum', 'ZQ', 'PLATINUM'],
  ['PALADÍN HALCÓN', 'ZQ', 'PALADIN_HALCON'],
  ['ELITE', 'XX', 'ELT'],
  ['ELITEPLUS', 'XX', 'ELP'],
  ['ELITE PLUS', 'XX', 'ELP'],
  ['XX-ELP', 'XX', 'ELP'],
  ['GOLD', 'XX', 'GOLD'],
  ['ELITE', 'ZQ', undefined],
  ['BRONZE', 'XX', undefined],
  [null, 'XX', undefined],
])('the tier %s in the programme %s is %s', (name, program, level) => {
  expect(getTierLevel(name, program)).toBe(level);
});

test.each([
  ['ORO', true],
  ['PALADIN HALCON', true],
  ['SILVER', false],
  ['CLASICO', false],
  [undefined, false],
])('whether %s gives seats and bags: %s', (name, isGiven) => {
  expect(hasExtras(name)).toBe(isGiven);
});
