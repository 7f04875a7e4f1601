import { storage } from './storage';

/** The two splash animations, as the JSON texts of their documents. */
export interface SplashAnimation {
  lottieDark: string;
  lottieLight: string;
}

const KEY = 'SPLASH_ANIMATION';

/** Keeps the animations that the next start plays. */
export const ZqSplashScreen = {
  saveAnimation: (animation: SplashAnimation): Promise<void> =>
    storage.setItem(KEY, JSON.stringify(animation)),
  readAnimation: async (): Promise<SplashAnimation | undefined> => {
    try {
      const stored = await storage.getItem(KEY);
      return stored ? (JSON.parse(stored) as SplashAnimation) : undefined;
    } catch {
      return undefined;
    }
  },
};
