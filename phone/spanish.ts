import { english } from '../src/core/copy/english';
import { englishAtStart } from '../src/core/copy/englishAtStart';
import { spanish } from '../src/core/copy/spanish';
import { spanishAtStart } from '../src/core/copy/spanishAtStart';
import type { Name, Phone } from './phone';

/** Links are marked in a text, and spaces at which no line may break. */
const shown = (text: string): string => text.replace(/<\/?\w+>/g, '').replaceAll('\u00a0', ' ');

const spoken: Record<string, string> = { ...spanish, ...spanishAtStart };
const pairs = Object.entries({ ...english, ...englishAtStart })
  .filter(([, text]) => /\p{L}/u.test(text.replace(/\{\{.+?\}\}/g, '')))
  .map(([id, text]) => ({ text: shown(text), translation: shown(spoken[id] ?? text) }));

const escaped = (text: string): string => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
/** A text as a pattern that takes any values. */
const patternOf = (text: string): string => `^${escaped(text).replace(/\\\{\\\{.+?\\\}\\\}/g, '.+')}$`;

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

/** The names that a road gives in English, as a Spanish screen has them. Codes and names of people stay. */
export function inSpanish(name: Name): Name {
  const fits = ({ text }: { text: string }): boolean =>
    name instanceof RegExp
      ? name.test(text.replace(/\{\{.+?\}\}/g, '1'))
      : new RegExp(patternOf(text)).test(name);
  const exact = pairs.filter(({ text }) => text === name);
  const meant = exact.length > 0 ? exact : pairs.filter(fits);
  const found = new Set(meant.map(({ translation }) => patternOf(translation)));
  const own = name instanceof RegExp ? name.source.replace('Mexico', 'M[eé]xico') : `^${escaped(name)}$`;
  return new RegExp([own, withSpanishDates(own), ...found].join('|'));
}

/** The phone of a traveller who reads Spanish, for a road that is written in English. */
export const speakSpanish = (phone: Phone): Phone => ({
  ...phone,
  press: (name, which) => phone.press(inSpanish(name), which),
  pressTwice: (name) => phone.pressTwice(inSpanish(name)),
  type: (label, text) => phone.type(inSpanish(label), text),
  choose: (menu, entry) => phone.choose(inSpanish(menu), inSpanish(entry)),
  see: (name) => phone.see(inSpanish(name)),
  has: (name) => phone.has(inSpanish(name)),
  scrollTo: (name) => phone.scrollTo(inSpanish(name)),
});
