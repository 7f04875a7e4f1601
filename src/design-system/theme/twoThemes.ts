type Token = string | readonly [dark: string, light: string];

/** Splits a table of tokens into the two themes: a pair is the dark and the light colour, one colour holds in both. */
export function twoThemes<Name extends string>(tokens: Record<Name, Token>) {
  const pick = (index: 0 | 1) =>
    Object.fromEntries(
      Object.entries<Token>(tokens).map(([name, token]) => [
        name,
        typeof token === 'string' ? token : token[index],
      ]),
    ) as Record<Name, string>;
  return { dark: pick(0), light: pick(1) };
}
