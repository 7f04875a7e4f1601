import { useQuery } from '@tanstack/react-query';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { service } from '@/core/requests/service';
import { aList, aRecord, aText, maybe } from '@/core/validation/expected';

const aCard = aRecord({
  /** "baggage" or "seats"; other kinds are for nobody yet. */
  ancillaryType: aText,
  title: aText,
  description: maybe(aText, ''),
  /** Path of a picture of the CMS. */
  image: maybe(aText, ''),
});

/** A card that suggests one extra. */
export type CMSAncillarieItemPerso = ReturnType<typeof aCard.validateSync>;

const ancillariesPersoService = service<string, CMSAncillarieItemPerso[]>({
  name: 'ancillariesPersoCMS',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/ancillariesapp',
  query: (language) => ({ language }),
  expects: aList(maybe(aCard)),
  answer: (cards) => cards.filter((card) => card !== undefined),
  event: {
    recorder: 'general',
    eventType: 'mobileRequestEventsCKI',
    when: ({ status }) => status !== undefined,
    // One address for all languages.
    customAttributes: (_language, { url }) => ({ url: url.replace(/\?.*/, '') }),
  },
});

/** What the content service says about bags and seats; nothing while it says nothing. */
export function useCMSAncillariesPerso() {
  const language = useLanguageCode();
  const { data, isError, isLoading } = useQuery({
    queryKey: ['cmsAncillariesPerso', language],
    queryFn: () => ancillariesPersoService(language),
    retry: false,
  });
  return { items: data ?? [], isError, isLoading };
}
