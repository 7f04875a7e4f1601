export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const kindOf = (value: unknown): string => (Array.isArray(value) ? 'list' : typeof value);

/**
 * A record of a back end in the shape of its defaults: what is missing, null or of another kind holds its default,
 * and fields that the defaults do not name are dropped. A default of null or undefined takes any value.
 */
export function castRecord<Model extends object>(defaults: Model, record: unknown): Model {
  const source = isRecord(record) ? record : {};
  return Object.fromEntries(
    Object.entries(defaults).map(([field, fallback]) => {
      const value = source[field];
      if (value === undefined || value === null) return [field, fallback];
      if (fallback === undefined || fallback === null) return [field, value];
      if (kindOf(fallback) !== kindOf(value)) return [field, fallback];
      // An empty record is a table whose fields nobody knows beforehand.
      const isShape = isRecord(fallback) && Object.keys(fallback).length > 0;
      return [field, isShape ? castRecord(fallback, value) : value];
    }),
  ) as Model;
}
