/*
 * Keeps one screen name in React state and shares it, with its setter, through a context; a new
 * name redraws the components that read it through the hook.
 */
import type { PropsWithChildren } from 'react';
import { createContext, useContext, useState } from 'react';

interface CurrentScreen {
  /** Name of the screen on show; empty until the first one is known. */
  currentScreen: string;
  setCurrentScreen: (name: string) => void;
}

/**
 * Null means no provider above, which the hook turns into an error; an empty name still passes.
 */
const CurrentScreenContext = createContext<CurrentScreen | null>(null);

export function CurrentScreenProvider({ children }: PropsWithChildren) {
  const [currentScreen, setCurrentScreen] = useState('');
  return <CurrentScreenContext value={{ currentScreen, setCurrentScreen }}>{children}</CurrentScreenContext>;
}

export function useCurrentScreen(): CurrentScreen {
  const context = useContext(CurrentScreenContext);
  if (!context) throw new Error('useCurrentScreen has to be inside a CurrentScreenProvider');
  return context;
}
