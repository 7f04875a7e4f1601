/*
 * Fetches the slides about co-brand cards from the CMS and picks those for one place and tier. The
 * answer is checked against a schema, cached per language for half a day, and filtered only when a
 * component asks for a placement. Tier and placement are therefore no part of the request, and a
 * change in either needs no new one. The filter is a plain function, so it can be tested without
 * React.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { BASEURL, MiddleURL, ServicesCMS } from '@/core/config/urls';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { service } from '@/core/requests/service';
import { aSuccess } from '@/core/validation/expected';
import type { ValueOf } from '@/core/validation/recordSchema';
import { schema } from '@/core/validation/recordSchema';
import { useFailureAlert } from '@/loyalty/common/useFailureAlert';
import { useSessionToken } from '@/member/session/useSessionToken';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';

const text = schema.string().UIFF().default('');
/**
 * No default on purpose of the comparison in `slidesFor`: a slide whose flag is missing stays
 * undefined, which equals neither true nor false.
 */
const flag = schema.boolean().UIFF();

const aSlide = schema.object().UIFF().shape({
  /** Path of a picture. */
  image: text,
  title: text,
  content: text,
  /** Every level without them. */
  tiers: schema.array().UIFF(),
  isProfile: flag,
  isWallet: flag,
});

const slides = schema.array().UIFF().of(aSlide).default([]);

/** Whatever is no list holds no slides, unless it tells of an error. */
const slidesOrNone = {
  // `void` discards what the check returns: a body that is no list either makes `aSuccess` throw,
  // or goes on as undefined and becomes the default empty list.
  validateSync: (body: unknown) =>
    slides.validateSync(Array.isArray(body) ? body : void aSuccess.validateSync(body)),
};

export type AcquisitionSlide = ValueOf<typeof slides>[number];

/** Slides that say what a co-brand card is good for. */
export const fetchCobrandAcquisitonHub = service<string, AcquisitionSlide[]>({
  name: 'CobrandAcquisitionHub',
  family: BASEURL.CMS_URL,
  method: 'GET',
  path: `${MiddleURL.CMS}${ServicesCMS.COBRAND_MODAL_HUB}`,
  query: (language) => ({ language, status: 1 }),
  expects: slidesOrNone,
  event: {
    recorder: 'profile',
    isCMS: true,
    // Recorded only when an answer came and could be read; without a status there was no answer.
    when: ({ isUnreadable, status }) => status !== undefined && !isUnreadable,
    bodyRQ: () => ({}),
  },
});

/** Where slides are shown; an editor marks each one for one place. */
export interface Placement {
  isProfile?: boolean;
  isWallet?: boolean;
}

/**
 * Lets spellings of a level meet: "Paladin Halcon" and "PALADIN HALCON" both become
 * "paladinhalcon". Anything but a string becomes undefined and so matches no tier.
 */
const normalizeString = (value: unknown): unknown =>
  typeof value === 'string' ? value.toLowerCase().replace(/\s+/g, '') : undefined;

/**
 * A slide without levels suits everyone. Without a known tier nothing is held back, so slides for
 * particular levels show as well.
 */
const filterByTier = (slides: readonly AcquisitionSlide[], tier?: string): AcquisitionSlide[] =>
  slides.filter(
    ({ tiers }) =>
      !tier || !tiers?.length || tiers.some((entry) => normalizeString(entry) === normalizeString(tier)),
  );

/** The slides that are marked for one place, and for the member's tier. Asking for both places is asking for neither. */
export function slidesFor(
  slides: readonly AcquisitionSlide[],
  { isProfile = false, isWallet = false }: Placement,
  tier?: string,
): AcquisitionSlide[] {
  const isBoth = isProfile && isWallet;
  // Both flags must match exactly. For the profile that means true and false; for no place, or for
  // both, it means false and false, so a slide marked for both places is never chosen.
  const placed = slides.filter(
    (slide) => slide.isProfile === (isProfile && !isBoth) && slide.isWallet === (isWallet && !isBoth),
  );
  return filterByTier(placed, tier);
}

export function useGetCobrandAcquisitionHubViewModel() {
  const languageCode = useLanguageCode();
  const { account } = useSessionToken();
  const tier = useProfileTrackerViewModel().profileTrackerUiModel?.englishTier;
  // Waits for an account, and asks again under a new key when the language changes. Until there is
  // data, and after a first failure, the list is empty.
  const { data = [], error } = useQuery({
    queryKey: ['cobrandacqhub', languageCode],
    meta: { of: 'member' },
    queryFn: () => fetchCobrandAcquisitonHub(languageCode),
    enabled: account !== '',
    retry: false,
    staleTime: LIFETIMES.halfADay,
    gcTime: LIFETIMES.halfADay,
  });
  useFailureAlert(error, SubFunnels.COBRAND_BENEFITS, ServicesCMS.COBRAND_MODAL_HUB);
  return {
    // The tier is applied on each call, so slides already cached follow the member to a new level.
    getCobrandAcquisitionHubData: (placement: Placement = {}) => slidesFor(data, placement, tier),
  };
}
