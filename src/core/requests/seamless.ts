import { storage } from '@/platform/storage';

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

/** Flips the flag; a device that cannot write keeps the old one. */
export async function handleSeamless(): Promise<void> {
  try {
    await storage.setItem(KEY, JSON.stringify(!(await getSeamlessStatus())));
  } catch {
    // The next request simply uses the flag as it was.
  }
}
