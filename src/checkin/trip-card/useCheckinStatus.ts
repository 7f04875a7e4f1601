import { useMinute } from '@/core/dates/useMinute';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { nextDepartureOf } from '@/reservation/model/legFacts';
import type { LegState } from '@/reservation/model/tripState';
import { legStateOf } from '@/reservation/model/tripState';
import { flightsWithGap, readySegments } from '../models/checkinProgress';
import { useGetEligibilityViewModel } from '../store/useGetEligibilityViewModel';
import { usePassengerCKIStatus } from '../store/usePassengerCKIStatus';

/** The leg of a card. Cards stand side by side, so each names its own trip. */
export interface LegOfTrip {
  lastName: string;
  legCode: string;
  reservationCode: string;
}

/** Whether the leg can be flown: its trip is paid and not refunded, and nobody was refused at the gate. */
export const isToBeFlown = (trip: FlightDetail, { leg }: LegState): boolean =>
  !trip.isOnHold() && !trip.isRefunded && trip.getLegDenied() !== leg;

/**
 * Check-in is offered while the trip's next step says so; for another flight of the leg, also beside the way to a gate.
 * On standby each flight has its own, until all that are open are done.
 */
export function isCheckinOffered(now: number, trip: FlightDetail, state: LegState): boolean {
  const { legCode } = state.leg;
  if (!isToBeFlown(trip, state) || !trip.isCKIAvailableByLeg(now, legCode)) return false;
  if (trip.isCKIBySegment()) return readySegments(now, trip, legCode).segmentsCodeReadyForCKIN.length > 0;
  const hasPass = state.step === null || state.step.kind === 'board';
  return state.step?.kind === 'checkin' || (hasPass && flightsWithGap(now, trip, legCode).length > 0);
}

/** False where the leg is sure to have no button and no countdown; it asks no cache. */
export const mayOfferCheckin = (now: number, trip: FlightDetail, state: LegState): boolean =>
  isToBeFlown(trip, state) &&
  (state.step?.kind !== 'cancelled' || trip.isBPAvailableByLeg(now, state.leg.legCode));

/** How the check-in of a leg stands. The reservation alone decides, so it holds without a connection too. */
export function useCheckinStatus({ lastName, legCode, reservationCode }: LegOfTrip) {
  const now = useMinute();
  const { currentFlight, refetchAddTrip } = useFlightDetail({ lastName, pnr: reservationCode });
  const passengers = usePassengerCKIStatus({ lastName, legCode, pnr: reservationCode });
  const names = { currentLastName: lastName, currentLegCode: legCode, currentPnrCode: reservationCode };
  const { elegibilityRefetch, elegibilityUIModel, isErrorElegibility } = useGetEligibilityViewModel(names);
  const leg = currentFlight.getLegByCode(legCode);
  const state = leg && legStateOf(now, currentFlight, leg);
  const isFlown = state !== undefined && isToBeFlown(currentFlight, state);

  return {
    ...passengers,
    now,
    names,
    currentFlight,
    refetchAddTrip,
    elegibilityRefetch,
    elegibilityUIModel,
    isErrorElegibility,
    isToBeFlown: isFlown,
    legStatus: state?.status,
    departure: state?.facts ? nextDepartureOf(state.facts) : undefined,
    isCheckinAvailable: state !== undefined && isCheckinOffered(now, currentFlight, state),
    isBPAvailable: isFlown && currentFlight.isBPAvailableByLeg(now, legCode),
    isCancelledIrops: leg?.getCancelledSegment() !== undefined,
    paxesIdsWithCheckinByLeg: passengers.getPaxesIdsWithCheckinByLeg(legCode),
    areAllPaxesIneligibleBPForSameReason:
      elegibilityUIModel.areAllPassengersIneligibleBPForSameReasonByLeg(legCode),
  };
}

export type CheckinStatus = ReturnType<typeof useCheckinStatus>;
