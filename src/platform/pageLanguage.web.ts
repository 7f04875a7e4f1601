/** Sets the language in which screen readers pronounce the page and the browser breaks its words. */
export const setPageLanguage = (languageCode: string): void => {
  document.documentElement.lang = languageCode;
};
