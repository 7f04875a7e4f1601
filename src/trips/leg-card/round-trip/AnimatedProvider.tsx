import type { PropsWithChildren } from 'react';
import { createContext, useContext, useState } from 'react';
import { MOTION_MS } from '@/design-system/theme/looks';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';

interface ManagerTab {
  /** The leg on show, by its place in the trip. */
  indexTab: number;
  setIndexTab: (index: number) => void;
}

const TabContext = createContext<ManagerTab | null>(null);

/** Lets a bar of leg tabs and everything that shows the chosen leg agree on it. */
export function AnimatedProvider({ children }: PropsWithChildren) {
  const [indexTab, setIndexTab] = useState(0);
  return <TabContext value={{ indexTab, setIndexTab }}>{children}</TabContext>;
}

export function useManagerTab(): ManagerTab {
  const tab = useContext(TabContext);
  if (!tab) throw new Error('useManagerTab must be used within an AnimatedProvider');
  return tab;
}

const arrival = (distance: number) =>
  ({
    animationDuration: MOTION_MS,
    animationTimingFunction: 'ease-out',
    animationName: {
      from: { opacity: 0, transform: [{ translateY: -distance }] },
      to: { opacity: 1, transform: [{ translateY: 0 }] },
    },
  }) as const;

const arriving = { transition: arrival(8), transitionTabs: arrival(16) };
const still = { transition: {}, transitionTabs: {} };

/** Styles of a trip's header for animated views: its title and its tabs come in from above. */
export const useAnimatedHeaderContext = () => (useReducedMotion() ? still : arriving);
