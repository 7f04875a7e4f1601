/*
 * Checks the comparison of two versions by itself, then the whole check with a replaced store
 * lookup and the real order of steps: look up, compare, ask the storage.
 */
import { storage } from '@/platform/storage';
import { installStoreVersion } from '@/platform/storeVersion';
import { checkStoreVersion, compareVersions, SHOWN_VERSION_KEY } from './storeVersionCheck';

const required = { isRequired: true, showModal: true };
const optional = { isRequired: false, showModal: true };
const none = { isRequired: false, showModal: false };

// In '3.4' the patch is missing and becomes NaN, which still counts as different. In 'x.5.0' the
// major settles nothing and 5 > 4 decides; in '3.x.1' the patch decides, as 1 < 2. A fourth part
// is not compared.
test.each([
  ['3.4.2', '4.0.0', required],
  ['3.4.2', '3.5.0', required],
  ['3.4.2', '3.4.3', optional],
  ['3.4.2', '3.4', optional],
  ['3.5', '3.5', none],
  ['3.4.2', '3.3.9', none],
  ['3.4.2', '2.9.9', none],
  ['3.4.2.1', '3.4.2', none],
  ['3.4.2', 'x.5.0', required],
  ['3.4.2', '3.x.1', none],
])('installed %s, offered %s', (installed, offered, expected) => {
  expect(compareVersions(installed, offered)).toEqual(expected);
});

test('an update that is not required is told of once, and a silent store asks for nothing', async () => {
  installStoreVersion(async () => '3.4.3');
  await expect(checkStoreVersion('3.4.2')).resolves.toMatchObject({
    ...optional,
    previouslyShownModal: false,
  });
  await storage.setItem(SHOWN_VERSION_KEY, '3.4.3');
  await expect(checkStoreVersion('3.4.2')).resolves.toMatchObject({
    ...optional,
    previouslyShownModal: true,
  });
  // A required version skips the storage, so it can't count as already shown.
  installStoreVersion(async () => '4.0.0');
  await expect(checkStoreVersion('3.4.2')).resolves.toMatchObject({
    ...required,
    previouslyShownModal: false,
  });
  // A failed lookup has to resolve to no offer instead of rejecting.
  installStoreVersion(() => Promise.reject(new Error('No store')));
  await expect(checkStoreVersion('3.4.2')).resolves.toMatchObject(none);
});
