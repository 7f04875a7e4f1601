import type { CopyId } from '@/core/copy/dictionary';
import { translate } from '@/core/copy/translate';

/** Words for the native module, by the keys that it knows them by and in the language of this moment. */
export const labelsOf = (ids: Record<string, CopyId>): Record<string, string> =>
  Object.fromEntries(
    Object.entries<CopyId>({
      CKI_EMPTY_STATE_ADD_BOOKING: 'CKI_EMPTY_STATE_ADD_BOOKING',
      CKI_EMPTY_STATE_THE_WORLD_AWAITS: 'CKI_EMPTY_STATE_THE_WORLD_AWAITS',
      ...ids,
    }).map(([key, id]) => [key, translate(id)]),
  );
