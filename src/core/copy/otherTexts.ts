import type { CopyId } from './dictionary';
import type { OtherLanguage } from './languages';
import { spanish } from './spanish';

/** English stands in for what a language still lacks. */
type Texts = Partial<Record<CopyId, string>>;

const TEXTS: Record<OtherLanguage, Texts> = { es: spanish };

/** A phone has every language from the start. */
export const textsAtStart: Partial<typeof TEXTS> = TEXTS;

export const fetchTexts = async (language: OtherLanguage): Promise<Texts> => TEXTS[language];
