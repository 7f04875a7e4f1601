import type { ComponentType, PropsWithChildren } from 'react';
import { createElement } from 'react';
import { StorefrontProvider } from '@/core/cms/storefront/useStorefront';
import { CurrentScreenProvider } from '@/core/navigation/CurrentScreenProvider';
import { DeepLinksProvider } from '@/core/navigation/DeepLinksProvider';
import { ModalProvider } from '@/core/navigation/ModalProvider';
import { ToastsNotificationsProvider } from '@/design-system/components/toasts/ToastsNotificationsProvider';
import { MarketingCloudProvider } from '@/member/consent/MarketingCloudProvider';
import { MemberProfileProvider } from '@/member/profile/MemberProfileProvider';
import { AllFlightsProvider } from '@/reservation/data/AllFlightsProvider';
import { SearchPNRProvider } from '@/reservation/data/recovery/SearchPNRProvider';

/**
 * What the screens stand in, below the store, the query cache and the theme; from the outside in. A feature adds its
 * line, after those that its provider reads. Whatever one imports is in the first load.
 */
const PROVIDERS: ComponentType<PropsWithChildren>[] = [
  StorefrontProvider,
  ToastsNotificationsProvider,
  ModalProvider,
  CurrentScreenProvider,
  DeepLinksProvider,
  MarketingCloudProvider,
  MemberProfileProvider,
  AllFlightsProvider,
  SearchPNRProvider,
];

export function Providers({ children }: PropsWithChildren) {
  return PROVIDERS.reduceRight((inside, Provider) => createElement(Provider, null, inside), children);
}
