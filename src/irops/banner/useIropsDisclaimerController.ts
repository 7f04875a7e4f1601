import { useEffect, useRef, useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { closeScreen } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { FLIGHT_STATUS, isEarlyOrDelayed } from '@/core/reservation/flightStatus';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { stepWordsOf } from '@/reservation/leg-card/stepWords';
import { legStateOf } from '@/reservation/model/tripState';
import {
  componentIropsView,
  contactUsButton,
  nonEligibleIropsReason,
  reviewMyOptionsButton,
  showComponentIrops,
} from '@/telemetry/trips/disruptionEvents';
import type { PressedButton } from '@/telemetry/trips/pressButtonIropsMetrics';
import { startExchange } from '../exchange/session';
import { headerCancellationText, headerDelayedText } from '../rules/disruptionTexts';
import type { Elegibility } from '../rules/elegibility';
import { useSelectFlexibilityPolicyIrops } from '../rules/flexibilityPolicy';
import { isIropsEnabled } from '../rules/isIropsEnabled';
import { isSmallChange } from '../rules/isSmallChange';
import { useElegibilityIrops } from '../rules/useElegibilityIrops';
import { useIropsViewModel } from '../rules/useIropsViewModel';
import { usePaxOffLoadModal } from '../shell/check-in/PaxOffLoadModal';
import { getContactText, getDescription } from '../shell/exchangeReasons';
import { tripPage } from '../shell/tripPage';
import { useExternalNavigation } from '../shell/useExternalNavigation';
import { useFlightConfirmation } from './useFlightConfirmation';

export interface DisclaimerTrip {
  lastName: string;
  reservationCode: string;
  /** Where the banner stands, for the statistics. */
  screen: string;
  /** The banner stands on the boarding pass that the bar has opened above everything. */
  isPersistBP?: boolean;
  /** The screen shows another flight, so the banner has to name its own. */
  isElsewhere?: boolean;
}

const COMPONENT = 'IropsDisclaimer';
const CHECKIN_SHEET = 'iropsDisclaimerModalCheckin';

/** What the banner of a disrupted trip says, and where its one button leads. */
export function useIropsDisclaimerController(trip: DisclaimerTrip) {
  const { isPersistBP = false, lastName, reservationCode, screen } = trip;
  const navigation = useNavigation();
  const now = useMinute();
  const storefront = useStorefront();
  const translate = useTranslate();
  const { addToast } = useToast();
  const { currentFlight } = useFlightDetail({ lastName, pnr: reservationCode });
  const disruption = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  const { iropAffected, iropsDisclaimerProps, isCommercial, segmentCode, typeDisclaimerEffect } = disruption;
  const leg = currentFlight.getLegBySegmentCode(segmentCode);
  const hasPolicy = useSelectFlexibilityPolicyIrops({ leg }).selectAlertShow !== undefined;
  const isSmall = isEarlyOrDelayed(typeDisclaimerEffect) && isSmallChange(now, currentFlight, segmentCode);
  const elegibility = useElegibilityIrops({
    currentPnrCode: reservationCode,
    lastName,
    involuntaryExchange: true,
    automaticFetch: segmentCode !== '' && !isSmall,
  });
  const { showAlertRedirect } = useExternalNavigation(tripPage());
  const checkinRemoval = usePaxOffLoadModal();
  const { confirm, isConfirmed, isConfirming } = useFlightConfirmation(screen);
  const isAtWork = useRef(false);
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
  const reason = elegibility.data?.exchangesAllowed === false ? (elegibility.reason ?? 'UNKNOWN') : undefined;
  const segment = currentFlight.getSegmentBySegmentCode(segmentCode);
  useReports({
    ...reported,
    arrivalAirport: segment?.arrivalAirport,
    departureAirport: segment?.departureAirport,
    departureDifferenceInMinutes: disruption.departureDifferenceInMinutes,
    flightNumber: segment?.operatingFlightCode,
    hasCheckin,
    isCheckinWindow: leg && currentFlight.isCKIAvailableByLeg(now, leg.legCode),
    isEarly: typeDisclaimerEffect === FLIGHT_STATUS.EARLY,
    isOperativeWindow: isCommercial === false,
    reason,
    segmentCode,
  });

  const open = (name: typeof IropsScreens.BEST_MATCH | typeof IropsScreens.CONTACT): void => {
    if (isPersistBP) closeScreen(navigation);
    navigation.navigate(RootStackScreens.IROPS_VIEW, { screen: name });
  };

  const openContact = (): void => {
    void contactUsButton(reported);
    open(IropsScreens.CONTACT);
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

  const goOn = async (): Promise<void> => {
    if (isSmall) {
      await confirm(currentFlight, disruption);
      return;
    }
    const answer = await askElegibility();
    if (!answer) return;
    if (!answer.exchangesAllowed) return openContact();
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
    startExchange(currentFlight, 'involuntary', isCommercial);
    // Those who gave up a check-in first are counted without their window.
    void reviewMyOptionsButton(hasCheckin ? { ...reported, isCommercialWindow: undefined } : reported);
    open(IropsScreens.BEST_MATCH);
  };

  const ctaOnPress = async (): Promise<void> => {
    if (isAtWork.current || segmentCode === '') return;
    isAtWork.current = true;
    await goOn().finally(() => {
      isAtWork.current = false;
    });
  };

  const step = leg && legStateOf(now, currentFlight, leg).step;
  const isLost = step?.kind === 'missedConnection';
  const titleOf = (): Copy => {
    const isExcused = hasPolicy || iropAffected;
    // What nothing can mend is told in the words of the trip's card.
    if (step?.kind === 'denied' || isLost || (step?.kind === 'cancelled' && !isExcused))
      return asIs(stepWordsOf(step, '', translate).title);
    return (
      headerDelayedText(typeDisclaimerEffect, hasPolicy, iropAffected) ||
      headerCancellationText(hasPolicy, iropAffected)
    );
  };

  return {
    ...iropsDisclaimerProps,
    isShown: segmentCode !== '' && !isConfirmed,
    /** The flight still goes, and takes the traveller where they want to be. */
    isOnlyMoved: isEarlyOrDelayed(typeDisclaimerEffect) && !isLost,
    /** Whether the new departure is known; long before it, or without a live status, a late flight has none. */
    hasNewTime:
      iropsDisclaimerProps.iropsSegment.departureDateTime?.slice(0, 16) !==
      segment?.departureDateTime.slice(0, 16),
    ends: leg?.getEnds(),
    isSmall,
    title: titleOf(),
    description: getDescription(reason) ?? iropsDisclaimerProps.description,
    cta: getContactText(reason) ?? (iropsDisclaimerProps.cta || 'IROPS_REVIEW_OPTIONS'),
    isBusy: isConfirming || isAsking || (elegibility.isLoading && !elegibility.data),
    ctaOnPress,
  };
}

interface Shown {
  segmentCode: string;
  reason?: string;
  [field: string]: string | number | boolean | undefined;
}

/** Tells monitoring once what the traveller was shown, and once why the trip can't be changed in the app. */
function useReports({ reason, segmentCode, ...shown }: Shown): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: one report for each flight, whatever else changes
  useEffect(() => {
    if (segmentCode) void componentIropsView(shown);
  }, [segmentCode]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: one report for each reason
  useEffect(() => {
    if (reason) void nonEligibleIropsReason({ ...shown, reason });
  }, [reason]);
}
