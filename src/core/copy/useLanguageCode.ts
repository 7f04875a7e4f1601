import { useAppSelector } from '../store/hooks';

/** The app's current language, by its code. */
export const useLanguageCode = (): string => useAppSelector((state) => state.languageBundles.languageCode);
