/** Does nothing: phones take the language of each text from the system. */
export const setPageLanguage = (_languageCode: string): void => undefined;
