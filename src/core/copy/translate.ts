import { shared } from '../store/shared';
import type { CopyId } from './dictionary';
import type { LanguageCode } from './languages';
import { translation } from './translation';

/** Values for the placeholders of a text; `count` other than 1 takes the text of the id's "_plural" twin. */
export type CopyOptions = Readonly<Record<string, unknown>> & { count?: number };

declare const verbatim: unique symbol;

/** A text that is shown as it stands: a name, a code, a text from the server or one already translated. */
type Verbatim = string & { [verbatim]: true };

export const asIs = (text: string): Verbatim => text as Verbatim;

/** What a component that shows text takes. */
export type Copy = CopyId | Verbatim;

/** A text with its placeholders, `{{name}}`; of an id that nobody knows there is none. */
export function findCopy(copyId: Copy, { count }: CopyOptions = {}): string | undefined {
  const isPlural = count !== undefined && count !== 1;
  const plural = isPlural ? translation.findIfHere(`${copyId}_plural`) : undefined;
  return plural ?? translation.find(copyId);
}

/** Fills in the placeholders. One without a value stays as it is written. */
export const fillIn = (text: string, values: CopyOptions): string =>
  text.replace(/\{\{(.+?)\}\}/g, (placeholder, name: string) =>
    name.trim() in values ? String(values[name.trim()] ?? '') : placeholder,
  );

/** The text of a copy id in the current language, for code outside components. */
export const translate = (copyId: Copy, options: CopyOptions = {}): string =>
  // An id that nobody knows shows as itself, in full: callers pass texts that are already translated.
  fillIn(findCopy(copyId, options) ?? copyId, options);

export const currentLanguage = (): LanguageCode => translation.language;

const present = shared(translate);

// Components are memoised on this function, so each change of language or texts needs one of its own.
translation.edition.subscribe(() => present.replace((copyId, options) => translate(copyId, options)));

/** The translate function for a component, renewed when the language or its texts change. */
export const useTranslate = present.useValue;

interface CopyRequest {
  copyID: Copy;
  copyIDOptions?: CopyOptions;
}

/** The translated text, kept up to date when the language or its texts change. */
// Kept, though nothing uses it yet.
export function useGetCopyTranslation({ copyID, copyIDOptions }: CopyRequest): string {
  const translateNow = useTranslate();
  return translateNow(copyID, copyIDOptions);
}
