import { storage } from '@/platform/storage';

/** How long a traveller who has been asked is left in peace, in minutes. */
const QUARANTINE = 30 * 24 * 60;

/**
 * Whether no survey cool-down runs under the key: true without a marker or when it has run out (it is then removed),
 * false while it runs, null when the marker cannot be read. Payments wait for this, so it never rejects.
 */
export async function checkQuarentineCKI(key: string): Promise<boolean | null> {
  try {
    const marker = await storage.getItem(key);
    if (marker === null) return true;
    const { timestamp } = JSON.parse(marker) as { timestamp?: unknown };
    if (typeof timestamp !== 'number') return null;
    if ((Date.now() - timestamp) / 60_000 <= QUARANTINE) return false;
    await storage.removeItem(key).catch(() => undefined);
    return true;
  } catch {
    return null;
  }
}

/** A survey has been offered: from now on the cool-down runs under the key. */
export const startQuarentine = (key: string): Promise<void> =>
  storage.setItem(key, JSON.stringify({ timestamp: Date.now() }));
