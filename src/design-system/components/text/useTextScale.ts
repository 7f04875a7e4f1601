/** Always 1: phones enlarge texts by themselves. */
export const useTextScale = (_maxFontScaling: number): number => 1;
