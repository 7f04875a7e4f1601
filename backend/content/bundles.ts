import type { BundleAnswer, BundleName } from '@/core/cms/bundles/record';
import type { Endpoint, Language } from '../service';
import { answer, languageOf, refuse } from '../service';

type Texts = Record<string, Record<Language, string>>;

/**
 * What the airline's editors have laid over the app's own texts. Few on purpose: the app must be complete
 * without them, and whoever compares the two sees at once which one is on the screen.
 */
const BUNDLES: Record<BundleName, Texts> = {
  bkn: {
    BKN_FLIGHT_OPTIONS_PROMO_DEFAULT: { en: 'Best price in the app', es: 'El mejor precio en la app' },
  },
  cki: {
    CKI_FLIGHTSTATUS_UNKNOWN: { en: 'No status yet', es: 'Aún sin estatus' },
  },
  // The flight tracker reads the names of the aircraft from this bundle alone.
  th: {
    TH_FLIGHTSTATUS_738_7S8: { en: 'Boeing 737-800', es: 'Boeing 737-800' },
    TH_FLIGHTSTATUS_787_900: { en: 'Boeing 787-9 Dreamliner', es: 'Boeing 787-9 Dreamliner' },
    TH_FLIGHTSTATUS_788: { en: 'Boeing 787-8 Dreamliner', es: 'Boeing 787-8 Dreamliner' },
    TH_FLIGHTSTATUS_7M8_7M7: { en: 'Boeing 737 MAX 8', es: 'Boeing 737 MAX 8' },
    TH_FLIGHTSTATUS_7M9: { en: 'Boeing 737 MAX 9', es: 'Boeing 737 MAX 9' },
    TH_FLIGHTSTATUS_E90: { en: 'Embraer 190', es: 'Embraer 190' },
  },
  zqr: {
    ZQR_MENU_MORE_ZENQORAPHONENUMBERS: { en: 'All phone numbers', es: 'Todos los teléfonos' },
  },
  irops: {
    IROPS_CONTACT: { en: 'Talk to us', es: 'Habla con nosotros' },
  },
  general: {
    GENERAL_MORE_MENU_CONTACT_ERROR_LINK: {
      en: 'We couldn’t open this. Try another way to reach us.',
      es: 'No pudimos abrirlo. Contáctanos por otro medio.',
    },
  },
};

const bundle: Endpoint = {
  service: 'languageBundle',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/languageapp/:bundle',
  handle: (call) => {
    const texts = BUNDLES[call.params.bundle as BundleName];
    if (!texts) return refuse(404, 'BUNDLE_NOT_FOUND');
    const language = languageOf(call);
    const table = Object.fromEntries(Object.entries(texts).map(([id, text]) => [id, text[language]]));
    return answer([table] satisfies BundleAnswer);
  },
};

export const bundleEndpoints = [bundle];
