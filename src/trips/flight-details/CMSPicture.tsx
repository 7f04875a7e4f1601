import { Image } from 'react-native';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { SvgIconCached } from '../leg-card/fare-family/SvgIconCached';
import { useImageCached } from './seat-map-info/useImageCached';

interface CMSPictureProps {
  /** As the CMS gives it. */
  path: string;
  width: number;
  height: number;
}

/** A picture of the CMS, drawn or photographed; nothing while it is missing. */
export const CMSPicture = ({ path, ...size }: CMSPictureProps) =>
  /\.svg$/i.test(path) ? <SvgIconCached image={path} {...size} /> : <Photo path={path} {...size} />;

function Photo({ path, ...size }: CMSPictureProps) {
  const { dataImg } = useImageCached(getLinkToCMSImage(path));
  if (!dataImg) return null;
  return <Image source={{ uri: `data:image/png;base64,${dataImg}` }} style={size} resizeMode="contain" />;
}
