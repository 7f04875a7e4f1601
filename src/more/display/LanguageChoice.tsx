/*
 * Offers the languages and, below them, an alert with a retry button while the texts of the chosen
 * language are missing. The choice itself is left to the parent through onChoose; useMissingTexts
 * compares the chosen language with the one the app speaks and repeats the fetch.
 */
import type { LanguageCode } from '@/core/copy/languages';
import { LANGUAGE_CODES, LANGUAGES } from '@/core/copy/languages';
import { asIs } from '@/core/copy/translate';
import { Alert } from '@/design-system/components/alerts/Alert';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Column } from '@/design-system/components/flow/cards';
import { Choice } from '../Choice';
import { useMissingTexts } from './useMissingTexts';

/** Each language is offered in its own words, for those who cannot read the present one. */
const OPTIONS = LANGUAGE_CODES.map((value) => ({ value, title: asIs(LANGUAGES[value].name) }));

interface LanguageChoiceProps {
  /**
   * A plain string as the parent has it; useMissingTexts turns it into a language code before it
   * is used to index LANGUAGES.
   */
  chosen: string;
  onChoose: (languageCode: LanguageCode) => void;
}

export function LanguageChoice(props: LanguageChoiceProps) {
  // isMissing stays true while a retry runs, so the alert and its loading button remain until the
  // fetch settles.
  const { chosen, isMissing, isTrying, spoken, tryAgain } = useMissingTexts(props.chosen);
  return (
    <>
      <Choice title="ZQR_DISPLAY_LANGUAGE" options={OPTIONS} {...props} />
      {isMissing && (
        <News role="alert">
          <Column $gap={16}>
            <Alert
              alertType="alert"
              copyID="ZQR_DISPLAY_LANGUAGE_MISSING"
              copyIDOptions={{ chosen: LANGUAGES[chosen].name, spoken: LANGUAGES[spoken].name }}
              textType="body3"
            />
            <AppButton
              appearance="outline"
              copyID="GENERAL_ERROR_BUTTON_TRY"
              isLoading={isTrying}
              onPress={tryAgain}
            />
          </Column>
        </News>
      )}
    </>
  );
}
