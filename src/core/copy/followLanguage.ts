import type { AppStore } from '@/app/store/store';
import { firstScreen } from '@/platform/firstScreen';
import { atNextChance } from '@/platform/nextChance';
import { setPageLanguage } from '@/platform/pageLanguage';
import { setDateLanguage } from '../dates/language';
import { shared } from '../store/shared';
import type { OtherLanguage } from './languages';
import { BUILT_IN, LANGUAGE_CODES } from './languages';
import { fetchTexts, textsAtStart } from './otherTexts';
import { translation } from './translate';

const isComing = shared(false);

/** The store's language is still being downloaded. After a failure it is not: English stands in until the next try. */
export const useIsLanguageComing = isComing.useValue;

const isOther = (code: string): code is OtherLanguage => code !== BUILT_IN;

/**
 * Makes texts and dates speak the store's language from now on. It listens to the store itself: an effect would
 * come after the first screen had already been drawn in the old language.
 */
export function followLanguage(store: AppStore): () => void {
  const missing = new Map<string, 'unasked' | 'coming' | 'failed'>();
  const others = LANGUAGE_CODES.filter(isOther);
  for (const language of others) if (!textsAtStart[language]) missing.set(language, 'unasked');

  async function getTexts(language: OtherLanguage): Promise<void> {
    if (!missing.has(language) || missing.get(language) === 'coming') return;
    missing.set(language, 'coming');
    try {
      // Under whatever the CMS has sent meanwhile.
      translation.addResourceBundle(language, 'translation', await fetchTexts(language), true, false);
      missing.delete(language);
    } catch {
      missing.set(language, 'failed');
      atNextChance(() => getTexts(language));
    }
    follow();
  }

  function follow(): void {
    const { languageCode } = store.getState().languageBundles;
    if (isOther(languageCode) && missing.get(languageCode) === 'unasked') getTexts(languageCode);
    if (!missing.has(languageCode) && languageCode !== translation.language) {
      setDateLanguage(languageCode);
      setPageLanguage(languageCode);
      translation.changeLanguage(languageCode);
    }
    isComing.replace(missing.get(languageCode) === 'coming');
  }

  follow();
  // So that choosing one shows it at once, also without a connection.
  firstScreen.then(() => others.forEach(getTexts));
  return store.subscribe(follow);
}
