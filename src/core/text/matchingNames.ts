/** Names are compared in small letters and without their first blank, as MARIA JOSE and MARIAJOSE are one. */
const clearName = (name?: string | null): string => (name ?? '').toLocaleLowerCase().replace(' ', '');

/** Two names match loosely: they are equal, or one is contained in the other. */
export function isMachingName(name?: string | null, otherName?: string | null): boolean {
  const [one, other] = [clearName(name), clearName(otherName)];
  return one.includes(other) || other.includes(one);
}

/** Two names are equal, or one begins with the other. */
export function isMatchingNameAtStart(name?: string | null, otherName?: string | null): boolean {
  const [one, other] = [clearName(name), clearName(otherName)];
  return one.startsWith(other) || other.startsWith(one);
}
