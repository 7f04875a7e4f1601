/*
 * Fetches the CMS promotions for one airport and language and keeps them in a React Query cache
 * entry for a leg. Each record of a response goes through `promotionOf`, which leaves only known
 * fields with string values. The hook asks by departure airport first and needs a second request
 * only when that list is empty. Its result is a getter plus the query's flags.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { BASEURL } from '@/core/config/urls';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { service } from '@/core/requests/service';
import { aList, aRecord, maybe } from '@/core/validation/expected';

export const PromoCardType = { INFO: 'info', BUTTON: 'button', CHEVRON: 'chevron' } as const;

/**
 * Drives both the `CkiPromotion` type and the copying in `promotionOf`, so a name added here
 * reaches both.
 */
const FIELDS = [
  'cardType',
  'title',
  'subtitle',
  'description',
  'buttonText',
  'buttonUrl',
  'image',
  'icon',
  'routeDeparture',
  'routeArrival',
] as const;

/** A promotion of the CMS; `image` and `icon` are paths of its pictures. */
export type CkiPromotion = Record<(typeof FIELDS)[number], string>;

/**
 * Fields that are absent or not strings become ''. For example, { title: 'Sale', image: null }
 * gives title 'Sale' and '' for the other nine fields.
 */
const promotionOf = (record: Record<string, unknown>): CkiPromotion =>
  Object.fromEntries(
    FIELDS.map((field) => [field, typeof record[field] === 'string' ? record[field] : '']),
  ) as CkiPromotion;

type Question = ({ routeDeparture: string } | { routeArrival: string }) & { language: string };

export const fetchCheckinConfirmationPromosCMS = service({
  name: 'confirmationPromosCKICMS',
  family: BASEURL.CMS_URL,
  method: 'GET',
  path: 'api/v1/ckipromotionsapp',
  query: (question: Question) => question,
  expects: aList(maybe(aRecord({}))),
  answer: (records) => records.map(promotionOf),
  event: {
    recorder: 'general',
    eventType: 'mobileRequestEventsCKI',
    when: ({ status }) => status !== undefined,
  },
});

interface Leg {
  cacheByReservation?: boolean;
  routeDeparture?: string;
  routeArrival?: string;
  currentLegCode: string;
  currentPnrCode: string;
}

/** The promotions of the airport that a leg leaves from, or else of the one that it goes to. */
export function useCheckinReviewPromos(leg: Leg) {
  // These defaults apply to undefined only, so a caller may pass on an optional value unchecked.
  const {
    cacheByReservation = true,
    currentLegCode,
    currentPnrCode,
    routeArrival = '',
    routeDeparture = '',
  } = leg;
  const language = useLanguageCode();
  // With '' in the key, reservations that agree in leg code, language and airports share one
  // entry.
  const reservation = cacheByReservation ? currentPnrCode : '';
  const { data, isError, isFetching, isSuccess } = useQuery({
    queryKey: ['checkinReviewPromos', reservation, currentLegCode, language, routeArrival, routeDeparture],
    meta: { of: 'trip' },
    queryFn: async () => {
      const atDeparture = await fetchCheckinConfirmationPromosCMS({ routeDeparture, language });
      // A rejected first request rejects the whole query: the arrival airport is asked after an
      // empty answer, not after a failure.
      return atDeparture.length > 0
        ? atDeparture
        : fetchCheckinConfirmationPromosCMS({ routeArrival, language });
    },
    enabled: [currentLegCode, currentPnrCode, routeArrival, routeDeparture].every(Boolean),
    staleTime: LIFETIMES.untilTheAppCloses,
    gcTime: LIFETIMES.untilTheAppCloses,
    retry: false,
  });
  return {
    getCKIPromotions: (): CkiPromotion[] => data ?? [],
    isErrorCheckinReviewPromos: isError,
    isLoadingCheckinReviewPromos: isFetching,
    isSuccessCheckinReviewPromos: isSuccess,
  };
}
