const MARKS = /[\u061C\u200E\u200F\u202A-\u202E\u2066-\u2069]/g;

/** In JSON a mark may also be written by its number; a pair of backslashes before such a number is none. */
const WRITTEN_MARKS = /(\\\\)|\\u(?:061c|200[ef]|202[a-e]|206[6-9])/gi;

/** The text without invisible marks of direction: one in a name turns round all that is written after it. */
export const withoutDirections = (text: string): string => text.replace(MARKS, '');

/** The same for a text in JSON. */
export const jsonWithoutDirections = (json: string): string =>
  withoutDirections(json).replace(WRITTEN_MARKS, (_mark, backslashes = '') => backslashes);
