/*
 * Fetches the partner's offers for the app's language and decides whether the first may appear,
 * whether its price does and what a press leads to. The storefront supplies both the switch for
 * the banner and the address to open; the query waits until the switch is on and a language is
 * known. The banner gets the list together with these decisions.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useExternalUrl } from '@/reservation/offers/useExternalUrl';
import { logReravoZozEvent } from '@/telemetry/screens/tripHubEvent';
import type { HertzOffer } from './fetchHertzInfo';
import { fetchHertzInfo } from './fetchHertzInfo';

/** The offers in the app's language, fetched once for each. */
export function useHertzInfo() {
  const { showBannerRedirectHertz } = useStorefront();
  const languageCode = useLanguageCode();
  // The empty list stands in while the query is disabled, loading or failed, so callers can take
  // the first offer without a check.
  const { data: hertzInfo = [], isLoading } = useQuery({
    queryKey: ['hertzInfo', languageCode],
    queryFn: () => fetchHertzInfo({ languageCode }),
    enabled: languageCode !== '' && showBannerRedirectHertz,
    staleTime: LIFETIMES.untilTheAppCloses,
    gcTime: LIFETIMES.untilTheAppCloses,
  });
  return { hertzInfo, isLoading, showBannerRedirectHertz };
}

/** An offer that lacks anything would look broken, and one without a price says nothing. */
const isWhole = ({ description, image, priceDom, title }: HertzOffer): boolean =>
  [title, description, image].every((text) => (text ?? '').trim() !== '') && Number(priceDom) > 0;

export function useHertzOfferBannerController() {
  const { hertzInfo, isLoading, showBannerRedirectHertz } = useHertzInfo();
  const { hertzRedirect } = useStorefront();
  const { currentFlight } = useFlightDetail();
  const { showAlertRedirect } = useExternalUrl({
    url: hertzRedirect,
    copyIdTitle: 'TH_REDIRECT_NOTIFICATION_TITLE',
    copyIdMessage: 'TH_REDIRECT_NOTIFICATION_DESCRIPTION',
    // The event is logged from onAccept and not from the press, which only calls
    // showAlertRedirect.
    onAccept: () => {
      const { lastName, reservationCode, transactionId } = currentFlight;
      logReravoZozEvent({ name: 'goToHertz', lastName, reservationCode, transactionId });
    },
  });
  // Only the first offer is judged. If it lacks a text, or its price is 0 or missing (NaN > 0 is
  // false), no banner shows, even when a later offer is whole.
  const [offer] = hertzInfo;
  return {
    hertzInfo,
    isLoading,
    /** Only for an offer that can be shown and followed. */
    showBanner: Boolean(offer && showBannerRedirectHertz && hertzRedirect && isWhole(offer)),
    onPress: showAlertRedirect,
    /** The price holds for rentals at home. */
    showPrice: currentFlight.hasDomesticLeg(),
  };
}
