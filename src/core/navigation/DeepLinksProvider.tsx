import type { PropsWithChildren } from 'react';
import { createContext, useContext, useEffect, useRef, useState } from 'react';
import { Linking } from 'react-native';
import type { TripLink } from './deepLinks';
import { tellIfMalformed } from './malformedLinks';

interface DeepLinkState {
  /** The link that waits for its trip to be added, or for the trip's screen to load. */
  deepLinkData: TripLink | undefined;
  /** Has a link wait, in place of the one before. */
  setDeepLinkData: (link: TripLink) => void;
  resetDeepLinkData: () => void;
  /** Whoever is about to serve the waiting link takes it first. Only one is told yes: two screens of a trip may be open. */
  takeLink: (link: TripLink) => boolean;
  /** Whether the traveller came from the airline's website. */
  isComeFromWeb: boolean;
  setIsComeFromWeb: (isComeFromWeb: boolean) => void;
}

const DeepLinksContext = createContext<DeepLinkState | null>(null);

/** Keeps the one link that cannot be served yet. Each comes from the navigation, by way of the list of trips. */
export function DeepLinksProvider({ children }: PropsWithChildren) {
  const [deepLinkData, setDeepLinkData] = useState<TripLink>();
  const [isComeFromWeb, setIsComeFromWeb] = useState(false);
  const taken = useRef<TripLink>(undefined);

  useEffect(() => {
    Linking.getInitialURL().then(tellIfMalformed);
    const subscription = Linking.addEventListener('url', ({ url }) => tellIfMalformed(url));
    return () => subscription.remove();
  }, []);

  const takeLink = (link: TripLink): boolean => {
    if (taken.current === link) return false;
    taken.current = link;
    setDeepLinkData((waiting) => (waiting === link ? undefined : waiting));
    return true;
  };

  return (
    <DeepLinksContext
      value={{
        deepLinkData,
        setDeepLinkData,
        resetDeepLinkData: () => setDeepLinkData(undefined),
        takeLink,
        isComeFromWeb,
        setIsComeFromWeb,
      }}
    >
      {children}
    </DeepLinksContext>
  );
}

export function useDeepLinkState(): DeepLinkState {
  const state = useContext(DeepLinksContext);
  if (!state) throw new Error('useDeepLinkState must be used within a DeepLinksProvider');
  return state;
}
