import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import { sessionLapsed, setSession } from './profileSlice';

const resetWhen =
  (isEnd: (action: UnknownAction) => boolean) =>
  <State extends object>(reducer: Reducer<State>, kept: (keyof State)[] = []): Reducer<State> =>
  (state, action) => {
    if (!state || !isEnd(action)) return reducer(state, action);
    return {
      ...reducer(undefined, action),
      ...Object.fromEntries(kept.map((field) => [field, state[field]])),
    };
  };

const isLogout = (action: UnknownAction): boolean => setSession.match(action) && !action.payload;

/**
 * For a slice that holds anything of a flow in progress: the next person to hold the phone finds it as new, but for the
 * named fields. A start without a stored login counts as a logout too. A login that lapses by itself does not: the
 * member goes on where it happened, and only another member's login resets.
 */
export const resetAtLogout = resetWhen(isLogout);

/** For a slice that holds what only a member who is logged in may see: it goes with a lapsed login, too. */
export const resetWithLogin = resetWhen((action) => isLogout(action) || sessionLapsed.match(action));
