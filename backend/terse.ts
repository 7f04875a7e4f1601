/** What services leave out of their records. */
const isBlank = (value: unknown): boolean =>
  value === undefined ||
  value === null ||
  value === false ||
  value === '' ||
  (typeof value === 'object' && Object.keys(value).length === 0);

/** An answer without the fields that say nothing: for a service whose every field may be absent. */
export function terse(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(terse);
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value).map(([name, field]) => [name, terse(field)] as const);
  return Object.fromEntries(fields.filter(([, field]) => !isBlank(field)));
}
