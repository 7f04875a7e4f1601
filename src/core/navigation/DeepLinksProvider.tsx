import type { PropsWithChildren } from 'react';
import { createContext, useContext, useEffect, useEffectEvent, useState } from 'react';
import { Linking } from 'react-native';
import { showDialog } from '@/platform/dialog';
import { translate } from '../copy/translate';
import { readTripLink } from './deepLinks';

/** What the last link asked for, until a screen has served it. */
export interface DeepLinkData {
  pnr: string;
  lastName: string;
  isBPDeepLink: boolean;
  isSeatDeepLink: boolean;
  isBaggageDeepLink: boolean;
  isSpecialDeepLink: boolean;
  deepLinkHandled: boolean;
}

interface DeepLinkState {
  deepLinkData: DeepLinkData;
  setDeepLinkData: (update: (previous: DeepLinkData) => DeepLinkData) => void;
  resetDeepLinkData: () => void;
  /** For a link that does not come through the system, such as a notification's. */
  receiveLink: (address: string) => void;
  isComeFromWeb: boolean;
  setIsComeFromWeb: (isComeFromWeb: boolean) => void;
}

const NO_LINK: DeepLinkData = {
  pnr: '',
  lastName: '',
  isBPDeepLink: false,
  isSeatDeepLink: false,
  isBaggageDeepLink: false,
  isSpecialDeepLink: false,
  deepLinkHandled: false,
};

const DeepLinksContext = createContext<DeepLinkState | null>(null);

/** Remembers what a link asked for. Which screen it opens is the navigation's business. */
export function DeepLinksProvider({ children }: PropsWithChildren) {
  const [deepLinkData, setDeepLinkData] = useState(NO_LINK);
  const [isComeFromWeb, setIsComeFromWeb] = useState(false);

  const receiveLink = (address: string | null): void => {
    const link = readTripLink(address ?? '');
    if (link === 'malformed') {
      showDialog({
        title: translate('CKI_DEEP_LINK_ALERT_TITLE'),
        message: translate('CKI_DEEP_LINK_ALERT'),
      });
    } else if (link) {
      const { action, pnr, lastName } = link;
      setDeepLinkData({
        pnr,
        lastName,
        isBPDeepLink: action === 'BP',
        isSeatDeepLink: action === 'SEAT',
        isBaggageDeepLink: action === 'BAGGAGE',
        isSpecialDeepLink: action === 'SPECIAL',
        deepLinkHandled: false,
      });
    }
  };

  const receive = useEffectEvent(receiveLink);
  useEffect(() => {
    Linking.getInitialURL().then((url) => receive(url));
    const subscription = Linking.addEventListener('url', ({ url }) => receive(url));
    return () => subscription.remove();
  }, []);

  const resetDeepLinkData = (): void => setDeepLinkData(NO_LINK);
  return (
    <DeepLinksContext
      value={{
        deepLinkData,
        setDeepLinkData,
        resetDeepLinkData,
        receiveLink,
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
