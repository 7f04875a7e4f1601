import { shared } from '../store/shared';
import { downloads, textsAtStart } from './downloads';
import type { LanguageCode } from './languages';
import { BUILT_IN } from './languages';

/** By copy id. A text that an editor of the CMS has blanked is none. */
type Table = Readonly<Record<string, string | undefined>>;

const COPY_ID = /^[A-Z]+_[\w-]+$/;

const ofApp: Record<LanguageCode, Table> = { ...textsAtStart };
const ofCMS: Record<LanguageCode, Table> = { en: {}, es: {} };

/** Renewed whenever a text may have changed. */
const edition = shared({});
const renew = (): void => edition.replace({});

/** Somebody has asked for a text that the language did not have yet. */
let isAwaited = false;

/** The texts of all languages, and the language that the app speaks. */
export const translation = {
  edition,
  language: BUILT_IN as LanguageCode,

  speak(language: LanguageCode): void {
    translation.language = language;
    renew();
  },

  textIn: (language: LanguageCode, id: string): string | undefined =>
    ofCMS[language][id] ?? ofApp[language][id],

  /** The text of an id as it is written, with its placeholders; English stands in for one that a language lacks. */
  findIfHere: (id: string): string | undefined =>
    translation.textIn(translation.language, id) ?? translation.textIn(BUILT_IN, id),

  /** The same, but no id is ever shown in place of a text that is still on its way. */
  find(id: string): string | undefined {
    const { findIfHere, language, textIn } = translation;
    const isComing =
      textIn(language, id) === undefined && COPY_ID.test(id) && Object.keys(downloads[language]).length > 0;
    isAwaited ||= isComing;
    return findIfHere(id) ?? (isComing ? '' : undefined);
  },

  /** Takes in more of the app's own texts. Whoever already had theirs is not drawn again. */
  add(language: LanguageCode, texts: Table): void {
    ofApp[language] = { ...ofApp[language], ...texts };
    if (isAwaited) renew();
    isAwaited = false;
  },

  /** Lays texts of the CMS over the app's own. */
  layOver(language: LanguageCode, texts: Table): void {
    const isNews = Object.entries(texts).some(([id, text]) => text !== translation.textIn(language, id));
    ofCMS[language] = { ...ofCMS[language], ...texts };
    // Most of them say what the app says itself, and a renewal draws every text anew.
    if (isNews) renew();
  },
};
