import { useRef } from 'react';

/**
 * The phones' component doesn't say that a sheet has closed if it was still on its way in, and whoever opened it would
 * take it for open ever after. `tell` hands on each place of the sheet, and may be told of its closing more than once.
 */
export function useToldOfClosing(onChange: (index: number) => void, isOpening = false) {
  const isExpected = useRef(isOpening);
  return {
    expectClosing: (): void => {
      isExpected.current = true;
    },
    tell: (index: number): void => {
      if (index < 0 && !isExpected.current) return;
      isExpected.current = index >= 0;
      onChange(index);
    },
  };
}
