import { useQueries, useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { LANGUAGE_CODES } from '@/core/copy/languages';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { untilItArrives } from './untilItArrives';

export interface LanguageRecord<Data> {
  /** First element of the query's key; the language is the second. */
  name: string;
  fetch: (languageCode: string) => Promise<Data>;
  staleTime?: number;
}

/** What has the record of a language fetched. */
export const recordQuery = <Data>(
  { name, fetch, staleTime }: LanguageRecord<Data>,
  languageCode: string,
) => ({
  queryKey: [name, languageCode],
  queryFn: () => fetch(languageCode),
  staleTime,
  gcTime: LIFETIMES.untilTheAppCloses,
  ...untilItArrives,
});

/**
 * A record that the CMS keeps once per language. Until a newly chosen language's own has arrived, the one of the
 * language before stays in force: screens in use must not lose what they stand on. Only who says so has it fetched.
 */
export function useLanguageRecord<Data>(record: LanguageRecord<Data>, automaticFetch: boolean) {
  const languageCode = useLanguageCode();
  const { data, isError, isFetching, isSuccess } = useQuery({
    ...recordQuery(record, languageCode),
    enabled: automaticFetch,
  });
  // Hundreds of components read such a record, and nearly always it is there.
  const others = data === undefined ? LANGUAGE_CODES.filter((code) => code !== languageCode) : [];
  const ofOtherLanguage = useQueries({
    queries: others.map((code) => ({ ...recordQuery(record, code), enabled: false })),
    combine: (results) => results.find((result) => result.data)?.data,
  });
  return { data: data ?? ofOtherLanguage, isError, isFetching, isSuccess, languageCode };
}
