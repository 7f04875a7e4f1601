import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import type { CopyId } from '@/core/copy/dictionary';

interface TimerAction {
  text: CopyId;
  onPress: () => void;
}

export interface Timer {
  /** What the buttons of the prompt do. */
  timerActions: { primary: TimerAction; secondary: TimerAction };
}

export const TimerContext = createContext<Timer | null>(null);

/** Null outside the booking stack, where no clock runs. */
export const useTimer = (): Timer | null => useContext(TimerContext);

const holders = new Set<() => void>();

/** For a form that is lost when the session ends over it: then it is asked for what was typed. */
export function useHandOver(handOver: () => void): void {
  const hand = useEffectEvent(handOver);
  useEffect(() => {
    const holder = (): void => hand();
    holders.add(holder);
    return () => void holders.delete(holder);
  }, []);
}

export function askForWhatWasTyped(): void {
  for (const holder of holders) holder();
}
