const normalize = (name: string): string =>
  name
    .normalize('NFD')
    .replace(/[\u0300-\u036f\s]/g, '')
    .toUpperCase();

/** Tracker and editors write a benefit's name with other accents, blanks and capitals. An empty name is no match. */
export const isSameBenefit = (one: string, other: string): boolean =>
  normalize(one) !== '' && normalize(one) === normalize(other);
