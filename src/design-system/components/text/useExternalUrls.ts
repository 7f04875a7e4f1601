import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { BASEURL, ConfigManager } from '@/core/config/urls';
import { webPage } from '@/core/config/webPages';
import type { ByLanguage } from '@/core/copy/languages';
import { inLanguage } from '@/core/copy/languages';
import { useTranslate } from '@/core/copy/translate';

export interface ExternalUrl {
  type: 'TEL' | 'URL';
  /** Empty when the link's own words are the target. */
  url: string;
}

/** Full addresses of the build; they need not lie on the website of the build's environment. */
const CODESHARE_URLS: ByLanguage<string | undefined> = {
  en: process.env.EXPO_PUBLIC_URL_CODESHARE_EN,
  es: process.env.EXPO_PUBLIC_URL_CODESHARE_ES,
};

/** Where the link in a copy leads. */
export function useExternalUrls(copyID = ''): ExternalUrl {
  const { linkLearnHazmat, languageCode } = useStorefront();
  const translateNow = useTranslate();
  const web = ConfigManager.getURL(BASEURL.WEB);

  switch (copyID) {
    case 'ZQR_MY_INFORMATION_CHANGES_CALL_TO':
    case 'ZQR_THREATMETRIX_ASSISTANCE_CALL_CENTER':
    case 'CKI_PASSENGERINFO_CHANGE_DETAILS':
      return { type: 'TEL', url: '' };
    case 'CKI_HAZMATS_REVIEW_HAZMAT':
      return { type: 'URL', url: linkLearnHazmat };
    case 'CKI_PERSO_DESCRIPTION_DEALS':
      return { type: 'URL', url: webPage('flightDeals', languageCode) };
    case 'TH_BAGS_BAGS_CODESHARE_DESC':
      return {
        type: 'URL',
        url: inLanguage(languageCode, CODESHARE_URLS) || webPage('codeShareBags', languageCode),
      };
    case 'TH_RP_TERMS_CONDITIONS_LINK':
      return { type: 'URL', url: translateNow('TH_CONDITIONS_TERMS_CONDITIONS_URL', { web }) };
    default:
      return { type: 'URL', url: '' };
  }
}
