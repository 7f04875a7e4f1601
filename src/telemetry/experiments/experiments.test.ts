/*
 * Covers the choice of flag credentials, the survey cool-down and the passport-scan experiment.
 * The tests work on shared state: the environment, the storage, the vendor log and the installed
 * vendor. Each therefore prepares what it depends on, and the scan test also expects a build that
 * is not the release one.
 */
import { act, renderHook } from '@testing-library/react-native';
import { setEnvironment } from '@/core/config/environment';
import { storage } from '@/platform/storage';
import { vendorLog } from '@/platform/vendorLog';
import { installVendor } from '@/platform/vendors';
import { trackScanPassport } from './hits';
import { abTastyGetSdkKey } from './keys';
import { checkQuarentineCKI } from './surveyCooldown';
import { useAppState, useExpMetadata } from './useAppState';

test('only the release build reads the flags that travellers get', () => {
  const builds = (['RELEASE', 'PROD', 'PREPROD', 'CERT', 'DEV', 'DEVELOPMENT'] as const).map(
    (environment) => {
      setEnvironment(environment);
      return abTastyGetSdkKey().env;
    },
  );
  // Done before the comparison, so it also happens when that fails. The scan test below expects
  // 'dev' and reads the same environment.
  setEnvironment('DEV');
  expect(builds).toEqual(['prod', 'dev', 'dev', 'dev', 'dev', 'dev']);
});

/**
 * The table calls this while the tests are being registered, so a marker is slightly older than
 * stated by the time it is checked. One minute and 1,000,000 minutes lie far enough from the limit
 * of 30 * 24 * 60 = 43,200 for that not to matter.
 */
const minutesAgo = (minutes: number) => JSON.stringify({ timestamp: Date.now() - minutes * 60_000 });

test.each([
  ['no marker', null, true, null],
  ['a fresh marker', minutesAgo(1), false, 'kept'],
  ['an old marker', minutesAgo(1_000_000), true, null],
  ['a marker that is no JSON', 'soon', null, 'kept'],
  ['a marker without a time', '{}', null, 'kept'],
])('with %s the survey cool-down gives the right answer', async (_what, marker, answer, left) => {
  await storage.removeItem('KEY');
  if (marker !== null) await storage.setItem('KEY', marker);
  expect(await checkQuarentineCKI('KEY')).toBe(answer);
  // `left` is null or 'kept', so the expression gives null or the marker itself. It shows that an
  // expired marker is removed, while an unreadable one stays untouched.
  expect(await storage.getItem('KEY')).toBe(left && marker);
});

test('a scan counts for its experiment once, and the recording knows which one it was', async () => {
  vendorLog.clear();
  const restore = installVendor('experiments', {
    // Switches on the flags whose fallback is false and leaves the rest at their fallback, so the
    // test need not know the key of the scan flag.
    getFlag: <Value>(_key: string, fallback: Value) => (fallback === false ? (true as Value) : fallback),
    getFlagMetadata: () => ({ campaignId: 'exp', variationId: 'b' }),
  });
  const { result } = renderHook(() => ({
    app: useAppState(),
    experiment: useExpMetadata('ForceScanPassport'),
  }));
  expect(result.current.app).toMatchObject({ isActiveForceScan: true, isPassportTyped: false });
  const { expId, variantId } = result.current.experiment;
  await trackScanPassport(expId, variantId);
  // Compares the whole log in order, which is why it was cleared first. trackScanPassport starts
  // the hit before the recording event; isProdApp is not among the fields it passes and is added
  // further on.
  expect(vendorLog.all().map(({ call, args }) => [call, ...args])).toEqual([
    ['sendHit', { action: 'cta-scanPassport', category: 'ACTION_TRACKING', type: 'EVENT' }],
    [
      'event',
      'flagShip_Event',
      {
        action: 'cta-scanPassport',
        enviroment: 'dev',
        flagShip_exp_Id: 'exp',
        flagShip_variant_Id: 'b',
        isProdApp: false,
      },
    ],
  ]);
  act(() => result.current.app.scanPassportManually());
  expect(result.current.app.isPassportTyped).toBe(true);
  // The choice is that of one passport step: the next traveller's starts anew, and scanning takes it back.
  expect(renderHook(useAppState).result.current.isPassportTyped).toBe(false);
  // This is the hook's own trackScanPassport, not the imported one: it also resets
  // isPassportTyped, hence the act around it.
  await act(() => result.current.app.trackScanPassport(expId, variantId));
  expect(result.current.app.isPassportTyped).toBe(false);
  restore();
});
