import { BASEURL } from '@/core/config/urls';
import { commonHeaders, getUserAgent } from '@/core/requests/conventions';
import { toFailure } from '@/core/requests/failure';
import type { Reply } from '@/core/requests/http';
import { isRecord } from '@/core/validation/recordSchema';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import { logCheckinErrorEvent } from '@/telemetry/checkin/events';
import type { CheckinMetrics } from '@/telemetry/checkin/metrics';
import { setExtraMetrics } from '@/telemetry/checkin/metrics';

/** What a service of check-in is given. */
export interface CheckinInput<Body> {
  body: Body;
  /** The reservation's. */
  transactionId: string;
  metrics?: CheckinMetrics;
}

export const checkinHeaders = ({ transactionId }: { transactionId: string }) => ({
  'User-Agent': getUserAgent(),
  channel: 'app',
  flow: 'CHECKIN',
  'x-transaction-id': transactionId,
});

/** What monitoring hears of a call of check-in, if it was answered. */
export const checkinRequestEvent = {
  recorder: 'general',
  eventType: 'mobileRequestEventsCKI',
  when: ({ status }: { status?: number }) => status !== undefined,
} as const;

/** What the services share that post to check-in. */
export const checkinPost = {
  family: BASEURL.CHECKIN,
  method: 'POST',
  headers: (input: CheckinInput<unknown>) => ({ ...commonHeaders(), ...checkinHeaders(input) }),
  body: ({ body }: CheckinInput<unknown>) => body,
  event: {
    ...checkinRequestEvent,
    customAttributes: ({ metrics }: CheckinInput<unknown>) => (metrics ? setExtraMetrics(metrics) : {}),
  },
} as const;

/** The services about documents want their version named, and have none. */
export const documentHeaders = (input: CheckinInput<unknown>) => ({
  ...checkinPost.headers(input),
  version: '',
});

/** An answer with the time of its arrival. */
export const stamped = <Answer extends object>(answer: Answer): Answer & { lastUpdated: string } => ({
  ...answer,
  lastUpdated: new Date().toISOString(),
});

/** A `ServiceFailure` that names its status as check-in's answers do. */
export const checkinFailure = (reply: Reply, thrown: unknown) =>
  Object.assign(toFailure(reply, thrown), { statusCode: reply.status });

/** A `checkinFailure` of which analytics has heard; `url` is the caller's tag for the call. */
export const loggedFailure =
  (subFunnel: string) =>
  (reply: Reply, thrown: unknown, { url }: { url: string }) => {
    if (isRecord(reply.body)) logCheckinErrorEvent({ ...reply.body, url }, subFunnel);
    return Object.assign(checkinFailure(reply, thrown), { url });
  };

/** A flight as the services of check-in are asked about it. */
export const flightInRequest = (segment: SegmentUIModel) => ({
  departureAirport: segment.departureAirport,
  departureDateTime: segment.departureDateTime,
  operatingCarrier: segment.operatingCarrier,
  operatingFlightCode: segment.operatingFlightCode,
  segmentCode: segment.segmentCode,
});
