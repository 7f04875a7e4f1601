import dayjs from 'dayjs';
import spanish from 'dayjs/locale/es';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';
import type { OtherLanguage } from '../copy/languages';
import { BUILT_IN, toLanguageCode } from '../copy/languages';
import { shared } from '../store/shared';

dayjs.extend(utc);
dayjs.extend(customParseFormat);
dayjs.extend(localizedFormat);

/** English is part of the date library. */
const LOCALES: Record<OtherLanguage, ILocale> = { es: spanish };

// So that each is found by the app's code for it, whatever the library calls it.
for (const [code, locale] of Object.entries(LOCALES)) dayjs.locale(code, locale, true);

const spoken = shared<string>(BUILT_IN);

/** Makes the date library speak the app's language. */
export const setDateLanguage = (languageCode: string): void => {
  dayjs.locale(toLanguageCode(languageCode));
  spoken.replace(languageCode);
};

/** The language that dates are written in now. */
export const useDateLanguage = spoken.useValue;

export { dayjs };
