/** Screen readers pronounce the page, and the browser breaks its words, by this. */
export const setPageLanguage = (languageCode: string): void => {
  document.documentElement.lang = languageCode;
};
