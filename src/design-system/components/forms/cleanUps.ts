import { withoutDirections } from '@/core/text/directions';
import { removeAccentsAndCapitalize } from '@/core/text/removeAccentsAndCapitalize';

/** The hyphens and apostrophes of a name, for which phones and pasted texts have other signs. */
export const plainSigns = (name: string): string => name.replace(/[‘’ʼ´`]/g, "'").replace(/\p{Pd}/gu, '-');

/** What a field can do with typed text by itself, so that nobody has to type it again. */
const cleanUps = {
  allowOnlyLetters: (text: string) => text.replace(/[^\p{L}\s]/gu, ''),
  isRemoveAccents: (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f]/g, ''),
  isRemoveAccentsAndCapitalize: removeAccentsAndCapitalize,
  /** The airline writes O’Brien-Díaz as OBRIEN DIAZ. */
  isRemoveNameSigns: (text: string) =>
    plainSigns(text)
      .replace(/'/g, '')
      .replace(/[\s-]+/g, ' '),
  isRemoveDashes: (text: string) => text.replace(/\p{Pd}/gu, ''),
  isRemoveSpaces: (text: string) => text.replace(/\s/g, ''),
  isRemoveSpecialCharactersAndCapitalize: (text: string) =>
    removeAccentsAndCapitalize(text).replace(/[^A-Z0-9\s]/g, ''),
};

export type CleanUps = Partial<Record<keyof typeof cleanUps, boolean>>;

export const isCleaned = (wanted: CleanUps): boolean =>
  Object.keys(cleanUps).some((name) => wanted[name as keyof CleanUps]);

/** Applies the clean-ups that are switched on; what nobody can see goes from every text. */
export const cleanText = (text: string, wanted: CleanUps): string =>
  Object.entries(cleanUps).reduce(
    (cleaned, [name, clean]) => (wanted[name as keyof CleanUps] ? clean(cleaned) : cleaned),
    withoutDirections(text),
  );

/** "O’Brien-Díaz" as "OBRIEN DIAZ". */
export const nameOnTicket = (name?: string | null): string =>
  cleanText(name ?? '', { isRemoveAccentsAndCapitalize: true, isRemoveNameSigns: true }).trim();
