import { storage } from '@/platform/storage';
import { isProduction } from '../config/environment';

const KEY = 'seamlessCKI';

/** Whether the trip services answer under their next version; false when nothing is stored. */
export async function getSeamlessStatus(): Promise<boolean | undefined> {
  try {
    const stored = await storage.getItem(KEY);
    return stored === null ? false : (JSON.parse(stored) as boolean);
  } catch {
    return undefined;
  }
}

/** Outside RELEASE the flag sends the trip services to their next version. */
export async function toSeamlessPath(path: string): Promise<string> {
  const isSeamless = await getSeamlessStatus();
  return isSeamless && !isProduction() ? `v1/${path}` : path;
}

/** Flips the flag; a device that cannot write keeps the old one. */
// Kept, though nothing uses it yet.
export async function handleSeamless(): Promise<void> {
  try {
    await storage.setItem(KEY, JSON.stringify(!(await getSeamlessStatus())));
  } catch {
    // The next request simply uses the flag as it was.
  }
}
