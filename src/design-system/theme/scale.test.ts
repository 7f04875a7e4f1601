/*
 * Resizes the device after the modules are loaded, to show that lengths follow it while the
 * exported `screenWidth` stays as it was.
 */
import { Dimensions } from 'react-native';
import { scaleTrackerAnimationBase, scaleTrackerAnimationMultiplier } from './animationScale';
import { scaleHeight, scaleWidth, screenWidth } from './scale';

const atLoad = screenWidth;

test.each([
  [375, scaleWidth, 100, 100],
  [750, scaleWidth, 8, 16],
  [390, scaleHeight, 100, 104],
  [393, scaleWidth, 8, 8.384],
])('on a screen of %d points %p turns %d into %d', (width, scale, length, result) => {
  const size = { width, height: 844, scale: 3, fontScale: 1 };
  // The window gets a width of its own: measured by its 320, the last case would give 6.83 and not
  // 8.384.
  Dimensions.set({ window: { ...size, width: 320 }, screen: size });
  expect(scale(length)).toBeCloseTo(result);
  expect(screenWidth).toBe(atLoad);
});

test('the animation scales undo each other', () => {
  expect(scaleTrackerAnimationBase(scaleTrackerAnimationMultiplier(42))).toBeCloseTo(42);
});
