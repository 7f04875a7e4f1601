import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { openFlights } from '@/reservation/model/offers';
import type { UpgradeOffer } from './upgradeOffer';
import { fetchUpgradeOffer, isUpgradable, upgradeOfferTransformer } from './upgradeOffer';

const keyOf = (reservationCode: string) => ['upgradeOffer', reservationCode] as const;

/** Forgets the known offer after a purchase: it would sell the same flights again. */
export const forgetUpgradeOffer = (reservationCode: string): void =>
  void queryClient.resetQueries({ queryKey: keyOf(reservationCode) });

interface Trip {
  lastName?: string;
  reservationCode?: string;
  startFetching?: boolean;
}

/** The upgrades on offer for a trip: the named one, or the one in progress. Flights that no longer qualify are left out. */
export function useUpgradeOffer({ lastName, reservationCode, startFetching = true }: Trip = {}) {
  const { currentFlight: trip } = useFlightDetail({ lastName, pnr: reservationCode });
  const now = useMinute();
  const storefront = useStorefront();
  const { isEnableUpgradeWithCkn, remainingTimeToOfferUpg } = storefront;
  const subject = { flight: trip, isEnableUpgradeWithCkn, remainingTimeToOfferUpg };
  const bodyRQ = upgradeOfferTransformer.toApiModel(subject);

  // The upgrade takes the seat, so there has to be another one to choose.
  const open = openFlights(now, trip, 'upgrade', storefront);
  const isSold = !trip.isEmployee && open.length > 0 && bodyRQ !== undefined;

  const { data, isError, isFetching, isLoading, refetch } = useQuery({
    queryKey: keyOf(trip.reservationCode),
    meta: { of: 'trip' },
    queryFn: (): Promise<UpgradeOffer> | UpgradeOffer =>
      bodyRQ
        ? fetchUpgradeOffer({
            bodyRQ,
            lastName: trip.lastName,
            reservationCode: trip.reservationCode,
            transactionId: trip.transactionId,
          })
        : { upgrades: [] },
    enabled: startFetching && isSold,
    staleTime: LIFETIMES.fiveMinutes,
  });

  const isStillOffered = ({ segmentCode }: { segmentCode: string }): boolean => {
    const segment = open.find((each) => each.segmentCode === segmentCode);
    return isSold && segment !== undefined && isUpgradable(segment, subject);
  };
  const stillOffered = ({ upgrades }: UpgradeOffer): UpgradeOffer => ({
    upgrades: upgrades
      .map((upgrade) => ({
        ...upgrade,
        currencyPerSegment: upgrade.currencyPerSegment.filter(isStillOffered),
      }))
      .filter(({ currencyPerSegment }) => currencyPerSegment.length > 0),
  });
  return {
    upgradeOfferData: data && stillOffered(data),
    isLoading,
    isFetching,
    isError: isError && isSold,
    refetch,
    /** Asks anew, and rejects when there is no answer. */
    fetchOffer: async (): Promise<UpgradeOffer> =>
      stillOffered((await refetch({ throwOnError: true })).data ?? { upgrades: [] }),
  };
}
