import type { PropsWithChildren } from 'react';
import { CurrentScreenProvider } from '@/core/navigation/CurrentScreenProvider';
import { DeepLinksProvider } from '@/core/navigation/DeepLinksProvider';
import { ModalProvider } from '@/core/navigation/ModalProvider';
import { ToastsNotificationsProvider } from '@/design-system/components/toasts/ToastsNotificationsProvider';
import { AllFlightsProvider } from '@/reservation/data/AllFlightsProvider';
import { SearchPNRProvider } from '@/reservation/data/recovery/SearchPNRProvider';

/**
 * What the screens stand in, below the store, the query cache and the theme. A feature adds its own provider; one
 * that reads another stands inside it.
 */
export function Providers({ children }: PropsWithChildren) {
  return (
    <ToastsNotificationsProvider>
      <ModalProvider>
        <CurrentScreenProvider>
          <DeepLinksProvider>
            <AllFlightsProvider>
              <SearchPNRProvider>{children}</SearchPNRProvider>
            </AllFlightsProvider>
          </DeepLinksProvider>
        </CurrentScreenProvider>
      </ModalProvider>
    </ToastsNotificationsProvider>
  );
}
