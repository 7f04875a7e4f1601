import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { BASEURL, ConfigManager } from '@/core/config/urls';
import { useTranslate } from '@/core/copy/translate';

export interface ExternalUrl {
  type: 'TEL' | 'URL';
  /** Empty when the link's own words are the target. */
  url: string;
}

const CODESHARE_PATHS = {
  en: 'en-us/travel-information/baggage/code-share',
  es: 'es-mx/informacion-de-vuelos/equipaje/codigo-compartido',
};

/** Full addresses of the build; they need not lie on the website of the build's environment. */
const CODESHARE_URLS = {
  en: process.env.EXPO_PUBLIC_URL_CODESHARE_EN,
  es: process.env.EXPO_PUBLIC_URL_CODESHARE_ES,
};

/** Where the link in a copy leads. */
export function useExternalUrls(copyID = ''): ExternalUrl {
  const { linkLearnHazmat, languageCode } = useStorefront();
  const translateNow = useTranslate();
  const web = ConfigManager.getURL(BASEURL.WEB);
  const language = languageCode === 'en' ? 'en' : 'es';

  switch (copyID) {
    case 'ZQR_MY_INFORMATION_CHANGES_CALL_TO':
    case 'ZQR_THREATMETRIX_ASSISTANCE_CALL_CENTER':
    case 'CKI_PASSENGERINFO_CHANGE_DETAILS':
      return { type: 'TEL', url: '' };
    case 'CKI_HAZMATS_REVIEW_HAZMAT':
      return { type: 'URL', url: linkLearnHazmat };
    case 'CKI_PERSO_DESCRIPTION_DEALS': {
      const path =
        language === 'en' ? 'en-us/promotions/flight-deals' : 'es-mx/promociones/ofertas-de-vuelos';
      return { type: 'URL', url: `${web}${path}` };
    }
    case 'TH_BAGS_BAGS_CODESHARE_DESC':
      return { type: 'URL', url: CODESHARE_URLS[language] || `${web}${CODESHARE_PATHS[language]}` };
    case 'TH_RP_TERMS_CONDITIONS_LINK':
      return { type: 'URL', url: translateNow('TH_CONDITIONS_TERMS_CONDITIONS_URL', { web }) };
    default:
      return { type: 'URL', url: '' };
  }
}
