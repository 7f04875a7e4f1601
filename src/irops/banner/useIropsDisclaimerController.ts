import { useEffect, useRef } from 'react';
import { useAirports } from '@/core/cms/airports/useAirports';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { closeScreen } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { FLIGHT_STATUS, isEarlyOrDelayed } from '@/core/reservation/flightStatus';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { changesOf } from '@/reservation/leg-card/legNotices';
import { stepWordsOf } from '@/reservation/leg-card/stepWords';
import { flightStatusOf, legStateOf } from '@/reservation/model/tripState';
import { componentIropsView, nonEligibleIropsReason } from '@/telemetry/trips/disruptionEvents';
import { headerCancellationText, headerDelayedText } from '../rules/disruptionTexts';
import { useSelectFlexibilityPolicyIrops } from '../rules/flexibilityPolicy';
import { isSmallChange } from '../rules/isSmallChange';
import { useIropsViewModel } from '../rules/useIropsViewModel';
import { getContactText, getDescription } from '../shell/exchangeReasons';
import { useIsAccepted } from './flightConfirmation';
import { useFlightConfirmation } from './useFlightConfirmation';
import { useWayToFlights } from './useWayToFlights';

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

/** What the banner of a disrupted trip says, and where its one button leads. */
export function useIropsDisclaimerController(trip: DisclaimerTrip) {
  const { isPersistBP = false, lastName, reservationCode, screen } = trip;
  const navigation = useNavigation();
  const now = useMinute();
  const translate = useTranslate();
  const { city } = useAirports();
  const { currentFlight } = useFlightDetail({ lastName, pnr: reservationCode });
  const disruption = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  const { iropAffected, iropsDisclaimerProps, isCommercial, segmentCode, typeDisclaimerEffect } = disruption;
  const leg = currentFlight.getLegBySegmentCode(segmentCode);
  const hasPolicy = useSelectFlexibilityPolicyIrops({ leg }).selectAlertShow !== undefined;
  const isSmall = isEarlyOrDelayed(typeDisclaimerEffect) && isSmallChange(now, currentFlight, segmentCode);
  const { goToFlights, hasCheckin, isBusy, reason, reported } = useWayToFlights({
    automaticFetch: segmentCode !== '' && !isSmall,
    disruption,
    lastName,
    open: (name) => {
      if (isPersistBP) closeScreen(navigation);
      navigation.navigate(RootStackScreens.IROPS_VIEW, { screen: name });
    },
    reservationCode,
    screen,
  });
  const { confirm, isConfirming } = useFlightConfirmation(screen);
  const isAccepted = useIsAccepted(currentFlight, disruption);
  const isAtWork = useRef(false);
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

  const ctaOnPress = async (): Promise<void> => {
    if (isAtWork.current || segmentCode === '') return;
    isAtWork.current = true;
    await (isSmall ? confirm(currentFlight, disruption) : goToFlights()).finally(() => {
      isAtWork.current = false;
    });
  };

  const state = leg && legStateOf(now, currentFlight, leg);
  const step = state?.step;
  const isLost = step?.kind === 'missedConnection';
  const titleOf = (): Copy => {
    const isExcused = hasPolicy || iropAffected;
    // What nothing can mend is told in the words of the trip's card.
    if (step?.kind === 'denied' || isLost || (step?.kind === 'cancelled' && !isExcused))
      return asIs(stepWordsOf(step, '', translate, (airport) => city(airport) || airport).title);
    // Who reads "your flight" comes late to the first one, which leaves when it should.
    const next = leg?.getNextDeparture(now);
    if (
      isEarlyOrDelayed(typeDisclaimerEffect) &&
      !isExcused &&
      next?.bookedCodes.includes(segmentCode) === false
    )
      return 'TH_LEG_CONNECTION_MOVED';
    // The flight's own word stands beside this: who was put on a punctual one reads of the change, not of a delay.
    const flight = leg?.getFlights().find(({ bookedCodes }) => bookedCodes.includes(segmentCode));
    const word = flight && flightStatusOf(now, currentFlight, flight);
    const [change] = state?.facts ? changesOf(state.facts) : [];
    if (isEarlyOrDelayed(typeDisclaimerEffect) && !isExcused && !isEarlyOrDelayed(word) && change)
      return change.text;
    return (
      headerDelayedText((isEarlyOrDelayed(word) && word) || typeDisclaimerEffect, hasPolicy, iropAffected) ||
      headerCancellationText(hasPolicy, iropAffected)
    );
  };

  return {
    ...iropsDisclaimerProps,
    isShown: segmentCode !== '' && !isAccepted,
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
    isBusy: isConfirming || isBusy,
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
