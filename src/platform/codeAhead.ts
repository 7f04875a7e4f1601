/** A phone has the code of all screens. */
export const fetchCodeAhead = (): void => undefined;
