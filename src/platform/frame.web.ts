import { Dimensions, useWindowDimensions } from 'react-native';

export interface Frame {
  width: number;
  height: number;
  fontScale: number;
}

/** On a wide screen the page is drawn as a phone: `public/index.html` gives the body this width. */
export const MAX_FRAME_WIDTH = 430;

const inFrame = ({ width, height, fontScale }: Frame): Frame => ({
  width: Math.min(width, MAX_FRAME_WIDTH),
  height,
  fontScale: fontScale || 1,
});

export const readFrame = (): Frame => inFrame(Dimensions.get('window'));

export const useFrame = (): Frame => inFrame(useWindowDimensions());
