/** A text with something to read in it. */
export const isNotEmptyString = (value: unknown): value is string =>
  typeof value === 'string' && value.trim() !== '';

/** "mARIA jose" as "Maria Jose". A word that starts with an accented letter stays small. */
export const capitalizeFirstLetters = (value: unknown): string =>
  isNotEmptyString(value)
    ? value.toLowerCase().replace(/(?:^|\s)[a-z]/g, (start) => start.toUpperCase())
    : '';

export const toUpperCase = (value: unknown): string => (typeof value === 'string' ? value.toUpperCase() : '');

/** The first letter large, the rest as it is. */
export const upperFirst = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/** The first letter large, the rest small. */
export const capitalize = (text?: string | null): string => upperFirst((text ?? '').toLowerCase());

/** A date label as its language writes it: Spanish has one capital at the start, English one per word. */
export const formatedDateByLanguage = (label: string | null | undefined, languageCode: string): string =>
  languageCode === 'es' ? capitalize(label) : capitalizeFirstLetters(label);

/** The digits of a phone number or calling code. */
export const onlyNumbersFormat = (value: string | number | null = ''): string =>
  typeof value === 'number' ? String(value) : (value ?? '').replace(/\D/g, '');

/** A document number with all but its last four characters hidden. */
export const hideCharactersPassport = (value: string | null = ''): string =>
  (value ?? '').slice(-4).padStart(8, '*');

/** An object that writes nothing into JSON: its values are all missing or functions. */
export const isEmptyObject = (value: unknown): boolean => JSON.stringify(value) === '{}';
