import type { AppStore } from '@/app/store/store';
import { firstScreen } from '@/platform/firstScreen';
import { atNextChance } from '@/platform/nextChance';
import { setPageLanguage } from '@/platform/pageLanguage';
import { setDateLanguage } from '../dates/language';
import { shared } from '../store/shared';
import type { Part } from './downloads';
import { downloads } from './downloads';
import { ALL_PARTS, fetchTexts } from './fetchTexts';
import type { LanguageCode } from './languages';
import { LANGUAGE_CODES, toLanguageCode } from './languages';
import { translation } from './translation';

const isComing = shared(false);

/** The store's language is still being downloaded. After a failure it is not: English stands in until the next try. */
export const useIsLanguageComing = isComing.useValue;

/** Settles once the app speaks the language of its start: the chosen one or, where that can't be had, English. */
let speaks = Promise.resolve();

/**
 * A flow waits for its texts as it waits for its code, and fails without them: those of another language would stand
 * among the ones that are there.
 */
export async function fetchFlowTexts(): Promise<void> {
  await speaks;
  await fetchTexts(translation.language, ['flows']);
}

/**
 * Makes texts and dates speak the store's language from now on. It listens to the store itself: an effect would
 * come after the first screen had already been drawn in the old language.
 */
export function followLanguage(store: AppStore): () => void {
  const missing = new Map<LanguageCode, 'coming' | 'failed'>();
  // A language that is chosen later speaks on screens of the flows too, so it comes as a whole.
  let needed: readonly Part[] = ['start'];
  const isHere = (language: LanguageCode): boolean => needed.every((part) => !downloads[language][part]);

  async function getTexts(language: LanguageCode): Promise<void> {
    if (isHere(language) || missing.get(language) === 'coming') return;
    missing.set(language, 'coming');
    try {
      await fetchTexts(language, needed);
      missing.delete(language);
    } catch {
      missing.set(language, 'failed');
      atNextChance(() => getTexts(language));
    }
    follow();
  }

  function follow(): void {
    const language = toLanguageCode(store.getState().languageBundles.languageCode);
    if (!missing.has(language)) speaks = getTexts(language);
    if (isHere(language) && language !== translation.language) {
      setDateLanguage(language);
      setPageLanguage(language);
      translation.speak(language);
    }
    isComing.replace(missing.get(language) === 'coming');
  }

  follow();
  // So that choosing a language shows it at once, also without a connection.
  firstScreen.then(() => {
    needed = ALL_PARTS;
    LANGUAGE_CODES.forEach(getTexts);
  });
  return store.subscribe(follow);
}
