import { inLanguage, LANGUAGES } from '../copy/languages';
import { joinUrl } from '../requests/http';
import { localAddress } from './localAddress';

const CUSTOMER_SERVICE = process.env.EXPO_PUBLIC_URL_CUSTOMER_SERVICE || localAddress('WEB');

/** The form on which a traveller writes to customer service. */
export const requestFormAddress = (languageCode: string): string =>
  joinUrl(CUSTOMER_SERVICE, `s/zqx-atc?language=${inLanguage(languageCode, LANGUAGES).locale}`);
