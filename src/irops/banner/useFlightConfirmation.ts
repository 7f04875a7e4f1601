/*
 * Carries out the acceptance of a moved flight: it confirms with the airline, corrects the cached
 * exchange data, reloads the trip and reports to the statistics. Its result is true once the
 * airline has confirmed, even if the reloaded trip doesn't show it, and false after a failure or
 * while another confirmation runs.
 */
import { useRef, useState } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { FLIGHT_STATUS, isEarlyOrDelayed } from '@/core/reservation/flightStatus';
import { useToast } from '@/design-system/components/toasts/useToast';
import { reloadTrip } from '@/payments/checkout/reloadTrip';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { soon } from '@/reservation/services/reservationUpdate';
import { confirmFlightButton } from '@/telemetry/trips/disruptionEvents';
import type { PnrData } from '../exchange/fetchPnrData';
import { pnrDataKey } from '../exchange/session';
import type { Disruption } from '../rules/disruption';
import { confirmFlight } from './flightConfirmation';

/** An exchange that was opened before still names the accepted flights as affected. */
function forgetAffected(trip: FlightDetail, { segmentCode }: Disruption): void {
  // The codes of the whole leg are taken, not only the disrupted one. Without a leg the list is
  // empty and nothing is removed.
  const accepted = trip.getLegBySegmentCode(segmentCode)?.getAllSegmentCodesArray() ?? [];
  // With no cached data the updater returns undefined, and the query client then creates no entry.
  queryClient.setQueryData<PnrData>(
    pnrDataKey(trip.reservationCode),
    (data) =>
      data && {
        ...data,
        travelPartsAdditionalDetails: data.travelPartsAdditionalDetails.filter(
          (part) => !accepted.some((code) => code === part.segmentCode),
        ),
      },
  );
}

/** Accepts a flight that was moved. Once the airline has it, nothing that comes after makes a failure of it. */
export function useFlightConfirmation(screen: string) {
  const { addToast } = useToast();
  // The ref stops a second call at once; the state beside it only drives the loading look.
  const isAtWork = useRef(false);
  const [isConfirming, setIsConfirming] = useState(false);

  const confirm = async (trip: FlightDetail, disruption: Disruption): Promise<boolean> => {
    if (isAtWork.current) return false;
    isAtWork.current = true;
    setIsConfirming(true);
    // Turns a rejection into false, so callers need no catch for a refused confirmation.
    const isConfirmed = await confirmFlight(trip, disruption).then(
      () => true,
      () => false,
    );
    if (!isConfirmed) {
      isAtWork.current = false;
      setIsConfirming(false);
      addToast({ text2: 'IROPS_BEST_MATCH_MODAL_ERROR_SERVICE', type: 'error', iconType: 'alert' });
      return false;
    }
    forgetAffected(trip, disruption);
    const reloaded = await soon(reloadTrip(trip));
    // Without a fresh trip, or with one whose leg is still marked as changed, the traveller learns
    // that the confirmation went through but isn't visible yet.
    if (!reloaded || reloaded.getLegBySegmentCode(disruption.segmentCode)?.isWK())
      addToast({ text2: 'IROPS_CONFIRMED_NOT_RELOADED' });
    const kind = disruption.typeDisclaimerEffect;
    void confirmFlightButton({
      isAffectationOnlyWithSC: Boolean(trip.getAffectationOnlySC().legDelayed),
      isCanceled: kind === FLIGHT_STATUS.CANCELLED,
      isDelayed: isEarlyOrDelayed(kind),
      lastName: trip.lastName,
      reservationCode: trip.reservationCode,
      screen,
      transactionId: trip.transactionId,
    });
    // Released only after the reload, so the button stays busy until the trip had its chance to
    // catch up.
    isAtWork.current = false;
    setIsConfirming(false);
    return true;
  };

  return { confirm, isConfirming };
}
