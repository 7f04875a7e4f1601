import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { copyParts } from '@/design-system/components/text/copyParts';
import { plainText } from '@/design-system/components/text/copyTags';

/** Has a phone's screen reader say what appeared by itself; browsers say whatever has the role "alert". */
export function useAnnouncement(copies: (Copy | '' | undefined)[], options?: CopyOptions): void {
  const translateNow = useTranslate();
  const words = copies
    .flatMap((copy) => (copy ? [plainText(copyParts(translateNow, copy, options))] : []))
    .join('. ');

  useEffect(() => {
    if (words) AccessibilityInfo.announceForAccessibility(words);
  }, [words]);
}
