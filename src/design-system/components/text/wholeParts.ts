import { readFrame } from '@/platform/frame';

/** "MEX – CUN", "10:00 – 13:30": in letters of the usual size there is always room for so many. */
const SHORT = 13;

/**
 * A line that is put together, such as "From $900 · MEX – CUN", breaks between its parts: neither within a short one nor
 * before the sign that stands between two.
 */
export function wholeParts(text: string, { fontScale } = readFrame()): string {
  if (!/ [·–] /.test(text)) return text;
  const longest = SHORT / fontScale;
  return text
    .split(' · ')
    .map((part) => part.replaceAll(part.length > longest ? ' – ' : ' ', (space) => `\u00a0${space.slice(1)}`))
    .join('\u00a0· ');
}
