import { currentLanguage } from '../copy/translate';

/**
 * In the order of the alphabet, by a name of each. Phones build a collator for every `localeCompare`; here one compares
 * the whole list.
 */
export function byAlphabet<Item>(
  items: readonly Item[],
  nameOf: (item: Item) => string,
  languageCode: string = currentLanguage(),
): Item[] {
  const { compare } = new Intl.Collator(languageCode);
  return [...items].sort((one, other) => compare(nameOf(one), nameOf(other)));
}
