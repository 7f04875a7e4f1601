import { Image } from 'react-native';
import { CMSDrawing } from '@/core/cms/drawings/CMSDrawing';
import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { useImageCached } from './seat-map-info/useImageCached';

interface CMSPictureProps {
  uri: string;
  width: number;
  height: number;
}

const textOf = (base64: string): string =>
  new TextDecoder().decode(Uint8Array.from(atob(base64), (byte) => byte.charCodeAt(0)));

/** A picture of the CMS, drawn or photographed; nothing while it is missing. */
export const CMSPicture = (props: CMSPictureProps) => (
  <FailsAlone key={props.uri} name="CMSPicture">
    <Picture {...props} />
  </FailsAlone>
);

function Picture({ uri, ...size }: CMSPictureProps) {
  const { dataImg } = useImageCached(uri);
  if (!dataImg) return null;
  // Phones cannot show a drawing as an image.
  if (/\.svg$/i.test(uri)) return <CMSDrawing xml={textOf(dataImg)} {...size} />;
  return <Image source={{ uri: `data:image/png;base64,${dataImg}` }} style={size} resizeMode="contain" />;
}
