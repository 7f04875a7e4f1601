const normalize = (name: string): string =>
  name
    .normalize('NFD')
    .replace(/[\u0300-\u036f\s]/g, '')
    .toUpperCase();

/** Whether two names mean one benefit, whatever their accents, blanks and capitals. An empty name is no match. */
export const isSameBenefit = (one: string, other: string): boolean =>
  normalize(one) !== '' && normalize(one) === normalize(other);
