import type { Shape } from '@/core/validation/recordSchema';
import { isRecord, schema } from '@/core/validation/recordSchema';

export const isText = (value: unknown): boolean => typeof value === 'string' && value !== '';

/**
 * Nearly every field of these answers may be missing. Whatever does not even hold the few that tell what it is must
 * not pass for an empty one.
 */
export const aRecordWhere = <Fields extends Shape>(
  isRecognized: (value: Record<string, unknown>) => boolean,
  fields: Fields,
) =>
  schema
    .object()
    .transform((value) => (isRecord(value) && isRecognized(value) ? value : undefined))
    .required()
    .shape(fields);
