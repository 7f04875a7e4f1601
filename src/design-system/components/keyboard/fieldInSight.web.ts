/** Browsers keep the field in sight by themselves. */
export const useFieldInSight = (_news: string): void => undefined;
