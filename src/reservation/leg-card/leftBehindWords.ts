import type { useTranslate } from '@/core/copy/translate';
import type { LeftBehind } from '../model/leftBehind';

/** Who doesn't fly along with the others, and where they get help. */
export function leftBehindWords(
  { flight, names, why }: LeftBehind,
  translateNow: ReturnType<typeof useTranslate>,
): { title: string; detail: string } {
  // A line doesn't break within the number.
  const options = { flight: flight.replace(' ', '\u00A0'), names: names.join(', ') };
  if (why === 'noPass')
    return {
      title: translateNow('TH_LEFT_NO_PASS', options),
      detail: translateNow('TH_LEFT_NO_PASS_DESC'),
    };
  return {
    title: translateNow(names.length > 0 ? 'TH_LEFT_REFUSED' : 'TH_LEFT_REFUSED_SOMEBODY', options),
    detail: translateNow('TH_LEFT_REFUSED_DESC'),
  };
}
