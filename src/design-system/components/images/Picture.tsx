import { Image } from 'expo-image';
import type { PictureProps } from './CachedImage';

/** The phone's own image view cannot show a drawing. */
export const Picture = ({ resizeMode = 'cover', ...props }: PictureProps) => (
  <Image {...props} contentFit={resizeMode} cachePolicy="memory" />
);
