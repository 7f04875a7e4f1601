import { readFrame } from '@/platform/frame';
import { BASE_WIDTH } from './scale';

/** Width of the app's window when it was loaded; the animations keep to it. */
export const windowWidth = readFrame().width;

/** A length of the drawing on this device. */
export const scaleTrackerAnimationMultiplier = (length: number): number =>
  (windowWidth * length) / BASE_WIDTH;

/** A length on this device in the drawing. */
export const scaleTrackerAnimationBase = (length: number): number => (length / windowWidth) * BASE_WIDTH;
