import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ServicesCMS } from '@/core/config/urls';
import { retreiveErrorMessage } from '@/member/session/useErrorMessageViewModel';
import type { SubFunnel } from '@/telemetry/analytics/vocabulary';

/** Failures that were told, or that came while another screen was in front. */
const settled = new WeakSet<object>();

/**
 * Tells the member why a query failed: once, however many pieces of a screen read it, and never over another screen.
 * The query may have been trying for more than a minute.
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
    if (isInFront) retreiveErrorMessage(error, subFunnel, serviceName);
  }, [error, isInFront, serviceName, subFunnel]);
}
