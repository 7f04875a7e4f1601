/** The browser may break a word with a hyphen. */
export const largestScaleOf = (wanted = 2): number => wanted;
