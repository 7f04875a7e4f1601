import { upperFirst } from '@/core/text/text';
import { logFirebaseLoginEvent } from './loginEvents';
import { DefaultValues, Funnels } from './vocabulary';

interface ErrorBody {
  channel?: string;
  reason?: string;
  httpCode?: string | number;
}

/** A server's error body, or what wraps one. */
export interface ServerError extends ErrorBody {
  data?: ErrorBody;
}

const { NA } = DefaultValues;

/** Tells analytics that a member was shown the failure of a service. */
export function handleLogErrorEvent(
  error: ServerError | undefined,
  subFunnel: string,
  serviceName: string = NA,
): void {
  const { channel = '', reason, httpCode }: ErrorBody = error?.data ?? error ?? {};
  const { logErrorEvent } = logFirebaseLoginEvent();
  logErrorEvent(
    NA,
    reason,
    NA,
    NA,
    upperFirst(channel),
    NA,
    subFunnel,
    Funnels.ZQR,
    serviceName,
    httpCode,
    subFunnel,
  );
}
