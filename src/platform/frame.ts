import { Dimensions, useWindowDimensions } from 'react-native';

export interface Frame {
  width: number;
  height: number;
  fontScale: number;
}

/** Size of the area that the app is drawn in, read now. */
export const readFrame = (): Frame => Dimensions.get('window');

/** Size of the whole display, which the app may share with others. */
export const readScreen = (): Frame => Dimensions.get('screen');

/** The same as `readFrame`, followed through rotation and changes of the font size. */
export const useFrame = (): Frame => useWindowDimensions();
