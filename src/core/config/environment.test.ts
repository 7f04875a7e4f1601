/*
 * Runs each environment name through the classifying functions and compares the results with one
 * table row.
 */
import {
  getEnvironmentToMedallia,
  getVersionUrl,
  isDevelopment,
  isPreProduction,
  isProduction,
  setEnvironment,
} from './environment';

// The current environment is module state, so a name set here would otherwise carry over into the
// next test.
afterEach(() => setEnvironment('DEV'));

// The three booleans stand for production, pre-production and development, in that order; CERT is
// none of them.
test.each([
  ['RELEASE', [true, false, false], 'prod', 'prod'],
  ['PROD', [false, true, false], 'prod', 'prod'],
  ['PREPROD', [false, true, false], 'qa', 'prod'],
  ['DEVELOPMENT', [false, false, true], 'dev', 'cert'],
  ['DEV', [false, false, true], 'dev', 'cert'],
  ['CERT', [false, false, false], 'dev', 'cert'],
] as const)('what %s counts as', (name, classes, forFeedback, kindOfAddress) => {
  setEnvironment(name);
  expect([isProduction(), isPreProduction(), isDevelopment()]).toEqual(classes);
  expect(getEnvironmentToMedallia()).toBe(forFeedback);
  expect(getVersionUrl(kindOfAddress, 'own', 'other')).toBe('own');
  expect(getVersionUrl(kindOfAddress === 'prod' ? 'cert' : 'prod', 'own', 'other')).toBe('other');
  expect(getVersionUrl('qa', 'own', 'other')).toBeUndefined();
});
