import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { MiddleURL, ServicesCMS } from '@/core/config/urls';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { service } from '@/core/requests/service';
import { inShell } from '@/core/requests/shells';
import { aFlag, anAnswer, aRecord, aText, maybe, someOf } from '@/core/validation/expected';
import { useDigitalCardViewModel } from '@/member/card/useDigitalCardViewModel';

const aPromotion = aRecord({
  title: maybe(aText, ''),
  description: maybe(aText, ''),
  /** Path of a picture of the CMS. */
  image: maybe(aText, ''),
  url: maybe(aText, ''),
  allUsers: maybe(aFlag, false),
  isWithoutTrips: maybe(aFlag, false),
  /** Without it the promotion is for nobody in particular. */
  isUsersLogin: maybe(aFlag),
  tiers: someOf(aText),
  cobrands: someOf(aText),
});

/** What the airline promotes on the first screen, and to whom. */
export type HomePromotion = ReturnType<typeof aPromotion.validateSync>;

const fetchPromotions = service({
  name: 'promotions',
  family: 'CMS_URL',
  method: 'GET',
  path: `${MiddleURL.CMS}${ServicesCMS.PROMOTIONS}`,
  query: (language: string) => ({ subqueue_id: 'promotions_app_en_us', language, status: 1 }),
  expects: anAnswer({ promos: someOf(aRecord({ promo: aPromotion })) }),
  // One that says it all in its picture has no words.
  answer: ({ promos }): HomePromotion[] =>
    promos.map(({ promo }) =>
      promo.title ? promo : { ...promo, title: promo.description, description: '' },
    ),
  event: null,
});

const NOTHING: HomePromotion[] = [];

function usePromotions(enabled: boolean) {
  const language = useLanguageCode();
  const { data, isError, isLoading } = useQuery({
    queryKey: ['homePromotions', language],
    queryFn: () => fetchPromotions(language),
    enabled,
    retry: false,
    ...inShell('cmsCalls', LIFETIMES.aQuarterHour),
  });
  return { isError, isLoading, items: data ?? NOTHING };
}

const toLowerCaseSafe = (text = ''): string => text.replace(/\s+/g, '').toLowerCase();

/** A promotion that names nobody is for those who have nothing of the kind. */
function suits(named: readonly string[], held: readonly string[]): boolean {
  if (named.length === 0) return held.length === 0;
  const owned = held.map(toLowerCaseSafe);
  return named.some((name) => owned.includes(toLowerCaseSafe(name)));
}

interface Audience {
  /** The level's English name; empty without one. */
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

/** What the airline promotes to a member without trips: one at full size, and the others. */
export function useHomePromotions(enabled: boolean) {
  const { sliderHome } = useStorefront();
  const { isError, isLoading, items } = usePromotions(enabled);
  const { digitalCardUiModel, englishTier, failureCount, isCacheData, isRequesting } =
    useDigitalCardViewModel();
  // Nobody waits for a card that has to be asked for again.
  const isWaiting = enabled && (isLoading || (isRequesting && !englishTier && failureCount === 0));
  // While the level is not known, there is no telling which of the others are meant for the member.
  const eligible = isCacheData ? items : items.filter(({ allUsers }) => allUsers);
  const ranked =
    enabled && !isWaiting
      ? getPromotionsByPriority(eligible, {
          tier: englishTier,
          cobrands: digitalCardUiModel.getAllCobrands(),
          hasTrips: false,
          isLoggedIn: true,
        })
      : NOTHING;
  const main = sliderHome ? ranked[0] : undefined;
  return {
    isError,
    isLoading: isWaiting,
    main,
    // Among the others a picture without words would not say where it leads.
    others: ranked.filter((promotion) => promotion !== main && promotion.title !== ''),
  };
}
