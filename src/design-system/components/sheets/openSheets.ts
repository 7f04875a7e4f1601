/** Closes the modal sheets that are open in the browser, the lowest first. */
export const openSheets: (() => void)[] = [];
