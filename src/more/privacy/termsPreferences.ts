import { storage } from '@/platform/storage';

/** Whether the traveller shares usage data; nothing is stored until they have been asked. */
export const TOGGLE_PRIVACY = 'togglePrivacy';

/** The value kept under the key, or the fallback when there is none that can be read. */
export async function getCachedTermsPreferences<Value>(key: string, fallback: Value): Promise<Value> {
  try {
    const stored = await storage.getItem(key);
    return stored === null ? fallback : (JSON.parse(stored) as Value);
  } catch {
    return fallback;
  }
}

export async function setCachedTermsPreferences(key: string, value: unknown): Promise<void> {
  try {
    await storage.setItem(key, JSON.stringify(value));
  } catch (error) {
    console.error(`Error setting cached value for key "${key}":`, error);
  }
}
