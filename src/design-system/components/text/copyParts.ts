import type { Copy, CopyOptions, translate } from '@/core/copy/translate';
import { fillIn, findCopy } from '@/core/copy/translate';
import type { CopyPart } from './copyTags';
import { mapText, readTags } from './copyTags';

/** A copy with its tags read and its values filled in; a text that is no copy id stays as it is. */
export function copyParts(translateNow: typeof translate, copyID: Copy, options?: CopyOptions): CopyPart[] {
  const copy = findCopy(copyID, options);
  if (copy === undefined) return [translateNow(copyID, options)];
  // The values go in after the tags were read: a name with "<" in it is shown as typed.
  return mapText(readTags(copy), (text) => fillIn(text, options ?? {}));
}
