import type { Schema } from './recordSchema';
import { schema } from './recordSchema';

type Default = string | number | boolean | unknown[];

function fieldOf(fallback: Default): Schema<unknown> {
  if (typeof fallback === 'string') return schema.string().UIFF().default(fallback);
  if (typeof fallback === 'number') return schema.number().UIFF().default(fallback);
  if (typeof fallback === 'boolean') return schema.boolean().UIFF().default(fallback);
  return schema.array().UIFF().default(fallback);
}

/** A flat record of a back end, for which the defaults are all the schema it needs; other fields are dropped. */
export function castRecord<Model extends Record<string, Default>>(defaults: Model, record: unknown): Model {
  const fields = Object.entries(defaults).map(([name, fallback]) => [name, fieldOf(fallback)]);
  return schema
    .object()
    .UIFF()
    .shape(Object.fromEntries(fields))
    .cast(record, { stripUnknown: true }) as Model;
}
