/** Tells a link within a text while a finger is on it. */
export const linkPress = (setIsPressed: (isPressed: boolean) => void): object => ({
  onPressIn: () => setIsPressed(true),
  onPressOut: () => setIsPressed(false),
});
