import { useEffect, useEffectEvent } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useDeepLinkState } from '@/core/navigation/DeepLinksProvider';
import type { ActionServedBy, TripLink } from '@/core/navigation/deepLinks';
import { isServedBy } from '@/core/navigation/deepLinks';
import { nameOnTicket } from '@/design-system/components/forms/cleanUps';
import { useToast } from '@/design-system/components/toasts/useToast';
import { CLOSED_WORDS } from '@/reservation/cards/closedWords';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { Errand } from '@/reservation/model/offers';
import { whyAllClosed } from '@/reservation/model/offers';
import type { ManageFlow } from './useTripFlows';
import { useTripFlows } from './useTripFlows';

const FLOWS: Record<ActionServedBy<'useAncillariesDeepLinkHandler'>, ManageFlow> = {
  SEAT: 'MANAGE_SEATS',
  BAGGAGE: 'MANAGE_BAGGAGE',
  SPECIAL: 'SPECIAL_REQUEST',
};

/** What a link promises; special requests are asked for at their own screen. */
const PROMISES: Partial<Record<keyof typeof FLOWS, Errand>> = { SEAT: 'seat', BAGGAGE: 'bag' };

interface TripOnScreen {
  reservationCode: string;
  lastName: string;
  isLoading: boolean;
  isLoadingSeats: boolean;
  isLoadingRollbackBaggage: boolean;
}

/** Links write last names without accents or shortened, so their beginning has to do. */
const isSameTrip = (trip: TripOnScreen, link: TripLink): boolean => {
  const names = [trip.reservationCode, trip.lastName, link.pnr, link.lastName].map(nameOnTicket);
  const [code, name = '', linkedCode, linkedName = ''] = names;
  return (
    names.every((text) => text !== '') && code === linkedCode && name.slice(0, 3) === linkedName.slice(0, 3)
  );
};

/**
 * Opens the seats, the baggage or the special requests of the trip on screen when a link has asked for them. Where it
 * can't be had, the link ends on the trip and says why.
 */
export function useAncillariesDeepLinkHandler(trip: TripOnScreen): void {
  const { deepLinkData: link, takeLink } = useDeepLinkState();
  const openFlow = useTripFlows();
  const { currentFlight } = useFlightDetail();
  const rules = useStorefront();
  const { addToast } = useToast();
  // At a first start the link can be here before the rules are.
  const hasRules = rules.isSuccess || !rules.isLoading;
  const isReady = hasRules && !trip.isLoading && !trip.isLoadingSeats && !trip.isLoadingRollbackBaggage;
  const canServe = isReady && link !== undefined && isSameTrip(trip, link);

  const serve = useEffectEvent((asked: TripLink) => {
    const { action } = asked;
    if (!isServedBy('useAncillariesDeepLinkHandler', action) || !takeLink(asked)) return;
    const errand = PROMISES[action];
    const closed = errand && whyAllClosed(Date.now(), currentFlight, errand, rules);
    if (closed) addToast({ iconType: 'info', text2: CLOSED_WORDS[closed] });
    else openFlow(FLOWS[action]);
  });
  useEffect(() => {
    if (canServe) serve(link);
  }, [canServe, link]);
}
