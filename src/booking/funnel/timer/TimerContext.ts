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

/** The clock of the booking session; null outside the booking stack, where none runs. */
export const useTimer = (): Timer | null => useContext(TimerContext);

const holders = new Set<() => void>();

/** Asks a form for what was typed when the session ends over it, as the form is lost then. */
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
