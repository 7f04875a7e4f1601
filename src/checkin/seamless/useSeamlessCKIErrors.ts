/*
 * Finds what to tell a traveller whom a partner airline refused on one leg of a trip. The raw
 * reason is parsed for an airline code, from which the key for the CMS is built, and a cached
 * query asks for the texts in the current language and theme. The getter searches that answer
 * first and falls back to the built-in texts, so callers may use it before the query settles or
 * after it fails.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { inLanguage } from '@/core/copy/languages';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import type { SeamlessErrorTexts } from './seamlessErrors';
import {
  fetchSeamlessCKIErrorsCMS,
  GENERIC_SEAMLESS_ERROR,
  genericSeamlessErrors,
  seamlessReasonOf,
  validateReasonSeamlessCKIError,
} from './seamlessErrors';

interface SeamlessRefusal {
  /**
   * Off unless the caller asks; the query also needs an airline in the reason, a leg and a
   * reservation.
   */
  automaticFetch?: boolean;
  currentLegCode?: string;
  currentPnrCode?: string;
  /** As the airline gave it. */
  reason?: string;
}

/** The texts for a partner's refusal: those of the CMS, else the built-in ones. */
export function useSeamlessCKIErrors({
  automaticFetch = false,
  currentLegCode,
  currentPnrCode,
  reason = '',
}: SeamlessRefusal) {
  const language = useLanguageCode();
  const theme = useTheme().currentThemeString;
  const { hasSeamlessAirline, reason: airlineCode } = validateReasonSeamlessCKIError(reason);
  // Normalises the reason: "sds_provider_xx_12" gives the code "XX" and the key "sds_provider_XX".
  // A reason without an airline is kept unchanged.
  const key = hasSeamlessAirline ? seamlessReasonOf(airlineCode) : airlineCode;

  const { data, isError, isFetching, isSuccess } = useQuery({
    queryKey: ['seamlessCKIErrors', currentPnrCode, currentLegCode, language, theme, reason],
    meta: { of: 'trip' },
    queryFn: () => fetchSeamlessCKIErrorsCMS(key, language, theme === 'dark' ? 1 : 0),
    enabled: automaticFetch && hasSeamlessAirline && !!currentLegCode && !!currentPnrCode,
    staleTime: LIFETIMES.untilTheAppCloses,
    gcTime: LIFETIMES.untilTheAppCloses,
    retry: false,
  });

  return {
    airlineCode,
    /** Nothing for a partner of which neither the CMS nor the app knows. */
    getSeamlessCKIErrorInfo: (): SeamlessErrorTexts | undefined =>
      data?.find((texts) => texts.reason.toUpperCase() === key.toUpperCase()) ??
      (hasSeamlessAirline
        ? inLanguage(language, genericSeamlessErrors)[airlineCode]
        : GENERIC_SEAMLESS_ERROR),
    isErrorSeamlessCKIErrors: isError,
    isLoadingSeamlessCKIErrors: isFetching,
    isSuccessSeamlessCKIErrors: isSuccess,
    /** The look-up has settled. */
    wasSeamlessCKIError: !isFetching && (isSuccess || isError),
  };
}
