import { inLanguage, LANGUAGES } from '../copy/languages';

/** A text with something to read in it. */
export const isNotEmptyString = (value: unknown): value is string =>
  typeof value === 'string' && value.trim() !== '';

/** Where a word begins: in "Fernández-Ñandú" also after the hyphen, in "O’Neill" after the apostrophe, not in "Levi’s". */
const BEGINNINGS = /(?:^|[\s-]|['’](?=\p{L}{2}))\p{L}/gu;

/** The first letter of each word large, the rest small. */
export const capitalizeWords = (text: string): string =>
  text.toLowerCase().replace(BEGINNINGS, (start) => start.toUpperCase());

/** `capitalizeWords` for what may be no text; a blank one counts as empty. */
export const capitalizeFirstLetters = (value: unknown): string =>
  isNotEmptyString(value) ? capitalizeWords(value) : '';

/** The text in capitals; empty for a value that is no text. */
// Kept, though nothing uses it yet.
export const toUpperCase = (value: unknown): string => (typeof value === 'string' ? value.toUpperCase() : '');

/** The first letter large, the rest as it is. */
export const upperFirst = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/** The first letter large, the rest small. */
export const capitalize = (text?: string | null): string => upperFirst((text ?? '').toLowerCase());

/** "Ana García", or what there is of it. */
export const fullNameOf = (firstName?: string | null, lastName?: string | null): string =>
  `${firstName ?? ''} ${lastName ?? ''}`.trim();

/** "AG" for Ana, García López: the mark of a traveller on a seat and beside the name. */
export const initialsOf = (firstName?: string | null, lastName?: string | null): string =>
  [firstName, lastName]
    .map((name) => name?.trim()[0] ?? '')
    .join('')
    .toUpperCase();

/** A date label as its language writes it: Spanish has one capital at the start, English one per word. */
export const formatedDateByLanguage = (label: string | null | undefined, languageCode: string): string =>
  inLanguage(languageCode, LANGUAGES).hasSmallDates ? capitalize(label) : capitalizeFirstLetters(label);

/** The digits of a phone number or calling code. */
export const onlyNumbersFormat = (value: string | number | null = ''): string =>
  typeof value === 'number' ? String(value) : (value ?? '').replace(/\D/g, '');

/** A document number with all but its last four characters hidden. */
// Kept, though nothing uses it yet.
export const hideCharactersPassport = (value: string | null = ''): string =>
  (value ?? '').slice(-4).padStart(8, '*');

/** A document number with only its last `shown` characters to read; an empty one stays empty. */
export const hideDocumentNumbers = (value: string, shown: number): string =>
  value && `****${value.slice(-shown)}`;

/** Ten digits or more in three groups; further digits stay behind the last. */
const inGroups =
  (groups: RegExp, joint: string) =>
  (phone?: string): string =>
    onlyNumbersFormat(phone).replace(groups, ['$1', '$2', '$3'].join(joint));

/** "551-234-5678" */
export const normalizeInputPhone = inGroups(/^(\d{3})(\d{3})(\d{4})/, '-');

/** "55 1234 5678" */
export const normalizePhone = inGroups(/^(\d{2})(\d{4})(\d{4})/, ' ');

/** An object that writes nothing into JSON: its values are all missing or functions. */
// Kept, though nothing uses it yet.
export const isEmptyObject = (value: unknown): boolean => JSON.stringify(value) === '{}';
