import type { Shape } from './recordSchema';
import { isRecord, schema } from './recordSchema';

export const isText = (value: unknown): boolean => typeof value === 'string' && value !== '';

/**
 * For an answer of which nearly every field may be missing. Whatever does not even hold one of the few that tell what it
 * is must not pass for an empty one.
 */
export const aRecordWhere = <Fields extends Shape>(
  isRecognized: (value: Record<string, unknown>) => boolean,
  fields: Fields,
) =>
  schema
    .object()
    .transform((value) => (isRecord(value) && isRecognized(value) ? value : undefined))
    .shape(fields)
    .required();
