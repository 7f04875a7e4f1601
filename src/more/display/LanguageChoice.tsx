import type { LanguageCode } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { Choice } from '../Choice';

/** Each language is offered in its own words, for those who cannot read the present one. */
const LANGUAGES = [
  { value: 'en' as const, title: asIs('English') },
  { value: 'es' as const, title: asIs('Español') },
];

interface LanguageChoiceProps {
  chosen: string;
  onChoose: (languageCode: LanguageCode) => void;
}

export const LanguageChoice = ({ chosen, onChoose }: LanguageChoiceProps) => (
  <Choice title="ZQR_DISPLAY_LANGUAGE" options={LANGUAGES} chosen={chosen} onChoose={onChoose} />
);
