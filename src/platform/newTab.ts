/** Opens a web page beside the app; false on phones, whose apps have no tabs. */
export const openInNewTab = (_url: string): boolean => false;
