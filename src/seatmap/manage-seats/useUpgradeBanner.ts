import { useFlightDetail } from '@/reservation/data/useFlightDetail';

/** What is read of an offer to upgrade. */
interface UpgradeOffer {
  upgrades?:
    | readonly ({ currencyPerSegment?: readonly { segmentCode: string }[] } | null | undefined)[]
    | null;
}

export const getSegmentsToUpgrade = (offer?: UpgradeOffer | null): string[] =>
  (offer?.upgrades ?? [])
    .flatMap((upgrade) => upgrade?.currencyPerSegment ?? [])
    .map(({ segmentCode }) => segmentCode);

/** The flights that an offer upgrades, and whether a seat would be given up for it. Of the trip in progress unless one is named. */
export function useUpgradeBanner(
  offer?: UpgradeOffer | null,
  trip?: { lastName: string; reservationCode: string },
) {
  const { currentFlight } = useFlightDetail({ lastName: trip?.lastName, pnr: trip?.reservationCode });
  const segmentsToUpgrade = getSegmentsToUpgrade(offer);
  return { segmentsToUpgrade, hasSeats: currentFlight.hasSeatsInThisSegments(segmentsToUpgrade) };
}
