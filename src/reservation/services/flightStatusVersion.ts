import { storage } from '@/platform/storage';

const KEY = 'flightStatusV2';

/** Whether the next version of the flight status is switched on; undefined when the device can't be read. */
export async function getFlightStatusVersion(): Promise<boolean | undefined> {
  try {
    return JSON.parse((await storage.getItem(KEY)) ?? 'false') as boolean;
  } catch {
    return undefined;
  }
}

/** Flips the switch; a device that can't be read or written keeps it as it is. */
// Kept, though nothing uses it yet.
export async function handleFlightStatusVersion(): Promise<void> {
  const isOn = await getFlightStatusVersion();
  if (isOn !== undefined) await storage.setItem(KEY, JSON.stringify(!isOn)).catch(() => undefined);
}
