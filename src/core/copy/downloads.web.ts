import type * as Phone from './downloads';
import { englishAtStart } from './englishAtStart';

/** A browser starts with the English texts of the first screen. */
export const textsAtStart: typeof Phone.textsAtStart = { en: englishAtStart, es: {} };

export const downloads: typeof Phone.downloads = {
  en: { flows: async () => (await import('./english')).english },
  es: {
    start: async () => (await import('./spanishAtStart')).spanishAtStart,
    flows: async () => (await import('./spanish')).spanish,
  },
};
