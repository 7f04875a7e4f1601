import type { Texts } from './dictionary';
import { english } from './english';
import { englishAtStart } from './englishAtStart';
import type { ByLanguage } from './languages';
import { spanish } from './spanish';
import { spanishAtStart } from './spanishAtStart';

/** What the first screen says, and what the flows say. */
export type Part = 'start' | 'flows';

type Downloads = Partial<Record<Part, () => Promise<Texts>>>;

/** A phone has all texts from the start. */
export const textsAtStart: ByLanguage<Texts> = {
  en: { ...englishAtStart, ...english },
  es: { ...spanishAtStart, ...spanish },
};

/** What is still missing of a language, and how to get it. */
export const downloads: ByLanguage<Downloads> = { en: {}, es: {} };
