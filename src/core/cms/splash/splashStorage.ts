/*
 * Keeps the splash's timing and version on the device as three separate texts, and reads them back
 * with defaults. Neither function rejects when the storage fails.
 */
import { storage } from '@/platform/storage';

export const SPLASH_CYCLES_NUMBER = 1;
export const SPLASH_DURATION_TIME = 4000;

const KEYS = { cycles: 'SPLASH_CYCLES', duration: 'SPLASH_DURATION', version: 'SPLASH_VERSION' } as const;

export interface SplashTiming {
  cycles: number;
  /** Milliseconds. */
  duration: number;
}

interface SplashData extends SplashTiming {
  version: string;
}

/** Keeps the timing for the next start. The version goes last: without it the splash is taken over again. */
export async function saveSplashDataToStorage(data?: SplashData): Promise<void> {
  if (!data) return;
  try {
    // One write after another, not in parallel: a failure skips the writes that follow.
    await storage.setItem(KEYS.cycles, String(data.cycles));
    await storage.setItem(KEYS.duration, String(data.duration));
    await storage.setItem(KEYS.version, data.version);
  } catch (error) {
    console.log('Error guardando el string en el storage', error);
  }
}

const toNumber = (text: string | null, fallback: number): number => {
  // "7" gives 7; a missing entry, "0", a negative number or a text without leading digits gives
  // the fallback.
  const number = Number.parseInt(text ?? '', 10);
  return number > 0 ? number : fallback;
};

export async function getSplashDataFromStorage(): Promise<SplashData> {
  try {
    return {
      cycles: toNumber(await storage.getItem(KEYS.cycles), SPLASH_CYCLES_NUMBER),
      duration: toNumber(await storage.getItem(KEYS.duration), SPLASH_DURATION_TIME),
      version: (await storage.getItem(KEYS.version)) ?? '',
    };
  } catch {
    // One failed read discards the values already read, so stored and default timing don't mix
    // here.
    return { cycles: SPLASH_CYCLES_NUMBER, duration: SPLASH_DURATION_TIME, version: '' };
  }
}
