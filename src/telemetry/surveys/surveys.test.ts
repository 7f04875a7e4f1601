/*
 * Checks what the survey and feedback vendors are told, by reading the calls that `vendorLog`
 * recorded. Where a test needs a certain answer from the survey service, it swaps in that one
 * method with `installVendor` and calls the returned function to undo it. The exact comparisons
 * need a log without calls from earlier tests.
 */
import { setEnvironment } from '@/core/config/environment';
import { vendorLog } from '@/platform/vendorLog';
import { installVendor } from '@/platform/vendors';
import { Services, setCustomParameters } from './feedback';
import { getQualtricsFlowForEnv, QualtricsFlow } from './flows';
import { evalIntercept, evaluateMe } from './intercepts';
import { QualtricsCustomProperties, setQualtricsProperties } from './properties';
import { setTravelerProperties } from './travelerProperties';

const shown = () =>
  vendorLog
    .of('survey')
    .filter(({ call }) => call.startsWith('display'))
    .map(({ call, args }) => [call, ...args]);
/**
 * Built from key and value pairs in call order, so a key that was set twice shows its latest value
 * only.
 */
const properties = () => Object.fromEntries(vendorLog.of('survey', 'setString').map(({ args }) => args));

// The intercept cases count on DEV, which is not among the environments with real surveys, and
// therefore expect the twin ids.
afterEach(() => setEnvironment('DEV'));

// Covers the three ways through the lookup: a twin is found, the environment keeps the flow as it
// is, and a flow without a twin falls back to itself.
test.each([
  ['DEV', QualtricsFlow.CKI_SUCCESS, QualtricsFlow.CKI_SUCCESS_CERT],
  ['PROD', QualtricsFlow.CKI_SUCCESS, QualtricsFlow.CKI_SUCCESS],
  ['CERT', 'SI_other', 'SI_other'],
] as const)('a %s build asks %s as %s', (environment, flow, id) => {
  expect(getQualtricsFlowForEnv(flow, environment)).toBe(id);
});

// An always-on intercept opens by the address in the answer, others by their id, and one that does
// not pass opens nothing.
test.each([
  [QualtricsFlow.CKI_SUCCESS, true, [['displayIntercept', QualtricsFlow.CKI_SUCCESS_CERT]]],
  [QualtricsFlow.ALWAYS_ON, true, [['displayTarget', 'https://survey']]],
  [QualtricsFlow.CKI_SUCCESS, false, []],
])('the intercept %s that passes (%s) shows %j', async (flow, passed, surveys) => {
  const restore = installVendor('survey', {
    evaluateIntercept: async () => ({ passed, surveyUrl: 'https://survey' }),
  });
  await evalIntercept(flow);
  expect(shown()).toEqual(surveys);
  expect(properties()).toMatchObject({ [QualtricsCustomProperties.ENVIRONMENT]: 'DEV' });
  restore();
});

test('the project shows its survey once per intercept that passes', async () => {
  const restore = installVendor('survey', {
    evaluateProject: async () => ({ a: { passed: true }, b: { passed: false }, c: { passed: true } }),
  });
  await evaluateMe();
  expect(shown()).toEqual([['display'], ['display']]);
  restore();
});

test('numbers stay numbers and nothing becomes an empty text', () => {
  setQualtricsProperties({ a: 3, b: null });
  expect(vendorLog.of('survey').map(({ call, args }) => [call, ...args])).toEqual([
    ['setNumber', 'a', 3],
    ['setString', 'b', ''],
  ]);
});

test('the surveys know the member until nobody is logged in', () => {
  // One day before the birthday in the profile below: 2027 - 1990 is 37, but the year is not
  // complete, so the age is 36.
  jest.useFakeTimers({ now: new Date('2027-03-04T10:00:00') });
  const passport = [{ nationality: 'USA' }, { nationality: 'ESP', primary: true }];
  const member = { accountNumber: '00000000007', contact: { countryOfResidence: 'MX' }, passport };
  setTravelerProperties(true, { ...member, member: { birthdate: '1990-03-05' } });
  expect(properties()).toEqual({
    [QualtricsCustomProperties.PFFN_NUMBER]: '00000000007',
    [QualtricsCustomProperties.PFFN_PROGRAM]: 'ZQ',
    [QualtricsCustomProperties.COUNTRY_OF_RESIDENCE]: 'MX',
    [QualtricsCustomProperties.NATIONALITY]: 'ESP',
    [QualtricsCustomProperties.AGE]: '36',
  });
  // Without a passport or birthdate the old values must not linger: nationality turns into '' and
  // age into '0'.
  setTravelerProperties(true, { contact: null });
  expect(properties()).toMatchObject({
    [QualtricsCustomProperties.AGE]: '0',
    [QualtricsCustomProperties.NATIONALITY]: '',
  });
  setTravelerProperties(false, member);
  // Five keys were set before and are now blank; the other two are the tier level and the replay
  // address, which only the logged-out set contains.
  expect(Object.values(properties())).toEqual(Array(7).fill(''));
  jest.useRealTimers();
});

test('the feedback forms learn of the member, not of companions, documents or cards', () => {
  const profile = { accountNumber: '7', contact: { countryOfResidence: 'MX' } };
  setCustomParameters(
    {
      ...profile,
      travelers: [{ firstName: 'LUIS' }],
      passport: [{ number: 'G1' }],
      visa: [],
      creditCard: [{}],
      qrCodeData: 'ZQ7',
    },
    Services.PROFILE_DATA,
  );
  expect(vendorLog.of('feedback', 'setCustomParameters')[0]?.args).toEqual([profile, 'ProfileData']);
});
