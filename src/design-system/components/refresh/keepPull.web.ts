import type { View } from 'react-native';

/**
 * Keeps a pull at the top of a list for the list: the browser would scroll what lies around it, or load the page
 * again. Returns the function that ends it.
 */
export function keepPull(list: View | null, isAtTop: () => boolean): () => void {
  const element = list as unknown as HTMLElement;
  let startY = 0;

  const begin = ({ touches: [finger] }: TouchEvent) => {
    startY = finger?.clientY ?? 0;
  };
  const move = (event: TouchEvent) => {
    const [finger, secondFinger] = event.touches;
    const isPull = finger !== undefined && !secondFinger && finger.clientY > startY;
    if (isPull && event.cancelable && isAtTop()) event.preventDefault();
  };

  element.addEventListener('touchstart', begin, { passive: true });
  // React's own handlers are passive: they cannot keep anything from the browser.
  element.addEventListener('touchmove', move, { passive: false });
  return () => {
    element.removeEventListener('touchstart', begin);
    element.removeEventListener('touchmove', move);
  };
}
