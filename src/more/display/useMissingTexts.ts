import { useState, useSyncExternalStore } from 'react';
import { ALL_PARTS, fetchTexts } from '@/core/copy/fetchTexts';
import { useIsLanguageComing } from '@/core/copy/followLanguage';
import { setLanguageCode } from '@/core/copy/languageSlice';
import { toLanguageCode } from '@/core/copy/languages';
import { currentLanguage } from '@/core/copy/translate';
import { translation } from '@/core/copy/translation';
import { useAppDispatch } from '@/core/store/hooks';

/** Whether the app still speaks another language because the texts of the chosen one could not be fetched. */
export function useMissingTexts(chosenCode: string) {
  const dispatch = useAppDispatch();
  const isComing = useIsLanguageComing();
  const spoken = useSyncExternalStore(translation.edition.subscribe, currentLanguage);
  const [isTrying, setIsTrying] = useState(false);
  const chosen = toLanguageCode(chosenCode);

  return {
    chosen,
    isMissing: isTrying || (spoken !== chosen && !isComing),
    isTrying,
    spoken,
    tryAgain: (): void => {
      setIsTrying(true);
      fetchTexts(chosen, ALL_PARTS)
        .then(
          // The app takes up its language whenever the store tells of it, which may be another one by now.
          () => dispatch((tell, read) => tell(setLanguageCode(read().languageBundles.languageCode))),
          () => undefined,
        )
        .finally(() => setIsTrying(false));
    },
  };
}
