/*
 * Shows two groups of radio rows, one for the language and one for the theme. The hook supplies
 * the present values and the handlers; a press passes the option's value to its handler, and the
 * check mark moves once the hook returns the new value. No choice is held in this component, so
 * what is marked is what the hook reports.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { Copy, LanguageCode } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { GapView } from '@/design-system/components/layout/GapView';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { DisplaySettingsIndex } from '@/profile/store/profileSlice';
import { MenuCard, MenuRow } from '../MenuCard';
import { useDisplaySettings } from './useDisplaySettings';

/** Each language is offered in its own words, for those who cannot read the present one. */
const LANGUAGES: { value: LanguageCode; title: Copy }[] = [
  { value: 'en', title: asIs('English') },
  { value: 'es', title: asIs('Español') },
];

/**
 * The values are the setting's own numbers, not positions in the list, and the rows appear in the
 * order written here. A setting of 3 marks the second row, so rows can be moved freely, but a
 * value cannot be changed without changing what is chosen.
 */
const THEMES: { value: DisplaySettingsIndex; title: Copy }[] = [
  { value: 2, title: 'ZQR_DISPLAY_THEME_DARK' },
  { value: 3, title: 'ZQR_DISPLAY_THEME_LIGHT' },
  { value: 1, title: 'ZQR_DISPLAY_THEME_DEFAULT' },
];

/**
 * Created once outside the component, as it depends on no state or props.
 */
const title = <TextBase copyID="ZQR_MENU_MORE_DISPLAY" textType="body2" numberOfLines={1} />;

/** Language and theme of the app. */
export function DisplaySettings() {
  const { displaySettingsIndex, handleChangeLanguageOption, handleSelectedTheme, languageCode } =
    useDisplaySettings();
  return (
    <>
      <CustomHeader customHeaderTitle={{ component: title }} />
      <SafeAreaLayout testID="pro_elm_safearealayout_displaysettings_testid">
        <GapView verticalSpacing={2}>
          <Choice
            title="ZQR_DISPLAY_LANGUAGE"
            options={LANGUAGES}
            chosen={languageCode}
            onChoose={handleChangeLanguageOption}
          />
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

/**
 * Value ties the options to the handler: a list of languages cannot be paired with a handler for
 * themes.
 */
interface ChoiceProps<Value> {
  title: CopyId;
  options: { value: Value; title: Copy }[];
  /**
   * Wider than Value, so the present setting need not be one of the options; if it matches none,
   * no row is marked.
   */
  chosen: string | number;
  onChoose: (value: Value) => void;
}

/**
 * Draws one heading with its group of options. The option's value is also the row's key, so it
 * must occur only once in a group.
 */
function Choice<Value extends string | number>({ title, options, chosen, onChoose }: ChoiceProps<Value>) {
  return (
    <>
      <TextBase copyID={title} textType="title4" role="heading" />
      <MenuCard role="radiogroup">
        {options.map((option) => {
          // Compared strictly, without conversion: the text '2' would not mark the option with the
          // number 2.
          const isChosen = option.value === chosen;
          return (
            <MenuRow
              key={option.value}
              title={option.title}
              isChosen={isChosen}
              right={isChosen && <CustomIcon name="SystemControlsCheck24" />}
              onPress={() => onChoose(option.value)}
            />
          );
        })}
      </MenuCard>
    </>
  );
}
