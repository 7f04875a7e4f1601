import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/**
 * Runs something later, unless the traveller has left the screen or opened another trip by then. Call it when the
 * press happens: what it returns belongs to that visit.
 */
export function useVisit(reservationCode: string): () => (work: () => void, delay?: number) => void {
  const isFocused = useIsFocused();
  const visit = useRef({ isOver: true });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another trip is another visit
  useEffect(() => {
    if (!isFocused) return;
    const present = { isOver: false };
    visit.current = present;
    return () => {
      present.isOver = true;
    };
  }, [isFocused, reservationCode]);

  return () => {
    const present = visit.current;
    return (work, delay = 0) => {
      const run = (): void => {
        if (!present.isOver) work();
      };
      if (delay > 0) setTimeout(run, delay);
      else run();
    };
  };
}
