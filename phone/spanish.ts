import { english } from '../src/core/copy/english';
import { englishAtStart } from '../src/core/copy/englishAtStart';
import { spanish } from '../src/core/copy/spanish';
import { spanishAtStart } from '../src/core/copy/spanishAtStart';
import { COUNTRY_DATA } from '../src/core/places/countryData';
import type { Name, Phone } from './phone';

/** What a text leaves open. */
const VALUE = /\{\{.+?\}\}/g;

/** Links are marked in a text, and spaces at which no line may break. */
const shown = (text: string): string => text.replace(/<\/?\w+>/g, '').replaceAll('\u00a0', ' ');

interface Pair {
  text: string;
  translation: string;
}

/** What roads look for of the words that come from the CMS. */
const OF_THE_CMS: Pair[] = [
  { text: 'Fly sooner with a Zenqora card', translation: 'Vuela antes con una tarjeta Zenqora' },
];

const spoken: Record<string, string> = { ...spanish, ...spanishAtStart };
const countries: Pair[] = [...COUNTRY_DATA.matchAll(/^\S+ \S+ \S+ (.+)\|(.+)$/gm)].map(
  ([, text = '', translation = '']) => ({ text, translation }),
);
const pairs: Pair[] = Object.entries({ ...english, ...englishAtStart })
  .filter(([, text]) => /\p{L}/u.test(text.replace(VALUE, '')))
  .map(([id, text]) => ({ text: shown(text), translation: shown(spoken[id] ?? text) }))
  .concat(countries, OF_THE_CMS);

const escaped = (text: string): string => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
/** A text as a pattern that takes any values, or just those that are given. */
const patternOf = (text: string, values: Record<string, string> = {}): string =>
  escaped(text).replace(/\\\{\\\{(.+?)\\\}\\\}/g, (_, name) => values[name] ?? '(.+)');

const monthsIn = (locale: string): string[] =>
  Array.from({ length: 12 }, (_, month) =>
    new Date(2027, month).toLocaleDateString(locale, { month: 'long' }),
  );
const spanishMonths = monthsIn('es-MX');

/** "May 4, 1991" is "4 de mayo de 1991" there, and "May 1991" is "mayo 1991". */
const withSpanishDates = (text: string): string =>
  monthsIn('en-US').reduce((dated, month, index) => {
    const name = (spanishMonths[index] ?? '').replace(/^./, (letter) => `[${letter}${letter.toUpperCase()}]`);
    return dated
      .replace(
        new RegExp(`${month} (\\d+),( \\d{4})?`),
        (_, day, year) => `${day} de ${name}${year ? ` de${year}` : ''}`,
      )
      .replace(new RegExp(`${month}(?= \\d{4})`), name);
  }, text);

/** Of a name such as "Choose 21C" what no language changes. */
function valuesIn(name: string, text: string): Record<string, string> {
  const [, ...values] = new RegExp(`^${patternOf(text)}$`).exec(name) ?? [];
  const names = (text.match(VALUE) ?? []).map((value) => value.slice(2, -2));
  const codes = names.map((each, index) => [each, values[index] ?? ''] as const);
  return Object.fromEntries(
    codes
      .filter(([, value]) => /\d/.test(value) && !/[a-z]/.test(value))
      .map(([each, value]) => [each, escaped(value)]),
  );
}

/** How many letters of a text are its own. */
const lettersIn = ({ text }: Pair): number => text.replace(VALUE, '').length;

/**
 * The names that a road gives in English, as a Spanish screen has them: the English ones don't count there. Codes and
 * names of people have no translation and stay.
 */
export function inSpanish(name: Name): Name {
  if (name instanceof RegExp) {
    const end = name.source.endsWith('$') ? '$' : '';
    const found = pairs.filter(({ text }) => name.test(text.replace(VALUE, '1')));
    const patterns = new Set(found.map(({ translation }) => `^${patternOf(translation)}${end}`));
    return new RegExp([...patterns].join('|') || withSpanishDates(name.source));
  }
  const exact = pairs.filter(({ text }) => text === name);
  const fitting =
    exact.length > 0 ? exact : pairs.filter(({ text }) => new RegExp(`^${patternOf(text)}$`).test(name));
  // "Card ending in 1234" is no "{{date}} in {{place}}".
  const most = Math.max(...fitting.map(lettersIn));
  const patterns = fitting
    .filter((pair) => lettersIn(pair) === most)
    .map(({ text, translation }) => `^${patternOf(translation, valuesIn(name, text))}$`);
  return new RegExp([...new Set(patterns)].join('|') || withSpanishDates(`^${escaped(name)}$`));
}

/** What a Spanish traveller types to find a country. */
const typedInSpanish = (typed: string): string =>
  countries.find(({ text }) => text === typed)?.translation ?? typed;

/** The phone of a traveller who reads Spanish, for a road that is written in English. */
export const speakSpanish = (phone: Phone): Phone => ({
  ...phone,
  press: (name, which) => phone.press(inSpanish(name), which),
  pressTwice: (name) => phone.pressTwice(inSpanish(name)),
  pressAtLast: (name) => phone.pressAtLast(inSpanish(name)),
  type: (label, text) => phone.type(inSpanish(label), typedInSpanish(text)),
  choose: (menu, entry) => phone.choose(inSpanish(menu), inSpanish(entry)),
  see: (name) => phone.see(inSpanish(name)),
  has: (name) => phone.has(inSpanish(name)),
  scrollTo: (name) => phone.scrollTo(inSpanish(name)),
});
