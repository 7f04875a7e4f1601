/*
 * Checks which token the monitoring agent starts with for an environment, a platform and a stored
 * consent, or that it doesn't start. Each row loads the code afresh, starts monitoring, sends one
 * event and reads both from the vendor log.
 */
import type { EnvironmentName } from '@/core/config/environment';
import { vendorLog } from '@/platform/vendorLog';

type Start = [
  environment: EnvironmentName,
  os: 'ios' | 'android',
  shared: string | null,
  token: string | null,
];

test.each<Start>([
  ['RELEASE', 'android', null, 'android production'],
  ['PROD', 'android', 'true', 'android pre-production'],
  ['CERT', 'android', '{broken', 'android development'],
  ['DEV', 'android', 'false', null],
  ['RELEASE', 'ios', null, 'ios production'],
  ['RELEASE', 'ios', 'false', null],
])('in %s on %s with the consent %j monitoring starts as %j', async (environment, os, shared, token) => {
  // The hyphen goes: EXPO_PUBLIC_MONITORING_TOKEN_IOS_PREPRODUCTION holds "ios pre-production".
  for (const platform of ['ios', 'android'])
    for (const level of ['production', 'pre-production', 'development'])
      process.env[`EXPO_PUBLIC_MONITORING_TOKEN_${platform}_${level.replace('-', '')}`.toUpperCase()] =
        `${platform} ${level}`;

  // Platform and tokens are read once, when the code is loaded.
  let calls: typeof vendorLog = vendorLog;
  await jest.isolateModulesAsync(async () => {
    const { Platform } = require('react-native');
    // Has to come before the requires below, whose modules read the platform as they load.
    Platform.OS = os;
    if (shared !== null) await require('@/platform/storage').storage.setItem('togglePrivacy', shared);
    require('@/core/config/environment').setEnvironment(environment);
    // The isolated modules write to their own log, not to the one imported above.
    calls = require('@/platform/vendorLog').vendorLog;
    await require('./monitoring').ActiveNewRelic();
    require('@/telemetry/monitoring').recordCustomEvent('aType', 'aName', {});
  });
  expect(calls.of('monitoring', 'start').map(({ args }) => args[0])).toEqual(token === null ? [] : [token]);
  expect(calls.of('monitoring', 'recordCustomEvent')).toHaveLength(token === null ? 0 : 1);
});
