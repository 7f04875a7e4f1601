import { upperFirst } from '@/core/text/text';
import { logErrorEvent } from './loginEvents';
import { DefaultValues } from './vocabulary';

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
  logErrorEvent({
    code: reason,
    path: serviceName,
    source: upperFirst(channel),
    statusCode: httpCode,
    subFunnel,
  });
}
