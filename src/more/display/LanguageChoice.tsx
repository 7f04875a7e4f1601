import type { LanguageCode } from '@/core/copy/languages';
import { LANGUAGE_CODES, LANGUAGES } from '@/core/copy/languages';
import { asIs } from '@/core/copy/translate';
import { Choice } from '../Choice';

/** Each language is offered in its own words, for those who cannot read the present one. */
const OPTIONS = LANGUAGE_CODES.map((value) => ({ value, title: asIs(LANGUAGES[value].name) }));

interface LanguageChoiceProps {
  chosen: string;
  onChoose: (languageCode: LanguageCode) => void;
}

export const LanguageChoice = ({ chosen, onChoose }: LanguageChoiceProps) => (
  <Choice title="ZQR_DISPLAY_LANGUAGE" options={OPTIONS} chosen={chosen} onChoose={onChoose} />
);
