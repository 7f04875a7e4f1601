import type { TOptions } from 'i18next';
import i18next from 'i18next';
import { shared } from '../store/shared';
import type { CopyId } from './dictionary';
import { english } from './dictionary';
import type { LanguageCode } from './languages';
import { BUILT_IN, LANGUAGE_CODES, toLanguageCode } from './languages';
import { textsAtStart } from './otherTexts';

/** Values for the placeholders of a text; `count` other than 1 takes the text of the id's "_plural" twin. */
export type CopyOptions = TOptions & { count?: number };

declare const verbatim: unique symbol;

/** A text that is shown as it stands: a name, a code, a text from the server or one already translated. */
type Verbatim = string & { [verbatim]: true };

export const asIs = (text: string): Verbatim => text as Verbatim;

/** What a component that shows text takes. */
export type Copy = CopyId | Verbatim;

export const translation = i18next.createInstance();

const builtIn = { ...textsAtStart, [BUILT_IN]: english };

translation.init({
  resources: Object.fromEntries(LANGUAGE_CODES.map((code) => [code, { translation: { ...builtIn[code] } }])),
  lng: BUILT_IN,
  fallbackLng: BUILT_IN,
  // Ids and texts hold dots and colons that mean nothing.
  keySeparator: false,
  nsSeparator: false,
  interpolation: { escapeValue: false },
  initAsync: false,
});

/** The text of a copy id in the current language, for code outside components. */
export function translate(copyId: Copy, options: CopyOptions = {}): string {
  const plural = `${copyId}_plural`;
  const { count } = options;
  const id = count !== undefined && count !== 1 && translation.exists(plural, options) ? plural : copyId;
  // An id that nobody knows shows as itself, in full: callers pass texts that are already translated.
  return translation.t(id, { ...options, defaultValue: id });
}

export const currentLanguage = (): LanguageCode => toLanguageCode(translation.language);

const present = shared(translate);

/** Components are memoised on this function, so each change of language or texts needs one of its own. */
const renewTexts = (): void => present.replace((copyId, options) => translate(copyId, options));

translation.on('languageChanged', renewTexts);
translation.store.on('added', renewTexts);

/** The translate function for a component, renewed when the language or its texts change. */
export const useTranslate = present.useValue;

interface CopyRequest {
  copyID: Copy;
  copyIDOptions?: CopyOptions;
}

/** The translated text, kept up to date when the language or its texts change. */
export function useGetCopyTranslation({ copyID, copyIDOptions }: CopyRequest): string {
  const translateNow = useTranslate();
  return translateNow(copyID, copyIDOptions);
}

/** The same in English, whatever the app speaks. */
export function useEnglishCopyTranslation({ copyID, copyIDOptions }: CopyRequest): string {
  const translateNow = useTranslate();
  return translateNow(copyID, { ...copyIDOptions, lng: 'en' });
}
