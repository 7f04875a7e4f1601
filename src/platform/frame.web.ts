import { Dimensions, useWindowDimensions } from 'react-native';
import type { Frame } from './frame';

/** On a wide screen the page is drawn as a phone: `public/index.html` gives the body this width. */
const MAX_FRAME_WIDTH = 430;

/** Browsers tell the reader's font size by the size of the page's own text, 16 pixels unless changed. */
const readFontScale = (): number =>
  Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16 || 1;

// Kept, because each reading lays out the page.
let fontScale = readFontScale();
Dimensions.addEventListener('change', () => {
  fontScale = readFontScale();
});

const inFrame = ({ width, height }: { width: number; height: number }): Frame => ({
  width: Math.min(width, MAX_FRAME_WIDTH),
  height,
  fontScale,
});

export const readFrame = (): Frame => inFrame(Dimensions.get('window'));

/** The frame is the display: a drawing made for the visitor's whole screen would not fit into it. */
export const readScreen = readFrame;

export const useFrame = (): Frame => inFrame(useWindowDimensions());
