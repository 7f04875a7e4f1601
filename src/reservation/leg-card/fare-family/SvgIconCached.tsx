import type { StyleProp, ViewStyle } from 'react-native';
import { CMSDrawing } from '@/core/cms/drawings/CMSDrawing';
import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { useSvgIconCachedController } from './useSvgIconCachedController';

interface SvgIconCachedProps {
  /** Path of an SVG picture, as the CMS gives it. */
  image: string;
  width: number;
  height: number;
  /** Takes the place of every fill. */
  color?: string;
  opacity?: number;
  customStyles?: StyleProp<ViewStyle>;
}

/** A picture of the CMS; nothing while it is missing. */
export const SvgIconCached = (props: SvgIconCachedProps) => (
  <FailsAlone key={props.image} name="CMSPicture">
    <Drawing {...props} />
  </FailsAlone>
);

function Drawing({ color, customStyles, height, image, opacity, width }: SvgIconCachedProps) {
  const { xml } = useSvgIconCachedController({ color, image });
  return <CMSDrawing xml={xml} width={width} height={height} opacity={opacity} style={customStyles} />;
}
