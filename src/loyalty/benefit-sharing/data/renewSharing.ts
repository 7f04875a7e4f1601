import { queryClient } from '@/core/cache/queryClient';
import type { EligibilityAnswer } from '@/extras/benefits/eligibilityFF';
import { eligibilityFFTransformer, fetchEligibilityFF } from '@/extras/benefits/eligibilityFF';
import { eligibilityKey } from '@/extras/benefits/useEligibilityFF';
import { expectWhole, readReservation, storeReservation } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { fetchFLightDetail } from '@/reservation/services/fetchFLightDetail';

interface SharingNow {
  trip: FlightDetail;
  sharing: EligibilityAnswer;
}

/** Asks anew for a reservation and for who shares benefits on it, and keeps both; or neither, where one fails. */
export async function renewSharing({
  lastName,
  reservationCode,
}: Pick<FlightDetail, 'lastName' | 'reservationCode'>): Promise<SharingNow> {
  const names = { lastName, pnr: reservationCode };
  const record = expectWhole(await fetchFLightDetail(names), readReservation(names));
  const trip = new FlightDetail(record);
  const bodyRQ = eligibilityFFTransformer.toApiModel(trip);
  const sharing = await fetchEligibilityFF({ bodyRQ, lastName, reservationCode });
  // The trip may have been removed meanwhile.
  if (readReservation(names)) {
    queryClient.setQueryData(eligibilityKey(reservationCode), sharing);
    storeReservation(record);
  }
  return { trip, sharing };
}
