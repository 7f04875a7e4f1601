import type { Copy, CopyOptions, translate } from '@/core/copy/translate';
import { translation } from '@/core/copy/translate';
import type { CopyPart } from './copyTags';
import { mapText, readTags } from './copyTags';

/** A copy with its tags read and its values filled in; a text that is no copy id stays as it is. */
export function copyParts(translateNow: typeof translate, copyID: Copy, options?: CopyOptions): CopyPart[] {
  // As a plain text: given the ids' own type, the compiler compares each of them with every other.
  if (!translation.exists(copyID as string)) return [translateNow(copyID, options)];
  // The values go in after the tags were read: a name with "<" in it is shown as typed.
  const copy = translateNow(copyID, { ...options, skipInterpolation: true });
  const { interpolator } = translation.services;
  return mapText(readTags(copy), (text) =>
    interpolator.interpolate(text, options ?? {}, translation.language, {}),
  );
}
