import type { ByLanguage } from '../copy/languages';
import { inLanguage, LANGUAGES } from '../copy/languages';
import { currentLanguage } from '../copy/translate';
import { BASEURL, ConfigManager } from './urls';

/** Where the pages of the airline's website lie: in the folder of each language, or alone in one for all. */
const PAGES = {
  allOffers: { en: 'promotions', es: 'promociones' },
  book: { en: 'book', es: 'reserva' },
  claimPoints: { en: 'zenqora-rewards/accrue', es: 'zenqora-rewards/acreditacion-retroactiva' },
  codeShareBags: {
    en: 'travel-information/baggage/code-share',
    es: 'informacion-de-vuelos/equipaje/codigo-compartido',
  },
  flightDeals: { en: 'promotions/flight-deals', es: 'promociones/ofertas-de-vuelos' },
  flightStatus: { en: 'flight-status', es: 'estatus-de-vuelo' },
  manageTrip: 'myb/es-mx/administra-tu-viaje',
  privacy: 'privacy',
  programme: { en: 'zenqora-rewards/', es: 'zenqora-rewards/' },
  specialBags: 'es-mx/informacion-de-vuelos/equipaje/equipaje-especial',
  terms: 'terms',
} satisfies Record<string, string | ByLanguage<string>>;

export type WebPage = keyof typeof PAGES;

/** The path alone, for what may lie on another host. */
export function webPath(page: WebPage, languageCode: string): string {
  const path: string | ByLanguage<string> = PAGES[page];
  if (typeof path === 'string') return path;
  return `${inLanguage(languageCode, LANGUAGES).market}/${inLanguage(languageCode, path)}`;
}

/** The address of a page. A component names its language, or it would keep the address of the language before. */
export const webPage = (page: WebPage, languageCode: string = currentLanguage()): string =>
  `${ConfigManager.getURL(BASEURL.WEB)}${webPath(page, languageCode)}`;
