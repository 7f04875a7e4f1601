import { useEffect, useRef } from 'react';

/** In milliseconds; the phones' component says at once that it moves, unless the phone is busy. */
const UNHEARD = 150;

/**
 * The phones' component forgets a call to open that comes before it knows its size. If its size changes just then, it
 * takes the call for one to close: it goes again, or never comes. So it is called until it moves.
 */
export function useSureOpening(expand: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stopOpening = (): void => {
    clearTimeout(timer.current);
    timer.current = undefined;
  };
  const open = (): void => {
    stopOpening();
    timer.current = setTimeout(open, UNHEARD);
    expand();
  };
  useEffect(() => () => clearTimeout(timer.current), []);
  return { open, stopOpening, isOpening: () => timer.current !== undefined };
}
