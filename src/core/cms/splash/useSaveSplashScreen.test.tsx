/*
 * Plays several starts of the app against a fake backend and checks what the device keeps of the
 * splash. A second test checks how the address of a CMS file depends on the environment.
 */
import { waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/cache/queryClient';
import { toCMSFileUrl } from '@/core/config/cmsFiles';
import type { EnvironmentName } from '@/core/config/environment';
import { getEnvironment, setEnvironment } from '@/core/config/environment';
import { ConfigManager } from '@/core/config/urls';
import { ZqSplashScreen } from '@/platform/splash';
import { storage } from '@/platform/storage';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { renderAppHook } from '@/testing/render';
import { getSplashDataFromStorage } from './splashStorage';
import { useSaveSplashScreen } from './useSaveSplashScreen';

/** One start of the app, up to the moment when its splash call has been dealt with. */
async function startApp(): Promise<void> {
  // Without this the answer of the previous start could still be in the cache, and the hook might
  // not ask again.
  queryClient.clear();
  const { unmount } = renderAppHook(() => useSaveSplashScreen());
  // The query being idle is not enough by itself; settle() then lets the work that follows the
  // answer finish before the unmount.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await settle();
  unmount();
}

test('a new splash is kept once, and a failed call leaves the old one alone', async () => {
  // Nothing is stored yet, so these are the defaults.
  expect(await getSplashDataFromStorage()).toEqual({ cycles: 1, duration: 4000, version: '' });

  const record = {
    lottieDarkFile: '/cms/files/splash/dark.json',
    lottieLightFile: '/cms/files/splash/light.json',
  };
  backend.next('splash', { body: [{ ...record, cycles: 2, duration: 1500, version: 'summer' }] });
  await startApp();
  expect(await getSplashDataFromStorage()).toEqual({ cycles: 2, duration: 1500, version: 'summer' });
  const animation = await ZqSplashScreen.readAnimation();
  expect(JSON.parse(animation?.lottieDark ?? '')).toHaveProperty('layers');

  // A marker written past the hook: if any later start saved its splash, the 7 would be
  // overwritten.
  await storage.setItem('SPLASH_CYCLES', '7');
  // The version is the stored one, so the 3 cycles must not be taken over; nor may they with the
  // empty version below.
  backend.next('splash', { body: [{ ...record, cycles: 3, duration: 1500, version: 'summer' }] });
  await startApp();
  backend.next('splash', { body: [{ ...record, cycles: 3, duration: 1500, version: '' }] });
  await startApp();
  // An animation that is not found, and one that arrives without the `layers` that fetchAnimation
  // expects.
  for (const fault of [{ status: 404 }, { body: { message: 'No such file' } }]) {
    backend.next('splashAnimation', fault);
    await startApp();
  }
  expect(await getSplashDataFromStorage()).toEqual({ cycles: 7, duration: 1500, version: 'summer' });
});

// The base address is the same in both rows. In DEV its "/cms" disappears from the result, in PROD
// it stays; the file's own leading "/cms/" goes in both.
test.each<[EnvironmentName, string]>([
  ['DEV', 'https://host/content/files/a.json'],
  ['PROD', 'https://host/cms/content/files/a.json'],
])('in %s a file of the CMS is found at %s', (environment, address) => {
  // Environment and address table are shared by the whole module, so both are remembered here and
  // put back at the end.
  const before = getEnvironment();
  const urls = { CMS_URL: 'https://host/cms/content/' } as Parameters<typeof ConfigManager.init>[0]['DEV'];
  const table = ConfigManager.getURL('CMS_URL');
  setEnvironment(environment);
  ConfigManager.init({ [environment]: urls }, environment);
  expect(toCMSFileUrl('/cms/files/a.json')).toBe(address);
  setEnvironment(before);
  ConfigManager.init({ [before]: { CMS_URL: table } }, before);
});
