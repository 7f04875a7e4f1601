/*
 * Draws a picture with React Native's image, passing every prop on unchanged.
 */
import { Image } from 'react-native';
import type { PictureProps } from './CachedImage';

export const Picture = (props: PictureProps) => <Image {...props} />;
