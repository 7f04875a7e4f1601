import type { Shape } from '@/core/validation/recordSchema';
import { isRecord, schema } from '@/core/validation/recordSchema';

/** Any of the fields may be missing, but not all of them: an error must not pass for an empty answer. */
export const aRecordWithSome = <Fields extends Shape>(fields: Fields) =>
  schema
    .object()
    .transform((value) =>
      isRecord(value) && Object.keys(fields).some((name) => name in value) ? value : undefined,
    )
    .required()
    .shape(fields);
