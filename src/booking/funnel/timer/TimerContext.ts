import { createContext, useContext } from 'react';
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
