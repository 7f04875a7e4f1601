import { useEffect, useEffectEvent, useRef } from 'react';
import { translate } from '@/core/copy/translate';
import { useDeepLinkState } from '@/core/navigation/DeepLinksProvider';
import { isServedBy } from '@/core/navigation/deepLinks';
import { navigateToBoardingPass } from '@/core/navigation/navigateCheckin';
import type { Navigation } from '@/core/navigation/navigation';
import { useCustomAlert } from '@/design-system/components/dialog/useCustomAlert';

interface TripCard {
  isLoading: boolean;
  showBoardingPassButton: boolean;
  navigationToCKI: Navigation;
  /** With it, only a link to this trip is served. */
  reservationCode?: string;
  /** Runs before the passes open. */
  onOpen?: () => void;
}

/** Whether a link waits for the boarding pass of this trip, or of any. */
export function useIsBPLinkPending(reservationCode?: string): boolean {
  const { deepLinkData: link } = useDeepLinkState();
  if (!link || !isServedBy('useBPDeepLinkHandler', link.action)) return false;
  return reservationCode === undefined || reservationCode.toUpperCase() === link.pnr;
}

/** Serves a link to a boarding pass, once, when the card has finished loading. */
export function useBPDeepLinkHandler(card: TripCard): void {
  const { isLoading } = card;
  const { deepLinkData, takeLink } = useDeepLinkState();
  const { showAlert } = useCustomAlert();
  const isPending = useIsBPLinkPending(card.reservationCode);
  const wasLoading = useRef(false);

  const serve = useEffectEvent(() => {
    if (!deepLinkData || !takeLink(deepLinkData)) return;
    if (card.showBoardingPassButton) {
      card.onOpen?.();
      navigateToBoardingPass(card.navigationToCKI);
    } else {
      showAlert(
        translate('CKI_DEEP_LINK_ALERT_TITLE'),
        translate('CKI_BOARDINGPPASS_COULDN_GENERATE_DEEPLINK_ALERT'),
      );
    }
  });

  useEffect(() => {
    if (isPending && wasLoading.current && !isLoading) serve();
    wasLoading.current = isPending && isLoading;
  }, [isLoading, isPending]);
}
