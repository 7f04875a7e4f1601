/** Always true: phones have a picture for each flag. */
export const canDrawFlags = (): boolean => true;
