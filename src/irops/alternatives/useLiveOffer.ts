import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useMinute } from '@/core/dates/useMinute';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { flightDetailLegsSelector } from '@/reservation/data/flightDetailLegsSelector';
import { fetchLiveStatuses } from '@/reservation/data/status/fetchFlightStatusByReservation';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { offeredStatusKey } from '../exchange/session';

/**
 * An offered flight as it stands now: whoever takes one of these days has to know before that it is late, and from where
 * it leaves. It is for show; what is taken is the offer itself.
 */
export function useLiveOffer(offer?: LegEntry): { flight?: LegEntry; isSoon: boolean } {
  const now = useMinute();
  const { lastName, reservationCode, transactionId } = useFlightDetail().currentFlight;
  const offered = { bookedLegCollection: offer ? [offer.leg] : [], lastName, reservationCode, transactionId };
  const { data: flightStatus } = useQuery({
    queryKey: offeredStatusKey(reservationCode, offer?.leg.getAllSegmentCodesArray() ?? []),
    queryFn: async () => (await fetchLiveStatuses(new FlightDetail(offered))).statuses,
    enabled: offer !== undefined,
    staleTime: LIFETIMES.aMinute,
  });
  const [flight] = flightDetailLegsSelector(now, { ...offered, flightStatus }).legCollectionInfo;
  return { flight, isSoon: flight?.leg.segments.some((segment) => segment.flightStatus) ?? false };
}
