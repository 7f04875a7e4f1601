import { isRecord } from './recordSchema';

/** Whether a service holds all that it was sent, beside what it may have added. What is empty or off it may leave out. */
export function contains(stored: unknown, sent: unknown): boolean {
  if (Array.isArray(sent))
    return sent.every((entry) => [stored].flat().some((held) => contains(held, entry)));
  if (!isRecord(sent)) return sent === undefined || (sent || '') === (stored || '');
  const held = isRecord(stored) ? stored : {};
  return Object.entries(sent).every(([name, value]) => contains(held[name], value));
}
