import { Image } from 'expo-image';
import type { PictureProps } from './CachedImage';

/** A picture that may be a drawing, which the phone's own image view cannot show. */
export const Picture = ({ resizeMode = 'cover', ...props }: PictureProps) => (
  <Image {...props} contentFit={resizeMode} cachePolicy="memory" />
);
