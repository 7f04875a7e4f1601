/** Phones enlarge texts on their own. */
export const useTextScale = (_maxFontScaling: number): number => 1;
