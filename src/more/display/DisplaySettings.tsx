/*
 * Lays out the language and theme choices of one settings screen. Both are controlled from
 * outside: useDisplaySettings supplies the present values and the handlers, a press goes back
 * through those handlers, and the new value returns through the chosen prop. The component keeps
 * no state of its own.
 */
import type { Copy } from '@/core/copy/translate';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { TitleHeader } from '@/design-system/components/header/TitleHeader';
import { GapView } from '@/design-system/components/layout/GapView';
import type { DisplaySettingsIndex } from '@/member/store/profileSlice';
import { Choice } from '../Choice';
import { LanguageChoice } from './LanguageChoice';
import { useDisplaySettings } from './useDisplaySettings';

/**
 * Options follow the order of this array, not of the numbers: dark (2), light (3), then default
 * (1). THEME_MODES in preferenceEvents uses the same numbers, so both tables have to change
 * together.
 */
const THEMES: { value: DisplaySettingsIndex; title: Copy }[] = [
  { value: 2, title: 'ZQR_DISPLAY_THEME_DARK' },
  { value: 3, title: 'ZQR_DISPLAY_THEME_LIGHT' },
  { value: 1, title: 'ZQR_DISPLAY_THEME_DEFAULT' },
];

/** Language and theme of the app. */
export function DisplaySettings() {
  const { displaySettingsIndex, handleChangeLanguageOption, handleSelectedTheme, languageCode } =
    useDisplaySettings();
  return (
    <>
      <TitleHeader title="ZQR_MENU_MORE_DISPLAY" />
      <SafeAreaLayout testID="pro_elm_safearealayout_displaysettings_testid">
        <GapView verticalSpacing={2} testID="pro_elm_displaysettingscomponent_displaysettings_testid">
          <LanguageChoice chosen={languageCode} onChoose={handleChangeLanguageOption} />
          <Choice
            title="ZQR_DISPLAY_THEME"
            options={THEMES}
            chosen={displaySettingsIndex}
            onChoose={handleSelectedTheme}
          />
        </GapView>
      </SafeAreaLayout>
    </>
  );
}
