import type { ViewStyle } from 'react-native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import type { TextType } from '@/design-system/theme/typography';
import { textStyles } from '@/design-system/theme/typography';
import { useFrame } from '@/platform/frame';
import { largestScaleOf } from '../text/largestScale';
import { leastWidthOf } from '../text/leastWidth';

// What has no room beside its neighbour stands below it, and no word and no amount breaks: the row wraps, its texts are
// `asWideAs` their least width, and what follows them never shrinks.

/** The size that letters of a type have on this device. */
export function useLetterSize() {
  const { fontScale } = useFrame();
  return (type: TextType, maxFontScaling?: number): number =>
    textStyles.medium[type].fontSize * Math.min(fontScale, largestScaleOf(maxFontScaling, type));
}

/** The width that a text needs on several lines. */
export function useLeastWidth(type: TextType, copy?: Copy, options?: CopyOptions): number {
  const translate = useTranslate();
  const size = useLetterSize()(type);
  return copy ? leastWidthOf(translate(copy, options)) * size : 0;
}

/** Takes what its line has left, but no less than a width. The only part of a wrapping row that can shrink never wraps. */
export const asWideAs = (least: number): ViewStyle => ({
  flexBasis: Math.ceil(least),
  flexGrow: 1,
  flexShrink: 0,
  maxWidth: '100%',
});
