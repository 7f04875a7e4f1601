/*
 * Asks the CMS for co-brand banners that fit the member's card, level, language and login, and
 * picks the first active one with the words to show. The hook builds one request from the session
 * and the digital card, which serves both as the query key and as the input of the call, so a
 * login or another card gets a cache entry of its own.
 */
import { useQuery } from '@tanstack/react-query';
import { MiddleURL, ServicesCMS } from '@/core/config/urls';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { service } from '@/core/requests/service';
import { inShell } from '@/core/requests/shells';
import { aFlag, aList, aRecord, aText, maybe } from '@/core/validation/expected';
import { useDigitalCardViewModel } from '@/member/card/useDigitalCardViewModel';
import { useSessionToken } from '@/member/session/useSessionToken';
import { hasFailed } from '@/telemetry/requests/recordRequest';

const aContent = aRecord({
  title: aText,
  description: maybe(aText, ''),
  /** Path of a picture of the CMS. */
  image: maybe(aText, ''),
  /** The page that a press opens; the member's card benefits without one. */
  actionable: maybe(aText, ''),
});

const aBanner = aRecord({
  activePromo: maybe(aFlag, false),
  cobrands: maybe(aList(maybe(aText)), []),
  /** The words for holders of the first of these cards. */
  info: maybe(aContent),
  /** The words for everybody else. */
  acquisition: maybe(aContent),
  type: maybe(aText, ''),
  nidTitle: maybe(aText, ''),
  showTermsAndConditions: maybe(aFlag, false),
  tycUrlAcquisition: maybe(aText, ''),
});

type Banner = ReturnType<typeof aBanner.validateSync>;

interface BannersRequest {
  cobrand: string;
  tier: string;
  showWithLogin: 0 | 1;
  showWithLoginAndCobrand: 0 | 1;
  languageCode: string;
}

const acquisitionBanners = service<BannersRequest, Banner[]>({
  name: 'CobrandAcquisition',
  family: 'CMS_URL',
  method: 'GET',
  path: `${MiddleURL.CMS}${ServicesCMS.COBRAND_ACQUISITION}`,
  // A filled cobrand or tier goes out with a trailing comma, so gold becomes "gold,"; an empty one
  // becomes undefined instead of a lone comma.
  query: ({ cobrand, languageCode, showWithLogin, showWithLoginAndCobrand, tier }) => ({
    cobrands: cobrand ? `${cobrand},` : undefined,
    tiers: tier ? `${tier},` : undefined,
    showwithlogin: showWithLogin,
    showwithloginandcobrand: showWithLoginAndCobrand,
    language: languageCode,
    status: 1,
  }),
  expects: aList(maybe(aBanner)),
  event: { recorder: 'profile', isCMS: true, isError: hasFailed, bodyRQ: (request) => request },
});

/** The banner about the co-brand cards, in the words for this member's card or for those without it. */
export function useGetAcquisitionBannersViewModel() {
  const { isLoggedIn } = useSessionToken();
  const { englishTier = '', firstCobrand } = useDigitalCardViewModel();
  // The comparison with the banner's first card below is exact, so it relies on this lower case.
  const cobrand = isLoggedIn ? firstCobrand.toLowerCase() : '';
  const request: BannersRequest = {
    cobrand,
    tier: isLoggedIn ? englishTier.toLowerCase().replace(/\s/g, '') : '',
    showWithLogin: isLoggedIn ? 1 : 0,
    showWithLoginAndCobrand: cobrand ? 1 : 0,
    languageCode: useLanguageCode(),
  };
  const { data } = useQuery({
    queryKey: ['acquisitionBanners', request],
    queryFn: () => acquisitionBanners(request),
    ...inShell('cmsCalls'),
  });
  // Until the answer is there, or when no banner is active, both banner and content are undefined.
  const banner = data?.find(({ activePromo }) => activePromo);
  // Only the first listed card counts: a holder of the second gets the acquisition words, as does
  // a guest.
  const isHolder = cobrand !== '' && banner?.cobrands[0] === cobrand;
  return { banner, cobrand, content: isHolder ? banner?.info : banner?.acquisition };
}
