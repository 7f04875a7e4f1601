import { LIFETIMES } from '@/core/cache/lifetimes';
import { retryDelay } from '@/core/requests/conventions';
import { fetchGetReservation } from '@/reservation/data/adding/useMutationFlightDetail';
import { noteTrip } from '@/reservation/data/noteCharge';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { QualtricsFlow } from '@/telemetry/surveys/flows';
import { offerTripSurvey } from '@/telemetry/surveys/tripSurvey';
import type { Booked } from '../pay/bookingPurchase';
import { bookingStatusOf } from './bookingStatus';

const TRIES = 3;

/** A new reservation may take a moment to be found. */
async function addNewTrip(booked: Booked, failures = 0): Promise<FlightDetail> {
  try {
    return await fetchGetReservation({
      lastName: booked.lastName,
      reservationCode: booked.answer.reservationCode,
    });
  } catch (error) {
    if (failures + 1 >= TRIES) throw error;
    await new Promise((resolve) => setTimeout(resolve, retryDelay(failures)));
    return addNewTrip(booked, failures + 1);
  }
}

/**
 * Puts what was just booked among the trips, once. The payment starts it as soon as it is answered, so that the trip is
 * there whatever becomes of the screen; the confirmation follows it.
 */
export const newTripQuery = (booked: Booked, saveFlight: (trip: FlightDetail) => unknown) => ({
  queryKey: ['newTrip', booked.answer.reservationCode],
  meta: { of: 'trip' as const },
  queryFn: async (): Promise<FlightDetail> => {
    const added = await addNewTrip(booked);
    // Nor may its own screens ask for what was paid just now.
    if (booked.paymentRequired && added.isOnHold())
      noteTrip('held', added.reservationCode, { isTaken: bookingStatusOf(booked).kind === 'bought' });
    saveFlight(added);
    offerTripSurvey(QualtricsFlow.BKN_CONFIRMATION, {
      currentFlight: added,
      legCode: added.getFirstLeg()?.legCode ?? '',
    });
    return added;
  },
  staleTime: LIFETIMES.untilTheAppCloses,
});
