import type { RequestEvent } from '@/telemetry/requests/recordRequest';

interface Ending {
  ok: boolean;
  body?: unknown;
}

/** The event of the calls that start the app. A call that got no answer at all is not recorded. */
export const globalEvent = (
  isWanted: (reply: Ending, thrown: unknown) => boolean,
  response?: (answer: unknown) => unknown,
): RequestEvent<unknown> => ({
  recorder: 'general',
  eventType: 'mobileRequestEventsGlobal',
  when: (reply, thrown) => reply.status !== undefined && isWanted(reply, thrown),
  response,
});
