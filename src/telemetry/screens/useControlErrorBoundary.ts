import { useEffect } from 'react';

/** Makes the screen crash once it is shown, to see what its error boundary records. For test builds only. */
// Kept, though nothing uses it yet.
export const useControlErrorBoundary = (): void => {
  useEffect(() => {
    throw new Error('Error handeler, for read custom events');
  }, []);
};
