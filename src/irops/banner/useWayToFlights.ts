import { useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import {
  contactUsButton,
  reviewMyOptionsButton,
  showComponentIrops,
} from '@/telemetry/trips/disruptionEvents';
import type { PressedButton } from '@/telemetry/trips/pressButtonIropsMetrics';
import { startExchange } from '../exchange/session';
import type { Disruption } from '../rules/disruption';
import type { Elegibility } from '../rules/elegibility';
import { isIropsEnabled } from '../rules/isIropsEnabled';
import { useElegibilityIrops } from '../rules/useElegibilityIrops';
import { usePaxOffLoadModal } from '../shell/check-in/PaxOffLoadModal';
import { tripPage } from '../shell/tripPage';
import { useExternalNavigation } from '../shell/useExternalNavigation';

const COMPONENT = 'IropsDisclaimer';
const CHECKIN_SHEET = 'iropsDisclaimerModalCheckin';

interface Way {
  /** How the trip is disrupted. */
  disruption: Disruption;
  lastName: string;
  reservationCode: string;
  /** Where it begins, for the statistics. */
  screen: string;
  /** Asks by itself whether the traveller may take it. */
  automaticFetch: boolean;
  open: (name: typeof IropsScreens.BEST_MATCH | typeof IropsScreens.CONTACT) => void;
}

/**
 * The one way from a disrupted trip to the flights that can be taken in place of its own. Whoever may not change in the
 * app is led to people or to the web. Put it within a `PaxOffLoadModalProvider`.
 */
export function useWayToFlights({
  automaticFetch,
  disruption,
  lastName,
  open,
  reservationCode,
  screen,
}: Way) {
  const { isCommercial, segmentCode, typeDisclaimerEffect } = disruption;
  const storefront = useStorefront();
  const { addToast } = useToast();
  const { currentFlight } = useFlightDetail({ lastName, pnr: reservationCode });
  const elegibility = useElegibilityIrops({
    automaticFetch,
    currentPnrCode: reservationCode,
    involuntaryExchange: true,
    lastName,
  });
  const { showAlertRedirect } = useExternalNavigation(tripPage());
  const checkinRemoval = usePaxOffLoadModal();
  const [isAsking, setIsAsking] = useState(false);

  const hasCheckin = currentFlight.somePaxHasCKINBySegment(segmentCode);
  const reported = {
    component: COMPONENT,
    isCanceled: typeDisclaimerEffect === FLIGHT_STATUS.CANCELLED,
    isCommercialWindow: isCommercial,
    isDelayed: typeDisclaimerEffect === FLIGHT_STATUS.DELAYED,
    lastName,
    reservationCode,
    screen,
    transactionId: currentFlight.transactionId,
  };

  /** The last answer, or a new one where there was none; nobody is turned away by a call that failed. */
  const askElegibility = async (): Promise<Elegibility | undefined> => {
    if (elegibility.data) return elegibility.data;
    setIsAsking(true);
    const { data } = await elegibility.refetch();
    setIsAsking(false);
    if (!data) addToast({ text2: 'IROPS_ELIGIBILITY_FAILED', type: 'error', iconType: 'alert' });
    return data;
  };

  return {
    hasCheckin,
    reported,
    /** Why the trip can't be changed in the app; a code of the service. */
    reason: elegibility.data?.exchangesAllowed === false ? (elegibility.reason ?? 'UNKNOWN') : undefined,
    isBusy: isAsking || (elegibility.isLoading && !elegibility.data),
    /** A resumed exchange keeps the flights that it has found. */
    goToFlights: async (isResumed = false): Promise<void> => {
      const answer = await askElegibility();
      if (!answer) return;
      if (!answer.exchangesAllowed) {
        void contactUsButton(reported);
        open(IropsScreens.CONTACT);
        return;
      }
      const segment = currentFlight.getSegmentBySegmentCode(segmentCode);
      const isEnabled = isIropsEnabled(storefront, {
        kind: typeDisclaimerEffect,
        isCommercial,
        hasCheckin,
        segment,
      });
      if (!isEnabled || storefront.redirectIropsToWeb) return showAlertRedirect();

      const metrics: PressedButton = {
        isCanceled: reported.isCanceled,
        isDelayed: reported.isDelayed,
        isEarly: typeDisclaimerEffect === FLIGHT_STATUS.EARLY,
        isCommercialWindow: isCommercial,
        screen,
      };
      if (hasCheckin)
        void showComponentIrops({
          ...reported,
          ...metrics,
          component: CHECKIN_SHEET,
          customEventName: CHECKIN_SHEET,
          customEventType: CHECKIN_SHEET,
          flow: 'Irops',
          isOperativeWindow: isCommercial === false,
          transactionId: undefined,
        });
      const removal = { trip: currentFlight, involuntaryExchange: true, metrics };
      if (!(await checkinRemoval?.showPaxOffLoadModal(removal))) return;
      if (!isResumed) startExchange(currentFlight, 'involuntary', isCommercial);
      // Those who gave up a check-in first are counted without their window.
      void reviewMyOptionsButton(hasCheckin ? { ...reported, isCommercialWindow: undefined } : reported);
      open(IropsScreens.BEST_MATCH);
    },
  };
}
