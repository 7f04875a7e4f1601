/** Always 1: iPhones enlarge texts by themselves. */
export const useTextScale = (_maxFontScaling: number): number => 1;
