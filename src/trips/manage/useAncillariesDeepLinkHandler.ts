import { useEffect, useEffectEvent } from 'react';
import type { DeepLinkData } from '@/core/navigation/DeepLinksProvider';
import { useDeepLinkState } from '@/core/navigation/DeepLinksProvider';
import type { ManageFlow } from './useTripFlows';
import { useTripFlows } from './useTripFlows';

type ExtrasLink = 'isSeatDeepLink' | 'isBaggageDeepLink' | 'isSpecialDeepLink';

/** The first kind that a link names is the one that opens. */
const LINKS: [ExtrasLink, ManageFlow][] = [
  ['isSeatDeepLink', 'MANAGE_SEATS'],
  ['isBaggageDeepLink', 'MANAGE_BAGGAGE'],
  ['isSpecialDeepLink', 'SPECIAL_REQUEST'],
];

interface TripOnScreen {
  reservationCode: string;
  lastName: string;
  isLoading: boolean;
  isLoadingSeats: boolean;
  isLoadingRollbackBaggage: boolean;
}

let handled: { current: boolean } | undefined;

/** Whether somebody is serving the current link: two trip screens may be open, and the link's own state comes later. */
export function getAncillariesHandledRef(): { current: boolean } {
  handled ??= { current: false };
  return handled;
}

export function resetAncillariesHandled(): void {
  if (handled) handled.current = false;
}

const clean = (text: string): string => text.trim().toUpperCase();

/** Links write last names without accents or shortened, so their beginning has to do. */
const isSameTrip = (trip: TripOnScreen, link: DeepLinkData): boolean => {
  const names = [trip.reservationCode, trip.lastName, link.pnr, link.lastName].map(clean);
  const [code, name = '', linkedCode, linkedName = ''] = names;
  return (
    names.every((text) => text !== '') && code === linkedCode && name.slice(0, 3) === linkedName.slice(0, 3)
  );
};

/** Opens the seats, the baggage or the special requests of the trip on screen when a link has asked for them. */
export function useAncillariesDeepLinkHandler(trip: TripOnScreen): void {
  const { isLoading, isLoadingRollbackBaggage, isLoadingSeats, lastName, reservationCode } = trip;
  const { deepLinkData, setDeepLinkData } = useDeepLinkState();
  const openFlow = useTripFlows();
  const { deepLinkHandled, isBaggageDeepLink, isSeatDeepLink, isSpecialDeepLink, pnr } = deepLinkData;

  const serve = useEffectEvent(() => {
    // The link's own state says so by now: the next link starts anew.
    if (deepLinkHandled) resetAncillariesHandled();
    const isWaiting = isLoading || isLoadingSeats || isLoadingRollbackBaggage;
    if (isWaiting || deepLinkHandled || !isSameTrip(trip, deepLinkData)) return;
    const ref = getAncillariesHandledRef();
    const link = LINKS.find(([kind]) => deepLinkData[kind]);
    if (ref.current || !link) return;

    ref.current = true;
    const [kind, flow] = link;
    openFlow(flow);
    setDeepLinkData((previous) => ({ ...previous, deepLinkHandled: true, [kind]: false }));
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever the decision rests on
  useEffect(
    () => serve(),
    [
      deepLinkHandled,
      isBaggageDeepLink,
      isLoading,
      isLoadingRollbackBaggage,
      isLoadingSeats,
      isSeatDeepLink,
      isSpecialDeepLink,
      lastName,
      pnr,
      reservationCode,
    ],
  );
}
