import { useEffect, useState } from 'react';
import type { CopyId } from '@/core/copy/dictionary';

/** What stands under a loader: another text once the traveller has waited for longer than `customTime`, in ms. */
export function useTimeoutAfterFetching({
  customTime = 10_000,
  isFetching,
}: {
  customTime?: number;
  isFetching: boolean;
}): { timePassedMessage: CopyId } {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    if (!isFetching) return;
    setIsLong(false);
    const timer = setTimeout(() => setIsLong(true), customTime);
    return () => clearTimeout(timer);
  }, [customTime, isFetching]);
  return {
    timePassedMessage: isLong
      ? 'IROPS_TRANSITIONS_MORE_THIRTY_SECONDS'
      : 'IROPS_TRANSITIONS_LESS_THIRTY_SECONDS',
  };
}
