/*
 * Turns the warning of a failed check-in into words written in the CMS. The warning comes from the
 * confirmation held for the leg, is sent with the language as a query, and picks one record out of
 * the list that returns. Until a record matches, a fixed fallback stands in, so callers have a
 * reason to show in every state.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { BASEURL } from '@/core/config/urls';
import type { Copy } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { service } from '@/core/requests/service';
import { aList, aRecord, aText, maybe } from '@/core/validation/expected';
import { checkinRequestEvent } from '../../services/checkinRequest';
import { useConfirmPassengers } from '../../store/useConfirmPassengers';

/**
 * Written in small letters because the review controller lowers the warning before it compares.
 */
export const reasonFailedSprinklr = 'not_checkin_sprinklr';
export const reasonFailedQueue = 'not_checkin_queue';
/** The reasons that the confirmation tells apart from all others. */
// Kept, though nothing uses it yet.
export const reasonsFailed = [reasonFailedSprinklr, reasonFailedQueue];

/** Why a check-in failed, in the editors' words; any but the first two may be empty. */
export interface FailedReason {
  reason: string;
  title: Copy;
  description: Copy | '';
  subdescription: Copy | '';
  image: string;
  link: string;
}

/**
 * The controller recognises this object by identity, so it has to be passed on as it is; a copy
 * would no longer count as the fallback.
 */
export const FALLBACK_REASON: FailedReason = {
  reason: '',
  title: 'CKI_CONFIRMATION_CKI_UNSUCCESSFULLY',
  description: 'CKI_CONFIRMATION_EARLY_CKI_UNSUCCESSFULLY',
  subdescription: '',
  image: '',
  link: '',
};

const optional = maybe(aText, '');

export const fetchReasonsFailedCKICMS = service<
  { language: string; reason: string },
  unknown[],
  FailedReason[]
>({
  name: 'reasonsFailedCKICMS',
  family: BASEURL.CMS_URL,
  method: 'GET',
  path: 'api/v1/reasonsfailedcheckinapp',
  query: ({ language, reason }) => ({ language, reason }),
  expects: aList(
    maybe(
      aRecord({
        reason: aText,
        title: maybe(aText, FALLBACK_REASON.title),
        description: optional,
        subdescription: optional,
        image: optional,
        link: optional,
      }),
    ),
  ),
  event: checkinRequestEvent,
});

/** Explains the warning of a leg's check-in. */
export function useReasonsFailedCKI(names: { currentLegCode: string; currentPnrCode: string }) {
  const { currentLegCode, currentPnrCode } = names;
  const language = useLanguageCode();
  const reason = useConfirmPassengers(names).confirmPassengersUIModel.getFirstWarningMessage();
  // Language and warning are part of the key, so a change of either is a new query with its own
  // answer. Without a warning the query is disabled, does not fetch, and so does not report
  // loading.
  const { data, isError, isFetching, isSuccess } = useQuery({
    queryKey: ['reasonsFailedCKI', currentPnrCode, currentLegCode, language, reason],
    meta: { of: 'trip' },
    queryFn: () => fetchReasonsFailedCKICMS({ language, reason }),
    enabled: Boolean(currentLegCode && currentPnrCode && reason),
    gcTime: LIFETIMES.untilTheAppCloses,
    staleTime: LIFETIMES.untilTheAppCloses,
  });
  // Only the record's side is put in capitals, so a warning has to be in capitals already to
  // match. No data, a failed request and a list without a match all end in the fallback.
  return {
    isErrorReasonsFailedCKI: isError,
    isLoadingReasonsFailedCKI: isFetching,
    isSuccessReasonsFailedCKI: isSuccess,
    reasonFailedCKIInfo: data?.find((record) => record.reason.toUpperCase() === reason) ?? FALLBACK_REASON,
  };
}
