import { useRef } from 'react';

/**
 * The phones' component doesn't say that a sheet has closed if it was still on its way in, and whoever opened it would
 * take it for open ever after. `tell` hands on each opening and closing once, however often it is told.
 */
export function useToldOfClosing(onChange: (index: number) => void, isOpening = false) {
  const isExpected = useRef(isOpening);
  const isOpen = useRef(false);
  return {
    expectClosing: (): void => {
      isExpected.current = true;
    },
    tell: (index: number): void => {
      const opens = index >= 0;
      if (opens ? isOpen.current : !isExpected.current) return;
      isExpected.current = opens;
      isOpen.current = opens;
      onChange(index);
    },
  };
}
