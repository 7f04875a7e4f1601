import type { Service } from '@/core/requests/service';
import { service } from '@/core/requests/service';

let renewed = { trackId: '', at: 0 };

/** The session has been opened, or a call within it has succeeded: its idle minutes start anew. */
export const noteRenewal = (trackId = ''): void => {
  renewed = { trackId, at: Date.now() };
};

/** When that was last, in ms since the epoch; 0 for another session than the last one. */
export const renewedAt = (trackId: string): number => (renewed.trackId === trackId ? renewed.at : 0);

/** `service` for what is called within a booking session, which each success keeps alive. */
export function bookingService<Input extends { trackId: string }, Answer = unknown, Result = Answer>(
  record: Parameters<typeof service<Input, Answer, Result>>[0],
): Service<Input, Result> {
  const call = service(record);
  return async (input) => {
    const answer = await call(input);
    noteRenewal(input.trackId);
    return answer;
  };
}
