import { isRecord } from './recordSchema';

/** Whether a service holds all that it was sent, beside what it may have added. */
export function contains(stored: unknown, sent: unknown): boolean {
  if (Array.isArray(sent))
    return sent.every((entry) => [stored].flat().some((held) => contains(held, entry)));
  if (!isRecord(sent)) return sent === undefined || (sent ?? '') === (stored ?? '');
  return isRecord(stored) && Object.entries(sent).every(([name, value]) => contains(stored[name], value));
}
