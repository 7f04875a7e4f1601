import { useEffect, useEffectEvent } from 'react';
import { useDeepLinkState } from '@/core/navigation/DeepLinksProvider';
import type { ActionServedBy, TripLink } from '@/core/navigation/deepLinks';
import { isServedBy } from '@/core/navigation/deepLinks';
import type { ManageFlow } from './useTripFlows';
import { useTripFlows } from './useTripFlows';

const FLOWS: Record<ActionServedBy<'useAncillariesDeepLinkHandler'>, ManageFlow> = {
  SEAT: 'MANAGE_SEATS',
  BAGGAGE: 'MANAGE_BAGGAGE',
  SPECIAL: 'SPECIAL_REQUEST',
};

interface TripOnScreen {
  reservationCode: string;
  lastName: string;
  isLoading: boolean;
  isLoadingSeats: boolean;
  isLoadingRollbackBaggage: boolean;
}

const clean = (text: string): string => text.trim().toUpperCase();

/** Links write last names without accents or shortened, so their beginning has to do. */
const isSameTrip = (trip: TripOnScreen, link: TripLink): boolean => {
  const names = [trip.reservationCode, trip.lastName, link.pnr, link.lastName].map(clean);
  const [code, name = '', linkedCode, linkedName = ''] = names;
  return (
    names.every((text) => text !== '') && code === linkedCode && name.slice(0, 3) === linkedName.slice(0, 3)
  );
};

/** Opens the seats, the baggage or the special requests of the trip on screen when a link has asked for them. */
export function useAncillariesDeepLinkHandler(trip: TripOnScreen): void {
  const { deepLinkData: link, takeLink } = useDeepLinkState();
  const openFlow = useTripFlows();
  const isReady = !trip.isLoading && !trip.isLoadingSeats && !trip.isLoadingRollbackBaggage;
  const canServe = isReady && link !== undefined && isSameTrip(trip, link);

  const serve = useEffectEvent((asked: TripLink) => {
    const { action } = asked;
    if (isServedBy('useAncillariesDeepLinkHandler', action) && takeLink(asked)) openFlow(FLOWS[action]);
  });
  useEffect(() => {
    if (canServe) serve(link);
  }, [canServe, link]);
}
