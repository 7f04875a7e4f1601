interface Language {
  /** In its own words, for those who cannot read the present one. */
  name: string;
  /** As the marketing cloud and the forms of customer service spell it. */
  locale: `${string}_${string}`;
  /** What the CMS calls the storefront, and the website the folder, of those who speak it. */
  market: string;
  /** In which offers are priced that do not say it themselves. */
  currency: string;
  /** It writes weekdays and months with a small first letter. */
  hasSmallDates: boolean;
}

/** The languages of the app. What else differs between them stands in a `ByLanguage`, which must not lack one. */
export const LANGUAGES = {
  en: { name: 'English', locale: 'en_US', market: 'en-us', currency: 'USD', hasSmallDates: false },
  es: { name: 'Español', locale: 'es_MX', market: 'es-mx', currency: 'MXN', hasSmallDates: true },
} as const satisfies Record<string, Language>;

export type LanguageCode = keyof typeof LANGUAGES;
export type ByLanguage<Value> = Readonly<Record<LanguageCode, Value>>;

/** The language that the app starts with, whose texts stand in for whatever another one lacks. */
export const BUILT_IN = 'en' satisfies LanguageCode;

/** A language besides English, which libraries have to be taught. */
export type OtherLanguage = Exclude<LanguageCode, typeof BUILT_IN>;

export const LANGUAGE_CODES = Object.keys(LANGUAGES) as LanguageCode[];

export const isLanguageCode = (code: unknown): code is LanguageCode =>
  LANGUAGE_CODES.some((known) => known === code);

/** The code itself, or that of the built-in language for one that the app does not know. */
export const toLanguageCode = (code: string): LanguageCode => (isLanguageCode(code) ? code : BUILT_IN);

/** What a table holds for a language. */
export const inLanguage = <Table extends ByLanguage<unknown>>(
  languageCode: string,
  table: Table,
): Table[LanguageCode] => table[toLanguageCode(languageCode)];
