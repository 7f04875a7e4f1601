import { useQuery } from '@tanstack/react-query';
import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { toCMSFileUrl } from '@/core/config/cmsFiles';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { getUserAgent, retryDelay } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aFlag, anAnswer, aRecord, aText, maybe, someOf } from '@/core/validation/expected';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';

interface Promotion {
  isActive: boolean;
  /** A copy id, or a text that is shown as it stands. */
  name: string;
  /** Path of a picture on the CMS. */
  icon: string;
  /** The CMS spells it so. */
  backgoundcolor: string;
}

export interface Promotions {
  promos?: { promo?: Promotion }[];
}

interface PromotionsRequest {
  language: string;
  status: number;
  /** The step of the booking under whose name a failure is counted. */
  subFunnel: string;
  subqueueId: string;
}

const promotion = aRecord({
  isActive: maybe(aFlag, false),
  name: maybe(aText, ''),
  icon: maybe(aText, ''),
  backgoundcolor: maybe(aText, ''),
});

export const fetchPromotions = service<PromotionsRequest, Promotions>({
  name: 'promotionsApp',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/promotionsapp',
  query: ({ language, status, subqueueId }) => ({ subqueue_id: subqueueId, language, status }),
  headers: () => ({ 'Content-Type': 'application/json', 'User-Agent': getUserAgent() }),
  expects: anAnswer({ promos: someOf(aRecord({ promo: promotion })) }),
  failure: (reply, thrown, { subFunnel }) => toFailureOfStep(subFunnel, reply, thrown),
  event: { recorder: 'booking', eventType: 'mobileRequestEventsBKN' },
});

interface PromotionsOptions {
  automaticFetch?: boolean;
  retries?: number;
  subFunnel?: string;
}

const NOTHING: Promotions = {};

/** The promotions of the booking flow in the current language. */
export function usePromotions({
  automaticFetch = true,
  retries = 1,
  subFunnel = SubFunnels.BOOKING,
}: PromotionsOptions = {}) {
  const language = useLanguageCode();
  const {
    data = NOTHING,
    isError,
    isLoading,
    isSuccess,
    refetch,
  } = useQuery({
    queryKey: ['promoAppBKN', language],
    queryFn: () => fetchPromotions({ language, status: 1, subFunnel, subqueueId: 'promotions_bkn_zqx' }),
    enabled: automaticFetch,
    retry: retries,
    retryDelay,
  });
  return {
    data,
    defaultPromotionCopy: 'BKN_FLIGHT_OPTIONS_PROMO_DEFAULT' as const,
    /** The first one that runs now. */
    getCurrentPromotion: (): Promotion | null =>
      data.promos?.find(({ promo }) => promo?.isActive === true)?.promo ?? null,
    getImage: toCMSFileUrl,
    isError,
    isLoading,
    isSuccess,
    refetch,
  };
}
