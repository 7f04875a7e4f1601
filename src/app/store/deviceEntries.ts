import type { Copy } from '@/core/copy/translate';
import { translate } from '@/core/copy/translate';
import { isRecord } from '@/core/validation/recordSchema';
import { showDialog } from '@/platform/dialog';
import { provideRoom, storage } from '@/platform/storage';
import { storedSlices } from './slices';

/** Where entries lie between two starts of the app. */
export type StateDriver = Pick<typeof storage, 'getItem' | 'setItem'>;

/** How the keys of entries begin. Each entry has a key of its own, so that a damaged one costs only itself. */
export const PREFIX = { slice: 'store/', query: 'query/', cms: 'cms/' } as const;

/** Raise it when a stored form changes its meaning, and have `readEntry` convert the older ones. */
const VERSION = 1;

export const entryText = (data: unknown): string => JSON.stringify({ version: VERSION, data });

/** What an entry holds; nothing when it is missing, damaged or of a version that this app doesn't know. */
export function readEntry(text: string | null): Record<string, unknown> | undefined {
  try {
    const entry: unknown = JSON.parse(text ?? '');
    if (!isRecord(entry)) return undefined;
    // The first releases wrote the bare record.
    if (!('version' in entry)) return entry;
    return entry.version === VERSION && isRecord(entry.data) ? entry.data : undefined;
  } catch {
    return undefined;
  }
}

/** Written by a later release, which may come back after this one: the entry is of no use now, but not damaged. */
export function isOfLaterVersion(text: string | null): boolean {
  try {
    return JSON.parse(text ?? '').version > VERSION;
  } catch {
    return false;
  }
}

/** What is the same for every traveller and can be fetched again. */
const isSpare = (key: string): boolean =>
  key.startsWith(PREFIX.cms) ||
  key.startsWith('SPLASH_') ||
  storedSlices.some((slice) => slice.isSpare && PREFIX.slice + slice.key === key);

const succeeds = (work: Promise<unknown>): Promise<boolean> =>
  work.then(
    () => true,
    () => false,
  );

async function dropSpareEntries(): Promise<void> {
  await Promise.all((await storage.getAllKeys()).filter(isSpare).map(storage.removeItem));
}

provideRoom(dropSpareEntries);

/**
 * Writes entries of one kind. When the device refuses one, the spare entries make room; when that doesn't help, the
 * traveller is told, once, and the entry waits until another is removed.
 */
export function createWriter(driver: StateDriver, warning: { title: Copy; message: Copy }) {
  const unsaved = new Map<string, string>();
  let hasTold = false;

  function tell(): void {
    showDialog({
      title: translate(warning.title),
      message: translate(warning.message),
      buttons: [{ text: translate('GENERAL_CLOSE') }],
    });
  }

  async function write(key: string, text: string): Promise<void> {
    unsaved.set(key, text);
    // A second try must not undo what was written or removed meanwhile.
    const isOutdated = (): boolean => unsaved.get(key) !== text;
    let isDone = (await succeeds(driver.setItem(key, text))) || isSpare(key);
    if (!isDone) {
      await succeeds(dropSpareEntries());
      isDone = isOutdated() || (await succeeds(driver.setItem(key, text)));
    }
    if (isOutdated()) return;
    if (isDone) {
      unsaved.delete(key);
      hasTold &&= unsaved.size > 0;
    } else if (!hasTold) {
      hasTold = true;
      tell();
    }
  }

  async function remove(key: string): Promise<void> {
    unsaved.delete(key);
    hasTold &&= unsaved.size > 0;
    await succeeds(storage.removeItem(key));
    for (const [waiting, text] of [...unsaved]) write(waiting, text);
  }

  return { write, remove };
}
