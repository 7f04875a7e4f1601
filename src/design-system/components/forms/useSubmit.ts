import { useRef } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';

/**
 * What a form's button and the Enter key of its last field call: checks the fields, then does the work. Until that is
 * over further presses do nothing; a flag of the next drawing would come too late for them.
 */
export function useSubmit<Values extends FieldValues>(
  { handleSubmit }: Pick<UseFormReturn<Values>, 'handleSubmit'>,
  work: (values: Values) => Promise<void>,
): () => void {
  const isAtWork = useRef(false);
  return () => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    handleSubmit(work)().finally(() => {
      isAtWork.current = false;
    });
  };
}
