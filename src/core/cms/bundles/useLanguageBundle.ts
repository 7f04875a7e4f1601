import type { UseQueryResult } from '@tanstack/react-query';
import { useQueries } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { setLanguageCode } from '@/core/copy/languageSlice';
import { toLanguageCode } from '@/core/copy/languages';
import { translation } from '@/core/copy/translation';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useAppDispatch } from '@/core/store/hooks';
import { untilItArrives } from '../untilItArrives';
import { fetchLanguageBundles } from './fetchLanguageBundles';
import type { Bundle } from './record';
import { BUNDLES } from './record';

/** One table out of the bundles that have arrived, merged in their own order and not in that of their arrival. */
const merge = (results: UseQueryResult<Bundle>[]) => ({
  texts: Object.assign({}, ...results.map(({ data }) => data)) as Bundle,
  isLoading: results.some((result) => result.isLoading),
  arrived: BUNDLES.filter((_bundle, index) => results[index]?.data).join(),
});

/**
 * The app's language, and the way to change it. The root alone has the CMS's texts fetched and laid over the
 * built-in ones; nobody waits for them, so `isLoadingLanguageBundles` never turns true.
 */
export function useLanguageBundle(automaticFetch = false) {
  const dispatch = useAppDispatch();
  const languageCode = useLanguageCode();
  const isFetching = automaticFetch && languageCode.trim() !== '';

  const { texts, isLoading, arrived } = useQueries({
    queries: (isFetching ? BUNDLES : []).map((bundle) => ({
      queryKey: ['languageBundles', bundle, languageCode],
      queryFn: () => fetchLanguageBundles(languageCode, bundle),
      staleTime: 0,
      gcTime: LIFETIMES.untilTheAppCloses,
      ...untilItArrives,
    })),
    combine: merge,
  });

  const layOverBuiltIn = useEffectEvent(() => {
    if (arrived !== '') translation.layOver(toLanguageCode(languageCode), texts);
  });

  // While the bundles load, the first to arrive is shown and then all of them together. A refresh changes nothing
  // under the reader's eyes, but a bundle that had failed is taken in once it recovers.
  const moment = isLoading ? arrived !== '' : arrived;
  // biome-ignore lint/correctness/useExhaustiveDependencies: these two say when, the texts are only read
  useEffect(() => layOverBuiltIn(), [languageCode, moment]);

  return {
    changeLanguage: (next: string): void => {
      dispatch(setLanguageCode(next));
    },
    isLoadingLanguageBundles: false,
    languageCode,
  };
}
