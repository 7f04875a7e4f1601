import { useQuery } from '@tanstack/react-query';
import { MiddleURL, ServicesCMS } from '@/core/config/urls';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { service } from '@/core/requests/service';
import { inShell } from '@/core/requests/shells';
import { aFlag, aList, aRecord, aText, maybe } from '@/core/validation/expected';

const aListOfNames = maybe(aList(maybe(aText)), []);

const aPromotion = aRecord({
  title: aText,
  description: maybe(aText, ''),
  /** Path of a picture of the CMS. */
  image: maybe(aText, ''),
  url: maybe(aText, ''),
  allUsers: maybe(aFlag, false),
  isWithoutTrips: maybe(aFlag, false),
  /** Without it the promotion is for nobody in particular. */
  isUsersLogin: maybe(aFlag),
  tiers: aListOfNames,
  cobrands: aListOfNames,
});

/** What the airline promotes on the first screen, and to whom. */
export type HomePromotion = ReturnType<typeof aPromotion.validateSync>;

const fetchPromotions = service({
  name: 'promotions',
  family: 'CMS_URL',
  method: 'GET',
  path: `${MiddleURL.CMS}${ServicesCMS.PROMOTIONS}`,
  query: (language: string) => ({ subqueue_id: 'promotions_app_en_us', language, status: 1 }),
  expects: aRecord({ promos: aList(maybe(aRecord({ promo: aPromotion }))) }),
  answer: ({ promos }): HomePromotion[] => promos.map(({ promo }) => promo),
  event: null,
});

const NOTHING: HomePromotion[] = [];

export function usePromotions() {
  const language = useLanguageCode();
  const { data } = useQuery({
    queryKey: ['homePromotions', language],
    queryFn: () => fetchPromotions(language),
    retry: false,
    ...inShell('cmsCalls', 'aQuarterHour'),
  });
  return data ?? NOTHING;
}

const toLowerCaseSafe = (text = ''): string => text.replace(/\s+/g, '').toLowerCase();

/** A promotion that names nobody is for those who have nothing of the kind. */
function suits(named: readonly string[], held: readonly string[]): boolean {
  if (named.length === 0) return held.length === 0;
  const owned = held.map(toLowerCaseSafe);
  return named.some((name) => owned.includes(toLowerCaseSafe(name)));
}

interface Audience {
  /** In English; empty without one. */
  tier?: string;
  cobrands: readonly string[];
  hasTrips: boolean;
  isLoggedIn: boolean;
}

/** The promotions meant for somebody, in the editors' order. */
export const getPromotionsByPriority = (
  promotions: readonly HomePromotion[],
  { cobrands, hasTrips, isLoggedIn, tier }: Audience,
): HomePromotion[] =>
  promotions.filter(
    (promotion) =>
      promotion.allUsers ||
      (promotion.isWithoutTrips !== hasTrips &&
        promotion.isUsersLogin === isLoggedIn &&
        (!isLoggedIn || (suits(promotion.tiers, tier ? [tier] : []) && suits(promotion.cobrands, cobrands)))),
  );
