/*
 * Records an analytics event for each screen a booking stack reports, and for a crash when the
 * caller triggers one. The caller passes the current screen through `setScreen`; an effect then
 * sends the view with the passengers, trip type and login state of that moment.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getXTransactionId } from '@/core/requests/conventions';
import { useMemberSession } from '@/member/session/memberSession';
import { recordReplayedEvent } from '@/telemetry/monitoring';
import { customAttributesToNewRelic, formatStringToNewRelic } from '@/telemetry/requests/attributes';
import { usePassengers, useTripType } from '../store/bookingForm';

interface Crash {
  isCrash?: boolean;
  error?: unknown;
  crashTrace?: string;
}

interface FunnelView extends Crash {
  screen: string;
  metadata: Record<string, string | number>;
}

const EMPTY = 'EMPTY';

/** Records that a screen of the booking is shown, or has crashed. */
const funnelScreenTracking = ({ crashTrace, error, isCrash = false, metadata, screen }: FunnelView) =>
  recordReplayedEvent('appBookingViews', screen, (fullstoryUrl) => ({
    channel: 'App',
    crashDetail: formatStringToNewRelic(error) || EMPTY,
    crashTrace: formatStringToNewRelic(crashTrace) || EMPTY,
    fullstoryUrl,
    isCrash: String(isCrash),
    screen: screen || EMPTY,
    transactionId: getXTransactionId(),
    ...metadata,
  }));

/** Who is searching, and for what kind of trip. */
function useMetadataBookingFunnelScreen() {
  const passengers = usePassengers();
  const tripType = useTripType();
  const member = useMemberSession();
  return customAttributesToNewRelic({ ...passengers, ffn: member?.accountNumber, logIn: !!member, tripType });
}

/** Follows a stack of the booking from screen to screen; while its crash is on show no views are recorded. */
export function useHandleFunnelScreenTracking() {
  const [screen, setScreen] = useState('UNKNOWN');
  // A ref, so that changing it neither renders nor records. A screen reached while it is set is
  // skipped and not made up for when it is cleared, because the effect runs only on a change of
  // screen.
  const hasActiveError = useRef(false);
  const metadata = useMetadataBookingFunnelScreen();

  const funnelScreenTrackingTrigger = (crash: Crash = {}): void => {
    funnelScreenTracking({ ...crash, metadata, screen });
  };

  // Reads the latest metadata without making it a dependency; otherwise each change of passengers
  // would record the same screen again.
  const recordView = useEffectEvent(() => funnelScreenTrackingTrigger());
  useEffect(() => {
    if (screen && !hasActiveError.current) recordView();
  }, [screen]);

  const setHasActiveError = (isActive: boolean): void => {
    hasActiveError.current = isActive;
  };

  return { funnelScreenTrackingTrigger, screen, setHasActiveError, setScreen };
}
