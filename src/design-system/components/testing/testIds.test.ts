/*
 * Each row sets an environment and a platform, then compares the id and the two labels that one
 * test id yields there.
 */
import { Platform } from 'react-native';
import type { EnvironmentName } from '@/core/config/environment';
import { getEnvironment, setEnvironment } from '@/core/config/environment';
import { getAccessibilityLabel, getTestID, getTextLabel } from './testIds';

/**
 * Read while the file loads, before a row changes either value; both are global, so `afterEach`
 * has to put them back.
 */
const original = { environment: getEnvironment(), os: Platform.OS };

afterEach(() => {
  setEnvironment(original.environment);
  Platform.OS = original.os;
});

// The last three columns are the id, the label and the text label. PROD on Android blanks the id
// yet keeps the label, because `getAccessibilityLabel` looks at the platform alone.
test.each<[EnvironmentName, 'android' | 'ios', string, string | undefined, string | undefined]>([
  ['CERT', 'android', 'bknHome_btn_Dates', 'bknHome_btn_Dates', 'bknHome_btn_Dates'],
  ['PREPROD', 'ios', 'bknHome_btn_Dates', undefined, undefined],
  ['PROD', 'android', '', 'bknHome_btn_Dates', undefined],
  ['RELEASE', 'android', '', 'bknHome_btn_Dates', undefined],
  ['RELEASE', 'ios', '', undefined, undefined],
])('in %s on %s', (environment, os, id, label, textLabel) => {
  setEnvironment(environment);
  Platform.OS = os;
  expect(getTestID('bknHome_btn_Dates')).toBe(id);
  expect(getAccessibilityLabel('bknHome_btn_Dates')).toBe(label);
  // The screen reader of a traveller has to read the words, not the id.
  expect(getTextLabel('bknHome_btn_Dates')).toBe(textLabel);
  expect([getTestID(), getAccessibilityLabel('')]).toEqual(['', undefined]);
});
