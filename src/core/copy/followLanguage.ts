import type { AppStore } from '@/app/store/store';
import { setPageLanguage } from '@/platform/pageLanguage';
import { setDateLanguage } from '../dates/language';
import { translation } from './translate';

/**
 * Makes texts and dates speak the store's language from now on. It listens to the store itself: an effect would
 * come after the first screen had already been drawn in the old language.
 */
export function followLanguage(store: AppStore): () => void {
  const follow = (): void => {
    const { languageCode } = store.getState().languageBundles;
    if (languageCode === translation.language) return;
    setDateLanguage(languageCode);
    setPageLanguage(languageCode);
    translation.changeLanguage(languageCode);
  };
  follow();
  return store.subscribe(follow);
}
