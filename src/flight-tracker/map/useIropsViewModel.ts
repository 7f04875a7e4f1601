import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { service } from '@/core/requests/service';
import { aList, aRecord, aText, maybe } from '@/core/validation/expected';

/** Why a flight is cancelled or late. */
export interface DelayReason {
  title: string;
  description: string;
  icon: string;
}

/** How the CMS names the two. */
export const REASON_STATUS = { CANCELLED: '0', DELAYED: '1' } as const;

const BUILT_IN: Partial<Record<string, CopyId>> = {
  [REASON_STATUS.CANCELLED]: 'CKI_FLIGHTSTATUS_REASON_CANCELLED',
  [REASON_STATUS.DELAYED]: 'CKI_FLIGHTSTATUS_REASON_DELAYED',
};

const NO_REASON: DelayReason = { title: '', description: '', icon: '' };

const delayReason = service<{ language: string; status: string }, DelayReason[]>({
  name: 'delayReasonApp',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/delayreasonapp',
  query: (query) => query,
  expects: aList(maybe(aRecord({ title: aText, description: maybe(aText, ''), icon: maybe(aText, '') }))),
  event: null,
  // The built-in words are better than a gate that nobody gets to see.
  timeout: 3000,
});

export const fetchIropsCMS = (language: string, status: string) => delayReason({ language, status });

/** The CMS's words for a cancelled or late flight, or the app's own where it has none. */
export function useIropsViewModel(language = 'en', status = '') {
  const translateNow = useTranslate();
  const { data, isError, isFetching, isSuccess } = useQuery({
    queryKey: ['delayReasonApp', status, language],
    queryFn: () => fetchIropsCMS(language, status),
    enabled: status !== '',
    staleTime: LIFETIMES.untilTheAppCloses,
    gcTime: LIFETIMES.untilTheAppCloses,
  });
  const builtIn = BUILT_IN[status];
  const fallback = builtIn && { ...NO_REASON, title: translateNow(builtIn) };
  return {
    iropInfo: status === '' ? NO_REASON : (data?.[0] ?? fallback),
    isErrorIrops: isError,
    isLoadingIrops: isFetching,
    isSuccessIrops: isSuccess,
  };
}
