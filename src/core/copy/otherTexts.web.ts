import type { OtherLanguage } from './languages';
import type * as Phone from './otherTexts';

const DOWNLOADS: Record<OtherLanguage, () => ReturnType<typeof Phone.fetchTexts>> = {
  es: async () => (await import('./spanish')).spanish,
};

/** A browser starts with English, which every text falls back on, and downloads the others. */
export const textsAtStart: typeof Phone.textsAtStart = {};

export const fetchTexts: typeof Phone.fetchTexts = (language) => DOWNLOADS[language]();
