/*
 * Gathers the present language and theme with the handlers that change them and record the change.
 * Each handler ignores a choice equal to the present one, applies a new one, then sends an event
 * whose last argument is 'false' on success or the caught error. The theme lives in the profile
 * slice; the language passes through two other hooks, with a local copy kept here for the
 * comparison.
 */
import { useState } from 'react';
import { useLanguageBundle } from '@/core/cms/bundles/useLanguageBundle';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { DisplaySettingsIndex } from '@/member/store/profileSlice';
import { setDisplaySettingsIndex } from '@/member/store/profileSlice';
import { addUserPreferencesLanguageEvent, addUserPreferencesThemeEvent } from '../preferenceEvents';
import { useMemberForEvents } from './useMemberForEvents';

/** Language and theme as they are, and the ways to change them. */
export function useDisplaySettings() {
  const dispatch = useAppDispatch();
  const displaySettingsIndex = useAppSelector((state) => state.profileSlice.displaySettingsIndex);
  const { changeLanguage, isLoadingLanguageBundles, languageCode } = useLanguageBundle();
  const { handleLanguageChange } = useStorefront();
  const { accountNumberPretty, spanishTier } = useMemberForEvents();
  const [chosenLanguage, setChosenLanguage] = useState(languageCode);

  const handleChangeLanguageOption = (code: string): void => {
    // Pressing the language already chosen changes nothing and records nothing.
    if (code === chosenLanguage) return;
    try {
      changeLanguage(code);
      handleLanguageChange(code, 'us');
      // Reached only when both calls above returned without throwing, so after a failure the same
      // language can be pressed again.
      setChosenLanguage(code);
      addUserPreferencesLanguageEvent(accountNumberPretty, spanishTier, code, 'false');
    } catch (error) {
      addUserPreferencesLanguageEvent(accountNumberPretty, spanishTier, code, error);
    }
  };

  const handleSelectedTheme = (choice: DisplaySettingsIndex): void => {
    if (choice === displaySettingsIndex) return;
    try {
      dispatch(setDisplaySettingsIndex(choice));
      addUserPreferencesThemeEvent(accountNumberPretty, spanishTier, choice, 'false');
    } catch (error) {
      addUserPreferencesThemeEvent(accountNumberPretty, spanishTier, choice, error);
    }
  };

  return {
    displaySettingsIndex,
    languageCode,
    isLoading: isLoadingLanguageBundles,
    handleChangeLanguageOption,
    handleSelectedTheme,
  };
}
