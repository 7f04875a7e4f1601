import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ServicesCMS } from '@/core/config/urls';
import { refusalOf } from '@/member/session/refusal';
import { retreiveErrorMessage } from '@/member/session/useErrorMessageViewModel';
import type { SubFunnel } from '@/telemetry/analytics/vocabulary';

/** Failures that were told, or that came while another screen was in front. */
const settled = new WeakSet<object>();

/**
 * Tells the member the reason that a service gave: once, however many pieces of a screen read it, and never over
 * another screen, as the query may have been trying for more than a minute. Of a failure without a reason the screen
 * itself tells, or the notice of a lost connection.
 */
export function useFailureAlert(
  error: Error | null,
  subFunnel: SubFunnel,
  serviceName: (typeof ServicesCMS)[keyof typeof ServicesCMS],
): void {
  const isInFront = useIsFocused();
  useEffect(() => {
    if (!error || settled.has(error)) return;
    settled.add(error);
    if (isInFront && refusalOf(error).reason) retreiveErrorMessage(error, subFunnel, serviceName);
  }, [error, isInFront, serviceName, subFunnel]);
}
