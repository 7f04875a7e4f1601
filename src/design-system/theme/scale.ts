import { readFrame, readScreen } from '@/platform/frame';

/** Width that the screens were drawn for, in points. */
export const BASE_WIDTH = 375;

// The window's and the whole screen's size when the app was loaded; the functions below follow rotation.
// Kept, though nothing uses it yet.
export const { width: windowWidth, height: windowHeight } = readFrame();
// Kept, though nothing uses it yet.
export const { width: screenWidth, height: screenHeight } = readScreen();

/** A length of the drawing on this device. Heights grow with the width too, so that a box keeps its proportions. */
export const scaleWidth = (length: number): number => (readScreen().width / BASE_WIDTH) * length;

export const scaleHeight = scaleWidth;
