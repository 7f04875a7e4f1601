import type { AppStore } from '@/app/store/store';
import { firstScreen } from '@/platform/firstScreen';
import { atNextChance } from '@/platform/nextChance';
import { setPageLanguage } from '@/platform/pageLanguage';
import { setDateLanguage } from '../dates/language';
import { shared } from '../store/shared';
import { fetchSpanish, spanishAtStart } from './spanishSource';
import { translation } from './translate';

const isComing = shared(false);

/** The store's language is still being downloaded. After a failure it is not: English stands in until the next try. */
export const useIsLanguageComing = isComing.useValue;

/**
 * Makes texts and dates speak the store's language from now on. It listens to the store itself: an effect would
 * come after the first screen had already been drawn in the old language.
 */
export function followLanguage(store: AppStore): () => void {
  let spanish: 'unasked' | 'coming' | 'failed' | 'there' = spanishAtStart ? 'there' : 'unasked';

  async function getSpanish(): Promise<void> {
    if (spanish === 'there' || spanish === 'coming') return;
    spanish = 'coming';
    try {
      // Under whatever the CMS has sent meanwhile.
      translation.addResourceBundle('es', 'translation', await fetchSpanish(), true, false);
      spanish = 'there';
    } catch {
      spanish = 'failed';
      atNextChance(getSpanish);
    }
    follow();
  }

  function follow(): void {
    const { languageCode } = store.getState().languageBundles;
    const isMissing = languageCode === 'es' && spanish !== 'there';
    if (isMissing && spanish === 'unasked') getSpanish();
    if (!isMissing && languageCode !== translation.language) {
      setDateLanguage(languageCode);
      setPageLanguage(languageCode);
      translation.changeLanguage(languageCode);
    }
    isComing.replace(isMissing && spanish === 'coming');
  }

  follow();
  // So that choosing it shows it at once, also without a connection.
  firstScreen.then(getSpanish);
  return store.subscribe(follow);
}
