import { useAppSelector } from '../store/hooks';

/** The app's current language, "en" or "es". */
export const useLanguageCode = (): string => useAppSelector((state) => state.languageBundles.languageCode);
