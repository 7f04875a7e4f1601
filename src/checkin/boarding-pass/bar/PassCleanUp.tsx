import { useIsRestoring } from '@tanstack/react-query';
import { useEffect } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { PillManager } from '@/notifications/widget/PillManager';
import { FIVE_MINUTES } from '@/reservation/data/reservationCache';
import { listenToTrips } from '@/reservation/data/tripListeners';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { CheckinStep } from '../../models/CheckinStep';
import { CONFIRM_PASSENGERS } from '../../store/checkinKeys';
import { dropCheckins } from '../../store/heldCheckins';
import { followPasses, heldPasses } from './useAllBoardingPasses';

/** From then on nobody can check in again, so that a pass stays: where it does not hold, its own reload takes it back. */
const LAST_MINUTES = 60;

/** The flights of a held check-in that the airline has undone elsewhere, as at a counter or on another phone. */
function undoneFlights(flight: FlightDetail, result: CheckinStep, nameNumber: string): string[] {
  // Right after a check-in the reservation may not know of it yet.
  const isSettled = Date.parse(flight.lastUpdated ?? '') - Date.parse(result.lastUpdated) > FIVE_MINUTES;
  // An infant checks in with its adult.
  const holder = flight.getPaxByInf(nameNumber)?.nameNumber ?? nameNumber;
  const coupons = flight.getPaxByNameNumber(holder)?.ticketInfo.coupons ?? [];
  return result.getSegmentsWithCKIByNameNumber(nameNumber).filter(
    (code) =>
      isSettled &&
      (flight.getSegmentBySegmentCode(code)?.minutesToDeparture(Date.now()) ?? 0) > LAST_MINUTES &&
      // Only what is plainly open again: a gate that has the passenger uses other marks, and nobody may lose a pass there.
      coupons.some(({ couponStatus, segmentCode }) => segmentCode === code && couponStatus === 'OK'),
  );
}

function dropVoidPasses(): void {
  for (const { flight, legCode, pnr, result, segment } of heldPasses(Date.now())) {
    // An itinerary that the airline could not put together says nothing about which flights are gone.
    const isUnknown =
      flight && (flight.hasErrorItinerary || flight.legCollection.every((leg) => leg.segments.length === 0));
    if (isUnknown) continue;
    if (flight && segment) {
      for (const { passengerNameNumber: each } of result.passengers)
        dropCheckins(pnr, undoneFlights(flight, result, each), each);
      continue;
    }
    queryClient.removeQueries({ queryKey: [CONFIRM_PASSENGERS, pnr, legCode] });
    PillManager.validatePill({ pnr });
  }
}

/** Takes passes off the device whose trip, flight or check-in is gone. Until all is read back from the device, nothing is. */
export default function PassCleanUp() {
  const isRestoring = useIsRestoring();
  useEffect(() => {
    if (isRestoring) return;
    dropVoidPasses();
    return followPasses(dropVoidPasses);
  }, [isRestoring]);
  useEffect(
    () =>
      listenToTrips({
        name: 'pill',
        onRemoved: ({ reservationCode }) => PillManager.validatePill({ pnr: reservationCode }),
      }),
    [],
  );
  return null;
}
