import type { Attributes } from '@/platform/vendors';
import { startTelemetry } from '../start';
import { requestEvent } from './booking';
import * as general from './general';
import * as irops from './irops';
import * as profile from './profile';
import * as tripHub from './tripHub';

/** How a call ended, as far as its event needs to know. */
interface Ending {
  url: string;
  status?: number;
  ok: boolean;
  body?: unknown;
  isUnreadable: boolean;
  elapsed: number;
  headers?: Headers;
}

interface Names {
  lastName?: string;
  reservationCode?: string;
}

interface Common<Input> {
  /** Which calls are recorded; every one unless the service says otherwise. */
  when?: 'always' | 'failures' | ((reply: Ending, thrown: unknown) => boolean);
  /** Whether the call counts as an error; by its status unless the service says otherwise. */
  isError?: (reply: Ending, thrown: unknown) => boolean;
  /** The reason of a failure; the one in the answer unless the service says otherwise. */
  reason?: (reply: Ending, thrown: unknown) => string | undefined;
  /** What is recorded as the body; the one sent unless the service says otherwise. */
  bodyRQ?: (input: Input, body: unknown, reply: Ending, thrown: unknown) => unknown;
  response?: (answer: unknown, reply: Ending, thrown: unknown) => unknown;
  customAttributes?: (input: Input, reply: Ending) => Attributes;
  names?: (input: Input) => Names;
}

/** These write either "GET" or "POST", by the call's own method unless the service says otherwise. */
interface TwoMethods {
  recordedAs?: 'GET' | 'POST';
}

/** What is recorded of a service's calls; the recorder decides which further fields there are. */
type Recording<Input> = Common<Input> &
  (
    | (TwoMethods & {
        recorder: 'general';
        eventType?: string;
        isCommercial?: (input: Input) => boolean | undefined;
      })
    | { recorder: 'booking'; eventType: string }
    | (TwoMethods & { recorder: 'tripHub'; transactionId?: (input: Input) => string | undefined })
    | { recorder: 'irops'; transactionId?: (input: Input) => string | undefined }
    | {
        recorder: 'profile';
        eventName?: string;
        isCMS?: boolean;
        typeRequest?: (input: Input) => string | undefined;
      }
  );

/** What monitoring learns of a service; a function where the caller decides under which family it counts. */
export type RequestEvent<Input> = Recording<Input> | ((input: Input) => Recording<Input>);

interface Call<Input> {
  service: string;
  method: string;
  input: Input;
  body: unknown;
  reply: Ending;
  thrown: unknown;
}

const reasonOf = (body: unknown): string | undefined => {
  const reason = (body as { reason?: unknown } | null | undefined)?.reason;
  return typeof reason === 'string' ? reason : undefined;
};

/** The service refused, gave no answer, or one that makes no sense. */
export const hasFailed = ({ ok }: { ok: boolean }, thrown: unknown): boolean => !ok || thrown !== undefined;

function isWanted<Input>(event: Recording<Input>, { reply, thrown }: Call<Input>): boolean {
  if (typeof event.when === 'function') return event.when(reply, thrown);
  return event.when !== 'failures' || hasFailed(reply, thrown);
}

function record<Input>(event: Recording<Input>, call: Call<Input>): Promise<void> {
  const { service, method, input, reply, thrown } = call;
  const names = event.names?.(input);
  const customAttributes = event.customAttributes?.(input, reply);
  const common = {
    service,
    url: reply.url,
    httpCode: reply.status,
    isError: event.isError ? event.isError(reply, thrown) : !reply.ok,
    response: event.response ? event.response(reply.body, reply, thrown) : reply.body,
  };
  const bodyRQ = event.bodyRQ ? event.bodyRQ(input, call.body, reply, thrown) : call.body;
  const responseTime = String(reply.elapsed);
  const reason = event.reason ? event.reason(reply, thrown) : reasonOf(reply.body);

  switch (event.recorder) {
    case 'general': {
      const shared = {
        ...common,
        responseTime,
        customAttibutes: customAttributes,
        eventType: event.eventType,
        isCommercial: event.isCommercial?.(input),
      };
      return (event.recordedAs ?? method) === 'GET'
        ? general.getRequestEvent({ ...shared, ...names })
        : general.postRequestEvent({ ...shared, bodyRQ, reason, reservationContext: names });
    }
    case 'booking':
      return requestEvent({
        ...common,
        bodyRQ,
        method,
        customAttributes,
        eventType: event.eventType,
        responseTime: reply.elapsed,
      });
    case 'tripHub': {
      const shared = {
        ...common,
        ...names,
        customAttributes,
        reason,
        responseTime,
        transactionId: event.transactionId?.(input),
      };
      return (event.recordedAs ?? method) === 'GET'
        ? tripHub.getRequestEvent(shared)
        : tripHub.postRequestEvent({ ...shared, bodyRQ });
    }
    case 'irops': {
      const shared = { ...common, ...names, responseTime };
      if (method === 'PUT') return irops.putRequestEvent({ ...shared, customAttibutes: customAttributes });
      const transactionId = event.transactionId?.(input);
      return irops.postRequestEvent({ ...shared, bodyRQ, customAttributes, reason, transactionId });
    }
    case 'profile':
      return profile.postRequestEvent({
        ...common,
        bodyRQ,
        method,
        eventName: event.eventName,
        isCMS: event.isCMS,
        typeRequest: event.typeRequest?.(input),
      });
  }
}

/** Records a call that has ended, if its service wants that; starts the recorder and never waits for it. */
export function recordRequest<Input>(event: RequestEvent<Input>, call: Call<Input>): void {
  startTelemetry(call.service, () => {
    const recording = typeof event === 'function' ? event(call.input) : event;
    return isWanted(recording, call) ? record(recording, call) : undefined;
  });
}
