import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useAirports } from '@/core/cms/airports/useAirports';
import { storeFrontIds } from '@/core/cms/storefront/fetchStoreFront';
import { inLanguage, LANGUAGES } from '@/core/copy/languages';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { service } from '@/core/requests/service';
import { aCode, anAnswer, aRecord, aText, maybe, someOf } from '@/core/validation/expected';

const anItem = aRecord({
  iata: maybe(aText, ''),
  title: maybe(aText, ''),
  /** Full address of a picture. */
  imageApp: maybe(aText, ''),
  image: maybe(aRecord({ src: maybe(aText, '') })),
  currency: maybe(aText, ''),
  /** "From", in the words of the editors. */
  textFrom: maybe(aText, ''),
  /** Where a press leads on the website; the search there without it. */
  buttonUrlApp: maybe(aText, ''),
  /** Address of a picture. */
  iconDiscount: maybe(aText),
  /** What the offer saves, in words: "24% off". */
  discountAmount: maybe(aCode),
  discountCoupon: maybe(aCode),
  /** "YYYY-MM-DD", the last day. */
  expirationdate: maybe(aText),
  /** What the trip costs, where the marketing cloud names no price. */
  minimumAppPrice: maybe(aCode),
  /** What the trip cost before. */
  appPrice: maybe(aCode),
});

/** What the editors say about a destination. */
export type CmsItem = ReturnType<typeof anItem.validateSync>;

const leadsSomewhere = ({ iata, title }: CmsItem): boolean => iata !== '' || title !== '';

interface Destinations {
  items: CmsItem[];
  moreDestinations: CmsItem[];
}

interface DestinationsRequest {
  iata: readonly string[];
  language: string;
  storefront: number;
}

const cmsPersoService = service({
  name: 'cmsPersoService',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/home_marketing_cloud_app',
  query: ({ iata, language, storefront }: DestinationsRequest) => ({
    iata: iata.join(','),
    language,
    storefront,
  }),
  expects: anAnswer({
    items: someOf(anItem),
    optionsForMoreDestinations: maybe(
      aRecord({ moreDestinations: someOf(anItem), moreDestinationsExtra: someOf(anItem) }),
    ),
  }),
  answer: ({ items, optionsForMoreDestinations }): Destinations => ({
    items: items.filter(leadsSomewhere),
    moreDestinations: [
      ...(optionsForMoreDestinations?.moreDestinations ?? []),
      ...(optionsForMoreDestinations?.moreDestinationsExtra ?? []),
    ].filter(leadsSomewhere),
  }),
  event: null,
});

const NOTHING: Destinations = { items: [], moreDestinations: [] };

/** This service knows the storefronts of the test environments, in production too. */
const storefrontOf = (language: string): number =>
  Number(storeFrontIds.CERT[inLanguage(language, LANGUAGES).market]);

/** What the editors say about these destinations, and about some more. */
export function useCMSPersoViewModel(iata: readonly string[], enabled: boolean) {
  const language = useLanguageCode();
  const { city } = useAirports();
  const { data, isError, isLoading } = useQuery({
    queryKey: ['cmsPersoService', language, iata.join(',')],
    queryFn: () => cmsPersoService({ iata, language, storefront: storefrontOf(language) }),
    enabled,
    retry: false,
    staleTime: LIFETIMES.aQuarterHour,
  });
  const { items, moreDestinations } = data ?? NOTHING;
  const named = (item: CmsItem): CmsItem => ({ ...item, title: item.title || city(item.iata) || item.iata });
  return { items: items.map(named), moreDestinations: moreDestinations.map(named), isError, isLoading };
}
