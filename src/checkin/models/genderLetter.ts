/** A gender as the services take it: the first letter of its word, and "X" for "unspecified". Empty without one. */
export const genderLetter = (gender?: string | null): string =>
  gender?.toLowerCase() === 'unspecified' ? 'X' : (gender ?? '').charAt(0).toUpperCase();
