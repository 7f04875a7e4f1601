import type { PropsWithChildren } from 'react';
import { createContext, useContext, useState } from 'react';
import { useEntrance } from '@/design-system/components/motion/useEntrance';

interface ManagerTab {
  /** The leg on show, by its place in the trip. */
  indexTab: number;
  setIndexTab: (index: number) => void;
}

const TabContext = createContext<ManagerTab | null>(null);

/** Lets a bar of leg tabs and everything that shows the chosen leg agree on it. */
export function AnimatedProvider({ children, firstTab = 0 }: PropsWithChildren<{ firstTab?: number }>) {
  const [indexTab, setIndexTab] = useState(firstTab);
  return <TabContext value={{ indexTab, setIndexTab }}>{children}</TabContext>;
}

export function useManagerTab(): ManagerTab {
  const tab = useContext(TabContext);
  if (!tab) throw new Error('useManagerTab must be used within an AnimatedProvider');
  return tab;
}

/** Styles of a trip's header for animated views: its title and its tabs come in from above. */
export const useAnimatedHeaderContext = () => ({
  transition: useEntrance(8),
  transitionTabs: useEntrance(16),
});
