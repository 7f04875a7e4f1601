/*
 * Gives a screen the language and theme in force, with a handler to change each. Both handlers
 * take the same path: a choice that already stands is dropped, any other is applied and then
 * reported as an event. The event's last argument is the text 'false' when nothing threw, and the
 * caught error otherwise.
 */
import { useState } from 'react';
import { useLanguageBundle } from '@/core/cms/bundles/useLanguageBundle';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { DisplaySettingsIndex } from '@/member/store/profileSlice';
import { setDisplaySettingsIndex } from '@/member/store/profileSlice';
import { addUserPreferencesLanguageEvent, addUserPreferencesThemeEvent } from '../preferenceEvents';
import { useMemberForEvents } from '../useMemberForEvents';

/** The tier is recorded once the loyalty screens bring it. */
const NO_TIER = '';

/** Language and theme as they are, and the ways to change them. */
export function useDisplaySettings() {
  const dispatch = useAppDispatch();
  const displaySettingsIndex = useAppSelector((state) => state.profileSlice.displaySettingsIndex);
  const { changeLanguage, isLoadingLanguageBundles, languageCode } = useLanguageBundle();
  const { handleLanguageChange } = useStorefront();
  const { accountNumberPretty } = useMemberForEvents();
  // Starts from the language of the first render and moves only once both calls in the handler
  // have returned. A code whose change threw is therefore not taken as chosen, and can be picked
  // again.
  const [chosenLanguage, setChosenLanguage] = useState(languageCode);

  const handleChangeLanguageOption = (code: string): void => {
    if (code === chosenLanguage) return;
    try {
      changeLanguage(code);
      handleLanguageChange(code, 'us');
      setChosenLanguage(code);
      addUserPreferencesLanguageEvent(accountNumberPretty, NO_TIER, code, 'false');
    } catch (error) {
      addUserPreferencesLanguageEvent(accountNumberPretty, NO_TIER, code, error);
    }
  };

  const handleSelectedTheme = (choice: DisplaySettingsIndex): void => {
    // The theme needs no local copy, since the store's own value tells whether the choice is new.
    if (choice === displaySettingsIndex) return;
    try {
      dispatch(setDisplaySettingsIndex(choice));
      addUserPreferencesThemeEvent(accountNumberPretty, NO_TIER, choice, 'false');
    } catch (error) {
      addUserPreferencesThemeEvent(accountNumberPretty, NO_TIER, choice, error);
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
