/*
 * Reads the stored splash timing once on mount and shares it through a context. Until the storage
 * answers, the children render with the defaults.
 */
import type { PropsWithChildren } from 'react';
import { createContext, useContext, useEffect, useState } from 'react';
import type { SplashTiming } from './splashStorage';
import { getSplashDataFromStorage, SPLASH_CYCLES_NUMBER, SPLASH_DURATION_TIME } from './splashStorage';

const DEFAULT_TIMING: SplashTiming = { cycles: SPLASH_CYCLES_NUMBER, duration: SPLASH_DURATION_TIME };

/**
 * The default also serves components outside the provider.
 */
const SplashScreenContext = createContext(DEFAULT_TIMING);

/** Cycles and duration of the splash, as they were when the app started. */
export const useSplashScreenContext = (): SplashTiming => useContext(SplashScreenContext);

export function SplashScreenProvider({ children }: PropsWithChildren) {
  const [timing, setTiming] = useState(DEFAULT_TIMING);

  useEffect(() => {
    // Only the timing is passed on, not the version. getSplashDataFromStorage catches storage
    // errors itself and falls back to the defaults.
    getSplashDataFromStorage().then(({ cycles, duration }) => setTiming({ cycles, duration }));
  }, []);

  return <SplashScreenContext.Provider value={timing}>{children}</SplashScreenContext.Provider>;
}
