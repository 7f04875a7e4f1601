/** Does nothing: a phone has the code of all screens. */
export const fetchCodeAhead = (): void => undefined;
export const takeNewRelease = async (): Promise<void> => undefined;
