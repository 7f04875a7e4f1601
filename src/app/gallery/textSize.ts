/** Nothing here: phones change the text size in their own settings. */
export const setTextSize: ((scale: number) => void) | undefined = undefined;
