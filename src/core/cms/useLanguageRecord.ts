import { useQueries, useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { LANGUAGE_CODES } from '@/core/copy/languages';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { untilItArrives } from './untilItArrives';

interface LanguageRecord<Data> {
  /** First element of the query's key; the language is the second. */
  name: string;
  fetch: (languageCode: string) => Promise<Data>;
  /** Whether this caller has the record fetched; every other one only reads. */
  automaticFetch: boolean;
  staleTime?: number;
}

/**
 * A record that the CMS keeps once per language. Until a newly chosen language's own has arrived, the one of the
 * language before stays in force: screens in use must not lose what they stand on.
 */
export function useLanguageRecord<Data>({ name, fetch, automaticFetch, staleTime }: LanguageRecord<Data>) {
  const languageCode = useLanguageCode();
  const queryOf = (language: string) => ({
    queryKey: [name, language],
    queryFn: () => fetch(language),
    staleTime,
    gcTime: LIFETIMES.untilTheAppCloses,
    ...untilItArrives,
  });
  const { data, isError, isFetching, isSuccess } = useQuery({
    ...queryOf(languageCode),
    enabled: automaticFetch,
  });
  // Hundreds of components read such a record, and nearly always it is there.
  const others = data === undefined ? LANGUAGE_CODES.filter((code) => code !== languageCode) : [];
  const ofOtherLanguage = useQueries({
    queries: others.map((code) => ({ ...queryOf(code), enabled: false })),
    combine: (results) => results.find((result) => result.data)?.data,
  });
  return { data: data ?? ofOtherLanguage, isError, isFetching, isSuccess, languageCode };
}
